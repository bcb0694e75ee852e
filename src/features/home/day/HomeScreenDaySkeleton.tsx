/*
 * Draws a "Games" header and a grid of empty tiles in place of a day's games. The number of tiles
 * follows `count`, and the alignment decides between one wide column and the chunks that
 * `GameDisplayTools` makes. The sizes of those columns then go to each tile's wrapper, together
 * with the tile's own place.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { IsDemoing } from '@/constants/SharedConstants';
import { placesOf } from '@/core/tools/placesOf';
import { sectionStyles } from '@/shared/contentDisplay/sectionStyles';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';
import { isOneColumn } from '@/shared/games/grid/GamesItem';
import { GridItemWrapper } from '@/shared/games/grid/GridItemWrapper';
import { ContentDisplayHeader, type HeaderPrefixProps } from '@/ui/text/ContentDisplayHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface HomeScreenDaySkeletonProps extends HeaderPrefixProps {
  /** Of the day's games. */
  count: number;
  alignment?: string;
}

/** The empty tiles of a day that is still loading, where its games will stand. */
export const HomeScreenDaySkeleton = observer(function HomeScreenDaySkeleton({
  count,
  alignment,
  ...prefix
}: HomeScreenDaySkeletonProps) {
  // At least one tile is drawn: `count || 1` turns 0 and NaN into 1, and `Math.max` lifts a
  // negative count. The entries also serve as React keys below, so they must differ from each
  // other.
  const tiles = placesOf(Math.max(count || 1, 1), 100);
  const isFullWidth = isOneColumn(alignment);
  // Outside a demo the chunk size stays undefined, which leaves it to `GetGamesItemChunks`.
  const chunking = {
    games: tiles,
    total: tiles.length,
    hasDragged: false,
    chunkSize: IsDemoing ? 2 : undefined,
  };
  const columns = isFullWidth ? [tiles] : GameDisplayTools.GetGamesItemChunks(chunking);
  // Measured on the finished columns. Columns of 2, 2 and 1 tiles give `numChunks` 3 and
  // `lastChunkSize` 1, and without a column the last size is 0.
  const grid = { numChunks: columns.length, lastChunkSize: columns.at(-1)?.length ?? 0, isFullWidth };
  return (
    <View role="progressbar" style={styles.page}>
      <ContentDisplayHeader {...prefix} header="Games" style={sectionStyles.header} />
      <View style={styles.grid}>
        {columns.map((column, chunkIndex) => (
          <View key={column[0]} style={isFullWidth && styles.wide}>
            {column.map((tile, index) => (
              <GridItemWrapper
                key={tile}
                index={index}
                chunkIndex={chunkIndex}
                {...grid}
                chunkSize={column.length}
                style={styles.tile}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', paddingTop: StyleConstants.ScreenPadding },
  grid: { flexDirection: 'row', paddingHorizontal: StyleConstants.ScreenPadding },
  wide: { flex: 1 },
  // Neighbours share a border.
  tile: { marginRight: -1, marginBottom: -1 },
});
