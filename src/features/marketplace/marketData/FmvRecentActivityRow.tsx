/*
 * Draws one entry of a card's market activity as a pressable row: the card on the left, price and
 * time on the right. A press hands the entry to open, which pushes the listing or the offer it
 * points to. An entry without navigation still shows, but its row is disabled. The row keeps no
 * state; apart from the theme colours, what it shows comes from the item.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FmvActivityItem } from '@/api/records/marketplace';
import { MomentTools } from '@/core/tools/MomentTools';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { MinimalPlayerCard } from './MinimalPlayerCard';
import { ZibPriceDisplay } from './ZibPriceDisplay';

/**
 * A missing target or another kind falls through both checks and does nothing. The two kinds
 * exclude each other, so at most one screen is pushed.
 */
function open({ navigation: to }: FmvActivityItem) {
  if (to?.kind === 'listing') void Navigation.CardMarketplaceListing.Push({ listingId: to.listingId });
  if (to?.kind === 'offer') void Navigation.CardMarketplaceOffer.Push({ offerId: to.offerId });
}

/**
 * memo compares the item by reference, so an entry changed in place would not be drawn again; a
 * theme change still gets through by way of the context.
 */
export const FmvRecentActivityRow = memo(function FmvRecentActivityRow({ item }: { item: FmvActivityItem }) {
  const { player, prestige, value, rarityLabel, serialDisplay, mineAccentColor } = item;
  const { green, red, secondaryTextColor: secondary } = useContext(ThemeContext);
  // The entry names a colour by key and the theme supplies it: 'secondary' becomes
  // secondaryTextColor. Without a key the result stays falsy and no strip is drawn at the left
  // edge.
  const accent = mineAccentColor && { green, red, secondary }[mineAccentColor];
  return (
    <KivoTouchable
      testID="market-activity"
      hitSlop={null}
      isDisabled={!item.navigation}
      onPress={() => open(item)}
      style={styles.row}
    >
      <MinimalPlayerCard
        player={player}
        prestige={prestige}
        value={value}
        rarityLabel={rarityLabel}
        serialDisplay={serialDisplay}
        style={styles.card}
      />
      <View style={styles.price}>
        <ZibPriceDisplay amount={item.amountDisplay} zibPerRating={item.zibPerRatingDisplay} />
        <KivoText type="fine" color="secondary">
          {MomentTools.GetReadableTimestamp(item.soldAt)}
        </KivoText>
      </View>
      {accent ? <View style={[styles.accent, { backgroundColor: accent }]} /> : null}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, gap: 8, paddingVertical: 8, paddingHorizontal: StyleConstants.ScreenPadding },
  card: { flex: 1 },
  price: { alignItems: 'flex-end', gap: 4 },
  accent: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 3, borderRadius: 1.5 },
});
