/*
 * Checks the map's logic without a map: grouping by distance on the screen, and the exchange of
 * regions in `useRegion`. In the second test `rerender` plays the owner, calling `result.current`
 * plays the map's report, and `moves` collects what the map was told to do.
 */
import { renderHook } from '@testing-library/react-native';

import { groupMarkers, regionAround } from './clusters';
import type { MapProps, Region } from './types';
import { useRegion } from './use-region';

const region = { latitude: 10, longitude: 20, latitudeDelta: 1, longitudeDelta: 1 };
const marker = (id: string, latitude: number, longitude: number) => ({
  id,
  latitude,
  longitude,
  view: null,
});

test('markers closer than the radius go together, and come apart in their own region', () => {
  // At 100 points per degree, c lies 4 points north and 3 east of a, so 5 away and within the
  // radius; b is 50 away.
  const markers = [marker('a', 10, 20), marker('b', 10.5, 20), marker('c', 10.04, 20.03)];
  const together = groupMarkers(markers, { region, width: 100, height: 100 }, 10);
  expect(together.map((group) => group.map(({ id }) => id))).toEqual([['a', 'c'], ['b']]);
  // The region around a and c is 0.064 by 0.048 degrees, which puts them 62.5 points apart in both
  // directions.
  const closer = { region: regionAround(together[0]), width: 100, height: 100 };
  expect(groupMarkers(markers, closer, 10)).toHaveLength(3);
});

test('the map follows its owner, who may hand back what it reported', () => {
  const moves: Region[] = [];
  const props = (now: Region): MapProps => ({ label: 'Map', region: now });
  const { result, rerender } = renderHook(
    (now: Region) => useRegion(props(now), (next) => moves.push(next)),
    { initialProps: region },
  );
  // the host drags the map: drawing its owner again must not pull it back
  const dragged = result.current({ ...region, latitude: 11 });
  // A new object with the same numbers counts as no change, because regions are compared by value.
  rerender({ ...region });
  rerender(dragged);
  expect(moves).toEqual([]);
  const picked = { ...region, latitude: 12 };
  rerender(picked);
  expect(moves).toEqual([picked]);
  // what the map makes of it is a little off
  expect(result.current({ ...picked, latitude: 12.000004 }).latitude).toBe(12);
});
