/*
 * Keeps notifications in lists that tests can read, and lets a test play the phone: press and
 * giveToken call the listeners that onPress and onToken registered. Showing and cancelling go
 * through keep, which puts a new array in place, so a list taken earlier stays as it was.
 */
import type { LocalNotification, LocalNotifications, NotificationPress } from './types';

const pressListeners = new Set<(press: NotificationPress) => void>();
const tokenListeners = new Set<(token: string) => void>();

/** What is shown on the phone, and what a host or the phone does next. */
export const fakeNotifications = {
  shown: [] as LocalNotification[],
  channels: [] as { id: string; name: string }[],
  press: (press: NotificationPress) => pressListeners.forEach((listener) => listener(press)),
  giveToken: (token: string) => tokenListeners.forEach((listener) => listener(token)),
  // Listeners are dropped too, so code under test has to register again afterwards.
  reset() {
    fakeNotifications.shown = [];
    fakeNotifications.channels = [];
    pressListeners.clear();
    tokenListeners.clear();
  },
};

const keep = (rest: LocalNotification[]) => void (fakeNotifications.shown = rest);

export const localNotifications: LocalNotifications = {
  createChannel: async (id, name) => void fakeNotifications.channels.push({ id, name }),
  // With 1 and 2 shown, showing 1 again leaves 2, then the new 1.
  show: (notification) =>
    keep([...fakeNotifications.shown.filter(({ id }) => id !== notification.id), notification]),
  cancel: (id) => keep(fakeNotifications.shown.filter((shown) => shown.id !== id)),
  cancelAll: () => keep([]),
  onPress(listener) {
    pressListeners.add(listener);
    return () => pressListeners.delete(listener);
  },
  onToken(listener) {
    tokenListeners.add(listener);
    return () => tokenListeners.delete(listener);
  },
};
