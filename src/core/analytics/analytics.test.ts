/*
 * Calls the analytics functions with the platform replaced by fakes, then compares what reached
 * the bridge, the log and the notifications. The fakes and settings are shared objects that tests
 * change in place, so changes have to be put back for the tests that follow.
 */
import { PARAMS } from '@/core/api/params';
import { env } from '@/core/config/env';
import { tenantSettings } from '@/core/config/tenant-settings';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { crashLines } from '@/platform/crash-log/fake';
import { device } from '@/platform/device/fake';
import { fakeNotifications } from '@/platform/local-notifications/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { fakeTracking } from '@/platform/tracking-permission/fake';

import { identify, reset, screen, setup, track, trackApi, trackCT } from './analytics';

/**
 * Exactly the fields that are dropped from the main channel when tracking is denied.
 */
const host = { email: 'a@example.com', phone: '1', phoneNumber: '2', name: 'Asha' };

// track reads this key from storage and sends it as session_id.
beforeEach(() => fakeStorage.items.set('SESSION_ID', 'session'));
afterEach(() => {
  Object.assign(fakeTracking, { status: 'unavailable', failure: undefined });
  device.platform = 'android';
});

// The second value is what should be left of the host's fields: all of them or none.
test.each([
  ['authorized', host],
  ['denied', {}],
] as const)('what names the host, when tracking is %s', async (status, sent) => {
  fakeTracking.status = status;
  // The caller's version must lose to the app's own parameters, which are spread later.
  await track('link_clicked', { ...host, activity: 'x', version: 'caller' });
  await trackApi('HomeScreen', { ...host, cars: [1] });
  await trackCT('link_clicked', host);
  // Each call was awaited, so the events stand in the order of the calls.
  expect(fakeAnalytics.sent).toEqual([
    {
      channel: 'main',
      event: 'link_clicked',
      properties: { ...sent, activity: 'x', ...PARAMS, session_id: 'session' },
    },
    {
      channel: 'main',
      event: 'api_responses',
      properties: { screenName: 'HomeScreen', response: JSON.stringify({ ...sent, cars: [1] }) },
    },
    { channel: 'second', event: 'link_clicked', properties: { ...host, ...PARAMS } },
  ]);
});

// Only a clear refusal drops fields; a status that can't be read doesn't count as one.
test('an unreadable tracking status lets everything out', async () => {
  fakeTracking.failure = new Error('no');
  await track('link_clicked', host);
  expect(fakeAnalytics.sent[0].properties).toMatchObject(host);
});

test('an identity, with the names of each system', async () => {
  // The id is a number here but is expected as the text '42' on both systems.
  const user = { user_id: 42, ...host, city: 'Pune', gender: 'f', 'MSG-email': true };
  await identify('42', user);
  device.platform = 'ios';
  await identify('42', { ...user, 'MSG-whatsapp': true });
  const { device_id } = PARAMS;
  const common = { id: '42', city: 'Pune', gender: 'f', device_id };
  // In the order of the calls, as the platform was switched between them.
  const [android, ios] = fakeAnalytics.identities;
  expect(android).toEqual({
    ...common,
    user_id: '42',
    phone: '1',
    email: 'a@example.com',
    name: 'Asha',
    device: device_id,
  });
  // The two message settings the user lacks, push and sms, are expected as true.
  expect(ios).toEqual({
    ...common,
    VLUserId: '42',
    Identity: '42',
    'User ID': '42',
    Phone: '1',
    Email: 'a@example.com',
    Name: 'Asha',
    username: 'Asha',
    Gender: 'f',
    'MSG-whatsapp': true,
    'MSG-email': true,
    'MSG-push': true,
    'MSG-sms': true,
  });
});

test('a build without the module reports nothing, and nobody hears of it but the log', async () => {
  // Makes the bridge fail. setup answers with enabled false and logs nothing, so it isn't among
  // the operations below.
  fakeAnalytics.missing = true;
  await expect(setup()).resolves.toEqual({ enabled: false });
  await track('a');
  await trackCT('a');
  await screen('a');
  await trackApi('a', {});
  await identify('', undefined as never);
  reset();
  // Cuts each line at ' = ', so the wording of the failure doesn't matter.
  expect(crashLines.map((line) => line.split(' = ')[0])).toEqual(
    ['track', 'trackCT', 'screen', 'trackApi', 'identify', 'reset'].map(
      (operation) => `error in analytics ${operation}`,
    ),
  );
});

test('a debug edition shows its events, unless they are silenced', async () => {
  Object.assign(tenantSettings, { isDebug: true });
  // A screen without a name is shown on the phone but not sent, hence the empty list of screens at
  // the end.
  await screen('');
  await trackCT('link_clicked', { activity: 'x' });
  // From here on no event is shown, which leaves two notifications from three calls.
  env.hideEventNotifications = true;
  await trackCT('silenced');
  expect(fakeNotifications.shown).toEqual([
    expect.objectContaining({ title: 'screenload', text: '', autoCancel: true }),
    expect.objectContaining({ title: 'link_clicked', text: '{"activity":"x"}' }),
  ]);
  expect(fakeAnalytics.screens).toEqual([]);
  // Put back by hand, or later tests would run with these settings.
  delete env.hideEventNotifications;
  Object.assign(tenantSettings, { isDebug: undefined });
});
