import { useContext } from 'react';
import { Line, Rect } from 'react-native-svg';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** The dashed line under the finger; stands inside an `Svg`. */
export function ScrubLineElements({ x, height }: { x: number; height: number }) {
  const { gray1, textColor } = useContext(ThemeContext);
  return (
    <>
      <Rect x={x - 1} y={0} width={2} height={height} fill={gray1} />
      <Line x1={x} x2={x} y1={0} y2={height} stroke={textColor} strokeWidth={1} strokeDasharray="3,2" />
    </>
  );
}
