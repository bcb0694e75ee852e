/*
 * Sets up the generic SwitcherStrip for games: it turns the selected game into a key, draws each
 * entry from its id and sport, and passes the picked game to the caller.
 */
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { gameKeyOf } from '@/models/sports/gameKeyOf';
import { Navigation } from '@/navigation/Navigation';
import type { GameInfo } from '@/navigation/ScreenParams';
import { SwitcherStrip } from '@/shared/switcher/SwitcherStrip';
import { GameSwitcherSelectorGame } from './GameSwitcherSelectorGame';

interface GameSwitcherSelectorProps {
  ref?: Ref<SwitcherStrip<GameInfo>>;
  gameInfos: readonly GameInfo[];
  /**
   * Null or undefined passes through as the selected key, so no game's key is given.
   */
  selectedGameInfo?: GameInfo | null;
  onChange: (gameInfo: GameInfo) => void;
  hasBackButton?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A strip of games, each with its status and score. */
export function GameSwitcherSelector(props: GameSwitcherSelectorProps) {
  // The back button is there unless it is turned off, and it pops to the top of the stack, not one
  // screen back.
  const { selectedGameInfo, hasBackButton = true } = props;
  return (
    <SwitcherStrip
      ref={props.ref}
      items={props.gameInfos}
      keyOf={gameKeyOf}
      selectedKey={selectedGameInfo && gameKeyOf(selectedGameInfo)}
      onChange={props.onChange}
      renderItem={({ gameId, sport }, entry) => (
        <GameSwitcherSelectorGame gameId={gameId} sport={sport} {...entry} />
      )}
      itemWidth={120}
      height={38}
      renderAheadOffset={200}
      onBack={hasBackButton ? () => void Navigation.PopToTop() : null}
      style={props.style}
    />
  );
}
