import type { Push, PushMessage, PushPermission } from './types';

type Listener = (message: PushMessage) => void;

const listeners = { foreground: new Set<Listener>(), opened: new Set<Listener>() };
let backgroundHandler: Listener = () => {};

export const fakePush = {
  token: 'messaging-token',
  launch: null as PushMessage | null,
  permission: 'granted' as PushPermission,
  /** What the host answers when asked. */
  answer: 'granted' as PushPermission,
  failure: undefined as Error | undefined,
  requests: 0,
  receive: (message: PushMessage) => listeners.foreground.forEach((listener) => listener(message)),
  receiveInBackground: (message: PushMessage) => backgroundHandler(message),
  open: (message: PushMessage) => listeners.opened.forEach((listener) => listener(message)),
  reset() {
    listeners.foreground.clear();
    listeners.opened.clear();
    Object.assign(fakePush, {
      token: 'messaging-token',
      launch: null,
      permission: 'granted',
      answer: 'granted',
      failure: undefined,
      requests: 0,
    });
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
  async permission() {
    if (fakePush.failure) throw fakePush.failure;
    return fakePush.permission;
  },
  async requestPermission() {
    fakePush.requests += 1;
    return fakePush.answer;
  },
  token: async () => fakePush.token,
};
