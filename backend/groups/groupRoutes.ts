/*
 * Handles creating, changing, deleting, joining and leaving a group, and a member's own muting and
 * ordering. Each route checks the group and the person's standing first and then leaves the change
 * to `Groups`. Settings from a request pass through `settingsOf` on creation and on change alike.
 * Most changes answer with the person's whole list of groups, read after the change. The avatar
 * has its own set of routes because it arrives as an upload.
 */
import { clamp } from 'es-toolkit';
import type { Id, PriorityRecord, SuccessAnswer } from '../../src/api/records/common';
import type { GroupRecord } from '../../src/api/records/groups';
import {
  DefaultGroupMemberPermissions,
  GroupPermissions,
  GroupTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Guesses } from '../accounts/Guesses';
import { listOf } from '../listOf';
import { Uploads } from '../media/Uploads';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { visibleText } from '../visibleText';
import type { World } from '../World';
import { Bans } from './Bans';
import { allPermissions, type Group } from './Group';
import { Groups } from './Groups';
import { permissionFilter } from './memberRoutes';
import { demand, membershipOf } from './rights';

interface OwnGroups {
  groups: GroupRecord[];
}

const maxNameLength = 60;
const maxSlowmode = 120;
/** Nobody gets these by joining. */
const advancedPermissions = GroupPermissions.Moderate | GroupPermissions.Manage;

/**
 * Call this after the change: memberships are replaced by a new list, so one read earlier would be
 * out of date.
 */
const ownGroups = ({ user }: Account): OwnGroups => ({ groups: user.groups });

/**
 * Makes a whole number from 0 to `most` out of anything sent: '12.9' becomes 12, -3 and 'abc'
 * become 0, and 500 with a limit of 120 becomes 120.
 */
const whole = (value: unknown, most = Number.MAX_SAFE_INTEGER) =>
  clamp(Math.trunc(Number(value)) || 0, 0, most);

/** Of all that was sent, the settings, made sound. */
function settingsOf(wish: Partial<Group>) {
  const name = visibleText(wish.name, maxNameLength);
  // Stored in lower case; joining compares the sent code with exactly this form.
  const code = visibleText(wish.code).toLowerCase();
  // Just an explicit false makes a group private; leaving the field out means public.
  // `hasComments` works the same way.
  const isPublic = wish.isPublic !== false;
  if (!name) throw new Refusal(400, 'The group needs a name.');
  if (!isPublic && !code) throw new Refusal(400, 'Code is required for private groups');
  // Sent permissions are masked below: unknown bits fall away, and so do the advanced ones. A wish
  // for Moderate and Manage alone comes out as 0.
  const permissions = wish.defaultPermissions ?? DefaultGroupMemberPermissions;
  // Names each field instead of spreading the wish, so an `id`, `adminUserId` or `numMembers` in
  // the request never reaches the group.
  return {
    name,
    code,
    isPublic,
    defaultPermissions: permissions & allPermissions & ~advancedPermissions,
    hasComments: wish.hasComments !== false,
    slowmode: whole(wish.slowmode, maxSlowmode),
    joinKarma: whole(wish.joinKarma),
    karma: whole(wish.karma),
    replyKarma: whole(wish.replyKarma),
  };
}

