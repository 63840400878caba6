/*
 * Fills the configured addresses with a video's id and builds the page that hosts the player. That
 * page talks to the player by messages and reports to the app, or to the parent window on the web.
 */
import { settings } from '@/core/config/settings';

/**
 * Encoding keeps characters such as / or ? in an id from changing the rest of the address.
 */
const withId = (address: string, id: string) => address.replace('{id}', encodeURIComponent(id));

export const previewOf = (id: string) => withId(settings.videoPreviewUrl, id);

export interface PlayerOptions {
  hideControls?: boolean;
}

/**
 * A page around the service's embedded player. The player tells a page that has said "listening" what
 * it does; ours passes on that it plays.
 */
export function playerPage(id: string, { hideControls = false }: PlayerOptions): string {
  // Without enablejsapi=1 the player wouldn't answer the page's messages.
  const query = `autoplay=1&playsinline=1&rel=0&enablejsapi=1&controls=${hideControls ? 0 : 1}`;
  // The greeting is repeated until the player's first answer, as it may still be loading.
  // Remembering the state reports each start once: 1, 1, 2, 1 tells "playing" twice.
  return `<!doctype html>
<meta name="viewport" content="width=device-width">
<style>html, body, iframe { margin: 0; width: 100%; height: 100%; border: 0; background: #000; }</style>
<iframe src="${withId(settings.videoPlayerUrl, id)}?${query}" allow="autoplay; encrypted-media; fullscreen; picture-in-picture"></iframe>
<script>
  const player = document.querySelector('iframe').contentWindow;
  const tell = (text) =>
    window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
  const greeting = setInterval(() => player.postMessage('{"event":"listening","id":1}', '*'), 250);
  let state;
  addEventListener('message', ({ source, data }) => {
    if (source !== player) return;
    clearInterval(greeting);
    const { info } = JSON.parse(data);
    if (info?.playerState === undefined || info.playerState === state) return;
    state = info.playerState;
    if (state === 1) tell('playing');
  });
</script>`;
}
