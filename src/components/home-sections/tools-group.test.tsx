/*
 * Tests the tools of the home page through the rendered component, with a real store and fakes for
 * network, alerts and the opening of other apps. One test checks which navigation requests the
 * tools for the lock screen make; the others follow the request for the way to the car, when it
 * succeeds, when it is refused and when it is pressed repeatedly.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { homeSectionsAnswer } from '@/core/home/types';
import { createStore } from '@/core/store/store';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeHttp } from '@/platform/http/fake';
import { hold, playSandbox } from '@/test/sandbox';

import { ToolsGroup } from './tools-group';

/**
 * Renders the tools for a host whose first car is selected; the cars have to be in the store
 * before one is chosen. The returned array is live: requests made by later presses are added to
 * it.
 */
function show(...items: object[]) {
  const { cars } = playSandbox('two cars');
  const store = createStore();
  store.dispatch({ type: 'CAR_RECEIVE', items: cars });
  store.dispatch({ type: 'SELECT_CAR', carId: cars[0].id, qelId: 1 });
  const opened: unknown[] = [];
  // The items go through the app's own reading of the answer, so the tests may write them as the
  // server would, with a target as number or as string.
  const { data } = homeSectionsAnswer({ data: [{ section_name: 'action_tools', items }] })!;
  render(
    <Provider store={store}>
      <ToolsGroup
        sectionData={data?.action_tools}
        handleNavigationChange={(request) => void opened.push(request)}
      />
    </Provider>,
  );
  return opened;
}

const lockTool = (title: string, target: unknown) => ({
  title,
  action: { type: 'app_page', target },
});

test('the lock screen opens with the command of the tool, never with a guess', () => {
  const opened = show(
    lockTool('Unlock Car', 64),
    lockTool('कार लॉक करें', '64'),
    lockTool('Doors', 64),
  );
  for (const title of ['Unlock Car', 'कार लॉक करें', 'Doors']) {
    fireEvent.press(screen.getByText(title));
  }
  // Three presses but two requests: the title "Doors" names no command, so that tool opens
  // nothing. The number 64 and the string "64" both arrive as a string.
  expect(opened).toEqual([
    { app_page: '64', action: 'unlock' },
    { app_page: '64', action: 'lock' },
  ]);
});

const way = { title: 'Navigate to Car', action: { type: 'navigate_to_car' } };

test('two presses ask once for the way to the car', async () => {
  show(way);
  fakeHttp.answer('navigation_details', { navigate: true, lat: 12.9719, lng: 77.6412 });
  fireEvent.press(screen.getByText(way.title));
  // Pressed again with no await in between, so the first request can't have been answered yet.
  fireEvent.press(screen.getByText(way.title));
  await waitFor(() => expect(fakeApp.opened.at(-1)).toContain('12.9719'));
  expect(fakeHttp.sent('/KA01AB1234/navigation_details')).toHaveLength(1);
});

test.each([
  [{ navigate: false, status: 'live_booking' }, /booking/i],
  [{ navigate: false }, /track/i],
])(
  'without a way, the answer %j is explained, and another press asks again',
  async (answer, why) => {
    show(way);
    const release = hold('navigation_details', answer);
    fireEvent.press(screen.getByText(way.title));
    release();
    // Lets the released answer and the promises behind it settle before the alert is read.
    await act(async () => {});
    expect(fakeAlerts.shown.at(-1)?.message).toMatch(why);
    fireEvent.press(screen.getByText(way.title));
    await act(async () => {});
    // The first request is over by the second press, so here, unlike with two quick presses, a
    // second one must be sent.
    expect(fakeHttp.sent('navigation_details')).toHaveLength(2);
  },
);
