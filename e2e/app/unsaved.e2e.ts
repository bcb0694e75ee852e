import { expect, type Page, type Route } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { Backend } from '../../backend/startBackend';
import type { App } from '../support/App';
import { chooseRow } from '../support/chooseRow';
import { test } from '../test';

test.use({ playEveryMs: 0, allowedErrors: /WebSocket connection/ });

const { sport, teamId, talk, groups, chats, users } = seeded;

interface Change {
  open(app: App): Promise<unknown>;
  make(app: App, page: Page): Promise<unknown>;
  /** What tells the new state from the old one. */
  state(page: Page): Promise<unknown>;
  /** The path of the request that saves it. */
  saves: string;
  /** What the page loads anew once its live connection is back. Without it, the user's own record is the news. */
  reloads?: RegExp;
  /** Nobody is told that it was refused: it stays until the next news. */
  failsQuietly?: true;
}

const marked = (page: Page) => page.getByRole('menuitemradio', { checked: true }).first();

const rows = (page: Page) => page.locator('[aria-keyshortcuts]');

const order = {
  async make(_app: App, page: Page) {
    await rows(page).first().focus();
    await page.keyboard.press('Alt+ArrowDown');
  },
  state: (page: Page) => rows(page).allInnerTexts(),
};

const changes: Record<string, Change> = {
  'the theme': {
    open: (app) => app.openScreen('Theme'),
    make: (_app, page) => chooseRow(page, 'Gray'),
    state: (page) => marked(page).innerText(),
    saves: '**/usertheme',
  },
  'the order of the sports': {
    ...order,
    open: (app) => app.openScreen('Sports'),
    saves: '**/usersportpriority',
  },
  "the order of the profile's sections": {
    ...order,
    async open(app) {
      await app.openGallery();
      await app.openModal('ProfileSectionReorder');
      await expect(app.page.getByRole('dialog')).toBeFocused();
    },
    saves: '**/userprofilesectionpriority',
  },
  'a favourite': {
    open: (app) => app.openScreen('Team', { teamId, sport }),
    async make(app) {
      await app.press('Favorited');
      await app.press('Yes');
    },
    state: (page) => page.getByRole('button', { name: /^Favorited?$/ }).getAttribute('aria-label'),
    saves: '**/follow',
  },
  'a muted chat': {
    open: (app) => app.openScreen('Messages'),
    async make(app, page) {
      await app.openModal('MessageChannelInfo', { channelId: chats.long });
      await page.getByRole('checkbox', { name: 'Mute' }).click();
      await page.goBack();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    },
    state: (page) => page.getByTestId('inbox').getByLabel('Muted').count(),
    saves: '**/messages/channels/*/*mute',
    reloads: /\/messages\/channels/,
  },
  'a vote on a comment': {
    open: (app) =>
      app.openScreen('Play', { playId: talk.playId, sport, section: groups.kivo, commentView: 'Recent' }),
    make: (_app, page) => upvote(page).click(),
    state: (page) => upvote(page).getAttribute('aria-pressed'),
    saves: '**/karma/*',
    reloads: /\/comments/,
    failsQuietly: true,
  },
};

const upvote = (page: Page) => page.getByRole('button', { name: /^Upvote/ }).first();

/** Cuts the live connections, and resolves once the news that they bring as they return show. */
async function comeBack({ page }: App, { switches, world }: Backend, reloads?: RegExp) {
  const isBack = new Promise<void>((resolve) =>
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => {
        if (String(payload).includes('"memeEmojiVersion"')) resolve();
      }),
    ),
  );
  // Or they would leave out the favourites, as unchanged.
  world.accounts.asked(users.mara).user.followingUpdatedAt = new Date().toISOString();
  const isLoaded = reloads && page.waitForResponse((answer) => reloads.test(answer.url()));
  switches.set({ on: 'LIVE *', cut: true, times: 0 });
  await Promise.all([isBack, isLoaded]);
  await page.evaluate(async () => {
    for (let frames = 0; frames < 3; frames++) await new Promise(requestAnimationFrame);
  });
}

for (const isAccepted of [true, false]) {
  test(`what is being saved outlasts the news, and ${isAccepted ? 'stays' : 'goes if refused'}`, async ({
    app,
    page,
    backend,
  }) => {
    test.setTimeout(300_000);
    await app.start();
    page.setDefaultTimeout(40_000);
    for (const [name, change] of Object.entries(changes)) {
      const { open, make, state, saves, reloads } = change;
      await open(app);
      await app.settle();
      const before = await state(page);
      const saving = new Promise<Route>((resolve) => page.route(saves, resolve, { times: 1 }));
      await make(app, page);
      const request = await saving;
      const after = await state(page);
      expect(after, name).not.toEqual(before);
      await comeBack(app, backend, reloads);
      expect(await state(page), name).toEqual(after);

      const on = `${request.request().method()} *`;
      if (!isAccepted) backend.switches.set({ on, refuse: { statusCode: 403, message: 'Not today' } });
      await request.continue();
      await app.settle();
      backend.switches.reset();
      expect(await state(page), name).toEqual(isAccepted || change.failsQuietly ? after : before);
      await comeBack(app, backend, reloads);
      await expect.poll(() => state(page), name).toEqual(isAccepted ? after : before);
    }
  });
}

test('a list that is opened again waits for its order to be saved', async ({ app, page }) => {
  await app.start();
  await app.openScreen('GroupsManage');
  await app.settle();
  const saving = new Promise<Route>((resolve) => page.route('**/grouppriority', resolve, { times: 1 }));
  await order.make(app, page);
  const request = await saving;
  const ordered = await order.state(page);
  await app.openScreen('Home');
  await app.openScreen('GroupsManage');
  await expect(page.getByText('Your groups')).toBeVisible();
  await request.continue();
  await expect.poll(() => order.state(page)).toEqual(ordered);
});

test('a look that only this device shows outlasts the news', async ({ app, page, backend }) => {
  await app.start({ theme: 'light' });
  await comeBack(app, backend);
  await app.openScreen('Theme');
  await expect(marked(page)).toHaveText('Light');
});
