import { Children, type ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import type { BottomUpScrollViewProps } from './bottomUpProps';
import { ScrollView } from './ScrollView';

// Flipped as on phones, the view would run against the wheel and the keys.
const reversed = { flexDirection: 'column-reverse' } as const;

export const bottomUp = {
  // A flex box lays out all its rows again for each new one. And in this order they are read aloud as they are seen.
  rows: { display: 'block' } as unknown as ViewStyle,
  arrange: (rows: ReactNode) => Children.toArray(rows).reverse(),
  row: null,
  // Else the browser holds its upper edge in place, and moves all that is below.
  topRow: { overflowAnchor: 'none' } as ViewStyle,
  right: 1,
};

export function BottomUpScrollView(props: BottomUpScrollViewProps) {
  const { style, contentContainerStyle, onOffsetChange, ...passed } = props;
  return (
    <ScrollView
      {...passed}
      style={[style, reversed]}
      contentContainerStyle={[contentContainerStyle, reversed]}
      onScroll={({ nativeEvent }) => onOffsetChange(-nativeEvent.contentOffset.y)}
    />
  );
}
