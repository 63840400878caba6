import { useEffect, useRef, useState } from 'react';

import { getDistanceFromLatLonInKm } from '@/core/geo/distance';
import { GetAddress, type GeoAddress } from '@/core/geo/geo-api';
import { useLatest } from '@/core/utils/use-latest';
import type { Coordinates } from '@/platform/location/types';
import type { Region } from '@/platform/map/types';

import type { VisitorPlace } from '../../use-visitor-place';
import type { Report } from '../page-parts';

/** What the page is asked for once the visitor has moved its map. */
export interface Area extends Coordinates {
  /** In kilometres, from the middle to a corner. */
  radius: number;
  address: string;
}

/** The page follows when the map has rested for so long. */
const PAUSE = 1000;

const reach = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  getDistanceFromLatLonInKm(
    latitude,
    longitude,
    latitude + latitudeDelta / 2,
    longitude + longitudeDelta / 2,
  );

/** The locality stands before the city, the state and the country. */
const localityOf = ({ display_name = '' }: GeoAddress) =>
  display_name.split(',').at(-4)?.trim() ?? '';

const nameOf = (locality?: string, city?: string) => [locality, city].filter(Boolean).join(', ');

interface Options {
  start: Region;
  place: VisitorPlace | undefined;
  setArea: (area: Area) => void;
  report: Report;
}

/** Where the map is, and what it's called there. The page follows it. */
export function useMapArea({ start, place, setArea, report }: Options) {
  const [region, setRegion] = useState(start);
  const [name, setName] = useState(nameOf(place?.address, place?.city));
  const hasAppeared = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest();
  useEffect(() => () => clearTimeout(timer.current), []);

  async function follow(shown: Region) {
    // the page can do without an address
    const [found = {}] = await latest(GetAddress(shown).catch((): GeoAddress[] => []));
    const { latitude, longitude } = shown;
    const address = localityOf(found);
    setName(nameOf(address, found.city));
    setArea({ latitude, longitude, radius: reach(shown), address });
  }

  return {
    region,
    name,
    settle(shown: Region) {
      setRegion(shown);
      // it also comes to rest where it begins
      if (!hasAppeared.current) {
        hasAppeared.current = true;
        return;
      }
      report('map_scrolled');
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void follow(shown), PAUSE);
    },
    pick({ lat, lon, title, vl_city }: GeoAddress) {
      if (lat === undefined || lon === undefined) return;
      setRegion({ ...region, latitude: lat, longitude: lon });
      setName(nameOf(title, vl_city));
      report('location_changed');
    },
  };
}
