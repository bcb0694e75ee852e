/*
 * Checks that a change still being saved is not overwritten by fresh data from the server. Each
 * save is held on its way, the live connection is cut so that the app fetches its news again, and
 * the state on screen is compared before, during and after. Only then is the held request let go,
 * to be accepted or refused.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { Backend } from '../../backend/startBackend';
import type { App } from '../support/App';
import { changes, closeModal, heldSave, marked, order } from '../support/changes';
import { test } from '../test';

test.use({ playEveryMs: 0, allowedErrors: /WebSocket connection/ });

/** Cuts the live connections, and resolves once the news that they bring as they return show. */
async function comeBack({ page }: App, { switches, world }: Backend, reloads?: RegExp) {
  // Listens before the connections are cut, so the new socket cannot open unnoticed.
  const isBack = new Promise<void>((resolve) =>
    page.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => {
        if (String(payload).includes('"memeEmojiVersion"')) resolve();
      }),
    ),
  );
  // Or they would leave out the favourites, as unchanged.
  world.accounts.asked(seeded.users.mara).user.followingUpdatedAt = new Date().toISOString();
  const isLoaded = reloads && page.waitForResponse((answer) => reloads.test(answer.url()));
  switches.set({ on: 'LIVE *', cut: true, times: 0 });
  await Promise.all([isBack, isLoaded]);
  // Three frames give the app time to draw what has just arrived.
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
    // All changes run one after another in this one test, hence the long limit.
    test.setTimeout(300_000);
    await app.start();
    page.setDefaultTimeout(40_000);
    for (const [name, change] of Object.entries(changes)) {
      const { open, make, state, reloads } = change;
      await open(app);
      await app.settle();
      const before = await state(page);
      // The hold has to be in place before the change is made, or the save would slip through.
      const saving = heldSave(page, change);
      await make(app, page);
      const request = await saving;
      const after = await state(page);
      // Guards the checks below: a change that shows nothing would pass them all.
      expect(after, name).not.toEqual(before);
      await comeBack(app, backend, reloads);
      expect(await state(page), name).toEqual(after);

      const on = `${request.request().method()} *`;
      if (!isAccepted) backend.switches.set({ on, refuse: { statusCode: 403, message: 'Not today' } });
      await request.continue();
      await app.settle();
      backend.switches.reset();
      // A refused change goes back at once, unless it fails quietly. Then it stays on screen until
      // the next news, and the poll below expects the old state.
      expect(await state(page), name).toEqual(isAccepted || change.failsQuietly ? after : before);
      await comeBack(app, backend, reloads);
      await expect.poll(() => state(page), name).toEqual(isAccepted ? after : before);
      await closeModal(page);
    }
  });
}

test('a list that is opened again shows the order that is being saved, and waits for nothing', async ({
  app,
  page,
}) => {
  await app.start();
  await app.openScreen('GroupsManage');
  await app.settle();
  const saving = heldSave(page, { saves: '**/grouppriority' });
  await order.make(app, page);
  const request = await saving;
  const ordered = await order.state(page);
  await app.openScreen('Home');
  await app.openScreen('GroupsManage');
  // The save is still held here, so the new order can come only from what the app itself
  // remembers.
  await expect.poll(() => order.state(page)).toEqual(ordered);
  await request.continue();
  await app.settle();
  expect(await order.state(page)).toEqual(ordered);
});

test('a look that only this device shows outlasts the news', async ({ app, page, backend }) => {
  await app.start({ theme: 'light' });
  await comeBack(app, backend);
  await app.openScreen('Theme');
  await expect(marked(page)).toHaveText('Light');
});
