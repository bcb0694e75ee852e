/*
 * Puts people into the seeded groups in two stages. seedMembers appoints admins and a few members
 * through Groups, and GroupCrowd later fills the groups up with regulars until a search has enough
 * to list.
 */
import { GroupPermissions } from '../../src/constants/SharedConstants';
import { Fans } from '../comments/Fans';
import { Regulars } from '../karma/seedKarma';
import { Random } from '../Random';
import { mostFound } from '../search';
import { seeded } from '../seeded';
import type { World } from '../World';
import { Bans } from './Bans';
import { asMember } from './Group';
import { Groups } from './Groups';
import { membershipOf } from './rights';
import { furtherGroups } from './seedGroups';

const { otherGroups, users } = seeded;

/** Fans run the groups that are there to be found. mara runs one, with a member of every kind. */
export function seedMembers(world: World): void {
  const groups = world.of(Groups);
  const fans = world.of(Fans).all;

  for (const { id, deletedAt } of furtherGroups) {
    if (deletedAt || id === otherGroups.own) continue;
    // The draw depends on the group's id. The first of the four becomes admin and the other three
    // join.
    const [admin, ...others] = new Random(id).shuffled(fans).slice(0, 4);
    groups.handOver(groups.asked(id), admin);
    for (const fan of others) groups.add(groups.asked(id), fan);
  }

  const own = groups.asked(otherGroups.own);
  // Taken from the end of a reversed copy, which leaves the shared list of fans as it is. Four get
  // a role of their own and five remain as plain members.
  const [moderator, reader, timedOut, kicked, ...others] = fans.toReversed().slice(0, 9);
  groups.handOver(own, world.accounts.asked(users.mara));
  groups.add(own, moderator, { permissions: own.defaultPermissions | GroupPermissions.Moderate });
  groups.add(own, reader, { permissions: 0 });
  for (const member of [world.accounts.asked(users.theo), timedOut, ...others]) groups.add(own, member);
  // 7.5 × 3,600,000 is 27,000,000 milliseconds, or seven and a half hours. The member was added
  // just before, while the kicked fan never is.
  world.of(Bans).timeOut(timedOut, own, 7.5 * 3_600_000);
  world.of(Bans).kick(kicked, own);
}

/** Silent members, as many as a search can list. They join when somebody first looks, and are in the group's count. */
export class GroupCrowd {
  constructor(world: World) {
    const groups = world.of(Groups);
    const { all } = world.of(Regulars);
    for (const group of groups.all) {
      // A group of 47 with 4 members present lacks 43; a group that is already full gives 0 and
      // gets nobody.
      const missing = Math.max(0, group.numMembers - groups.membersOf(group).length);
      const others = all.filter((account) => !membershipOf(account, group.id));
      // Memberships are written straight to the user, not through Groups, and numMembers is left
      // alone because it counts these people already.
      for (const { user } of new Random(group.id).shuffled(others).slice(0, Math.min(missing, mostFound)))
        user.groups = [...user.groups, asMember(group, {})];
    }
  }
}
