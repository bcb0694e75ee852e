/*
 * Watches an NBA game take in live plays, and what stays behind when games are left. The first
 * test pushes 200 plays into a feed of 500 to time the way to the screen, then 20 more to count
 * which components are drawn again. The second opens and leaves many games and compares models,
 * connections and timers before and after. Both rely on watchPage, which is put into the page
 * before it loads and gives the page scripts their hooks under the name watched.
 */
import { execSync } from 'node:child_process';
import { expect, type Page } from '@playwright/test';
import { range } from 'es-toolkit';
import { seeded } from '../backend/seeded';
import type { World } from '../backend/World';
import { test } from '../e2e/test';
import { report } from './support/report';
import { watchPage } from './support/watchPage';
import { workClock } from './support/workClock';

const FrameMs = 1000 / 60;
const game = seeded.games.NBA.started;

test.use({ playEveryMs: 0 });
test.beforeAll(() => void execSync('npm run web'));
test.beforeEach(({ page }) => page.addInitScript(watchPage));

/** Gives the game a past of 500 rows, and answers with the way to push one new play. */
function longGame({ schedule }: World) {
  const match = schedule.asked(game);
  const { plays } = schedule.asked(seeded.finalGame);
  // Repeats the plays of a finished game until there are 500. With 120 of them, index 120 takes
  // the first once more, but under the id 121, so that ids stay unique.
  const past = range(500).map((index) => {
    const play = plays[index % plays.length];
    return { ...play, id: index + 1, gameId: game.gameId, visibleInGameFeed: true };
  });
  // The past goes in front, so the match's own plays stay at the end of the array.
  match.plays.unshift(...past);
  return () => void schedule.playOn(match);
}

/** Starts to wait for a push. The figures follow when it has been painted: null if it brought no new row. */
const timeNextPush = (page: Page) =>
  page.evaluateHandle(() => ({
    figures: new Promise<{ row: number; paint: number } | null>((resolve) => {
      const feed = document.querySelector('[role=tabpanel]') as Element;
      // Rows are told apart by their elements, so these have to be collected before the push.
      const known = new Set(feed.querySelectorAll('[data-testid=play]'));
      watched.onMessage = (text) => {
        if (!text.includes('"Updated"')) return;
        const start = performance.now();
        // After a second without a new row the wait ends with null, so that a push which shows
        // nothing cannot hang the test. The timer may name end before its declaration, since it
        // fires only after this callback has run through.
        const giveUp = setTimeout(() => end(null), 1000);
        const end: typeof resolve = (figures) => {
          rows.disconnect();
          resolve(figures);
        };
        const rows = new MutationObserver(() => {
          // Changes inside rows that were there before also wake the observer, and are passed over
          // until an unknown row appears.
          if ([...feed.querySelectorAll('[data-testid=play]')].every((row) => known.has(row))) return;
          // The first new row settles it. The timer is stopped here as well, or it could still
          // answer null while the frame is being painted.
          rows.disconnect();
          clearTimeout(giveUp);
          const row = performance.now() - start;
          // The first task after the frame: a timer would also wait for those of the app.
          const painted = () => end({ row, paint: performance.now() - start });
          // A frame callback runs before its frame is painted, so the time is taken in a task
          // posted from there.
          requestAnimationFrame(() => scheduler.postTask(painted, { priority: 'user-blocking' }));
        });
        rows.observe(feed, { childList: true, subtree: true });
      };
    }),
  }));

/**
 * Takes the nearest rank: of 200 values, the median is the 100th and 99% is the 198th, at index
 * 197. A single value answers for every share.
 */
const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(share * values.length) - 1];

