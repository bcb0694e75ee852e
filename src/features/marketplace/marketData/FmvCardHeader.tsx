/*
 * Draws the card at the top of the market data from the header part of the answer. The rarity and
 * serial come as objects, of which only the text is passed on; either may be absent.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { FmvData } from '@/api/records/marketplace';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { MinimalPlayerCard } from './MinimalPlayerCard';

export const FmvCardHeader = observer(function FmvCardHeader({ cardHeader }: Pick<FmvData, 'cardHeader'>) {
  // Without a header nothing is drawn, so its border and margin take no room either.
  if (!cardHeader) return null;
  const { player, prestige, value, rarityLabel, serialDisplay } = cardHeader;
  return (
    <MinimalPlayerCard
      player={player}
      prestige={prestige}
      value={value}
      rarityLabel={rarityLabel?.text}
      serialDisplay={serialDisplay?.text}
      style={[styles.header, ThemeStore.ItemBorderedStyle]}
    />
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: StyleConstants.ScreenPadding, paddingBottom: 12, marginBottom: 8 },
});
