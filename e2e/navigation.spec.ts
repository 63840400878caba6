/*
 * Checks the ways to a screen: tabs, menu, pushes, the support chat and pasted links, for hosts in
 * India and Egypt and for one who is signed out. A case usually moves, waits for the title of the
 * visible screen and then goes back, since the way back matters as much as the way in. What the
 * app reports is read from the sandbox, which stands in for the server and the phone. The table of
 * links near the end feeds both the signed-in and the signed-out cases.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Sandbox } from './support/test';

const signedIn = (id: number) => ({ 'vl-auth-token': `token-${id}` });

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Screens below the current one can stay in the page, so only the displayed heading counts. The
 * exact match applies to strings; Playwright ignores it for a regular expression.
 */
const title = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name, exact: true }).and(page.locator(':visible'));
const home = (page: Page) => page.getByTestId('header-home-menu').and(page.locator(':visible'));
/**
 * Leaves out host and query, so that the result can be compared with the addresses in the table of
 * links.
 */
const path = (page: Page) => new URL(page.url()).pathname;

/**
 * Needs the home screen, where the menu's button is. The check is for the viewport, because a
 * closed drawer can count as visible while it lies beside the screen.
 */
async function openMenu(page: Page) {
  await page.getByTestId('header-home-menu').click();
  await expect(page.getByTestId('drawer-profile')).toBeInViewport();
}

/** The activities that the app has reported on the first channel. */
const activities = async (sandbox: Sandbox): Promise<string[]> =>
  (await sandbox.reports('analytics'))
    .filter(({ operation }) => operation === 'sendEventSegment')
    .map(({ properties }) => properties.activity);

test.describe('in India', () => {
  test.use({ stored: signedIn(1) });

  // Starts deep inside the account on purpose: a later press on Account must show AccountScreen
  // and not return to the bank details.
  test('a tab always lands on its first screen', async ({ page, sandbox }) => {
    await page.goto('/account/bankdetails');
    await expect(title(page, 'Bank Details')).toBeVisible();
    await expect(tab(page, 'Home')).toBeHidden();
    await page.getByTestId('header-back').click();
    // The inbox tab's name includes its count, and tab() matches exactly, so other test data for
    // this host would need another label here.
    for (const [name, screen] of [
      ['Bookings', 'BookingsScreen'],
      ['Your Cars', 'CarControls'],
      ['Inbox, 2', 'GroupChannelList'],
      ['Account', 'AccountScreen'],
    ]) {
      await tab(page, name).click();
      await expect(title(page, screen)).toBeVisible();
    }
    await tab(page, 'Home').click();
    await expect(home(page)).toBeVisible();
    await expect(tab(page, 'Listing')).toHaveCount(0);
    // Polls, because a report may reach the sandbox after the screen is already there.
    await expect.poll(() => activities(sandbox)).toContain('inbox_tab');
  });

  test('the menu leads on, and back leads to where the host was', async ({ page, sandbox }) => {
    await page.goto('/');
    // Each round ends on the home screen, which openMenu needs for the next one.
    for (const [row, screen] of [
      ['drawer-listings', 'ListingScreen'],
      ['drawer-lock', 'Lock Car'],
      ['drawer-multicar', 'MulticarDetails'],
      ['drawer-faqs', 'Frequently Asked Questions'],
    ]) {
      await openMenu(page);
      await page.getByTestId(row).click();
      await expect(title(page, screen)).toBeVisible();
      await page.goBack();
      await expect(home(page)).toBeVisible();
    }
    await openMenu(page);
    await page.getByTestId('drawer-logout').click();
    await page.getByRole('button', { name: 'Yes' }).click();
    await expect(home(page)).toBeHidden();
    await expect.poll(() => activities(sandbox)).toContain('logout');
  });

  test('a pressed push opens its screen, whatever the app was doing', async ({ page, sandbox }) => {
    // The first argument tells how the app meets the push: while it is open, by a press on it, or
    // as the reason for its launch. The car is sent as JSON text inside the data, so the app has
    // to parse it to get at the id.
    const push = (arrives: string, app_page: string) =>
      sandbox.send('push', {
        arrives,
        notification: { title: 'Velmora', body: `Page ${app_page}` },
        data: { app_page, car: JSON.stringify({ id: 101, license: 'KA01AB1234' }) },
      });
    await page.goto('/');
    await expect(home(page)).toBeVisible();

    await push('foreground', '52');
    await page.getByText('Page 52').click();
    await expect(title(page, 'Car Settings')).toBeVisible();
    // The push for page 52 also makes its car the current one: id 101 from the data ends up as the
    // text '101' in the storage.
    await expect.poll(() => page.evaluate(() => localStorage.getItem('CAR_ID'))).toBe('101');

    await push('opened', '64');
    await expect(title(page, 'Unlock Car')).toBeVisible();

    // Sent before the page is loaded, because the app must find this push while it starts.
    await push('launch', '70');
    await page.goto('/');
    await expect(title(page, 'Fulfilment Policy')).toBeVisible();
  });

  test('the support chat knows who writes, whatever he is called', async ({ page, sandbox }) => {
    // If the name were put into the chat's page as it stands, its quotes could end a string and
    // its closing tag the script. The greeting below must show it letter for letter.
    const name = `O'Neil "X" </script>`;
    await sandbox.script({
      path: '/v4/users/details',
      body: { status: true, user_id: 1, auth_token: 'token-1', name },
    });
    await page.goto('/');
    await openMenu(page);
    await page.getByTestId('drawer-help-and-support').click();
    const chat = page.frameLocator('iframe[title="Help & Support"]');
    await expect(chat.getByText(`Hi ${name}!`)).toBeVisible();
    await expect(chat.getByText('Car KA05CD5678')).toBeVisible();
    await chat.getByText('My bank details').click();
    await expect(title(page, 'Bank Details')).toBeVisible();
    // Keeps every matching activity instead of looking for one, so that an exit reported twice
    // would fail the check for length 1.
    const exits = async () =>
      (await activities(sandbox)).filter((activity) => activity === 'help_and_support_exit');
    await expect.poll(exits).toHaveLength(1);
  });
});

