/*
 * Answers address lookups, place searches, place details and map tiles. forApp puts a check of the
 * headers before the first three; the tiles stand outside it, so a map can load them without those
 * headers.
 */
import { Refusal, type Call, type Routes } from '../server/types';
import { addressesAt, findPlaces, placeById, placeDetails } from '../worlds/places';
import { drawTile } from '../worlds/tiles';

/** The geo service knows the app by its key, not the host by a session token. */
const forApp = (routes: Routes): Routes =>
  Object.fromEntries(
    Object.entries(routes).map(([route, answer]) => [
      route,
      (call: Call) => {
        // A missing key becomes the text 'undefined' through String, so it fails the test for
        // 'Bearer ' and ends in the 401 instead of a type error.
        const { 'geo-provider': provider, 'auth-token': key } = call.headers;
        if (provider === 'google' && String(key).startsWith('Bearer ')) return answer(call);
        throw new Refusal(401, {
          status: false,
          message: 'The geo service does not know this app.',
        });
      },
    ]),
  );

export const geoRoutes: Routes = {
  ...forApp({
    'GET /geoservice/v2/address': ({ query }) => ({
      data: addressesAt(Number(query.lat), Number(query.lon)),
    }),
    'GET /geoservice/v1/places/autocomplete': ({ query }) => ({
      data: {
        places: findPlaces(query.query, query.city).map((place) => {
          // A search result carries just the id and two titles; the app sends the id back to get
          // the full details.
          const { title, sub_title } = placeDetails(place);
          return { place_id: place.id, title, sub_title };
        }),
      },
    }),
    'GET /geoservice/v1/places/details': ({ query }) => {
      const place = placeById(query.place_id);
      if (!place) throw new Refusal(404, { status: false, message: 'This place is not known.' });
      return { data: placeDetails(place) };
    },
  }),
  'GET /tiles/:z/:x/:y': ({ params }) =>
    drawTile(Number(params.z), Number(params.x), Number(params.y)),
};
