/*
 * Turns karma entries into trophies for the places people took on boards whose time is up. Entries
 * are split by season and sport, then summed for each week and month and, once the season is past,
 * for the season as a whole. The place in a sum becomes the rank. The first archived year is taken
 * as the current season and the last as the oldest.
 */
import { groupBy, memoize } from 'es-toolkit';
import type { LeaderboardTrophyRecord } from '../../src/api/records/achievements';
import { KarmaLeaderboardTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Karma } from '../karma/Karma';
import type { KarmaEntry, Occasion } from '../karma/KarmaEntry';
import { calendarOf } from '../karma/periods';
import { sumsOf } from '../karma/standingsOf';
import type { World } from '../World';

const { Weekly, Monthly, Season } = KarmaLeaderboardTypes;

type Won = LeaderboardTrophyRecord & { account: Account };

/** The first hundred of every week, month and season that has a board and is over. */
export function leaderboardTrophies(world: World): Won[] {
  const { years } = world.schedule.archive;
  const seasons = groupBy(
    world.of(Karma).entries.filter(({ occasion }) => occasion && years.includes(occasion.season)),
    ({ occasion }) => `${occasion?.season} ${occasion?.sport}`,
  );
  return Object.values(seasons).flatMap((entries) => {
    // A group exists because an entry fell into it, and entries without an occasion were filtered
    // out before, so both the first entry and the cast hold.
    const { sport, season } = entries[0].occasion as Occasion;
    const calendar = calendarOf(world, sport, season);
    const isCurrent = season === years[0];
    // The id names the board and not the holder, so the winners of one board share it. Ranks
    // follow the order in which sumsOf returns its rows, starting from 1.
    const award = (type: KarmaLeaderboardTypes, typeValue: number, counted: KarmaEntry[]) =>
      sumsOf(counted)
        .slice(0, 100)
        .map(({ account }, index) => ({
          id: `${sport}_${season}_${type}_${typeValue}`,
          type,
          typeValue,
          sport,
          season,
          rank: index + 1,
          account,
        }));
    // The oldest year gets season trophies without weekly or monthly ones. If the archive holds a
    // single year, that year is current as well, and nothing is awarded.
    const periods = (season === years.at(-1) ? [] : [Weekly, Monthly]).flatMap((type) => {
      const periodOf = memoize(calendar[type]);
      // The period that holds the last day still runs in the current season. If that day is in
      // week 12, weeks up to 11 count now, and week 12 joins them once the season is past.
      const last = periodOf(calendar.lastDay) - (isCurrent ? 1 : 0);
      // Grouping makes the period numbers into text keys, hence the way back through Number.
      return Object.entries(groupBy(entries, ({ day }) => periodOf(day)))
        .filter(([period]) => Number(period) <= last)
        .flatMap(([period, counted]) => award(type, Number(period), counted));
    });
    return isCurrent ? periods : [...award(Season, 1, entries), ...periods];
  });
}
