/*
 * Shows a profit as an arrow, a whole amount and, where it can be worked out, a percentage. The
 * value under the finger takes the place of the total while there is one. The amount has no minus
 * sign, so a loss is told by the arrow and the colour.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PortfolioPerformance } from '@/api/records/predictions';
import { StringTools } from '@/core/tools/StringTools';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ProfitFiguresProps {
  summary: PortfolioPerformance['summary'];
  /** Observable, so that a finger on the chart draws these figures alone. */
  getScrubValue: () => number | null;
}

export const ProfitFigures = observer(function ProfitFigures({ summary, getScrubValue }: ProfitFiguresProps) {
  const { green, secondaryTextColor } = useContext(ThemeContext);
  // Zero is a valid scrubbed value, so only null falls back to the total.
  const value = getScrubValue() ?? summary.pnl;
  const amount = Math.abs(Math.round(value));
  const isUp = value > 0;
  const color = isUp && amount > 0 ? 'green' : 'secondary';
  // The stake is worked back from the total: 250 at 25 percent means 1000 was put in. A scrubbed
  // -40 is then 4 percent of it. A percentage of zero or less gives no stake, and the percentage
  // is left out.
  const putIn = summary.pnlPercent > 0 ? Math.abs(summary.pnl / (summary.pnlPercent / 100)) : 0;
  const percent = putIn > 0 ? Math.round(Math.abs(value / putIn) * 100) : 0;
  const direction = isUp ? 'arrowUp' : 'arrowDown';
  return (
    <View testID="profit" style={styles.row}>
      <Icon name={amount ? direction : 'arrowRight'} size={16} fill={isUp ? green : secondaryTextColor} />
      <VirtualCurrencyAmountDisplay
        amountDisplay={StringTools.AddCommaToInteger(amount)}
        type="heading4"
        color={color}
      />
      {percent > 0 && (
        <KivoText type="label" color={color} bold>
          ({percent}%)
        </KivoText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ row: { ...StyleConstants.Row, gap: 6 } });
