/*
 * Plays the push service in a browser. Deliveries from `standIn` go to the listeners of the kind
 * named in `arrives`, while one for a launch waits in `localStorage` until the app starts again
 * and asks for it.
 */
import { standIn } from '@/platform/stand-in';

import type { Push, PushMessage } from './types';

/** What the sandbox sends: a message, and how it reaches the app. */
interface Delivery extends PushMessage {
  /** "launch" makes it the push with which the app starts the next time. */
  arrives?: 'foreground' | 'background' | 'opened' | 'launch';
}

const launchKey = 'push-launch';
const listeners = {
  foreground: new Set<(message: PushMessage) => void>(),
  background: new Set<(message: PushMessage) => void>(),
  opened: new Set<(message: PushMessage) => void>(),
};

function add(kind: keyof typeof listeners, listener: (message: PushMessage) => void) {
  listeners[kind].add(listener);
  return () => listeners[kind].delete(listener);
}

// `arrives` is split off, so listeners and storage get the message alone; a delivery without it
// counts as foreground.
standIn.listen('push', ({ arrives = 'foreground', ...message }: Delivery) => {
  if (arrives === 'launch') localStorage.setItem(launchKey, JSON.stringify(message));
  else listeners[arrives].forEach((listener) => listener(message));
});

export const push: Push = {
  setBackgroundHandler: (handler) => void add('background', handler),
  onMessage: (listener) => add('foreground', listener),
  onOpened: (listener) => add('opened', listener),
  async initialMessage() {
    const launched = localStorage.getItem(launchKey);
    // Removed as it is read, so one launch push counts for one start: a second call gets null.
    localStorage.removeItem(launchKey);
    return launched ? JSON.parse(launched) : null;
  },
  token: async () => (standIn.available() ? `browser-${localStorage.getItem('device-id')}` : ''),
};
