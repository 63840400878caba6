/*
 * Presses the items of the developer menu one after another against fake storage and a fake app. A
 * choice put in storage beforehand must reach env at the start, and each press must restart the
 * app once, with the saved JSON or the API addresses showing the change.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { env } from '@/core/config/env';
import { fakeApp } from '@/platform/app/fake';
import { developerItems } from '@/platform/developer-menu/fake';
import { fakeStorage } from '@/platform/storage/fake';

import { startDeveloperMenu } from './developer-menu';

const stored = () => JSON.parse(fakeStorage.items.get('ENV_OBJ') ?? '{}');

async function press(item: string) {
  const before = fakeApp.restarts;
  developerItems.get(item)?.();
  // The handler's promise isn't awaited in the line above, so a timer lets the pending save and
  // restart finish before the count is read.
  await new Promise((resolve) => setTimeout(resolve));
  expect(fakeApp.restarts).toBe(before + 1);
}

test('choices are kept, hold from the start, and leave each other alone', async () => {
  fakeStorage.items.set('ENV_OBJ', '{"hideEventNotifications":true}');
  await startDeveloperMenu();
  expect(env.hideEventNotifications).toBe(true);
  // One toggle, one item for Prod and eight for QA1 to QA8 make 10.
  expect(developerItems.size).toBe(10);

  await press('Switch to QA3');
  expect(stored()).toMatchObject({
    hideEventNotifications: true,
    SERVICE_API_HOST: expect.stringMatching(/qa3$/),
  });
  expect(apiEndpoints.HOME).toContain('qa3/v1/homepage');
  await press('Switch to Prod');
  expect(apiEndpoints.HOME).not.toContain('qa3');
  await press('Toggle Event Notifications');
  expect(stored().hideEventNotifications).toBe(false);
});
