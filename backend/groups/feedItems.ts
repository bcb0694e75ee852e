/*
 * Turns the comments of a group into what its feed shows. `talkOf` picks those on one subject that
 * a person may see, and `entityItemOf` makes a row of them, with a heading looked up from the
 * game, play, post, player or news item they hang on. The row relies on the order `talkOf` gives,
 * oldest first. A subject without a usable heading gives no row instead of an error.
 */
import { maxBy, sortBy } from 'es-toolkit';
import type { CommentEntityRecord } from '../../src/api/records/comments';
import type { Id } from '../../src/api/records/common';
import type { GroupFeedEntityItem } from '../../src/api/records/groups';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { type Comment, Comments } from '../comments/Comments';
import { Reader } from '../comments/Reader';
import { type Subject, sceneOf } from '../comments/Subject';
import { crestOf } from '../comments/Supporters';
import { News } from '../news/News';
import { Performances } from '../performances/Performances';
import { seeded } from '../seeded';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

const latestShown = 2;

/** What a group's general comments hang on. */
export const generalTalkOf = (groupId: Id): Subject => ({
  entityType: ActivityEntities.Group,
  entityId: String(groupId),
});

/** The top-level comments of one group on a subject that this person gets to see, oldest first. */
export function talkOf(
  world: World,
  reader: Account | null | undefined,
  subject: Subject,
  groupId: number,
): Comment[] {
  const seeing = new Reader(world, reader);
  // Replies and deleted comments go first, so the reader's own check runs just for top-level
  // comments of this group. They therefore do not count in `commentCount` either.
  const shown = world
    .of(Comments)
    .of(subject)
    .filter((each) => each.groupId === groupId && !each.deletedAt && !each.parentCommentId)
    .filter((each) => seeing.follows(subject, each, {}));
  return sortBy(shown, ['createdAt']);
}

/** The row of something that a group has talked about; none where nothing was said, or it has no heading. */
export function entityItemOf(
  world: World,
  subject: Subject,
  talk: Comment[],
): GroupFeedEntityItem | undefined {
  // Of an empty list `maxBy` gives undefined, and the heading is then not looked up at all.
  const latest = maxBy(talk, ({ createdAt }) => Date.parse(createdAt));
  const entity = latest && headingOf(world, subject);
  if (!latest || !entity?.sport) return undefined;
  // Needs `talk` oldest first. With comments a, b, c, d the row shows d and c, counts 4, was
  // created with a and bumped by d.
  return {
    // Comments are numbered: these cannot be taken for one.
    id: `${subject.entityType}_${subject.entityId}`,
    feedItemType: 'entity',
    entityType: subject.entityType,
    entityId: entity.id,
    sport: entity.sport,
    groupId: latest.groupId,
    entity,
    comments: talk.slice(-latestShown).toReversed(),
    commentCount: talk.length,
    bumpedAt: latest.createdAt,
    createdAt: talk[0].createdAt,
  };
}

function headingOf(world: World, subject: Subject): CommentEntityRecord | undefined {
  try {
    return lookUpHeading(world, subject);
  } catch (error) {
    // Comments can hang on an id behind which there is nothing.
    if (error instanceof Refusal) return undefined;
    // Anything other than a refusal is a real failure and must not pass for a missing heading.
    throw error;
  }
}

function lookUpHeading(world: World, subject: Subject): CommentEntityRecord | undefined {
  // Runs for each kind of subject before the switch; the parts that do not apply may be undefined,
  // which the cases below allow for.
  const { game, play, post } = sceneOf(world, subject);
  // Subjects carry their id as text, while the headings built here give it as a number.
  const id = Number(subject.entityId);
  switch (subject.entityType) {
    case ActivityEntities.Play:
      return play;
    case ActivityEntities.Post:
      return (
        post?.sport && {
          id,
          sport: post.sport,
          gameId: post.gameId,
          label: post.header,
          avatarSource: post.avatarSource,
        }
      );
    case ActivityEntities.Game: {
      if (!game) return undefined;
      const { sport, awayTeam, homeTeam } = game;
      // Golf has to leave before the next line, which builds its label from the short names of two
      // teams.
      if (sport === SportTypes.Golf) return { id, sport, label: game.metadata?.title };
      return { id, sport, awayTeam, homeTeam, label: `${awayTeam.shortName} vs ${homeTeam.shortName}` };
    }
    case ActivityEntities.PlayerBoxScore: {
      // The game comes from the match that was found with the player, not from the scene above.
      const { player, match } = world.of(Performances).askedPlayer(id);
      const { sport, id: gameId } = match.game;
      return { id, sport, gameId, player, name: `${player.firstName} ${player.lastName}` };
    }
    case ActivityEntities.News: {
      // Its comments are there to be tried, the broken ones among them.
      if (id === seeded.news.withLinks) return undefined;
      // Takes `sport`, `player` and `team` out under their own names; the remaining fields stay
      // together in `news`.
      const { sport, player, team, ...news } = world.of(News).asked(subject.entityId);
      // The item's own picture wins, then the team's crest; with neither there is no picture.
      const avatarSource = news.avatarSource ?? (team && crestOf(team));
      // The label takes the player's last name, else the team's short name, else the sport. An
      // item without a sport gets no heading, and so no row in the feed.
      return (
        sport && { id, sport, avatarSource, label: `${player?.lastName ?? team?.shortName ?? sport} news` }
      );
    }
    // A group's general talk lands here too. Its comments are rows of their own in the feed, so it
    // must not get a second row as a subject.
    default:
      return undefined;
  }
}
