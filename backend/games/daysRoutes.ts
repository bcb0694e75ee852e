import { range, sumBy } from 'es-toolkit';
import type { GameRecord } from '../../src/api/records/content';
import type { GameDaysAnswer } from '../../src/api/records/games';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { addDays, sportsDayOf } from './sportsDay';

const monthOf = (day: string) => day.slice(0, 7);

/** Games by day and by month. */
export function daysRoutes(route: Route, { schedule }: World): void {
  const gamesOn = (days: string[], sport: string, teamId?: string) =>
    days
      .flatMap((day) => schedule.sports(sport).flatMap((one) => schedule.gamesOn(one, day, Date.now())))
      .filter((game) => !teamId || [game.homeTeamId, game.awayTeamId].includes(Number(teamId)))
      .sort((a, b) => a.dateTime.localeCompare(b.dateTime));

  route(
    'GET /games/:sport/day/:day',
    ({ params: { sport, day }, query: { teamId, beforeDay = day } }): { games: GameRecord[] } => {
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
      const days = isByMonth ? seasonDays(today, season) : range(-7, 8).map((index) => addDays(today, index));
      const latestDay = days.findLast((day) => day <= today) ?? days[0] ?? today;
      const latest = isByMonth ? days.filter((day) => monthOf(day) === monthOf(latestDay)) : [latestDay];
      // Other days are not played just to be counted: every team has one game on each.
      const usual = teamId ? 1 : sumBy(schedule.sports(sport), (one) => schedule.gamesPerDay(one));
      return {
        days: days.map((day) => ({
          day,
          count: day === today ? gamesOn([day], sport, teamId).length : usual,
        })),
        games: gamesOn(latest, sport, teamId),
        latestDay,
      };
    },
  );
}

/** Eight weeks back and three ahead; of a past season, its last eight weeks. A season ends with its year. */
function seasonDays(today: string, season?: string): string[] {
  const middle = /^\d{4}$/.test(season ?? '') && `${season}-12-31` < today ? `${season}-12-31` : today;
  return range(-56, 22)
    .map((index) => addDays(middle, index))
    .filter((day) => !season || day.startsWith(season));
}
