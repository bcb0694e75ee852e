/*
 * Plays a trivia whose rounds the test itself moves on in the backend, while mara answers the
 * first two in the browser. Her connection is cut after the first answer and restored once the
 * next round has begun; the later rounds are answered directly in the backend.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { Trivias } from '../../backend/trivia/Trivias';
import { test } from '../test';

test.use({ playEveryMs: 0, allowedErrors: /WebSocket/ });

test('a person who is cut off across a round goes on with the next, and wins', async ({
  app,
  page,
  backend: { world, switches },
}) => {
  const postId = seeded.trivias.quick;
  await app.start();
  await app.openScreen('Post', { postId });
  await expect(page.getByText('Halftime Trivia')).toBeVisible();

  const trivias = world.of(Trivias);
  const run = trivias.get(postId);
  const mara = world.accounts.asked(seeded.users.mara);
  const { karma } = mara.user;
  // Takes at least one step, even if the phase is already the wanted one. Asked for 'Answering'
  // during a round, it therefore goes on to the next round.
  const stepTo = (phase: string) => {
    while (trivias.step(postId).phase !== phase);
  };
  const answerInApp = async () => {
    const { text, options, rightKey } = run.question;
    await expect(page.getByText(text)).toBeVisible();
    await expect(page.getByTestId('trivia').getByRole('button', { pressed: true })).toHaveCount(0);
    await app.press(options.find(({ key }) => key === rightKey)?.display ?? '');
    // Rounds count from 1 and the answers from 0.
    await expect.poll(() => run.answersOf(mara)[run.round - 1]).toBe(rightKey);
  };

  stepTo('Answering');
  await answerInApp();
  switches.set({ on: 'LIVE Trivia', cut: true, drop: 'request' });
  stepTo('Answering');
  switches.reset();
  await answerInApp();

  // The other rounds have nothing new for a browser.
  while (run.round < run.questions.length) {
    stepTo('Answering');
    run.answer(mara, run.round, run.question.rightKey);
  }
  stepTo('Finished');
  await expect(page.getByText('You won!')).toBeVisible();
  // 5/5 means that the round begun during the cut counts as well.
  await app.press(`#1 · +${mara.user.karma - karma} karma · 5/5 correct`);
  await expect(page.getByText(run.questions[0].text)).toBeVisible();
});
