/*
 * Joins a post to the shared emoji row. The props are split in two: those used here shape the
 * handlers, and the rest pass through untouched as layout settings. A toggle goes to
 * `PostService`, while the user's current reaction is read back from `PostStore` by the post's id.
 */
import { observer } from 'mobx-react';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { InteractionRow } from '@/shared/emojis/InteractionRow';
import type { InteractionRowProps, ToggledEmoji } from '@/shared/emojis/InteractionRowProps';
import { ShareService } from '@/shared/sharing/ShareService';
import { PostService } from './PostService';

interface PostInteractionRowProps extends Pick<InteractionRowProps, 'isDynamic' | 'isPadded' | 'style'> {
  post: PostModel;
  /** For the comment button. */
  onNavigate: (params: { isCommentEntry: true }) => unknown;
  /** The user's own reaction now stands: the owner lets it pop. */
  onEmojiAdded?: (emojiId: string) => unknown;
  /**
   * Both flags count as true when left out. False gives the row `undefined` in place of a handler.
   */
  showComments?: boolean;
  showShare?: boolean;
}

/** The reactions and buttons under a post. */
export const PostInteractionRow = observer(function PostInteractionRow(props: PostInteractionRowProps) {
  const { post, onNavigate, onEmojiAdded, showComments = true, showShare = true, ...passed } = props;
  const toggleEmoji = async ({ emojiId }: ToggledEmoji) => {
    // The callback waits for the toggle's result and runs only if that is truthy.
    if (await PostService.ToggleEmoji({ emojiId, post })) onEmojiAdded?.(emojiId);
  };
  return (
    <InteractionRow
      {...passed}
      content={post}
      activeEmojiId={PostStore.emojiUsages[post.id]}
      onToggleEmoji={toggleEmoji}
      commentCount={post.commentCount}
      onAddComment={showComments ? () => onNavigate({ isCommentEntry: true }) : undefined}
      onShare={showShare ? () => ShareService.SharePost({ post }) : undefined}
    />
  );
});
