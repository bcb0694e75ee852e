/*
 * Draws one pack as a pressable tile: the amount on an upper band, the price on a lower one, and
 * up to two badges. It keeps no state and buys nothing itself; a press hands the product to
 * `onPurchase`, and `isLoading` comes back from whoever runs the purchase.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CurrencyProduct } from '@/api/records/currency';
import { VirtualCurrencyLabel } from '@/constants/EntityDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { SpinnerOverlay } from '@/ui/feedback/SpinnerOverlay';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface VirtualCurrencyProductProps {
  product: CurrencyProduct;
  /**
   * Shows the veil but does not disable the press; ignoring further presses is up to the purchase.
   */
  isLoading?: boolean;
  onPurchase: (product: CurrencyProduct) => void;
  style?: StyleProp<ViewStyle>;
}

/** A pack of currency for sale. */
export function VirtualCurrencyProduct({
  product,
  isLoading,
  onPurchase,
  style,
}: VirtualCurrencyProductProps) {
  const { amountLabel, price, bestLabel, discountDisplay } = product;
  const theme = useContext(ThemeContext);

  // Both badges share this look and differ only in `place`, which decides whether the badge takes
  // up room in the tile.
  const renderBadge = (text: string, place: ViewStyle) => (
    <View style={[styles.badge, theme.greenBackground, theme.backgroundBorder, place]}>
      <KivoText type="timestamp" color="black" bold>
        {text}
      </KivoText>
    </View>
  );

  // The label puts amount and price into one phrase, such as "500 … for $4.99". The veil sits in
  // the inner View with the bands, so the badges stay outside it.
  return (
    <KivoTouchable
      aria-label={`${amountLabel} ${VirtualCurrencyLabel} for $${price}`}
      aria-busy={isLoading}
      hitSlop={null}
      onPress={() => onPurchase(product)}
      style={style}
    >
      <View>
        <View style={[styles.band, theme.primaryBackground]}>
          <Icon name="virtualCurrency" size={11} fill={theme.textOnPrimaryColor} />
          <KivoText type="bigBody" color="onPrimary" bold disableFontSizeScaling>
            {amountLabel}
          </KivoText>
        </View>
        <View style={[styles.band, theme.primary33Background]}>
          <KivoText bold disableFontSizeScaling>{`$${price}`}</KivoText>
        </View>
        {isLoading && <SpinnerOverlay style={styles.veil} />}
      </View>
      {bestLabel ? renderBadge(bestLabel, styles.above) : null}
      {discountDisplay ? renderBadge(discountDisplay, styles.below) : null}
    </KivoTouchable>
  );
}

/**
 * `above` is absolute and adds no height, so whoever places the tiles must leave 18 free over
 * them, as `CurrencyOffer` does with its margin. `below` stays in the flow and overlaps the price
 * band by 3, making a discounted tile taller.
 */
const styles = StyleSheet.create({
  band: { ...StyleConstants.Row, justifyContent: 'center', height: 40, gap: 3 },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  badge: { alignSelf: 'center', borderWidth: 1, borderRadius: 3, paddingHorizontal: 4, paddingVertical: 2 },
  above: { position: 'absolute', top: -18 },
  below: { marginTop: -3 },
});
