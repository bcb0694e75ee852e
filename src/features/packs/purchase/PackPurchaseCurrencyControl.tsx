/*
 * Shows the price, the user's balance and the one next step that the purchase allows. The values
 * come from the `PackPurchase`, while the `PackDrag` decides between the button and the words that
 * follow it. Pressing the button pays nothing: it arms the drag, and the mint comes from dragging
 * the pack. If a mint fails or the price moves, the purchase returns to this stage, and its
 * message appears above the price.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductStore } from '@/core/stores/ProductStore';
import { MovingView } from '@/platform/motion/MovingView';
import { CurrencyControlBalanceDisplay } from '@/shared/currency/CurrencyControlBalanceDisplay';
import { VirtualCurrencyInlinePurchase } from '@/shared/currency/purchase/VirtualCurrencyInlinePurchase';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Icon } from '@/ui/icons/Icon';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { PackDrag } from './PackDrag';
import type { PackPurchase } from './PackPurchase';

interface PackPurchaseCurrencyControlProps {
  purchase: PackPurchase;
  drag: PackDrag;
  style?: StyleProp<ViewStyle>;
}

/**
 * The order of the checks matters. `canOpen` is false for a disabled pack too, so without the
 * first check a user would be offered currency for a pack that cannot be bought. Being called as a
 * plain function, it reads its observables within the observer below, which therefore redraws when
 * they change.
 */
function renderNextStep({ purchase: { info, canOpen }, drag }: PackPurchaseCurrencyControlProps) {
  if (info.purchaseDisabledMessage)
    return (
      <KivoText type="bigBody" color="red" centered numberOfLines={null} style={styles.text}>
        {info.purchaseDisabledMessage}
      </KivoText>
    );
  if (!canOpen) return <VirtualCurrencyInlinePurchase />;
  // `drag.arm` makes `isActive` true, and the button gives way to the call to action. The button
  // is not there to be pressed twice.
  return (
    <View style={styles.action}>
      {drag.isActive ? (
        <KivoText type="heading3">{info.callToAction}</KivoText>
      ) : (
        <PrimaryButton text={info.confirmCallToAction} size="lg" onPress={drag.arm} />
      )}
    </View>
  );
}

/** What a pack costs, against the user's balance, and what there is to do next. */
export const PackPurchaseCurrencyControl = observer(function PackPurchaseCurrencyControl(
  props: PackPurchaseCurrencyControlProps,
) {
  // `showsPrice` is false for a disabled pack and for one with a `reservationId`, which was paid
  // for earlier. `showsPriceChanges` builds on it, so the checkbox never stands without a price.
  const { step, info, showsPrice, showsPriceChanges } = props.purchase;
  // A cost of 0 reads 'Free' and drops the currency icon, the subtext and the balance. `canOpen`
  // needs no special case for it, as a balance of 0 still covers a cost of 0.
  const isFree = info.cost === 0;
  return (
    <MovingView motion={props.drag.infoMotion} style={[styles.control, props.style]}>
      {step.stage === 'purchase' && step.message ? (
        <KivoText role="alert" color="red" centered numberOfLines={null} style={styles.text}>
          {step.message}
        </KivoText>
      ) : null}
      {showsPrice && (
        <View testID="pack-price" style={styles.row}>
          {!isFree && <Icon name="virtualCurrency" size={20} />}
          <KivoText bold style={styles.price}>
            {isFree ? 'Free' : info.cost}
          </KivoText>
        </View>
      )}
      {renderNextStep(props)}
      {!info.purchaseDisabledMessage && info.callToActionSubtext && !isFree ? (
        <KivoText type="timestamp" color="secondary" centered numberOfLines={null} style={styles.text}>
          {info.callToActionSubtext}
        </KivoText>
      ) : null}
      {showsPriceChanges && (
        <KivoTouchable
          role="checkbox"
          aria-checked={ProductStore.AcceptPriceChanges}
          onPress={() => ProductStore.ToggleAcceptPriceChanges()}
          style={styles.row}
        >
          <Checkbox size="sm" isSelected={ProductStore.AcceptPriceChanges} />
          <KivoText type="label" color="primary" bold>
            Accept price changes
          </KivoText>
        </KivoTouchable>
      )}
      {!isFree && <CurrencyControlBalanceDisplay />}
    </MovingView>
  );
});

const styles = StyleSheet.create({
  control: { alignItems: 'center', gap: 12 },
  text: { marginHorizontal: StyleConstants.ScreenPadding },
  row: { ...StyleConstants.Row, gap: 6 },
  price: { fontSize: 42, lineHeight: 46 },
  // As high for the button as for the words that follow it, so that nothing below moves.
  action: { minHeight: 44, justifyContent: 'center' },
});
