/*
 * Enters a contest with a drafted lineup and a wager, and fills in a bracket. Both lineup tests
 * share the helper that drafts five players and stakes 20 Zib, then disturb the submission: one
 * holds the request back while the user cancels, the other loses the reply. The bracket test goes
 * round by round and then changes an early pick.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { App } from '../support/App';
import { test } from '../test';

test.use({ playEveryMs: 0 });

/**
 * Ends on the page with the Submit button, with five players drafted and the wager chosen but
 * nothing sent.
 */
async function draftWithWager(app: App) {
  const { page } = app;
  await app.start();
  await app.openScreen('Post', { postId: seeded.contestPosts.daily });
  await app.press('Draft');
  for (const row of [0, 1, 2, 3, 4]) {
    await page.getByRole('checkbox').nth(row).click();
    // Waiting for the count after each click keeps the next click from landing on a list that is
    // still changing.
    await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(row + 1);
  }
  await app.press('Top half');
  await app.press('Enter');
}

test('a lineup is drafted with a wager, which a late cancel does not hide, and scores live', async ({
  app,
  page,
  backend,
}) => {
  const { accounts, schedule } = backend.world;
  const { user } = accounts.asked(seeded.users.mara);
  const balance = user.virtualCurrencyBalance;
  await draftWithWager(app);
  // A trial click waits until the button could be pressed but does not press it, so the draft is
  // complete and unsent when Back is tried.
  await app.button('Submit').click({ trial: true });
  await page.goBack();
  await expect(page.getByText('Cancel contests')).toBeVisible();
  await app.press('No');

  // Takes on the promise's resolve function, so that the test can decide when the held request
  // goes on.
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  // The request stays in the browser until answer() is called. Cancel is therefore pressed while
  // the submission is under way, and the entry must still appear afterwards.
  await page.route('**/lineup', (route) => isAnswered.then(() => route.continue()));
  await app.press('Submit');
  await app.press('Cancel');
  answer();
  await expect(app.button(/Top half.*20 Zib/)).toBeVisible();
  await expect(app.button('Update')).toBeVisible();
  // The wager is taken once: a balance of 500 would be 480 now.
  expect(user.virtualCurrencyBalance).toBe(balance - 20);

  const match = schedule.asked(seeded.scheduledGame);
  schedule.playOn(match);
  await expect(page.getByText('In Progress', { exact: true }).last()).toBeVisible();
  schedule.end(match);
  await app.press('View results');
  await expect(page.getByText('Leaderboard', { exact: true })).toBeVisible();
});

test('a draft whose answer is lost shows as entered, and is not told as given up', async ({
  app,
  backend,
}) => {
  await draftWithWager(app);
  // The server carries out the request but its reply gets lost, so the app has to find out by
  // itself that the lineup was entered.
  backend.switches.set({ on: 'PUT *', drop: 'reply' });
  await app.press('Submit');
  await expect(app.button('Update')).toBeVisible();
  await app.press('Cancel');
  await expect(app.button(/Top half.*20 Zib/)).toBeVisible();
});

test('a bracket is filled, and filled again after an early pick is changed', async ({ app, page }) => {
  // One of the two sides of a matchup, 0 for the first and 1 for the second.
  const slot = (matchup: number, side = 0) =>
    page.getByTestId(`matchup-${matchup}`).getByRole('radio').nth(side);
  // Picks the same side in each given matchup, confirms that it is checked, and then presses the
  // button that leads on.
  async function pick(matchups: number[], then: string, side = 0) {
    for (const matchup of matchups) {
      await slot(matchup, side).click();
      await expect(slot(matchup, side)).toBeChecked();
    }
    await app.press(then);
  }
  await app.start();
  await app.openScreen('Post', { postId: seeded.brackets.open });
  await app.press(/Fill your bracket/);
  // Four matchups feed two, and those feed the last, so the rounds have to be filled in this
  // order.
  await pick([1, 2, 3, 4], 'Next');
  await pick([5, 6], 'Next');
  await pick([7], 'Save Selections');
  await expect(page.getByText('Bracket saved')).toBeVisible();

  await app.press(/Playoffs/);
  // Taking the other side of matchup 1 removes the team that had been picked in matchup 5. That
  // pick must be cleared, and the round cannot be left until it is made again.
  await pick([1], 'Next', 1);
  await expect(slot(5)).not.toBeChecked();
  await expect(app.button('Next')).toBeDisabled();
});
