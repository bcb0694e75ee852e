/*
 * Hands a reaction to the shared `toggleReaction`, with the post's identifying fields, the store's
 * toggle and the API call that go with posts.
 */
import { Api } from '@/api/Api';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import type { PostModel } from '@/models/fans/PostModel';
import { toggleReaction } from '@/shared/emojis/toggleReaction';

export const PostService = {
  ToggleEmoji: ({ emojiId, post }: { emojiId: string; post: PostModel }) =>
    toggleReaction(
      { postId: post.id, emojiId, sport: post.sport, gameId: post.gameId },
      EmojiUsageStore.ToggleEmojiOnPost,
      Api.Post.AddEmojiToPost,
    ),
};
