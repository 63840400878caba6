/*
 * Checks the place search through its field and rows, with a fake clock and fake answers. The
 * first test counts requests around a choice; the second lets two answers arrive in the wrong
 * order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { GeoAddress } from '@/core/geo/geo-api';
import { fakeHttp } from '@/platform/http/fake';

import { PlacesSearch } from './places-search';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle, so an answer and the render after it are done when
 * this returns.
 */
const pause = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));
const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Parking Location'), text);
/**
 * The title doubles as the id, which is the row's key, so titles in one answer have to differ.
 */
const places = (...titles: string[]) => ({
  data: { places: titles.map((title) => ({ place_id: title, title })) },
});

test('a host finds a place: one search a pause, none after the choice', async () => {
  const chosen: GeoAddress[] = [];
  fakeHttp.answer('/autocomplete', places('Park Street', 'Parkside'));
  fakeHttp.answer('/details', { data: { lat: 18.5, lng: 73.8 } });
  render(<PlacesSearch setAddress={(place) => chosen.push(place)} />);
  type('Par');
  // 900 ms is short of the 1000 ms pause, so typing "Park" restarts the wait and "Par" is never
  // sent.
  await pause(900);
  type('Park');
  await pause();
  expect(fakeHttp.sent('/autocomplete')).toHaveLength(1);
  // Starts another wait, which the press on a row has to cancel; otherwise a second search would
  // be sent.
  type('Park S');
  fireEvent.press(screen.getByText('Park Street'));
  await pause();
  // The service answers with `lng`, while the app's address has `lon`.
  expect(chosen).toMatchObject([{ lat: 18.5, lon: 73.8 }]);
  expect(screen.getByDisplayValue('Park Street')).toBeTruthy();
  expect(screen.queryByText('Parkside')).toBeNull();
  expect(fakeHttp.sent('/autocomplete')).toHaveLength(1);
});

test('a late answer to an earlier search doesn’t replace the later one', async () => {
  // Holds the open requests in the order sent: 0 is "Indira", 1 is "Jaya".
  const answers: ((body: object) => void)[] = [];
  fakeHttp.answer('/autocomplete', () => new Promise((resolve) => answers.push(resolve)));
  render(<PlacesSearch setAddress={() => {}} />);
  type('Indira');
  await pause();
  type('Jaya');
  await pause();
  // The later search is answered first, so the earlier answer would overwrite it if it were let
  // through.
  answers[1](places('Jayanagar'));
  answers[0](places('Indiranagar'));
  await pause();
  expect(screen.getByText('Jayanagar')).toBeTruthy();
  expect(screen.queryByText('Indiranagar')).toBeNull();
});
