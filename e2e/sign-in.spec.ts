/*
 * Plays the ways into an account: phone and code, sign-up, password, social account, a changed
 * number and a captcha, along with wrong codes and failing calls. Most tests set the sandbox's
 * world, open the login page and then type through the fields with the keyboard alone. That works
 * only as long as the app itself moves the focus to the next empty field, so these tests check the
 * focus along the way.
 */
import type { Page } from '@playwright/test';

import { expect, type Sandbox, test } from './support/test';

const home = (page: Page) => page.getByRole('tab', { name: 'Home' });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Types where the focus is, as a host does who only uses the keyboard. */
async function enter(page: Page, ...texts: string[]) {
  // Each text waits for an empty field with the focus. Without that, the letters could land in the
  // field just sent, which is still filled. A field that comes prefilled can't be passed with this
  // helper.
  for (const text of texts) {
    await expect(page.locator('input:focus')).toHaveValue('');
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
}

async function openLogin(page: Page, sandbox: Sandbox, isNew = true) {
  // Set before the page is opened, so that the app starts with the chosen variant of the screens.
  await sandbox.world({ abTest: { car_onboarding: isNew } });
  await page.goto('/');
  await button(page, 'Login').click();
  await expect(page.getByRole('heading', { name: 'Enter your phone number' })).toBeVisible();
}

for (const isNew of [true, false]) {
  test(`a host signs in by phone on the ${isNew ? 'newer' : 'older'} screen`, async ({
    page,
    sandbox,
  }) => {
    await openLogin(page, sandbox, isNew);
    await enter(page, '9000000001');
    // back to look at the number again, and on from there
    const field = page.locator('input:focus');
    await expect(field).toHaveValue('');
    await page.goBack();
    // The locator is looked up anew at each use: a moment ago it was the code's empty field, now
    // it is the phone's, with its number kept.
    await expect(field).toHaveValue('9000000001');
    await page.keyboard.press('Enter');
    await enter(page, '123456');
    await expect(home(page)).toBeVisible();
    // The session has to outlast a new start.
    await page.reload();
    await expect(home(page)).toBeVisible();
  });
}

test('a new host signs up with a referral code and comes back to his next step', async ({
  page,
  sandbox,
}) => {
  await openLogin(page, sandbox);
  await enter(page, '9811111111');
  await button(page, 'Signup').click();
  await enter(page, 'Tara Senavi');
  // Typed without Enter, which would send the form before the referral code is in it.
  await page.keyboard.type('tara@sen.example');
  await button(page, 'Have a referral code?').click();
  await page.keyboard.type('FRIEND7');
  await expect(page.getByText('You and your friend both get ₹500.')).toBeVisible();
  const keptCode = () => page.evaluate(() => localStorage.getItem('newUserReferralCode'));
  // The code must be stored before the form is sent, so the test waits for it here.
  await expect.poll(keptCode).toBe('FRIEND7');
  await page.keyboard.press('Enter');
  await enter(page, '123456');

  const nextStep = page.getByRole('heading', { name: 'CarDetailsNewForm' });
  await expect(nextStep).toBeVisible();
  // The reload stands for coming back later: the unfinished car is still the next step.
  await page.reload();
  await expect(nextStep).toBeVisible();
});

test('a new host signs up on the phone step of his first car', async ({ page, sandbox }) => {
  await sandbox.world({ abTest: { car_onboarding: false } });
  await page.goto('/signup');
  // The texts follow the order of the fields: phone, mail address, name and code.
  await enter(page, '9822222222', 'ravi@jain.example', 'Ravi Janoru', '123456');
  await expect(page.getByRole('progressbar', { name: 'License Plate' })).toBeVisible();
});

test('a host signs in with his password, and with a new one', async ({ page, sandbox }) => {
  await openLogin(page, sandbox);
  await button(page, 'Continue with Email').click();
  await enter(page, 'asha@example.com', 'wrong');
  await page.getByRole('alertdialog').getByText('Wrong password').waitFor();
  // Enter closes the dialog. It has to be there first, or the key would send the wrong password
  // once more.
  await page.keyboard.press('Enter');
  await button(page, 'Forgot Password?').click();
  // First the code, then the new password and its repetition.
  await enter(page, '123456', 'new-secret', 'new-secret');
  await expect(home(page)).toBeVisible();
  const [reset] = await sandbox.requests('reset_password');
  // The password goes out in Base64, so it is decoded before the comparison.
  expect(atob(reset.query.password)).toBe('new-secret');
});

test('a host signs in with a social account', async ({ page, sandbox }) => {
  await sandbox.world({
    socialAccounts: { google: { name: 'Asha', email: 'asha@example.com', idToken: 'id' } },
  });
  await openLogin(page, sandbox);
  await button(page, 'Continue with a social account').click();
  await button(page, 'Sign in with Google').click();
  await expect(home(page)).toBeVisible();
});

test('a host without his old phone gets another number', async ({ page, sandbox }) => {
  await openLogin(page, sandbox);
  await enter(page, '9000000001');
  await button(page, 'Change Number').click();
  // The first code belongs to the change that was asked for, the second one to the new number.
  await enter(page, '123456', '9833333333', '123456');
  await expect(home(page)).toBeVisible();
});

test('a wrong code can be typed again, or another one sent', async ({ page, sandbox }) => {
  // The page's clock is replaced before the app loads, so that the countdown for another code runs
  // on the one that the test controls.
  await page.clock.install();
  await openLogin(page, sandbox);
  await enter(page, '9000000001', '111111');
  await page.getByRole('alertdialog').getByText('The OTP is incorrect').waitFor();
  await page.keyboard.press('Enter');
  await expect(button(page, 'Login')).toBeDisabled();
  // Lets 31 seconds pass at once and fires the timers due on the way, after which another code can
  // be asked for.
  await page.clock.runFor(31_000);
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('OTP resent successfully')).toBeVisible();
  // the third digit is a slip: tapped, deleted and typed again
  const code = page.getByRole('textbox', { name: 'Enter your OTP' });
  await code.fill('129456');
  const { width = 0 } = (await code.boundingBox()) ?? {};
  // Six digits share the width, so the third one lies between 33 and 50 percent, and a tap at 40
  // percent hits it. Backspace then takes out the 9, and typing 3 turns 129456 into 123456.
  await code.click({ position: { x: width * 0.4, y: 10 } });
  await page.keyboard.press('Backspace');
  // Five digits are not enough to log in.
  await expect(button(page, 'Login')).toBeDisabled();
  await page.keyboard.type('3');
  await page.keyboard.press('Enter');
  await expect(home(page)).toBeVisible();
});

test('a captcha comes before the code', async ({ page, sandbox }) => {
  await openLogin(page, sandbox);
  await enter(page, '9000000031');
  // The captcha runs in a frame of its own, and the code's field comes only after its button.
  await page.frameLocator('iframe').getByRole('button').click();
  await enter(page, '123456');
  await expect(home(page)).toBeVisible();
});

test('a failing network holds nobody up for longer than it lasts', async ({ page, sandbox }) => {
  await openLogin(page, sandbox);
  await sandbox.script({ path: 'users/validate', status: 503, body: {} });
  await enter(page, '9000000001');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // A server that is down must not be taken for one that doesn't know the number.
  await expect(page.getByText('Your phone number is not registered!')).toBeHidden();
  await page.keyboard.press('Enter');
  await button(page, 'CONTINUE').click();

  // Fails the step after the code: the code is accepted, but the list of cars doesn't come.
  await sandbox.script({ path: 'cars_list', status: 503, body: {} });
  await enter(page, '123456');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await page.keyboard.press('Enter');
  await button(page, 'Login').click();
  await expect(home(page)).toBeVisible();
  // The second press on Login goes on after the accepted code and doesn't send it again.
  expect(await sandbox.requests('verify_otp')).toHaveLength(1);
});
