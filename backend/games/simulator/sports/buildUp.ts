/*
 * Makes up the passes that lead to a shot or a corner, and turns them into a drawing with figures.
 * A move is built from its last touch back to its first, with teammates placed around their
 * attacking spots. From it come the arrows between touches, the end of the shot, and the counts
 * for the team and for each player involved. All spots are in per cent of the pitch, so distances
 * are converted to metres first.
 */
import { clamp, minBy, round, uniq } from 'es-toolkit';
import type { BuildUpItem, ExpectedStat, SoccerShotInfo } from '../../../../src/api/records/playDetails';
import { AllEmojis } from '../../../../src/constants/Emojis';
import type { Player } from '../../../directory/Directory';
import type { Random } from '../../../Random';
import type { SoccerLineup, Spot } from './SoccerLineup';

export type ShotResult = 'goal' | 'saved' | 'wide';

interface Touch extends Spot {
  player: Player;
}

/** In the order in which they had the ball. */
export type Move = readonly Touch[];

/**
 * One per cent is 1.05 m along the pitch and 0.68 m across it, so from 90 to the goal line is 10.5
 * m.
 */
const metres = (from: Spot, to: Spot) => Math.hypot((to.x - from.x) * 1.05, (to.y - from.y) * 0.68);

/** Made from its end: each had the ball from a teammate nearby, mostly from one further back. */
export function moveTo(last: Touch, mates: readonly Player[], lineup: SoccerLineup, random: Random): Move {
  const move = [last];
  for (let passes = random.between(2, 7); passes > 0; passes--) {
    // The earliest touch so far. A passer is put in front of it, so `last` stays at the end.
    const [next] = move;
    // Nobody passes to himself, but a player may have the ball again later in the move.
    const choices = mates
      .filter((player) => player !== next.player)
      .map((player) => {
        const { x, y } = lineup.attackingSpotOf(player);
        return { player, x: round(x) + random.between(-8, 8), y: clamp(y + random.between(-10, 10), 4, 96) };
      })
      // The dots of a drawing need room.
      .filter((touch) => move.every((other) => metres(touch, other) > 8));
    // The lowest sum wins, and a quarter of `x` favours those further back: 20 m away at 40 makes
    // 30, while 16 m away at 72 makes 34. The random part can turn this round.
    const passer = minBy(choices, (touch) => metres(touch, next) + touch.x / 4 + random.between(0, 22));
    // If nobody has room, this pass is dropped and the move gets shorter.
    if (passer) move.unshift(passer);
  }
  return move;
}

/** Where a shot crosses the goal line. */
export function aim(result: ShotResult, random: Random): { shotY: number; shotZ: number } {
  // `shotY` is in per cent of the width, here 45.8 to 54.2. A wide shot either goes too high or
  // misses to the side.
  const onTarget = { shotY: random.between(458, 542) / 10, shotZ: random.between(0, 34) };
  if (result !== 'wide') return onTarget;
  return random.chance(0.3)
    ? { ...onTarget, shotZ: random.between(44, 58) }
    : { ...onTarget, shotY: random.pick([41, 43, 57, 59]) };
}

/** How good the chance was, and how good the shot: a corner of the goal is harder to reach. */
export function expectedStatsOf(chance: number, result: ShotResult, shotY: number): ExpectedStat[] {
  // A chance of 0.30 aimed at 54 gives 0.24 + 4 × 0.12 = 0.72 for a goal, and 0.44 for a save.
  const placed = Math.min(0.98, chance * 0.8 + Math.abs(shotY - 50) * (result === 'goal' ? 0.12 : 0.05));
  return [
    { label: 'xG', value: chance.toFixed(2), color: 'Green' },
    { label: 'xGOT', value: result === 'wide' ? null : placed.toFixed(2), color: 'Blue' },
  ];
}

/** The drawing and the figures of a move. Without a result it ends with no shot. */
export function buildUp(move: Move, random: Random, result?: ShotResult): SoccerShotInfo {
  const last = move[move.length - 1];
  const shot = result && aim(result, random);
  const items = move.map(({ player, x, y }, index): BuildUpItem => {
    const next = move[index + 1];
    const isBall = !next && result === 'goal';
    const item = { playerId: player.id, x, y, buildUpItemDisplayNumber: player.jersey };
    if (!next) {
      const metadata = { showRun: true, ...(shot && { endX: 100, endY: shot.shotY, isShot: true }) };
      return { ...item, metadata, emojiId: isBall ? AllEmojis.SoccerBall : undefined };
    }
    // The last pass is played into a run.
    const run = next === last && metres({ x, y }, next) > 18 ? 0.4 : 0;
    // The pass ends short of the receiver, who runs the rest. From 60, 40 to 90, 50 it ends at 78,
    // 48: back by 40% of the length, but 20% of the width.
    const end = { endX: round(next.x + (x - next.x) * run), endY: round(next.y + (y - next.y) * run * 0.5) };
    return { ...item, metadata: { ...end, isPass: true, showNext: run > 0 } };
  });

  // Metres are those gained towards the goal by passes, so a back pass takes some away and a run
  // adds none.
  const figuresOf = (touches: readonly BuildUpItem[]) => {
    const passes = touches.filter(({ metadata }) => metadata?.isPass);
    const gain = passes.reduce((sum, { x, metadata }) => sum + ((metadata?.endX ?? x) - x) * 1.05, 0);
    return [
      { label: passes.length === 1 ? 'Pass' : 'Passes', value: passes.length },
      { label: 'Metres', value: round(gain), colored: true },
    ];
  };
  // A goal needs a move of at least two touches, as the one before the last gets the assist.
  const badges = new Map(
    result === 'goal'
      ? [
          [last.player, AllEmojis.SoccerBall],
          [move[move.length - 2].player, AllEmojis.BowAndArrow],
        ]
      : [],
  );
  // Falls with the distance to the middle of the goal: 0.24 from 10.5 m, 0.06 from 20 m, and the
  // floor of 0.02 from 25 m on.
  const chance = clamp(4 / metres(last, { x: 100, y: 50 }) - 0.14, 0.02, 0.7);
  return {
    buildUp: items,
    ...shot,
    possessionStats: {
      stats: [...figuresOf(items), { label: 'Secs', value: move.length * 3 + random.between(0, 6) }],
      expectedStats: result && shot && expectedStatsOf(chance, result, shot.shotY),
      contributors: uniq(move.map(({ player }) => player)).map((player) => ({
        playerId: player.id,
        player,
        emojiId: badges.get(player),
        playerPossessionStats: [
          ...figuresOf(items.filter(({ playerId }) => playerId === player.id)),
          ...(shot && player === last.player ? [{ label: 'Shot', value: 1 }] : []),
        ],
      })),
    },
  };
}
