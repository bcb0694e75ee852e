/*
 * Reads a pool together with its entry, reads the payout info, and sends the update of an entry.
 * The two reads hand back named fields only, while the update passes its answer on whole.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id } from '@/api/records/common';
import type { PayoutInfo, PoolEntry, PoolRecord } from '@/api/records/contests';
import { pick } from '@/api/tools/pick';

/** Pools: contests over several polls. */
export class PoolDal extends DalBase {
  GetPool = async ({ poolId }: { poolId: Id }) => {
    const body = await this.Get<{ pool: PoolRecord; entry: PoolEntry | null }>(path`/pools/${poolId}`);
    return pick(body, 'pool', 'entry');
  };

  GetPayoutInfo = async ({ poolId }: { poolId: Id }) =>
    pick(await this.Get<{ info: PayoutInfo }>(path`/pools/${poolId}/payout`), 'info');

  /**
   * No body is given. `isPayment` stands where other calls have `data` or `params`, so it is an
   * option of the request and not a field of the entry.
   */
  UpdatePoolEntry = async ({ poolId }: { poolId: Id }) =>
    this.Put<{ entry: PoolEntry | null }>(path`/pools/${poolId}`, { isPayment: true });
}
