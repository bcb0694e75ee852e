/*
 * Confirms a reservation with a badge, a burst of emojis and three texts taken from the
 * `PackReservation`. It changes nothing about the purchase itself. Its button calls `onFinish`,
 * for which `PackPurchaseModal` passes `advance`, and at this step that closes the sheet.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PackReservation } from '@/api/records/cards';
import { AppConfig } from '@/core/AppConfig';
import { CelebratoryFloatingEmojis } from '@/shared/cards/CelebratoryFloatingEmojis';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PackReservationDisplayProps {
  reservation: PackReservation;
  onFinish: () => void;
}

/** The pack is paid for, and is opened later. */
export function PackReservationDisplay({ reservation, onFinish }: PackReservationDisplayProps) {
  const { primaryColor } = useContext(ThemeContext);
  // Starts out true, so the burst plays once per mount. When it completes, the emojis are
  // unmounted and the badge stays.
  const [isCelebrating, setIsCelebrating] = useState(true);
  // The specific `paddingBottom` wins over the column's general `padding`. Off the web, 120 at the
  // bottom lifts the centred content above the middle; on the web the bottom padding is 0.
  return (
    <View style={[styles.column, { paddingBottom: AppConfig.IsWeb ? 0 : 120 }]}>
      <View>
        <Icon name="badgeCheck" size={120} fill={primaryColor} />
        {isCelebrating && (
          <CelebratoryFloatingEmojis onComplete={() => setIsCelebrating(false)} style={styles.burst} />
        )}
      </View>
      <KivoText type="heading4" bold centered numberOfLines={null}>
        {reservation.header}
      </KivoText>
      <KivoText centered numberOfLines={null}>
        {reservation.confirmation}
      </KivoText>
      <KivoText type="label" color="secondary" centered numberOfLines={null}>
        {reservation.details}
      </KivoText>
      <PrimaryButton text="Close" onPress={onFinish} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: StyleConstants.ScreenPadding,
  },
  burst: { bottom: 28, alignSelf: 'center' },
  close: { marginTop: 12 },
});
