import type { SuccessAnswer } from '../../src/api/records/common';
import type { GroupMemberRecord, GroupRecord, GroupUnseenInfo } from '../../src/api/records/groups';
import { GroupMemberStatuses, MentionTypes } from '../../src/constants/SharedConstants';
import { Reader } from '../comments/Reader';
import { groupKeysOf, subjectOf } from '../comments/Subject';
import { contains } from '../search';
import type { Domain } from '../server/Domain';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { may, membershipOf } from './rights';
import { seedGroups } from './seedGroups';

interface Groups {
  groups: GroupRecord[];
}

/** Null: no longer a member. */
const statusAfter = new Map([
  ['ban', GroupMemberStatuses.Banned],
  ['unban', GroupMemberStatuses.Active],
  ['kickandban', null],
]);

function routes(route: Route, world: World): void {
  const unseen = world.of(Unseen);

  route('GET /groups', ({ account }): Groups => ({ groups: account.user.groups }));

  route(
    'GET /groupsearch',
    ({ query }): Groups => ({
      groups: seedGroups.filter(({ name }) => contains(name, query.query)),
    }),
  );

  route('GET /groups/:groupId/searchmembers', ({ params, query }): { users: GroupMemberRecord[] } => {
    const isMember = (userId: string) => membershipOf(world.accounts.asked(userId), params.groupId);
    return {
      users: world.accounts
        .search(query.query)
        .filter(({ id }) => isMember(id))
        .map(({ status, ...user }) => ({ ...user, key: `${MentionTypes.User}_${user.userName}` })),
    };
  });

  route(
    'GET /groupunseeninfo',
    ({ viewer, query }): Groups & { groupUnseenInfo: GroupUnseenInfo; groupKeys?: string[] } => {
      const groups = viewer?.user.groups ?? [];
      if (!query.entityId)
        return { groups, groupUnseenInfo: viewer ? unseen.of(viewer).groupUnseenInfo : {} };
      const subject = subjectOf(query);
      const groupUnseenInfo = new Reader(world, viewer).unseenGroups(subject);
      return { groups, groupUnseenInfo, groupKeys: groupKeysOf(world, subject) };
    },
  );

  route('PUT /groups/:groupId/members/:userId/moderate', ({ account, params, body }): SuccessAnswer => {
    const { groupId, userId } = params;
    if (!may(account, 'removeMembers', groupId)) throw new Refusal(403, 'You cannot moderate this group.');
    const member = world.accounts.asked(userId);
    const group = membershipOf(member, groupId);
    if (!group) throw new Refusal(400, 'That person is not in this group.');
    if (member === account || group.isAdmin) throw new Refusal(403, 'This member cannot be moderated.');
    const { type = '' } = body<{ type: string }>();
    const status = statusAfter.get(type);
    if (status === undefined) throw new Refusal(400, `There is no such measure: ${type}`);
    const kept = status ? [{ ...group, status }] : [];
    const groups = member.user.groups.flatMap((each) => (each === group ? kept : each));
    world.accounts.change({ account: member }, { groups });
    return { success: true };
  });

  route('PUT /groupunseeninfo', ({ account }): SuccessAnswer => unseen.set(account, { groupUnseenInfo: {} }));
}

export const groupsDomain: Domain = { routes: [routes] };
