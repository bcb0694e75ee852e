/*
 * Draws a day and its earnings as one pressable feed row. The box score ids decide whether it can
 * be pressed and are what the press opens, so a day without them is only text.
 */
import { memo, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { openPerformances } from '@/shared/cards/openPerformances';
import { VirtualCurrencyAmountDisplay } from '@/shared/currency/VirtualCurrencyAmountDisplay';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** What a player or a team earned on one day. It opens the performances behind that. */
export const UserPassEarningsItem = memo(function UserPassEarningsItem(
  props: FeedItemFields['UserPassEarningsItem'],
) {
  // The ids may be missing or empty, and both disable the row. The check inside onPress is there
  // for the missing case, as openPerformances is to get a list.
  const { dayDisplay, earnings, playerBoxScoreIds: ids, sport, isHighlighted, style } = props;
  const { primary33Background } = useContext(ThemeContext);
  // The highlight comes last among the styles, so its background wins over one passed in by the
  // feed.
  return (
    <KivoTouchable
      hitSlop={null}
      isDisabled={!ids?.length}
      aria-selected={isHighlighted}
      onPress={() => ids && openPerformances(ids, sport, 'Item')}
      style={[styles.row, style, isHighlighted && primary33Background]}
    >
      <KivoText type="heading4" color="primary" bold disableFontSizeScaling style={styles.day}>
        {dayDisplay}
      </KivoText>
      <VirtualCurrencyAmountDisplay amountDisplay={earnings} type="heading3" size={16} />
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 40, paddingHorizontal: StyleConstants.ScreenPadding },
  day: { flex: 1 },
});
