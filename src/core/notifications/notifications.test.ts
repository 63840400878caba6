/*
 * Checks how pushes, presses, permissions and tokens pass through the notification modules, with
 * fakes in place of the platform. Most of the tests call start, which wires startNotifications to
 * the real reducer, then make a fake raise an event and compare the state, the storage or the
 * requests. What a test puts into a fake for the start itself, such as a launch message or a
 * stored session, has to be there before start is called.
 */
import { tenantSettings } from '@/core/config/tenant-settings';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { crashLines } from '@/platform/crash-log/fake';
import { device } from '@/platform/device/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeNotifications } from '@/platform/local-notifications/fake';
import { fakePermissions } from '@/platform/permissions/fake';
import { fakePush } from '@/platform/push/fake';
import type { PushMessage } from '@/platform/push/types';
import { fakeStorage } from '@/platform/storage/fake';
import { fakeTracking } from '@/platform/tracking-permission/fake';

import { registerPushToken } from './device-registration';
import {
  type NotificationAction,
  notificationReducer,
  noNotification,
} from './notification-context';
import { showPush } from './show-push';
import { startNotifications } from './start-notifications';

/**
 * A timer fires after the promise callbacks that are already waiting, so work that nobody awaits
 * has run by then, as long as the fakes answer at once.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** The notification state as the app holds it, from its start. */
async function start() {
  let state = noNotification;
  const actions: NotificationAction[] = [];
  const handled = jest.fn();
  startNotifications((action) => {
    actions.push(action);
    state = notificationReducer(state, action);
  }, handled);
  await settled();
  // The state is handed out as a function because the variable is replaced with each action; a
  // plain value would stay as it was when start ended.
  return { state: () => state, handled };
}

beforeEach(() => fakeHttp.answer('/v4/qels/device', { status: true }));
// The device is one shared object that tests change, so it is put back or the next test would
// still run on an iPhone.
afterEach(() => Object.assign(device, { platform: 'android', osVersion: '15' }));

const chat = { sendbird: '{"channel":{"channel_url":"c1"}}', message: 'Hello' };
const texts = { title: 'New booking', body: 'Aster VX, tomorrow' };

const type = 'IN_APP_NOTIFICATION';
const chatNotice = (channelUrl: string) => [
  'Velmora Host',
  'Hello',
  { type, channelUrl, app_page: '56' },
];

// An empty notification record counts as none. In the push with texts, the title "old" of the data
// loses to the notification's own, and the broken chat push is still shown, with an empty channel.
test.each<[string, PushMessage, unknown[]]>([
  ['nothing to show', { notification: {}, data: { app_page: '8' } }, []],
  ['a chat push without a message', { data: { sendbird: chat.sendbird } }, []],
  [
    'a push with texts',
    { notification: texts, data: { app_page: '8', title: 'old' } },
    [[texts.title, texts.body, { type, app_page: '8', ...texts }]],
  ],
  [
    'a chat push with texts of its own, which shows both',
    { notification: texts, data: chat },
    [[texts.title, texts.body, { type, ...chat, ...texts }], chatNotice('c1')],
  ],
  ['a broken chat push', { data: { ...chat, sendbird: '{' } }, [chatNotice('')]],
])('%s', (_, message, shown) => {
  // The two draws make the ids 100 and 200, so the two notices of one push can't get the same id
  // by chance.
  jest.spyOn(Math, 'random').mockReturnValueOnce(0.1).mockReturnValueOnce(0.2);
  showPush(message);
  const seen = fakeNotifications.shown.map(({ title, text, data }) => [title, text, data]);
  expect(seen).toEqual(shown);
});

test('pushes are recorded by the way they come in', async () => {
  fakePush.launch = { data: { app_page: 'launched' } };
  const { state } = await start();
  // The launch message is kept as the very object that came in, not as a copy.
  expect(state().notification).toBe(fakePush.launch);
  const [foreground, opened] = [{ data: { a: '1' } }, { data: { b: '2' } }];
  fakePush.receive(foreground);
  fakePush.open(opened);
  expect(state()).toMatchObject({ inAppNotification: foreground, notification: opened });
  await settled();
  // The launch comes first because start has already waited for it; the other two follow in the
  // order in which they were raised.
  expect(fakeAnalytics.sent.map(({ properties }) => properties.type)).toEqual([
    'cold_start',
    'in_app',
    'background_start',
  ]);
});

