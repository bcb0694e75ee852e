/*
 * Lists prizes as centred cells that wrap onto further lines, each with an amount over its place.
 * A heading stands above them and an optional detail text below. One flag switches heading and
 * icon between karma and currency, and the amounts are drawn as they come.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PrizeRow } from '@/api/records/contests';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GamePrizeDisplayProps {
  /**
   * Each rankDisplay serves as a React key, so no two rows may share one. An empty list still
   * leaves the heading.
   */
  zibPrizes: readonly PrizeRow[];
  zibDetail?: string | null;
  /**
   * Changes the heading to "Karma Prizes" and the icon to a green caret; the currency icon is
   * given no fill and keeps its own default.
   */
  isKarma?: boolean;
  /**
   * Moves the heading only; the cells and the detail stay centred.
   */
  headerAlign?: 'left';
  style?: StyleProp<ViewStyle>;
}

/** What each place of a competition wins. */
export function GamePrizeDisplay({
  zibPrizes,
  zibDetail,
  isKarma,
  headerAlign,
  style,
}: GamePrizeDisplayProps) {
  const { green } = useContext(ThemeContext);
  return (
    <View style={style}>
      <KivoText type="heading4" bold centered={headerAlign !== 'left'} style={styles.header}>
        {isKarma ? 'Karma Prizes' : 'Prizes'}
      </KivoText>
      <View style={styles.cells}>
        {zibPrizes.map(({ rankDisplay, prizeAmount }) => (
          <View key={rankDisplay} style={styles.cell}>
            <View style={styles.amount}>
              <Icon
                name={isKarma ? 'caretUp' : 'virtualCurrency'}
                size={14}
                fill={isKarma ? green : undefined}
              />
              <KivoText type="heading3" bold>
                {prizeAmount}
              </KivoText>
            </View>
            <KivoText type="label" color="secondary" bold>
              {rankDisplay}
            </KivoText>
          </View>
        ))}
      </View>
      {zibDetail ? (
        <KivoText type="fine" color="secondary" centered numberOfLines={null} style={styles.detail}>
          {zibDetail}
        </KivoText>
      ) : null}
    </View>
  );
}

/**
 * Margins of 8 on both sides put 16 between neighbouring cells, and the bottom margin separates
 * the lines once they wrap.
 */
const styles = StyleSheet.create({
  header: { marginBottom: 8 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { alignItems: 'center', marginHorizontal: 8, marginBottom: 8 },
  amount: { ...StyleConstants.Row, gap: 4 },
  detail: { marginHorizontal: 2 * StyleConstants.ScreenPadding },
});
