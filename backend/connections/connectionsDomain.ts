/*
 * Serves the lists of a member's connections and the requests that change them. Reading goes
 * through one paging helper, and followers and following of another member first pass that
 * member's privacy setting. The changes share one handler, which finds the other member, applies
 * the change and answers with how the two now stand.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { ActivityConnectionInfo, ConnectedUser, ConnectionInfo } from '../../src/api/records/users';
import { PlayFeedViews, UserPrivacySettingTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { pageOf, timeOf } from '../paging';
import type { Domain } from '../server/Domain';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import { Unseen } from '../users/Unseen';
import type { World } from '../World';
import { Connections, type Tie } from './Connections';

type Users = { users: ConnectedUser[] };
type Change = (connections: Connections, account: Account, other: Account) => void;

/**
 * The order of the arguments to untie matters for requests, which are held by their receiver:
 * taking back one's own request removes it from the other's map, while ignoring one removes it
 * from one's own.
 */
const changes = {
  'POST /connections/:userId/follow': (all, me, other) => all.follow(me, other),
  'DELETE /connections/:userId/follow': (all, me, other) => all.untie(me, 'following', other),
  'POST /connections/:userId/friend': (all, me, other) => all.befriend(me, other),
  'DELETE /connections/:userId/friend': (all, me, other) => all.untie(me, 'friends', other),
  'DELETE /connections/:userId/friendrequest': (all, me, other) => all.untie(other, 'requests', me),
  'PUT /connections/:userId/ignorefriendrequest': (all, me, other) => all.untie(me, 'requests', other),
} satisfies Record<string, Change>;

function routes(route: Route, world: World): void {
  const connections = () => world.of(Connections);
  // The leading 0 is the same on both sides, so addedAt alone sets an entry's place. That relies
  // on Connections giving no two ties the same time.
  const page = (account: Account, tie: Tie, before?: string): Users => ({
    users: pageOf(
      connections().list(account, tie),
      PlayFeedViews.Recent,
      ({ addedAt }) => [0, timeOf(addedAt)],
      [0, timeOf(before)],
    ),
  });

  route(
    'GET /connections',
    ({ account }): { info: ConnectionInfo; activityConnectionInfo: ActivityConnectionInfo | null } => ({
      info: connections().infoOf(account, account),
      activityConnectionInfo: world.of(Unseen).of(account).activityConnectionInfo,
    }),
  );

  route('GET /connections/friends', ({ account, query }): Users => page(account, 'friends', query.before));

  route(
    'GET /connections/friendrequests',
    ({ account, query }): Users => page(account, 'requests', query.before),
  );

  for (const tie of ['followers', 'following'] as const) {
    route(`GET /connections/${tie}`, ({ viewer, query }): Users => {
      const userId = query.userId ?? viewer?.user.id ?? '';
      const { ConnectionVisibility } = UserPrivacySettingTypes;
      // The privacy check throws before the list is read. Without a userId, signed-in viewers get
      // their own list, which they may always see.
      return page(connections().asked(userId, ConnectionVisibility, viewer), tie, query.before);
    });
  }

  for (const operation of Object.keys(changes) as (keyof typeof changes)[]) {
    route(operation, ({ account, params }): { connectionInfo: ConnectionInfo } => {
      const other = world.accounts.asked(params.userId);
      // Stops a tie to oneself before any of the changes runs.
      if (other === account) throw new Refusal(400, 'That is you.');
      changes[operation](connections(), account, other);
      return { connectionInfo: connections().infoOf(account, other) };
    });
  }

  // Clears only the notice of new requests; the requests themselves stay until they are answered,
  // ignored or taken back.
  route(
    'PUT /connections/clearfriendrequestinfo',
    ({ account }): SuccessAnswer => world.of(Unseen).set(account, { activityConnectionInfo: null }),
  );
}

export const connectionsDomain: Domain = { routes: [routes] };
