/*
 * Keeps each account's standing in each group: how often it was punished, whether a timeout runs,
 * and whether it was kicked out. Each change replaces the whole standing through set, which also
 * passes the resulting status on to the group's member. Timeouts end by a timer that compares
 * standings by identity, so a stored standing must not be changed in place.
 */
import { GroupMemberStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { carryOn } from '../server/carryOn';
import type { World } from '../World';
import type { Group } from './Group';
import { Groups } from './Groups';
import { membershipOf } from './rights';

interface Standing {
  banCount: number;
  /** While a timeout lasts. */
  banLiftedAt?: string;
  isKickedAndBanned?: boolean;
}

const timeoutMs = 24 * 3_600_000;

/** Timeouts and bans. They outlast the membership: leaving and joining again ends neither. */
export class Bans {
  private readonly groups: Groups;
  private readonly standings = new PerAccount(() => new Map<number, Standing>());

  constructor(world: World) {
    this.groups = world.of(Groups);
  }

  of(account: Account, { id }: Group): Standing {
    return this.standings.of(account).get(id) ?? { banCount: 0 };
  }

  statusOf(account: Account, group: Group): GroupMemberStatuses {
    return this.of(account, group).banLiftedAt ? GroupMemberStatuses.Banned : GroupMemberStatuses.Active;
  }

  /** One that is under way gets longer. */
  timeOut(account: Account, group: Group, forMs = timeoutMs): void {
    const { banCount, banLiftedAt } = this.of(account, group);
    // A second timeout starts from the end of the first: with 5 hours left, another 24 end it 29
    // hours from now.
    const end = (banLiftedAt ? Date.parse(banLiftedAt) : Date.now()) + forMs;
    const standing = { banCount: banCount + 1, banLiftedAt: new Date(end).toISOString() };
    this.set(account, group, standing);
    const lift = () => {
      // A later timeout, a kick or a lift has stored another object by then, so the old timer does
      // nothing and cannot cut the newer standing short.
      if (this.of(account, group) === standing) carryOn('Lifting a ban', () => this.lift(account, group));
    };
    // A longer wait would end at once.
    setTimeout(lift, Math.min(end - Date.now(), 2 ** 31 - 1)).unref?.();
  }

  kick(account: Account, group: Group): void {
    if (membershipOf(account, group.id)) this.groups.remove(group, account);
    // The new standing has no banLiftedAt, which replaces a running timeout and makes its timer
    // harmless.
    this.set(account, group, { banCount: this.of(account, group).banCount + 1, isKickedAndBanned: true });
  }

  lift(account: Account, group: Group): void {
    // Only the count survives.
    this.set(account, group, { banCount: this.of(account, group).banCount });
  }

  private set(account: Account, group: Group, standing: Standing): void {
    // Has to come before the next line, since statusOf reads the standing just stored.
    this.standings.of(account).set(group.id, standing);
    this.groups.changeMember(group, account, { status: this.statusOf(account, group) });
  }
}
