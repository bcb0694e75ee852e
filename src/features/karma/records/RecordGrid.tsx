/*
 * Lays items out in a wrapping grid whose cells take an equal share of the window's width.
 */
import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';

interface RecordGridProps<Item> {
  items?: readonly Item[] | null;
  columns: number;
  /**
   * Keys have to differ among the items, as React tells the cells apart by them.
   */
  keyOf: (item: Item) => string;
  children: (item: Item, cellWidth: number) => ReactNode;
}

/** Lines of equal cells. The last line is centred. */
export const RecordGrid = observer(function RecordGrid<Item>(props: RecordGridProps<Item>) {
  const { items, columns, keyOf, children } = props;
  // Rounded down so that a full line always fits. With a width of 390 and 4 columns, 25% would be
  // 97.5 but the cap is 97; four cells take 388 and the 2 left over fall at the sides.
  const cellWidth = Math.floor(WindowStore.Width / columns);
  return (
    <View style={styles.grid}>
      {items?.map((item) => (
        <View key={keyOf(item)} style={[styles.cell, { width: `${100 / columns}%`, maxWidth: cellWidth }]}>
          {children(item, cellWidth)}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 1 },
  cell: { alignItems: 'center', paddingVertical: 8 },
});
