/*
 * Bets on polls as a person does, where the first click on a side picks it and a click on the
 * picked side opens the wager. One test carries a bet through clearing, changing sides and the end
 * of the game; the other switches accounts while a wager is open.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a person bets on a poll, clears it, bets on the other side and is paid at the end', async ({
  app,
  page,
  backend,
}) => {
  const { accounts, schedule } = backend.world;
  const match = schedule.asked(seeded.scheduledGame);
  const { user } = accounts.asked(seeded.users.mara);
  // Copied as a number, since the backend goes on changing the user object, which is read again
  // after the game.
  const karma = user.karma;
  const [away, home] = [match.away, match.home].map(({ team }) =>
    page.getByTestId('poll').getByRole('button', { name: team.shortName }),
  );
  // Expects the option to be picked already. The wait for the PUT begins together with the press,
  // as a quick reply could be missed by a wait that began later.
  const bet = async (option: typeof home, answer: string) => {
    await option.click();
    await expect(page.getByText(/^Bet your karma on/)).toBeVisible();
    await Promise.all([
      page.waitForResponse((reply) => reply.request().method() === 'PUT'),
      app.press(answer),
    ]);
    await app.settle();
  };
  await app.start();
  await app.openScreen('Post', { postId: seeded.polls.spread });

  const tip = page.getByText('Kivo Tip');
  await away.click();
  await expect(away).toContainText('50');
  await expect(tip).toBeVisible();
  await bet(away, 'Clear');
  await expect(tip).toHaveCount(0);
  await expect(away).toHaveAttribute('aria-pressed', 'false');
  await home.click();
  await expect(home).toHaveAttribute('aria-pressed', 'true');
  await bet(home, 'Submit');

  schedule.end(match);
  await app.start();
  await app.openScreen('Post', { postId: seeded.polls.spread });
  // The game's result isn't fixed, so the karma tells which word to expect: 950 after 1000 means a
  // loss, 1045 a win.
  await expect(page.getByText(user.karma < karma ? 'Loss' : 'Win', { exact: true })).toBeVisible();
  await home.click({ force: true });
  await expect(page.getByText('Poll results')).toBeVisible();
});

test("another account does not inherit an open wager, or the former account's pick", async ({
  app,
  page,
}) => {
  const option = page.getByTestId('poll').locator('[aria-pressed]').first();
  await app.start();
  await app.openScreen('Post', { postId: seeded.polls.winner });
  await option.click();
  await expect(option).toHaveAttribute('aria-pressed', 'true');
  await option.click();
  await expect(app.button('Submit')).toBeVisible();

  await app.signIn('theo');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(option).toHaveAttribute('aria-pressed', 'false');
});
