/*
 * Puts a day heading over a contest entry and supplies the press handler that the entry's display
 * leaves to its caller. Pressing a standing opens the leaderboard modal with this contest's id and
 * the zibContestType of the pressed line.
 */
import { StyleSheet, View } from 'react-native';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoText } from '@/ui/text/KivoText';
import {
  PlayerRatingContestDisplay,
  type PlayerRatingContestDisplayProps,
} from './PlayerRatingContestDisplay';

/** One of a person's lineups in the list of them all, under its day. */
export function PlayerRatingContestFeedItem(props: Omit<PlayerRatingContestDisplayProps, 'onPress'>) {
  // An absent or empty displayDay leaves the heading out, and the gap of the row then adds no
  // space.
  const { displayDay, contest } = props.contestInfo.info;
  return (
    <View style={styles.row}>
      {displayDay ? <KivoText bold>{displayDay}</KivoText> : null}
      <PlayerRatingContestDisplay
        {...props}
        onPress={({ zibContestType }) =>
          ModalStore.Modals.PlayerRatingContestLeaderboard({
            contestId: contest.id,
            contestType: 'sport',
            zibContestType,
          })
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { padding: 8, gap: 8 } });
