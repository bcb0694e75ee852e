/*
 * Draws the bars, the line and its dots as one SVG from pixel coordinates that `barLineGeometry`
 * has already worked out, so nothing is scaled here. A slot is an index into both `barTops` and
 * `linePoints`; the `selected` one gets an opaque bar and a larger dot, and null matches no slot.
 */
import { useContext } from 'react';
import Svg, { Circle, Polyline, Rect } from 'react-native-svg';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { BarLineGeometry } from './barLineGeometry';

/** The bars, and the line with its dots over them. */
export function BarLinePlot({ geometry, selected }: { geometry: BarLineGeometry; selected: number | null }) {
  const { width, height, barWidth, barInset, barTops, linePoints } = geometry;
  const { primaryColor, textColor } = useContext(ThemeContext);
  // SVG's `y` grows downwards, so a bar is as high as what lies below its top: in a plot 115 high,
  // a top of 15 gives 100, and a value of 0 gives no height.
  const bars = barTops.map((y, slot) => ({ x: slot * barWidth + barInset, y, height: height - y }));
  return (
    <Svg aria-hidden width={width} height={height}>
      {bars.map((bar, slot) => (
        <Rect
          key={bar.x}
          {...bar}
          width={Math.max(1, barWidth - 2 * barInset)}
          rx={3}
          fill={primaryColor}
          opacity={slot === selected ? 1 : 0.55}
        />
      ))}
      <Polyline
        points={linePoints.map(({ x, y }) => `${x},${y}`).join(' ')}
        fill="none"
        stroke={textColor}
        strokeWidth={2}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
      {linePoints.map(({ x, y }, slot) => (
        <Circle key={x} cx={x} cy={y} r={slot === selected ? 5 : 3} fill={textColor} />
      ))}
    </Svg>
  );
}
