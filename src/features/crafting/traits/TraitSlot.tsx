/*
 * Draws the card that fills a trait with a caption under it, or else an empty slot with a line of
 * text. The modal spreads its loaded info into the props, so before a load those fields are simply
 * missing and the slot counts as empty.
 */
import { StyleSheet, View } from 'react-native';
import type { CollectionTraitInfo } from '@/api/records/cards';
import { EmptyCardSlot } from '@/features/crafting/EmptyCardSlot';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

type TraitSlotProps = CollectionTraitInfo & { canManage?: boolean; onCardQuickSold: () => void };

/**
 * `hasCards` matters only to someone who can manage the collection; a visitor reads the same line
 * either way. If it is missing, it counts as having no cards.
 */
function invitation({ canManage, hasCards }: TraitSlotProps) {
  if (!canManage) return 'Not filled yet';
  return hasCards ? 'Select a card to fill this trait' : 'Open packs or trade to fill this trait';
}

/** The card that fills a trait, or how to come by one. */
export function TraitSlot(props: TraitSlotProps) {
  const { indexedCard, onCardQuickSold } = props;
  // The card's id is the key, so another card gets a display of its own instead of taking over the
  // state of the last.
  return (
    <View style={styles.area} testID="trait-slot">
      {indexedCard ? (
        <>
          <EntityCardDisplay
            key={indexedCard.id}
            card={indexedCard}
            onCardQuickSold={onCardQuickSold}
            style={StyleConstants.BottomShadow2}
          />
          <KivoText color="secondary">Selected card</KivoText>
        </>
      ) : (
        <EmptyCardSlot style={styles.empty}>{invitation(props)}</EmptyCardSlot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 8, paddingVertical: 12 },
  empty: { width: 230, height: 300 },
});
