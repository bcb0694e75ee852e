import { sumBy } from 'es-toolkit';
import type { BalanceHold, CurrencyTransaction } from '../../src/api/records/currency';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** Where a press on the transaction leads, and the emoji at its end. The markets book with the type "prediction". */
type BookingDetails = CurrencyTransaction['additionalInfo'] & Partial<Pick<CurrencyTransaction, 'type'>>;

/** What ties an amount up: the listing of a bid, an offer, an order. */
export type HoldReason = Pick<BalanceHold, 'type' | 'holdId'>;

interface Hold extends BalanceHold {
  value: number;
}

const keyOf = ({ type, holdId }: HoldReason) => `${type}-${holdId}`;

/** The one ledger of virtual currency: whatever pays, costs or ties up an amount books here. */
export class Balances {
  /** Since the backend started, newest first. */
  readonly transactions = new PerAccount<CurrencyTransaction[]>(() => []);
  private readonly holds = new PerAccount(() => new Map<string, Hold>());
  private readonly world: World;
  /** The ids below are those of the made-up past. */
  private lastId = 1000;

  constructor(world: World) {
    this.world = world;
  }

  /**
   * A cost is negative, and refused to who can't pay it: book it before anything else changes. What is free leaves
   * no line. Every device hears of the new balance: answers don't tell it.
   */
  book(account: Account, value: number, display: string, details: BookingDetails = {}): void {
    if (!Number.isSafeInteger(value)) throw new Refusal(400, 'That is no whole amount.');
    this.refuseUnpayable(account, -value);
    if (value === 0) return;
    const { type = 'vc', ...additionalInfo } = details;
    const transactions = this.transactions.of(account);
    // Predictions are paged by their time, so no two may share one.
    const earliest = Date.parse(transactions[0]?.createdAt ?? '') + 1 || 0;
    const createdAt = new Date(Math.max(Date.now(), earliest)).toISOString();
    this.lastId += 1;
    transactions.unshift({
      id: this.lastId,
      type,
      value,
      display,
      createdAt,
      transactedAt: createdAt,
      additionalInfo,
    });
    const virtualCurrencyBalance = account.user.virtualCurrencyBalance + value;
    this.world.accounts.change({ account }, { virtualCurrencyBalance });
  }

  /** What is held stays part of the balance, but can be spent on nothing else than what it is held for. */
  spendable(account: Account, reason?: HoldReason): number {
    const own = reason ? (this.holds.of(account).get(keyOf(reason))?.value ?? 0) : 0;
    return account.user.virtualCurrencyBalance - this.held(account) + own;
  }

  canPay(account: Account, cost: number, reason?: HoldReason): boolean {
    return cost <= this.spendable(account, reason);
  }

  /** Why the person cannot pay that, if so. */
  objection(account: Account, cost: number, reason?: HoldReason): string | undefined {
    if (this.canPay(account, cost, reason)) return undefined;
    return cost <= account.user.virtualCurrencyBalance
      ? 'Too much of your balance is on hold.'
      : 'Your balance is too low for that.';
  }

  held(account: Account): number {
    return sumBy(this.holdsOf(account), ({ value }) => value);
  }

  /** Newest first. */
  holdsOf(account: Account): Hold[] {
    return [...this.holds.of(account).values()].reverse();
  }

  /** Takes the place of an earlier hold for the same reason, which stays if this one is refused. */
  hold(account: Account, reason: HoldReason, value: number): void {
    if (!Number.isSafeInteger(value) || value < 0) throw new Refusal(400, 'That is no whole amount.');
    this.refuseUnpayable(account, value, reason);
    this.release(account, reason);
    if (value === 0) return;
    const { type, holdId } = reason;
    const id = keyOf(reason);
    this.holds.of(account).set(id, { id, type, holdId, value, updatedAt: new Date().toISOString() });
  }

  /** Answers what was held, which can be spent again: a bid that wins is released and then booked. */
  release(account: Account, reason: HoldReason): number {
    const holds = this.holds.of(account);
    const value = holds.get(keyOf(reason))?.value ?? 0;
    holds.delete(keyOf(reason));
    return value;
  }

  private refuseUnpayable(account: Account, cost: number, reason?: HoldReason): void {
    const objection = this.objection(account, cost, reason);
    if (objection) throw new Refusal(400, objection);
  }
}
