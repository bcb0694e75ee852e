/*
 * Joins the teams of a game and its status into one tile that opens the game switcher. The live
 * game first passes through `useStillWhileCovered`, and all that follows, the press included, uses
 * the model which that returns. The teams stand one above the other and fill the width that the
 * status leaves them. Grid position, width and style go on to the frame.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SportTypes } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import type { GameInfo } from '@/navigation/ScreenParams';
import { openGameSwitcher } from '@/shared/games/openGameSwitcher';
import { GameStatusDisplay } from '@/shared/games/status/GameStatusDisplay';
import { TeamGameScoreCompact } from '@/shared/games/TeamGameScoreCompact';
import { useStillWhileCovered } from '@/shared/games/useStillWhileCovered';
import { GridItemWrapper } from './GridItemWrapper';
import type { TilePosition } from './tileCorners';

interface HomeGameItemProps extends TilePosition {
  game: GameModel;
  /** The games that a swipe leads to, once this one is open. */
  allGameInfos: readonly GameInfo[];
  showDay?: boolean;
  /**
   * Frees the frame from its fixed width, and is passed to the status as well.
   */
  isFullWidth?: boolean;
  /** Of the status; null for the middle of its column. */
  alignment?: 'right' | null;
  style?: StyleProp<ViewStyle>;
}

/** A game as a tile of the grid. */
export const HomeGameItem = observer(function HomeGameItem(props: HomeGameItemProps) {
  // The default replaces undefined only, so a caller has to pass null to be rid of 'right'; for
  // the status that null is turned into undefined again.
  const { game: liveGame, allGameInfos, showDay, alignment = 'right', ...frame } = props;
  const game = useStillWhileCovered(liveGame);
  const { display, sport, isInProgress, awayTeamId, homeTeamId } = game;
  // Shared by both rows. `as const` keeps 'sm' a literal, since a plain string would not fit the
  // type of `caretSize`.
  const line = { game, caretSize: 'sm', contentsStyle: styles.fill } as const;
  // Where both team ids are equal, or both undefined, a single row is left, filled from the home
  // side. The context display is limited to the two sports with innings, and to games in progress.
  return (
    <GridItemWrapper
      {...frame}
      isInProgress={isInProgress}
      hitSlop={null}
      onPress={() => openGameSwitcher(game, allGameInfos)}
    >
      <View style={[styles.fill, styles.teams]}>
        {awayTeamId !== homeTeamId && (
          <TeamGameScoreCompact
            {...line}
            teamId={awayTeamId}
            isLoss={display.isAwayLoss}
            scoreDisplay={display.awayScoreDisplay}
          />
        )}
        <TeamGameScoreCompact
          {...line}
          teamId={homeTeamId}
          isLoss={display.isHomeLoss}
          scoreDisplay={display.homeScoreDisplay}
        />
      </View>
      <GameStatusDisplay
        game={game}
        detail="time"
        alignment={alignment ?? undefined}
        showDay={showDay}
        showContextDisplay={isInProgress && (sport === SportTypes.MLB || sport === SportTypes.NCAABB)}
        showEphemeralInfo
        showAux
        showContextIcon
        isFullWidth={frame.isFullWidth}
        style={styles.status}
      />
    </GridItemWrapper>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  teams: { justifyContent: 'space-around' },
  // A long note about the game breaks, and leaves the teams their names.
  status: { maxWidth: '55%', alignItems: 'flex-end', paddingVertical: 3 },
});
