/*
 * Shows a list of games either as one column or as several that scroll sideways. `useShownGames`
 * first turns the listed games into models; the infos of all of these, not just of those drawn, go
 * to each tile. The layout then follows from the config and the width of the window. Sideways,
 * only the first columns are built until the user scrolls, unless they fit without scrolling;
 * `hasDragged` remembers this and does not return to false while the component is mounted.
 */
import { observer } from 'mobx-react';
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentPage } from '@/api/records/home';
import { GameItemHeight } from '@/constants/LayoutSizes';
import { IsDemoing } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import type { GameModel } from '@/models/sports/GameModel';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { GameDisplayTools } from '@/shared/games/GameDisplayTools';
import { TournamentLeadersList } from '@/shared/games/tournament/TournamentLeadersList';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { TileWidth } from './GridItemWrapper';
import { HomeGameItem } from './HomeGameItem';
import { type ListedGame, useShownGames } from './useShownGames';

interface GamesItemProps {
  /** Only those that `GameStore` holds are shown. */
  games: readonly ListedGame[];
  /** Tiles in a column; by default it grows with the number of games. */
  chunkSize?: number;
  showDayOnGames?: boolean;
  /** A vertical list ends after its first games. */
  isCapped?: boolean;
  config?: ContentPage['config'];
  isReplay?: boolean;
  style?: StyleProp<ViewStyle>;
}

const infoOf = ({ id, sport }: GameModel) => ({ gameId: id, sport });

/**
 * On the web the width overrules the config: a window of 499 gets one column whatever the layout
 * says, one of 500 follows the layout.
 */
export const isOneColumn = (layout?: string) =>
  layout === 'vertical' || (AppConfig.IsWeb && WindowStore.Width < 500);

/** Games as one block of tiles: in columns that scroll sideways, or one below the other. */
export const GamesItem = observer(function GamesItem(props: GamesItemProps) {
  const { showDayOnGames: showDay, style } = props;
  const games = useShownGames(props.games, props.isReplay);
  // Keeps the same array for as long as `games` is the same, so that a mere drag does not hand new
  // props to each tile.
  const allGameInfos = useMemo(() => games.map(infoOf), [games]);
  const [hasDragged, setHasDragged] = useState(false);

  if (isOneColumn(props.config?.gamesLayout)) {
    // Counts only with `isCapped`: of 12 games the web draws 12 and an app 10, yet a swipe still
    // reaches all 12.
    const cap = AppConfig.IsWeb ? 20 : 10;
    const column = { chunkSize: games.length, lastChunkSize: games.length, chunkIndex: 0, numChunks: 1 };
    return (
      <View style={[styles.inset, style]}>
        {(props.isCapped ? games.slice(0, cap) : games).map((game, index) =>
          game.isTournament ? (
            <TournamentLeadersList
              key={gameKeyOf(game)}
              {...infoOf(game)}
              allGameInfos={allGameInfos}
              style={index > 0 && styles.laterTournament}
            />
          ) : (
            <HomeGameItem
              key={gameKeyOf(game)}
              game={game}
              allGameInfos={allGameInfos}
              showDay={showDay}
              index={index}
              {...column}
              alignment={null}
              isFullWidth
            />
          ),
        )}
      </View>
    );
  }

  // `total` counts the games as listed, which can be more than the ones shown. A demo has one tile
  // in each column, whatever the caller asks for.
  const options = { games, total: props.games.length, chunkSize: IsDemoing ? 1 : props.chunkSize };
  // Needed even after a drag, since its length is part of the test below: 3 columns take 3 * 250 =
  // 750, which fits a window of 1000 but not one of 400.
  const firstChunks = GameDisplayTools.GetGamesItemChunks({ ...options, hasDragged: false });
  // The other columns are built with the first drag. Where the first ones all fit, there would never be one.
  const showsAll = hasDragged || firstChunks.length * TileWidth < WindowStore.Width;
  const chunks = showsAll
    ? GameDisplayTools.GetGamesItemChunks({ ...options, hasDragged: true })
    : firstChunks;
  // Taken from the columns that are drawn now, so the round corners sit at the present end of the
  // block and move on when more columns come. Without games there is no last column, and its
  // length is 0.
  const grid = { numChunks: chunks.length, lastChunkSize: chunks.at(-1)?.length ?? 0 };
  const showAll = () => setHasDragged(true);
  // The key is the first game: when another takes its place, the list is mounted anew and starts
  // from the left again. `hasDragged` lives outside the list and outlasts this.
  return (
    <HorizontalScrollView
      key={games[0] && gameKeyOf(games[0])}
      alwaysBounceHorizontal={false}
      enableVerticalScroll={games.length > 8}
      onScrollBeginDrag={showAll}
      // A wheel or a key scrolls without a drag.
      onScroll={showsAll ? undefined : showAll}
      style={[styles.scroll, style]}
      contentContainerStyle={styles.columns}
    >
      {chunks.map((chunk, chunkIndex) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
        <View key={chunkIndex}>
          {chunk.map((game, index) => (
            <HomeGameItem
              key={gameKeyOf(game)}
              game={game}
              allGameInfos={allGameInfos}
              showDay={showDay}
              index={index}
              chunkIndex={chunkIndex}
              {...grid}
              chunkSize={chunk.length}
            />
          ))}
        </View>
      ))}
    </HorizontalScrollView>
  );
});

const { ScreenPadding } = StyleConstants;

/**
 * Without `flexGrow: 0` a scroll view would fill the height left in its parent. The minimum height
 * keeps the place of the tiles while there are none.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: ScreenPadding },
  laterTournament: { marginTop: 8 },
  scroll: { flexGrow: 0, minHeight: GameItemHeight },
  columns: { paddingLeft: ScreenPadding, paddingRight: 2 * ScreenPadding },
});
