/*
 * Builds a person's activity feed on request from the places that hold the data. Four readers turn
 * comments, follows, badges and ranked games into feed items of one shape; the route joins them,
 * sorts them from newest to oldest by `createdAt` and cuts out a page of 20. An item's id doubles
 * as the paging cursor, so it starts with the kind of thing it stands for.
 */
import { orderBy } from 'es-toolkit';
import type { UserFeedItem } from '../../src/api/records/users';
import { AllEmojis } from '../../src/constants/Emojis';
import {
  ActivityEntities,
  UserFeedTypes,
  UserPrivacySettingTypes,
} from '../../src/constants/SharedConstants';
import { type Account, briefRecord } from '../accounts/Account';
import { Badges } from '../badges/Badges';
import { Comments } from '../comments/Comments';
import { sceneOf, subjectKey } from '../comments/Subject';
import { Connections } from '../connections/Connections';
import { Records } from '../karma/Records';
import { pathTo } from '../links';
import { seeded } from '../seeded';
import type { Route } from '../server/Route';
import { favoriteOf } from '../users/favoriteOf';
import type { World } from '../World';
import { ordinal } from '../wording';

/** Only those in the group that everybody may read. */
function commentsOf(world: World, account: Account): UserFeedItem[] {
  const comments = world.of(Comments);
  // The thread of samples holds a document that is broken on purpose.
  const samples = subjectKey({ entityType: ActivityEntities.News, entityId: String(seeded.news.withLinks) });
  // Compared by key, since two subject objects with the same contents are not equal to each other.
  const subjects = comments.subjects.filter((subject) => subjectKey(subject) !== samples);
  return subjects.flatMap((subject) =>
    comments
      .of(subject)
      .filter(
        ({ userId, groupId, deletedAt }) =>
          userId === account.user.id && groupId === seeded.groupId && !deletedAt,
      )
      .map(({ id, groupId, createdAt, content }) => {
        // A comment on a game shows the home team's avatar. With no game, or a team without an
        // avatar, the item shows the commenter instead.
        const { game } = sceneOf(world, subject);
        const picture = game?.homeTeam.avatar
          ? { entity: ActivityEntities.Team, avatar: game.homeTeam.avatar }
          : { entity: ActivityEntities.User, createdBy: briefRecord(account) };
        return {
          id: `comment_${id}`,
          type: UserFeedTypes.Comment,
          createdAt,
          entity: subject.entityType,
          sport: game?.sport ?? subject.sport,
          contentId: subject.entityId,
          commentId: id,
          groupId,
          additionalInfo: { comment: { content }, ...picture },
        };
      }),
  );
}

function followsOf({ directory }: World, { user }: Account): UserFeedItem[] {
  return user.following.map((follow) => {
    // Whatever is left after the named fields goes out as `additionalInfo`, so a field added to
    // favorites reaches the client too. A follow without a date takes the date of the account.
    const { type, sport, entityId, createdAt, ...additionalInfo } = favoriteOf(directory, follow);
    return {
      id: `${type}_${sport}_${entityId}`,
      type: UserFeedTypes.Follow,
      createdAt: createdAt ?? user.createdAt ?? '',
      entity: type,
      sport,
      contentId: entityId,
      additionalInfo,
    };
  });
}

function badgesOf(world: World, account: Account): UserFeedItem[] {
  return world
    .of(Badges)
    .of(account)
    .all.map(({ id, label, description, addedAt }) => ({
      id: `badge_${id}`,
      type: UserFeedTypes.General,
      createdAt: addedAt,
      additionalInfo: { display: `Earned the badge "${label}": ${description}`, emojiId: AllEmojis.Medal },
    }));
}

function rankedGamesOf(world: World, account: Account, viewer: Account | undefined): UserFeedItem[] {
  const records = world.of(Records);
  // Ranked games have a check of their own, so they can be left out while the rest of the feed is
  // still shown.
  if (!records.mayBeSeen(account, viewer)) return [];
  // Only the first entry of each ranked game is read. Its time becomes an ISO string so that it
  // sorts together with the dates of the other items.
  return records.rankedGames(account).map(({ rank, entries: [{ gameId, occasion, time }] }) => ({
    id: `game_${gameId}`,
    type: UserFeedTypes.General,
    createdAt: new Date(time).toISOString(),
    additionalInfo: {
      display: `Ranked ${ordinal(rank)} in ${occasion?.teams.map(({ name }) => name).join(' at ')}`,
      emojiId: AllEmojis.Trophy,
      path: pathTo('Game', Number(gameId), occasion?.sport),
    },
  }));
}

/** What a person has done lately, read from where each thing is kept. */
export function feedRoutes(route: Route, world: World): void {
  route('GET /user/:userId/feed', ({ params, query: { before }, viewer }): { items: UserFeedItem[] } => {
    const { FeedVisibility } = UserPrivacySettingTypes;
    const account = world.of(Connections).asked(params.userId, FeedVisibility, viewer);
    // All four readers get the same arguments; those that declare fewer parameters ignore the
    // rest.
    const items = orderBy(
      [commentsOf, followsOf, badgesOf, rankedGamesOf].flatMap((read) => read(world, account, viewer)),
      ['createdAt'],
      ['desc'],
    );
    // `findIndex` gives -1 when nothing matches, so without a cursor the start is 0. With the
    // cursor at index 19 the page holds the items 20 to 39.
    const start = items.findIndex(({ id }) => id === before) + 1;
    // A cursor that is not in the feed gives an empty page; falling back to the first page would
    // repeat items already shown.
    return { items: before && start === 0 ? [] : items.slice(start, start + 20) };
  });
}
