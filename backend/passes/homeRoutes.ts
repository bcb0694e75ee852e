/*
 * Answers Home's request for one sport and day by matching the teams of that day's games with the
 * caller's passes of the newest season, then cutting the row short and counting the rest.
 */
import type { BoostControlInfo } from '../../src/api/records/passes';
import { teamIdOf } from '../earnings/Earnings';
import { sportsDayOf } from '../games/sportsDay';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { passRecordOf } from './Pass';
import { Passes } from './Passes';

const mostShown = 4;

/** The row of Home with the passes of those who play on the day. */
export function homeRoutes(route: Route, world: World): void {
  route('GET /home/:sport/boostcontrol', ({ params: { sport }, query, account }): BoostControlInfo => {
    const { schedule } = world;
    const today = sportsDayOf(Date.now());
    // A request without a day means today, which also decides the header and the upsell.
    const { day = today } = query;
    const teamIds = schedule
      .gamesOn(sport, day, Date.now())
      .flatMap(({ homeTeam, awayTeam }) => [homeTeam.id, awayTeam.id]);
    const held = world
      .of(Passes)
      .of(account)
      .filter((pass) => pass.sport === sport && pass.season === schedule.archive.years[0]);
    const playing = held.filter(({ who }) => teamIds.includes(teamIdOf(who)));
    // Six playing cards give four shown and numMore 2; three give 0, not -1. The upsell looks at
    // held, not playing, so an owner whose cards rest today is not urged to buy.
    return {
      header: day === today ? 'Your cards today' : 'Your cards',
      userPasses: playing.slice(0, mostShown).map((pass) => passRecordOf(pass, account)),
      numMore: Math.max(playing.length - mostShown, 0),
      shouldUpsell: held.length === 0 && day === today,
    };
  });
}
