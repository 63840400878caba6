/*
 * Draws the whole app through HeadlessCheck on fakes of the platform, and checks how it starts and
 * comes back to the foreground. Each test sets the fakes before rendering, moves the app with
 * fakeApp.goTo, then reads what the fakes recorded: requests, activities, crash lines and update
 * checks.
 */
import { act, configure, render, screen, waitFor } from '@testing-library/react-native';

import { PARAMS } from '@/core/api/params';
import { tenantSettings } from '@/core/config/tenant-settings';
import { followStore } from '@/core/store/follow-store';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeAttribution } from '@/platform/attribution/fake';
import { crashLines } from '@/platform/crash-log/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeUpdates } from '@/platform/updates/fake';

import { HeadlessCheck } from './app';

// the whole app is drawn here, which takes a busy machine its time
jest.setTimeout(60_000);
// Shorter than the test's own 60 seconds, so a single wait that fails can report its own error
// first.
configure({ asyncUtilTimeout: 20_000 });

beforeEach(() => fakeHttp.fail(''));
afterEach(() => {
  fakeApp.reset();
  // The debug test sets this to true, which would otherwise stay on for later tests in this file.
  Object.assign(tenantSettings, { isDebug: undefined });
});

const isDrawn = () => screen.toJSON() !== null;

test('a start without a screen draws nothing until the host opens the app', async () => {
  Object.assign(fakeApp, { headless: true, state: 'background' });
  render(<HeadlessCheck />);
  expect(isDrawn()).toBe(false);
  // Besides the empty screen, no request may go out before the app is opened.
  expect(fakeHttp.requests).toEqual([]);
  await act(async () => fakeApp.goTo('active'));
  await waitFor(() => expect(isDrawn()).toBe(true));
});

test('coming back to the app is reported, and finds the next release', async () => {
  Object.assign(fakeUpdates, {
    running: { appVersion: '6.10.0', label: 'v12' },
    statuses: ['checking', 'installed', 'ERR_X'],
  });
  followStore();
  render(<HeadlessCheck />);
  // The label "v12" is sent as "12" in the params, while the crash log below keeps "v12".
  await waitFor(() => expect(PARAMS.codepush_version).toBe('12'));
  expect(fakeUpdates.checks).toBe(0);
  for (const state of ['background', 'active'] as const) {
    await act(async () => fakeApp.goTo(state));
  }
  const states = fakeAnalytics.activities().filter((name) => name?.startsWith('app_state'));
  expect(states).toEqual(['app_state_background', 'app_state_active']);
  // The last three lines answer the three statuses set above, in order; ERR_X stands for a status
  // without a case of its own.
  expect(crashLines.filter((line) => !line.startsWith('error'))).toEqual([
    'codepush version = v12',
    'Checking for updates.',
    'Update installed.',
    'code push update default case, status = ERR_X',
  ]);
});

test('a debug edition takes no part in updates and attribution', async () => {
  Object.assign(tenantSettings, { isDebug: true });
  render(<HeadlessCheck />);
  await act(async () => fakeApp.goTo('active'));
  // Going active is what sets off an update check in the test above; here it must cause none, and
  // attribution must not start.
  expect([fakeUpdates.checks, fakeAttribution.started]).toEqual([0, []]);
});
