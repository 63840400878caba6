/*
 * Checks the car requests together with the slices they fill: the car list, each car's programme
 * and the booking preferences. Canned answers stand in for the server, and the recorded requests
 * show what was asked and how often.
 */
import { programDetailsActions } from '@/core/programme/program-details-actions';
import { FORGET_HOST } from '@/core/store/slice';
import { createStore } from '@/core/store/store';
import { fakeHttp } from '@/platform/http/fake';

import { carActions } from './car-actions';
import { carApi } from './car-api';
import { listingControlsActions } from './listing-controls-actions';

test("the host's cars come in the app's language, without broken ones", async () => {
  const store = createStore();
  store.dispatch({ type: 'SET_LOCALE', payload: 'ar_EG' });
  // The null entry is dropped, while the car without an id is kept.
  fakeHttp.answer('/cars_list', {
    status: true,
    cars: [{ id: 1, status: 2 }, null, { name: 'New' }],
  });
  const { cars } = await store.dispatch(carActions.fetchIfNeeded());
  expect(cars).toMatchObject([{ id: 1, status: 2 }, { name: 'New' }]);
  expect(store.getState().Car).toMatchObject({ items: cars, heading: {}, isFetching: false });
  expect(fakeHttp.requests[0].url).toMatch(/&locale=ar$/);
  // A refused refresh rejects and stores its error, but the cars from the earlier answer stay in
  // the list.
  fakeHttp.answer('/cars_list', { status: false, message: 'no' });
  await expect(store.dispatch(carActions.fetchIfNeeded())).rejects.toHaveProperty('message', 'no');
  expect(store.getState().Car).toMatchObject({ items: cars, error: { message: 'no' } });
});

test('an answer for the host before reaches its caller, not the next host', async () => {
  const store = createStore();
  fakeHttp.answer('/cars_list', { status: true, cars: [{ id: 1 }] });
  const earlier = store.dispatch(carActions.fetchIfNeeded());
  // The host is forgotten while the request is under way. Its promise still resolves with one car,
  // but writing that car into the slice would show it to the next host.
  store.dispatch({ type: FORGET_HOST });
  expect((await earlier).cars).toHaveLength(1);
  expect(store.getState().Car).toMatchObject({ items: [], isFetching: false });
});

test("each car's programme is asked for once at a time", async () => {
  const store = createStore();
  // The car's id in the address decides the answer: 9 is refused, 7 is in Pune and the others are
  // in Goa.
  fakeHttp.answer('/program_details', ({ url }) => ({
    status: !url.includes('/9/'),
    city: url.includes('/7/') ? 'Pune' : 'Goa',
  }));
  const fetch = (carId: number) => store.dispatch(programDetailsActions.fetchIfNeeded(carId));
  expect(fetch(7)).toBe(fetch(7));
  await Promise.all([fetch(7), fetch(8)]);
  await expect(fetch(9)).rejects.toHaveProperty('status', false);
  // Five calls make three requests, since all three for car 7 come before its answer and share
  // one.
  expect(fakeHttp.requests).toHaveLength(3);
  // The cars share one slice, so each key ends in the car's id; the failure of car 9 leaves 7 and
  // 8 alone.
  expect(store.getState().ProgramDetails).toMatchObject({
    city7: 'Pune',
    items7: [],
    city8: 'Goa',
    error9: { status: false },
  });
});

test('a remote command carries the session token in its address too', async () => {
  fakeHttp.answer('', { status: true, rating: 4.5, feedback_sections: [{ header: 'Clean' }, {}] });
  await carApi.remoteAccess({ check: 1, association_id: 2, type: 'lock', command: 'on' });
  const [{ method, url }] = fakeHttp.requests;
  expect(method).toBe('POST');
  expect(url).toMatch(/check=1&association_id=2&type=lock&command=on&auth_token=$/);
  await carApi.getKLE(5);
  expect(fakeHttp.requests[1].url).toContain('/allocations/kle_info/5?');
  // The section without any content is left out of the ratings.
  expect(await carApi.getCarRatings(5)).toMatchObject({
    rating: 4.5,
    feedback_sections: [{ header: 'Clean' }],
  });
});

test('booking preferences above the favourable value are unfavourable', () => {
  const store = createStore();
  store.dispatch({ type: 'CAR_RECEIVE', items: [{ id: 5 }], heading: {} });
  // The id is given as text but finds the car whose id is the number 5. The list has to be
  // received first, as the car is taken from it.
  store.dispatch(listingControlsActions.changeCar('5'));
  store.dispatch(listingControlsActions.setFavourableConditions({ night: false, days: 3 }));
  const apply = (night: boolean, days: number, other = 9) => {
    const toggle = { id: 'night', value: night, default_value: false };
    const select = { id: 'days', value: days, title: 'Days' };
    const free = { id: 'other', value: other };
    store.dispatch(listingControlsActions.applyFilter({ toggle, select, free }));
    return store.getState().ListingControls.unfavourable;
  };
  // Night true is above false, and 4 days are above 3. The third control has no favourable value,
  // so its 9 never counts. The calls run from left to right, which leaves the values of the last
  // one in the store.
  expect([apply(false, 3), apply(true, 3), apply(false, 4)]).toEqual([false, true, true]);
  // The filters went in as an object by name and are kept as a list in the same order.
  expect(store.getState().ListingControls).toMatchObject({
    selectedCar: { id: 5 },
    controls: [
      { id: 'night', value: false, default_value: false },
      { id: 'days' },
      { id: 'other' },
    ],
  });
});
