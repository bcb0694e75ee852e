/*
 * Places the 11 attackers and 11 defenders of a snap. `lineUp` picks a formation, perhaps
 * mirrored, and sets the defense against it; `fill` then puts players into the places. Spots count
 * yards ahead of the ball and to its right, so attackers start at negative and defenders at
 * positive values.
 */
import { minBy } from 'es-toolkit';
import { NFLPositions } from '../../../src/constants/SharedConstants';
import type { Player, Side } from '../../directory/Directory';
import type { Random } from '../../Random';
import type { Snap, Spot } from './snapOf';

const { DB, DL, LB, QB, RB, TE, WR } = NFLPositions;

export const Blocker = 'OL';

/** One of the 22. The rosters are short, so some have only a number. */
export interface Actor {
  key: number;
  position: string;
  jersey: number;
  start: Spot;
  player?: Player;
}

type Place = readonly [position: string, ...Spot];

const line = [-5, -2.5, 0, 2.5, 5].map((right): Place => [Blocker, -1, right]);
const front = [-5.5, -1.8, 1.8, 5.5].map((right): Place => [DL, 1.6, right]);

// biome-ignore format: a formation to a line
const offenses: Place[][] = [
  [[QB, -5, 0], [RB, -5.5, -3], [TE, -1.3, 7.5], [WR, -1, -19], [WR, -2, -12], [WR, -1.5, 18]],
  [[QB, -5, 0], [RB, -5.5, 3], [TE, -1.3, -7.5], [WR, -1, 20], [WR, -2, 15.5], [WR, -2, 11]],
  [[QB, -3.5, 0], [RB, -7.5, 0], [TE, -1.3, 7.5], [WR, -1, -17], [WR, -2, 12], [WR, -1, 19]],
];

/** The named take the places of their positions that are nearest to the ball's way, those of the play first. */
function fill(
  places: readonly Place[],
  { team, players }: Side,
  named: (Player | undefined)[],
  target: Spot,
) {
  const actors = places.map(([position, ...start], index): Actor => {
    // Blockers get 60 to 78 and the others 30 to 48. Team 3 at index 2 gives (3 + 14) % 19 = 17,
    // so 77 for a blocker.
    const jersey = (position === Blocker ? 60 : 30) + ((team.id + index * 7) % 19);
    return { key: team.id * 100 + 70 + index, position, jersey, start };
  });
  // The set drops those of the play when the roster brings them up again, so nobody takes two
  // places.
  for (const player of new Set([...named, ...players])) {
    const free = actors.filter((actor) => !actor.player && actor.position === player?.position);
    const actor = minBy(free, ({ start }) => Math.abs(start[1] - target[1]));
    if (actor && player) Object.assign(actor, { key: player.id, jersey: player.jersey, player });
  }
  // A made-up number may be one that a player wears, so it goes up until no other of the eleven
  // has it.
  for (const actor of actors.filter(({ player }) => !player))
    while (actors.some((other) => other !== actor && other.jersey === actor.jersey)) actor.jersey += 1;
  return actors;
}

export function lineUp(snap: Snap, offense: Side, defense: Side, random: Random) {
  const mirror = random.pick([-1, 1]);
  const backs = random
    .pick(offenses)
    .map(([position, ahead, right]): Place => [position, ahead, right * mirror]);
  // Built from the mirrored spots, so that each receiver has a defender across from him, slightly
  // nearer the middle: 19 for a receiver at 20.
  const cover = backs
    .filter(([position]) => position === WR)
    .map(([, , right]): Place => [DB, random.between(3, 7), right * 0.95]);
  const second = [-6, 0, 6].map((right): Place => [LB, random.between(5, 6), right + mirror]);
  const safety: Place = [DB, random.between(10, 13), random.between(-6, 6)];
  return {
    attackers: fill([...line, ...backs], offense, [snap.carrier, snap.passer], snap.target),
    defenders: fill([...front, ...second, ...cover, safety], defense, [snap.stopper], snap.target),
  };
}
