import type { Id } from '@/api/records/common';
import type { BuildUpItem } from '@/api/records/playDetails';
import { type Point, turned } from './pitch';

interface BuildUpLine {
  kind: 'pass' | 'run' | 'shot';
  from: Point;
  to: Point;
}

export interface BuildUpDot extends Point {
  number: number;
  playerId?: Id;
  emojiId?: string;
  isPass?: boolean;
}

/** The lines and dots of a move, turned so that the home side attacks to the right. */
export function buildUpDrawing(items: readonly BuildUpItem[], isHome: boolean) {
  const drawn = (x: number, y: number) => turned({ x, y }, isHome);
  const lines: BuildUpLine[] = [];
  const dots: BuildUpDot[] = [];
  let count = 0;

  items.forEach(({ playerId, emojiId, x, y, buildUpItemDisplayNumber, metadata }, index) => {
    const { endX, endY, isPass, isShot, showRun, showNext } = metadata ?? {};
    const previous: BuildUpItem | undefined = items[index - 1];
    const next: BuildUpItem | undefined = items[index + 1];
    const here = drawn(x, y);
    const end = drawn(endX ?? x, endY ?? y);
    const runStart = showRun && previous ? endOf(previous) : null;
    const from = runStart && drawn(runStart.x, runStart.y);

    if (isPass) lines.push({ kind: 'pass', from: here, to: end });
    if (from?.x && from.y) lines.push({ kind: 'run', from, to: here });
    if (isShot && endY) lines.push({ kind: 'shot', from: drawn(100, endY), to: here });

    if (playerId !== previous?.playerId) count++;
    dots.push({ ...here, number: buildUpItemDisplayNumber ?? count, playerId, emojiId, isPass });
    if (isPass && showNext) {
      dots.push({ ...end, number: next?.buildUpItemDisplayNumber ?? count + 1, playerId: next?.playerId });
    }
  });
  return { lines, dots };
}

/** One player's part of a move. Who got the last pass is no part of it. */
export function touchesOf(items: readonly BuildUpItem[], playerId: Id): BuildUpItem[] {
  const own = items.filter((item) => item.playerId === playerId);
  return own.map((item) =>
    item === own.at(-1) ? { ...item, metadata: { ...item.metadata, showNext: false } } : item,
  );
}

/** Where a touch left the ball, if that is known: 0 stands for no position. */
function endOf({ metadata, ...start }: BuildUpItem) {
  const x = metadata?.isShot ? metadata.endX : metadata?.endX || start.x;
  const y = metadata?.endY || start.y;
  return x && y ? { x, y } : null;
}
