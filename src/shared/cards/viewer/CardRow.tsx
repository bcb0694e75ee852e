import { StyleSheet, View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';

export const CardsPerRow = 2;
export const CardGap = 12;

/** What a grid's host decides for its tiles. */
export interface TileOptions {
  /** In place of the card's menu. */
  onCardPress?: ((card: EntityCard) => unknown) | null;
  /** Adds "Select card" or "Remove card" to the menu. */
  onToggleCard?: (card: EntityCard) => unknown;
  /** Adds "Fill card" to the menu. */
  onSetCard?: (card: EntityCard) => unknown;
  /** After the grid has dropped the card. */
  onCardQuickSold?: (cardId: Id) => void;
  /** By card id. A change must come as a new map. */
  selectedCardMap?: Readonly<Record<string, boolean>> | null;
}

export interface CardRowProps extends TileOptions {
  cards: readonly EntityCard[];
  viewingIndexTagId?: Id;
  /** The trait to name under a card. */
  indexTagIdOf?: (card: EntityCard) => Id | undefined;
  showEnergy: boolean;
  onCardQuickSold: (cardId: Id) => void;
}

/** One line of a grid of cards. */
export function CardRow({ cards, onCardPress, selectedCardMap, indexTagIdOf, ...tile }: CardRowProps) {
  return (
    <View style={styles.row}>
      {cards.map((card) => (
        <CompactEntityCardDisplay
          key={card.id}
          {...tile}
          card={card}
          onPress={onCardPress ?? undefined}
          isSelected={Boolean(selectedCardMap?.[card.id])}
          indexTagId={indexTagIdOf?.(card)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Half of the gap lies above, where the mark of a selected tile stands over: a recycled row clips.
  row: { flexDirection: 'row', justifyContent: 'center', gap: CardGap, paddingVertical: CardGap / 2 },
});
