/*
 * Stands in for the native analytics module and records what it is given in `fakeAnalytics`, where
 * tests read it. Each bridge call passes through `present`, which throws while `missing` is set,
 * as in a build without the module.
 */
import type { AnalyticsBridge } from './types';

type Fields = Record<string, any>;

/** What the analytics module was given. */
export const fakeAnalytics = {
  sent: [] as { channel: 'main' | 'second'; event: string; properties: Fields }[],
  screens: [] as string[],
  identities: [] as Fields[],
  resets: 0,
  missing: false,
  /** The activities of the events on a channel, oldest first. */
  activities: (channel: 'main' | 'second' = 'main') =>
    fakeAnalytics.sent
      .filter((sent) => sent.channel === channel)
      .map(({ properties }) => properties.activity),
  // Writes fresh values into the same object, so imports of it stay valid; an array taken from it
  // earlier keeps the old entries.
  reset() {
    Object.assign(fakeAnalytics, {
      sent: [],
      screens: [],
      identities: [],
      resets: 0,
      missing: false,
    });
  },
};

function present() {
  if (fakeAnalytics.missing) throw new Error('no module');
  return fakeAnalytics;
}

export const analyticsBridge: AnalyticsBridge = {
  // Being async, this and `startCollection` reject when the module is missing, while the other
  // calls throw on the spot.
  configure: async () => void present(),
  startCollection: async () => void present(),
  sendEventSegment: (event, properties) =>
    void present().sent.push({ channel: 'main', event, properties }),
  sendEventCleverTap: (event, properties) =>
    void present().sent.push({ channel: 'second', event, properties }),
  setScreen: (name) => void present().screens.push(name),
  sendIdentityEvent: (identity) => void present().identities.push(identity),
  // Only counts the call. The records stay until `fakeAnalytics.reset` clears them.
  reset() {
    present().resets += 1;
  },
};
