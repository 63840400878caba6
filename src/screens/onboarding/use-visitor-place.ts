import { useEffect, useState } from 'react';

import { shortAddress } from '@/core/geo/addresses';
import { GetAddress } from '@/core/geo/geo-api';
import { locateOnce } from '@/core/geo/locate-once';
import type { Coordinates } from '@/platform/location/types';

export interface VisitorPlace extends Partial<Coordinates> {
  /** The locality; empty when it isn't known. */
  address: string;
  city?: string;
}

async function findPlace(): Promise<VisitorPlace> {
  const position = await locateOnce();
  if (!position) return { address: '' };
  // the pages can do without an address
  const addresses = await GetAddress(position).catch(() => []);
  return { ...position, address: shortAddress(addresses), city: addresses[0]?.city };
}

/** Where the visitor is, for pages that show it; nothing while that is being found out. */
export function useVisitorPlace(isNeeded = true): VisitorPlace | undefined {
  const [place, setPlace] = useState<VisitorPlace>();
  useEffect(() => {
    if (!isNeeded) return;
    let gone = false;
    void findPlace().then((found) => gone || setPlace(found));
    return () => {
      gone = true;
    };
  }, [isNeeded]);
  return place;
}
