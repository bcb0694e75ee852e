import type { AwardDisplay } from '../../src/api/records/stats';
import { RankingEntities, SeasonTypes, StatsModes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import { measuresOf } from './measuresOf';
import type { Seasons, Span } from './Seasons';

interface Award extends Omit<AwardDisplay, 'count'> {
  winnersOf(seasons: Seasons, span: Span): Player[];
}

const best = (seasons: Seasons, span: Span, count: number) =>
  seasons
    .players(span)
    .ranking.slice(0, count)
    .map(({ who }) => who);

/** They are given when a season is over. */
export const awards: readonly Award[] = [
  { key: 'mvp', label: 'MVP', icon: 'trophy', winnersOf: (seasons, span) => best(seasons, span, 1) },
  {
    key: 'playoffsMvp',
    label: 'Playoffs MVP',
    icon: 'trophy',
    winnersOf: (seasons, span) => best(seasons, { ...span, seasonType: SeasonTypes.Postseason }, 1),
  },
  { key: 'allStar', label: 'All-Star', icon: 'star', winnersOf: (seasons, span) => best(seasons, span, 12) },
  {
    key: 'scoring',
    label: 'Scoring title',
    icon: 'star',
    winnersOf: (seasons, span) =>
      measuresOf(span.sport, RankingEntities.Player)
        .filter(({ type }) => type === 'pts')
        .flatMap((measure) => seasons.players(span).leaders(measure, StatsModes.Totals))
        .flatMap(({ who, rank }) => (rank === 1 ? [who] : [])),
  },
];

/** What a player has won in these seasons. */
export function awardsOf(seasons: Seasons, { id, sport }: Player, years: readonly number[]): AwardDisplay[] {
  const over = years.filter((year) => year !== seasons.years[0]);
  return awards.flatMap(({ winnersOf, ...award }) => {
    const won = over.filter((season) => winnersOf(seasons, { sport, season }).some((each) => each.id === id));
    return won.length > 0 ? [{ ...award, count: won.length }] : [];
  });
}
