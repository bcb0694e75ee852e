/*
 * Checks that a season picked on a player's page also changes the team page opened before it, and
 * that sharing a team gives a picture where there is a stats card. The share test is made from a
 * table, once with a card and once without.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

const { sport, teamId, playerId } = seeded;

test("a season picked on a player's page holds for the team beneath", async ({ app, page, backend }) => {
  // The first year is the one the pages show at the start, the second is the one picked below.
  const [current, last] = backend.world.schedule.archive.years;
  await app.start();
  await app.openScreen('Team', { sport, teamId });
  await expect(page.getByText(`${current} Season`)).toBeVisible();
  await app.openScreen('Player', { sport, playerId });
  await expect(page.getByRole('heading', { name: 'Player' })).toBeVisible();
  await app.settle();

  // Waits from before the pick, because the team's request may go out while the player's page
  // still covers it.
  const teamRecord = page.waitForRequest(`**/teams/${teamId}/sport/${sport}?season=${last}`);
  await app.press(String(current));
  await page.getByRole('dialog').getByText(String(last)).click();
  await app.press('Done');
  await teamRecord;
  await expect(page.getByText('Postseason', { exact: true })).toBeVisible();
  await app.press('Back');
  await expect(page.getByText(`${last} Season`)).toHaveCount(1);
  await expect(app.button('Calendar')).toBeVisible();
});

// One number serves both checks: 1 card on the page means 1 image in the dialog, and 0 means 0.
for (const [what, teamSport, pictures] of [
  ['its stats card as a picture', sport, 1],
  ['its link where it has no card', seeded.tournament.sport, 0],
] as const) {
  test(`a team's page shares ${what}`, async ({ app, page, backend }) => {
    const [team] = backend.world.directory.teamsOf(teamSport);
    await app.start();
    await app.openScreen('Team', { sport: teamSport, teamId: team.id });
    await expect(page.getByRole('tab', { name: 'Plays' })).toBeVisible();
    await expect(page.getByTestId('season-stats')).toHaveCount(pictures);
    await app.press('Share');
    await expect(page.getByRole('dialog')).toBeVisible();
    // Only images with their data at hand count; those with an ordinary address are left out.
    await expect(page.getByRole('dialog').locator('img[src^="data:"], img[src^="blob:"]')).toHaveCount(
      pictures,
    );
  });
}
