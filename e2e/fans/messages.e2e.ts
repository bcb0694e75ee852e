/*
 * Tests chats from both ends: what is done in the app is checked against other people's messages,
 * which come from a second browser page on the same backend or are posted directly into the
 * backend's Chats. The first two tests cover a conversation between two people and the inbox with
 * its badge. The last two cover the paging of a long conversation, where requests for older
 * messages are held back so that positions can be measured before and after they arrive.
 */
import { expect, type Page } from '@playwright/test';
import { Chats } from '../../backend/messages/Chats';
import { seeded } from '../../backend/seeded';
import { App } from '../support/App';
import { centreOf } from '../support/drag';
import { test } from '../test';

test.use({ playEveryMs: 0 });

const rows = (page: Page) => page.getByTestId('message');
const bubble = (page: Page, text: string) => rows(page).getByRole('button', { name: text, exact: true });
const field = (page: Page) => page.getByPlaceholder('Message...');

test('a request is accepted, and the two type, reply and upvote', async ({
  app,
  page,
  backend,
  otherPage,
}) => {
  const ines = new App(otherPage, backend, 'web');
  await Promise.all([app.start(), ines.start({ user: 'ines' })]);

  await ines.openScreen('Messages');
  await ines.page.getByRole('button', { name: 'New message' }).click();
  const recipient = ines.page.getByRole('checkbox', { name: 'mara' });
  const place = await centreOf(recipient);
  await recipient.click();
  await ines.button('Remove mara').waitFor();
  // Measured before the click and again once 'Remove mara' is there, so a row that the new element
  // pushes down would be noticed.
  expect(await centreOf(recipient), 'the first choice moves no row').toEqual(place);
  await ines.press('Chat');
  await expect(field(ines.page)).toBeFocused();
  await field(ines.page).fill('Spare ticket?');
  await field(ines.page).press('Enter');
  await expect(bubble(ines.page, 'Spare ticket?')).toBeVisible();

  await app.press(/^Messages/);
  await app.press('3 requests');
  await app.press(/Spare ticket\?/);
  await app.press('Accept');
  // The composer moves the bubble.
  await expect(field(page)).toBeVisible();
  await bubble(page, 'Spare ticket?').hover();
  // The button stays down until the menu is there. Released sooner, this would be a plain click,
  // which upvotes, as the end of this test shows.
  await page.mouse.down();
  await expect(page.getByRole('menuitem', { name: 'Reply' })).toBeVisible();
  await page.mouse.up();
  await page.getByRole('menuitem', { name: 'Reply' }).click();
  await expect(page.getByText('Replying to ines')).toBeVisible();
  // A mark lasts a few seconds only.
  await expect(async () => {
    // Emptied first, so that each try changes the text again and gives the app a new reason to
    // send the mark.
    await field(page).fill('');
    await field(page).fill('It is yours');
    await expect(ines.page.getByText('Typing')).toBeVisible({ timeout: 2000 });
  }).toPass();
  await app.press('Send');

  // The quoted message and the reply follow each other in the row's text with nothing between
  // them.
  await expect(rows(ines.page).last()).toContainText('Spare ticket?It is yours');
  await bubble(ines.page, 'It is yours').click();
  await expect(rows(page).last().getByRole('img', { name: '1 upvote' })).toBeVisible();
});

test('an open inbox shows each message as it comes, loses a chat that was left, and a badge read elsewhere', async ({
  app,
  page,
  backend,
}) => {
  const chats = backend.world.of(Chats);
  const [mara, theo] = [seeded.users.mara, seeded.users.theo].map((id) => backend.world.accounts.asked(id));
  const { group } = seeded.chats;
  const { chat } = chats.asked(theo, String(group));
  const first = page.getByTestId('inbox').getByRole('button').first();
  await app.start();
  // Taken before theo posts anything, as the text that the badge has to come back to.
  const before = await app.button(/^Messages/).textContent();
  await app.press(/^Messages/);
  chats.post(chat, theo, 'Anyone in?');
  await expect(first).toContainText('theo: Anyone in?');
  chats.post(chat, theo, 'Last call :fire');
  await expect(first).toContainText('theo: Last call');
  await expect(first).not.toContainText(':fire');

  // Marks the chat as read in the backend only, as if mara had opened it on another device; her
  // app still has to find out.
  chats.markSeen(chat, mara);
  // A badge is not asked about more often.
  await page.clock.setSystemTime(Date.now() + 120_000);
  await page.goBack();
  await expect(app.button(/^Messages/)).toHaveText(before ?? '');

  await app.press(/^Messages/);
  await first.click();
  await app.press('Settings');
  await app.press('Leave chat');
  await app.press('Yes');
  await expect(first).not.toContainText('Last call');
});

