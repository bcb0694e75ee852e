/*
 * Draws one game in the strip from its id and sport: a status line above, the score or the two
 * teams below, and a bar when it is selected. The game itself is looked up in GameStore, while
 * selection and press handling come from the strip.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { GameStore } from '@/models/sports/GameStore';
import type { GameInfo } from '@/navigation/ScreenParams';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { GamePrimaryDisplayText } from '@/shared/games/status/GamePrimaryDisplayText';
import { useTimeDisplay } from '@/shared/games/useTimeDisplay';
import { SelectionBar } from '@/shared/switcher/SelectionBar';
import type { StripEntryProps } from '@/shared/switcher/SwitcherStrip';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { GameVersusDisplay } from './GameVersusDisplay';

/** Its place stays empty until the game is known. */
export const GameSwitcherSelectorGame = observer(function GameSwitcherSelectorGame(
  props: GameInfo & StripEntryProps,
) {
  const { gameId, sport, isSelected, onPress } = props;
  // The time hook has to run before the early return, since React needs the same hooks in the same
  // order on each render. It is therefore also called with a game that is not there yet.
  const game = GameStore.GetGame({ gameId, sport });
  const time = useTimeDisplay(game);
  if (!game) return null;
  // A final game outside slow mode shows its score. A scheduled game shows its teams, and so does
  // a live one in slow mode, which still carries the live mark above.
  return (
    <KivoTouchable
      role="tab"
      aria-selected={isSelected}
      hitSlop={null}
      style={styles.entry}
      onPress={onPress}
    >
      <View style={styles.status}>
        {game.isInProgress && <LiveIndicator style={styles.dot} />}
        <GamePrimaryDisplayText display={time} type="timestamp" />
      </View>
      {game.isInProgressOrFinal && !game.isSlowmode ? (
        <PlayScoreDisplay game={game} size={16} style={styles.score} />
      ) : (
        <GameVersusDisplay game={game} style={styles.score} />
      )}
      {isSelected && <SelectionBar style={styles.bar} />}
    </KivoTouchable>
  );
});

/**
 * The entry's height equals the 38 that GameSwitcherSelector gives the strip, so change them
 * together. Score and teams share one style and keep the same height.
 */
const styles = StyleSheet.create({
  entry: { height: 38, alignItems: 'center', paddingRight: 2 },
  status: { maxWidth: 100, justifyContent: 'center' },
  dot: { left: -10 },
  score: { height: 18, marginTop: 1, maxWidth: '100%' },
  bar: { left: 8, right: 8 },
});
