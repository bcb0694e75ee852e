/*
 * Serves two views of earnings: what a person's passes got on one day, and what a player or team
 * earned over a season. The first groups payouts by pass and shows their shares, cut at the cap
 * where one applied. The second sums base earnings by day, without regard to any pass, so its
 * numbers carry no level multiplier.
 */
import { groupBy, orderBy, sumBy } from 'es-toolkit';
import type { PassDayEarnings, PassEarningsBreakdown } from '../../src/api/records/passes';
import { pageAfter } from '../paging';
import { passRecordOf } from '../passes/Pass';
import type { Line } from '../seasons/resultOf';
import { Seasons } from '../seasons/Seasons';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { dayWithYear, shortDay } from '../wording';
import { askedEntity } from './askedEntity';
import { Earnings } from './Earnings';
import { baseEarningsOf, totalOf } from './shares';

export function earningsRoutes(route: Route, world: World): void {
  const earnings = world.of(Earnings);

  route(
    'GET /userpassearnings/day/:day',
    ({
      params: { day },
      query,
      account,
    }): { breakdowns: PassEarningsBreakdown[]; dayDisplay: string; emptyMessage: string } => {
      const byPass = groupBy(earnings.payoutsOn(account, day), ({ pass }) => pass.id);
      const breakdowns = Object.values(byPass).map((payouts) => {
        const [{ pass }] = payouts;
        // A pass can have several payouts on a day if its team played more than once, so their
        // shares are put together. The index over all of them then serves as a unique id.
        const shares = payouts.flatMap((payout) => payout.shares);
        return {
          id: pass.id,
          userPass: passRecordOf(pass, account),
          totalEarnings: totalOf(shares),
          infos: shares.map(({ label, value }, id) => ({
            id,
            label,
            value: `${value > 0 ? '+' : ''}${value}`,
          })),
        };
      });
      // Sorted before the page is cut, so that pages continue one another.
      return {
        breakdowns: pageAfter(orderBy(breakdowns, ['totalEarnings'], ['desc']), query.before),
        dayDisplay: dayWithYear.format(new Date(day)),
        emptyMessage: 'None of your cards earned on this day.',
      };
    },
  );

  route(
    'GET /userpassearnings/:sport/season/:season/entity/:entityType/:entityId',
    ({ params }): { earnings: PassDayEarnings[]; info: { total: number; seasonLabel: string } } => {
      const who = askedEntity(world, params);
      const season = world.of(Seasons).yearOf(params.season);
      // Turned to latest first, and the days grouped below keep that order. Reversing in place is
      // fine, as seasonOf builds a new array.
      const lines = earnings.seasonOf(who, season).reverse();
      const dayOf = ({ game }: Line) => game.day;
      return {
        earnings: Object.entries(groupBy(lines, dayOf)).map(([day, own]) => ({
          day,
          dayDisplay: shortDay.format(new Date(day)),
          earnings: sumBy(own, baseEarningsOf),
          playerBoxScoreIds: 'position' in who ? own.map(({ boxScoreId }) => boxScoreId) : undefined,
        })),
        info: { total: sumBy(lines, baseEarningsOf), seasonLabel: `${season} season` },
      };
    },
  );
}
