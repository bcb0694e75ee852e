import { expect, type Page } from '@playwright/test';

/** From the prompt that asks for an account, with the password that the backend's people start with. */
export async function submitLogin(page: Page, userName: string, password = `${userName}-plays`) {
  await page.getByRole('button', { name: 'Log in' }).click();
  await page.getByPlaceholder('Username, phone number or email').fill(userName);
  await page.getByPlaceholder('Password').fill(password);
  await page.getByPlaceholder('Password').press('Enter');
}

export async function signIn(page: Page, userName: string) {
  await submitLogin(page, userName);
  await expect(page.getByPlaceholder('Username')).toHaveCount(0);
}
