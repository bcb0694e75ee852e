import { observer } from 'mobx-react';
import { type ReactNode, useState } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';
import { CardWidth } from '@/constants/LayoutSizes';
import { WindowStore } from '@/core/stores/WindowStore';
import { HorizontalScrollView } from './HorizontalScrollView';

interface DynamicCardScrollViewProps {
  /** Receives the offset. The tiles share it: the one at index i is centred at i tile widths. */
  animatedValue: Animated.Value;
  /** The tiles' size against a full card. Read once. */
  scaleFactor?: number;
  handleScrollBeginDrag?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A strip of cards or packs in which each, the first and the last too, can stand in the middle of the window. */
export const DynamicCardScrollView = observer(function DynamicCardScrollView(
  props: DynamicCardScrollViewProps,
) {
  const { animatedValue, handleScrollBeginDrag, style, children } = props;
  const [scaleFactor] = useState(props.scaleFactor || 1);
  return (
    <HorizontalScrollView
      style={style}
      contentContainerStyle={{ paddingHorizontal: (WindowStore.Width - CardWidth * scaleFactor) / 2 }}
      animatedScrollValue={animatedValue}
      onScrollBeginDrag={handleScrollBeginDrag}
    >
      {children}
    </HorizontalScrollView>
  );
});
