/*
 * Draws one narrow SVG, as tall as the content, for each x it is given. The x values also serve as
 * keys, so they must be distinct.
 */
import { memo, useContext } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { GraphLayout } from '@/features/game/tracker/geometry';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface RoundDividersProps {
  roundDividers: readonly number[];
  layout: GraphLayout;
}

/** A dashed line where one round ends and the next begins. */
export const PositionGraphRoundDividers = memo(function PositionGraphRoundDividers(
  props: RoundDividersProps,
) {
  const { contentHeight } = props.layout;
  const { secondaryTextColor } = useContext(ThemeContext);
  // The canvas is 2 wide and starts at x - 1, with its stroke along its middle, so a divider at
  // 300 covers 299 to 301.
  return props.roundDividers.map((x) => (
    <Svg key={x} width={2} height={contentHeight} style={[styles.divider, { left: x - 1 }]}>
      <Path
        d={`M1 0V${contentHeight}`}
        stroke={secondaryTextColor}
        strokeWidth={2}
        strokeDasharray="4 4"
        opacity={0.25}
      />
    </Svg>
  ));
});

const styles = StyleSheet.create({ divider: { position: 'absolute', top: 0 } });
