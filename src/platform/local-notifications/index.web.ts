/*
 * Draws notifications as banners in a tray over the page. show also reports each one to standIn,
 * and banners keeps the elements by id so that cancel, a press or the timer can remove them.
 * Presses go straight to the registered listeners, with the data that show was given.
 */
import { standIn } from '@/platform/stand-in';

import './local-notifications.css';
import type { LocalNotification, LocalNotifications, NotificationPress } from './types';

/** As long as a phone keeps a notification over the app. */
const SHOWN_FOR = 8000;

const listeners = new Set<(press: NotificationPress) => void>();
const banners = new Map<number, HTMLElement>();
let tray: HTMLElement | undefined;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}

function cancel(id: number) {
  banners.get(id)?.remove();
  banners.delete(id);
}

function show({ id, title, text, autoCancel, color, actions = [], data = {} }: LocalNotification) {
  standIn.report('local-notifications', { id, title, text, data });
  // An earlier banner with the same id goes first, since setting the new one in the map would lose
  // track of it.
  cancel(id);
  // The tray is made with the first notification and kept. Its role makes it a live region, so
  // screen readers can announce new banners.
  if (!tray) {
    tray = element('div');
    tray.className = 'notifications';
    tray.setAttribute('role', 'status');
    document.body.append(tray);
  }

  const press = (action?: string) => {
    // A button removes the banner in any case, the message itself when autoCancel is set.
    if (autoCancel || action) cancel(id);
    listeners.forEach((listener) => listener({ data, ...(action && { action }) }));
  };
  const banner = element('div');
  banner.className = 'notification';
  const message = element('button');
  const heading = element('strong', title);
  if (color) heading.style.color = color;
  message.append(heading, element('span', text));
  message.onclick = () => press();
  banner.append(message);
  for (const label of actions) {
    const button = element('button', label);
    button.className = 'notification-action';
    button.onclick = () => press(label);
    banner.append(button);
  }
  tray.append(banner);
  banners.set(id, banner);
  // If id 5 is shown at 0 seconds and again at 3, the first timer finds another banner at 8
  // seconds and leaves it; the second removes it at 11.
  setTimeout(() => banners.get(id) === banner && cancel(id), SHOWN_FOR);
}

/** In the browser a notification is a banner of our own over the page. */
export const localNotifications: LocalNotifications = {
  createChannel: async () => {},
  show,
  cancel,
  // The ids are copied first because cancel deletes from the map.
  cancelAll: () => [...banners.keys()].forEach(cancel),
  onPress(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  onToken(listener) {
    const playsPhone = standIn.available() && process.env.EXPO_PUBLIC_PLATFORM === 'ios';
    // The listener is called at once, during onToken, with the identifier that the web device port
    // stores.
    if (playsPhone) listener(`iphone-${localStorage.getItem('device-id')}`);
    return () => {};
  },
};
