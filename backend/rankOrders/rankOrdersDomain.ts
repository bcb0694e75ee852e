/*
 * Serves rankings in which a person puts players and teams in order, and keeps the last one that
 * each person sent in memory. A POST turns the sent ids into full entities from the directory and
 * saves them if they keep within the limits. Both GET routes lay the saved entities over the
 * shared order, without looking them up again.
 */
import { pick, sortBy, uniqBy } from 'es-toolkit';
import type { RefusableAnswer } from '../../src/api/records/common';
import type {
  EntityRankOrder,
  EntityRankOrderConfig,
  EntityRankOrderEntry,
  RankedEntity,
} from '../../src/api/records/passes';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { listOf } from '../listOf';
import { seeded } from '../seeded';
import type { Domain } from '../server/Domain';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';

const { Player, Team } = ActivityEntities;

const orders: EntityRankOrder[] = [
  {
    id: seeded.rankOrderId,
    sport: seeded.sport,
    display: 'Rank the contenders',
    subDisplay: 'Who lifts the trophy this season?',
  },
];

/**
 * Sent to clients as their limits and also checked on POST, so both change together here.
 */
const most = { [Player]: 3, [Team]: 10 };

function routes(route: Route, { directory }: World): void {
  // Keyed by the order object, not by its id: a saved list is found again only if `found` returns
  // the very element of `orders`.
  const saved = new PerAccount(() => new Map<EntityRankOrder, RankedEntity[]>());

  function recordOf(id: string, viewer: Account | undefined): EntityRankOrder {
    const order = found(orders, id, 'ranking');
    // Without a viewer or a saved list this is empty, and the order then keeps its own
    // `subDisplay`, since spreading `false` adds nothing.
    const entities = (viewer && saved.of(viewer).get(order)) ?? [];
    return {
      ...order,
      entities,
      ...(entities.length > 0 && { subDisplay: `Your No. 1: ${entities[0].displayName}` }),
    };
  }

  function entityOf(
    { sport }: EntityRankOrder,
    { entityType, entityId }: EntityRankOrderEntry,
  ): RankedEntity {
    const teams = directory.teamsOf(sport);
    if (entityType === Team) {
      const { id, name, avatar } = found(teams, String(entityId), 'team');
      return { entityType, entityId: id, name, displayName: name, avatar };
    }
    const players = teams.flatMap((team) => directory.rosterOf(team, { withRetired: true }));
    const player = found(players, String(entityId), 'player');
    const displayName = `${player.firstName} ${player.lastName}`;
    return {
      entityType: Player,
      entityId: player.id,
      displayName,
      ...pick(player, ['firstName', 'lastName', 'avatar']),
    };
  }

  route('GET /entityrankorders/:id', ({ params, viewer }): { entityRankOrder: EntityRankOrder } => ({
    entityRankOrder: recordOf(params.id, viewer),
  }));

  route(
    'GET /entityrankorders/:id/entities',
    ({ params, viewer }): { entityRankOrder: EntityRankOrder; config: EntityRankOrderConfig } => ({
      entityRankOrder: recordOf(params.id, viewer),
      config: { entityTypeToMaxCount: most },
    }),
  );

  route('POST /entityrankorders/:id', ({ params, account, body }): RefusableAnswer => {
    const order = found(orders, params.id, 'ranking');
    const sent = listOf(body<{ entities: EntityRankOrderEntry[] }>().entities);
    // Sorting has to come first, because `uniqBy` keeps the first of its equals: a team sent with
    // priorities 4 and 1 stays at 1. The key includes the type, as a player and a team may have
    // the same id.
    const entities = uniqBy(
      sortBy(sent, ['priority']).map((entry) => entityOf(order, entry)),
      ({ entityType, entityId }) => `${entityType} ${entityId}`,
    );
    // Counted by type and after duplicates are gone: 3 players with 10 teams pass, but a fourth
    // player refuses the whole list and leaves the earlier ranking as it was.
    if (
      [Player, Team].some(
        (type) => entities.filter(({ entityType }) => entityType === type).length > most[type],
      )
    )
      return { success: false, message: `Rank at most ${most[Player]} players and ${most[Team]} teams.` };
    saved.of(account).set(order, entities);
    return { success: true };
  });
}

export const rankOrdersDomain: Domain = { routes: [routes] };
