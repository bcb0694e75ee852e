/*
 * Turns the result of a shot into the draft of a play: its type, label, cast with their figures,
 * and display. A shot in open play is handed its result and gets its drawing details from
 * `buildUp`, while the two kinds of penalty draw theirs from shared odds and let `aim` place the
 * ball. No state is kept between calls; chance comes from the `random` passed in.
 */
import { AllEmojis } from '../../../../src/constants/Emojis';
import { SoccerPlayTypes } from '../../../../src/constants/SharedConstants';
import type { Player } from '../../../directory/Directory';
import type { Random } from '../../../Random';
import type { PlayDraft, Role } from '../played';
import { aim, buildUp, expectedStatsOf, type Move, type ShotResult } from './buildUp';

// What a shot at goal is called, counts and shows. The match adds the side.

const { Goal, ShotOnGoal, ShotOffTarget, PenaltyMissed, VAR } = SoccerPlayTypes;
const { ShootoutGoal, ShootoutAttSaved, ShootoutAttMissed } = SoccerPlayTypes;
const shots = ['Right-footed shot', 'Left-footed shot', 'Header', 'Volley', 'Curling shot'];
const goals = ['Headed goal', 'Goal on the volley', 'Goal on the turn'];

const drawn = { showExpandedDisplay: true, showShotGoal: true };
/**
 * The weights add up to 100, so they read as percentages. The 0.76 handed to `expectedStatsOf`
 * below is the same 76, and the two have to change together.
 */
const penaltyOdds = { goal: 76, saved: 16, wide: 8 };
const penaltyLabels = { goal: 'Penalty scored', saved: 'Penalty saved', wide: 'Penalty missed' };

export function shotAfter(move: Move, result: ShotResult, keeper: Player, random: Random): PlayDraft {
  // The last player of the move shoots, the one before him gives the pass. `map` makes a new
  // array, so `reverse` leaves the move itself in order for `buildUp`.
  const [shooter, passer] = move.map(({ player }) => player).reverse();
  const additionalInfo = buildUp(move, random, result);
  const { shotZ = 0 } = additionalInfo;
  // Height picks the word: 45 goes over, 38 or less goes wide, and so does a shot without a
  // height.
  if (result === 'wide') {
    return {
      type: ShotOffTarget,
      label: `${random.pick(shots)} goes ${shotZ > 38 ? 'over' : 'wide'}`,
      cast: [[shooter, { shots: 1 }]],
      value: 0.9,
      display: { showShotGoal: true },
      additionalInfo,
    };
  }
  const onTarget: Role = [shooter, { shots: 1, sot: 1 }];
  if (result === 'saved') {
    // A draw of 52 gives 5.2 and opens the expanded display, 31 gives 3.1 and does not. That flag
    // has to come after the spread of `drawn`, which would set it to true.
    const value = random.between(15, 56) / 10;
    return {
      type: ShotOnGoal,
      label: `${random.pick(shots)} saved`,
      cast: [onTarget, [keeper, { sv: 1 }]],
      value,
      display: { ...drawn, showExpandedDisplay: value >= 5 },
      additionalInfo,
    };
  }
  // The assist needs a passer, so the move must hold at least two players. The draft also carries
  // what the goal becomes when it is taken back: a play that names the shooter without any
  // figures.
  return {
    type: Goal,
    label: shotZ < 10 ? 'Goal along the ground' : random.pick(goals),
    cast: [onTarget, [passer, { ast: 1 }]],
    points: 1,
    value: random.between(86, 100) / 10,
    emojiId: AllEmojis.SoccerBall,
    display: drawn,
    additionalInfo,
    overturned: { type: VAR, label: 'Goal disallowed: offside', cast: [[shooter]] },
  };
}

/** During the game; `pk` counts it for its taker. */
export function penaltyKick(taker: Player, keeper: Player, random: Random): PlayDraft {
  const result = random.weighted(penaltyOdds);
  const shot = aim(result, random);
  const metadata = { endX: 100, endY: shot.shotY, isShot: true };
  // A wide kick is still a shot, but with `sot` at 0.
  const tally = { pk: 1, shots: 1, sot: Number(result !== 'wide') };
  const kick = {
    label: penaltyLabels[result],
    display: drawn,
    additionalInfo: {
      ...shot,
      buildUp: [{ playerId: taker.id, x: 89.5, y: 50, buildUpItemDisplayNumber: taker.jersey, metadata }],
      possessionStats: { expectedStats: expectedStatsOf(0.76, result, shot.shotY) },
    },
  };
  if (result === 'goal') {
    return {
      ...kick,
      type: Goal,
      cast: [[taker, tally]],
      points: 1,
      value: 8,
      emojiId: AllEmojis.SoccerBall,
    };
  }
  // The keeper joins the cast only for a save; after a wide kick the taker stands there alone.
  const save: Role[] = result === 'saved' ? [[keeper, { sv: 1 }]] : [];
  return { ...kick, type: PenaltyMissed, cast: [[taker, tally], ...save], value: -6 };
}

/** It counts for nobody's figures. */
export function shootoutKick(taker: Player, keeper: Player, random: Random): PlayDraft {
  const result = random.weighted(penaltyOdds);
  const shot = aim(result, random);
  // Unlike a goal from `penaltyKick`, a scored kick carries no `points`; its type, label and value
  // tell it from a miss.
  return {
    type: { goal: ShootoutGoal, saved: ShootoutAttSaved, wide: ShootoutAttMissed }[result],
    label: penaltyLabels[result],
    cast: [[taker], [keeper]],
    value: result === 'goal' ? 6 : -6,
    display: drawn,
    additionalInfo: { ...shot, expectedStats: expectedStatsOf(0.76, result, shot.shotY).slice(1) },
  };
}
