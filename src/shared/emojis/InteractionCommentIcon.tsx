/*
 * Presents an `InteractionButton` as the comment control, with a fixed icon and label;
 * `commentCount` becomes its count, so an item with no comments shows the icon alone.
 */
import { InteractionButton, type InteractionButtonProps } from './InteractionButton';

interface InteractionCommentIconProps
  extends Pick<InteractionButtonProps, 'isDynamic' | 'isCompact' | 'hitSlop' | 'style'> {
  commentCount?: number | null;
  size?: number;
  onAddComment: () => unknown;
}

export function InteractionCommentIcon(props: InteractionCommentIconProps) {
  const { commentCount, size = 24, onAddComment, ...button } = props;
  return (
    <InteractionButton
      {...button}
      icon="comment"
      label="Comments"
      size={size}
      count={commentCount}
      onPress={onAddComment}
    />
  );
}
