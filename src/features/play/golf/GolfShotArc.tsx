/*
 * Draws the path of a golf ball as dashed SVG curves, sized by its caller and coloured from the
 * theme.
 */
import { useContext } from 'react';
import Svg, { G, Path } from 'react-native-svg';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GolfShotArcProps {
  width: number;
  height: number;
  /** A putt only rolls. */
  isFlat?: boolean;
}

/** The way of a ball: it flies, bounces once and rolls out. */
export function GolfShotArc({ width, height, isFlat = false }: GolfShotArcProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  // Turns shares of the box into pixels. The default 0.7 is the ground, so at height 40 the ball
  // lies at 28, and the flight, whose control point is at 0, peaks at 14.
  const at = (x: number, y = 0.7) => `${x * width} ${y * height}`;
  return (
    <Svg width={width} height={height}>
      <G stroke={secondaryTextColor} strokeWidth={1} fill="none">
        {!isFlat && (
          <>
            <Path d={`M${at(0)} Q${at(0.55, 0)} ${at(0.85)}`} strokeDasharray="4 4" />
            <Path d={`M${at(0.85)} Q${at(0.9, 0.56)} ${at(0.95)}`} strokeDasharray="2 2" />
          </>
        )}
        <Path d={`M${at(isFlat ? 0 : 0.95)} L${at(1)}`} strokeDasharray="2 2" />
      </G>
    </Svg>
  );
}
