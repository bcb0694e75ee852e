import { ScrollView } from './ScrollView';
import type { BottomUpScrollViewProps } from './scrolling/bottomUpProps';

// Flipped as on phones, the view would run against the wheel and the keys.
const reversed = { flexDirection: 'column-reverse' } as const;

export const bottomUp = { rows: reversed, row: null, right: 1 };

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
