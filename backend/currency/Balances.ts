import type { CurrencyTransaction } from '../../src/api/records/currency';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** The one ledger of virtual currency: whatever pays or costs books here. */
export class Balances {
  /** Newest first. */
  readonly transactions = new PerAccount<CurrencyTransaction[]>(() => []);
  private readonly world: World;
  private lastId = 0;

  constructor(world: World) {
    this.world = world;
  }

  /** A cost is negative, and refused to who can't pay it. Every device hears of the new balance: answers don't tell it. */
  book(account: Account, value: number, display: string): void {
    const virtualCurrencyBalance = account.user.virtualCurrencyBalance + value;
    if (virtualCurrencyBalance < 0) throw new Refusal(400, 'Your balance is too low for that.');
    const createdAt = new Date().toISOString();
    this.lastId += 1;
    this.transactions
      .of(account)
      .unshift({ id: this.lastId, type: 'vc', value, display, createdAt, transactedAt: createdAt });
    this.world.accounts.change({ account }, { virtualCurrencyBalance });
  }
}
