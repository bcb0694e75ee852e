import { devices, expect } from '@playwright/test';
import { test } from '../test';

test.use({ build: 'dist/test-site', userAgent: devices['Pixel 7'].userAgent });

test("a friend's link opens in a phone's browser, and nothing but a press leads on to the app", async ({
  page,
}) => {
  await page.route('https://store.example/kivo', (route) => route.fulfill({ body: 'Get the app' }));
  await page.goto('/u/theo');
  await expect(page.getByText('Theo Abara')).toBeVisible();
  await page.goBack();
  const profile = page.getByRole('tab', { name: 'Profile' });
  await profile.click();
  await expect(page.getByText('Get the app')).toBeVisible();
  await page.goBack();
  await expect(profile).toBeVisible();
});
