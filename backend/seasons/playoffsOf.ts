import { chunk } from 'es-toolkit';
import type { Team } from '../directory/Directory';
import type { League } from './leagues';
import type { Result } from './resultOf';
import type { Standing } from './tableOf';

export interface Entrant {
  team: Team;
  seed: number;
  conference?: string;
}

export interface Series {
  /** From 0, through all rounds. */
  number: number;
  round: number;
  /** The better seed is at home. A side is missing until the series that leads to it is over. */
  home?: Entrant;
  away?: Entrant;
  /** The two of the round before. */
  feeders: Series[];
  results: Result[];
  winner?: Entrant;
}

/** Gives nothing for a game whose day has not come. */
type PlayGame = (series: Series, home: Team, away: Team) => Result | undefined;

/** The best seeds meet last. */
const seedOrders: Record<number, number[]> = { 2: [1, 2], 4: [1, 4, 2, 3], 8: [1, 8, 4, 5, 2, 7, 3, 6] };

export const winsOf = ({ results }: Series, entrant?: Entrant) =>
  results.flatMap(({ teams }) => teams).filter(({ who, outcome }) => who === entrant?.team && outcome === 'W')
    .length;

/** Every series, round by round. Without `play` none has begun. */
export function playoffsOf(league: League, table: readonly Standing[], play?: PlayGame): Series[] {
  if (!league.playoffs) return [];
  const { teams, bestOf } = league.playoffs;
  const all: Series[] = [];

  function add(entrants: (Entrant | undefined)[], feeders: Series[]): Series {
    const [home, away] = entrants.toSorted((a, b) => (a && b ? a.seed - b.seed : 0));
    const round = (feeders.at(0)?.round ?? -1) + 1;
    const series: Series = { number: all.length, round, home, away, feeders, results: [] };
    all.push(series);
    while (home && away && !series.winner) {
      const [host, guest] = series.results.length % 2 === 0 ? [home, away] : [away, home];
      const result = play?.(series, host.team, guest.team);
      if (!result) break;
      series.results.push(result);
      series.winner = [home, away].find((each) => winsOf(series, each) > bestOf / 2);
    }
    return series;
  }

  const entrants = league.conferences.flatMap((conference) => {
    const own = table.filter((standing) => standing.conference === conference);
    const seeds = seedOrders[teams / league.conferences.length];
    return seeds.map((seed) => ({ team: own[seed - 1].team, seed, conference }));
  });
  const winnerOf = ({ winner }: Series) => winner;
  let round = chunk(entrants, 2).map((pair) => add(pair, []));
  while (round.length > 1) round = chunk(round, 2).map((pair) => add(pair.map(winnerOf), pair));
  return all;
}
