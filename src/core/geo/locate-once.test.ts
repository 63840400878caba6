/*
 * Plays rows of prepared position answers to `locateOnce` through fake platform modules. Each row
 * says which accuracy flags must be asked for in turn, what must come back, and whether an alert
 * must show.
 */
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeLocation } from '@/platform/location/fake';
import type { PositionAnswer } from '@/platform/location/types';
import { fakePermissions } from '@/platform/permissions/fake';

import { locateOnce } from './locate-once';

const here = { latitude: 19.07, longitude: 72.87 };

test.each<[string, PositionAnswer[], { tries: boolean[]; found?: object; alert?: boolean }]>([
  ['found at once', [{ found: here }], { tries: [true], found: here }],
  [
    'found on the second try',
    [{ failure: 3 }, { found: here }],
    { tries: [true, false], found: here },
  ],
  ['too slow twice', [{ failure: 3 }, { failure: 3 }], { tries: [true, false] }],
  ['not allowed', [{ failure: 1 }], { tries: [true] }],
  ['switched off', [{ failure: 2 }], { tries: [true], alert: true }],
])('%s', async (_, answers, { tries, found, alert = false }) => {
  fakeAlerts.shown = [];
  // Denied in each row, also where a position is found: the answer to the permission request
  // doesn't keep `locateOnce` from trying.
  fakePermissions.answers.location = 'denied';
  fakeLocation.answers = answers;
  expect(await locateOnce()).toEqual(found);
  expect(fakePermissions.requested).toEqual(['location']);
  expect(fakeLocation.asked.map(({ highAccuracy }) => highAccuracy)).toEqual(tries);
  expect(fakeAlerts.shown).toHaveLength(alert ? 1 : 0);
  // Failure 2 leads to the location settings; the app's own page is for failure 1.
  if (alert) {
    fakeAlerts.press('OK');
    expect(fakeApp.opened.at(-1)).toBe('location-settings:');
  }
});
