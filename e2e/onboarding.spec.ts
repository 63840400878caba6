/*
 * Follows visitors without an account through the landing page, the first questions and the
 * slides, and a host who backs out of an unfinished car. The tests find things by their visible
 * words, so a change of language shows in the words that the next step looks for. The sandbox
 * plays the server: it fails on demand and keeps the requests for counting.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

test('a visitor sees what his car earns in his city, and goes on to sign up', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await expect(heading(page, 'Your car can earn for you')).toBeVisible();
  await button(page, 'City: Bangalore').click();
  // Three letters in small type are enough to find Cairo.
  await page.getByLabel('Search City').fill('cai');
  await page.getByRole('radio', { name: 'Cairo' }).click();
  await expect(page.getByText('Share it in Cairo')).toBeVisible();

  await button(page, /^Search Your Car/).click();
  // Typed without choosing a field, so the search must take the focus by itself.
  await page.keyboard.type('summit');
  await button(page, 'Nimbus Summit').click();
  // Only currency and period are fixed; the amount is left open. The currency shows that the price
  // follows the chosen city.
  await expect(page.getByText(/^EGP .+ \/ month$/)).toBeVisible();

  // the language changes everything but the city
  await button(page, 'Language: EN').click();
  await page.getByRole('radio', { name: 'हिंदी' }).click();
  await expect(heading(page, 'आपकी कार भी कमा सकती है')).toBeVisible();
  await expect(page.getByText(/काहिरा में शेयर करें/)).toBeVisible();
  // One request each for the first visit, the city and the language; the search for a car adds
  // none.
  expect(await sandbox.requests('get_landing_page')).toHaveLength(3);

  await button(page, 'चलिए, शुरू करें').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await expect(page).toHaveURL(/LoginScreenAB$/);
});

test('choosing Arabic turns the pages around', async ({ page, sandbox: _ }) => {
  await page.goto('/');
  await button(page, 'Language: EN').click();
  await page.getByRole('radio', { name: 'عربى' }).click();
  const title = heading(page, 'سيارتك يمكن أن تكسب لك');
  await expect(title).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  const login = await button(page, 'تسجيل الدخول').boundingBox();
  // From right to left, the login button moves to the left edge. A missing box gives undefined,
  // which fails the comparison too.
  expect(login?.x).toBeLessThan(100);
});

test('a landing page that fails can be asked for again', async ({ page, sandbox }) => {
  // Two failures cover the first load and the first Retry, so that the second Retry is the one
  // that succeeds.
  await sandbox.script({
    path: 'get_landing_page',
    status: 500,
    body: { message: 'We are back in a minute.' },
    times: 2,
  });
  await page.goto('/');
  await expect(page.getByText('We are back in a minute.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(page.getByText('We are back in a minute.')).toBeVisible();
  await button(page, 'Retry').click();
  await expect(heading(page, 'Your car can earn for you')).toBeVisible();
});

test('two answers and a city lead from the questions to the landing page', async ({
  page,
  sandbox: _,
}) => {
  await page.goto('/NewOnboardingStack/OnboardingInit');
  await button(page, /^My own car/).click();
  await expect(heading(page, 'Do you have a car?')).toBeVisible();
  await button(page, 'Back').click();
  // The language changes between two questions, so from here on the buttons are looked for by
  // their Vietnamese names.
  await button(page, 'Language: EN').click();
  await page.getByRole('radio', { name: 'Tiếng Việt' }).click();
  await button(page, /^Xe của riêng tôi/).click();
  await button(page, /^Chưa có/).click();
  // The city is the last answer needed: choosing it opens the landing page, already for Hanoi.
  await page.getByRole('radio', { name: 'Hanoi' }).click();
  await expect(page.getByText('Cho thuê xe tại Hà Nội')).toBeVisible();
});

test('closing the questions’ page leads to the slides, and each of them to its page', async ({
  page,
  context,
  sandbox,
}) => {
  // Granted and set before the page loads, so that the slide about the location gets its position
  // without a prompt.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 12.9784, longitude: 77.6408 });
  await page.goto('/host/faq');
  await button(page, 'Close').click();
  await button(page, /^Welcome to car sharing/).click();
  await expect(heading(page, 'Earn while your car is parked')).toBeVisible();
  await button(page, 'Play the video: Handing over the keys').click();
  // The player sits in a frame within a frame; a button inside the inner one shows that it has
  // really loaded.
  await expect(
    page.frameLocator('iframe').frameLocator('iframe').getByRole('button'),
  ).toBeVisible();

  await button(page, 'Next').click();
  await expect(heading(page, 'Your neighbours already earn')).toBeVisible();
  await button(page, 'Next').click();
  await button(page, /^Sharing Location/).click();
  await button(page, 'confirm and proceed').click();
  await button(page, 'Next').click();
  // The disabled button marks the last slide.
  await expect(button(page, 'Next')).toBeDisabled();

  // the phone's way back goes page by page, the arrow all the way
  await page.goBack();
  await expect(heading(page, /^What hosts earn in/)).toBeVisible();
  // One press leaves all the slides at once, while goBack above went back by a single one.
  await button(page, 'Back').click();
  await expect(button(page, /^Welcome to car sharing/)).toBeVisible();
  expect(await sandbox.requests('host_portfolio')).not.toHaveLength(0);
  await button(page, 'Add Car').click();
  // Only the end of the address is compared, whatever path stands before it.
  await expect(page).toHaveURL(/signup$/);
});

test.describe('a host whose new car has no dates yet', () => {
  test.use({ stored: { 'vl-auth-token': 'token-26' } });

  test('can leave the step, and from the first one the app', async ({ page, sandbox: _ }) => {
    await page.goto('/');
    await expect(heading(page, 'Car Sharing Dates')).toBeVisible();
    // More than one Back button can match, and a click on several matches is an error in
    // Playwright, so the first is taken.
    await button(page, 'Back').first().click();
    await page
      .getByRole('alertdialog', { name: /want to exit/ })
      .getByText('Yes')
      .click();
    await expect(heading(page, 'CarDetailsNewForm')).toBeVisible();
    await button(page, 'Back').first().click();
    // On the first step there is nothing to go back to within the form, so the same button offers
    // to log out, and Yes leads to the landing page.
    await page.getByRole('alertdialog', { name: 'Logout' }).getByText('Yes').click();
    await expect(heading(page, 'Your car can earn for you')).toBeVisible();
  });
});
