/*
 * Answers the requests that list, inspect and moderate the members of a group. The routes look up
 * the group first and then check rights, either with demand directly or through underling, before
 * they change anything through Groups or Bans. Changes to a single member also pass present, which
 * stops them for people outside the group; lifting a ban is the exception. Search reads
 * memberships that GroupCrowd may first have to fill in.
 */
import { sortBy } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { GroupMemberRecord, GroupRecord } from '../../src/api/records/groups';
import {
  GroupMemberStatuses,
  GroupPermissions,
  GroupTypes,
  MentionTypes,
} from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { contains, mostFound } from '../search';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Bans } from './Bans';
import { allPermissions, type Group } from './Group';
import { Groups } from './Groups';
import { demand, grants, may, membershipOf } from './rights';
import { GroupCrowd } from './seedMembers';

const filters: { value: string; label: string; fits(member: GroupRecord): boolean }[] = [
  { value: 'all', label: 'All members', fits: () => true },
  {
    value: 'moderators',
    label: 'Moderators',
    // Going through grants means that the group's admin counts as a moderator, while a moderator
    // in a timeout does not.
    fits: (member) => grants(member, 'deleteComments') || grants(member, 'removeMembers'),
  },
  {
    value: 'viewOnly',
    label: 'View only',
    // Missing permissions count as 0, so such a member is listed here.
    fits: ({ permissions = 0 }) => !(permissions & GroupPermissions.Comment),
  },
  { value: 'timedOut', label: 'In a timeout', fits: ({ status }) => status === GroupMemberStatuses.Banned },
];

export const permissionFilter = {
  menuHeader: 'Filter members',
  options: filters.map(({ value, label }) => ({ value, label })),
};

function rowOf(account: Account): GroupMemberRecord {
  // The status of the brief record is dropped, so that it can't pass for the standing in a group,
  // which the single-member route adds from the membership.
  const { status, ...user } = briefRecord(account);
  return user;
}

/** The other people in a group, and what its moderators do about them. */
export function memberRoutes(route: Route, world: World): void {
  const groups = world.of(Groups);
  const bans = world.of(Bans);

  /** Nobody moderates themselves or the admin, and only a manager another manager. */
  const underling = (moderator: Account, group: Group, userId: string): Account => {
    demand(moderator, 'removeMembers', group.id);
    const member = world.accounts.asked(userId);
    // With Moderate alone, a moderator is refused a member who holds Manage; if both hold Manage,
    // the measure goes ahead.
    const isAbove = may(member, 'manage', group.id) && !may(moderator, 'manage', group.id);
    if (member === moderator || userId === group.adminUserId || isAbove)
      throw new Refusal(403, 'This member cannot be moderated.');
    return member;
  };

  // Some callers ignore the result and call this just for the refusal it throws.
  const present = (member: Account, group: Group): GroupRecord => {
    const membership = membershipOf(member, group.id);
    if (!membership) throw new Refusal(400, 'That person is not in this group.');
    return membership;
  };

  route('GET /groups/:groupId/searchmembers', ({ viewer, params, query }): { users: GroupMemberRecord[] } => {
    const group = groups.asked(params.groupId);
    if (!group.isPublic && !(viewer && membershipOf(viewer, group.id)))
      throw new Refusal(403, 'Must be a group member to view');
    const isManager = viewer && may(viewer, 'manage', group.id);
    // For anyone but a manager the filter in the query is ignored without an error, and an unknown
    // value likewise falls back to the first entry, which lets everybody through.
    const { fits } =
      filters.find(({ value }) => isManager && value === query.permissionsFilter) ?? filters[0];
    // Called for what its constructor does: it adds the silent members, so it has to come before
    // membersOf.
    world.of(GroupCrowd);
    const found = groups
      .membersOf(group)
      .filter((member) => contains(`${member.user.userName} ${member.user.name}`, query.query))
      .filter((member) => fits(present(member, group)));
    return {
      users: sortBy(found, [({ user }) => Number(user.id !== group.adminUserId)])
        .slice(0, mostFound)
        .map((member) => ({ ...rowOf(member), key: `${MentionTypes.User}_${member.user.userName}` })),
    };
  });

  route('GET /groups/:groupId/bannedmembers', ({ account, params }): { users: GroupMemberRecord[] } => {
    const group = groups.asked(params.groupId);
    demand(account, 'removeMembers', group.id);
    // Goes through all accounts instead of the group's members, so that a ban also shows for
    // somebody who has no membership.
    const all = world.accounts.all.map((each) => ({ ...rowOf(each), ...bans.of(each, group) }));
    return { users: all.filter(({ banLiftedAt, isKickedAndBanned }) => banLiftedAt || isKickedAndBanned) };
  });

  route(
    'GET /groups/:groupId/members/:userId',
    ({ account, params }): { user: GroupMemberRecord | null; group: GroupRecord } => {
      const group = groups.asked(params.groupId);
      demand(account, 'removeMembers', group.id);
      const member = world.accounts.asked(params.userId);
      // Without a membership the status stays undefined, and the answer then has null for the
      // user.
      const { status, permissions } = membershipOf(member, group.id) ?? {};
      const user = {
        ...rowOf(member),
        ...bans.of(member, group),
        status,
        permissions,
      };
      return { user: status ? user : null, group: groups.recordFor(account, group) };
    },
  );

  route('PUT /groups/:groupId/members/:userId', ({ account, params, body }): SuccessAnswer => {
    const group = groups.asked(params.groupId);
    demand(account, 'setRights', group.id);
    const member = underling(account, group, params.userId);
    present(member, group);
    const { permissions: wish } = body<GroupMemberRecord>();
    if (!Number.isInteger(wish)) throw new Refusal(400, 'Say which rights.');
    // Bits outside allPermissions are dropped before the next check, so what is checked is exactly
    // what gets stored.
    const permissions = Number(wish) & allPermissions;
    // A right to set rights is not enough to hand out Manage: a holder of Moderate passes the
    // first demand but fails here.
    if (permissions & GroupPermissions.Manage) demand(account, 'manage', group.id);
    groups.changeMember(group, member, { permissions });
    return { success: true };
  });

  route('PUT /groups/:groupId/members/:userId/moderate', ({ account, params, body }): SuccessAnswer => {
    const group = groups.asked(params.groupId);
    const member = underling(account, group, params.userId);
    const { type } = body<{ type: string }>();
    // Unbanning skips this check, since a person who was thrown out may have no membership left.
    if (type !== 'unban') present(member, group);
    if (type === 'unban') bans.lift(member, group);
    else if (type === 'ban') bans.timeOut(member, group);
    else if (type === 'kickandban') bans.kick(member, group);
    else throw new Refusal(400, `There is no such measure: ${type}`);
    return { success: true };
  });

  route('PUT /groups/:groupId/admin/:userId', ({ account, params }): SuccessAnswer => {
    const group = groups.asked(params.groupId);
    // Compares with the admin's id instead of asking for a right, so even a manager can't give the
    // group away.
    if (group.adminUserId !== account.user.id || group.type === GroupTypes.Kivo)
      throw new Refusal(403, 'You cannot hand this group over.');
    const heir = world.accounts.asked(params.userId);
    if (heir === account) throw new Refusal(400, 'You are the admin already.');
    present(heir, group);
    // Any ban goes first, because grants denies every right to a banned member, even to an admin.
    bans.lift(heir, group);
    groups.handOver(group, heir);
    return { success: true };
  });
}
