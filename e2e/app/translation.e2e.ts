/*
 * Runs the app under a script that alters the page as a browser's translation does, and checks
 * that changing texts still get through. Home, a live game and a poll are visited in turn, while
 * the test moves the games on in the backend.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { gameOnHome } from '../support/gameOnHome';
import { signIn } from '../support/signIn';
import { translatePage } from '../support/translatePage';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a page that the browser translates goes on: Home, a live game, and a poll that closes in view', async ({
  app,
  page,
  backend,
}) => {
  const { schedule } = backend.world;
  // Must be added before the page is opened, as it runs ahead of the page's own scripts on each
  // load.
  await page.addInitScript(translatePage);
  await page.goto('/');
  await signIn(page, 'mara');

  await page.getByRole('tab', { name: /^NBA/ }).click();
  await gameOnHome(page, backend, seeded.liveGame).click();
  const header = page.getByTestId('game-header');
  const match = schedule.asked(seeded.liveGame);
  const before = match.game.homeTeamScore;
  await expect(header).toContainText(String(before));
  // Not every play changes the home team's score, so it plays on until one does.
  while (match.game.homeTeamScore === before) schedule.playOn(match);
  await expect(header).toContainText(String(match.game.homeTeamScore));

  const asked = schedule.asked(seeded.scheduledGame);
  const poll = page.getByTestId('poll');
  await app.openScreen('Post', { postId: seeded.polls.spread });
  await expect(poll).toContainText(/Closes/);
  // The game ends while the poll still shows as open; the press that follows has to find it
  // closed.
  schedule.end(asked);
  await poll.getByRole('button', { name: asked.home.team.shortName }).click();
  await expect(poll).toContainText('Closed');
});
