/*
 * Plays the phone for tests. Code under test registers listeners and handlers through `app`, and
 * tests set them off with `goTo`, `receiveLink` and `pressBack`. Links, settings and exits that
 * the code asks for end up in `fakeApp.opened`. `reset` restores the fields only, so listeners
 * stay until they are unsubscribed.
 */
import type { App, AppState } from './types';

const stateListeners = new Set<(state: AppState) => void>();
const linkListeners = new Set<(link: string) => void>();
const backHandlers: (() => boolean)[] = [];

/** What tests set, read and drive. */
export const fakeApp = {
  state: 'active' as AppState,
  headless: false,
  launchLink: null as string | null,
  opened: [] as string[],
  canOpen: true,
  restarts: 0,
  goTo(state: AppState) {
    // Set before the listeners run, so one that calls `app.state()` sees the new state.
    fakeApp.state = state;
    stateListeners.forEach((listener) => listener(state));
  },
  receiveLink: (link: string) => linkListeners.forEach((listener) => listener(link)),
  // Reverses a copy to leave the order of registration alone. With A and then B registered, B is
  // asked first, and A only if B answers false.
  pressBack: () => [...backHandlers].reverse().some((handler) => handler()),
  reset() {
    Object.assign(fakeApp, {
      state: 'active',
      headless: false,
      launchLink: null,
      opened: [],
      canOpen: true,
      restarts: 0,
    });
  },
};

/**
 * The link is recorded even when `canOpen` is false, so tests also see failed attempts.
 */
const open = async (link: string) => {
  fakeApp.opened.push(link);
  return fakeApp.canOpen;
};

export const app: App = {
  state: () => fakeApp.state,
  onStateChange(listener) {
    stateListeners.add(listener);
    return () => stateListeners.delete(listener);
  },
  isHeadless: () => fakeApp.headless,
  launchLink: async () => fakeApp.launchLink,
  onLink(listener) {
    linkListeners.add(listener);
    return () => linkListeners.delete(listener);
  },
  open,
  canOpen: async () => fakeApp.canOpen,
  openSettings: async () => void open('settings:'),
  openLocationSettings: async () => void open('location-settings:'),
  // Without `data` the entry is the action alone, otherwise both joined by a space.
  startAndroidSettings: (action, data) => open([action, data].filter(Boolean).join(' ')),
  setLanguage: () => {},
  async restart() {
    fakeApp.restarts += 1;
  },
  exit: () => void open('exit:'),
  onHardwareBack(handler) {
    backHandlers.push(handler);
    return () => void backHandlers.splice(backHandlers.indexOf(handler), 1);
  },
};
