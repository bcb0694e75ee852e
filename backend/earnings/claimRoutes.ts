/*
 * Serves the "On This Day" pages: the days on offer, what a person's passes earned on one of them,
 * and the claim itself. Claims decides what may be claimed and books it, while these routes check
 * the day and shape the answer. With a pollId the same address lists cards for a wager instead,
 * which come from WagerCards and have their own count of claims.
 */
import { groupBy, pick } from 'es-toolkit';
import type { EarningsDay, HelpLink, HistoricalEarnings, PassEarning } from '../../src/api/records/cards';
import type { Id } from '../../src/api/records/common';
import type { SportTypes } from '../../src/constants/SharedConstants';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import type { Account } from '../accounts/Account';
import { Passes } from '../passes/Passes';
import { WagerCards } from '../polls/WagerCards';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { shortDay } from '../wording';
import { Claims } from './Claims';

const noEarnings = 'None of your cards earned on this day.';
const dayDisplayOf = (day: string) => shortDay.format(new Date(day));

function bySport(earnings: readonly PassEarning[]) {
  // Groups keep the order of the list. With earnings of 90 for NBA, 80 for NFL and 20 for NBA, NBA
  // comes first with 90 and 20, then NFL with 80.
  const groups = groupBy(earnings, ({ sport }) => sport as SportTypes);
  return (Object.keys(groups) as SportTypes[]).map((sport) => ({
    sport,
    label: SportTypeDisplay[sport]?.label ?? sport,
    passEarnings: groups[sport],
  }));
}

export function claimRoutes(route: Route, world: World): void {
  const claims = world.of(Claims);

  // Takes a viewer who may be missing: a guest gets an empty list with a hint to sign up, not a
  // refusal.
  function forWager(account: Account | undefined): HistoricalEarnings {
    const headerDisplay = 'On This Day';
    if (!account)
      return { headerDisplay, sportEarnings: [], emptyMessage: 'Sign up to collect cards for your picks.' };
    const cards = world.of(WagerCards);
    return {
      headerDisplay,
      subHeaderDisplay: 'Put a card on your pick. If it wins, the card pays out again.',
      emptyMessage: 'Cards that earned yesterday can be put on your picks.',
      helpLink: { key: 'polls', text: 'Learn more' },
      sportEarnings: bySport(cards.of(account)).map((group) => ({
        ...group,
        claimsRemaining: cards.remaining(account, group.sport),
        claimsRemainingDisplay: cards.remainingDisplay(account, group.sport),
      })),
    };
  }

  // Guests and people without passes get no days, only the hint how to start.
  route(
    'GET /cardhistoricalearnings/info',
    ({ viewer }): { days: EarningsDay[]; emptyMessage?: string; helpLink?: HelpLink } =>
      viewer && world.of(Passes).of(viewer).length > 0
        ? { days: claims.days.map((value) => ({ value, label: dayDisplayOf(value) })) }
        : {
            days: [],
            emptyMessage: 'Get a card to claim what it earned on past days.',
            helpLink: { key: 'virtualCurrency', text: 'Learn more' },
          },
  );

  route('GET /cardhistoricalearnings', (asked): HistoricalEarnings => {
    // Without a day the one that can be claimed is shown. A pollId goes first, and the day is then
    // ignored.
    const { pollId, day = claims.activeDay } = asked.query;
    if (pollId) return forWager(asked.viewer);
    // Older days and today are turned down here, before anything is computed for them.
    if (!claims.days.includes(day)) throw new Refusal(404, 'That day is not offered.');
    const { account } = asked;
    const isActiveDay = day === claims.activeDay;
    return {
      isActiveDay,
      dayDisplay: dayDisplayOf(day),
      emptyMessage: noEarnings,
      detailMessage: isActiveDay ? undefined : 'This day can no longer be claimed.',
      sportEarnings: bySport(claims.earningsOn(account, day)).map((group) => ({
        ...group,
        claimsRemaining: claims.remaining(account, group.sport),
      })),
    };
  });

  route(
    'PUT /cardhistoricalearnings',
    ({
      account,
      body,
    }): { claimsRemaining: number; updatedProcessedPass: Partial<PassEarning>; message: string } => {
      // Given the account, this refuses a pass that belongs to somebody else; claim itself does
      // not check who asks.
      const pass = world.of(Passes).asked(body<{ userPassId: Id }>().userPassId, account);
      const claimed = claims.claim(pass);
      // Counted after the claim, so the first claim in a sport gives 1 and the second 0.
      return {
        claimsRemaining: claims.remaining(account, pass.sport),
        updatedProcessedPass: pick(claimed, ['claimDisplay', 'isDisabled']),
        message: `Claimed ${claimed.totalEarnings} Zib`,
      };
    },
  );
}
