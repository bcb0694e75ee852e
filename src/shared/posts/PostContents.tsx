/*
 * Renders a post's content and, over its lifetime, remembers the greatest height measured at the
 * current width as a minimum. A flashing emoji is mounted with it for as long as an id is given.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import type { PostModel } from '@/models/fans/PostModel';
import { FlashEmoji } from '@/shared/emojis/FlashEmoji';
import { Content } from '@/shared/richText/Content';

interface PostContentsProps {
  post: PostModel;
  interactive?: boolean;
  isFocused?: boolean;
  flashEmojiId?: string | null;
  onFlashEmojiComplete?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Growth up to this much is ignored. With a minimum of 100, a height of 102 changes nothing, while
 * 102.4 sets 103.
 */
const IgnoredGrowth = 2;

/** A post's document. In one width it never shrinks: a poll that gives way to its placeholder must not move the list. */
export const PostContents = observer(function PostContents(props: PostContentsProps) {
  const { post, interactive, isFocused, flashEmojiId, onFlashEmojiComplete, style } = props;
  const [{ width, minHeight }, setSize] = useState({ width: 0, minHeight: 0 });
  // A width of 0 means nothing is measured yet, so the first layout sets the minimum. A later
  // change of width resets it to 0, because the text wraps anew and the old height no longer
  // applies.
  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (width && layout.width !== width) setSize({ width: layout.width, minHeight: 0 });
    else if (layout.height > minHeight + IgnoredGrowth)
      setSize({ width: layout.width, minHeight: Math.ceil(layout.height) });
  };
  return (
    <View style={[style, { minHeight }]} onLayout={handleLayout}>
      <Content content={post.content} type="bigBody" interactive={interactive} isFocused={isFocused} />
      {flashEmojiId ? (
        <FlashEmoji key={flashEmojiId} emojiId={flashEmojiId} onComplete={onFlashEmojiComplete} />
      ) : null}
    </View>
  );
});
