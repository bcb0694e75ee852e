/*
 * Tests the comments under a play, with two apps on one backend so that what one person does must
 * show up for the other. Helpers find a comment's row by its text, press its buttons, and open the
 * talk so that live updates are known to arrive before a test writes anything. The long test
 * carries one comment from writing to deletion, so its steps depend on their order. The second
 * test puts a comment in through the backend while the reader is further down.
 */
import { expect } from '@playwright/test';
import { Comments } from '../../backend/comments/Comments';
import { tellOfComment } from '../../backend/comments/tellOfComment';
import { seeded } from '../../backend/seeded';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { App } from '../support/App';
import { doubleClick } from '../support/doubleClick';
import { test } from '../test';

// The fans keep quiet: all that arrives is what a test has written.
test.use({ playEveryMs: 0 });

const { sport, talk, groups, users } = seeded;

/**
 * Matches on part of the text, so "Called it" still finds the row once it reads "Called it twice".
 * If several rows match, the last one is taken.
 */
const rowOf = ({ page }: App, text: string) => page.getByRole('article').filter({ hasText: text }).last();

const buttonOf = (app: App, text: string, name: string | RegExp) =>
  rowOf(app, text).getByRole('button', { name, exact: true });

/**
 * Picks an option from a comment's menu and waits until the menu has gone, as an open menu could
 * catch the next press.
 */
async function choose(app: App, text: string, option: string) {
  await buttonOf(app, text, 'Options').click();
  await app.page.getByRole('menu').getByText(option, { exact: true }).click();
  await expect(app.page.getByRole('menu')).toBeHidden();
}

/** Resolves once the next list hears of new comments: "40" is the server's welcome. */
const nextConnection = ({ page }: App) =>
  new Promise<void>((resolve) =>
    page.on('websocket', (socket) => {
      // Other sockets of the page are passed over, since their welcome says nothing about the
      // comments.
      if (!socket.url().includes('Comments')) return;
      socket.on('framereceived', ({ payload }) => String(payload).startsWith('40') && resolve());
    }),
  );

/**
 * Signs in, opens the play's comments in the given group, and returns when the list is connected,
 * has a row, and has settled.
 */
async function openTalk(app: App, user: string, section: number) {
  await app.start({ user });
  // Listening starts before the screen opens: a socket that opened earlier would be missed, and
  // the wait would not end.
  const connection = nextConnection(app);
  await app.openScreen('Play', { playId: talk.playId, sport, section, commentView: 'Recent' });
  await connection;
  await expect(app.page.getByRole('article').first()).toBeAttached();
  // What the page still loads would push the rows away from under a double click.
  await app.settle();
}

