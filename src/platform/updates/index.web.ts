import { standIn } from '@/platform/stand-in';

import type { RunningUpdate, Updates } from './types';

/** What the sandbox publishes: a release, and the key that it is signed with. */
interface Release extends RunningUpdate {
  key?: string;
}

const key = process.env.EXPO_PUBLIC_UPDATES_KEY;
const installedKey = 'installed-release';

const read = (): RunningUpdate | undefined =>
  JSON.parse(localStorage.getItem(installedKey) ?? 'null') ?? undefined;

const atStart = key ? read() : undefined;
let published: Release | undefined;

standIn.listen('updates', (release: Release) => (published = release));

/** Plays the update service with what the sandbox publishes; the code itself stays as it is. */
export const updates: Updates = {
  running: async () => atStart,
  async check(onStatus) {
    if (!key) return;
    onStatus('checking');
    if (!published || published.label === read()?.label) return onStatus('up-to-date');
    onStatus('downloading');
    if (published.key !== key) return onStatus('wrong-signature');
    const { appVersion, label } = published;
    onStatus('installing');
    localStorage.setItem(installedKey, JSON.stringify({ appVersion, label }));
    onStatus('installed');
  },
};
