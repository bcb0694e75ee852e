/*
 * Serves the posts about games: lists them, shows one, takes reactions and deletes. Showing a post
 * and reacting to it also push the new counts to live connections, so pages that are already open
 * keep up. The topic of a post is its id, both here and in the pushes.
 */
import { pick } from 'es-toolkit';
import type { SuccessAnswer } from '../../src/api/records/common';
import type { EmojiUsageRecord, GameRecord, PostRecord } from '../../src/api/records/content';
import { GameSocketEvents, PostSocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import { Reactions } from '../reactions/Reactions';
import type { LiveType } from '../server/LiveType';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Posts } from './Posts';

export const postLive: LiveType<'Post'> = {
  topic: (world, { query }) => world.of(Posts).get(Number(query.postId)).id,
};

export function postRoutes(route: Route, world: World): void {
  const posts = world.of(Posts);
  const reactions = world.of(Reactions);

  route(
    'GET /games/:gameId/sport/:sport/posts',
    ({ params, viewer }): { posts: PostRecord[]; emojiUsages: EmojiUsageRecord[] } => {
      const all = posts.of(world.schedule.asked(params));
      return { posts: all, emojiUsages: reactions.usagesOf(viewer, 'postId', all) };
    },
  );

  route(
    'GET /posts/:postId',
    ({ params, viewer }): { post: PostRecord; game?: GameRecord; emojiUsages: EmojiUsageRecord[] } => {
      const post = posts.get(Number(params.postId));
      // Reading a post counts as an impression, so this GET changes the post. A missing count
      // starts from 0.
      post.impressionCount = (post.impressionCount ?? 0) + 1;
      world.live.send(SocketTypes.Post, { topic: post.id }, PostSocketEvents.PostUpdated, {
        post: pick(post, ['id', 'impressionCount']),
      });
      // The post itself serves as the key for finding the match. A post without a game is answered
      // without one.
      const game = post.gameId ? world.schedule.asked(post).game : undefined;
      return { post, game, emojiUsages: reactions.usagesOf(viewer, 'postId', [post]) };
    },
  );

  route('POST /posts/:postId/emojis/:emojiId', ({ params, account }): SuccessAnswer => {
    const post = posts.get(Number(params.postId));
    // The new counts go out in two shapes: as one list under the post for its own page, and as
    // separate entries that each carry the post's id for the game's page.
    const counts = reactions.add('postId', post, params.emojiId, account);
    world.live.send(SocketTypes.Post, { topic: post.id }, PostSocketEvents.EmojiCountsUpdated, {
      post: { postId: post.id, emojis: counts },
    });
    if (post.gameId)
      world.live.send(SocketTypes.Game, { topic: post.gameId }, GameSocketEvents.EmojiCountsUpdated, {
        plays: [],
        posts: counts.map((count) => ({ postId: post.id, ...count })),
      });
    return { success: true };
  });

  route('DELETE /posts/:postId', ({ params, account: { user } }): SuccessAnswer => {
    const post = posts.get(Number(params.postId));
    // The author may delete a post, and so may staff with the right. Anyone else gets an answer
    // without success, not an error.
    const success = post.userId === user.id || Boolean(user.flags.canDeletePosts);
    if (success) posts.delete(post);
    return { success };
  });
}
