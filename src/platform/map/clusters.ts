import type { MapMarker, Region } from './types';

export interface Scene {
  region: Region;
  width: number;
  height: number;
}

/** Puts markers that are closer than `radius` points together, each with the first that is near. */
export function groupMarkers(
  markers: MapMarker[],
  { region, width, height }: Scene,
  radius: number,
): MapMarker[][] {
  const pointsEast = width / region.longitudeDelta;
  const pointsNorth = height / region.latitudeDelta;
  const groups: MapMarker[][] = [];
  for (const marker of markers) {
    const near = groups.find(([first]) => {
      const east = (marker.longitude - first.longitude) * pointsEast;
      const north = (marker.latitude - first.latitude) * pointsNorth;
      return Math.hypot(east, north) < radius;
    });
    if (near) near.push(marker);
    else groups.push([marker]);
  }
  return groups;
}

/** The region that shows all of them, with some space around. */
export function regionAround(markers: MapMarker[]): Region {
  const latitudes = markers.map(({ latitude }) => latitude);
  const longitudes = markers.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  // about 200 metres for markers on one spot
  const span = (from: number, to: number) => Math.max((to - from) * 1.6, 0.002);
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: span(south, north),
    longitudeDelta: span(west, east),
  };
}
