/*
 * Plays a host's visit to the operator's bank page, which the app shows in an iframe, and checks
 * that saving leads back to the Home tab and is reported through the sandbox.
 */
import { expect, test } from './support/test';

test.use({ stored: { 'vl-auth-token': 'token-1' } });

test('a host adds his bank details on the operator’s page, and is back at home', async ({
  page,
  sandbox,
}) => {
  await page.goto('/webview/bank-add');
  const bank = page.frameLocator('iframe');
  await expect(bank.getByText('Signed in as Asha Velari')).toBeVisible();
  await bank.getByLabel('Account number').fill('123456789');
  await bank.getByLabel('IFSC code').fill('VELM0001');
  await bank.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();

  const activities = async () =>
    (await sandbox.reports('analytics')).map((report) => report.properties?.activity);
  // Polling gives this report time to arrive after the tab shows; the attribution reports are then
  // read just once.
  await expect.poll(activities).toContain('bank_details_saved');
  const attributed = await sandbox.reports('attribution');
  expect(attributed.filter(({ event }) => event === 'bank_submission')).toHaveLength(1);
});
