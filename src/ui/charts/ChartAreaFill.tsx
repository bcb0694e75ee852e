import { memo, useId } from 'react';
import { LinearGradient, Path, Stop } from 'react-native-svg';

interface ChartAreaFillProps {
  gradientId: string;
  color: string;
  areaPath: string;
  linePath?: string;
  startOpacity?: number;
  endOpacity?: number;
  strokeWidth?: number;
  /** The way in which the fill fades. */
  gradientDirection?: 'down' | 'up';
  /** A reference such as "url(#clipAboveZero)". */
  clipPath?: string;
}

interface FadeProps {
  id: string;
  color: string;
  direction: 'down' | 'up';
  startOpacity: number;
  endOpacity: number;
}

/** Stays as it is while the line moves on. */
const Fade = memo(function Fade({ id, color, direction, startOpacity, endOpacity }: FadeProps) {
  const [y1, y2] = direction === 'down' ? [0, 1] : [1, 0];
  return (
    <LinearGradient id={id} x1={0} x2={0} y1={y1} y2={y2}>
      <Stop offset="0%" stopColor={color} stopOpacity={startOpacity} />
      <Stop offset="100%" stopColor={color} stopOpacity={endOpacity} />
    </LinearGradient>
  );
});

/** The fading fill under a chart's line; stands inside an `Svg`. */
export function ChartAreaFill(props: ChartAreaFillProps) {
  const { gradientId, color, areaPath, linePath, clipPath, gradientDirection = 'down' } = props;
  const { startOpacity = 0.6, endOpacity = 0.1, strokeWidth = 2 } = props;
  // In a browser an id counts for the whole page, and a second chart would take the colours of the first.
  const id = `${gradientId}${useId()}`;
  return (
    <>
      <Fade
        id={id}
        color={color}
        direction={gradientDirection}
        startOpacity={startOpacity}
        endOpacity={endOpacity}
      />
      <Path d={areaPath} fill={`url(#${id})`} clipPath={clipPath} />
      {linePath ? (
        <Path d={linePath} stroke={color} strokeWidth={strokeWidth} fill="none" clipPath={clipPath} />
      ) : null}
    </>
  );
}
