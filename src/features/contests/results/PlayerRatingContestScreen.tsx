/*
 * Turns the parameters of a link into a read-only view of one user's lineup, or into a short
 * message when they do not lead to one.
 */
import { StyleSheet } from 'react-native';
import { RoutingSectionPlayerRatingContestType } from '@/navigation/links/RoutingTypes';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { PlayerRatingContest } from '@/shared/contests/PlayerRatingContest';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/** What the link to somebody's lineup opens. */
export function PlayerRatingContestScreen({ route }: ScreenProps<'PlayerRatingContest'>) {
  // `nestedId` is the user whose lineup is shown.
  const { contestId, section, nestedId } = route.params;
  // The map is asked with a number, so the parameter is converted first; a missing or non-numeric
  // section becomes NaN. Without a contest type or a user the message is shown instead.
  const contestType = RoutingSectionPlayerRatingContestType.get(Number(section));
  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      {contestType && nestedId ? (
        <PlayerRatingContest contestId={contestId} contestType={contestType} userId={nestedId} isViewOnly />
      ) : (
        <KivoText color="secondary">This lineup link is broken</KivoText>
      )}
    </ScreenScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: StyleConstants.ScreenPadding } });
