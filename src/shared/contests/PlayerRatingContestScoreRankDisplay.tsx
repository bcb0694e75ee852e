/*
 * Draws one centred, pressable line made of an icon, a contest type, a score and a rank, leaving
 * out those that are absent. Score and rank go through RotatingText, the other texts through
 * KivoText. A press hands the parent only the two fields of a Standing, and the parent decides
 * what to open.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { ContestRankDisplay } from '@/api/records/contests';
import { serverIcon } from '@/constants/IconName';
import { AppConfig } from '@/core/AppConfig';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { Standing } from './lineups';

interface ScoreRankDisplayProps extends ContestRankDisplay {
  isViewOnly?: boolean;
  isCondensed?: boolean;
  /**
   * Outweighs the two flags that block presses: once true, the line can be pressed even if it is
   * view-only or locked.
   */
  isFinalized?: boolean;
  /**
   * Blocks presses while the contest is not finalized, as isViewOnly does; either one is enough.
   */
  isLocked?: boolean;
  onPress?: (standing: Standing) => unknown;
}

/** One standing of an entry: in the contest itself, or in one of its pools. */
export function PlayerRatingContestScoreRankDisplay(props: ScoreRankDisplayProps) {
  const { scoreDisplay, rankDisplay, contestTypeDisplay, iconName, zibContestType, isGuillotine } = props;
  const { isViewOnly, isCondensed, isFinalized, isLocked, onPress } = props;
  const { primaryColor } = useContext(ThemeContext);
  const type = isCondensed ? 'label' : 'default';
  // On web the score and rank use bigBody whatever isCondensed says; elsewhere they match the rest
  // of the line.
  const figureType = AppConfig.IsWeb ? 'bigBody' : type;
  // Follows the contest type whenever one is shown, but stands between score and rank only when
  // both exist. A type with a score and no rank therefore gets one bullet, and all three get two.
  const bullet = <KivoText type={type}>{StyleConstants.Bullet}</KivoText>;
  return (
    <KivoTouchable
      hitSlop={null}
      isDisabled={!isFinalized && (isViewOnly || isLocked)}
      onPress={() => onPress?.({ zibContestType, isGuillotine })}
      style={styles.line}
    >
      {iconName ? (
        <Icon name={serverIcon(iconName)} size={isCondensed ? 10 : 11} fill={primaryColor} />
      ) : null}
      {contestTypeDisplay ? (
        <>
          <KivoText type={type} color="primary" bold>
            {contestTypeDisplay}
          </KivoText>
          {bullet}
        </>
      ) : null}
      {scoreDisplay ? (
        <>
          <Icon name="kivo" size={11} />
          <RotatingText type={figureType} bold text={scoreDisplay} />
        </>
      ) : null}
      {scoreDisplay && rankDisplay ? bullet : null}
      {rankDisplay ? <RotatingText type={figureType} text={rankDisplay} style={styles.rank} /> : null}
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, justifyContent: 'center', gap: 4, paddingVertical: 3 },
  rank: { flexShrink: 1 },
});
