import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { EmojiUsageStore } from '@/models/EmojiUsageStore';
import type { PostModel } from '@/models/PostModel';

export const PostService = {
  /** Answers whether the reaction now stands; with nothing for a guest who stays one. */
  async ToggleEmoji({ emojiId, post }: { emojiId: string; post: PostModel }): Promise<boolean | undefined> {
    if (!(await AuthStore.VerifyLoggedIn())) return;
    const reaction = { postId: post.id, emojiId, sport: post.sport, gameId: post.gameId };
    const isAdded = EmojiUsageStore.ToggleEmojiOnPost(reaction);
    // The server has no operation for taking one back.
    if (isAdded) {
      HapticFeedbackTools.MediumImpact();
      Api.Post.AddEmojiToPost(reaction);
    }
    return isAdded;
  },
};
