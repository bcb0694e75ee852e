/*
 * Serves a pool over three routes: reading it with the viewer's picks, entering it, and reading
 * its payout table. Each request looks the pool up in `Pools`, whose settled flag and set of
 * entrants decide what is shown. Without a viewer the answers hold no picks, no entry and no
 * result.
 */
import type { PayoutInfo, PoolEntry, PoolRecord } from '../../src/api/records/contests';
import type { Account } from '../accounts/Account';
import { entryKarma, prizes } from '../polls/karmaAmounts';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { isOpen, missesOf, type Pool, Pools } from './Pools';

/**
 * Null covers both guests and people who have not entered.
 */
const entryOf = ({ entrants, isSettled }: Pool, account: Account | undefined): PoolEntry | null =>
  account && entrants.has(account) ? { isSettled } : null;

/**
 * Stays undefined until the pool is settled. With three polls and one miss the text begins "You
 * got 2 of 3 right"; a prize is named only when the table has one for that number of misses.
 */
function resultOf(pool: Pool, account: Account | undefined): string | undefined {
  if (!account || !entryOf(pool, account)?.isSettled) return;
  const misses = missesOf(pool, account);
  const score = `You got ${pool.polls.length - misses} of ${pool.polls.length} right`;
  return prizes[misses] ? `${score} and won ${prizes[misses]} karma.` : `${score}.`;
}

function routes(route: Route, world: World): void {
  route('GET /pools/:poolId', ({ params, viewer }): { pool: PoolRecord; entry: PoolEntry | null } => {
    const pool = world.of(Pools).get(params.poolId);
    const polls = pool.polls.map(({ record, votes }) => {
      const vote = viewer && votes.get(viewer);
      return { poll: record, response: vote ? { pollOptionId: vote.pollOptionId } : null };
    });
    const confirmationMessage = `Entering costs ${entryKarma} karma. You can change each pick until its game starts.`;
    return {
      pool: { id: pool.id, polls, isOpen: isOpen(pool), maxEntryKarma: entryKarma, confirmationMessage },
      entry: entryOf(pool, viewer),
    };
  });

  route('PUT /pools/:poolId', ({ params, account }): { entry: PoolEntry | null } => {
    const pools = world.of(Pools);
    const pool = pools.get(params.poolId);
    // Throws when entry is refused, so the answer below is reached only by somebody who is in the
    // pool.
    pools.enter(pool, account);
    return { entry: entryOf(pool, account) };
  });

  route('GET /pools/:poolId/payout', ({ params, viewer }): { info: PayoutInfo } => {
    const pool = world.of(Pools).get(params.poolId);
    // The index in `prizes` is the number of misses, so with three polls the rows read 3 of 3, 2
    // of 3 and so on.
    const count = pool.polls.length;
    return {
      info: {
        payoutInfoItems: prizes.map((prizeAmount, misses) => ({
          prizeAmount,
          rankDisplay: `${count - misses} of ${count}`,
        })),
        descriptionText: 'Paid by right picks when the last game ends.',
        entryPayoutText: resultOf(pool, viewer),
      },
    };
  });
}

export const poolsDomain: Domain = { routes: [routes] };
