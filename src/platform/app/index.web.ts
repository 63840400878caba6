import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

import type { App, AppState } from './types';

const state = (): AppState => (document.visibilityState === 'visible' ? 'active' : 'background');

const backHandlers: (() => boolean)[] = [];
const linkListeners = new Set<(link: string) => void>();

document.addEventListener('keydown', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  if ([...backHandlers].reverse().some((handler) => handler())) event.preventDefault();
});

/** The toolkit lets the space bar press buttons only; people press boxes and circles with it, too. */
document.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || target instanceof HTMLInputElement) return;
  if (!['checkbox', 'radio', 'switch', 'tab'].includes(target.role ?? '')) return;
  event.preventDefault();
  if (!repeat) target.click();
});

/** No page can open the browser's settings; it can say where they are. */
async function explainSettings() {
  alerts.show({
    title: translate('own', 'browser-permission-title'),
    message: translate('own', 'browser-permission-message'),
    buttons: [{ text: translate('common', 'ok') }],
  });
}

/** These open a program and leave the page where it is. Every other scheme is the app's own. */
const leavesPage = (link: string) => /^(tel|mailto|sms|geo):/i.test(link);
const isWebPage = (link: string) => /^https?:/i.test(link);
const isInStore = (link: string) => /^(market|itms-apps):/i.test(link);

export const app: App = {
  state,
  onStateChange(listener) {
    const report = () => listener(state());
    document.addEventListener('visibilitychange', report);
    return () => document.removeEventListener('visibilitychange', report);
  },
  isHeadless: () => false,

  launchLink: async () => window.location.href,
  onLink(listener) {
    linkListeners.add(listener);
    return () => linkListeners.delete(listener);
  },

  async open(link) {
    if (isInStore(link)) return false;
    if (isWebPage(link)) return window.open(link, '_blank', 'noopener') !== undefined;
    if (leavesPage(link)) window.location.assign(link);
    else linkListeners.forEach((listener) => listener(link));
    return true;
  },
  canOpen: async (link) => isWebPage(link) || leavesPage(link),
  openSettings: explainSettings,
  openLocationSettings: explainSettings,
  startAndroidSettings: async () => false,

  setLanguage(language) {
    document.documentElement.lang = language;
  },
  restart() {
    window.location.reload();
    // what waits for it isn't drawn in the moment before the page goes
    return new Promise(() => {});
  },
  exit: () => {},

  onHardwareBack(handler) {
    backHandlers.push(handler);
    return () => {
      const index = backHandlers.indexOf(handler);
      if (index >= 0) backHandlers.splice(index, 1);
    };
  },
};
