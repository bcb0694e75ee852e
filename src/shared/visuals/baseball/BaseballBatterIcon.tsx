import { useContext } from 'react';
import Svg, { G, Path } from 'react-native-svg';
import { ThemeContext } from '@/ui/theme/ThemeContext';

const farSide = {
  leg: 'M30 86l12 2q0 17-11 30 3 13 7 27l2 7H22q-1-3 3-4l5-3q-8-14-11-26-1-4 2-9z',
  arm: 'M24 49l3 9-17 4-6-9 5-3 4 4z',
};

const nearSide = {
  bat: 'M2 60l3 1 8-27L25 4q0-4-5-3L10 33z',
  helmet: 'M10 36l5-3q0-9 9-9t9 10q0 5-3 7l-6 1-1-6z',
  face: 'M16 37h6l1 6 6-1 1 7-8 2-1-5q-4 1-5-2l-1-3z',
  body: 'M21 50q8-5 13 1 6 10 7 31l-18 3q0-9-3-17l-8 4q-3 1-4-2L2 55q-1-5 3-6t5 3l3 9 4-4q1-5 4-7z',
  leg: 'M23 86l18-3q4 11-6 19l-14 16q2 8 2 16l1 16 1 7H4q-1-4 4-5l7-3q-3-14-7-29-1-5 2-9z',
};

const outlines = (parts: Record<string, string>) =>
  Object.entries(parts).map(([name, outline]) => <Path key={name} d={outline} />);

/**
 * A right-handed batter in his stance, seen from the mound. The strike zone shows only the left two fifths of the box,
 * so all that makes him a batter stands there. In the far side's gray alone he would hardly show on black.
 */
export function BaseballBatterIcon({ size }: { size: number }) {
  const { gray1, gray2 } = useContext(ThemeContext);
  return (
    <Svg width={size} height={size} viewBox="0 0 72 158">
      <G fill={gray1}>{outlines(farSide)}</G>
      <G fill={gray2}>{outlines(nearSide)}</G>
    </Svg>
  );
}
