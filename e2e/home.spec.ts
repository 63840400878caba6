/*
 * Runs the dashboard in a browser against a scripted server, the sandbox, which also records the
 * requests it gets. The first group, a host with two cars, counts those requests to prove that
 * each section loads once per visit or refresh, and covers slow and failing answers. The second
 * follows a long chain of dialogs, in which each one must be answered before the next can be
 * checked. The stored token decides which host the server sees.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './support/test';

const signedIn = (id: number) => ({ 'vl-auth-token': `token-${id}` });
/**
 * Leaves out headings that are in the page but not displayed, such as those of a screen behind the
 * current one; a second match would fail a strict check.
 */
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).and(page.locator(':visible'));
const inDemand = (page: Page, car: string) => page.getByText(`${car} is in demand`);

/** With one finger, from below the header. */
async function pullDown(page: Page) {
  // Real touch events come from the DevTools protocol, which ties this helper to Chromium.
  const browser = await page.context().newCDPSession(page);
  // A touchEnd has to carry an empty list of points, so it is called without y.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await touch('touchStart', 300);
  // Goes from 310 to 480 in 18 moves of 10 pixels, 180 below the start in all. Each is awaited, so
  // they arrive in order.
  for (let y = 310; y <= 480; y += 10) await touch('touchMove', y);
  await touch('touchEnd');
}

/** The server's paths that the dashboard loads. */
const calls = [
  'homepage/action_cards',
  'homepage/landing_page',
  'homepage/bookings',
  'homepage/listings',
  'homepage/alerts',
  'homepage/payouts',
  'homepage/promotions',
  'banners',
  'listing_suggestions',
  'extension_suggestions',
  'multicar_hosts/home_carousels',
  'program_details',
  'associate_popups',
  'support_phone_details',
  'host_nudges',
  'pending_feedbacks',
];

test.describe('a host with two cars', () => {
  test.use({ stored: signedIn(1) });

  test('sees every section, from one call each, and again when he comes back or pulls the page down', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    const sections = [
      /^Your Bookings/i,
      /^For You/i,
      /^Hosts Like You/i,
      /^Hosts who share more/,
      /^Tips/i,
      /^Listings/i,
      /^Share Your Car with One-Click/,
      /^Extend your listing/,
      /^Your Guest Wants To Speak/,
    ];
    for (const name of sections) await expect(heading(page, name).first()).toBeVisible();
    // Measured after all sections are visible: boundingBox gives null for one that isn't, and
    // reading y would throw.
    const tops = await Promise.all(
      sections.map(async (name) => (await heading(page, name).first().boundingBox())!.y),
    );
    // Sorts a copy, because sort changes the array itself and it would then be compared with
    // itself. The comparator keeps 1000 behind 200, which the default order by text would not.
    expect(tops).toEqual([...tops].sort((one, other) => one - other));
    const counts = async () =>
      Promise.all(calls.map(async (path) => (await sandbox.requests(path)).length));
    // The counts only grow during the test: 1 after the start, 2 after the return to the tab, 3
    // after the pull. A section that loads twice breaks the equality.
    expect(await counts()).toEqual(calls.map(() => 1));

    await page.getByTestId('bottom-tab-bar-account').click();
    await page.getByTestId('bottom-tab-bar-home').click();
    await expect.poll(counts).toEqual(calls.map(() => 2));
    await pullDown(page);
    await expect.poll(counts).toEqual(calls.map(() => 3));
  });

  test('picks another car in the middle of a refresh, and only ever sees that one’s data', async ({
    page,
    sandbox,
  }) => {
    // Holds the first answer back for 1.5 seconds, so that the other car is picked while it is
    // still on its way.
    await sandbox.script({ path: 'homepage/action_cards', delay: 1500 });
    await page.goto('/');
    await page.getByRole('button', { name: 'Nimbus SX, choose another car' }).click();
    await page.getByRole('dialog').getByText('Aster VX').click();
    await expect(inDemand(page, 'Aster VX')).toBeVisible();
    await expect(inDemand(page, 'Nimbus SX')).toHaveCount(0);
    const asked = (await sandbox.requests('homepage/action_cards')).map(
      ({ query }) => query.car_id,
    );
    // Order and length both count: car 102 was asked for first, then 101, and neither of them
    // twice.
    expect(asked).toEqual(['102', '101']);
  });

  test('makes a listing longer with one tap', async ({ page, sandbox }) => {
    await page.goto('/');
    const offers = () => sandbox.requests('extension_suggestions');
    await expect(heading(page, /^Extend your listing/)).toBeVisible();
    // The text marks the offer and the step to its parent finds the button beside it, not that of
    // another offer.
    await page.getByText('EXTEND FOR NEXT 3 DAYS').locator('..').getByRole('button').click();
    await expect(page.getByText('is shared for longer now')).toBeVisible();
    await page.getByRole('button', { name: 'OK', exact: true }).click();
    expect(await sandbox.requests('listings/modify')).toHaveLength(1);
    // The offers were loaded once with the page; the second request shows that they are fetched
    // anew after the change.
    await expect.poll(offers).toHaveLength(2);
  });

  // The sandbox is named though unused, because Playwright sets up an ordinary fixture only for a
  // test that asks for it.
  test('shares his car with one tap, as far as its confirmation', async ({ page, sandbox: _ }) => {
    await page.goto('/');
    await page.getByText('SHARE FOR NEXT 3 DAYS').locator('..').getByRole('button').click();
    await expect(heading(page, 'Confirm Your Sharing')).toBeVisible();
  });

  test('has what has come, when half of the calls fail', async ({ page, sandbox }) => {
    // The remainder is 1, and so true, at odd positions: homepage/landing_page fails,
    // homepage/action_cards doesn't. That makes 8 of the 16 calls.
    const failing = calls.filter((_, index) => index % 2);
    // Nine times leaves room for repeated attempts, so that a retry doesn't turn the failure into
    // a success.
    for (const path of failing) await sandbox.script({ path, status: 500, body: {}, times: 9 });
    await page.goto('/');
    await expect(inDemand(page, 'Nimbus SX')).toBeVisible();
    await expect(heading(page, /^Share Your Car with One-Click/)).toBeVisible();
    // A failed call may neither leave its part loading forever nor interrupt the host with an
    // alert.
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  });
});

