/*
 * Shows a player's figures together with the controls that choose their scope. The breakouts
 * object is the shared state: the header, the score card and the toggle all work from it, and the
 * toggle writes a new choice back through Choose. What the chosen period provides comes first, and
 * the box score's own values fill in where it has none.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import type { Breakouts } from '@/features/boxScore/Breakouts';
import { PeriodToggle } from '@/features/boxScore/PeriodToggle';
import { StatsHeader } from '@/features/boxScore/StatsHeader';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { HeaderDetails } from './HeaderDetails';
import { PlayerStatLine } from './PlayerStatLine';
import { ScoreCardSection } from './ScoreCardSection';

interface PlayerStatsProps {
  playerBoxScore: PlayerBoxScoreModel;
  breakouts: Breakouts;
  hasLoaded: boolean;
}

/** A player's figures, for the whole game or one period. */
export const PlayerStats = observer(function PlayerStats(props: PlayerStatsProps) {
  const { playerBoxScore, breakouts, hasLoaded } = props;
  const { sport, gameId, status, isTournament, hideScoreDisplay } = playerBoxScore;
  // The load may open on another round than a list has shown.
  if (!hasLoaded && sport === SportTypes.Golf && status === GameStatuses.InProgress) return null;

  // The tournament label, the header's details and the score card section all read this one card,
  // so they speak of the same round.
  const scoreCard = breakouts.scoreCard ?? playerBoxScore.scoreCard;
  const tournamentLabel = scoreCard?.additionalInfo?.tournamentLabel;
  // The switcher gets a list of one game, which is also the one to open at. The tournament label
  // asks for the Default tab and the Leaders button for Leaderboard; without a game id a press
  // does nothing.
  const viewGame = (defaultGameTab: string) => {
    if (!gameId) return;
    const gameInfo = { gameId, sport };
    return Navigation.GameSwitcher.Push({ gameInfos: [gameInfo], gameInfo, defaultGameTab, isTournament });
  };

  // A hidden score takes the game out of the header, and a tournament then gets the Leaders
  // button. The stat values fall back on null or undefined only, so an empty list for a period
  // stays empty.
  return (
    <>
      {tournamentLabel ? (
        <TextButton text={tournamentLabel} onPress={() => viewGame('Default')} style={styles.tournament} />
      ) : null}
      <StatsHeader
        breakouts={breakouts}
        game={status && !hideScoreDisplay ? playerBoxScore : null}
        action={
          hideScoreDisplay &&
          isTournament && <IconTextButton text="Leaders" onPress={() => viewGame('Leaderboard')} />
        }
      >
        <HeaderDetails playerBoxScore={playerBoxScore} scoreCard={scoreCard} />
      </StatsHeader>
      {scoreCard && (
        <ScoreCardSection playerBoxScore={playerBoxScore} scoreCard={scoreCard} breakouts={breakouts} />
      )}
      <PlayerStatLine
        playerBoxScore={playerBoxScore}
        statValues={breakouts.breakoutInfo.statValues ?? playerBoxScore.statValueDisplays}
      />
      <PeriodToggle
        boxScore={playerBoxScore}
        value={breakouts.breakoutInfo.breakout}
        onChange={(breakout) => breakouts.Choose({ breakout })}
      />
    </>
  );
});

const styles = StyleSheet.create({
  tournament: { alignSelf: 'flex-start', marginHorizontal: StyleConstants.ScreenPadding },
});
