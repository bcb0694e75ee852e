/*
 * Draws the top of the currency screen: the balance, the amount on hold, the offer, and the texts
 * that go with them. The balance comes live from `useShownBalance`, while everything else comes
 * from `info`. A rise of the balance starts the floating emojis, which clear their own flag once
 * they are done.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CurrencyInfo } from '@/api/records/currency';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { ProductStore } from '@/core/stores/ProductStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { CelebratoryFloatingEmojis } from '@/shared/cards/CelebratoryFloatingEmojis';
import { CurrencyOffer } from '@/shared/currency/purchase/CurrencyOffer';
import { useShownBalance } from '@/shared/currency/useShownBalance';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { PrivacyTermsConsent } from '@/shared/policies/PrivacyTermsConsent';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { VirtualCurrencyBalanceDisplay } from './VirtualCurrencyBalanceDisplay';

/** The balance over the packs for sale. It watches the balance itself: its row is not drawn again for that. */
export function VirtualCurrencyInfo({ info, style }: { info: CurrencyInfo; style?: StyleProp<ViewStyle> }) {
  // Each of these may be missing, and its part is then left out. Even with an empty `info`, as
  // before the first page, the balance, the consent and the help button are there.
  const { holdValueDisplay, detailText, upsell } = info;
  // This state lives in the row, so the row must stay mounted for a celebration to run to its end.
  // A further rise meanwhile sets true again and changes nothing. Only `onComplete` sets it back,
  // and the next rise can then start a new one.
  const [isCelebrating, setIsCelebrating] = useState(false);
  // Only a rise is celebrated: going from 100 to 150 starts the emojis, going from 150 to 100 does
  // not.
  const balance = useShownBalance((now, before) => now > before && setIsCelebrating(true), {
    skipsAhead: true,
  });

  // The emojis are drawn inside the balance block, so they move with it and not with the offer
  // below. The hold opens its modal without arguments, as that loads its own list.
  return (
    <View style={[styles.block, style]}>
      <View style={styles.balance}>
        <VirtualCurrencyBalanceDisplay balance={balance} />
        <KivoText color="secondary" bold disableFontSizeScaling>
          {`${VirtualCurrencyLabel} Balance`}
        </KivoText>
        {holdValueDisplay ? (
          <KivoTouchable onPress={() => ModalStore.Modals.VirtualCurrencyBalanceHolds()} style={styles.hold}>
            <VirtualCurrencyAmountDisplay amountDisplay={holdValueDisplay} size={10} color="primary" />
            <KivoText color="primary" bold>
              hold
            </KivoText>
          </KivoTouchable>
        ) : null}
        {isCelebrating && (
          <CelebratoryFloatingEmojis onComplete={() => setIsCelebrating(false)} style={styles.burst} />
        )}
      </View>
      <CurrencyOffer info={info} messageLines={2} />
      {detailText ? (
        <KivoText type="timestamp" color="secondary" centered numberOfLines={null} style={styles.text}>
          {detailText}
        </KivoText>
      ) : null}
      <PrivacyTermsConsent prefix={null} />
      {upsell ? (
        <KivoText color="secondary" centered numberOfLines={null} style={styles.text}>
          {upsell}
        </KivoText>
      ) : null}
      <TextButton
        text="Learn more"
        onPress={() => void ProductStore.GoToHelpUrl('virtualCurrency')}
        style={styles.help}
      />
    </View>
  );
}

/**
 * The minimum height of 200 is the same figure that `CurrencyHistoryList` gives for this row, so a
 * change of one concerns the other.
 */
const styles = StyleSheet.create({
  block: { minHeight: 200, paddingTop: 24, gap: 12 },
  balance: { alignSelf: 'center', alignItems: 'center' },
  hold: { ...StyleConstants.Row, gap: 4, marginTop: 2 },
  burst: { left: -32, top: 12 },
  text: { marginHorizontal: StyleConstants.ScreenPadding },
  help: { alignSelf: 'center' },
});
