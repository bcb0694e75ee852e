import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { SportTypes } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { GamePossessionDisplay } from './GamePossessionDisplay';
import { type GameTeamProps, useGameTeam } from './useGameTeam';

interface TeamGameScoreProps extends GameTeamProps {
  isHome?: boolean;
  scoreDisplay?: string | number | null;
  isLoss?: boolean;
  isFinal?: boolean;
  isScheduled?: boolean;
  isInProgress?: boolean;
  bonusDisplay?: string | null;
  timeOutsRemaining?: number | null;
  possessionTeamId?: Id | null;
  /** Under the logo, such as the team's record. */
  auxDisplay?: string | null;
  isHighlighted?: boolean;
  teamImageSize?: number;
  isCompact?: boolean;
}

/** One team's half of the scoreboard, with its logo on the outside. */
export const TeamGameScore = observer(function TeamGameScore(props: TeamGameScoreProps) {
  const { sport, teamId, isHome = true, isLoss, isInProgress, isScheduled, isCompact, auxDisplay } = props;
  const { teamImageSize = 30 } = props;
  const { primaryColor } = useContext(ThemeContext);
  const { team, name, isFollowed, open } = useGameTeam(props);

  const score = String(props.scoreDisplay ?? '') || '-';
  const scoreType = isCompact ? 'heading2' : 'heading1Light';
  const nameColor = isLoss ? 'secondary' : 'default';
  // In football the field under the scoreboard shows who has the ball.
  const isFootball = sport === SportTypes.NFL || sport === SportTypes.NCAAF;

  const logo = (
    <View style={[styles.team, { width: teamImageSize }, isCompact && styles.compactTeam]}>
      <TeamImage team={team} size={teamImageSize} />
      {team && auxDisplay ? (
        <View style={styles.aux}>
          <KivoText type="timestamp" color="secondary" centered style={styles.line}>
            {auxDisplay}
          </KivoText>
        </View>
      ) : null}
      {props.isFinal && !isLoss && (
        <View testID="winner" style={[styles.caret, isHome ? styles.homeCaret : styles.awayCaret]}>
          <Icon
            name={isHome ? 'caretLeft' : 'caretRight'}
            fill={props.isHighlighted ? primaryColor : undefined}
          />
        </View>
      )}
    </View>
  );

  const figures = (
    <View style={isCompact ? styles.compactFigures : styles.figures}>
      <View style={styles.score}>
        {isInProgress ? (
          <RotatingText text={score} type={scoreType} bold centered />
        ) : (
          <KivoText type={isScheduled ? 'heading4' : scoreType} bold={!isScheduled} centered>
            {score}
          </KivoText>
        )}
      </View>
      <KivoText
        type="label"
        color={isFollowed ? 'primary' : nameColor}
        centered
        style={auxDisplay ? styles.besideAux : null}
      >
        {isCompact ? team?.key : name}
      </KivoText>
      {isInProgress && !isCompact && (
        <GamePossessionDisplay
          sport={sport}
          isHome={isHome}
          bonusDisplay={props.bonusDisplay}
          timeOutsRemaining={props.timeOutsRemaining}
          hasPossession={!isFootball && Boolean(teamId) && isSameId(props.possessionTeamId, teamId)}
          style={styles.possession}
        />
      )}
    </View>
  );

  const half = (
    <View style={[isHome ? styles.home : styles.away, isLoss && styles.loss]}>
      {logo}
      {figures}
    </View>
  );
  return open ? (
    <KivoTouchable role="link" onPress={open}>
      {half}
    </KivoTouchable>
  ) : (
    half
  );
});

const styles = StyleSheet.create({
  away: { flexDirection: 'row' },
  home: { flexDirection: 'row-reverse' },
  loss: { opacity: 0.65 },
  team: { alignItems: 'center' },
  compactTeam: { paddingTop: 6 },
  // Wider than the logo without moving the score: the rows of a list stay in line.
  aux: { width: 52, marginTop: 2 },
  line: { lineHeight: 18 },
  besideAux: { paddingHorizontal: 7 },
  caret: { position: 'absolute', top: 6 },
  awayCaret: { left: -21 },
  homeCaret: { right: -21 },
  figures: { width: 86 },
  compactFigures: { width: 64 },
  score: { height: 32, justifyContent: 'center' },
  possession: { position: 'absolute', left: 0, right: 0, bottom: -13 },
});
