/*
 * Renders cards in a recycled list where each row has the same fixed height. A single data
 * provider lives as long as the component and is given the new cards whenever the array changes,
 * while the list options pass straight through.
 */
import { observer } from 'mobx-react';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { CardHeight, CardWidth } from '@/constants/LayoutSizes';
import { WindowStore } from '@/core/stores/WindowStore';
import { CardUserInfoDisplay } from '@/shared/cards/CardUserInfoDisplay';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';

interface MintedCardRowsProps extends ListOptions {
  cards: readonly EntityCard[];
  onCardQuickSold: (cardId: Id) => unknown;
}

const Gap = 8;
/**
 * Room set aside for the owner's line; a taller line would not fit the row height below.
 */
const OwnerLineHeight = 48;

/**
 * Shared by all instances, since the row height depends on constants alone. It has to agree with
 * what a row draws: the card, the owner's line and the gap.
 */
const layoutProvider = new ListLayoutProvider({
  getLayoutTypeForIndex: () => 'card',
  setLayoutForType: ({ dimension }) => {
    dimension.height = CardHeight + OwnerLineHeight + Gap;
  },
});

/** Full cards, one under the other, each over its owner. */
export const MintedCardRows = observer(function MintedCardRows(props: MintedCardRowsProps) {
  const { cards, onCardQuickSold, ...options } = props;
  // The initialiser runs once, so later renders keep the same provider.
  const [rows] = useState(() => new ListDataProvider({ data: cards }));
  // Runs before the screen is painted, so new cards do not show late. The void discards the
  // result, which React could otherwise take for a cleanup function.
  useLayoutEffect(() => void rows.SetData(cards), [rows, cards]);
  return (
    <RecyclerListView
      {...options}
      contentContainerStyle={[styles.content, WindowStore.BottomInsetPaddingWithBuffer]}
      dataProvider={rows}
      layoutProvider={layoutProvider}
      itemBorder={null}
      rowRenderer={(_type, card) => (
        <View style={styles.row}>
          <EntityCardDisplay card={card} onCardQuickSold={onCardQuickSold} />
          <CardUserInfoDisplay card={card} />
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  content: { paddingTop: 2 * Gap },
  row: { alignSelf: 'center', width: CardWidth },
});
