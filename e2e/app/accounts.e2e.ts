/*
 * Checks how sign-ins are kept in the browser: through a reload, after logging out, across two
 * tabs, and where storage is refused or holds an unexpected database. Most steps go through the
 * interface, with the main menu as the common starting point, since it names the active account.
 * The helpers that add an account or log out expect that menu to be open. Storage is tampered with
 * by scripts that run in the page, placed before the load they are meant to affect.
 */
import { expect, type Page } from '@playwright/test';
import { chooseRow } from '../support/chooseRow';
import { signIn } from '../support/signIn';
import { test } from '../test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** The main menu names the active account, above its rows: they may have been scrolled to be pressed. */
const expectActive = (page: Page, userName: string, timeout?: number) =>
  expect(page.getByText(`@${userName}`, { exact: true })).toBeVisible({ timeout });

/** From the open menu, and back to it. */
async function addAccount(page: Page, userName: string) {
  await chooseRow(page, 'Settings');
  await chooseRow(page, 'Add account');
  await signIn(page, userName);
  await press(page, 'Back');
}

async function logOut(page: Page) {
  await chooseRow(page, 'Settings');
  await chooseRow(page, 'Log out');
  await press(page, 'Yes');
}

test('several accounts outlast a reload, and nothing in the browser gives their tokens away', async ({
  page,
}) => {
  const tokens: string[] = [];
  // Listening starts before the first page is opened, so that no login answer is missed; the
  // tokens it collects are searched for in the browser's storage at the end.
  page.on('response', async (response) => {
    if (response.url().endsWith('/login') && response.request().method() === 'POST') {
      tokens.push((await response.json()).token);
    }
  });
  await page.goto('/');
  await signIn(page, 'mara');
  await press(page, 'Menu');
  await addAccount(page, 'ines');
  await chooseRow(page, 'Settings');
  await chooseRow(page, 'Switch account');
  await page.getByRole('dialog').getByText('mara', { exact: true }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Back');
  await expectActive(page, 'mara');

  await page.reload();
  await press(page, 'Menu');
  await expectActive(page, 'mara');
  await logOut(page);
  // Logging out of mara leaves ines signed in, and she becomes the active account.
  await expectActive(page, 'ines');

  // Without this count an empty list would let the loop below pass without having checked a single
  // token.
  expect(tokens).toHaveLength(2);
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, document.cookie]));
  for (const token of tokens) expect(kept).not.toContain(token);
  // Left as a promise, because the expectation is that it rejects: the key can be read from the
  // database as an object, but its raw bytes can not be exported.
  const readKey = page.evaluate(async () => {
    const done = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result);
      });
    const database = await done(indexedDB.open('secrets'));
    const key: CryptoKey = await done(database.transaction('keys').objectStore('keys').get('main'));
    return crypto.subtle.exportKey('raw', key);
  });
  await expect(readKey).rejects.toThrow('not extractable');
});

for (const tab of ['Home', 'Cards']) {
  test(`after logging out on ${tab}, no page asks for what needs an account`, async ({ app, backend }) => {
    await app.start();
    await app.page.getByRole('tab', { name: tab }).click();
    await app.settle();
    // Cleared after the app has settled, so that what remains was asked during or after the
    // logout.
    backend.requests.clear();
    await app.page.evaluate(() => kivo.logOut());
    await expect(app.page.getByRole('tab', { name: 'Profile' })).toBeVisible();
    if (tab === 'Cards') await expect(app.page.getByText('Create Username')).toBeVisible();
    await app.settle();
    // A request that has no status gives NaN here, which is not at least 400, so it does not count
    // as refused.
    expect(backend.requests.all.filter(({ statusCode }) => Number(statusCode) >= 400)).toEqual([]);
  });
}

test('what one tab does with the accounts, the other knows', async ({ page, context }) => {
  const other = await context.newPage();
  // Opened before anybody signs in, so this tab can learn of both accounts only from what the
  // other one does.
  await other.goto('/');
  await page.goto('/');
  await page.bringToFront();
  await signIn(page, 'mara');
  await press(page, 'Menu');
  await addAccount(page, 'ines');

  await other.bringToFront();
  await press(other, 'Menu');
  await expectActive(other, 'ines');
  await logOut(other);
  await expectActive(other, 'mara');

  await page.bringToFront();
  // Starting anew closes the menu. It stays open when the server's word of the sign-out came first.
  // A try that meets the page while it starts must give way to the next one soon.
  await expect(async () => {
    const menu = page.getByRole('button', { name: 'Menu', exact: true });
    if (await menu.isVisible()) await menu.click({ timeout: 2000 });
    await expectActive(page, 'mara', 1000);
  }).toPass();
});

test('a browser that blocks all cookies lets people in too', async ({ page }) => {
  // Init scripts run before the page's own, so the app meets the refusal at its very first access.
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage'])
      Object.defineProperty(window, name, { get: refuse });
    indexedDB.open = refuse;
  });
  await page.goto('/');
  await signIn(page, 'mara');
  await press(page, 'Menu');
  await expectActive(page, 'mara');
});

test('where the key to the accounts is out of reach, the app starts and says that it keeps no sign-in', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page, 'mara');
  // The accounts must have been written before the reload, or there would be none whose key is out
  // of reach.
  await page.waitForFunction(() => localStorage.accounts);
  await page.addInitScript(() => {
    indexedDB.open = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError');
    };
  });
  await page.reload();
  // Both are awaited at once, so that a message that shows only for a while is not missed during
  // the sign-in.
  await Promise.all([signIn(page, 'ines'), expect(page.getByText("can't keep your sign-in")).toBeVisible()]);
});

for (const version of [1, 7]) {
  test(`a sign-in outlasts a reload where the keys' database is an empty one of version ${version}`, async ({
    page,
  }) => {
    // A page of the same origin that is not the app: the database can be made here before the app
    // opens it.
    await page.goto('/metadata.json');
    await page.evaluate(async (version) => {
      const opening = indexedDB.open('secrets', version);
      await new Promise((resolve) => opening.addEventListener('success', resolve));
      // A connection left open could block the app from raising the database's version to add its
      // store.
      opening.result.close();
    }, version);
    await page.goto('/');
    await signIn(page, 'mara');
    await page.waitForFunction(() => localStorage.accounts);
    await page.reload();
    await press(page, 'Menu');
    await expectActive(page, 'mara');
  });
}
