/*
 * Opens the standings for one team and checks that its row and the tab of its sport are both fully
 * in view, as a ratio of 1 demands.
 */
import { expect } from '@playwright/test';
import { Seasons } from '../../backend/seasons/Seasons';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0, viewport: { width: 390, height: 600 } });

test('standings that are opened for a team bring it and its sport into view', async ({
  app,
  page,
  backend,
}) => {
  const { sport } = seeded.games.Soccer.live;
  // Index 8 is the ninth row, so the team is not at the top.
  const { team } = backend.world.of(Seasons).table({ sport })[8];
  await app.start();
  await app.openScreen('Standings', { sport, teamId: team.id });
  await expect(page.getByRole('link', { name: team.name }).first()).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('tab', { name: 'FC', selected: true }).last()).toBeInViewport({ ratio: 1 });
});
