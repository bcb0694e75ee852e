/*
 * Draws a game as a pressable row, with a header for a tournament and a scoreboard for other
 * games. The model first passes through `useStillWhileCovered`, and the drawing, the key and the
 * press all use what that returns.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { GameItemHeight } from '@/constants/LayoutSizes';
import type { GameModel } from '@/models/sports/GameModel';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GameScoreDisplay } from './GameScoreDisplay';
import { openGameSwitcher } from './openGameSwitcher';
import type { GameDetail } from './status/GameStatusDisplay';
import { TournamentHeaderDisplay } from './TournamentHeaderDisplay';
import { useStillWhileCovered } from './useStillWhileCovered';

/**
 * `detail`, `highlightTeamId` and `isGameCompact` reach the scoreboard only; a tournament row
 * ignores them.
 */
interface GameItemProps {
  game: GameModel;
  detail?: GameDetail;
  highlightTeamId?: Id | null;
  isGameCompact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A tournament opens in the switcher, while another game needs just its id and sport to open its
 * own screen.
 */
function open(game: GameModel) {
  if (game.isTournament) openGameSwitcher(game);
  else Navigation.Game.Push({ gameId: game.id, sport: game.sport });
}

/** A game as a row of any list. */
export const GameItem = observer(function GameItem(props: GameItemProps) {
  const { detail, highlightTeamId, isGameCompact, style } = props;
  // Read the game from here on, not `props.game`: the observer would follow that one too, and draw
  // the row again while another screen covers it.
  const game = useStillWhileCovered(props.game);
  // In a recycled row the score of one game must not roll into that of the next.
  const key = gameKeyOf(game);
  return (
    <KivoTouchable hitSlop={null} style={[styles.row, style]} onPress={() => open(game)}>
      {game.isTournament ? (
        <TournamentHeaderDisplay key={key} game={game} />
      ) : (
        <GameScoreDisplay
          key={key}
          game={game}
          sport={game.sport}
          detail={detail}
          highlightTeamId={highlightTeamId}
          isCompact={isGameCompact}
        />
      )}
    </KivoTouchable>
  );
});

/**
 * A minimum and not a fixed height, so taller content can stretch the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: GameItemHeight,
    justifyContent: 'center',
    paddingHorizontal: StyleConstants.ScreenPadding,
    paddingVertical: 8,
  },
});
