/*
 * Looks up a tournament's leaders in GameStore, turns them into box score infos and shows these in
 * the shared player strip. A press pushes the player box score switcher.
 */
import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GameStore } from '@/models/sports/GameStore';
import { Navigation } from '@/navigation/Navigation';
import type { GameInfo } from '@/navigation/ScreenParams';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { leaderBoxScoreInfos } from '@/shared/games/tournament/leaderBoxScoreInfos';
import { PlayerBoxScoreSwitcherSelector } from '@/shared/switcher/PlayerBoxScoreSwitcherSelector';

interface LeaderStripProps extends Pick<ScreenProps<'GameSwitcher'>, 'navigation'> {
  /**
   * Identifies the tournament whose leaders are shown.
   */
  gameInfo: GameInfo;
  style?: StyleProp<ViewStyle>;
}

/** What a tournament has in place of the strip of games. A press opens the leader's round. */
export const LeaderStrip = observer(function LeaderStrip({ gameInfo, navigation, style }: LeaderStripProps) {
  // A game not yet in the store gives undefined leaders, which are passed on as such. The same
  // list feeds the strip and the pushed screen, so both hold the same leaders in the same order.
  const playerBoxScoreInfos = leaderBoxScoreInfos(GameStore.GetGame(gameInfo)?.tournamentLeaders);
  return (
    <PlayerBoxScoreSwitcherSelector
      playerBoxScoreInfos={playerBoxScoreInfos}
      onChange={(playerBoxScoreId) =>
        Navigation.PlayerBoxScoreSwitcher.Push({ playerBoxScoreId, playerBoxScoreInfos })
      }
      navigation={navigation}
      selectorWidth={82}
      hasOptionsButton={false}
      isTournament
      style={style}
    />
  );
});
