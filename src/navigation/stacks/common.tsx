import { lazyScreen } from '../lazy-screen';
import { createStack, noHeader, webPage } from '../stack';

export const CommonStack = createStack('CommonStack', {
  headers: {
    TempRedirectScreen: noHeader,
    CustomWebView: webPage,
  },
  // the page is shown without the host's cookies, and closes to the app
  ownScreens: {
    CustomWebView: lazyScreen(
      () => import('@/screens/common/plain-web-view-screen'),
      'PlainWebViewScreen',
    ),
  },
  drawnWhileOpen: ['CustomWebView'],
});
