import type { Locator } from '@playwright/test';

/** Two clicks on one place that name their times, so that `between` may wait for what the first one brings there. */
export async function doubleClick(target: Locator, between?: () => Promise<unknown>) {
  await target.hover();
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} has no place`);
  const session = await target.page().context().newCDPSession(target.page());
  const place = { x: box.x + box.width / 2, y: box.y + box.height / 2, button: 'left' } as const;
  const start = Date.now();
  for (const clickCount of [1, 2]) {
    const timestamp = (start + clickCount * 120) / 1000;
    for (const type of ['mousePressed', 'mouseReleased'] as const) {
      await session.send('Input.dispatchMouseEvent', { ...place, type, clickCount, timestamp });
    }
    if (clickCount === 1) await between?.();
  }
  await session.detach();
}
