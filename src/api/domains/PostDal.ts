/*
 * Fetches a single post or a page of a sport's posts, deletes a post and adds an emoji reaction to
 * one. The reads return named fields, the delete returns its answer whole and the reaction returns
 * nothing. Deleting and reacting put the sport and the game in the body, beside the post id in the
 * path.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, SuccessAnswer, Timestamp } from '@/api/records/common';
import type { EmojiUsageRecord, GameRecord, PostRecord } from '@/api/records/content';
import { mayFail } from '@/api/tools/mayFail';
import { pick } from '@/api/tools/pick';
import type { SportTypes } from '@/constants/SharedConstants';

interface PostKey {
  postId: Id;
  sport?: SportTypes;
  /** A general post has none. */
  gameId?: Id;
}

export class PostDal extends DalBase {
  GetPost = async ({ postId }: { postId: Id }) => {
    const body = await this.Get<{ post: PostRecord; emojiUsages: EmojiUsageRecord[]; game: GameRecord }>(
      path`/posts/${postId}`,
      { params: { version: 2 } },
    );
    return pick(body, 'post', 'emojiUsages', 'game');
  };

  DeletePost = async ({ gameId, sport, postId }: PostKey) =>
    this.Delete<SuccessAnswer>(path`/posts/${postId}`, { data: { sport, gameId } });

  /** The reaction already shows; one that does not arrive is not worth an error. */
  AddEmojiToPost = async (args: PostKey & { emojiId: string }) => {
    const { postId, emojiId, gameId, sport } = args;
    // The answer is dropped, so the caller gets undefined and cannot tell from the result whether
    // the reaction arrived.
    await mayFail(this.Post(path`/posts/${postId}/emojis/${emojiId}`, { data: { gameId, sport } }));
  };

  /**
   * Pages by time: the caller keeps the cursor and passes it as `before`, which is left undefined
   * for the first page.
   */
  GetPostsForSport = async ({ sport, before }: { sport: SportTypes; before?: Timestamp }) => {
    const body = await this.Get<{ posts: PostRecord[]; emojiUsages: EmojiUsageRecord[] }>(
      path`/sportposts/${sport}`,
      { params: { before } },
    );
    return pick(body, 'posts', 'emojiUsages');
  };
}
