import { Platform, StyleSheet } from 'react-native';
import { ScrollView } from './ScrollView';
import type { BottomUpScrollViewProps } from './scrolling/bottomUpProps';

/** Android draws a long mirrored list far more slowly than a turned one. */
const isTurned = Platform.OS === 'android';

const styles = StyleSheet.create({
  flipped: { transform: isTurned ? [{ rotate: '180deg' }] : [{ scaleY: -1 }] },
});

/** The styles of a view that holds rows and of each row, and the sign of a move to the right outside of a row. */
export const bottomUp = { rows: null, row: styles.flipped, right: isTurned ? -1 : 1 };

/** A scroll view whose first child is at the bottom: what is added at its top moves nothing in view. */
export function BottomUpScrollView({ style, onOffsetChange, ...passed }: BottomUpScrollViewProps) {
  return (
    <ScrollView
      {...passed}
      style={[style, styles.flipped]}
      onScroll={({ nativeEvent }) => onOffsetChange(nativeEvent.contentOffset.y)}
    />
  );
}
