/**
 * Great-circle distance in kilometres between two points given in degrees, by the haversine
 * formula, which treats the Earth as a sphere.
 */
const EARTH_RADIUS = 6371;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the crow flies. */
export function getDistanceFromLatLonInKm(lat1: number, lon1: number, lat2: number, lon2: number) {
  const north = Math.sin(radians(lat2 - lat1) / 2) ** 2;
  const east = Math.sin(radians(lon2 - lon1) / 2) ** 2;
  const part = north + Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * east;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(part));
}