test('a long conversation scrolls back without a jump, and holds new messages back', async ({
  app,
  page,
  backend,
}) => {
  const channelId = seeded.chats.long;
  await app.start({ path: '/_gallery' });
  await app.openScreen('MessageChannel', { channelId });
  await expect(rows(page)).toHaveCount(40);
  // The live channel may have brought them first: until the first page is there too, no other is asked for.
  await app.settle();
  const list = page.getByTestId('messages');
  // Here scrollTop is 0 at the newest message and negative above it. With a content height of 3000
  // in a window of 600, the distance is 2400 at the bottom, and 0 once scrollTop has reached
  // -2400.
  const distanceToTop = () => list.evaluate((view) => view.scrollHeight - view.clientHeight + view.scrollTop);

  const held: (() => void)[] = [];
  // Each request for older messages is kept as a function that lets it go, so the test decides
  // when a page arrives.
  await page.route(/\/messages\?before=/, (route) => void held.push(() => route.continue()));
  const ways = [
    { scroll: () => list.hover().then(() => page.mouse.wheel(0, -900)), within: 1 },
    // The browser guesses where a finger goes, and takes a little back when it stops.
    { scroll: () => app.drag(list, { y: 380 }), within: 60 },
  ];
  for (const [turn, { scroll, within }] of ways.entries()) {
    await expect(async () => {
      await scroll();
      expect(await distanceToTop()).toBeLessThan(within);
    }).toPass({ intervals: [0] });
    // One request per turn: reaching the top several times while a page is under way must not ask
    // for it again.
    await expect.poll(() => held.length).toBe(turn + 1);
    // Counted from the end, because older rows are added in front. In the first turn nth(-40) is
    // the first of 40 rows, and after loading it is still the same message, now the 41st of 80.
    const oldest = rows(page)
      .nth(-40 * (turn + 1))
      .getByRole('button')
      .last();
    const before = await centreOf(oldest);
    held[turn]();
    await expect(rows(page)).toHaveCount(40 * turn + 80);
    // With 0 digits toBeCloseTo allows less than half a pixel, so the message has to stay where it
    // was while 40 rows are added above it.
    await expect
      .poll(() => oldest.boundingBox().then((box) => box && box.y + box.height / 2))
      .toBeCloseTo(before.y, 0);
  }

  const chats = backend.world.of(Chats);
  const theo = backend.world.accounts.asked(seeded.users.theo);
  // The message must come over the live channel to be counted as new, so it is posted only once
  // the app is listening there.
  await expect.poll(() => backend.world.live.isHeard('MessageChannel', { topic: channelId })).toBe(true);
  chats.post(chats.asked(theo, String(channelId)).chat, theo, 'Still there?');
  await app.press('1 new message');
  await expect(bubble(page, 'Still there?')).toBeInViewport();
});

test('a conversation that does not fill its window goes on loading until it does', async ({ app, page }) => {
  await page.setViewportSize({ width: 390, height: 4000 });
  await app.start({ path: '/_gallery' });
  await app.openScreen('MessageChannel', { channelId: seeded.chats.long });
  const list = page.getByTestId('messages');
  // No scrolling is done here. The difference stays 0 as long as the messages fit into the 4000
  // pixels, so only further pages loaded unasked can lift it.
  await expect.poll(() => list.evaluate((view) => view.scrollHeight - view.clientHeight)).toBeGreaterThan(0);
});
