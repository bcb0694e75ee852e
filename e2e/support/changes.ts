import { expect, type Page, type Route } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { ModalOpeners } from '../../src/navigation/modals/ModalOpeners';
import type { App } from './App';
import { chooseRow } from './chooseRow';

const { sport, teamId, talk, groups, chats, users } = seeded;

/** Something that a person changes and that shows at once. */
export interface Change {
  open(app: App): Promise<unknown>;
  make(app: App, page: Page): Promise<unknown>;
  /** Changes the same thing once more, if not by the same presses. */
  makeAgain?(app: App, page: Page): Promise<unknown>;
  /** What tells the new state from the old one. */
  state(page: Page): Promise<unknown>;
  /** The path of the request that saves it. */
  saves: string;
  /** What the page loads anew once its live connection is back. Without it, the user's own record is the news. */
  reloads?: RegExp;
  /** Nobody is told that it was refused: it stays until the next news. */
  failsQuietly?: true;
}

export const marked = (page: Page) => page.getByRole('menuitemradio', { checked: true }).first();

const rows = (page: Page) => page.locator('[aria-keyshortcuts]');

async function moveDown(page: Page, place: number) {
  await rows(page).nth(place).focus();
  await page.keyboard.press('Alt+ArrowDown');
}

export const order = {
  async make(_app: App, page: Page) {
    await moveDown(page, 0);
  },
  makeAgain: (_app: App, page: Page) => moveDown(page, 1),
  state: (page: Page) => rows(page).allInnerTexts(),
};

async function openOnGallery<Name extends keyof ModalOpeners>(
  app: App,
  name: Name,
  props?: Parameters<ModalOpeners[Name]>[0],
) {
  await app.openGallery();
  await app.openModal(name, props);
  await expect(app.page.getByRole('dialog')).toBeFocused();
}

/** Each is tried against slow, refusing and lost answers. What shows or is saved in a way of its own gets a row, no test. */
export const changes: Record<string, Change> = {
  'the theme': {
    open: (app) => app.openScreen('Theme'),
    make: (_app, page) => chooseRow(page, 'Gray'),
    makeAgain: (_app, page) => chooseRow(page, 'Light'),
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
    open: (app) => openOnGallery(app, 'ProfileSectionReorder'),
    saves: '**/userprofilesectionpriority',
  },
  'the order of the groups': {
    ...order,
    open: (app) => app.openScreen('GroupsManage'),
    saves: '**/grouppriority',
  },
  'the order of the favourites': {
    ...order,
    open: (app) => openOnGallery(app, 'UserFavorites', { userId: users.mara, isConfigurable: true }),
    saves: '**/user/*/following',
  },
  'the order of an album': {
    ...order,
    open: (app) => openOnGallery(app, 'ManageAlbumContent', { albumId: seeded.albumId }),
    saves: '**/albumcontentpriority',
  },
  'a favourite in their list': {
    open: (app) => openOnGallery(app, 'UserFavorites', { userId: users.mara, isConfigurable: true }),
    make: (app) => app.button('Favorited').first().click(),
    state: order.state,
    saves: '**/follow',
  },
  'a favourite': {
    open: (app) => app.openScreen('Team', { teamId, sport }),
    async make(app) {
      await app.press('Favorited');
      await app.press('Yes');
    },
    makeAgain: (app) => app.press('Favorite'),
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
  'a locked card': {
    open: (app) => app.openScreen('EntityCardViewer', { cardId: seeded.cards.legendary }),
    async make(_app, page) {
      await page.getByTestId('card').click();
      await chooseRow(page, '(Set|Remove) untouchable');
    },
    state: (page) => page.getByTestId('card').getByRole('img', { name: 'Untouchable' }).count(),
    saves: '**/collecting/*/untouchable',
  },
  'a private pass': {
    open: (app) => openOnGallery(app, 'UserPassSettings', { userPassId: seeded.passes.player }),
    make: (_app, page) => privacy(page).click(),
    state: (page) => privacy(page).isChecked(),
    saves: '**/userpasses/*/private',
  },
  'a pick of a poll': {
    open: (app) => app.openScreen('Post', { postId: seeded.polls.winner }),
    make: (_app, page) => pollOptions(page).first().click(),
    makeAgain: (_app, page) => pollOptions(page).last().click(),
    state: (page) =>
      pollOptions(page).evaluateAll((options) => options.map((each) => each.getAttribute('aria-pressed'))),
    saves: '**/polls/*',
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

const privacy = (page: Page) => page.getByRole('switch', { name: 'Private' });

const pollOptions = (page: Page) => page.getByTestId('poll').locator('[aria-pressed]');

const upvote = (page: Page) => page.getByRole('button', { name: /^Upvote/ }).first();

/** The request that saves a change, held back. */
export function heldSave(page: Page, { saves }: Pick<Change, 'saves'>): Promise<Route> {
  return new Promise((resolve) => {
    let isHeld = false;
    void page.route(saves, (route) => {
      if (isHeld || route.request().method() === 'GET') return route.fallback();
      isHeld = true;
      resolve(route);
    });
  });
}

/** Or the rows of a list that is still open would pass for those of the next. */
export async function closeModal(page: Page) {
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}
