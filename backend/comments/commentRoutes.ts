import type {
  CommentRecord,
  CommentUpvoteRecord,
  CommentVersionRecord,
} from '../../src/api/records/comments';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { ContentDocument } from '../../src/api/records/documents';
import {
  ActivityEntities,
  type CommentKarmaTypes,
  GroupChatSocketEvents,
  SocketTypes,
} from '../../src/constants/SharedConstants';
import { toPlainText } from '../richText';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Comments, type NewComment } from './Comments';
import { type Subject, subjectKey, subjectOf } from './Subject';
import { recount, tellOfComment } from './tellOfComment';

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

const superUpvoteAmount = 5;

interface CommentPage {
  comments: CommentRecord[];
  upvotes: CommentUpvoteRecord[];
}

/** Comments under everything that can have them. */
export function commentRoutes(route: Route, world: World): void {
  const comments = world.of(Comments);

  route('GET /comments/type/:entityType/entity/:entityId', ({ params, query, viewer }): CommentPage => {
    const { sport, view, before, start, sectionGroupId } = query;
    const page = { view, before, start: Number(start ?? 0), groupId: Number(sectionGroupId ?? 0) };
    return {
      comments: comments.page(subjectOf({ ...params, sport }), page),
      upvotes: comments.votesOf(viewer),
    };
  });

  for (const [path, entityType] of kinds) {
    const base = `/comments/${path}` as const;

    route(
      `GET ${base}/replies/:commentId`,
      ({ params, query, viewer }): CommentPage & { parentComment: CommentRecord } => {
        const subject = subjectOf({ entityType, ...params });
        const { before = 0, limit = 10 } = query;
        return {
          ...comments.replies(subject, Number(params.commentId), Number(before), Number(limit)),
          upvotes: comments.votesOf(viewer),
        };
      },
    );

    route(`POST ${base}`, ({ account, params, body }): { comment: CommentRecord } => {
      const subject = subjectOf({ entityType, ...params });
      const comment = comments.add(subject, account, body<NewComment>());
      tellOfComment(world, subject, comment);
      return { comment };
    });

    route(`DELETE ${base}/comments/:commentId`, ({ account, params }): SuccessAnswer => {
      const subject = subjectOf({ entityType, ...params });
      const commentId = Number(params.commentId);
      comments.delete(subject, commentId, account);
      world.live.send(
        SocketTypes.Comments,
        { topic: subjectKey(subject) },
        GroupChatSocketEvents.CommentDeleted,
        { commentId },
      );
      recount(world, subject);
      return { success: true };
    });

    route(`PUT ${base}/comments/:commentId/karma/:type`, ({ account, params, body }): SuccessAnswer => {
      const subject = subjectOf({ entityType, ...params });
      const commentId = Number(params.commentId);
      const amount = body<{ isSuper: boolean }>().isSuper ? superUpvoteAmount : 1;
      const { karma } = comments.vote(subject, commentId, account, params.type as CommentKarmaTypes, amount);
      world.live.send(
        SocketTypes.Comments,
        { topic: subjectKey(subject) },
        GroupChatSocketEvents.CommentKarmaUpdated,
        { karma: [{ commentId, karma }] },
      );
      return { success: true };
    });
  }

  route('PUT /comments/edit', ({ account, body }): { comment: CommentRecord } => {
    const { commentId, text = '', ...named } = body<Subject & { commentId: number; text: string }>();
    return { comment: comments.edit(subjectOf(named), Number(commentId), account, text) };
  });

  route(
    'GET /comments/:entityType/comments/:commentId/previousversions',
    ({ params }): { versions: CommentVersionRecord[] } => ({
      versions: comments.previousVersions(Number(params.commentId)),
    }),
  );

  for (const [path, field] of [
    ['toggle', 'repliesClosed'],
    ['mute', 'repliesMuted'],
  ] as const) {
    route(`PUT /commentreplies/${path}`, ({ account, body }): SuccessAnswer => {
      const { commentId, ...named } = body<Subject & { commentId: number }>();
      const comment = comments.own(subjectOf(named), Number(commentId), account);
      comment[field] = !comment[field];
      return { success: true };
    });
  }

  route('POST /content/deserialize', ({ body, request }): { text: string } => ({
    text: toPlainText(body<{ content: ContentDocument }>().content, request.headers.origin),
  }));
}
