/*
 * Plays one trivia with two people in separate browser contexts, where the test moves the phases
 * on by hand and reads the right answers from the backend's own run. Theo loses his connection
 * across a round, comes back, answers wrongly and is out, while Mara answers all the questions and
 * wins.
 */
import { expect } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { Trivias } from '../backend/trivia/Trivias';
import { App } from './support/App';
import { test } from './test';

test.use({ playEveryMs: 0, allowedErrors: /WebSocket|status of 400/ });

test('two people play a trivia to its end, one of them cut off across a round', async ({
  app: mara,
  browser,
  backend,
  baseURL,
  viewport,
}) => {
  test.slow();
  const other = await browser.newContext({ baseURL, viewport });
  const theo = new App(await other.newPage(), backend, 'android');
  const postId = seeded.trivias.quick;
  const trivias = backend.world.of(Trivias);
  for (const [user, app] of Object.entries({ mara, theo })) {
    await app.start({ user });
    await app.openScreen('Post', { postId });
    await expect(app.page.getByText('Halftime Trivia')).toBeVisible();
  }
  const run = trivias.get(postId);
  const { user } = backend.world.accounts.asked(seeded.users.mara);
  // A number copied before the game, so that the difference at the end is what the win has paid.
  const karma = user.karma;
  const stepTo = (phase: string) => {
    // Steps at least once before it looks: called while the phase is already `Answering`, it goes
    // on to the next round's.
    while (trivias.step(postId).phase !== phase);
  };
  const option = (app: App, isRight = true) => {
    const { options, rightKey } = run.question;
    // Reads the run's current question at each call. With `isRight` false it finds the first
    // option that is not the right one.
    return app.button(options.find(({ key }) => (key === rightKey) === isRight)?.display ?? '');
  };
  const answer = async (app: App, isRight = true) => {
    await expect(app.page.getByText(run.question.text)).toBeVisible();
    // The wait is set up before the click, or a quick answer could slip by unseen.
    await Promise.all([app.page.waitForResponse(/trivia\/answer/), option(app, isRight).click()]);
  };

  stepTo('Answering');
  await Promise.all([answer(mara), answer(theo)]);
  const [deviceId] = backend.world.accounts.devicesOf(seeded.users.theo);
  backend.switches.set({ on: 'LIVE Trivia', deviceId, cut: true, drop: 'request' });
  stepTo('Results');
  await expect(mara.page.getByText(`${run.remainingAfter(1)} remaining`)).toBeVisible();
  stepTo('Answering');
  backend.switches.reset();
  await expect(theo.page.getByText(run.question.text)).toBeVisible({ timeout: 30_000 });
  await expect(theo.page.getByTestId('trivia').getByRole('button', { pressed: true })).toHaveCount(0);
  await Promise.all([answer(mara), answer(theo, false)]);

  stepTo('Answering');
  // He is out since the last round, so even the right option must stay unpressed.
  await answer(theo);
  await expect(theo.page.getByText(/^You are out of this one/)).toBeVisible();
  await expect(option(theo)).toHaveAttribute('aria-pressed', 'false');
  await answer(mara);
  while (run.round < run.questions.length) {
    stepTo('Answering');
    await answer(mara);
  }

  stepTo('Finished');
  await expect(mara.page.getByText('You won!')).toBeVisible();
  await expect(mara.button(`#1 · +${user.karma - karma} karma · 5/5 correct`)).toBeVisible();
  await expect(theo.page.getByText('Better luck next time')).toBeVisible();
  // One of five: the first round counts, the second was wrong, and the third came after he was
  // out.
  await theo.press(/1\/5 correct$/);
  await expect(theo.page.getByText(run.questions[0].text)).toBeVisible();
  await expect(theo.page.getByRole('button', { name: /[a-z]|\d \d/i, pressed: true })).toHaveCount(2);
  await other.close();
});
