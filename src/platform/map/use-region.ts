import { useEffect, useRef } from 'react';

import type { MapProps, Region } from './types';

/** About a metre: maps give back the centre that they were told a little off. */
const NEAR = 0.00001;

const isNear = (one: Region, other: Region) =>
  Math.abs(one.latitude - other.latitude) < NEAR &&
  Math.abs(one.longitude - other.longitude) < NEAR;

const isSame = (one: Region, other: Region) =>
  one.latitude === other.latitude &&
  one.longitude === other.longitude &&
  one.latitudeDelta === other.latitudeDelta &&
  one.longitudeDelta === other.longitudeDelta;

/** Keeps the map and the `region` of its owner in step, without either answering itself. */
export function useRegion({ region, onSettled }: MapProps, moveTo: (region: Region) => void) {
  const given = useRef(region);
  /** What was asked for or reported last. */
  const shown = useRef(region);

  useEffect(() => {
    if (isSame(region, given.current)) return;
    given.current = region;
    if (isSame(region, shown.current)) return;
    shown.current = region;
    moveTo(region);
  });

  /** Takes in what the map reports; answers what it now shows. */
  return function settle(reported: Region): Region {
    const { latitude, longitude } = isNear(reported, shown.current) ? shown.current : reported;
    const settled = { ...reported, latitude, longitude };
    shown.current = settled;
    onSettled?.(settled);
    return settled;
  };
}
