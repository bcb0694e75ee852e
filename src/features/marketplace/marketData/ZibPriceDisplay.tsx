import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ZibPriceDisplayProps extends Pick<KivoTextProps, 'color'> {
  amount?: string | number | null;
  /** The price of one point of the card's value. */
  zibPerRating?: string | number | null;
}

/** What a card went for. Without an amount, nothing. */
export function ZibPriceDisplay({ amount, zibPerRating, color }: ZibPriceDisplayProps) {
  if (!amount) return null;
  return (
    <View style={styles.column}>
      <View style={styles.amount}>
        <Icon name="virtualCurrency" size={10} />
        <KivoText color={color} bold disableFontSizeScaling>
          {amount}
        </KivoText>
      </View>
      {zibPerRating ? (
        <View style={styles.perPoint}>
          <KivoText type="fine" color={color} bold disableFontSizeScaling>
            {zibPerRating}
          </KivoText>
          <KivoText type="fine" color={color || 'secondary'} bold>
            /
          </KivoText>
          <Icon name="kivo" size={10} />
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
