import { expect, type Page } from '@playwright/test';

/** In the form that asks for an account, as one of the people that the backend starts with. */
export async function signIn(page: Page, userName: string) {
  await page.getByPlaceholder('User name or email').fill(userName);
  await page.getByPlaceholder('Password').fill(`${userName}-plays`);
  await page.getByRole('button', { name: 'Log in' }).click();
  await expect(page.getByPlaceholder('Password')).toHaveCount(0);
}
