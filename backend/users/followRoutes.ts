import type { FastifyInstance, FastifyRequest } from 'fastify';
import { FollowTypes, type SportTypes } from '../../src/constants/SharedConstants';
import { tags } from '../directory/seedTags';
import type { FollowRecord } from '../records';
import { sessionOf } from '../server/createRestServer';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** Following players, teams and tags, and what a newcomer could follow. */
export function followRoutes(app: FastifyInstance, world: World): void {
  const { directory } = world;
  const kinds = {
    players: { type: FollowTypes.Player, find: (id: number) => directory.players.get(id) },
    teams: { type: FollowTypes.Team, find: (id: number) => directory.teams.get(id) },
    tags: { type: FollowTypes.Tag, find: (id: number) => tags.find((tag) => tag.id === id) },
  };

  for (const [path, { type, find }] of Object.entries(kinds)) {
    const change = (isFollowed: boolean) => async (request: FastifyRequest) => {
      const session = sessionOf(request);
      const { account } = session;
      const { id, sport } = request.params as { id: string; sport: SportTypes };
      const { skinId } = request.body as { skinId?: number };
      const entity = find(Number(id));
      if (!entity) throw new Refusal(404, `There is no ${type} ${id}`);
      const skin = account.skins.find((each) => each.id === skinId);
      const record: FollowRecord = {
        entityId: entity.id,
        sport,
        type,
        avatar: 'avatar' in entity ? entity.avatar : null,
        createdAt: new Date().toISOString(),
      };
      const others = ((skin?.displayInfo ?? account.user).following ?? []).filter(
        (each) => each.entityId !== entity.id || each.type !== type || each.sport !== sport,
      );
      const following = isFollowed ? [...others, record] : others;
      if (skin) skin.displayInfo.following = following;
      else world.changeUser(session, { following, followingUpdatedAt: record.createdAt });
      return { success: true };
    };
    app.put(`/${path}/:id/sport/:sport/follow`, change(true));
    app.delete(`/${path}/:id/sport/:sport/follow`, change(false));
  }

  app.get<{ Params: { userId: string }; Querystring: { sport?: string; skinId?: string; limit?: string } }>(
    '/user/:userId/following',
    async ({ params, query: { sport, skinId, limit } }) => {
      const account = world.accounts.get(params.userId);
      if (!account) throw new Refusal(404, 'There is nobody with that id');
      const skin = account.skins.find(({ id }) => id === Number(skinId));
      const following = ((skin?.displayInfo ?? account.user).following ?? []).filter(
        (each) => !sport || each.sport === sport,
      );
      return { following: following.slice(0, Number(limit ?? following.length)) };
    },
  );

  app.put<{
    Params: { userId: string };
    Body: { sport?: string; skinId?: number; followingPriority?: FollowRecord[] };
  }>('/user/:userId/following', async (request) => {
    const session = sessionOf(request);
    const { sport, skinId, followingPriority = [] } = request.body;
    const skin = session.account.skins.find(({ id }) => id === skinId);
    const known = (skin?.displayInfo ?? session.account.user).following ?? [];
    const placeOf = ({ entityId, type }: FollowRecord) =>
      followingPriority.findIndex((each) => each.entityId === entityId && each.type === type);
    const following = [
      ...known.filter((each) => each.sport !== sport),
      ...known.filter((each) => each.sport === sport).sort((a, b) => placeOf(a) - placeOf(b)),
    ];
    if (skin) skin.displayInfo.following = following;
    else world.changeUser(session, { following });
    return { success: true };
  });

  app.get<{ Querystring: { sport?: string } }>('/user/follow/examples', async ({ query: { sport = '' } }) => {
    const teams = directory.teamsOf(sport);
    return {
      players: teams.flatMap((team) => directory.sideOf(team).players.slice(0, 1)),
      teams,
      tags: tags.filter((tag) => tag.sport === sport),
      canSearchTeams: teams.length > 0,
    };
  });
}
