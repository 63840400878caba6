import { useEffect, useId, useImperativeHandle, useRef } from 'react';

import { linkKind, webAddress } from './address';
import type { WebViewProps, WebViews } from './types';

/** A page keeps its scripts and forms, and can't take the app's own window away. */
const allowed =
  'allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts';

/** The frame's window, where the browser lets us look into it: for pages of the app's own origin. */
function ownWindow(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentDocument
      ? (frame.contentWindow as (Window & typeof globalThis) | null)
      : null;
  } catch {
    return null;
  }
}

/**
 * A frame hides the addresses of other sites. A page that knows the app reports its own by posting
 * `{ address }`; every text that it posts is a message, as on the phone.
 */
function View({
  source,
  label,
  ref,
  script,
  onLoad,
  onAddress,
  onMessage,
  shouldLoad,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();
  const run = (text: string) => ownWindow(frame.current)?.eval(text);
  useImperativeHandle(ref, () => ({ run }));

  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent) => {
      if (!frame.current || sender !== frame.current.contentWindow) return;
      if (typeof data === 'string') onMessage?.(data);
      else if (typeof data?.address === 'string') onAddress?.(data.address);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  });

  const url = 'url' in source ? webAddress(source.url) : '';
  const posts = 'method' in source && source.method === 'POST' && url !== '';
  useEffect(() => {
    if (!posts) return;
    // set here, because the browser complains of these rights for the empty page before
    frame.current?.setAttribute('sandbox', allowed);
    const form = document.createElement('form');
    Object.assign(form, { method: 'POST', action: url, target: name });
    document.body.append(form);
    form.submit();
    form.remove();
  }, [posts, url, name]);

  const loaded = () => {
    const page = ownWindow(frame.current);
    // the empty page from which a form leaves
    if (posts && page?.location.href === 'about:blank') return;
    if (page) {
      if (script) run(script);
      page.document.addEventListener('click', (event) => {
        const link = (event.target as Element).closest('a');
        if (link && (linkKind(link.href) === 'refused' || shouldLoad?.(link.href) === false)) {
          event.preventDefault();
        }
      });
    }
    onLoad?.();
  };

  const html = 'html' in source ? source.html : '<!doctype html>';
  const page: { src?: string; srcDoc?: string } = posts
    ? {}
    : url
      ? { src: url }
      : { srcDoc: html };
  return (
    <iframe
      ref={frame}
      name={name}
      title={label}
      sandbox={page.src ? allowed : undefined}
      style={{ flex: 1, width: '100%', border: 0, backgroundColor: '#fff' }}
      onLoad={loaded}
      {...page}
    />
  );
}

/** A page can write cookies for its own host and the domains above it only. */
function write(name: string, value: string, domain: string, expires: Date) {
  const written = value.replace(/[;\s]/g, encodeURIComponent);
  document.cookie = `${name}=${written}; path=/; domain=${domain}; expires=${expires.toUTCString()}`;
}

export const webViews: WebViews = {
  View,
  async setCookie(_, { name, value, domain, expires }) {
    write(name, value, domain, expires);
  },
  async removeCookie(_, { name, domain }) {
    write(name, '', domain, new Date(0));
  },
};
