/*
 * Sends plain actions to a full store and reads the slices afterwards, so the root reducer and the
 * slices are tested together. The first tests deal with single slices: keyed and paged fields,
 * defaults and editing. The last group fills the store with device data and then with a host's,
 * and checks what is left when he leaves or another comes.
 */
import { FORGET_HOST } from './slice';
import { createStore } from './store';

/**
 * Each call gives a new store, so no test sees the state of another.
 */
function setUp() {
  const store = createStore();
  const send = (type: string, fields: object = {}) => store.dispatch({ type, ...fields });
  return { send, state: store.getState };
}

test('listings come in pages, and a pause moves to the top of its listing', () => {
  const { send, state } = setUp();
  // Two buttons carry pauses, but the one with id '0' counts, and in it the first option that has
  // a pause_id: 7, not 9 or 8.
  const paused = {
    id: 1,
    action_buttons: [
      { id: 3, options: [{ pause_id: 9 }] },
      { id: '0', options: [{}, { pause_id: 7, starts: 'a', ends: 'b' }, { pause_id: 8 }] },
    ],
  };
  send('LISTING_INVALIDATE', { carId: 4 });
  expect(state().Listing).toEqual({ didInvalidate4: true });
  send('LISTING_REQUEST', { carId: 4, pageNo: 1, fetch: null });
  expect(state().Listing).toMatchObject({ isFetching4: true, didInvalidate4: false });
  send('LISTING_RECEIVE', { carId: 4, pageNo: 1, items: [paused], next_page: 2 });
  send('LISTING_REQUEST', { carId: 4, pageNo: 2, fetch: null });
  // Page 2 has names of its own, so isFetching4 stays false while isFetchingPage4 holds the number
  // of the page under way.
  expect(state().Listing).toMatchObject({ isFetching4: false, isFetchingPage4: 2 });
  send('LISTING_ERROR', { carId: 4, pageNo: 2, error: 'no' });
  // The key and the page make the name: car 4 and page 2 give pageError4-2, which leaves error4 to
  // the first page.
  expect(state().Listing).toMatchObject({ isFetchingPage4: false, 'pageError4-2': 'no' });
  // The next page is taken from the answer here, -1 included, and not counted up as it is for the
  // payouts.
  send('LISTING_RECEIVE', { carId: 4, pageNo: 2, items: [{ id: 2 }], next_page: -1 });
  expect(state().Listing).toMatchObject({
    items4: [{ ...paused, pause_id: 7, pauseStarts: 'a', pauseEnds: 'b' }, { id: 2 }],
    nextPage4: -1,
    error4: null,
  });
  // Items that aren't a list are read as an empty one, and the listings of car 4 stay as they
  // were.
  send('LISTING_RECEIVE', { carId: 5, pageNo: 1, items: 'broken', next_page: -1 });
  expect(state().Listing).toMatchObject({ items5: [], items4: { length: 2 } });
});

test('payout pages are numbered, and end with an empty one', () => {
  const { send, state } = setUp();
  const page = (pageNo: number, items?: object[], pageType = 'earnings') =>
    send('INVOICE_RECEIVE', { pageType, pageNo, items, actionItems: [pageNo] });
  // Even an empty first page names 2 as the next; only a later page without items ends the list.
  page(1, []);
  expect(state().NewInvoice).toMatchObject({ itemsearnings: [], nextPageearnings: 2 });
  page(2, [{ id: 2 }]);
  expect(state().NewInvoice.nextPageearnings).toBe(3);
  // Missing items count as an empty page, so the next page becomes 0 and the list keeps its one
  // item. The action items are still those of page 1.
  page(3);
  expect(state().NewInvoice).toMatchObject({
    itemsearnings: [{ id: 2 }],
    actionItemsearnings: [1],
    nextPageearnings: 0,
  });
});

// Both invoice slices listen to the same action types and are told apart by the fields: pageType
// belongs to NewInvoice, and carId alone doesn't. A booking answer without a carId isn't the
// Booking slice's either.
test.each([
  ['BOOKING_RECEIVE', { pageNo: 1, items: [] }, 'Booking'],
  ['INVOICE_REQUEST', { pageType: 'earnings', pageNo: 1 }, 'Invoice'],
  ['INVOICE_REQUEST', { carId: 1 }, 'NewInvoice'],
] as const)("%s with %j is not %s's", (type, fields, slice) => {
  const { send, state } = setUp();
  const before = state()[slice];
  send(type, fields);
  // Identity is checked, not equality: a new object with the same content would make subscribers
  // that compare by reference run again.
  expect(state()[slice]).toBe(before);
});

test("an answer's switches are on unless they are false", () => {
  const { send, state } = setUp();
  const switches = () => {
    const { showIvr, showImageUpload, showAddCarFeatures } = state().ProgramDetails;
    return [showIvr, showImageUpload, showAddCarFeatures];
  };
  // Before any answer only showIvr is on; a switch that an answer leaves out then counts as on.
  expect(switches()).toEqual([true, false, false]);
  send('PROGRAM_DETAILS_RECEIVE', { carId: 1, data: { city: 'Pune', host_name: 'Asha' } });
  expect(switches()).toEqual([true, true, true]);
  send('PROGRAM_DETAILS_RECEIVE', { carId: 2, data: { ivr_enabled: false } });
  expect(switches()).toEqual([false, true, true]);
  // The city is kept per car, so car 1 still has its own, while the host's name is a single field
  // that the second answer, having none, has emptied.
  expect(state().ProgramDetails).toMatchObject({ city1: 'Pune', hostName: undefined });
});

