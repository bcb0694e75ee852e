/*
 * Draws the row below a pool's polls, which depends on the entry and on whether the pool is open.
 * A settled entry gets one wide button to the results; before that, the row has the enter button
 * or a status text, with a trophy icon beside it. Both ways to the payouts open the same modal.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PoolEntry, PoolRecord } from '@/api/records/contests';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PoolButtonsProps {
  pool: PoolRecord;
  /**
   * Null as long as the user has not entered.
   */
  entry: PoolEntry | null;
  onEnter: () => Promise<void>;
}

/** The way into a pool, and to its payouts. */
export function PoolButtons({ pool, entry, onEnter }: PoolButtonsProps) {
  const { primaryColor } = useContext(ThemeContext);
  const showPayouts = () => void ModalStore.Modals.PayoutInfo({ pool, isKarma: true });
  // The entry is looked at before `isOpen`: a user who is in a pool that has closed reads
  // "Entered", and "Closed" is left for those without an entry.
  return (
    <View style={styles.row}>
      {entry?.isSettled ? (
        <PrimaryButton text="View results" icon="trophy" onPress={showPayouts} style={styles.button} />
      ) : (
        <>
          {entry || !pool.isOpen ? (
            <KivoText color="secondary" bold centered style={styles.button}>
              {entry ? 'Entered' : 'Closed'}
            </KivoText>
          ) : (
            <PrimaryButton
              text={`Enter for ${pool.maxEntryKarma} karma`}
              onPress={onEnter}
              style={styles.button}
            />
          )}
          <TouchableIcon name="trophy" fill={primaryColor} aria-label="Payouts" onPress={showPayouts} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, minHeight: 32, gap: 8, marginTop: 16, marginBottom: 8 },
  button: { flex: 1 },
});
