/*
 * Draws one missed shot as a red square, which has to stand inside an `Svg`.
 */
import { Rect } from 'react-native-svg';
import type { ShotRecord } from '@/api/records/boxScores';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { type Court, placeShot } from './court';

export function ShotChartMiss({ shot, ...court }: Court & { shot: ShotRecord }) {
  const side = court.isLarge ? 8 : 6;
  const { left, bottom } = placeShot(shot, court, side);
  // SVG measures from the top, `placeShot` from the bottom. On a court 216 high, a bottom of 104
  // and a side of 8 give a top of 104.
  const top = court.courtHeight - bottom - side;
  return (
    <Rect testID="miss" x={left} y={top} width={side} height={side} fill={PrimaryColors.Red} opacity={0.8} />
  );
}
