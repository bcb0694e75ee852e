import type { SuccessAnswer } from '../../src/api/records/common';
import type { GroupMemberRecord, GroupRecord, GroupUnseenInfo } from '../../src/api/records/groups';
import { MentionTypes } from '../../src/constants/SharedConstants';
import { contains } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { seedGroups } from './seedGroups';

interface Groups {
  groups: GroupRecord[];
}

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
    const isMember = (userId: string) =>
      world.accounts.asked(userId).user.groups.some(({ id }) => id === Number(params.groupId));
    return {
      users: world.accounts
        .search(query.query)
        .filter(({ id }) => isMember(id))
        .map(({ status, ...user }) => ({ ...user, key: `${MentionTypes.User}_${user.userName}` })),
    };
  });

  route(
    'GET /groupunseeninfo',
    ({ viewer }): Groups & { groupUnseenInfo: GroupUnseenInfo; groupKeys: string[] } => ({
      groupUnseenInfo: viewer ? unseen.of(viewer).groupUnseenInfo : {},
      groups: viewer?.user.groups ?? [],
      groupKeys: [],
    }),
  );

  route('PUT /groupunseeninfo', ({ account }): SuccessAnswer => unseen.set(account, { groupUnseenInfo: {} }));
}

export const groupsDomain: Domain = { routes: [routes] };