test.describe('a host to whom the server has much to say', () => {
  test.use({ stored: signedIn(12) });

  test('hears it one by one, and is asked for his opinion at the end', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    const dialog = page.getByRole('dialog');
    // Waits for the text before it presses, since many of these dialogs have a button of the same
    // name and the click could hit the one before.
    const press = async (text: string, name: string) => {
      await expect(dialog.getByText(text)).toBeVisible();
      await dialog.getByRole('button', { name }).click();
    };
    const goBack = (from: string) =>
      page.getByRole('heading', { name: from }).locator('..').getByRole('button').click();

    await press('You have a new booking!', 'Got it');
    await press('Fill the start checklist', 'Fill it');
    await goBack('ChecklistScreen');
    // The list is in the order in which the dialogs come; another order leaves press waiting for a
    // text that isn't there yet.
    for (const text of [
      'Fill the end checklist',
      'Your rating has dropped',
      'Add photos of your car',
      'Complete the data of your car',
      'Choose a safety device',
      'Upload the registration certificate',
      'Your e-mail address doesn’t work',
    ]) {
      await press(text, 'Close');
    }
    await expect(dialog.getByText('Five stars!')).toBeVisible();
    await expect(dialog.getByText('₹ 12,450 credited')).toBeVisible();
    await press('Your car is paused from today', 'OK, got it');
    // The next text is also a part of the previous one, "Your car is paused from today", so this
    // button tells that the second dialog has come.
    await expect(dialog.getByRole('button', { name: 'Modify pause' })).toBeVisible();
    await press('Your car is paused', 'OK, got it');

    await dialog.getByRole('checkbox', { name: 'Another reason' }).click();
    // The free reason can't be sent without words.
    await expect(dialog.getByRole('button', { name: 'Send' })).toBeDisabled();
    await dialog.getByRole('textbox').fill('It was raining');
    await dialog.getByRole('button', { name: 'Send' }).click();
    await press('at short notice', 'Great');
    await press('A damage was reported', 'Close');
    await press('Your car is shown to fewer guests', 'Close');
    // the app's rating is the phone's own business
    await press('is a favourite', 'Close');

    for (const about of ['payout', 'booking_end']) {
      await expect(page.getByRole('heading', { name: 'Feedback' })).toBeVisible();
      await goBack('Feedback');
      // Being home in between proves that the first feedback page has gone; otherwise its heading
      // could pass for the second one.
      if (about === 'payout') await expect(page.getByTestId('header-home-menu')).toBeVisible();
    }
    const [answer] = await sandbox.requests('host_booking_denial');
    // The typed words travel as the value of the chosen reason, together with its id.
    expect(answer.body.reasons).toEqual([{ id: 13, value: 'It was raining' }]);
  });
});
