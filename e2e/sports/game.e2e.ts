/*
 * Plays a live game on from the test and checks that the page catches up after a cut connection, a
 * time in the background and a slow feed, and in the list beneath the game. The score helper moves
 * the backend's match first and returns the result, so the page is always compared with a score it
 * has yet to show or has just received.
 */
import { expect, type Route } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { Backend } from '../../backend/startBackend';
import { setVisible } from '../support/setVisible';
import { test } from '../test';

// The first test cuts the connection on purpose, so complaints about it are expected.
test.use({ playEveryMs: 0, allowedErrors: /WebSocket connection/ });

/** Plays on until the score has changed so often. Gives the home team's. */
function score({ world: { schedule } }: Backend, times: number) {
  const match = schedule.asked(seeded.liveGame);
  // Only a change of the home team's score counts. With one change asked for, a step from 98 to 98
  // goes on, and one from 98 to 100 ends the loop.
  for (let left = times; left > 0; ) {
    const before = match.game.homeTeamScore;
    schedule.playOn(match);
    if (match.game.homeTeamScore !== before) left--;
  }
  return String(match.game.homeTeamScore);
}

test('a live game is followed through a cut connection, the background and a slow change of view', async ({
  app,
  page,
  backend,
}) => {
  const header = page.getByTestId('game-header');
  await app.start();
  await app.openScreen('Game', seeded.liveGame);
  await expect(page.getByTestId('play').filter({ visible: true }).first()).toBeVisible();
  await expect(header).toContainText(score(backend, 1));

  const heldModels = () => page.evaluate(() => kivo.heldModels());
  const { plays } = backend.world.schedule.asked(seeded.liveGame);
  // What the app holds besides plays is the fixed part. If 340 models are held with 300 plays, it
  // is 40, and with 320 plays at least 360 must be held.
  const otherModels = (await heldModels()) - plays.length;
  const expectAllPlays = () => expect.poll(heldModels).toBeGreaterThanOrEqual(otherModels + plays.length);

  // More is missed than a connection gets that names no play.
  const down = backend.switches.set({
    on: 'LIVE Game',
    cut: true,
    refuse: { statusCode: 503, message: 'Down' },
  });
  const afterCut = score(backend, 5);
  // Ends the outage only after the five changes, so the page has to make up for what it missed.
  backend.switches.reset(down);
  await expect(header).toContainText(afterCut);
  await expectAllPlays();

  await setVisible(page, false);
  const afterRest = score(backend, 5);
  await setVisible(page, true);
  await expect(header).toContainText(afterRest);
  await expectAllPlays();

  // The promise gives the route without continuing it, so the feed stays unanswered. Meanwhile the
  // header must still follow the score, until the request is let go.
  const asked = new Promise<Route>((resolve) => page.route('**/feed?*', resolve));
  await page.getByRole('tab', { name: 'Feed' }).click();
  await page.getByRole('menu').getByText('Top plays').click();
  const request = await asked;
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(header).toContainText(score(backend, 1));
  await request.continue();
  await expect(page.getByRole('tab', { name: 'Top' })).toBeVisible();
  await expect(page.getByTestId('play').filter({ visible: true }).first()).toBeVisible();
});

test('the list under a game rests, and shows the present score as soon as a finger uncovers it', async ({
  app,
  page,
  backend,
}) => {
  await app.start();
  await app.openScreen('Game', seeded.liveGame);
  const home = page.getByTestId('home');
  await expect(home).toBeHidden();

  const header = page.getByTestId('game-header');
  // The score changes three times while the list is covered, so an old one there would not match.
  const latest = score(backend, 3);
  await expect(header).toContainText(latest);
  await app.drag(
    header,
    { x: 100 },
    {
      // These checks have to run in the middle of the drag, while the list is uncovered.
      whileHeld: async () => {
        await expect(home).toBeVisible();
        await expect(home.getByText(latest, { exact: true }).first()).toBeVisible();
      },
    },
  );
});
