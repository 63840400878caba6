/*
 * Checks that another car, chosen in the sheet over the menu, becomes the car that the menu shows
 * and that the app asks the server about.
 */
import { expect, test } from './support/test';

test.use({ stored: { 'vl-auth-token': 'token-11', CAR_ID: '1101' } });

test('a host with two cars turns to the other one', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Menu' }).click();
  const menu = page.getByTestId('drawer-cars-dropdown');
  await expect(menu).toContainText('VIREO');
  await menu.click();
  const cars = page.getByRole('dialog', { name: 'Your Cars' });
  await expect(cars).toBeVisible();
  // leaves the sheet, not the menu behind it
  await page.keyboard.press('Escape');
  await expect(cars).toBeHidden();
  await expect(menu).toBeInViewport();
  await menu.click();
  await expect(cars.getByRole('radio', { name: 'Vireo SX' })).toBeChecked();
  await cars.getByRole('radio', { name: 'Lumen XZ' }).click();
  await expect(cars).toBeHidden();
  await expect(menu).toContainText('LUMEN');
  // Takes only the newest check, since earlier ones may have asked about car 1101, with which the
  // host began.
  const [check] = (await sandbox.requests('baseline_profile_check')).slice(-1);
  expect(check.query.car_id).toBe('1102');
});
