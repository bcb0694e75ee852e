/*
 * Decides which karma entries count for the period of a board, as predicates that callers filter
 * the entries with. Boards over all sports take theirs from recentPeriods, by calendar day. Boards
 * of one sport go through calendarOf, which both categoriesOf and seasonPeriod use, so that the
 * week and month numbers on offer mean the same when they are asked for.
 */
import { rangeRight } from 'es-toolkit';
import type { LeaderboardCategory } from '../../src/api/records/standings';
import { KarmaLeaderboardTypes, SeasonTypes, SportTypes } from '../../src/constants/SharedConstants';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { leagueOf } from '../seasons/leagues';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import type { KarmaEntry } from './KarmaEntry';

const { Weekly, Monthly, Postseason, Season } = KarmaLeaderboardTypes;
const dayMs = 86_400_000;

export type Counts = (entry: KarmaEntry) => boolean;

/** Counted from 1970, which began on a Thursday. A week ends on Saturday, in the NFL on Tuesday. */
const weekOf = (day: string, sport?: string) =>
  Math.floor((Date.parse(day) / dayMs + (sport === SportTypes.NFL ? 1 : 4)) / 7);

/**
 * A running count of months, so that a season can pass New Year: 2024-12 gives 24300 and 2025-01
 * gives 24301.
 */
const monthOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7));

/** What counts on the boards over all sports, by their names in the address. */
export function recentPeriods(today = sportsDayOf(Date.now())) {
  const yesterday = addDays(today, -1);
  // A bare date is parsed as UTC, hence getUTCDay. A Wednesday goes back three days, a Sunday
  // none.
  const sunday = addDays(today, -new Date(today).getUTCDay());
  return {
    day: ({ day }) => day === today,
    yesterday: ({ day }) => day === yesterday,
    // Days are written year first, so comparing them as text compares them in time.
    week: ({ day }) => day >= sunday && day <= today,
    month: ({ day }) => day.slice(0, 7) === today.slice(0, 7),
    overall: () => true,
  } satisfies Record<string, Counts>;
}

/** A season's weeks and months are numbered from its first game. */
export function calendarOf({ schedule: { archive } }: World, sport: SportTypes, season: number) {
  // Takes the first and last fixture as the season's bounds, so the list has to be in order of day
  // and not empty.
  const fixtures = archive.season(sport, season).regularFixtures;
  const first = fixtures[0].day;
  return {
    lastDay: season === archive.years[0] ? sportsDayOf(Date.now()) : fixtures[fixtures.length - 1].day,
    // Keyed by board type, so that calendar[type] serves weeks and months alike. The 1 makes the
    // week of the first game week 1.
    [Weekly]: (day: string) => weekOf(day, sport) - weekOf(first, sport) + 1,
    [Monthly]: (day: string) => monthOf(day) - monthOf(first) + 1,
  };
}

/** Of the oldest season only the whole is kept. */
export function categoriesOf(world: World, sport: SportTypes): LeaderboardCategory[] {
  const { years } = world.schedule.archive;
  const { playoffs } = leagueOf(sport);
  return years.flatMap((season, back) => {
    const calendar = calendarOf(world, sport, season);
    const category = (type: KarmaLeaderboardTypes, periods = 1) => ({
      season,
      seasonDisplay: `${season} season`,
      type,
      typeValues: rangeRight(1, periods + 1),
    });
    if (back === years.length - 1) return [category(Season)];
    return [
      ...[Weekly, Monthly].map((type) => category(type, calendar[type](calendar.lastDay))),
      ...(playoffs && back > 0 ? [category(Postseason)] : []),
      category(Season),
    ];
  });
}

export function seasonPeriod(
  world: World,
  sport: SportTypes,
  season: number,
  type: string,
  value: number,
): Counts {
  const calendar = calendarOf(world, sport, season);
  // Karma without an occasion belongs to no season and is left out here.
  const ofSeason: Counts = ({ occasion }) => occasion?.sport === sport && occasion.season === season;
  if (type === Season) return ofSeason;
  if (type === Postseason)
    return (entry) => ofSeason(entry) && entry.occasion?.seasonType === SeasonTypes.Postseason;
  if (type === Weekly || type === Monthly)
    return (entry) => ofSeason(entry) && calendar[type](entry.day) === value;
  // Only an unknown type is refused. A week or month outside the season simply matches no entry.
  throw new Refusal(404, `There is no ${type} leaderboard`);
}
