/*
 * Draws one contest entry from top to bottom: an optional owner line, the lineup, then one line of
 * score and rank for each standing. What it shows comes from contestInfo, and it keeps no state of
 * its own. Presses on a standing go out through onPress, while the lineup is given no handler and
 * opens its players itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContestEntryInfo } from '@/api/records/contests';
import { UserNameAvatarDisplay } from '@/shared/people/UserNameAvatarDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { isMultiDay, type Standing } from './lineups';
import { PlayerRatingContestScoreRankDisplay } from './PlayerRatingContestScoreRankDisplay';
import { PlayerRatingLineup } from './PlayerRatingLineup';

export interface PlayerRatingContestDisplayProps {
  contestInfo: ContestEntryInfo;
  /**
   * Adds the owner line, provided info carries a user, and keeps the standings from being pressed
   * until the contest is finalized.
   */
  isViewOnly?: boolean;
  isCondensed?: boolean;
  /** On one of the standings. */
  onPress?: (standing: Standing) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Somebody's lineup in a contest, and where it stands. */
export function PlayerRatingContestDisplay(props: PlayerRatingContestDisplayProps) {
  const { contestInfo, isViewOnly, isCondensed, onPress, style } = props;
  // Without rankDisplayInfos no standing is drawn. zibContestType and contestTypeDisplay together
  // make the React key of a standing, so that pair has to differ between the standings of one
  // entry.
  const { contest, user, headerDisplay, isLocked, rankDisplayInfos } = contestInfo.info;
  return (
    <View style={style}>
      {isViewOnly && user && (
        <View style={styles.owner}>
          <UserNameAvatarDisplay user={user} size={20} type="label" isClickable style={styles.name} />
          <KivoText type="label" bold>
            {headerDisplay}
          </KivoText>
        </View>
      )}
      <PlayerRatingLineup
        lineup={contestInfo.lineup}
        lineupSize={contest.additionalInfo?.lineupSize}
        isMultiDay={isMultiDay(contest)}
        isCondensed={isViewOnly}
      />
      {rankDisplayInfos?.map((standing) => (
        <PlayerRatingContestScoreRankDisplay
          key={`${standing.zibContestType}_${standing.contestTypeDisplay}`}
          {...standing}
          isViewOnly={isViewOnly}
          isCondensed={isCondensed}
          isLocked={isLocked}
          onPress={onPress}
          isFinalized={contest.isFinalized}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  owner: { ...StyleConstants.Row, justifyContent: 'space-between', gap: 8, marginBottom: 8 },
  name: { flexShrink: 1 },
});
