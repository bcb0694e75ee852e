import { sumBy } from 'es-toolkit';
import type { ReferralEntry } from '../../src/api/records/users';
import { type Account, briefRecord, type User } from '../accounts/Account';
import { Balances } from '../currency/Balances';
import { Rewards } from '../karma/Rewards';
import { textOf } from '../visibleText';
import type { World } from '../World';

export const maxReferrals = 10;

const tasks: { label: string; zib: number; isDone: (user: User) => boolean }[] = [
  { label: 'Sign up', zib: 0, isDone: () => true },
  { label: 'Favorite a team or a player', zib: 50, isDone: ({ following }) => following.length > 0 },
  { label: 'Earn 100 karma', zib: 100, isDone: ({ karma }) => karma >= 100 },
];

export const fullReward = sumBy(tasks, ({ zib }) => zib);

export const referralCodeOf = ({ user }: Account) => `KIVO${user.id}`;

interface Referral {
  referrer: Account;
  referredAt: string;
  /** A task stays done, so that it pays only once. */
  done: Set<string>;
}

/** Who joined with whose code. */
export class Referrals {
  private readonly world: World;
  /** Also of those who never finish signing up, and are then forgotten. */
  private readonly byNewcomer = new WeakMap<Account, Referral>();

  constructor(world: World) {
    this.world = world;
  }

  /** The last try at signing up counts. Says whether the code is anybody's. */
  join(newcomer: Account, code?: string, at = Date.now()): boolean {
    const wanted = textOf(code).trim().toUpperCase();
    const referrer = this.world.accounts.all.find(
      (each) => each !== newcomer && referralCodeOf(each) === wanted,
    );
    this.byNewcomer.delete(newcomer);
    if (referrer)
      this.byNewcomer.set(newcomer, { referrer, referredAt: new Date(at).toISOString(), done: new Set() });
    return referrer !== undefined;
  }

  /** The newcomer has finished signing up. */
  welcome(newcomer: Account): void {
    const referrer = this.byNewcomer.get(newcomer)?.referrer;
    if (referrer) this.world.of(Rewards).referral(referrer, newcomer);
  }

  /** Pays for what has been done since the last look. */
  collect(account: Account): ReferralEntry[] {
    const own = this.world.accounts.all.flatMap((newcomer) => {
      const referral = this.byNewcomer.get(newcomer);
      return referral?.referrer === account ? [{ newcomer, ...referral }] : [];
    });
    return own.slice(0, maxReferrals).map(({ newcomer, referredAt, done }) => {
      for (const { label, zib, isDone } of tasks) {
        if (done.has(label) || !isDone(newcomer.user)) continue;
        done.add(label);
        if (zib) this.world.of(Balances).book(account, zib, `Referral of @${newcomer.user.userName}`);
      }
      return {
        referredUserId: newcomer.user.id,
        user: briefRecord(newcomer),
        referredAt,
        tasks: tasks.map(({ label, zib }) => ({ label, zib, isCompleted: done.has(label) })),
      };
    });
  }
}
