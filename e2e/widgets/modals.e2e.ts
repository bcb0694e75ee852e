/*
 * Opens modals over the gallery's menu page and checks how they are left and what they answer. A
 * test gets a handle from openModal, acts on the dialog, and then awaits the handle's answer:
 * confirmed with a value, or not confirmed when the modal was left. The remaining tests cover rows
 * that slide aside to show their options. The page is started anew before each test.
 */
import { expect, type Page } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { App } from '../support/App';
import { test } from '../test';
import { modals } from '../tour/modals';

/** The generic modals, each with the button that leaves it without an answer, if it has one. */
const cancelButtons = {
  AccordionMenu: null,
  Confirmation: 'No',
  CountryCodeSelector: null,
  DayCalendarPicker: null,
  GeneralTextDisplay: null,
  ImageMenu: null,
  Menu: null,
  QuickBrowser: 'Close',
  Range: null,
  SingleRange: null,
  UserList: null,
  WheelPicker: null,
} satisfies Partial<Record<keyof typeof modals, string | null>>;

/** Where the drawer begins, once it stands still. */
async function drawerTop(page: Page) {
  // The drawer is found as the sibling right after an element that is hidden from assistive
  // technology and out of the tab order. Stable means that its box has stopped changing between
  // frames; without a drawer the result is 0.
  const drawer = await page.getByRole('dialog').locator('[aria-hidden][tabindex="-1"] + *').elementHandle();
  await drawer?.waitForElementState('stable');
  return (await drawer?.boundingBox())?.y ?? 0;
}

/** Begins while the drawer still comes, and ends when it may have come close to the finger. */
async function pressShade({ page }: App) {
  // The press is held from here until the drawer stands still, so its release comes after any
  // movement.
  await page.mouse.move(195, 4);
  await page.mouse.down();
  await drawerTop(page);
  await page.mouse.up();
}

/**
 * Each way gets the app and the name of the modal's cancel button, which only the first one uses;
 * null there means Escape.
 */
const waysOut: Record<string, (app: App, cancelButton: string | null) => Promise<unknown>> = {
  'its button or Escape': (app, button) => (button ? app.press(button) : app.page.keyboard.press('Escape')),
  'a swipe': async (app) =>
    app.drag({ x: 8, y: (await drawerTop(app.page)) - 30 }, { y: 60 }, { flick: true }),
  'the shade': pressShade,
  Back: (app) => app.page.goBack(),
};

test.use({ playEveryMs: 0 });
test.beforeEach(({ app }) => app.start({ path: '/_gallery/menus' }));

// Each way out is tried on each generic modal, one after another on the same page. A modal that
// failed to close would thus be in the way of the next.
for (const [way, leave] of Object.entries(waysOut)) {
  test(`each generic modal answers its opener when it is left by ${way}`, async ({ app, page, backend }) => {
    // Each drawer takes a second to come to rest, on any machine.
    test.setTimeout(60_000 + Object.keys(cancelButtons).length * 15_000);
    for (const [name, cancelButton] of Object.entries(cancelButtons)) {
      await test.step(name, async () => {
        const { params } = modals[name as keyof typeof cancelButtons];
        // Some parameters depend on the data of the running backend and are made by a function;
        // the rest are plain values.
        const props = typeof params === 'function' ? await params(backend.world) : params;
        const modal = await app.openModal(name as never, props as never);
        await expect(page.getByRole('dialog')).toBeVisible();
        await app.settle();
        await leave(app, cancelButton);
        // Leaving must still settle the answer, or an opener that awaits it would hang.
        expect(await modal.answer()).toEqual({ confirmed: false });
      });
    }
    await expect(page.locator('[role=dialog]')).toHaveCount(0);
  });
}

test('Escape closes a sheet while its text field has the focus', async ({ app, page }) => {
  const modal = await app.openModal('TeamSearch', { sport: seeded.sport });
  // The key is pressed in the field, so the sheet must hear of it from there.
  await page.getByRole('dialog').getByPlaceholder('Search...').press('Escape');
  expect(await modal.answer()).toEqual({ confirmed: false });
});

