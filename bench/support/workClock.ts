import type { Page } from '@playwright/test';

/** Tells how long the page's thread has worked. Other programs on the machine do not lengthen that by their turns. */
export async function workClock(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
  };
}
