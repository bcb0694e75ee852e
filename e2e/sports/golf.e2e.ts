/*
 * Tests a golf tournament's tracker: a golfer found by search must be brought into view, and a
 * large field must scroll both ways without being drawn again. The scroll test is made for three
 * editions, by finger or mouse. It reads the scroll position before and after a drag while an
 * observer in the page notes which elements change.
 */
import { expect, type Page } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

const offsetOf = (page: Page) =>
  page.getByTestId('tracker').evaluate(({ scrollLeft: x, scrollTop: y }) => ({ x, y }));

test('a golfer is searched for and shown in the tracker, before and after it was first opened', async ({
  app,
  page,
}) => {
  await app.start();
  await app.openScreen('Game', seeded.tournament);
  // The first round meets a tracker that was not opened yet, the second one that was. The second
  // query also spans a space, from the end of one word into the next.
  for (const [query, name] of [
    ['ashd', 'Ashdown'],
    ['yer nas', 'Nash'],
  ]) {
    await page.getByRole('tab', { name: 'Scores' }).click();
    await page.getByPlaceholder('Search').fill(query);
    await app.press(new RegExp(`^Options for .*${name}`));
    await page.getByText('View in tracker').click();
    await expect(app.button(`Remove ${name}`)).toBeInViewport();
    await expect(page.getByTestId('tracker').getByRole('button', { name })).toBeInViewport({ ratio: 1 });
  }

  await page.getByRole('tab', { name: 'Scores' }).click();
  await page.getByPlaceholder('Search').click();
  await app.press('Cancel');
  await expect(page.getByPlaceholder('Search')).toHaveValue('');
  await expect(app.button('Cancel')).toBeHidden();
});

for (const [edition, pointer] of [
  ['ios', 'finger'],
  ['android', 'finger'],
  ['web', 'mouse'],
] as const) {
  test.describe(edition, () => {
    test.use({ edition });

    test('a field of 150 scrolls both ways, and nothing changes but where the axes stand', async ({
      app,
      page,
    }) => {
      await app.start({ path: '/_gallery/tracker' });
      const tracker = page.getByTestId('tracker');
      // The distance left to the right end: a content width of 1000, a view of 390 and an offset
      // of 594 give 16.
      const toEnd = () => tracker.evaluate((view) => view.scrollWidth - view.clientWidth - view.scrollLeft);
      // Where the scroll to the leader ends.
      await expect.poll(toEnd).toBe(16);

      const before = await offsetOf(page);
      // A handle keeps the set alive in the page, so the observer goes on filling it during the
      // drag and it can be read afterwards.
      const changed = await page.evaluateHandle(() => {
        const ids = new Set<string | undefined>();
        // Notes the test id of each element whose children, style or path data change. One without
        // an id adds undefined, which fails the comparison below as well.
        new MutationObserver((changes) => {
          for (const { target } of changes) ids.add((target as HTMLElement).dataset.testid);
        }).observe(document.body, {
          subtree: true,
          childList: true,
          attributeFilter: ['style', 'd'],
        });
        return ids;
      });
      await app.drag({ x: 30, y: 400 }, { x: 150, y: -150 }, { with: pointer });
      // Less than the whole way: a drag begins some points after the finger has moved.
      const after = await offsetOf(page);
      // Dragging right lowers the horizontal offset, and dragging up raises the vertical one.
      expect(after.x).toBeLessThan(before.x - 80);
      expect(after.y).toBeGreaterThan(before.y + 80);
      // Sorted, because a set keeps the order in which the changes came.
      expect(await changed.evaluate((ids) => [...ids].sort())).toEqual(['tracker-holes', 'tracker-scores']);

      await page.getByRole('tab', { name: 'All' }).click();
      await expect(tracker.getByRole('button')).toHaveCount(0);
    });
  });
}
