import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EntityCard, UnmintedCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { standInComponent } from '@/core/standIns';
import { WindowStore } from '@/core/stores/WindowStore';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface CompactEntityCardDisplayProps {
  card: UnmintedCard;
  isMinted?: boolean;
  canInteract?: boolean;
  onPress?: (card: EntityCard) => unknown;
  isSelected?: boolean;
  indexTagId?: Id;
  style?: StyleProp<ViewStyle>;
}

/** Until cards have their face: a tile of its size that says whose card it is. */
export const CompactEntityCardDisplay = standInComponent<CompactEntityCardDisplayProps>(
  'CompactEntityCardDisplay',
  ({ card, style }) => (
    <View
      style={[
        styles.tile,
        WindowStore.CompactCardStyle,
        { backgroundColor: `${card.rarityColor ?? '#808080'}33` },
        style,
      ]}
    >
      <KivoText type="timestamp" bold uppercase>
        {card.rarityLabel}
      </KivoText>
      <PlayerImage player={card.primaryPlayer} team={card.team} size={72} />
      <KivoText bold>{card.label}</KivoText>
      <KivoText type="label" color="secondary" centered numberOfLines={2}>
        {card.attributionInfo.label}
      </KivoText>
    </View>
  ),
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderRadius: StyleConstants.LargeBorderRadius,
  },
});
