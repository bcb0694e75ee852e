/*
 * Invents the strokes of a golf hole whose score is already settled, as records ready to show. The
 * score is first split into swings, putts and perhaps a penalty; then the spots the ball is played
 * from are laid out, and each becomes a stroke by measuring to the next one. Numbers are given
 * last, once the penalty is in its place.
 */
import { clamp } from 'es-toolkit';
import type { StrokeRecord, StrokeTexts } from '../../../../src/api/records/golf';
import type { Random } from '../../../Random';

export const strokeTexts: StrokeTexts = {
  remainingSuffix: ' left',
  finalShotDisplay: 'In the hole',
  penaltyDisplay: 'Penalty',
};

const lieColors = {
  Tee: '#3d5a80',
  Fairway: '#2e7d32',
  Rough: '#5c6b24',
  Bunker: '#8d6e2f',
  Green: '#00875a',
};
const waterColor = '#1565c0';
/**
 * 330 yards, just beyond the drives of 275 to 325 that `spotsOf` draws.
 */
const longestDriveFeet = 990;

/** Where the ball is, and how far from the hole. */
interface Spot {
  lie: keyof typeof lieColors;
  feet: number;
}

const lengthText = (feet: number, isOnGreen: boolean) =>
  isOnGreen || feet < 30 ? `${feet} ft` : `${Math.round(feet / 3)} yds`;

/** A way to have played a hole in exactly its score. */
export function strokesOf(
  hole: { par: number; yards: number; toPar: number },
  random: Random,
): StrokeRecord[] {
  const { par, toPar } = hole;
  const hasPenalty = toPar > 0 && random.chance(0.2 * toPar);
  // Three putts need a score over par and no penalty. On a par 3 they would otherwise leave no
  // swing for the tee: 3 - 3, or 4 - 3 - 1.
  const putts = toPar < 0 ? 1 : Number(random.weighted({ 1: 3, 2: 7, 3: toPar > 0 && !hasPenalty ? 2 : 0 }));
  // A bogey on a par 4 with a penalty and two putts leaves 4 + 1 - 2 - 1 = 2 swings; 2 swings, 2
  // putts and the penalty make the 5 again.
  const spots = spotsOf(hole.yards, par + toPar - putts - Number(hasPenalty), putts, random);

  const strokes = spots.map(({ lie, feet }, index): Omit<StrokeRecord, 'strokeNumberDisplay'> => {
    const next = spots.at(index + 1);
    const isPutt = lie === 'Green';
    // The last stroke has no next spot and covers all that is left. A green reached in one from
    // 400 yards is longer than the longest drive, which is why the arc below is clamped.
    const length = feet - (next?.feet ?? 0);
    return {
      distanceDisplay: lengthText(length, isPutt),
      kivoFromLocation: lie,
      locationBackgroundColor: lieColors[lie],
      arcWidthPercent: clamp(Math.sqrt(length / longestDriveFeet), 0.1, 1),
      isPutt,
      finalStroke: !next,
      distanceRemainingDisplay: next && lengthText(next.feet, next.lie === 'Green'),
    };
  });
  // The penalty follows the tee shot and repeats its remaining distance, as it gains no ground.
  if (hasPenalty) {
    strokes.splice(1, 0, {
      isPenaltyStroke: true,
      penaltyStrokeReason: 'Water',
      locationBackgroundColor: waterColor,
      penaltyStrokeDistanceRemaining: strokes[0].distanceRemainingDisplay,
    });
  }
  return strokes.map((stroke, index) => ({ ...stroke, strokeNumberDisplay: String(index + 1) }));
}

/** From where each stroke is played: so many swings to the green, and the putts. */
function spotsOf(yards: number, swings: number, putts: number, random: Random): Spot[] {
  const spots: Spot[] = [{ lie: 'Tee', feet: 3 * yards }];
  for (let left = yards; spots.length < swings; ) {
    const reach = spots.length === 1 ? random.between(275, 325) : random.between(190, 240);
    // With 200 yards left and a reach of 215, a swing that must not be the last leaves 15% and 6
    // more: 36 yards.
    const isMiss = left - reach < 30;
    // Within reach of the green, a swing that is not the last has missed it.
    left = isMiss ? Math.ceil((left * random.between(12, 22)) / 100) + 6 : left - reach;
    spots.push({ lie: random.weighted({ Fairway: isMiss ? 1 : 12, Rough: 5, Bunker: 2 }), feet: 3 * left });
  }
  const [nearest, farthest] = [
    [2, 18],
    [12, 40],
    [40, 65],
  ][putts - 1];
  // Starting at least 6 feet nearer than the last swing did keeps the length of that swing above
  // zero.
  let feet = Math.min(random.between(nearest, farthest), spots[spots.length - 1].feet - 6);
  for (let putt = 0; putt < putts; putt++) {
    spots.push({ lie: 'Green', feet });
    // Three putts from 50 feet are played from 50, then 7 + 1 = 8, then 1 + 0 = 1.
    feet = Math.ceil(feet / 8) + putts - putt - 2;
  }
  return spots;
}
