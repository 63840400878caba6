import { join } from 'node:path';

import type { Routes } from '../server/types';
import { picture } from '../worlds/content';

/** The last digit of a video's id chooses its picture. */
const pictureOf = (id: string) => `story-${((Number(id.at(-1)) + 2) % 3) + 1 || 1}`;

/** Says what it does in the way of the real player: 1 plays, 2 has paused. */
const player = (id: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><title>Video ${id}</title><style>
  button { position: absolute; inset: 0; width: 100%; border: 0; background: #000 url(${picture(pictureOf(id))}) center / cover; }
  progress { position: absolute; bottom: 0; left: 0; width: 100%; height: 5px; accent-color: #e02d2d; }
</style></head>
<body><button aria-label="Play or pause"></button><progress max="30" value="0"></progress><script>
  let state = new URLSearchParams(location.search).get('autoplay') === '1' ? 1 : 2;
  const tell = () =>
    parent.postMessage(JSON.stringify({ event: 'infoDelivery', info: { playerState: state } }), '*');
  addEventListener('message', ({ data }) => JSON.parse(data).event === 'listening' && tell());
  document.querySelector('button').onclick = () => {
    state = 3 - state;
    tell();
  };
  setInterval(() => state === 1 && (document.querySelector('progress').value += .1), 100);
</script></body></html>`;

/** Plays the public video service. */
export const videoRoutes: Routes = {
  'GET /videos/:id': ({ params }) => player(params.id),
  'GET /videos/:id/preview': ({ params }) => ({
    file: join(__dirname, '..', 'pictures', `${pictureOf(params.id)}.png`),
  }),
};
