/*
 * Lists the chosen cards in the order of choosing and scrolls to the end when the content's size
 * changes, so that the newest card or the slot comes into view. A press on a card goes through
 * Toggle, which takes it out, as the cards here are already selected.
 */
import { observer } from 'mobx-react';
import { useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { EmptyCardSlot } from '@/features/crafting/EmptyCardSlot';
import { CompactEntityCardDisplay } from '@/shared/cards/CompactEntityCardDisplay';
import { HorizontalScrollView } from '@/ui/lists/HorizontalScrollView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { Craft } from './Craft';

/** The chosen cards in a row that follows its end, where a slot asks for more. */
export const CraftSelection = observer(function CraftSelection({ craft }: { craft: Craft }) {
  const row = useRef<ScrollViewInstance>(null);
  // The slot follows canCraft, not just a lack of energy: with a range of 100 to 150 it is there
  // at 99, gone at 100 if nothing else is required, and there again at 151.
  return (
    <HorizontalScrollView
      ref={row}
      testID="craft-selection"
      style={[styles.row, ThemeStore.Borders.Gray1]}
      contentContainerStyle={styles.content}
      onContentSizeChange={() => row.current?.scrollToEnd()}
    >
      {craft.selectedCards.map((card) => (
        <CompactEntityCardDisplay
          key={card.id}
          card={card}
          showEnergy
          hideTimestamp
          isSelected
          showAsSelected={false}
          canTransfer={false}
          canToggleUntouchable={false}
          onToggleCard={() => craft.Toggle(card)}
        />
      ))}
      {!craft.canCraft && <EmptyCardSlot />}
    </HorizontalScrollView>
  );
});

const styles = StyleSheet.create({
  row: { flexGrow: 0, borderBottomWidth: 1 },
  content: { ...StyleConstants.ItemPadding, gap: 12 },
});
