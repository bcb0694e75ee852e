/*
 * Measures how long a typed key takes to reach the screen in three settings: a bare textarea, the
 * comment composer at rest, and the same composer while comments stream in. Each round goes
 * through them in that order, and the bare field comes first in the report, so the ratios are
 * relative to it.
 */
import { execSync } from 'node:child_process';
import { expect, type Page } from '@playwright/test';
import { Comments } from '../backend/comments/Comments';
import { subjectOf } from '../backend/comments/Subject';
import { tellOfComment } from '../backend/comments/tellOfComment';
import type { World } from '../backend/World';
import { test } from '../e2e/test';
import { thread } from '../e2e/tour/thread';
import { type Figures, report } from './support/report';

const Rounds = 3;
const Text = 'what a way to end the quarter, nobody saw that one coming';
const KeyEveryMs = 80;
const PerSecond = 50;

/** Others write until the function that it returns is called. */
function talk(world: World) {
  const subject = subjectOf(thread);
  const people = world.accounts.all.slice(1, 4);
  const start = Date.now();
  let count = 0;
  const timer = setInterval(() => {
    // Catches up with the clock instead of sending one per tick, so late ticks do not lower the
    // rate. A tick at 100 ms finds 5 comments due and sends numbers 0 to 4.
    for (; count < ((Date.now() - start) / 1000) * PerSecond; count++) {
      const wish = {
        text: `That makes it ${count} :fire`,
        groupId: thread.groupId,
        parentCommentId: thread.commentId,
      };
      tellOfComment(world, subject, world.of(Comments).add(subject, people[count % people.length], wish));
    }
  }, 10);
  return () => clearInterval(timer);
}

/** From each key's press, its wait behind other work included, to the end of the frame that draws it. */
async function timeTyping(page: Page): Promise<Figures> {
  const watched = await page.evaluateHandle(() => {
    const delays: number[] = [];
    const watch = ({ timeStamp }: Event) =>
      requestAnimationFrame(() => {
        // A frame callback runs before the painting. The message posted from it arrives as a task
        // of its own afterwards, so the delay takes in the frame's rendering.
        const { port1, port2 } = new MessageChannel();
        port1.onmessage = () => delays.push(performance.now() - timeStamp);
        port2.postMessage(null);
      });
    // Listens in the capture phase, ahead of the field's own handlers, so their work falls within
    // the delay.
    addEventListener('keydown', watch, true);
    return delays;
  });
  await page.keyboard.type(Text, { delay: KeyEveryMs });
  await expect(page.getByRole('textbox')).toHaveValue(Text);
  const delays = (await watched.jsonValue()).sort((one, other) => one - other);
  // The text's 57 keys give 57 sorted delays: 0.5 picks index 28, the middle one, and 0.95 picks
  // index 54, the third longest.
  const at = (share: number) => delays[Math.floor(delays.length * share)];
  return { 'ms median': at(0.5), 'ms at 95%': at(0.95) };
}

test.use({ playEveryMs: 0 });

test('typing under live comments', async ({ app, page, backend }) => {
  execSync('npm run web');
  const [bare, quiet, busy]: Figures[][] = [[], [], []];
  for (let round = 0; round < Rounds; round++) {
    await page.goto('about:blank');
    await page.setContent('<textarea></textarea>');
    await page.getByRole('textbox').click();
    bare.push(await timeTyping(page));

    await app.start();
    await app.openScreen('Comment', thread);
    await page.getByRole('textbox').click();
    await app.settle();
    quiet.push(await timeTyping(page));

    // timeTyping expects the field to hold exactly the text, so what the quiet run typed has to go
    // first.
    await page.getByRole('textbox').clear();
    const stop = talk(backend.world);
    busy.push(await timeTyping(page));
    stop();
    // Proves that the comments did reach the screen; otherwise the busy figures could be those of
    // a quiet thread.
    await expect(page.getByText(/That makes it/).first()).toBeVisible();
  }
  report('From a key press to the screen; a frame lasts 16.7 ms', {
    'a bare field on an empty page': bare,
    'the composer under a thread': quiet,
    [`while ${PerSecond} comments a second arrive`]: busy,
  });
});
