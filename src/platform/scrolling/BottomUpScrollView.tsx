import type { ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { BottomUpScrollViewProps } from './bottomUpProps';
import { ScrollView } from './ScrollView';

/** Android draws a long mirrored list far more slowly than a turned one. */
const isTurned = Platform.OS === 'android';

const styles = StyleSheet.create({
  flipped: { transform: isTurned ? [{ rotate: '180deg' }] : [{ scaleY: -1 }] },
});

export const bottomUp = {
  /** The style of a view that holds rows. */
  rows: null,
  /** That view's children, from rows of which the first belongs at the bottom. */
  arrange: (rows: ReactNode) => rows,
  row: styles.flipped,
  /** Besides, for a row whose upper part may change when rows are added above it. */
  topRow: null,
  /** The sign of a move to the right outside of a row. */
  right: isTurned ? -1 : 1,
};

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
