import { chunk } from 'es-toolkit';
import { compareShallow } from 'mobx';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { EntityCard } from '@/api/records/cards';
import { WindowStore } from '@/core/stores/WindowStore';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { CardGap, CardRow, type CardRowProps, CardsPerRow } from './CardRow';

interface RecycledCardRowsProps extends ListOptions {
  cards: readonly EntityCard[];
  tiles: Omit<CardRowProps, 'cards'>;
}

const layoutProvider = new ListLayoutProvider({
  getLayoutTypeForIndex: () => 'cards',
  setLayoutForType: ({ dimension }) => {
    dimension.height = WindowStore.CompactCardHeight + CardGap;
  },
});

function rowsOf(cards: readonly EntityCard[]) {
  const rows: ListDataProvider<EntityCard[]> = new ListDataProvider({
    data: chunk(cards, CardsPerRow),
    rowHasChanged: (old, next) => old[0].id !== next[0].id || old[1]?.id !== next[1]?.id,
    keyExtractor: (index) => rows.getDataForIndex(index)[0].id,
  });
  return rows;
}

/** A grid of any number of cards, of which only those in and near the view are mounted. */
export function RecycledCardRows({ cards, tiles, ...options }: RecycledCardRowsProps) {
  const [rows] = useState(() => rowsOf(cards));
  useLayoutEffect(() => void rows.SetData(chunk(cards, CardsPerRow)), [rows, cards]);
  // The list compares this by identity, and draws all its rows again for a new one.
  const [extra, setExtra] = useState(tiles);
  if (!compareShallow(extra, tiles)) setExtra(tiles);

  return (
    <RecyclerListView
      contentContainerStyle={styles.content}
      {...options}
      dataProvider={rows}
      layoutProvider={layoutProvider}
      extra={extra}
      rowRenderer={(_type, row, info) => <CardRow {...info.extra} cards={row} />}
      itemBorder={null}
    />
  );
}

const styles = StyleSheet.create({
  // The last cards can be scrolled clear of what a host floats over the grid's foot.
  content: { paddingTop: CardGap / 2, paddingBottom: 88 },
});
