/*
 * Connects the HTTP requests about comments to the classes that do the work. A loop registers the
 * same four routes for each kind of subject, while several routes outside it find a comment by its
 * number alone. A request that changes an existing comment first finds it, then checks the rights,
 * then changes it. Refusals are thrown, so nothing behind a failed check runs.
 */
import type { CommentRecord, CommentVersionRecord } from '../../src/api/records/comments';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { ContentDocument } from '../../src/api/records/documents';
import { ActivityEntities, CommentKarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { may, mayRead } from '../groups/rights';
import { Rewards } from '../karma/Rewards';
import { toPlainText } from '../richText';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { type Comment, Comments, type NewComment } from './Comments';
import { type CommentPage, Reader, type ThreadPage } from './Reader';
import { Rules } from './Rules';
import { periodOf, subjectOf } from './Subject';
import { tellOfComment, tellOfDeletion, tellOfKarma } from './tellOfComment';
import { superUpvoteAmount, Votes } from './Votes';

/**
 * The path of games alone carries a sport; with the others it stays undefined in the subject.
 */
const kinds = [
  ['games/:entityId/sports/:sport', ActivityEntities.Game],
  ['plays/:entityId', ActivityEntities.Play],
  ['posts/:entityId', ActivityEntities.Post],
  ['intellisearch/:entityId', ActivityEntities.IntelliSearch],
  ['news/:entityId', ActivityEntities.News],
  ['playerboxscores/:entityId', ActivityEntities.PlayerBoxScore],
  ['teamboxscores/:entityId', ActivityEntities.TeamBoxScore],
  ['groups/:entityId', ActivityEntities.Group],
] as const;

/**
 * Hands the comment back if the reader may read its group, so that it can wrap a lookup and stop
 * the request before anything is changed or shown.
 */
function readable(comment: Comment, reader: Account | undefined): Comment {
  if (!mayRead(reader, comment.groupId)) throw new Refusal(403, 'You are not a member of this group.');
  return comment;
}

/**
 * Works like readable, but lets only the author through. A route that also admits moderators has
 * to decide that before it calls this.
 */
function own(comment: Comment, { user }: Account): Comment {
  if (comment.userId !== user.id) throw new Refusal(403, 'That is not your comment.');
  return comment;
}

/** Comments under everything that can have them. Rights follow from a comment's own group, never from the request. */
export function commentRoutes(route: Route, world: World): void {
  const comments = world.of(Comments);
  const votes = world.of(Votes);
  const named = ({ commentId }: { commentId?: string | number }) => comments.numbered(Number(commentId));

  route(
    'GET /comments/type/:entityType/entity/:entityId',
    ({ params, query, viewer }): CommentPage =>
      new Reader(world, viewer).page(subjectOf({ ...params, sport: query.sport }), query),
  );

  for (const [path, entityType] of kinds) {
    const base = `/comments/${path}` as const;

    route(
      `GET ${base}/replies/:commentId`,
      ({ params, query, viewer }): ThreadPage =>
        new Reader(world, viewer).thread(subjectOf({ entityType, ...params }), params.commentId, query),
    );

    route(`POST ${base}`, ({ account, params, body }): { comment: CommentRecord } => {
      const subject = subjectOf({ entityType, ...params });
      const { text = '', groupId, parentCommentId, period } = body<NewComment>();
      // A parent id that is missing or no number turns into NaN and then null, which means that
      // the comment answers no other.
      const wish = {
        text,
        groupId,
        period: periodOf(period),
        parentCommentId: Number(parentCommentId) || null,
      };
      // write refuses by throwing, so it has to come before the push and the daily reward: a
      // refused comment is neither told nor rewarded.
      const comment = world.of(Rules).write(subject, account, wish);
      tellOfComment(world, subject, comment);
      world.of(Rewards).daily(account, 'comment');
      // The record is made for the author, since what it holds depends on who reads it, such as
      // whether the comment can be edited.
      return { comment: new Reader(world, account).recordOf(comment) };
    });

    route(`DELETE ${base}/comments/:commentId`, ({ account, params }): SuccessAnswer => {
      const subject = subjectOf({ entityType, ...params });
      const comment = comments.get(subject, Number(params.commentId));
      const isModerator = account.user.flags.isAdmin || may(account, 'deleteComments', comment.groupId);
      // Arguments are evaluated first, so own throws before delete is ever called.
      comments.delete(isModerator ? comment : own(comment, account));
      tellOfDeletion(world, subject, comment);
      return { success: true };
    });

    route(`PUT ${base}/comments/:commentId/karma/:type`, ({ account, params, body }): SuccessAnswer => {
      const subject = subjectOf({ entityType, ...params });
      const comment = readable(comments.get(subject, Number(params.commentId)), account);
      // Without the feature flag, a wish for a super upvote is not refused but counts as a plain
      // one of 1.
      const isSuper = body<{ isSuper: boolean }>().isSuper && account.user.featureFlags?.userSuperUpvote;
      const amount = isSuper ? superUpvoteAmount : 1;
      // "Downvote" takes an upvote back; thumbs down is the next route.
      votes.give(account, subject, comment, params.type === CommentKarmaTypes.Upvote ? amount : 0);
      tellOfKarma(world, subject, comment);
      return { success: true };
    });
  }

  route(
    'PUT /comments/type/:entityType/entities/:entityId/comments/:commentId/downvote',
    ({ account, params }): { message: string } => {
      // Nothing is pushed afterwards, as the mark changes nothing that others see.
      votes.thumbDown(account, readable(named(params), account));
      return { message: 'Thanks for the feedback' };
    },
  );

  route('PUT /comments/edit', ({ account, body }): { comment: CommentRecord } => {
    const comment = own(named(body()), account);
    // Being the author is not enough: the standing in the comment's group is checked again at the
    // time of the edit, so somebody who has lost it since writing is stopped here.
    world.of(Rules).checkStanding(account, comment.groupId);
    comments.edit(comment, body<{ text: string }>().text ?? '');
    return { comment: new Reader(world, account).recordOf(comment) };
  });

  route(
    'GET /comments/:entityType/comments/:commentId/previousversions',
    ({ params, viewer }): { versions: CommentVersionRecord[] } => ({
      versions: comments.previousVersions(readable(named(params), viewer)),
    }),
  );

  for (const [path, field] of [
    ['toggle', 'repliesClosed'],
    ['mute', 'repliesMuted'],
  ] as const) {
    route(`PUT /commentreplies/${path}`, ({ account, body }): SuccessAnswer => {
      const comment = own(named(body()), account);
      // Each request flips the field, so sending it twice brings back the old state.
      comment[field] = !comment[field];
      return { success: true };
    });
  }

  route('PUT /commentpins', ({ account, body }): { message: string } => {
    const comment = named(body());
    // The author of the comment that parentOf finds for a reply may pin that reply without any
    // right in the group. A comment without a parent skips this, and the right to pin in its own
    // group decides.
    const leadsThread = comment.parentCommentId && comments.parentOf(comment).userId === account.user.id;
    if (!leadsThread && !may(account, 'pin', comment.groupId))
      throw new Refusal(403, 'You cannot pin comments here.');
    comments.togglePin(comment);
    // togglePin has already run, so pinPriority tells the new state and the message fits what was
    // just done.
    return { message: comment.pinPriority ? 'Comment pinned' : 'Comment unpinned' };
  });

  route('POST /content/deserialize', ({ body, request }): { text: string } => ({
    text: toPlainText(body<{ content: ContentDocument }>().content, request.headers.origin),
  }));
}
