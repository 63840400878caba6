/*
 * Shows a page in the system's web view and sets or removes its cookies. The source becomes either
 * HTML or a checked web address, and later loads are put to `decide`, which asks the caller's
 * `shouldLoad` before it looks at the link's kind. Scripts go in by injection, while addresses and
 * messages come back through the callbacks.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import { app } from '@/platform/app';

import { linkKind, webAddress } from './address';
import type { WebViewProps, WebViews } from './types';

/** Pages are shown by the system's own web kit, whose cookies iOS keeps apart from the app's. */
const store = { iosCookieStore: 'webKit' } as const;

function pageOf(source: WebViewProps['source']) {
  if ('html' in source) return source;
  const uri = webAddress(source.url);
  if (!uri) return { html: '' };
  return source.method === 'POST' ? { uri, method: 'POST', body: '' } : { uri };
}

function View({
  source,
  label,
  ref,
  script,
  isolated = false,
  onLoad,
  onFail,
  onAddress,
  onMessage,
  shouldLoad,
}: WebViewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    // The library wants injected scripts to end in a plain value such as `true`; without one they
    // can fail silently.
    run: (text) => view.current?.injectJavaScript(`${text}\ntrue;`),
  }));

  // All origins are whitelisted below so that links of other schemes reach this function, instead
  // of the library handing them to the system itself.
  const decide = (address: string) => {
    if (shouldLoad && !shouldLoad(address)) return false;
    const kind = linkKind(address);
    // A `tel:` link opens outside, and the page stays where it is because only 'page' answers
    // true.
    if (kind === 'system') void app.open(address);
    return kind === 'page';
  };
  const report = (address: string | undefined) => {
    if (address) onAddress?.(address);
  };

  return (
    <WebView
      ref={view}
      source={pageOf(source)}
      style={{ flex: 1 }}
      accessibilityLabel={label}
      originWhitelist={['*']}
      injectedJavaScript={script && `${script}\ntrue;`}
      thirdPartyCookiesEnabled
      sharedCookiesEnabled={!isolated}
      incognito={isolated}
      cacheEnabled={!isolated}
      allowsInlineMediaPlayback
      setSupportMultipleWindows={false}
      onLoad={onLoad}
      onError={onFail}
      onShouldStartLoadWithRequest={(request) => decide(request.url)}
      // iOS tells of a page's own address changes here, Android with the load's progress
      onNavigationStateChange={(state) => report(state.url)}
      onLoadProgress={({ nativeEvent }) => report(nativeEvent.url)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    />
  );
}

export const webViews: WebViews = {
  View,
  async setCookie(origin, { expires, ...cookie }) {
    await CookieManager.set(
      origin,
      { ...cookie, path: '/', expires: expires.toISOString() },
      store,
    );
  },
  async removeCookie(origin, cookie) {
    // Removes by overwriting: an age of 0 expires the cookie at once, and the path has to match
    // the one it was set with.
    await CookieManager.set(origin, { ...cookie, value: '', path: '/', maxAge: 0 }, store);
  },
};
