/*
 * Covers the virtual currency: balance information, the feed of transactions, buying packs and the
 * holds on a balance. Buying has two separate ways, a web checkout whose page address is returned,
 * and a receipt from an Apple in-app purchase that is passed on to the server. Neither returns a
 * new balance, so callers read the currency info again afterwards.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, RefusableAnswer, SuccessAnswer, Timestamp } from '@/api/records/common';
import type { BalanceHold, CurrencyInfo, CurrencyTransaction } from '@/api/records/currency';
import { pick } from '@/api/tools/pick';

export class VirtualCurrencyDal extends DalBase {
  GetVirtualCurrencyInfo = async () =>
    pick(await this.Get<{ info: CurrencyInfo }>(path`/virtualcurrencyinfo`), 'info');

  /**
   * Continues from a position given as an id and a creation time, both optional. Each page also
   * brings `info`, so the balance can be refreshed along with the items.
   */
  GetVirtualCurrencyFeed = async (args: { before?: Id | null; beforeCreatedAt?: Timestamp | null }) => {
    const { before, beforeCreatedAt } = args;
    const body = await this.Get<{ items: CurrencyTransaction[]; info: CurrencyInfo }>(
      path`/virtualcurrencyfeed`,
      { params: { before, beforeCreatedAt } },
    );
    return pick(body, 'items', 'info');
  };

  /** The web page on which that pack is paid for. */
  GetPurchaseUrl = async ({ priceId }: { priceId: Id }) =>
    pick(await this.Post<{ url: string }>(path`/virtualcurrencycheckout`, { data: { priceId } }), 'url');

  ProcessApplePurchaseReceipt = async (args: {
    receipt: string;
    productId: string;
    transactionId?: string;
  }) => {
    // The receipt is passed on unread; whether it counts is told by `success` and `message`.
    const { receipt, productId, transactionId } = args;
    const body = await this.Post<RefusableAnswer>(path`/appleinapppurchase`, {
      data: { receipt, productId, transactionId },
    });
    return pick(body, 'success', 'message');
  };

  /**
   * The outer `data` is the request option and the inner one a field, so the record is sent
   * wrapped as `{ data: record }`.
   */
  LogPurchaseData = async ({ data }: { data: Record<string, unknown> }) =>
    pick(await this.Post<SuccessAnswer>(path`/logpurchasedata`, { data: { data } }), 'success');

  GetBalanceHolds = async () =>
    pick(await this.Get<{ holds: BalanceHold[] }>(path`/virtualcurrencybalanceholds`), 'holds');
}
