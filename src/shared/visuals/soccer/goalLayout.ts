// Across the pitch, which is 100 wide, and upwards.
export const GoalPostLeft = 45.2;
export const GoalPostRight = 54.8;
export const GoalWidth = GoalPostRight - GoalPostLeft;
export const CrossbarHeight = 38;

// The mouth, in the frame's drawing of 90 by 30.
export const InnerLeft = 3;
export const InnerWidth = 84;
export const InnerTop = 3;
export const InnerHeight = 27;
export const GoalAspectRatio = 1 / 3;

const DrawingWidth = 90;

/** Of the mouth, what stays free around the goal and around a ball when the view zooms out. */
const AroundGoal = 0.08;
const AroundBall = 0.25;

interface Shot {
  shotY: number;
  shotZ: number;
}

/** A height of 0 is one: the ball rolled. */
export const hasCoordinates = <Kick extends { shotY?: number | null; shotZ?: number | null }>(
  kick: Kick,
): kick is Kick & Shot => typeof kick.shotY === 'number' && typeof kick.shotZ === 'number';

function boundsOf(places: number[]) {
  const min = Math.min(-AroundGoal, ...places.map((place) => place - AroundBall));
  return { min, span: Math.max(1 + AroundGoal, ...places.map((place) => place + AroundBall)) - min };
}

/** Where the goal and the centres of the balls stand in a view. If a shot missed, it zooms out until all fit. */
export function goalLayout(viewWidth: number, shots: readonly Shot[]) {
  const viewHeight = viewWidth * GoalAspectRatio;
  const xs = shots.map(({ shotY }) => 1 - (shotY - GoalPostLeft) / GoalWidth);
  const zs = shots.map(({ shotZ }) => 1 - shotZ / CrossbarHeight);
  const isZoomedOut = [...xs, ...zs].some((place) => place < 0 || place > 1);

  const x = boundsOf(xs);
  const z = boundsOf(zs);
  const unit = isZoomedOut
    ? Math.min(viewWidth / (x.span * InnerWidth), viewHeight / (z.span * InnerHeight))
    : viewWidth / DrawingWidth;
  const mouth = { width: unit * InnerWidth, height: unit * InnerHeight };
  const left = isZoomedOut ? viewWidth / 2 - (x.span / 2 + x.min) * mouth.width : unit * InnerLeft;
  const top = isZoomedOut ? viewHeight / 2 - (z.span / 2 + z.min) * mouth.height : unit * InnerTop;
  return {
    isZoomedOut,
    frame: { left: left - unit * InnerLeft, top: top - unit * InnerTop, width: unit * DrawingWidth },
    balls: xs.map((place, index) => ({
      left: left + place * mouth.width,
      top: top + zs[index] * mouth.height,
    })),
  };
}
