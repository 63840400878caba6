/*
 * Lets tests play the push service: they deliver messages through `fakePush`, which passes them on
 * at once to the listeners that the app registered on `push`. Launch message and token are read at
 * the moment they are asked for, so a test can set them beforehand.
 */
import type { Push, PushMessage } from './types';

type Listener = (message: PushMessage) => void;

const listeners = { foreground: new Set<Listener>(), opened: new Set<Listener>() };
/**
 * Holds one handler, and a later one replaces it. `reset` leaves it alone, so a handler set while
 * the code loads stays for the following tests.
 */
let backgroundHandler: Listener = () => {};

export const fakePush = {
  token: 'messaging-token',
  launch: null as PushMessage | null,
  receive: (message: PushMessage) => listeners.foreground.forEach((listener) => listener(message)),
  receiveInBackground: (message: PushMessage) => backgroundHandler(message),
  open: (message: PushMessage) => listeners.opened.forEach((listener) => listener(message)),
  reset() {
    listeners.foreground.clear();
    listeners.opened.clear();
    Object.assign(fakePush, { token: 'messaging-token', launch: null });
  },
};

function add(to: Set<Listener>, listener: Listener) {
  to.add(listener);
  return () => to.delete(listener);
}

export const push: Push = {
  setBackgroundHandler: (handler) => void (backgroundHandler = handler),
  onMessage: (listener) => add(listeners.foreground, listener),
  onOpened: (listener) => add(listeners.opened, listener),
  initialMessage: async () => fakePush.launch,
  token: async () => fakePush.token,
};
