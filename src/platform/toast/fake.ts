import { messages } from './messages';
import type { ToastRequest, Toasts } from './types';

/** What was shown, the system's short notices by their text alone. */
export const fakeToast = {
  shown: [] as (ToastRequest | string)[],
  reset: () => void (fakeToast.shown = []),
};

export const toast: Toasts = {
  show(request) {
    fakeToast.shown.push(request);
    messages.show(request);
  },
  showShort: (text) => void fakeToast.shown.push(text),
  onShow: messages.onShow,
};
