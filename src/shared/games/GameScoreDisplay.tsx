import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import type { GameModel } from '@/models/sports/GameModel';
import { type GameDetail, GameStatusDisplay } from './status/GameStatusDisplay';
import { TeamGameScore, type TeamGameScoreProps } from './TeamGameScore';

interface GameScoreDisplayProps extends Pick<TeamGameScoreProps, 'latestSlowmodePlay'> {
  game?: GameModel | null;
  sport?: SportTypes;
  detail?: GameDetail;
  /** The mark of this team's win is in the primary colour. */
  highlightTeamId?: Id | null;
  impressionToggle?: boolean;
  isCompact?: boolean;
  teamImageSize?: number;
  canNavigateToTeams?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The scoreboard of a game: away team, status, home team. */
export const GameScoreDisplay = observer(function GameScoreDisplay(props: GameScoreDisplayProps) {
  const { game, highlightTeamId, isCompact, teamImageSize = 30 } = props;
  const display = game?.display;

  function renderSide(side: 'away' | 'home') {
    const Side = side === 'home' ? 'Home' : 'Away';
    const teamId = game?.[`${side}TeamId`];
    const isLoss = Boolean(display?.[`is${Side}Loss`]);
    return (
      <TeamGameScore
        // A score that is rolling when the result is decided starts over.
        key={`${side} ${isLoss}`}
        game={game}
        sport={props.sport}
        teamId={teamId}
        isHome={side === 'home'}
        latestSlowmodePlay={props.latestSlowmodePlay}
        isLoss={isLoss}
        auxDisplay={display?.[`${side}AuxDisplay`]}
        isHighlighted={Boolean(highlightTeamId) && isSameId(highlightTeamId, teamId)}
        canNavigate={props.canNavigateToTeams}
        teamImageSize={isCompact ? 20 : teamImageSize}
        isCompact={isCompact}
      />
    );
  }

  return (
    <View style={[styles.board, props.style]}>
      {renderSide('away')}
      <GameStatusDisplay
        game={game}
        detail={props.detail}
        showChannel={false}
        showTertiary
        showAdditionalMetadataMetric={!isCompact}
        impressionToggle={props.impressionToggle}
        isCompact={isCompact}
        style={isCompact ? styles.compactStatus : styles.status}
      />
      {renderSide('home')}
    </View>
  );
});

const styles = StyleSheet.create({
  // The padding keeps the winner's mark off the edge of the screen.
  board: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  // On a narrow phone the teams give way to it.
  status: { flexGrow: 1, flexBasis: 92 },
  compactStatus: { flexGrow: 1, flexBasis: 48 },
});
