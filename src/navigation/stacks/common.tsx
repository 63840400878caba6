import { createStack, noHeader } from '../stack';

export const CommonStack = createStack('CommonStack', {
  headers: {
    TempRedirectScreen: noHeader,
    CustomWebView: () => ({ headerShown: false, animation: 'none' }),
  },
  drawnWhileOpen: ['CustomWebView'],
});
