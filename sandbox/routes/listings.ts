/*
 * Answers for a host's listings: the list, suggestions, a prompt before sharing and a change of
 * times. The answers start from the host that forHost has checked, and the list, the suggestions
 * and the change all go through listingsOf. Only the last route writes, straight into the listing
 * object that it found.
 */
import { forHost } from '../server/for-host';
import { Refusal, type Routes } from '../server/types';
import { inIndia, picture } from '../worlds/content';
import { extensionsOf, listingsOf, newSuggestions } from '../worlds/listings';
import type { Host } from '../worlds/types';

/**
 * A path parameter is text, so the id is turned into text before the strict comparison. An unknown
 * car gives an empty array, and then both suggestion routes answer with no suggestions.
 */
const carListings = (host: Host, carId: string) =>
  listingsOf(host).filter(({ car }) => String(car.id) === carId);

/** Listings, as far as the dashboard asks for them. */
export const listingRoutes: Routes = forHost({
  'GET /v1/homepage/listings': ({ host }) => ({
    status: true,
    listing_cells: listingsOf(host).map(({ id, car, starts, ends }) => ({
      listing_id: id,
      text: `${car.name} · ${car.license}`,
      starts,
      ends,
      car: { id: car.id },
    })),
  }),

  'GET /v1/qels/:carId/listing_suggestions': ({ host, params }) => ({
    status: true,
    suggestions: carListings(host, params.carId).length ? newSuggestions() : [],
  }),
  'GET /v1/qels/:carId/extension_suggestions': ({ host, params }) => ({
    status: true,
    suggestions: carListings(host, params.carId).flatMap(extensionsOf),
  }),

  'GET /v1/listings/check_creation': ({ host, query }) => {
    const car = host.cars.find(({ qel }) => String(qel.id) === query.qel_id);
    // Only a known car of a host without bookings gets the prompt; otherwise the bare status is
    // the whole answer.
    if (!car || host.home.bookings) return { status: true };
    return {
      status: true,
      action_prompt: {
        title: 'Before you share your car',
        cards: [
          {
            icon: picture('icon-camera'),
            title: 'Add photos',
            text: `Guests can’t see your ${car.name} yet`,
          },
          {
            icon: picture('icon-location'),
            title: 'Set your pick-up place',
            text: 'Guests want to know where it stands',
          },
        ],
        button_label: 'Add photos',
        skippable: true,
        app_page: 39,
      },
    };
  },

  // a confirmed change comes in the query
  'POST /v1/listings/modify': ({ host, query, body }) => {
    // The choice holds for the whole call: with a listing_id in the query, its times and confirm
    // are read there too, and the body is ignored.
    const change = query.listing_id ? query : body;
    const listing = listingsOf(host).find(({ id }) => id === String(change.listing_id));
    if (!listing) throw new Refusal(404, { status: false, message: 'There is no such listing.' });
    // the dashboard's suggestions come, and go back, as ISO times
    const local = (time: string) => (time.includes('T') ? inIndia(new Date(time)) : time);
    // Query values are text, and Number turns '0' into a falsy 0. A missing confirm gives NaN,
    // which is falsy too, so nothing is written.
    if (Number(change.confirm)) {
      // Both times must be there, because local calls includes on them. Assigning keeps the
      // listing's id and car.
      Object.assign(listing, { starts: local(change.starts), ends: local(change.ends) });
    }
    return {
      status: true,
      title: 'Done',
      msg: `Your ${listing.car.name} is shared for longer now.`,
    };
  },
});