test('a photo without an address or an id is an empty slot', () => {
  const { send, state } = setUp();
  const photo = { uri: 'a.jpg', uuid: '1' };
  // The unusable photos leave undefined in their places instead of being dropped, so the list
  // keeps its length of three and a photo its position.
  send('ADD_EXTERIOR', { payload: { exterior: [photo, { uri: 'b.jpg' }, null] } });
  const kept = { ...photo, type: 'exterior', image_type: 'exterior' };
  expect(state().ImagesUpload.exterior).toEqual([kept, undefined, undefined]);
  send('UPDATE_IMAGE', { imageType: 'exterior', image: { ...kept, upload_status: 'success' } });
  expect(state().ImagesUpload.exterior[0]).toHaveProperty('upload_status', 'success');
  // The cover_max of 3 that is sent doesn't reach the state: both cover limits read 1 afterwards.
  send('SET_IMAGES_INFO', { payload: { imagesInfo: { cover_max: 3 } } });
  expect(state().ImagesUpload.imagesInfo).toEqual({ cover_min: 1, cover_max: 1 });
});

test('a place is edited under its house and city, apart from a new one', () => {
  const { send, state } = setUp();
  const attributes = {
    location_details: { house_name: 'Tower 5', city: 'Pune' },
    location_images_urls: [{ id: 8, attributes: { url: 'x' } }],
  };
  send('SAVE_LOCATIONS', { payload: [{ id: 7, attributes }] });
  // The id comes as text here and as a number in the saved place, and the two must still match.
  send('SET_EDIT_MODE', { payload: { isEditMode: true, locationId: '7' } });
  send('UPDATE_LOCATION_DATA', { payload: { city: 'Goa' } });
  // The edit changes the city to Goa, but location_string keeps 'Tower 5, Pune', the name under
  // which the place was saved.
  expect(state().ListingLocations).toMatchObject({
    unsavedLocation: {},
    editLocation: {
      id: 7,
      location_details: { house_name: 'Tower 5', city: 'Goa', location_string: 'Tower 5, Pune' },
      images: [{ id: 8, url: 'x' }],
    },
  });
  send('SET_EDIT_MODE', { payload: { isEditMode: false } });
  // The same action as before: the edit mode alone decides whether it writes to editLocation or to
  // unsavedLocation.
  send('UPDATE_LOCATION_DATA', { payload: { city: 'Goa' } });
  expect(state().ListingLocations).toMatchObject({
    unsavedLocation: { city: 'Goa' },
    editLocation: {},
  });
});

describe('a host who is forgotten', () => {
  const fill = () => {
    const { send, state } = setUp();
    const start = state();
    send('GET_PRE_LOGIN_LOCALES', { payload: [{ country: 'Egypt', phone_prefix: '+20' }] });
    send('FETCH_AB_TEST', { payload: { car_onboarding: true } });
    send('COUNTRY_CITIES', { payload: { cities: [] } });
    send('SET_CITY_LOCALLY', { payload: { APP_CITY: 'pune' } });
    // Taken after the device's data and before the host's, so that a later comparison shows
    // whether a slice has dropped just his part.
    const device = state();
    send('USER_RECEIVE', { info: { user_id: 1 } });
    send('CAR_RECEIVE', { items: [{ id: 2 }], heading: {} });
    send('SELECT_CAR', { carId: 2, qelId: 3 });
    send('SET_LOCATION_DATA', { locationData: { id: 4 } });
    return { send, state, start, device };
  };

  test('takes his data along, and leaves what belongs to the device', () => {
    const { send, state, start, device } = fill();
    send(FORGET_HOST);
    // All slices must equal their start except these two, which return to what they held before
    // the user came; the car chosen by SELECT_CAR is thus gone from App.
    expect(state()).toEqual({ ...start, App: device.App, UserLocale: device.UserLocale });
  });

  test('gives way to another user, not to himself', () => {
    const { send, state } = fill();
    // The store holds the number 1 and the answer brings '1'; as the same host, he keeps his cars.
    send('USER_RECEIVE', { info: { user_id: '1', name: 'Asha' } });
    expect(state().Car.items).toHaveLength(1);
    // No FORGET_HOST is sent here: rootReducer runs it by itself before it lets the new user in.
    send('USER_RECEIVE', { info: { user_id: 5 } });
    expect(state()).toMatchObject({
      User: { info: { user_id: 5 } },
      Car: { items: [] },
      App: { carId: null, phoneLocales: [{ country: 'Egypt' }] },
      UserLocale: { userSelectedLocale: { APP_CITY: 'pune' } },
    });
  });

  test("takes the server's locale along, but not the countries", () => {
    const { send, state } = fill();
    // This locale comes with the host's account, unlike the city that fill sets on the device.
    send('USER_SELECTED_LOCALE_RECEIVE', { info: { country: 'Egypt' } });
    send(FORGET_HOST);
    expect(state().UserLocale).toMatchObject({ userSelectedLocale: {}, countries: { cities: [] } });
  });
});
