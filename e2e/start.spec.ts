/*
 * Checks what the app does between its start and its first screen: which page it opens for whom,
 * how it reports the visit, and what it shows while the server is slow, down or refusing. Stored
 * values give each test its host and language before the page loads, and scripted answers set the
 * server's behaviour. Several tests count requests or page loads, because a needless second one is
 * a fault even when the screen looks right.
 */
import { expect, test } from './support/test';

const loading = 'Loading your car data…';
const nextStep = '/NewOnboardingForm/DateTimeSelectionScreen';
const serverIsDown = { status: 503, body: { message: 'down' } };

test('a first visit opens the landing page, and is told apart from the next', async ({
  page,
  sandbox,
}) => {
  // Drops the start events, which would otherwise stand between the two names that matter here.
  const opened = async () => {
    const events = (await sandbox.reports('attribution')).map(({ event }) => event);
    return events.filter((name) => name !== 'start');
  };
  await page.goto('/');
  await expect.poll(opened).toEqual(['first_application_opened']);
  await expect(page.getByText(loading)).toBeHidden();
  await page.reload();
  // The reports add up over the reload, so the first visit is still in the list before the second.
  await expect.poll(opened).toEqual(['first_application_opened', 'application_opened']);
});

for (const [host, token, address] of [
  ['whose cars are live', 'token-1', '/'],
  ['without a car', 'token-3', '/AppStack/CarDetailsNewForm'],
  ['whose new car has no dates yet', 'token-26', nextStep],
]) {
  test.describe(`a host ${host}`, () => {
    test.use({ stored: { 'vl-auth-token': token } });

    test('begins where he left', async ({ page, sandbox }) => {
      // Half a second keeps the loading text up long enough to be seen; with an instant answer it
      // could be gone before the check.
      await sandbox.script({ path: '/cars_list', delay: 500 });
      await page.goto('/');
      await expect(page.getByText(loading)).toBeVisible();
      await expect(page.getByText(loading)).toBeHidden();
      await expect(page).toHaveURL(address);
      // Finding the right page must not cost a second request for the cars.
      expect(await sandbox.requests('/cars_list')).toHaveLength(1);
    });
  });
}

test.describe('a signed-in host', () => {
  test.use({ stored: { 'vl-auth-token': 'token-1' } });

  test('tries again when the server was down', async ({ page, sandbox }) => {
    // The failure holds for one request, so RETRY gets a proper answer.
    await sandbox.script({ path: '/cars_list', ...serverIsDown });
    await page.goto('/');
    await expect(page.getByText('Service Unavailable')).toBeVisible();
    await page.getByText('RETRY').click();
    await expect(page.getByText('Bookings', { exact: true })).toBeVisible();
  });

  test('signs in anew when the server refuses his session', async ({ page, sandbox }) => {
    const body = { error_code: 1018, message: 'Your session has ended' };
    await sandbox.script({ path: '/users/details', status: 401, body });
    await page.goto('/');
    await expect(page.getByText('Your session has ended')).toBeVisible();
    // Asking again with the refused session would lead nowhere, so only a new login is offered.
    await expect(page.getByText('RETRY')).toBeHidden();
    await page.getByText('Login again').click();
    await expect(page.getByText('Your session has ended')).toBeHidden();
    const token = () => page.evaluate(() => localStorage.getItem('vl-auth-token'));
    // getItem gives null for a missing key: the refused token has been removed and can't be used
    // at the next start.
    await expect.poll(token).toBeNull();
    await expect(page.getByText(loading)).toBeHidden();
  });

  test('hears of a server that never answers', async ({ page, sandbox }) => {
    // Must come before the page loads, so that the app's timeout runs on the clock that is moved
    // below.
    await page.clock.install();
    await sandbox.script({ path: '/app_configuration', delay: 60_000 });
    await page.goto('/');
    await expect(page.getByText(loading)).toBeVisible();
    // Waits until the request is out. If the clock moved earlier, the app's waiting time might not
    // have begun.
    await expect.poll(() => sandbox.requests('/app_configuration')).toHaveLength(1);
    // The app has to give up within 20 seconds, long before the scripted answer after 60.
    await page.clock.fastForward(20_000);
    await expect(page.getByText('The server is taking too long to answer')).toBeVisible();
  });

  test('opens what a push is about', async ({ page, sandbox }) => {
    await page.goto('/');
    await expect(page.getByText(loading)).toBeHidden();
    const message = { notification: { title: 'Rate us', body: 'It takes a moment' } };
    await sandbox.send('push', { ...message, data: { app_page: '54' } });
    await page.getByRole('button', { name: 'Rate us' }).click();
    // Only checks that the push leads away from the start page, not to which screen.
    await expect(page).not.toHaveURL('/');
  });
});

// Each row holds the host, his token, what the help page is told about him, the name of its close
// button, the address after closing and the direction of the text.
for (const [host, token, place, close, address, direction] of [
  // he reads the app in the language that the server knows him by
  ['from Egypt', 'token-4', 'Country: eg, language: ar', 'إغلاق', '/', 'rtl'],
  ['in the middle of his first steps', 'token-26', 'Country: in', 'Close', nextStep, 'ltr'],
]) {
  test.describe(`a host ${host}`, () => {
    test.use({ stored: { 'vl-auth-token': token } });

    test('follows a link to his help page, and closes it to the app', async ({
      page,
      sandbox: _,
    }) => {
      await page.goto('/host/faq');
      // The frame repeats the country and language it was given, which shows that the app passed
      // on the host's own.
      await expect(page.frameLocator('iframe').getByText(place)).toBeVisible();
      await page.getByRole('button', { name: close, exact: true }).click();
      await expect(page).toHaveURL(address);
      await expect(page.locator('html')).toHaveAttribute('dir', direction);
    });
  });
}

test.describe('a host who reads Arabic', () => {
  test.use({ stored: { APP_LOCALE: 'ar_EG' } });

  test('gets his layout with one new start', async ({ page, sandbox: _ }) => {
    let starts = 0;
    // Listens before the first goto, so that the first document is counted as well.
    page.on('domcontentloaded', () => (starts += 1));
    await page.goto('/');
    await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
    // A fixed wait, because a further start that must not happen gives nothing to wait for.
    await page.waitForTimeout(1000);
    // One document for the visit and one for the new start in the other direction; a third would
    // mean that the app keeps restarting.
    expect(starts).toBe(2);
  });
});

test.describe('a signed-in host who reads Arabic', () => {
  test.use({
    stored: { 'vl-auth-token': 'token-4', APP_LOCALE: 'ar_EG', 'layout-direction': 'rtl' },
  });

  test('waits for his cars in his language, and gets them in it', async ({ page, sandbox }) => {
    // The delay keeps the Arabic loading text on the screen long enough to be found.
    await sandbox.script({ path: '/cars_list', delay: 500 });
    await page.goto('/');
    await expect(page.getByText('جارٍ تحميل بيانات سيارتك')).toBeVisible();
    const languages = async () =>
      (await sandbox.requests('/cars_list')).map(({ query }) => query.locale);
    // Compares the whole list, so an earlier request in another language would fail the test, and
    // so would a second one in Arabic.
    await expect.poll(languages).toEqual(['ar']);
  });
});
