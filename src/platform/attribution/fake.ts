/*
 * Records starts and events in `fakeAttribution` and lets tests play the service's answer:
 * `convert` calls the registered listeners at once, before it returns.
 */
import type { Attribution, AttributionSettings, InstallConversion } from './types';

const listeners = new Set<(conversion: InstallConversion) => void>();

export const fakeAttribution = {
  started: [] as AttributionSettings[],
  events: [] as { name: string; values: Record<string, any> }[],
  convert: (conversion: InstallConversion) => listeners.forEach((listener) => listener(conversion)),
  // Drops the listeners as well as the records, so code that listened before has to subscribe
  // again to hear a later `convert`.
  reset() {
    listeners.clear();
    Object.assign(fakeAttribution, { started: [], events: [] });
  },
};

export const attribution: Attribution = {
  start: async (settings) => void fakeAttribution.started.push(settings),
  onInstallConversion(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  sendEvent: async (name, values) => void fakeAttribution.events.push({ name, values }),
};