/** A group itself, and the person's own place in it. */
export function groupRoutes(route: Route, world: World): void {
  const groups = world.of(Groups);
  // One counter for all groups, kept by account, so tries at different groups add up for the same
  // person.
  const guesses = new Guesses();

  const joined = (account: Account, groupId: Id): Group => {
    const group = groups.asked(groupId);
    if (!membershipOf(account, groupId)) throw new Refusal(400, 'You are not a member of this group.');
    return group;
  };

  route('GET /groups', ({ account }): OwnGroups => ownGroups(account));

  // Uses `known`, so a deleted group can still be opened, unlike in the routes that change
  // something.
  route('GET /groups/:groupId', ({ viewer, params }): { group: GroupRecord } => ({
    group: { ...groups.recordFor(viewer, groups.known(params.groupId)), permissionFilter },
  }));

  route('POST /groups', ({ account, body }): OwnGroups & { groupId: Id } => {
    const { id } = groups.create(account, { ...settingsOf(body<Group>()), type: GroupTypes.Default });
    return { ...ownGroups(account), groupId: id };
  });

  route('PUT /groups/:groupId', ({ account, params, body }): OwnGroups => {
    const group = groups.asked(params.groupId);
    demand(account, 'manage', group.id);
    // The current values go underneath, so a body with just a name keeps the slow mode and karma
    // limits as they were.
    groups.change(group, settingsOf({ ...group, ...body<Group>() }));
    return ownGroups(account);
  });

  route('DELETE /groups/:groupId', ({ account, params }): OwnGroups => {
    const group = groups.asked(params.groupId);
    // The group's admin or the staff may delete, but a group of the type excluded below is closed
    // to both.
    const isEntitled = group.adminUserId === account.user.id || account.user.flags.canBan;
    if (!isEntitled || group.type === GroupTypes.Kivo)
      throw new Refusal(403, 'You cannot delete this group.');
    groups.delete(group);
    return ownGroups(account);
  });

  route('PUT /groups/:groupId/join', ({ account, params, body }): OwnGroups => {
    const group = groups.asked(params.groupId);
    // Someone already in gets their list back with no further check. This also keeps `add` from
    // entering and counting them twice.
    if (membershipOf(account, group.id)) return ownGroups(account);
    const bans = world.of(Bans);
    if (bans.of(account, group).isKickedAndBanned) throw new Refusal(403, 'You are banned from this group.');
    // The ban is checked before this, so a banned person uses up no guess. A public group does not
    // count guesses at all.
    if (!group.isPublic && !guesses.count(account.user.id, body<{ code: string }>().code === group.code))
      throw new Refusal(400, 'That code is not right.');
    // Having exactly the karma asked for is enough, and 0 asks for nothing.
    if (group.joinKarma && account.user.karma < group.joinKarma)
      throw new Refusal(400, `You need ${group.joinKarma} karma to join ${group.name}.`);
    // The status comes from the bans, not from a clean start, so leaving and joining again does
    // not shed a timeout or ban.
    groups.add(group, account, { status: bans.statusOf(account, group) });
    return ownGroups(account);
  });

  route('DELETE /groups/:groupId/membership', ({ account, params }): OwnGroups => {
    const group = joined(account, params.groupId);
    // `remove` names no successor, so letting the admin go would leave the group pointing at
    // someone who is no longer in it.
    if (group.adminUserId === account.user.id)
      throw new Refusal(400, 'Hand the group over before you leave.');
    groups.remove(group, account);
    return ownGroups(account);
  });

  // Both paths set a fixed value rather than switching it, so sending the same one twice is
  // harmless.
  for (const path of ['mute', 'unmute'] as const) {
    route(`PUT /groups/:groupId/${path}`, ({ account, params }): SuccessAnswer => {
      groups.changeMember(joined(account, params.groupId), account, { isMuted: path === 'mute' });
      return { success: true };
    });
  }

  route('PUT /grouppriority', ({ account, body }): SuccessAnswer => {
    const groupPriority = listOf(body<{ groupPriority: PriorityRecord[] }>().groupPriority);
    // Ids are compared as numbers, as they may arrive as text. A group not in the list gets
    // undefined, which wipes its old priority and puts it last.
    groups.order(account, (groupId) => groupPriority.find(({ id }) => Number(id) === groupId)?.priority);
    return { success: true };
  });
}

export function groupMediaRoutes(route: Route, world: World): void {
  const groups = world.of(Groups);

  route('POST /groups/:groupId/avatar', async ({ account, params, request }): Promise<{ avatar: string }> => {
    const group = groups.asked(params.groupId);
    // Checked before the upload is kept, so nothing is stored for someone without the right.
    demand(account, 'manage', group.id);
    const avatar = await world.of(Uploads).keep(request, 'avatar', 'groups');
    // Goes straight to `change`, because `settingsOf` does not carry an avatar.
    groups.change(group, { avatar });
    return { avatar };
  });
}
