import type { Locator, Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

interface DragOptions {
  with?: 'finger' | 'mouse';
  /** Lets go in full motion. Otherwise the pointer comes to rest first, and only the distance counts. */
  flick?: boolean;
  /** Runs at the end of the way, before the pointer lets go. */
  whileHeld?: () => Promise<unknown>;
}

const Steps = 8;
const RestingSteps = 6;
const StepMs = 16;
const RestMs = 400;

const eventTypes = {
  finger: { down: 'touchStart', move: 'touchMove', up: 'touchEnd' },
  mouse: { down: 'mousePressed', move: 'mouseMoved', up: 'mouseReleased' },
} as const;

/** Once it stands still and nothing covers it. */
export async function centreOf(target: Locator): Promise<Point> {
  await target.hover({ trial: true });
  return target.evaluate((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return { x: x + width / 2, y: y + height / 2 };
  });
}

/**
 * Drags through the browser's own input, so that it scrolls, selects and cancels as for a person. Each event names
 * its time: the speed of a drag is the same on a busy machine.
 */
export async function drag(page: Page, from: Locator | Point, by: Partial<Point>, options: DragOptions = {}) {
  const { with: pointer = 'finger', flick, whileHeld } = options;
  const start = 'x' in from ? from : await centreOf(from);
  const session = await page.context().newCDPSession(page);
  let time = Date.now();

  const send = async (phase: 'down' | 'move' | 'up', part: number, tremble = 0) => {
    const point = { x: start.x + (by.x ?? 0) * part + tremble, y: start.y + (by.y ?? 0) * part + tremble };
    time += StepMs;
    const timestamp = time / 1000;
    if (pointer === 'finger') {
      const touchPoints = phase === 'up' ? [] : [point];
      await session.send('Input.dispatchTouchEvent', {
        type: eventTypes.finger[phase],
        touchPoints,
        timestamp,
      });
    } else {
      const buttons = { button: 'left', buttons: phase === 'up' ? 0 : 1, clickCount: 1 } as const;
      const type = eventTypes.mouse[phase];
      await session.send('Input.dispatchMouseEvent', { type, ...point, ...buttons, timestamp });
    }
  };

  await send('down', 0);
  for (let step = 1; step <= Steps; step++) await send('move', step / Steps);
  if (!flick) {
    // Longer than a pan looks back for its speed: to it, braking would be a move the other way.
    time += RestMs;
    // The browser passes on no move that goes nowhere.
    for (let step = 1; step <= RestingSteps; step++) await send('move', 1, (step % 2) / 10);
  }
  await whileHeld?.();
  await send('up', 1);
  await session.detach();
}
