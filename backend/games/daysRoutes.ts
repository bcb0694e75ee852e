/*
 * Answers with the games of a span of days, or with a calendar of counts beside the games of its
 * latest day or month. Both routes gather games through `gamesOn`, which filters by team and sorts
 * by start. Counts for days other than today come from the schedule, without playing the games.
 */
import { range, sumBy } from 'es-toolkit';
import type { GameRecord } from '../../src/api/records/content';
import type { GameDaysAnswer } from '../../src/api/records/games';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { daysAhead } from './Schedule';
import { addDays, sportsDayOf } from './sportsDay';

const monthOf = (day: string) => day.slice(0, 7);

/** Games by day and by month. */
export function daysRoutes(route: Route, { schedule }: World): void {
  const gamesOn = (days: string[], sport: string, teamId?: string) =>
    days
      .flatMap((day) => schedule.sports(sport).flatMap((one) => schedule.gamesOn(one, day, Date.now())))
      .filter((game) => !teamId || [game.homeTeamId, game.awayTeamId].includes(Number(teamId)))
      .sort((a, b) => a.dateTime.localeCompare(b.dateTime));

  // Today is counted from its real list, since games are added to it and old finals leave it as
  // the day goes on.
  const countOn = (day: string, sport: string, teamId?: string) =>
    day === sportsDayOf(Date.now())
      ? gamesOn([day], sport, teamId).length
      : sumBy(schedule.sports(sport), (one) => schedule.countOn(one, day, Number(teamId) || undefined));

  route(
    'GET /games/:sport/day/:day',
    ({ params: { sport, day }, query: { teamId, beforeDay = day } }): { games: GameRecord[] } => {
      // Without `beforeDay` just `day` itself is left; from 2026-03-14 with `beforeDay` 2026-03-16
      // it is three days. The span ends after 31 days, however late `beforeDay` is.
      const days = range(31).map((index) => addDays(day, index));
      return {
        games: gamesOn(
          days.filter((each) => each <= beforeDay),
          sport,
          teamId,
        ),
      };
    },
  );

  route(
    'GET /games/:sport/days',
    ({ params: { sport }, query: { view, season, teamId } }): GameDaysAnswer => {
      const today = sportsDayOf(Date.now());
      const isByMonth = view === 'month';
      const days = isByMonth
        ? seasonDays(today, schedule.archive.years[0], season).filter(
            (day) => countOn(day, sport, teamId) > 0,
          )
        : range(-7, 8).map((index) => addDays(today, index));
      // The last day that is not in the future, or else the first to come; with no days at all,
      // today.
      const latestDay = days.findLast((day) => day <= today) ?? days[0] ?? today;
      const latest = isByMonth ? days.filter((day) => monthOf(day) === monthOf(latestDay)) : [latestDay];
      return {
        days: days.map((day) => ({ day, count: countOn(day, sport, teamId) })),
        games: gamesOn(latest, sport, teamId),
        latestDay,
      };
    },
  );
}

/** The weeks around today, or around this day of a past season's year: they hold all its games, playoffs too. */
function seasonDays(today: string, current: number, season?: string): string[] {
  // With 2026 under way, season 2024 is 2 years back and moves the days by 730. Anything but four
  // digits counts as the current season, and a later year gives no days.
  const yearsBack = /^\d{4}$/.test(season ?? '') ? current - Number(season) : 0;
  return yearsBack < 0
    ? []
    : range(-56, daysAhead + 1).map((index) => addDays(today, index - yearsBack * 365));
}
