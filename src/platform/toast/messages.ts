/*
 * Passes a toast to the listeners registered at that moment; nothing is queued, so one shown
 * before the first listener is lost.
 */
import type { ToastRequest, Toasts } from './types';

const listeners = new Set<(toast: ToastRequest) => void>();

export const messages: Pick<Toasts, 'show' | 'onShow'> = {
  show: (toast) => listeners.forEach((listener) => listener(toast)),
  onShow(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

export const showPlain = (text1: string) =>
  messages.show({ type: 'customSuccess', text1, props: { showIcon: false } });
