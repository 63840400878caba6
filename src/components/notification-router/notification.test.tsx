/*
 * Checks which handlers `Notification` calls for pushes and links, using the real reducer in a
 * small context provider. `Recorded` passes its dispatch out through `record`, so it has to be
 * rendered before a test sends an action. The handlers write into a list of calls that is then
 * compared as a whole.
 */
import { act, render } from '@testing-library/react-native';
import { type ReactNode, useEffect, useReducer } from 'react';

import {
  NotificationContext,
  type NotificationAction,
  notificationReducer,
  noNotification,
} from '@/core/notifications/notification-context';
import { fakeNotifications } from '@/platform/local-notifications/fake';

import { Notification } from './notification';

let record: (action: NotificationAction) => void;

function Recorded({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(notificationReducer, noNotification);
  useEffect(() => {
    record = dispatch;
  }, []);
  return <NotificationContext value={{ state, dispatch }}>{children}</NotificationContext>;
}

/** What one home screen's router was asked to do, in order. */
function homeScreen() {
  const calls: unknown[][] = [];
  // All three handlers of a home screen add to the same list under their own name, so the order
  // between them is checked too.
  const call =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  const router = (
    <Notification
      handleNotificationNavigationChange={call('route')}
      handleNotificationSelectedCar={call('car')}
      handleLinks={call('link')}
    />
  );
  return { calls, router };
}

/**
 * The act is async because routing is queued as a microtask; a synchronous one could return before
 * any handler was called.
 */
const opened = (data: object) =>
  act(async () => record({ type: 'notificationOpenApp', payload: { data } }));

test('a pressed push selects its car and is routed once, by one of two home screens', async () => {
  // The router rendered first also registers first on mounting, which makes it the one that acts.
  const [inTabs, besideTabs] = [homeScreen(), homeScreen()];
  render(
    <Recorded>
      {inTabs.router}
      {besideTabs.router}
    </Recorded>,
  );
  const car = { id: 5, license: 'KA01' };
  await opened({ app_page: '8', car: JSON.stringify(car) });
  // The car travels as JSON text and arrives as an object, and it is selected before the route is
  // followed.
  const routed = [
    ['car', 5],
    ['route', { app_page: '8', car }],
  ];
  expect(inTabs.calls).toEqual(routed);
  expect(besideTabs.calls).toEqual([]);
  // the same push again is another press
  await opened({ app_page: '8', car: JSON.stringify(car) });
  expect(inTabs.calls).toEqual([...routed, ...routed]);
});

test('what is broken in a push is left out, and the rest is routed', async () => {
  const { calls, router } = homeScreen();
  render(<Recorded>{router}</Recorded>);
  // The text "{" is no valid JSON, so no car is selected and `car` is undefined. The listing id is
  // not a plain id and is dropped, while "12" passes.
  await opened({ app_page: '10', car: '{', listing_id: '../../secret', checklist_type: '12' });
  expect(calls).toEqual([['route', { app_page: '10', car: undefined, checklist_type: '12' }]]);
});

test('a push that arrives in the open app is shown, and a link is cut for the link router', async () => {
  const { calls, router } = homeScreen();
  render(<Recorded>{router}</Recorded>);
  const payload = {
    notification: { title: 'New booking', body: 'Aster VX' },
    data: { app_page: '8' },
  };
  await act(async () => record({ type: 'inAppNotification', payload }));
  expect(fakeNotifications.shown.map(({ title }) => title)).toEqual(['New booking']);

  // The first part of the path is cut off, leaving "/checklist", and the query becomes params
  // whose values stay text.
  const link = 'https://host.velmora.example/pelio/checklist?listing_id=7';
  await act(async () => record({ type: 'initialLinkPresent', payload: link }));
  expect(calls).toEqual([['link', '/checklist', { listing_id: '7' }]]);
});
