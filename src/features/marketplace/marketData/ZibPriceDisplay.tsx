/*
 * Shows an amount with the currency icon and, beneath it, the price per point when there is one.
 * Both come ready to print and are not formatted here. Colour and icon fill apply to both lines.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ZibPriceDisplayProps extends Pick<KivoTextProps, 'color'> {
  amount?: string | number | null;
  /** The price of one point of the card's value. */
  zibPerRating?: string | number | null;
  hideZibPerRating?: boolean;
  /**
   * Sizes the icon beside the amount; the one in the per-point line stays at 10.
   */
  iconSize?: number;
  iconFill?: string;
}

/** What a card went for. Without an amount, nothing. */
export function ZibPriceDisplay(props: ZibPriceDisplayProps) {
  const { amount, zibPerRating, hideZibPerRating, iconSize = 10, color, iconFill } = props;
  // A numeric 0 counts as no amount and hides everything, whereas the string '0' is drawn.
  if (!amount) return null;
  // Without a given colour the slash is secondary while the figure before it keeps the text's
  // default.
  return (
    <View style={styles.column}>
      <View style={styles.amount}>
        <Icon name="virtualCurrency" size={iconSize} fill={iconFill} />
        <KivoText color={color} bold disableFontSizeScaling>
          {amount}
        </KivoText>
      </View>
      {zibPerRating && !hideZibPerRating ? (
        <View style={styles.perPoint}>
          <KivoText type="fine" color={color} bold disableFontSizeScaling>
            {zibPerRating}
          </KivoText>
          <KivoText type="fine" color={color || 'secondary'} bold>
            /
          </KivoText>
          <Icon name="kivo" size={10} fill={iconFill} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  amount: { ...StyleConstants.Row, gap: 5 },
  perPoint: { ...StyleConstants.Row, gap: 3 },
});