test('two people write, mention, vote, reply, edit, pin and delete', async ({
  app: mara,
  otherPage,
  backend,
}) => {
  // Two apps and some forty steps: a quarter of a minute, and several times that on a busy machine.
  test.setTimeout(300_000);
  // The second app has a page of its own but shares the backend, and with it the switches and the
  // world.
  const theo = new App(otherPage, backend, 'ios');
  const name = 'Mara🏀';
  // The new name has to be in place before the apps start, as mara signs in with it. It ends in an
  // emoji, so the mention must cope with more than plain letters.
  backend.world.accounts.asked(users.mara).user.userName = name;
  await Promise.all([openTalk(mara, name, groups.moderated), openTalk(theo, 'theo', groups.moderated)]);
  const field = theo.page.getByPlaceholder('To Night Owls...');

  await test.step('a refused comment keeps its text, and a sent one shows once to each', async () => {
    await field.pressSequentially('Called it @mar');
    await theo.page.getByTestId('suggestions').getByRole('button', { name, exact: true }).click();
    backend.switches.set({ on: 'POST /comments/*', refuse: { statusCode: 403, message: 'Not so fast' } });
    await theo.press('Send');
    await expect(theo.page.getByText('Not so fast')).toBeVisible();
    await expect(field).toHaveValue(`Called it @${name} `);
    backend.switches.reset();
    await theo.press('Send');
    await expect(rowOf(mara, 'Called it')).toContainText('Reply to theo...');
    // The writer could get the comment twice, from the answer to the request and from the live
    // connection, but must see it once.
    await expect(theo.page.getByRole('article').filter({ hasText: 'Called it' })).toHaveCount(1);
  });

  await test.step('a double tap votes, and two presses on the arrow are no third vote', async () => {
    const arrow = buttonOf(mara, 'Called it', /^Upvote/);
    await doubleClick(arrow);
    // The vote was off before the two presses as well, so without this wait the next check could
    // pass before they had taken effect.
    await mara.settle();
    await expect(arrow).toHaveAttribute('aria-pressed', 'false');
    // The double tap lands on the comment's age, "Now" or "1m", to keep clear of the row's
    // buttons.
    await doubleClick(rowOf(mara, 'Called it').getByText(/^(Now|\dm)$/));
    await expect(arrow).toHaveAttribute('aria-pressed', 'true');
    await expect(buttonOf(theo, 'Called it', /^Upvote/)).toHaveText('1');
  });

  await test.step('a reply', async () => {
    await buttonOf(mara, 'Called it', 'reply').click();
    await mara.page.getByPlaceholder('Reply...').fill('You did not');
    await mara.page.getByRole('dialog').getByRole('button', { name: 'Send' }).click();
    await expect(rowOf(mara, 'You did not')).toContainText('#1');
    await expect(rowOf(theo, 'Called it')).toContainText('view 1 reply');
    // Back has to close the replies and leave the list of comments open for the next steps.
    await mara.page.goBack();
    await expect(mara.page.getByRole('dialog')).toBeHidden();
  });

  await test.step('a refused edit keeps its text, and a pin reaches the other with the next load', async () => {
    await choose(theo, 'Called it', 'Edit');
    // The name goes into the pattern unescaped, which works because it has no character with a
    // meaning in a regular expression.
    await expect(field).toHaveValue(new RegExp(`^Called it @${name}`));
    await field.fill('Called it twice');
    backend.switches.set({ on: 'PUT /comments/edit', refuse: { statusCode: 403, message: 'Too late' } });
    await theo.press('Send');
    await expect(theo.page.getByText('Too late')).toBeVisible();
    await expect(field).toHaveValue('Called it twice');
    backend.switches.reset();

    await choose(mara, 'Called it', 'Pin');
    await mara.settle();
    // Choosing another order loads a new list with a connection of its own. The wait is set up
    // before the choice, and ends before the edit is sent, so that the list can hear of the edit.
    const connection = nextConnection(theo);
    await theo.press('Live');
    await theo.page.getByRole('menu').getByText('Top').click();
    await expect(rowOf(theo, 'Called it').getByLabel('Pinned')).toBeVisible();
    await connection;

    // The edit has outlived the list in which it began.
    await theo.press('Send');
    await expect(rowOf(theo, 'Called it twice')).toContainText('edited');
  });

  await test.step('the moderator deletes it', async () => {
    await choose(mara, 'Called it', 'Delete');
    await mara.press('Yes');
    await expect(rowOf(mara, 'Called it')).toBeHidden();
    await expect(rowOf(theo, 'Called it')).toBeHidden();
  });
});

test('the list pages on, and new comments wait for somebody who reads further down', async ({
  app,
  page,
  backend,
}) => {
  await openTalk(app, 'mara', groups.kivo);
  const rows = page.getByRole('article');
  // Reaching the bottom makes the list fetch more: a row at index 25 means at least 26 rows, more
  // than the 20 it shows after a fresh start.
  await page.getByTestId('comments').evaluate((view) => view.scrollBy(0, view.scrollHeight));
  await expect(rows.nth(25)).toBeAttached();

  const { world } = backend;
  const subject = { entityType: ActivityEntities.Play, entityId: String(talk.playId), sport };
  const comment = world.of(Comments).add(subject, world.accounts.asked(users.theo), { text: 'Just arrived' });
  // Adding the comment stores it, and this call passes the news on to the open page.
  tellOfComment(world, subject, comment);
  await expect(app.button('1 new comment')).toBeVisible();
  await expect(rowOf(app, 'Just arrived')).toBeHidden();

  await app.press('1 new comment');
  await expect(rows.first()).toContainText('Just arrived');
  // The button leads back to the newest comments and drops the older pages that scrolling had
  // loaded.
  await expect(rows).toHaveCount(20);
});
