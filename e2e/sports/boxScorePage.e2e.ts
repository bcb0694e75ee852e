/*
 * Takes the box score of one player to that of the next, then plays the live match on and saves
 * the shared page as a picture. Subscriptions are read from the backend and GET paths from the
 * page, so a swipe is checked from both ends.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { SocketTypes } from '../../src/constants/SharedConstants';
import { test } from '../test';
import { playerBoxScoreInfosOf } from '../tour/playerBoxScoreInfosOf';

test.use({ playEveryMs: 0 });

test('a person goes through periods, swipes on to the next player, and shares that page', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  const playerBoxScoreInfos = playerBoxScoreInfosOf(world);
  const [first, second] = playerBoxScoreInfos;
  const asked: string[] = [];
  // Listens before the start, so that no early request is missed.
  page.on('request', (request) => request.method() === 'GET' && asked.push(new URL(request.url()).pathname));
  const listened = () =>
    world.live.listeners(SocketTypes.PlayerBoxScore, {}).map(({ query }) => Number(query.playerBoxScoreId));

  await app.start();
  await app.openScreen('PlayerBoxScoreSwitcher', {
    playerBoxScoreId: first.playerBoxScoreId,
    playerBoxScoreInfos,
  });
  const summary = page.getByTestId('sharedPerformance');
  await summary.getByRole('tab', { name: 'Q1' }).click();
  await expect(summary.getByRole('tab', { name: 'Q1' })).toHaveAttribute('aria-selected', 'true');
  await app.settle();

  await app.drag(summary.getByText('Kivo App'), { x: -300 });
  // The whole list must equal the second id: the first player's subscription has to be gone, too.
  await expect.poll(listened).toEqual([second.playerBoxScoreId]);
  await expect(summary).toContainText(second.player?.lastName ?? '');
  expect(asked.filter((path) => path === `/playerboxscores/${second.playerBoxScoreId}`)).toHaveLength(1);

  const match = world.schedule.asked(seeded.liveGame);
  // The condition does the work: it plays on until a step brings a play worth points. The score
  // below is read only after that.
  while (!world.schedule.playOn(match).some(({ points }) => points > 0));
  await expect(summary).toContainText(`${match.game.awayTeamScore}-${match.game.homeTeamScore}`);

  await app.button('Options').first().click();
  await page.getByRole('menuitem', { name: 'Share' }).click();
  // The wait begins before the press, or the event could pass unheard.
  const download = page.waitForEvent('download');
  await app.press('Save');
  expect((await download).suggestedFilename()).toMatch(/\.png$/);
});
