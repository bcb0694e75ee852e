import { SeasonTypes, SoccerPlayTypes, SportTypes } from '../../src/constants/SharedConstants';
import { Random } from '../Random';
import { newGame, type Pairing } from './newGame';
import { createMatch } from './simulator/createMatch';
import type { Match } from './simulator/Match';

export const minuteMs = 60_000;

/** What today's games are doing when the backend starts, in the order of the day's pairings. */
export const slots = ['live', 'final', 'clutch', 'today', 'started'] as const;

type Slot = (typeof slots)[number];

/** Cup ties and shootouts are rare, so the finished game of these sports is one. */
const endsInShootout: readonly SportTypes[] = [SportTypes.NHL, SportTypes.Soccer];
const shootoutPeriod = 5;

/** What came out right, by seed: tests start many backends in one process, and the search takes time. */
const takes = new Map<number, { luck: number; steps?: number }>();

/** A game as its slot wants it: it is played over with other luck until it comes out so. */
export function showcase(slot: Slot, pairing: Pairing, seed: number, now: number): Match {
  const { sport } = pairing.home.team;
  const needsShootout = slot === 'final' && endsInShootout.includes(sport);
  const fresh = (luck: number) => {
    const random = new Random(luck);
    const game = newGame(pairing, laterToday(now), random);
    if (needsShootout && sport === SportTypes.Soccer) game.seasonType = SeasonTypes.Postseason;
    return createMatch({ ...pairing, game, random });
  };
  if (slot === 'today') return fresh(seed);

  const isRight = (match: Match) => {
    // A fight that ends early has too little to show.
    if (slot === 'final') return match.game.period >= (needsShootout ? shootoutPeriod : match.periods);
    const hasPenalty = match.plays.some(({ type }) => type === SoccerPlayTypes.PenaltyAwarded);
    if (slot === 'live' && sport === SportTypes.Soccer && !hasPenalty) return false;
    return !match.isOver && (slot !== 'clutch' || match.isClose);
  };
  const { luck: first = seed, steps } = takes.get(seed) ?? {};
  for (let luck = first; ; luck++) {
    const match = fresh(luck);
    if (slot === 'final') {
      match.catchUp(now - (match.typicalMinutes + 140) * minuteMs, () => false);
    } else if (slot === 'clutch' && steps === undefined) {
      // A rehearsal: only with the number of its steps can the last one be put at the present.
      const needed = match.catchUp(0, () => match.isLastMinute);
      if (!isRight(match)) continue;
      takes.set(seed, { luck, steps: needed });
      return showcase(slot, pairing, seed, now);
    } else {
      const wanted = steps ?? (slot === 'started' ? 4 : Math.round(match.typicalSteps * 0.42));
      match.catchUp(now - wanted * match.stepMs, (done) => done === wanted);
    }
    if (!isRight(match)) continue;
    takes.set(seed, { luck, steps });
    return match;
  }
}

/** In two hours or so, but before midnight on this machine, so that a client here calls it today. */
function laterToday(now: number): number {
  const wanted = new Date(now + 120 * minuteMs).setMinutes(30, 0, 0);
  return Math.min(wanted, new Date(now).setHours(23, 59, 59, 999));
}
