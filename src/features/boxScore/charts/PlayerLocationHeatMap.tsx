import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { densityRegions, type HeatColors } from './densityRegions';

interface PlayerLocationHeatMapProps {
  width: number;
  height: number;
  /** In per cent. Keep the list from one draw to the next: each new one is estimated anew. */
  playCoordinates: readonly (readonly [x: number, y: number])[];
  /** `y` counts from the bottom; otherwise `x` counts from the right. */
  isHome?: boolean;
  bandwidth?: number;
  thresholds?: number;
  /** Of each region. They nest, so the colour deepens where the points crowd. */
  opacity?: number;
  colorScheme?: HeatColors;
  style?: StyleProp<ViewStyle>;
}

const WarmColors: HeatColors = ['#E31C25', '#FFA500', '#B3B300'];

/** How densely points lie, to be laid over a field. */
export const PlayerLocationHeatMap = memo(function PlayerLocationHeatMap(props: PlayerLocationHeatMapProps) {
  const { width, height, playCoordinates, isHome = false, style } = props;
  const { bandwidth = 8, thresholds = 25, opacity = 0.4, colorScheme = WarmColors } = props;
  const mappedCoordinates = playCoordinates.map(([x, y]): [number, number] => [
    ((isHome ? x : 100 - x) / 100) * width,
    ((isHome ? 100 - y : y) / 100) * height,
  ]);
  const regions = densityRegions(mappedCoordinates, { width, height, bandwidth, thresholds, colorScheme });
  return (
    <View style={[{ width, height }, style]}>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
        {regions.map(({ level, path, fill }) => (
          <Path key={level} d={path} fill={fill} fillRule="evenodd" opacity={opacity} />
        ))}
      </Svg>
    </View>
  );
});
