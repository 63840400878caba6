/*
 * Holds the state behind the map screen: the region to show, the address found for it and the
 * confirmation. A settled map sets a new centre and starts a lookup, whose answer goes both to the
 * drawn state and to a ref. Confirming waits for the lookup, reads the ref, hands the place to the
 * caller's callback and goes back.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useBusy } from '@/components/screen/use-busy';
import { track } from '@/core/analytics/analytics';
import { showFailure } from '@/core/api/show-failure';
import type { ApiError } from '@/core/api/types';
import { GetAddress, type GeoAddress } from '@/core/geo/geo-api';
import { takeOver } from '@/navigation/routes/hand-over';
import { useAppNavigation, useRouteParams } from '@/navigation/routes/use-app-navigation';
import type { Coordinates } from '@/platform/location/types';
import type { Region } from '@/platform/map/types';

import { usualCentre } from '../usual-centre';

const SPAN = 0.01;

/** Looks places up one after the other. Of those that come while it is busy only the last counts. */
function useAddressOf(onFound: (address: GeoAddress | undefined) => void) {
  const waiting = useRef<Coordinates>(undefined);
  const running = useRef<Promise<void>>(undefined);

  async function lookUp() {
    while (waiting.current) {
      const place = waiting.current;
      waiting.current = undefined;
      const addresses = await GetAddress(place).catch((failure: ApiError) => {
        // A failure matters only for the last place; with a newer one waiting it stays silent.
        if (!waiting.current) showFailure(failure);
        return [];
      });
      // An answer overtaken by a newer place is dropped and the loop goes round again. An empty
      // list gives undefined, which means no address.
      if (!waiting.current) onFound(addresses[0]);
    }
    running.current = undefined;
  }
  return {
    find(place: Coordinates) {
      waiting.current = place;
      // The place has to be stored first. lookUp runs at once up to its first await, and with
      // nothing waiting it would end before its promise is assigned here; that finished promise
      // would then block later lookups.
      running.current ??= lookUp();
    },
    /** Resolves when the address of the last place is known, or can't be. */
    found: () => running.current,
  };
}

/** The pin stands still over the middle of the map; what lies below it is the place. */
export function useEditLocation() {
  const { city, location, setLocation, from = '' } = useRouteParams('EditLocation');
  const { goBack } = useAppNavigation();
  const { width, height } = useWindowDimensions();
  // The span follows the window's shape: 400 by 800 gives a longitudeDelta of 0.005.
  const span = { latitudeDelta: SPAN, longitudeDelta: (SPAN * width) / height };
  const [region, setRegion] = useState<Region>({ ...usualCentre, ...location, ...span });
  const [address, setAddress] = useState<GeoAddress>();
  /** The same, for a confirmation that has waited for them. */
  const chosen = useRef<{ centre: Coordinates; address?: GeoAddress }>({ centre: region });
  const [isConfirming, run] = useBusy();

  const choose = (found: GeoAddress | undefined) => {
    chosen.current.address = found;
    setAddress(found);
  };
  const lookup = useAddressOf(choose);
  const report = (activity: string) => void track('link_clicked', { activity: from + activity });

  return {
    city,
    from,
    region,
    address,
    isConfirming,
    edit: () => report('_place_edit'),
    settle(shown: Region) {
      setRegion(shown);
      chosen.current = { centre: shown };
      lookup.find(shown);
    },
    pick(place: GeoAddress) {
      report('_place_select');
      choose(place);
      const { lat: latitude, lon: longitude } = place;
      // Compared with undefined because 0 is a valid coordinate.
      if (latitude === undefined || longitude === undefined) return;
      setRegion({ latitude, longitude, ...span });
    },
    confirm: () =>
      run(async () => {
        report('_confirm_map_location');
        await lookup.found();
        // Read after the wait, since the lookup writes its answer into this ref. The values of the
        // render in which confirm was pressed would be out of date.
        const { centre, address: found } = chosen.current;
        takeOver(setLocation)?.({
          latitude: found?.lat ?? centre.latitude,
          longitude: found?.lon ?? centre.longitude,
          address: found?.display_name,
        });
        goBack();
      }),
  };
}