test.describe('in Egypt', () => {
  // With the direction stored beside the language, the app has no need to start again before it
  // lies from right to left.
  test.use({ stored: { ...signedIn(4), APP_LOCALE: 'ar_EG', 'layout-direction': 'rtl' } });

  test('the tabs and the menu are those of the country, from right to left', async ({
    page,
    sandbox: _,
  }) => {
    await page.goto('/');
    await page.getByTestId('bottom-tab-bar-listing').click();
    await expect(title(page, 'ListingScreen')).toBeVisible();
    await page.getByTestId('bottom-tab-bar-home').click();
    await expect(page.getByRole('tab')).toHaveCount(5);
    await openMenu(page);
    const menu = await page.getByTestId('drawer-profile').boundingBox();
    // A drawer at the left edge would begin near 0; one at the right begins further in, and 40
    // pixels tell them apart.
    expect(menu!.x).toBeGreaterThan(40);
    await expect(page.getByTestId('drawer-multicar')).toHaveCount(0);
    await page.getByTestId('drawer-language-en_IN').click();
    // the other direction takes a new start
    await expect(page.getByTestId('drawer-profile')).toHaveCount(0);
    // The profile row had to vanish first, or the menu from before the new start could be taken
    // for the new one.
    await openMenu(page);
    await expect(page.getByText('Logout')).toBeVisible();
  });
});

/** Pasted, as a host does with a link from a mail. */
const links: [link: string, screen: string | RegExp, address?: string][] = [
  ['/account/car-settings/fuel', 'FuelSettingsScreen'],
  ['/booking/77/12/KA01', 'KA01'],
  ['/bookings/5/6', 'Booking Details'],
  ['/listing/55', '55'],
  ['/listing/pause/42', 'ListingScreen'],
  ['/payments/PAYMENT/NTAw/Qjc%3D', 'Make Payment'],
  ['/chat/channel/abc', 'GroupChannel'],
  ['/performance-dashboard/ratings', 'RATING ANALYTICS'],
  ['/support', 'Help & Support', '/freshchat'],
  ['/account/fuel', 'FuelSettingsScreen', '/account/car-settings/fuel'],
];

test.describe('links', () => {
  test.describe('of a signed-in host', () => {
    test.use({ stored: signedIn(1) });

    // Without a third entry the address stays that of the link. With one, the app moves on:
    // /support ends at /freshchat.
    for (const [link, screen, address = link] of links) {
      test(`${link} opens its screen, and again after a reload`, async ({ page, sandbox: _ }) => {
        await page.goto(link);
        await expect(title(page, screen)).toBeVisible();
        await expect.poll(() => path(page)).toBe(address);
        await page.reload();
        await expect(title(page, screen)).toBeVisible();
        // The link was the first page opened, and yet the way back leads home, even after the
        // reload: the app has to put the home screen beneath it.
        await page.goBack();
        await expect(home(page)).toBeVisible();
      });
    }
  });

  test('of a signed-out host open when he has signed in', async ({ page, sandbox: _ }) => {
    // Every link is tried here, but each only as far as the start page; the one that opens after
    // the sign-in is the last one, /listing/55.
    for (const [link] of links) {
      await page.goto(link);
      await expect.poll(() => path(page)).toBe('/');
    }
    await page.goto('/listing/55');
    await expect.poll(() => path(page)).toBe('/');
    // on to the login page without a new start of the app
    await page.evaluate(() => {
      // pushState changes the address without telling anybody, so the popstate event is sent by
      // hand for the router to notice.
      window.history.pushState({}, '', '/login');
      window.dispatchEvent(new PopStateEvent('popstate'));
    });
    // An empty input with the focus means that the field for the next text is ready. After Enter
    // the phone field is still filled, so the second wait holds until the code's field has come.
    await expect(page.locator('input:focus')).toHaveValue('');
    await page.keyboard.type('9000000001');
    await page.keyboard.press('Enter');
    await expect(page.locator('input:focus')).toHaveValue('');
    await page.keyboard.type('123456');
    await page.keyboard.press('Enter');
    await expect(title(page, '55')).toBeVisible();
  });
});
