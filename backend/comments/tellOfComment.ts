/*
 * Sends word of a new, deleted or re-rated comment, or of somebody typing, to the sockets it
 * concerns. Reader decides for each listener on the subject's topic whether they follow the
 * thread, and GroupNews passes on the first three to groups. Counts are read afresh from Comments
 * and written onto the shared game, play or post, so a change must already be in Comments when
 * these functions are called. A new comment also notifies the people it answers or mentions.
 */
import { maxBy } from 'es-toolkit';
import type { SocketPushes } from '../../src/api/sockets/SocketProtocol';
import {
  ActivityEntities,
  ActivityTypes,
  GameSocketEvents,
  GroupChatSocketEvents,
  GroupFeedSocketEvents,
  KivoGroupId,
  LiveFeedSocketEvents,
  NewsSocketEvents,
  PlaySocketEvents,
  SocketTypes,
  UserPrivacySettingTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { everybody } from '../accounts/userNames';
import { Activities } from '../activity/Activities';
import { Connections } from '../connections/Connections';
import { tellLiveFeed } from '../explore/tellLiveFeed';
import { GroupNews } from '../groups/GroupNews';
import { mayRead } from '../groups/rights';
import { flairOf } from '../passes/flairOf';
import { mentionedNames } from '../richText';
import type { Listener } from '../server/Pushes';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';
import { type Comment, Comments } from './Comments';
import { Reader } from './Reader';
import { type Subject, sceneOf, subjectKey } from './Subject';

type Pushes = SocketPushes<'Comments'>;

/** Where a comment will stand. */
export type Place = Pick<Comment, 'groupId' | 'parentCommentId' | 'period'>;

/** A new comment reaches those who read along, its group, the count of its subject, and who is answered or mentioned. */
export function tellOfComment(world: World, subject: Subject, comment: Comment): void {
  // The flair is laid over a copy, so it travels with the push and is not kept on the comment
  // itself.
  const shown = { ...comment, ...flairOf(world, comment.userId, subject) };
  tellReaders(world, subject, comment, GroupChatSocketEvents.CommentAdded, { comment: shown });
  world.of(GroupNews).tellOfComment(subject, comment);
  // The author's client adds one to a play's or a post's count when its answer comes, which is after this push.
  recount(world, subject, subject.entityType === ActivityEntities.Game ? undefined : comment.userId);
  notify(world, subject, comment);
}

export function tellOfDeletion(world: World, subject: Subject, comment: Comment): void {
  tellReaders(world, subject, comment, GroupChatSocketEvents.CommentDeleted, { commentId: comment.id });
  world.of(GroupNews).tellOfDeletion(comment);
  // Nobody is excepted here, so the author's own clients are sent the new count too.
  recount(world, subject);
}

export function tellOfKarma(world: World, subject: Subject, comment: Comment): void {
  const karma = [{ commentId: comment.id, karma: comment.karma }];
  tellReaders(world, subject, comment, GroupChatSocketEvents.CommentKarmaUpdated, { karma });
  world.of(GroupNews).tellReaders(comment, GroupFeedSocketEvents.CommentKarmaUpdated, { karma });
  // Karma leaves the number of comments as it was, so no count is pushed, but it can change which
  // comment is a play's best.
  showTalk(world, subject);
}

/** Who types in a thread is seen in that thread only. */
export function tellOfTyping(world: World, subject: Subject, typists: Account[], place: Place): void {
  const comments = world.of(Comments);
  const answered = place.parentCommentId ? comments.find(subject, place.parentCommentId) : undefined;
  // The id of the comment being answered is replaced by that of its thread's parent, which is what
  // listeners are matched against. An answered comment that cannot be found counts as none. There
  // must be at least one typist, since the first one stands for all of them here.
  const coming = {
    ...place,
    userId: typists[0].user.id,
    parentCommentId: answered && comments.parentOf(answered).id,
  };
  // A listener whose query names a comment sees typing among replies only, and one without it sees
  // typing outside them only; Reader then checks the rest.
  const only = ({ account, query }: Listener) =>
    Boolean(query.commentId) === Boolean(answered) &&
    new Reader(world, account).follows(subject, coming, query);
  world.live.send(
    SocketTypes.Comments,
    { topic: subjectKey(subject), only },
    GroupChatSocketEvents.TypingInfo,
    {
      map: Object.fromEntries(typists.map(({ user }) => [user.id, true])),
      amount: typists.length,
      groupId: place.groupId,
    },
  );
}

/** Games, plays and posts carry their number of comments, and a play its best one. */
export function showTalk(world: World, subject: Subject): void {
  const { game, play, post } = sceneOf(world, subject);
  const comments = world.of(Comments);
  const commentCount = comments.count(subject);
  if (play) {
    const liked = comments
      .of(subject)
      .filter(
        ({ groupId, depth, content, karma }) => groupId === KivoGroupId && !depth && content && karma > 0,
      );
    const topComment = maxBy(liked, ({ karma }) => karma) ?? null;
    // This must come before the assignment below, which overwrites the old best. Objects are
    // compared, not karma: if the same comment rises from 4 to 9, nothing is pushed. A play that
    // never had a best comment counts as null, so finding none is no change either.
    const hasChanged = topComment !== (play.topComment ?? null);
    Object.assign(play, { commentCount, topComment });
    // Not to the game's feed, where a play that comes again moves to the top. Nor with the count: its page keeps that.
    if (hasChanged) {
      const update = { play: { id: play.id, topComment } };
      world.live.send(SocketTypes.Play, { topic: play.id }, PlaySocketEvents.PlayUpdated, update);
    }
  } else if (post) {
    post.commentCount = commentCount;
  } else if (game && subject.entityType === ActivityEntities.Game) {
    // The scene of a box score holds a game too, so without the check on the entity type its count
    // would replace the game's own.
    Object.assign(game, { commentCount, activityCount: commentCount });
  }
}

function recount(world: World, subject: Subject, exceptUserId?: string): void {
  showTalk(world, subject);
  const { game, play } = sceneOf(world, subject);
  const commentCount = world.of(Comments).count(subject);
  const only = ({ account }: Listener) => !account || account.user.id !== exceptUserId;
  if (subject.entityType === ActivityEntities.News) {
    const news = { id: Number(subject.entityId), commentCount };
    world.live.send(SocketTypes.News, { topic: news.id, only }, NewsSocketEvents.NewsUpdated, { news });
  }
  if (play) {
    const playCommentCounts = [{ playId: play.id, count: commentCount }];
    tellLiveFeed(world, play.sport, LiveFeedSocketEvents.MetadataUpdated, { playCommentCounts });
  }
  if (!game) return;
  // Listeners to the game also hear of its plays and box scores, so the count is labelled with the
  // subject's own type and id.
  world.live.send(SocketTypes.Game, { topic: game.id, only }, GameSocketEvents.InteractionCountsUpdated, {
    entities: [{ entityType: subject.entityType, entityId: Number(subject.entityId), commentCount }],
  });
}

function tellReaders<Event extends keyof Pushes & string>(
  world: World,
  subject: Subject,
  comment: Comment,
  event: Event,
  data: Pushes[Event],
): void {
  const only = ({ account, query }: Listener) => new Reader(world, account).follows(subject, comment, query);
  world.live.send(SocketTypes.Comments, { topic: subjectKey(subject), only }, event, data);
}

function notify(world: World, subject: Subject, comment: Comment): void {
  const { accounts } = world;
  const author = accounts.get(comment.userId);
  // Starting with the author keeps people from being told of their own comment. Others are added
  // once they are notified, so somebody both answered and mentioned gets a Reply and no Mention,
  // because replies are handled first. Somebody turned away by a check is not added, and may still
  // be told for another reason.
  const told = new Set([comment.userId]);
  const tell = (account: Account | undefined, type: 'Reply' | 'Mention', verb: string) => {
    if (!account || told.has(account.user.id) || !mayRead(account, comment.groupId)) return;
    if (!world.of(Conduct).wantsNewsFrom(account, comment.userId)) return;
    if (!world.of(Connections).allows(account, UserPrivacySettingTypes[`${type}Visibility`], author)) return;
    told.add(account.user.id);
    const activity = {
      type,
      entity: subject.entityType,
      contentId: Number(subject.entityId),
      sport: subject.sport,
      commentId: comment.id,
      groupId: comment.groupId,
      createdBy: comment.user,
      additionalInfo: { comment: { content: comment.content ?? undefined } },
    };
    world.of(Activities).notify(account, activity, `@${comment.user.userName} ${verb} you`);
  };

  if (comment.parentCommentId !== null) {
    const parent = world.of(Comments).parentOf(comment);
    if (!parent.repliesMuted) tell(accounts.get(parent.userId), ActivityTypes.Reply, 'replied to');
    const { replyingToUserName } = comment;
    if (replyingToUserName) tell(accounts.findByName(replyingToUserName), ActivityTypes.Reply, 'replied to');
  }
  for (const name of mentionedNames(comment.content)) {
    // Naming everybody reaches the thread's repliers if the author leads it, and nobody otherwise.
    // The list may hold the author or accounts that no longer exist; tell passes over both.
    const mentioned = name === everybody ? repliersTo(world, subject, comment) : [accounts.findByName(name)];
    for (const account of mentioned) tell(account, ActivityTypes.Mention, 'mentioned');
  }
}

/** Everybody in the thread, for the one who leads it. */
function repliersTo(world: World, subject: Subject, { userId, parentCommentId }: Comment) {
  const comments = world.of(Comments).of(subject);
  // A comment outside a thread has null as its parent, which matches no id, so it gets an empty
  // list as well.
  if (!comments.some(({ id, userId: leader }) => id === parentCommentId && leader === userId)) return [];
  return comments
    .filter((each) => each.parentCommentId === parentCommentId)
    .map((each) => world.accounts.get(each.userId));
}
