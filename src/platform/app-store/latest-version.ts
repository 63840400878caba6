import { device } from '@/platform/device';

interface Listing {
  version?: string;
  /** Apple's lookup answers a list. */
  results?: { version?: string }[];
}

/** Neither store has a module for this: a page of the build's settings tells the version as JSON. */
export async function latestVersion(): Promise<string> {
  const address = new URL(
    (device.platform === 'ios'
      ? process.env.EXPO_PUBLIC_STORE_LOOKUP_IOS
      : process.env.EXPO_PUBLIC_STORE_LOOKUP_ANDROID) ?? '',
  );
  address.searchParams.set('bundleId', device.bundleId);
  const answer = await fetch(address.href);
  const listing: Listing = await answer.json();
  const version = listing.version ?? listing.results?.[0]?.version;
  if (!version) throw new Error(`The store names no version (${answer.status})`);
  return version;
}
