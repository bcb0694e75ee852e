import type { FastifyInstance, FastifyRequest } from 'fastify';
import { ActivityEntities, type CommentKarmaTypes } from '../../src/constants/SharedConstants';
import { type RichText, toPlainText } from '../richText';
import { accountOf } from '../server/createRestServer';
import type { World } from '../World';
import type { NewComment, Subject } from './Comments';
import { tellOfComment } from './tellOfComment';

const kinds: Record<string, ActivityEntities> = {
  'games/:entityId/sports/:sport': ActivityEntities.Game,
  'plays/:entityId': ActivityEntities.Play,
  'posts/:entityId': ActivityEntities.Post,
  'intellisearch/:entityId': ActivityEntities.IntelliSearch,
  'news/:entityId': ActivityEntities.News,
  'playerboxscores/:entityId': ActivityEntities.PlayerBoxScore,
  'teamboxscores/:entityId': ActivityEntities.TeamBoxScore,
  'groups/:entityId': ActivityEntities.Group,
};

const superUpvoteAmount = 5;

interface CommentParams {
  entityId: string;
  sport?: string;
  commentId: string;
  type: CommentKarmaTypes;
}

/** Comments under everything that can have them. */
export function commentRoutes(app: FastifyInstance, world: World): void {
  const { comments } = world;

  app.get<{ Params: { entityType: string; entityId: string }; Querystring: Record<string, string> }>(
    '/comments/type/:entityType/entity/:entityId',
    async (request) => {
      const { sport, view, before, start, sectionGroupId } = request.query;
      const page = { view, before, start: Number(start ?? 0), groupId: Number(sectionGroupId ?? 0) };
      return {
        comments: comments.page({ ...request.params, sport }, page),
        upvotes: comments.votesOf(request.session?.account),
        disclaimer: null,
      };
    },
  );

  for (const [path, entityType] of Object.entries(kinds)) {
    const base = `/comments/${path}`;
    const asked = (request: FastifyRequest) => {
      const { entityId, sport, commentId, type } = request.params as CommentParams;
      const subject: Subject = { entityType, entityId, sport };
      return { subject, commentId: Number(commentId), type };
    };

    app.get<{ Querystring: { before?: string; limit?: string } }>(
      `${base}/replies/:commentId`,
      async (request) => {
        const { subject, commentId } = asked(request);
        const { before = 0, limit = 10 } = request.query;
        return {
          ...comments.replies(subject, commentId, Number(before), Number(limit)),
          upvotes: comments.votesOf(request.session?.account),
        };
      },
    );

    app.post(base, async (request) => {
      const { subject } = asked(request);
      const comment = comments.add(subject, accountOf(request), request.body as NewComment);
      world.commented(subject, comment);
      tellOfComment(world, subject, comment);
      return { comment };
    });

    app.delete(`${base}/comments/:commentId`, async (request) => {
      const { subject, commentId } = asked(request);
      comments.delete(subject, commentId, accountOf(request));
      world.events.emit('commentDeleted', { subject, commentId });
      return { success: true };
    });

    app.put<{ Body: { isSuper?: boolean } }>(`${base}/comments/:commentId/karma/:type`, async (request) => {
      const { subject, commentId, type } = asked(request);
      const amount = request.body.isSuper ? superUpvoteAmount : 1;
      const { karma } = comments.vote(subject, commentId, accountOf(request), type, amount);
      world.events.emit('commentVoted', { subject, karma: [{ commentId, karma }] });
      return { success: true };
    });
  }

  app.put<{ Body: Subject & { commentId: number; text: string } }>('/comments/edit', async (request) => {
    const { commentId, text, ...subject } = request.body;
    return { comment: comments.edit(subject, commentId, accountOf(request), text) };
  });

  app.get<{ Params: { commentId: string } }>(
    '/comments/:entityType/comments/:commentId/previousversions',
    async ({ params }) => ({ versions: comments.previousVersions(Number(params.commentId)) }),
  );

  for (const [path, field] of [
    ['toggle', 'repliesClosed'],
    ['mute', 'repliesMuted'],
  ] as const) {
    app.put<{ Body: Subject & { commentId: number } }>(`/commentreplies/${path}`, async (request) => {
      accountOf(request);
      const comment = comments.get(request.body, request.body.commentId);
      comment[field] = !comment[field];
      return { success: true };
    });
  }

  app.post<{ Body: { content?: RichText } }>('/content/deserialize', async ({ body }) => ({
    text: toPlainText(body.content),
  }));
}
