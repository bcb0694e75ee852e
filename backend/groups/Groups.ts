/*
 * Holds the group records in memory and writes each membership into the member's account. The
 * public methods build on one another: creating a group hands it to its admin, which adds that
 * person, and adding or removing someone ends in `change`, which rebuilds the members' copies. New
 * lists leave through `store`. `known` and `asked` return the live record, not a copy, so whoever
 * holds one sees later changes to it.
 */
import type { Id } from '../../src/api/records/common';
import type { GroupRecord } from '../../src/api/records/groups';
import type { Account } from '../accounts/Account';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { asMember, asOutsider, type Group, type Membership } from './Group';
import { membershipOf } from './rights';
import { furtherGroups, sharedGroups } from './seedGroups';

/**
 * The groups, and the only place that changes who is in them. A membership is kept where every other domain reads
 * it, in the person's own `groups`; each change reaches all of that person's devices.
 */
export class Groups {
  private readonly world: World;
  /**
   * Each seed is copied because `change` writes into the record itself; without the copy those
   * writes would end up in the imported seed lists.
   */
  private readonly byId = new Map(
    [...sharedGroups, ...furtherGroups].map((group) => [group.id, { ...group }]),
  );

  constructor(world: World) {
    this.world = world;
  }

  get all(): Group[] {
    return [...this.byId.values()].filter(({ deletedAt }) => !deletedAt);
  }

  /** Deleted ones too. */
  known(groupId: Id | undefined): Group {
    // The keys are numbers while a path gives text, hence the conversion. A missing id becomes
    // NaN, which is no key here, and so ends in the 404.
    const group = this.byId.get(Number(groupId));
    if (!group) throw new Refusal(404, 'There is no such group.');
    return group;
  }

  asked(groupId: Id | undefined): Group {
    const group = this.known(groupId);
    if (group.deletedAt) throw new Refusal(400, 'This group has been deleted.');
    return group;
  }

  /**
   * A group holds no list of its members, so this goes through all accounts on each call.
   */
  membersOf({ id }: Group): Account[] {
    return this.world.accounts.all.filter((account) => membershipOf(account, id));
  }

  recordFor(viewer: Account | undefined, group: Group): GroupRecord {
    return (viewer && membershipOf(viewer, group.id)) ?? asOutsider(group);
  }

  create(admin: Account, settings: Omit<Group, 'id' | 'numMembers'>): Group {
    // Deleted groups stay in the map and count here, so their ids are not given out again: with 7
    // and a deleted 9, the next is 10. The count starts at 0 because `handOver` adds the admin,
    // which makes it 1.
    const group = { ...settings, id: Math.max(...this.byId.keys()) + 1, numMembers: 0 };
    this.byId.set(group.id, group);
    this.handOver(group, admin);
    return group;
  }

  /**
   * The empty change looks pointless but makes `changeMember` rebuild each member's record from
   * the group as it now is. Without it their copies would keep the old values.
   */
  change(group: Group, settings: Partial<Group>): void {
    Object.assign(group, settings);
    for (const member of this.membersOf(group)) this.changeMember(group, member, {});
  }

  /**
   * Uses `drop` instead of `remove`, which would rebuild the records of the remaining members
   * after each departure. The count is set once at the end, and the record stays in the map for
   * `known`.
   */
  delete(group: Group): void {
    for (const member of this.membersOf(group)) this.drop(group, member);
    Object.assign(group, { deletedAt: new Date().toISOString(), numMembers: 0 });
  }

  /**
   * Does not look for an existing membership: a second call would give two entries and count the
   * person twice, so callers check first. The new entry must be in place before `change`, which
   * then stores the newcomer's list along with the others.
   */
  add(group: Group, account: Account, membership?: Membership): void {
    account.user.groups = [
      ...account.user.groups,
      asMember(group, { addedAt: new Date().toISOString(), ...membership }),
    ];
    this.change(group, { numMembers: group.numMembers + 1 });
  }

  /**
   * Lowers the count whether or not the person was a member, so membership has to be checked
   * before.
   */
  remove(group: Group, account: Account): void {
    this.drop(group, account);
    this.change(group, { numMembers: group.numMembers - 1 });
  }

  /**
   * A person without an entry for this group is left as they were. A key in `change` that is set
   * to undefined still overwrites the old value, which `handOver` uses to clear permissions.
   */
  changeMember(group: Group, account: Account, change: Membership): void {
    const changed = (record: GroupRecord) =>
      record.id === group.id ? asMember(group, { ...record, ...change }) : record;
    this.store(account, account.user.groups.map(changed));
  }

  /** The former admin stays, with the rights of a newcomer. */
  handOver(group: Group, heir: Account): void {
    const former = this.world.accounts.get(group.adminUserId ?? '');
    if (former) this.changeMember(group, former, { isAdmin: false, permissions: undefined });
    if (!membershipOf(heir, group.id)) this.add(group, heir);
    // Has to come after `add`, since `changeMember` finds nothing to change in someone who has not
    // joined.
    this.changeMember(group, heir, { isAdmin: true });
    const { id, userName, emblemIds } = heir.user;
    this.change(group, { adminUserId: id, adminUserName: userName, adminEmblemIds: emblemIds });
  }

  /** Those that get no priority come last. */
  order(account: Account, priorityOf: (groupId: Id) => number | undefined): void {
    // The lowest number comes first: priorities 2, none and 0 end up as 0, 2, none. Equal ones
    // keep their former order, as the sort is stable.
    const place = ({ priority }: GroupRecord) => priority ?? Number.MAX_SAFE_INTEGER;
    const groups = account.user.groups.map((group) => ({ ...group, priority: priorityOf(group.id) }));
    this.store(
      account,
      groups.sort((one, other) => place(one) - place(other)),
    );
  }

  /**
   * Leaves `numMembers` alone; `remove` and `delete` each settle it in their own way.
   */
  private drop(group: Group, account: Account): void {
    const kept = account.user.groups.filter(({ id }) => id !== group.id);
    this.store(account, kept);
  }

  private store(account: Account, groups: GroupRecord[]): void {
    this.world.accounts.change({ account }, { groups });
  }
}
