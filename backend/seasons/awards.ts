/*
 * Works out who won each award and counts what one player has won. An entry of `awards` joins what
 * is displayed to a `winnersOf`, which finds the winners from the figures in `Seasons` each time
 * it is called. `awardsOf` asks it for each finished year and leaves out awards that the player
 * never won.
 */
import { groupBy } from 'es-toolkit';
import type { AwardDisplay } from '../../src/api/records/stats';
import { RankingEntities, SeasonTypes, StatsModes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import { measuresOf } from './measuresOf';
import type { Seasons, Span } from './Seasons';

interface Award extends Omit<AwardDisplay, 'count'> {
  winnersOf(seasons: Seasons, span: Span): Player[];
}

const ranked = (seasons: Seasons, span: Span) => seasons.players(span).ranking.map(({ who }) => who);

/**
 * A slice, so that a season without games gives no winner instead of an undefined one.
 */
const best = (seasons: Seasons, span: Span) => ranked(seasons, span).slice(0, 1);

/** By rating alone hockey would field its goalies and nobody else. */
function allStars(seasons: Seasons, span: Span): Player[] {
  // Grouping keeps the order of the ranking, so each group still has its best first.
  const byPosition = Object.values(groupBy(ranked(seasons, span), ({ position }) => position));
  // Twelve places shared among the positions, rounded up: five positions give three each.
  return byPosition.flatMap((players) => players.slice(0, Math.ceil(12 / byPosition.length)));
}

/** They are given when a season is over. */
export const awards: readonly Award[] = [
  { key: 'mvp', label: 'MVP', icon: 'trophy', winnersOf: best },
  {
    key: 'playoffsMvp',
    label: 'Playoffs MVP',
    icon: 'trophy',
    // Without this the span would mean the regular season.
    winnersOf: (seasons, span) => best(seasons, { ...span, seasonType: SeasonTypes.Postseason }),
  },
  { key: 'allStar', label: 'All-Star', icon: 'star', winnersOf: allStars },
  {
    key: 'scoring',
    label: 'Scoring title',
    icon: 'star',
    // Players level at the top share the title, and a sport without a "pts" measure has no winner.
    winnersOf: (seasons, span) =>
      measuresOf(span.sport, RankingEntities.Player)
        .filter(({ type }) => type === 'pts')
        .flatMap((measure) => seasons.players(span).leaders(measure, StatsModes.Totals))
        .flatMap(({ who, rank }) => (rank === 1 ? [who] : [])),
  },
];

/** What a player has won in these seasons. */
export function awardsOf(seasons: Seasons, { id, sport }: Player, years: readonly number[]): AwardDisplay[] {
  // The first year is the current season, which is still running.
  const over = years.filter((year) => year !== seasons.years[0]);
  return awards.flatMap(({ winnersOf, ...award }) => {
    const won = over.filter((season) => winnersOf(seasons, { sport, season }).some((each) => each.id === id));
    return won.length > 0 ? [{ ...award, count: won.length }] : [];
  });
}