test('from a push to its row, in a feed of 500', async ({ app, page, backend }) => {
  // The long past has to be in the world before the app asks for the game.
  const push = longGame(backend.world);
  await app.start();
  await app.openScreen('Game', game);
  // Home, which it opens over, may show plays too.
  const feed = page.getByRole('tabpanel');
  await expect(feed.getByTestId('play').filter({ visible: true }).first()).toBeVisible();
  await app.settle();

  const workedMs = await workClock(page);

  const times: { row: number; paint: number; work: number }[] = [];
  while (times.length < 200) {
    // The handle holds an object around the promise. A bare promise would be awaited right here,
    // before the push that settles it.
    const timing = await timeNextPush(page);
    const before = await workedMs();
    push();
    const figures = await timing.evaluate(({ figures }) => figures);
    // Pushes that brought no row are left out, and the loop goes on until it has 200 that did. The
    // work covers all the thread did since the clock was read before the push, not just the
    // drawing of the row.
    if (figures) times.push({ ...figures, work: (await workedMs()) - before });
    await page.waitForTimeout(100);
  }
  const spread = (values: number[]) => [
    { 'ms median': percentile(values, 0.5), 'ms at 99%': percentile(values, 0.99) },
  ];
  report('From a push reaching the page to its row, 200 plays in a feed of 500', {
    'one frame': spread([FrameMs]),
    'until the row is in the page': spread(times.map(({ row }) => row)),
    'until the next frame has been painted': spread(times.map(({ paint }) => paint)),
    'all work of the thread until then': spread(times.map(({ work }) => work)),
  });

  // The counts live in the page, where onRedraw goes on adding to them, and are read through the
  // handle after the pushes.
  const counted = await page.evaluateHandle(() => {
    const counts = {
      header: 0,
      'two top cards': 0,
      'other cards': 0,
      "the list's frame": 0,
      'around the tabs': 0,
      'other screens': 0,
    };
    // The screen is the element two levels above the game header.
    const screen = document.querySelector('div:has(> div > [data-testid=game-header])') as Element;
    const placeOf = (element: Element) => {
      if (element.closest('[data-testid=game-header]')) return 'header';
      const card = element.closest('[data-testid=play]');
      // What contains the screen is not part of another one: without a card or a tab panel it
      // counts as around the tabs.
      if (!screen.contains(element) && !element.contains(screen)) return 'other screens';
      if (!card) return element.closest('[role=tabpanel]') ? "the list's frame" : 'around the tabs';
      // The new card, and the one that was newest and folds up.
      const cards = [...screen.querySelectorAll('[data-testid=play]')];
      return cards.indexOf(card) < 2 ? 'two top cards' : 'other cards';
    };
    watched.onRedraw = (element) => element && counts[placeOf(element)]++;
    return counts;
  });
  // The sums are divided by these 20 pushes, so 40 redraws in one place read as 2 for each.
  for (const _ of range(20)) {
    push();
    await page.waitForTimeout(200);
  }
  const counts = Object.entries(await counted.jsonValue());
  report(
    'Components drawn again for a push',
    Object.fromEntries(counts.map(([place, count]) => [place, [{ each: count / 20 }]])),
  );
});

test('what is left of 50 games', async ({ app, page, backend }) => {
  const session = await page.context().newCDPSession(page);
  const games = Object.values(seeded.games).map(({ live }) => live);

  async function visit(count: number) {
    for (const index of range(count)) {
      const key = games[index % games.length];
      // Every fifth visit replays six plays, which makes 10 of 50.
      await app.openScreen('Game', { ...key, replayNumPlays: index % 5 === 4 ? 6 : undefined });
      await page.getByRole('tab', { name: /^(Game|Fight)$/ }).click();
      backend.world.schedule.playOn(backend.world.schedule.asked(seeded.liveGame));
      await app.settle();
      await app.press('Back');
      // Waits until the game has left the page, so that the next visit does not open over it.
      await expect(page.getByTestId('game-header')).toHaveCount(0);
    }
    await page.waitForTimeout(1500);
    // Without a forced collection the heap would also count what is merely waiting to be thrown
    // away.
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    const { nodes } = await session.send('Memory.getDOMCounters');
    const left = await page.evaluate(() => ({
      models: kivo.heldModels(),
      connections: watched.sockets.size,
      timers: watched.timers.size,
    }));
    return { ...left, nodes, MB: usedSize / 1e6 };
  }

  await app.start();
  await page.evaluate(() => kivo.skipMotion());
  await app.settle();
  const modelsOfHome = await page.evaluate(() => kivo.heldModels());
  // Once through all of them first: games stay in their store, and code is loaded once.
  const before = await visit(games.length);
  const after = await visit(50);
  report(`Left on Home, which began with ${modelsOfHome} models of its own`, {
    before: [before],
    'after 50 games more': [after],
  });
  // Home takes in the few new plays that are among the day's best. One game left over would be dozens.
  expect(after.models).toBeLessThan(modelsOfHome + 8);
  // Connections must match exactly, while timers may also have become fewer.
  expect(after.connections).toBe(before.connections);
  expect(after.timers).toBeLessThanOrEqual(before.timers);
});
