/*
 * Shows a leaderboard entry as a line with user and score, over that entry's lineup. The entry
 * supplies the players and the contest supplies the number of slots and whether it spans several
 * days. The lineup is condensed, so it sizes itself by the width left inside this row's padding.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestEntry, ContestRecord } from '@/api/records/contests';
import { UserItem } from '@/shared/people/UserItem';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { isMultiDay } from './lineups';
import { PlayerRatingLineup } from './PlayerRatingLineup';

/** An entry on the leaderboard of a contest: who, with what score, and with which players. */
export function PlayerRatingLineupItem({ entry, contest }: { entry: ContestEntry; contest: ContestRecord }) {
  // The rank reaches UserItem as part of the user. It comes after the spread, so it wins over a
  // rank the user may already have, and entry.user itself is left unchanged.
  const ranked = { ...entry.user, rank: entry.rank };
  return (
    <View style={styles.row}>
      <View style={StyleConstants.Row}>
        <View style={styles.user}>
          <UserItem user={ranked} size="xs" highlightEnabled={false} />
        </View>
        <Icon name="kivo" size={11} />
        <KivoText bold style={styles.score}>
          {entry.score}
        </KivoText>
      </View>
      <PlayerRatingLineup
        lineup={entry.additionalInfo.lineup}
        lineupSize={contest.additionalInfo?.lineupSize}
        isCondensed
        isMultiDay={isMultiDay(contest)}
      />
    </View>
  );
}

/**
 * The user takes all the width that is left, which pushes the icon and score to the right edge.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: StyleConstants.ScreenPadding, paddingVertical: 6, gap: 8 },
  user: { flex: 1, marginRight: 8 },
  score: { marginLeft: 3 },
});
