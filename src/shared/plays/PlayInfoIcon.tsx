import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AutoFloatingEmojis } from '@/shared/emojis/AutoFloatingEmojis';
import { KivoImage } from '@/ui/images/KivoImage';

interface PlayInfoIconProps {
  emojiId?: string | null;
  /** The emoji floats away once, shortly after it is first shown. */
  shouldAnimate?: boolean;
  isHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The small emoji that tells what kind of play it was. */
export const PlayInfoIcon = memo(function PlayInfoIcon(props: PlayInfoIconProps) {
  const { emojiId, shouldAnimate, isHorizontal = false, style } = props;
  if (!emojiId) return null;
  return (
    <View style={style}>
      <KivoImage emojiId={emojiId} size={16} />
      {shouldAnimate && <AutoFloatingEmojis emojiId={emojiId} isHorizontal={isHorizontal} delay={500} />}
    </View>
  );
});
