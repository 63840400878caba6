import type { AlertContent, Alerts } from './types';

/** The alerts shown so far, and a way to answer the last one as a host would. */
export const fakeAlerts = {
  shown: [] as AlertContent[],
  press(text: string) {
    const button = fakeAlerts.shown.at(-1)?.buttons?.find((candidate) => candidate.text === text);
    if (!button) throw new Error(`The last alert has no button "${text}"`);
    button.onPress?.();
  },
};

export const alerts: Alerts = {
  show: (alert) => void fakeAlerts.shown.push(alert),
};
