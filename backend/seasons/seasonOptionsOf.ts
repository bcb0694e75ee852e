/*
 * Builds the seasons that a stats page lets one choose from.
 */
import type { SeasonRecord } from '../../src/api/records/stats';
import { CareerSeasonKey, SeasonTypes } from '../../src/constants/SharedConstants';
import { leagueOf } from './leagues';

/** The regular seasons and the postseasons that have begun, the current first; then all of each together. */
export function seasonOptionsOf(sport: string, years: readonly number[]): SeasonRecord[] {
  const { playoffs } = leagueOf(sport);
  // The index `back` is 0 for the current year, whose postseason is offered only if it is a cup.
  // For two years the NBA gets five options, soccer with its cup six, and golf without playoffs
  // three.
  return [
    ...years.flatMap((season, back) => [
      {
        season,
        seasonType: SeasonTypes.RegularSeason,
        label: `${season} Regular season`,
        isActive: !back,
      },
      ...(playoffs && (back || playoffs.isCup)
        ? [{ season, seasonType: SeasonTypes.Postseason, label: `${season} Postseason` }]
        : []),
    ]),
    { season: CareerSeasonKey, seasonType: SeasonTypes.RegularSeason, label: 'All regular seasons' },
    ...(playoffs
      ? [{ season: CareerSeasonKey, seasonType: SeasonTypes.Postseason, label: 'All postseasons' }]
      : []),
  ];
}
