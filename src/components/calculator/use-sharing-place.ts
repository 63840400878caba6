/*
 * Finds the device's position, looks up its address and keeps both as the place where the car
 * would be shared. The search starts on mount; it and a place picked by hand go through the same
 * `latest` wrapper, so that the newer of the two counts.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { showFailure } from '@/core/api/show-failure';
import { GetAddress } from '@/core/geo/geo-api';
import { locateOnce } from '@/core/geo/locate-once';
import { useLatest } from '@/core/utils/use-latest';
import { device } from '@/platform/device';
import type { Coordinates } from '@/platform/location/types';

export interface SharingPlace extends Coordinates {
  address?: string;
}

async function currentPlace(onRefused: () => void): Promise<SharingPlace | undefined> {
  const position = await locateOnce({
    askPermission: false,
    alertOn: [1, 2, 3],
    message:
      device.platform === 'ios'
        ? 'Turn On Location in order to get location based data'
        : 'Turn on Location in settings to get location based data',
    onCancel: onRefused,
  });
  // Without a position there is no place, and no address is asked for.
  if (!position) return undefined;
  // An empty list of addresses leaves `address` undefined, while the coordinates are still used.
  const [address] = await GetAddress(position);
  return { ...position, address: address?.display_name };
}

/** Where the car would be shared: where the device is, until the host picks another place. */
export function useSharingPlace(onRefused: () => void) {
  const [place, setPlace] = useState<SharingPlace>();
  const latest = useLatest();

  const locate = useEffectEvent(() => latest(currentPlace(onRefused)));
  useEffect(() => {
    locate().then(setPlace, showFailure);
  }, []);

  return {
    place,
    /** A position that is still being looked for no longer counts. */
    choosePlace: (picked: SharingPlace) => void latest(Promise.resolve(picked)).then(setPlace),
  };
}
