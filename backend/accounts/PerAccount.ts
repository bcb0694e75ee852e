import type { Account } from './Account';

/** What a domain keeps for each person. It is made on first use, and goes with the account. */
export class PerAccount<Value> {
  private readonly values = new WeakMap<Account, Value>();
  private readonly make: (account: Account) => Value;

  constructor(make: (account: Account) => Value) {
    this.make = make;
  }

  of(account: Account): Value {
    if (!this.values.has(account)) this.values.set(account, this.make(account));
    return this.values.get(account) as Value;
  }
}