test('a wheel keeps its drags from the drawer, snaps, and answers with the row in its centre', async ({
  app,
  page,
}) => {
  const options = ['A', 'B', 'C', 'D', 'E', 'F'].map((label) => ({ id: label, label }));
  const modal = await app.openModal('WheelPicker', { options, selectedValue: 'A' });
  const wheel = page.getByRole('radiogroup');
  const chosen = wheel.getByRole('radio', { checked: true });
  // A is the first row, so dragging down cannot turn the wheel further, and must not pull the
  // drawer down either. The drag upwards then goes two rows on, to C.
  await app.drag(wheel, { y: 100 });
  await app.drag(wheel, { y: -100 }, { with: 'mouse' });
  await expect(chosen).toHaveText('C');
  // One Tab leads from the chosen row to the button, so the other rows are no stops on the way.
  await chosen.press('Tab');
  await expect(app.button('Done')).toBeFocused();
  await app.press('Done');
  expect(await modal.answer()).toEqual({ confirmed: true, value: 'C' });
});

test('a question longer than the screen begins in view, and scrolls to its answers', async ({
  app,
  page,
}) => {
  const modal = await app.openModal('Confirmation', { header: 'Rules', text: 'A rule.\n'.repeat(80) });
  // The heading is checked only once the drawer rests, as its place while moving says nothing.
  await drawerTop(page);
  await expect(page.getByRole('heading', { name: 'Rules' })).toBeInViewport();
  // This button comes after 80 lines of text, so it has to be reachable by scrolling.
  await app.press('Yes');
  expect(await modal.answer()).toEqual({ confirmed: true });
});

test('a screen that a menu opens lies above it, and the menu still waits on return', async ({
  app,
  page,
}) => {
  const entityParams = { type: 'Team', sport: 'NBA', entityId: seeded.teamId } as const;
  const options = [{ value: seeded.teamId, label: 'Herons', entityParams }];
  const menu = await app.openModal('Menu', { options, isEntityNavigation: true });
  const inView = () => page.evaluate(() => kivo.inView());
  await page.getByRole('menuitem', { name: 'Herons' }).click();
  // The steps back are taken one at a time: the first returns from the team to the menu, the
  // second leaves the menu, and only then is there an answer.
  await expect.poll(inView).toBe('Team');
  await page.goBack();
  await expect.poll(inView).toBe('Modal');
  await page.goBack();
  expect(await menu.answer()).toEqual({ confirmed: false });
});

test('the arrow keys go through a menu that has just opened, from either end', async ({ app, page }) => {
  const options = ['A', 'B', 'C'].map((value) => ({ value, label: `Option ${value}` }));
  // Down twice goes through A to B, while up from the untouched menu starts at the other end, with
  // C.
  for (const [keys, value] of Object.entries({ 'ArrowDown ArrowDown': 'B', ArrowUp: 'C' })) {
    const menu = await app.openModal('Menu', { options });
    // The keys go to whatever has the focus, so they must wait until the dialog has it.
    await expect(page.getByRole('dialog')).toBeFocused();
    for (const key of [...keys.split(' '), 'Enter']) await page.keyboard.press(key);
    expect(await menu.answer()).toMatchObject({ confirmed: true, value });
  }
});

test("a flick shows a row's options without pressing the row, and an option closes it again", async ({
  app,
  page,
}) => {
  await app.drag(page.getByText('Courtside chat'), { x: -100 }, { flick: true });
  await app.press('Mute Courtside chat');
  await expect(page.getByText('Muted')).toBeVisible();
  // The row is in full view again only once it has slid back over its options.
  await expect(page.getByText('Courtside chat')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Opened')).toHaveCount(0);
});

test("Tab shows a row's options, and goes on to the next row", async ({ page }) => {
  const row = page.getByText('Courtside chat');
  await page.getByRole('menuitem', { name: /^Courtside chat/ }).focus();
  await page.keyboard.press('Tab');
  // The focus is now on an option, and the row has moved partly out of view to show it.
  await expect(row).not.toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Removed')).toBeVisible();
  await expect(row).toBeInViewport({ ratio: 1 });
  // With the row closed after its option was used, the next Tab must reach the following row.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('menuitemradio', { name: 'With an icon' })).toBeFocused();
});

test('a country is found by a part of its name, and not by its code', async ({ app, page }) => {
  const modal = await app.openModal('CountryCodeSelector', modals.CountryCodeSelector.params as never);
  const search = page.getByPlaceholder('Search...');
  const rows = page.getByRole('dialog').getByRole('menuitemradio');
  // 44 is the code of the United Kingdom, so a search that included codes would find a row.
  await search.fill('44');
  await expect(rows).toHaveCount(0);
  // Neither the spaces around the text nor its capitals may matter.
  await search.fill('  UNITED ');
  await expect(rows).toHaveText(['United Arab Emirates+971', 'United Kingdom+44', 'United States+1']);
  await rows.nth(1).click();
  expect(await modal.answer()).toEqual({ confirmed: true, code: 'GB' });
});
