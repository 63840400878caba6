import { expect, test } from './support/test';

test('the app starts', async ({ page, sandbox: _ }) => {
  await page.goto('/');
  await expect(page.getByText('Loading your car data')).toBeVisible();
});
