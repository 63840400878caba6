/*
 * Runs the geo calls against a fake HTTP layer, checking both what is sent and how the answers are
 * read.
 */
import { fakeHttp } from '@/platform/http/fake';

import { shortAddress } from './addresses';
import { GetAddress, GetAutocomplete, SearchPlaces } from './geo-api';

/**
 * Looks at the latest request only, cutting the address up to the service's path and keeping just
 * the header names, so neither host nor key matters.
 */
const sent = () => {
  const { url, headers } = fakeHttp.requests.at(-1)!;
  return { url: url.replace(/^.*\/geoservice/, ''), headers: Object.keys(headers) };
};

test('a search carries the app’s key, no session token, and a geo session of its own', async () => {
  fakeHttp.answer('/autocomplete', {
    data: { places: [{ place_id: 'p1', title: 'Park Street' }, { title: 'Nowhere' }] },
  });
  const places = await GetAutocomplete('Park Street', 'Pune');
  expect(places).toMatchObject([{ place_id: 'p1', title: 'Park Street' }]);
  expect(sent()).toEqual({
    url: expect.stringMatching(
      /^\/v1\/places\/autocomplete\?query=Park%20Street&geo_session_token=[A-Za-z0-9]{16}&country_code=in&language=en&city=Pune$/,
    ),
    headers: ['Geo-Provider', 'auth-token'],
  });
  // The same search is repeated, so only the random geo session token can make the addresses
  // differ.
  const first = sent().url;
  await GetAutocomplete('Park Street', 'Pune');
  expect(sent().url).not.toBe(first);
});

test('a place’s longitude is found under either name', async () => {
  // The latitude comes as text and is read as a number; `lng` fills in the missing `lon`.
  fakeHttp.answer('/details', { data: { lat: '18.5', lng: 73.8, vl_city: { name: 'Pune' } } });
  expect(await SearchPlaces('p1')).toMatchObject({ lat: 18.5, lon: 73.8, vl_city: 'Pune' });
});

test('the addresses of a point keep their places, so that callers can count from the end', async () => {
  // Of eight entries, the seventh from the end is index 1, whose first part is "Indiranagar". The
  // null at index 4 must still count.
  const names = ['12, 4th Cross', 'Indiranagar, Bengaluru', 'a', 'b', 'c', 'd', 'e', 'India'];
  fakeHttp.answer('/v2/address', {
    data: names.map((display_name, index) => (index === 4 ? null : { display_name })),
  });
  const addresses = await GetAddress({ latitude: 12.97, longitude: 77.59 });
  expect(sent().url).toBe('/v2/address?lat=12.97&lon=77.59&language=en');
  expect(addresses).toHaveLength(8);
  expect(shortAddress(addresses)).toBe('Indiranagar');
  // Five entries are left, too few to have a seventh from the end.
  expect(shortAddress(addresses.slice(3))).toBe('');
});
