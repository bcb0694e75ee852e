/*
 * Draws the graph's lines as a row of SVG canvases side by side. lineTiles sorts the lines into
 * tiles and merges those of one look into a single path, so only a few Path elements are mounted.
 * Within a tile the thin strokes come first and the wide translucent halos are painted over them.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { FilteredPlayers, GraphLayout, Line, PlayerPositionMap } from '@/features/game/tracker/geometry';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { lineTiles } from './lineTiles';

interface PositionGraphLinesProps {
  lines: readonly Line[];
  layout: GraphLayout;
  filteredPlayers: FilteredPlayers;
  playerPositionMap: PlayerPositionMap;
}

/** The players' paths. Under a filter theirs gain a halo, and all others fade. */
export const PositionGraphLines = memo(function PositionGraphLines(props: PositionGraphLinesProps) {
  // What is left after lines and layout is just filteredPlayers and playerPositionMap, the pair
  // lineTiles expects.
  const { lines, layout, ...players } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // The key is the tile's index: a content width of 2500 gives three tiles of 833.3, and 1666.7 /
  // 833.3 rounds to 2. Rounding absorbs the floating-point error.
  return (
    <View style={styles.tiles}>
      {lineTiles(lines, layout.contentWidth, players).map(({ left, width, thin, thick }) => (
        <Svg
          key={Math.round(left / width)}
          width={width}
          height={layout.contentHeight}
          style={[styles.tile, { left }]}
        >
          {[...thin].map(([key, { d, color = secondaryTextColor, isDimmed }]) => (
            <Path
              key={key}
              d={d}
              stroke={color}
              strokeWidth={2}
              strokeOpacity={isDimmed ? 0.18 : 0.5}
              fill="none"
            />
          ))}
          {[...thick].map(([key, { d, color = secondaryTextColor }]) => (
            <Path
              key={key}
              d={d}
              stroke={color}
              strokeWidth={8}
              strokeOpacity={0.3}
              strokeLinecap="round"
              fill="none"
            />
          ))}
        </Svg>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  tiles: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  tile: { position: 'absolute', top: 0 },
});
