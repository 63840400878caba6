/*
 * Runs the end of a sign-in against a store of its own, with fakes for http, storage and alerts.
 * The sandbox is laid first, then a test may replace one answer, and only then does signIn
 * dispatch, since completeSignIn asks for everything in a single run.
 */
import { createStore } from '@/core/store/store';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { playSandbox } from '@/test/sandbox';

import { completeSignIn, type SignInEnding } from './complete-sign-in';

async function signIn(ending?: Partial<SignInEnding>) {
  const store = createStore();
  const authDispatch = jest.fn();
  const user = { user_id: 1, phone: '+919000000001' };
  const isIn = await store.dispatch(completeSignIn({ authDispatch, user, ...ending }));
  return { isIn, authDispatch, app: store.getState().App };
}

beforeEach(() => {
  fakeAlerts.shown = [];
  playSandbox('two cars');
  // completeSignIn looks for a token once the user has resolved, and without one it ends in false
  // before any car is chosen.
  fakeStorage.items.set('vl-auth-token', 'token-1');
});

test.each<[string, { status: number; license?: string } | undefined, number | null, number | null]>(
  [
    ['without an enrolment, the first car', undefined, 101, null],
    ['the car that was described before', { status: 1, license: 'KA05CD5678' }, 102, null],
    ['no car when the described one isn’t there', { status: 1, license: 'X' }, null, null],
    ['the first car while the described one is verified', { status: 2 }, 101, 2],
  ],
)('chooses %s', async (_, enrolled, carId, experiment) => {
  // Only status 1 looks a car up by its license, so 'X' finds none and carId is null. Status 2
  // keeps the enrolment in the store and leaves the first car, 101.
  const details = { car_license: enrolled?.license };
  fakeHttp.answer('create_qel', { status: enrolled?.status, data: { details } });
  const { isIn, app } = await signIn({ isExperiment: Boolean(enrolled) });
  expect(isIn).toBe(true);
  expect(app.carId).toBe(carId);
  expect(app.experimentCar?.status ?? null).toBe(experiment);
});

test('without the host’s cars nobody is signed in, and the host is told', async () => {
  fakeHttp.answer('cars_list', { message: 'Cars are out' }, 500);
  const { isIn, authDispatch } = await signIn();
  expect(isIn).toBe(false);
  expect(authDispatch).not.toHaveBeenCalled();
  expect(fakeAlerts.shown).toMatchObject([{ message: 'Cars are out' }]);
});
