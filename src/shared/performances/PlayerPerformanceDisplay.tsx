/*
 * Puts the name line above one of two bodies, chosen by the clock and the injury status: the
 * performance info or the player's status. The name and its press are worked out here, and the
 * remaining options go on to the name line.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { PlayerStatusDisplay } from '@/shared/people/PlayerStatusDisplay';
import { EntityContext } from '@/ui/EntityContext';
import { EntityDisplayTools } from '@/ui/EntityDisplayTools';
import { PerformanceInfo } from './PerformanceInfo';
import { type NameLineOptions, PerformanceNameLine } from './PerformanceNameLine';
import { useHasBegun } from './useHasBegun';

interface PlayerPerformanceDisplayProps extends NameLineOptions {
  playerBoxScore: PlayerBoxScoreModel;
  canNavigateToPlayer?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A player's name over his top stats; over his injury before the game, and while he is out. */
export const PlayerPerformanceDisplay = observer(function PlayerPerformanceDisplay(
  props: PlayerPerformanceDisplayProps,
) {
  const { playerBoxScore, canNavigateToPlayer, style, ...options } = props;
  // The default applies when `playerId` is undefined, not when it is null; a null id leaves the
  // name without a press.
  const { player, playerId = player?.id, sport, season, dateTime, injuryStatus } = playerBoxScore;
  const { passMap } = useContext(EntityContext);
  // The hook stands first on purpose: after `&&` it would be skipped for a player who is out, and
  // the order of hooks would change between renders. A game without a readable time counts as not
  // begun and so shows the status.
  const isActive = useHasBegun(dateTime) && injuryStatus !== 'Out';
  return (
    <View style={style}>
      <PerformanceNameLine
        {...options}
        boxScore={playerBoxScore}
        name={EntityDisplayTools.GetPlayerPassEntityNickname({ player, passMap }) ?? player?.displayName}
        onNamePress={
          canNavigateToPlayer && playerId
            ? () => Navigation.Player.Push({ playerId, sport, season })
            : undefined
        }
      />
      {isActive ? (
        <PerformanceInfo boxScore={playerBoxScore} />
      ) : (
        <PlayerStatusDisplay player={playerBoxScore} type="bigBody" style={styles.status} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ status: { marginTop: 4 } });
