/*
 * Fills the shared PerformanceCard for a team: avatar, detail line, interaction row and the page
 * to open, with the team's name and stats as its child. The box score feeds each of these parts,
 * and without one nothing is drawn. The card options pass through whole, and three of them also go
 * to the display inside.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import { PlayScoreDisplay } from '@/shared/games/PlayScoreDisplay';
import { PlayAvatar } from '@/shared/plays/PlayAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { opponentOf } from './opponentOf';
import { PerformanceCard, type PerformanceCardOptions } from './PerformanceCard';
import { TeamPerformanceDisplay } from './TeamPerformanceDisplay';
import { TeamPerformanceInteractionRow } from './TeamPerformanceInteractionRow';
import { useStartText } from './useStartText';

interface TeamPerformanceProps extends PerformanceCardOptions {
  teamBoxScore?: TeamBoxScoreModel | null;
  /** The logo and the name open the team's page. */
  canNavigateToTeam?: boolean;
}

/** The card of one team's game. */
export const TeamPerformance = observer(function TeamPerformance(props: TeamPerformanceProps) {
  const { teamBoxScore, canNavigateToTeam, ...options } = props;
  const { hideLabel, onKivoValuePress, kivoValueIconFill } = options;
  // Called before the null check, as hooks must run on each render; hence the `?.`, which makes
  // the start text undefined when there is no box score.
  const startText = useStartText(teamBoxScore?.dateTime);
  if (!teamBoxScore) return null;
  const { id, team, sport, season, emojiId, dateTime } = teamBoxScore;

  // `params` come last in `open`, so they would win over the id and the sport set before them. The
  // bullet and the score appear together and only with an opponent, so that no bullet is left
  // hanging behind the time.
  return (
    <PerformanceCard
      {...options}
      id={id}
      open={(params) => Navigation.TeamBoxScore.Push({ teamBoxScoreId: id, sport, ...params })}
      avatar={
        <PlayAvatar
          team={team}
          sport={sport}
          season={season}
          emojiId={emojiId}
          canNavigate={canNavigateToTeam}
        />
      }
      renderRow={(row) => <TeamPerformanceInteractionRow {...row} teamBoxScore={teamBoxScore} />}
      detail={
        <>
          <Timestamp timestamp={dateTime} soonText={startText} type="label" />
          {opponentOf(teamBoxScore).opponent && (
            <>
              <KivoText type="label" color="secondary" style={styles.bullet}>
                {StyleConstants.Bullet}
              </KivoText>
              <PlayScoreDisplay game={teamBoxScore} type="label" size={14} canNavigate />
            </>
          )}
        </>
      }
    >
      <TeamPerformanceDisplay
        teamBoxScore={teamBoxScore}
        canNavigateToTeam={canNavigateToTeam}
        hideLabel={hideLabel}
        onKivoValuePress={onKivoValuePress}
        kivoValueIconFill={kivoValueIconFill}
      />
    </PerformanceCard>
  );
});

const styles = StyleSheet.create({ bullet: { marginHorizontal: 6 } });
