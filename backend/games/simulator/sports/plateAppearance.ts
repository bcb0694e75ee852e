/*
 * Words a finished at-bat as a play and hands out what it adds to the tallies of the batter, the
 * pitcher and the runners who scored. The outcome chooses the branch: walks and strikeouts need no
 * ball, while the rest take their place, distance and figures from it. How many came home sets the
 * points, the runs charged to the pitcher and part of the play's value.
 */
import { AllEmojis } from '../../../../src/constants/Emojis';
import { BaseballPlayTypes } from '../../../../src/constants/SharedConstants';
import type { Player } from '../../../directory/Directory';
import { metres } from '../../../wording';
import type { Play, PlayDraft, Role, Tally } from '../played';
import type { AtBat, Outcome } from './AtBat';
import { type BallInPlay, hitStatsOf } from './ballInPlay';

/** An at-bat that has ended, and what has become of its batter since. */
export interface PlateAppearance {
  play: Play;
  /** By the order. The scorer may have named another on the play since. */
  batter: Player;
  outcome: Outcome;
  /**
   * Null if the bat did not put a ball in play.
   */
  ball: BallInPlay | null;
  /** 4 is home. */
  maxBase: number;
}

/**
 * An error also gives a base, though it does not count as a hit.
 */
export const basesFor: Record<Outcome, number> = {
  strikeout: 0,
  out: 0,
  walk: 1,
  error: 1,
  single: 1,
  double: 2,
  triple: 3,
  homer: 4,
};

const { Single, Double, Triple, HomeRun, General } = BaseballPlayTypes;

const hits = {
  single: { type: Single, value: 2.5 },
  double: { type: Double, value: 4.4 },
  triple: { type: Triple, value: 6.2 },
  homer: { type: HomeRun, value: 7.7 },
};

/**
 * By the number who scored, less one. The batter is among them, so a homer with two on base is the
 * third.
 */
const homers = ['solo home run', '2-run home run', '3-run home run', 'grand slam'];

/** The play that tells of it. `home` have scored, and `onBase` are still waiting. */
export function draftOf(
  appearance: PlateAppearance,
  atBat: AtBat,
  home: Player[],
  onBase: number,
): PlayDraft {
  const { play, batter, outcome, ball } = appearance;
  const { pitcher, pitches } = atBat;
  const points = home.length;
  // The batter's run is set in his own role, so he is left out of the runners and not counted
  // twice. `pitched` may override the earned runs, as an error does with 0, but not the number of
  // pitches.
  const castOf = (batted: Tally, pitched: Tally = {}): Role[] => [
    [batter, { ...batted, r: Number(home.includes(batter)) }],
    [pitcher, { er: points, ...pitched, pitches: pitches.length }],
    ...home.filter((runner) => runner !== batter).map((runner): Role => [runner, { r: 1 }]),
  ];
  // A strikeout with two on base is worth -0.6 - 1 - 1.4 = -3.
  const out = (label: string, k: number) => ({
    type: General,
    label,
    cast: castOf({ ab: 1 }, { outs: 1, k }),
    value: -0.6 - k - onBase * 0.7,
  });

  // Has to come before the check for a missing ball, which would call it a strikeout.
  if (outcome === 'walk') {
    const emojiId = AllEmojis.PersonWalking;
    return {
      type: General,
      label: 'Walk',
      cast: castOf({ bb: 1 }),
      points,
      value: 1.2 + points * 4,
      emojiId,
    };
  }
  if (outcome === 'strikeout' || !ball)
    return out(`Strikeout on a ${pitches.at(-1)?.type?.toLowerCase()}`, 1);

  const { name, place, feet, hitData } = ball;
  const fields = { metricLabel: null, expandedInfo: { hitStats: hitStatsOf(ball, play.id) } };
  const inPlay = { points, additionalInfo: { hitData }, fields };
  // `out` sets no points, so those of a runner who scores on the out are kept.
  if (outcome === 'out') return { ...inPlay, ...out(`${name} to ${place}`, 0) };
  if (outcome === 'error')
    return {
      ...inPlay,
      type: General,
      label: `${name} at ${place}`,
      cast: castOf({ ab: 1 }, { er: 0 }),
      value: 0.4,
    };

  const { type, value } = hits[outcome];
  // A double that brings in two reads "2 RBI double to left" and is worth 4.4 + 3.2 = 7.6.
  if (outcome !== 'homer') {
    return {
      ...inPlay,
      type,
      label: `${points > 0 ? `${points} RBI ${name.toLowerCase()}` : name} to ${place}`,
      cast: castOf({ ab: 1, h: 1 }),
      value: value + points * 1.6,
      isHighlight: points > 0 || outcome !== 'single',
    };
  }
  const offTheBat = `${hitData.exitVelocity} mph off the bat at ${hitData.angle}°`;
  // `home` must include the batter here, or a solo homer would find no words. A grand slam is
  // worth 7.7 + 2.4 = 10.1.
  return {
    ...inPlay,
    type,
    label: `${feet}' ${homers[points - 1]}`,
    cast: castOf({ ab: 1, h: 1, hr: 1 }),
    value: value + points * 0.6,
    emojiId: AllEmojis.Rocket,
    isHighlight: true,
    display: { extra: [{ label: offTheBat, emojiId: AllEmojis.Collision }] },
    fields: { ...fields, metricLabel: `${metres(feet)} m ${homers[points - 1]}` },
  };
}
