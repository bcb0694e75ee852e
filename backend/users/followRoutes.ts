/*
 * Keeps the list of what a person follows, on the profile or on one of its skins. Following,
 * unfollowing and sorting all rewrite that list through changeFace, which picks the right face by
 * skinId. Each follow goes through favoriteOf when it is made and again when the list is read.
 */
import type { Id, SuccessAnswer } from '../../src/api/records/common';
import type { FavoriteRecord, FollowExamples, FollowRecord } from '../../src/api/records/users';
import { FollowTypes } from '../../src/constants/SharedConstants';
import { listOf } from '../listOf';
import { Subscriptions } from '../notifications/Subscriptions';
import { Skins } from '../profiles/Skins';
import type { Route } from '../server/Route';
import { tags } from '../tags/seedTags';
import type { World } from '../World';
import { favoriteOf } from './favoriteOf';

/**
 * Pairs the word in the path with the type that is stored.
 */
const paths = [
  ['players', FollowTypes.Player],
  ['teams', FollowTypes.Team],
  ['tags', FollowTypes.Tag],
] as const;

/**
 * The comparison is strict, so an entityId of 7 does not match the text 7. The sport belongs to it
 * as well, as two sports may use the same id.
 */
const isSame = (a: FollowRecord, b: FollowRecord) =>
  a.entityId === b.entityId && a.type === b.type && a.sport === b.sport;

/** Following players, teams and tags, and what a newcomer could follow. */
export function followRoutes(route: Route, world: World): void {
  const { directory } = world;
  const skins = world.of(Skins);

  for (const [path, type] of paths) {
    for (const method of ['PUT', 'DELETE'] as const) {
      route(
        `${method} /${path}/:id/sport/:sport/follow`,
        ({ session, params: { id, sport }, body }): SuccessAnswer => {
          // Path values are text; stored as a number, the id can be matched by isSame later.
          const entityId = Number(id);
          const createdAt = new Date().toISOString();
          // This comes before any change, so an id that the directory does not know is refused and
          // the list stays as it was. That goes for unfollowing too.
          const record = favoriteOf(directory, { entityId, sport, type, createdAt });
          skins.changeFace(session, body<{ skinId: Id }>().skinId, ({ following = [] }) => {
            // The old record is taken out in both cases. Following again therefore leaves one
            // record, now at the end and with a new date.
            const others = following.filter((each) => !isSame(each, record));
            return {
              following: method === 'PUT' ? [...others, record] : others,
              followingUpdatedAt: createdAt,
            };
          });
          if (method === 'PUT') world.of(Subscriptions).follow(session.account, record);
          return { success: true };
        },
      );
    }
  }

  route(
    'GET /user/:userId/following',
    ({ params, query: { sport, skinId, limit } }): { following: FavoriteRecord[] } => {
      const { following = [] } = skins.face(world.accounts.asked(params.userId), skinId);
      // The sport is applied before the limit, and without a limit the whole list is sent. Looking
      // each follow up again gives its present name and picture.
      return {
        following: following
          .filter((each) => !sport || each.sport === sport)
          .slice(0, Number(limit ?? following.length))
          .map((each) => favoriteOf(directory, each)),
      };
    },
  );

  route('PUT /user/:userId/following', ({ session, body }): SuccessAnswer => {
    const { sport, skinId, followingPriority } = body<{
      sport: string;
      skinId: Id;
      followingPriority: FollowRecord[];
    }>();
    const order = listOf(followingPriority);
    const placeOf = (follow: FollowRecord) => order.findIndex((each) => isSame(each, follow));
    // Without a sport, the whole list is put in the new order.
    const isMoved = (follow: FollowRecord) => !sport || follow.sport === sport;
    // Follows of other sports keep their order and come first. With A and C in the NBA and B in
    // the NFL, the NBA order C, A turns A, B, C into B, C, A. A follow that the order does not
    // name gets place -1 and goes ahead of the named ones. Since filter makes a new array, the
    // sort leaves the stored one alone.
    skins.changeFace(session, skinId, ({ following = [] }) => ({
      following: [
        ...following.filter((each) => !isMoved(each)),
        ...following.filter(isMoved).sort((a, b) => placeOf(a) - placeOf(b)),
      ],
      followingUpdatedAt: new Date().toISOString(),
    }));
    return { success: true };
  });

  route('GET /user/follow/examples', ({ query: { sport = '' } }): FollowExamples => {
    const teams = directory.teamsOf(sport);
    // Offers one player from each team; the slice lets a team without players add none.
    return {
      players: teams.flatMap((team) => directory.sideOf(team).players.slice(0, 1)),
      teams,
      tags: tags.filter((tag) => tag.sport === sport),
      canSearchTeams: teams.length > 0,
    };
  });
}
