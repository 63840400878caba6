/*
 * Runs checkVersion against fakes of the device, the store, the alerts and the app, then reads
 * which alerts were shown. The table covers a forced update, an optional one and none.
 */
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeAppStore } from '@/platform/app-store/fake';
import { device } from '@/platform/device/fake';

import { checkVersion } from './versions';

const forced = 'Please update your app to the latest version';
const optional = 'Update to the latest app version for best experience';

// In the second row 6 equals 6 and 10 is more than 9, so the update is forced. In the third the
// missing last part of 6.10 counts as 0, so only the store's 6.11 is newer.
test.each([
  // installed, minimum, in the store, what the host is told
  ['6.10.0', '6.9.0', '6.10.0', undefined],
  ['6.9.0', '6.10', '6.10.0', forced],
  ['6.10.0', '6.10', '6.11', optional],
  ['5.0', '4.0', '6.02', undefined],
  ['6.10.0', '', '6.11', undefined],
])('%s with a minimum of "%s" and %s in the store', async (installed, minimum, store, message) => {
  fakeAlerts.shown = [];
  device.appVersion = installed;
  fakeAppStore.version = store;
  checkVersion(minimum);
  // checkVersion does not return the promise of its store check, so a timer's turn lets that
  // answer arrive.
  await new Promise((resolve) => setTimeout(resolve));
  expect(fakeAlerts.shown.map((alert) => alert.message)).toEqual(message ? [message] : []);
});

test('an update that is needed leaves no other way than the store', () => {
  device.appVersion = '6.9';
  // A forced update is offered before checkVersion returns, so nothing is awaited here.
  checkVersion('6.10');
  const { buttons, dismissable } = fakeAlerts.shown[fakeAlerts.shown.length - 1];
  expect([buttons?.length, dismissable]).toEqual([1, false]);
  fakeAlerts.press('Update');
  expect(fakeApp.opened).toEqual(['https://store.example/android/velmora-host']);
});
