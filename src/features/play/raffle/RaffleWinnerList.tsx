/*
 * Lists the first winners of a raffle under a heading, with a button to the full text and a
 * disclaimer where the server supplies them. It reads the users without a check, so it must be
 * mounted with a list, as the raffle card does once there is at least one winner.
 */
import { StyleSheet, View } from 'react-native';
import type { RaffleWinners } from '@/api/records/cards';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserItem } from '@/shared/people/UserItem';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';

/**
 * Of 8 winners the first 5 are shown in the order received; with 3, all of them.
 */
const MaxWinnersShown = 5;

export function RaffleWinnerList({ winnersInfo }: { winnersInfo: RaffleWinners }) {
  // The button depends on the body, not on its label: a body without a label still gives a button,
  // with an empty text.
  const { header, subHeader, users, viewAllLabel = '', viewAllHeader, viewAllBody, disclaimer } = winnersInfo;
  return (
    <View style={styles.list}>
      <View>
        <KivoTextHeader>{header}</KivoTextHeader>
        <KivoText type="timestamp" color="secondary">
          {subHeader}
        </KivoText>
      </View>
      <View>
        {users.slice(0, MaxWinnersShown).map((user) => (
          <UserItem key={user.id} user={user} size="xs" highlightEnabled={false} />
        ))}
      </View>
      {viewAllBody ? (
        <TextButton
          type="label"
          text={viewAllLabel}
          onPress={() => ModalStore.Modals.GeneralTextDisplay({ header: viewAllHeader, body: viewAllBody })}
          style={styles.viewAll}
        />
      ) : null}
      {disclaimer ? (
        <KivoText type="fine" color="secondary" numberOfLines={null}>
          {disclaimer}
        </KivoText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  viewAll: { alignSelf: 'flex-start', paddingHorizontal: 0 },
});
