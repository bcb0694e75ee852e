/*
 * Shows the chosen badges in a grid, above a hint on how to use it. Presses go straight to the
 * FavoriteBadges object passed in, which holds the order and the badge waiting to be swapped, and
 * the observer redraws from it. A first press selects a badge, a press on another swaps the two, a
 * second press on the same one lets it go, and a long press removes it.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumBadgeFavorites } from '@/constants/ProfileDisplay';
import { WindowStore } from '@/core/stores/WindowStore';
import { UserBadge } from '@/shared/badges/UserBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { FavoriteBadges } from './FavoriteBadges';

const { Row, ScreenPadding } = StyleConstants;

export const UserBadgeFavorites = observer(function UserBadgeFavorites({
  favorites,
}: {
  favorites: FavoriteBadges;
}) {
  const { badges, swapBadgeId } = favorites;
  const { primaryBackground } = useContext(ThemeContext);
  // A full list fills four rows. With 24 favorites, a window of 390 and a padding of 15, 360 / 6
  // gives cells of 60 and badges of 52. Rounding down matters: cells a little too wide would wrap
  // the last one of a row.
  const cellWidth = Math.floor((WindowStore.Width - 2 * ScreenPadding) / (NumBadgeFavorites / 4));
  // Clear can be passed on its own because it is bound to its instance.
  return (
    <View testID="favorite-badges" style={[styles.panel, ThemeStore.LightBottomBorderStyle]}>
      <View style={styles.header}>
        <KivoText bold>Favorites</KivoText>
        {badges.length > 0 && <TextButton text="Reset" onPress={favorites.Clear} />}
      </View>
      <View style={styles.grid}>
        {badges.map((badge) => (
          <KivoTouchable
            key={badge.id}
            aria-label={badge.label}
            aria-selected={badge.id === swapBadgeId}
            hitSlop={null}
            onPress={() => favorites.Swap(badge)}
            onLongPress={() => favorites.Remove(badge)}
            style={[styles.cell, badge.id === swapBadgeId && primaryBackground]}
          >
            <UserBadge badge={badge} size={cellWidth - 8} />
          </KivoTouchable>
        ))}
      </View>
      <KivoText color="secondary" numberOfLines={null}>
        {`Choose ${NumBadgeFavorites} badges below to favorite. Press two badges to swap. Hold to remove.`}
      </KivoText>
    </View>
  );
});

/**
 * The header's fixed height keeps the grid in place when the Reset button comes or goes. The
 * cell's padding of 4 accounts for the 8 taken off the badge size.
 */
const styles = StyleSheet.create({
  panel: { gap: 4, paddingVertical: 8, paddingHorizontal: ScreenPadding },
  header: { ...Row, justifyContent: 'space-between', height: 28 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { padding: 4, borderRadius: 8 },
});
