import { apiEndpoints } from '@/core/api/endpoints';
import { anyRecord, list, number, record, text, type Read } from '@/core/api/read';
import { send } from '@/core/api/send';
import { settings } from '@/core/config/settings';
import { getRandomString } from '@/core/utils/random-string';
import type { Coordinates } from '@/platform/location/types';

/** The operator's city comes as a record or as its name. */
const cityName = (value: unknown) => text(anyRecord(value)?.name ?? value);

const address = record({
  lat: number,
  lon: number,
  title: text,
  sub_title: text,
  /** The whole address, from the house to the country, with commas between. */
  display_name: text,
  vl_city: cityName,
  city: text,
  country: text,
});

export type GeoAddress = Read<typeof address>;

/** Place details call their longitude `lng`, the addresses of a point `lon`. */
function readAddress(value: unknown): GeoAddress | undefined {
  const found = address(value);
  return found && { ...found, lon: found.lon ?? number(anyRecord(value)?.lng) };
}

const suggestion = record({ place_id: text, title: text, sub_title: text }, 'place_id');

export type PlaceSuggestion = Read<typeof suggestion>;

/** The geo service knows the app by its key; it gets no session token and none of the common fields. */
const ask = (path: string, query: Record<string, unknown>) =>
  send({
    url: `${apiEndpoints.GEO_API_URL}${path}`,
    query,
    params: false,
    onlyHeaders: { 'Geo-Provider': 'google', 'auth-token': `Bearer ${settings.geoKey}` },
    accept: 'open',
  });

/**
 * What lies at a point, from the house to the country. Callers count from either end, so an entry
 * that can't be read keeps its place as an empty one.
 */
export async function GetAddress({ latitude, longitude }: Coordinates): Promise<GeoAddress[]> {
  const { data } = await ask('/v2/address', { lat: latitude, lon: longitude, language: 'en' });
  return Array.isArray(data) ? data.map((entry) => readAddress(entry) ?? {}) : [];
}

/** Places whose name begins like the text, those near the city first. */
export async function GetAutocomplete(query: string, city = ''): Promise<PlaceSuggestion[]> {
  const { data } = await ask('/v1/places/autocomplete', {
    query,
    geo_session_token: getRandomString(),
    country_code: 'in',
    language: 'en',
    city,
  });
  return list(suggestion, 'place_id')(data?.places);
}

/** Where a suggested place lies. */
export async function SearchPlaces(place_id: string): Promise<GeoAddress | undefined> {
  const { data } = await ask('/v1/places/details', {
    place_id,
    geo_session_token: getRandomString(),
  });
  return readAddress(data);
}