test('a pressed notification is routed, or dealt with by its own feature', async () => {
  const { state, handled } = await start();
  const fromPush = { type, app_page: '8' };
  // The type decides, not the action: the same RETRY UPLOAD is recorded for routing here and goes
  // to the handler below, where the type is missing.
  fakeNotifications.press({ data: fromPush, action: 'RETRY UPLOAD' });
  expect(state().notification.data).toEqual({ ...fromPush, action: 'RETRY UPLOAD' });
  expect(handled).not.toHaveBeenCalled();
  fakeNotifications.press({ data: { checklistId: 7 }, action: 'RETRY UPLOAD' });
  expect(handled).toHaveBeenCalledWith({ checklistId: 7, action: 'RETRY UPLOAD' });
});

test("an iPhone's push opens the screen that it names, and its data counts only alone", async () => {
  device.platform = 'ios';
  const { state } = await start();
  const named = { app_extra: { screenData: { app_page: '8' } } };
  fakeNotifications.press({ data: named, payload: {} });
  // The empty payload still takes precedence over the data, so the page named there isn't opened
  // and the state keeps its first record.
  expect(state().notification).toBe(noNotification.notification);
  fakeNotifications.press({ data: {}, payload: named });
  expect(state().notification).toEqual({ data: { app_page: '8' } });
});

describe('the permission to notify', () => {
  test.each([
    ['a refusal is remembered', 'denied', 'true'],
    ['a failure too', new Error('no'), 'true'],
    ['a grant needs no note', 'granted', undefined],
  ] as const)('%s', async (_, answer, kept) => {
    // An Error stands for a call that fails; it leaves the same note as a refusal, so the host
    // isn't asked at the next start either.
    fakePermissions.answers.notifications = answer;
    await start();
    expect(fakeStorage.items.get('IGNORE_NOTIFICATION_CHECK')).toBe(kept);
  });

  test('is not asked for again after a refusal', async () => {
    fakeStorage.items.set('IGNORE_NOTIFICATION_CHECK', 'true');
    await start();
    // The stored note ends the matter before the permission is even looked up.
    expect(fakePermissions.checked).toEqual([]);
  });
});

describe("the phone's push token", () => {
  const registered = () =>
    fakeHttp.sent('notification_token').map(({ body }) => JSON.parse(String(body)));

  test('is registered for a stored session', async () => {
    fakeStorage.items.set('vl-auth-token', 'secret');
    await start();
    expect(registered()).toEqual([{ 'auth-token': 'secret', token: 'messaging-token' }]);
    expect(fakeHttp.requests[0].url).toMatch(/&token=messaging-token$/);
    // The token is stored as JSON, hence the quotes inside the string.
    expect(fakeStorage.items.get('FCM_TOKEN')).toBe('"messaging-token"');
  });

  test('of an iPhone outlives the state that the router empties', async () => {
    device.platform = 'ios';
    fakeStorage.items.set('vl-auth-token', 'secret');
    const { state } = await start();
    // At the start the phone has not given its token yet, so the stored session alone sends
    // nothing.
    expect(registered()).toEqual([]);
    fakeNotifications.giveToken('iphone');
    await settled();
    // The reducer drops the token with the rest of its state, but device-registration keeps its
    // own copy in the module, and that one serves the next host.
    expect(notificationReducer(state(), { type: 'clearNotification' })).toBe(noNotification);
    await registerPushToken('next host');
    expect(registered()).toEqual([
      { 'auth-token': 'secret', token: 'iphone' },
      { 'auth-token': 'next host', token: 'iphone' },
    ]);
  });
});

// The fake would say yes in the first two rows as well; nothing is kept because Android and iOS
// 13.7 are not asked at all. A refusal leaves a line in the log and no stored value.
test.each([
  ['android', '15', 'authorized', undefined, []],
  ['ios', '13.7', 'authorized', undefined, []],
  ['ios', '17.2', 'authorized', 'authorized', []],
  ['ios', '17.2', 'denied', undefined, ['Tracking status = denied']],
] as const)('tracking on %s %s, answered %s', async (platform, osVersion, status, kept, lines) => {
  Object.assign(device, { platform, osVersion });
  fakeTracking.status = status;
  const { state } = await start();
  expect(state().isTrackingEnabled).toBe(kept);
  const items = fakeStorage.items;
  expect(items.get('IS_APP_TRACKING_ENABLED')).toBe(kept && JSON.stringify(kept));
  expect(items.get('velmora_subscription_install')).toBe('true');
  expect(crashLines.filter((line) => line.startsWith('Tracking'))).toEqual(lines);
});

test('the host sees the settings of his programme', () => {
  const purchase = notificationReducer(noNotification, {
    type: 'setConfigData',
    payload: { ownership_type: 'purchase' },
  });
  // The programme's record is the full set of settings with its own changes laid over it, not just
  // the changes.
  expect(purchase.programConfig).toEqual({ ...tenantSettings, showLumapay: false });
});
