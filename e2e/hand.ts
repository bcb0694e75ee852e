import type { Locator } from '@playwright/test';

export type Pointer = 'mouse' | 'finger';

const Steps = 10;
const Types = {
  mouse: { down: 'mousePressed', move: 'mouseMoved', up: 'mouseReleased' },
  finger: { down: 'touchStart', move: 'touchMove', up: 'touchEnd' },
} as const;

/** Input around the middle of `target` that carries its own times: as quick on a busy machine as on an idle one. */
async function reach(target: Locator, pointer: Pointer) {
  await target.hover();
  const box = await target.boundingBox();
  if (!box) throw new Error(`${target} has no place`);
  const session = await target.page().context().newCDPSession(target.page());
  const start = Date.now();
  return (step: 'down' | 'move' | 'up', ms: number, { x = 0, y = 0, clickCount = 1 } = {}) => {
    const point = { x: box.x + box.width / 2 + x, y: box.y + box.height / 2 + y };
    const timestamp = (start + ms) / 1000;
    if (pointer === 'finger') {
      const touchPoints = step === 'up' ? [] : [point];
      return session.send('Input.dispatchTouchEvent', { type: Types.finger[step], touchPoints, timestamp });
    }
    const mouse = { type: Types.mouse[step], button: 'left', buttons: step === 'up' ? 0 : 1 } as const;
    return session.send('Input.dispatchMouseEvent', { ...mouse, ...point, clickCount, timestamp });
  };
}

/** Drags from the middle of `target`. A fling lets go in full motion, any other drag after a pause. */
export async function drag(target: Locator, { x = 0, y = 0, by = 'mouse' as Pointer, isFling = false }) {
  const send = await reach(target, by);
  await send('down', 0);
  for (let step = 1; step <= Steps; step++) {
    await send('move', step * 16, { x: (x * step) / Steps, y: (y * step) / Steps });
  }
  await send('up', Steps * 16 + (isFling ? 8 : 200), { x, y });
}

/** Two clicks on one place; `between` waits for what the first one brings there. */
export async function doubleClick(target: Locator, between?: () => Promise<unknown>) {
  const send = await reach(target, 'mouse');
  await send('down', 0);
  await send('up', 40);
  await between?.();
  await send('down', 120, { clickCount: 2 });
  await send('up', 160, { clickCount: 2 });
}
