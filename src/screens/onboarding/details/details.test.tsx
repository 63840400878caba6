/*
 * Runs the details page against fakes for network, location, maps and analytics, and checks which
 * requests, map regions and events come of it. Time is faked too, so the tests move the clock
 * themselves with pause. What a fake is told to answer before a pause decides what the page gets
 * during it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeLocation } from '@/platform/location/fake';
import { fakeMaps } from '@/platform/map/fake';
import { playSandbox } from '@/test/sandbox';
import { renderScreen } from '@/test/screen';

import { DetailsScreen } from './details-screen';

const screensOrder = ['welcome', 'map', 'earnings', 'faqs'];
/**
 * The part of each request's URL after the language, so that the tests compare just place, radius
 * and address. A request in another language would show up as undefined.
 */
const asked = () =>
  fakeHttp.sent('/host_promotion_details').map(({ url }) => url.split('locale=en&')[1]);

beforeEach(() => {
  jest.useFakeTimers();
  playSandbox('no car yet');
});
afterEach(() => jest.useRealTimers());
/**
 * The async variant lets promises run between the timers, and act applies the state updates they
 * cause before a test looks at the screen.
 */
const pause = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));

test('the page follows its map, also where the places have no address', async () => {
  fakeLocation.answers = [{ found: { latitude: 12.9, longitude: 77.6 } }];
  fakeHttp.answer('/address', { data: [] });
  renderScreen(DetailsScreen, 'OnboardingDetails', { type: 'map', screensOrder });
  await pause();
  expect(asked()).toEqual(['latitude=12.9&longitude=77.6&radius=5&address=']);

  const map = fakeMaps['Map of hosts near you and what they earn'];
  const span = { longitude: 77.6, latitudeDelta: 0.02, longitudeDelta: 0.02 };
  const move = (latitude: number) => act(() => map.onSettled?.({ latitude, ...span }));
  // The first settling is where the map already stands. The three moves after it come 500 ms
  // apart, and only the last of them, to latitude 15, may lead to a request.
  move(12.9);
  for (const latitude of [13, 14, 15]) {
    await pause(500);
    move(latitude);
  }
  fakeHttp.answer('/address', {
    data: [{ display_name: '7, 5th Road, Hebbal, Bengaluru, Karnataka, India', city: 'Bengaluru' }],
  });
  await pause(2000);
  // The radius is no longer the 5 of the first request, and the address is one part of the long
  // display name.
  expect(asked().slice(1)).toEqual([
    expect.stringMatching(/^latitude=15&longitude=77.6&radius=1.5\d+&address=Hebbal$/),
  ]);
  expect(screen.getByText('Hebbal, Bengaluru')).toBeTruthy();
});

test('without a position the map begins where the slide showed hosts', async () => {
  fakeLocation.answers = [{ failure: 1 }];
  const centre = { latitude: 30.04, longitude: 31.23 };
  // The route's coordinates serve twice: for the first request and for the region in which the map
  // begins.
  renderScreen(DetailsScreen, 'OnboardingDetails', { type: 'map', screensOrder, ...centre });
  await pause();
  expect(asked()).toEqual(['latitude=30.04&longitude=31.23&radius=5&address=']);
  expect(fakeMaps['Map of hosts near you and what they earn'].region).toMatchObject(centre);
});

test('one answer is open at a time, and opening it counts', async () => {
  renderScreen(DetailsScreen, 'OnboardingDetails', { type: 'faqs', screensOrder });
  await pause();
  const answers = () => screen.queryAllByText(/^(Only the guest|We help your guest)/);
  // The third press closes the second question again, so no answer is left open. Only openings
  // count, which gives first, second and, through the press further down, first once more.
  for (const question of ['Who may drive', 'What if there is', 'What if there is']) {
    fireEvent.press(screen.getByText(new RegExp(question)));
    await pause(0);
  }
  expect(answers()).toHaveLength(0);
  fireEvent.press(screen.getByText(/Who may drive/));
  expect(answers()).toHaveLength(1);
  await pause();
  const opened = ['faq_1_opened', 'faq_2_opened', 'faq_1_opened'];
  expect(fakeAnalytics.activities()).toEqual(opened);
});
