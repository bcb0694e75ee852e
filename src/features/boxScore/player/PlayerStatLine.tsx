/*
 * Sets up the shared stat line for a player's page, turning the game's status into the two flags
 * that the line takes. A status that is neither scheduled nor in progress, such as a final one,
 * leaves both false.
 */
import { observer } from 'mobx-react';
import type { StatValueRecord } from '@/api/records/content';
import { GameStatuses } from '@/constants/SharedConstants';
import { statLineStyle } from '@/features/boxScore/Section';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { GamePlayerBoxScore } from '@/shared/boxScores/GamePlayerBoxScore';

interface PlayerStatLineProps {
  playerBoxScore: PlayerBoxScoreModel;
  statValues: readonly StatValueRecord[];
  /** A second line does not say again why the player is out. */
  isSecond?: boolean;
}

/**
 * Taking isSecond out here keeps it from being spread into GamePlayerBoxScore with the rest.
 */
export const PlayerStatLine = observer(function PlayerStatLine({ isSecond, ...line }: PlayerStatLineProps) {
  const { status } = line.playerBoxScore;
  return (
    <GamePlayerBoxScore
      {...line}
      isScheduled={status === GameStatuses.Scheduled}
      isInProgress={status === GameStatuses.InProgress}
      showInjuryDisplay={!isSecond}
      showDidNotPlayDisplay={!isSecond}
      isVerticallySpaced
      isDynamic
      isChartValuePressable
      style={statLineStyle}
    />
  );
});
