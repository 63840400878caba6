import type { GeoAddress } from './geo-api';

/** What the pickers call a place. */
export const placeName = ({ title, sub_title, display_name }: GeoAddress) =>
  title ?? sub_title ?? display_name;

/**
 * The locality of a point: the first part of the address that stands seventh from the end, between
 * the street and the city. Empty when the service knows less of the point.
 */
export const shortAddress = (addresses: GeoAddress[]) =>
  addresses.at(-7)?.display_name?.split(',')[0] ?? '';
