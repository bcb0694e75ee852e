/*
 * Checks which buttons a cover hides while late content pushes the layout about. A watcher inside
 * the page collects the labels of covered buttons on window.covered, and the tests read that set
 * from outside. The watcher must be in place before the screen opens, since the cover is gone soon
 * after.
 */
import { expect, type Page } from '@playwright/test';
import { passRecordOf } from '../../backend/passes/Pass';
import { Passes } from '../../backend/passes/Passes';
import { seeded } from '../../backend/seeded';
import type { App } from '../support/App';
import { test } from '../test';

test.use({ playEveryMs: 0 });

/** Notes what lies under a cover as it comes: a moment later it has gone. */
const noteCovered = (page: Page) =>
  page.evaluate(() => {
    const covered = new Set<string>();
    Object.assign(window, { covered });
    // Runs whenever elements come or go anywhere in the body, and looks at all buttons and menu
    // items each time.
    new MutationObserver(() => {
      for (const button of document.querySelectorAll('[role=button], [role=menuitem]')) {
        const { x, y, width, height } = button.getBoundingClientRect();
        // Asks what a finger would hit at the button's centre: with x 20 and width 100, that is 70
        // across.
        const front = document.elementFromPoint(x + width / 2, y + height / 2);
        if (front?.matches('[data-testid=settling]')) covered.add(button.textContent ?? '');
      }
    }).observe(document.body, { childList: true, subtree: true });
  });
const coveredOf = (page: Page) =>
  page.evaluate(() => [...(window as unknown as { covered: Set<string> }).covered].join());

const places: [string, { open(app: App, pass: object): Promise<unknown>; moves: RegExp; stays: RegExp }][] = [
  [
    'the rows of a drawer under packs',
    {
      open: (app, pass) => app.openModal('UserPassControl', { pass } as never),
      moves: /Anders Rosewood/,
      stays: /Leaderboard|Share/,
    },
  ],
  [
    'the own profile above its checklists',
    { open: (app) => app.openScreen('Profile'), moves: /Ranked Days/, stays: /Edit/ },
  ],
];

for (const [what, { open, moves, stays }] of places) {
  test(`what loads late keeps no finger off ${what}`, async ({ app, page, backend }) => {
    await app.start();
    await app.skipIntro('karma2');
    await noteCovered(page);
    await open(app, passRecordOf(backend.world.of(Passes).asked(seeded.passes.withBooster), undefined));
    // The rows that move must turn up first. Without this, an empty set would pass the check below
    // even if no cover ever came.
    await expect.poll(() => coveredOf(page)).toMatch(moves);
    await app.settle();
    expect(await coveredOf(page)).not.toMatch(stays);
  });
}
