import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import type { World } from '../World';

/** The joke of 1 April: which games have matched with whom. */
export class Dating {
  /** A developer's switch: by the date, Home would be another page for the tests of one day a year. */
  isOn = false;
  /** Somewhere to try it, whatever the date. */
  readonly day = `${new Date().getFullYear() + 1}-04-01`;
  private readonly courtships = new PerAccount(() => ({
    asked: new Set<number>(),
    matched: new Set<number>(),
  }));

  constructor({ schedule }: World) {
    schedule.farDays.add(this.day);
  }

  /** Ids of games, in the order in which they matched. */
  matchesOf(account: Account | undefined): number[] {
    return account ? [...this.courtships.of(account).matched] : [];
  }

  /** Every third game wants to be asked twice. A guest always matches, and is not remembered. */
  ask(account: Account | undefined, gameId: number): boolean {
    if (!account) return true;
    const { asked, matched } = this.courtships.of(account);
    if (gameId % 3 !== 1 || asked.has(gameId)) matched.add(gameId);
    asked.add(gameId);
    return matched.has(gameId);
  }
}
