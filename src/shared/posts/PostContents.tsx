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

const IgnoredGrowth = 2;

/** A post's document. It never shrinks: a poll that gives way to its placeholder must not move the list. */
export const PostContents = observer(function PostContents(props: PostContentsProps) {
  const { post, interactive, isFocused, flashEmojiId, onFlashEmojiComplete, style } = props;
  const [minHeight, setMinHeight] = useState(0);
  const handleLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > minHeight + IgnoredGrowth) setMinHeight(Math.ceil(layout.height));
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
