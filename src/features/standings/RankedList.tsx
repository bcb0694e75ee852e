/*
 * Draws ranked rows in a recycling list with two fixed heights. The providers are made once and
 * kept in state; new items reach them through SetData, and both the row type and the height are
 * worked out from what the data provider then holds.
 */
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { clipped } from '@/platform/views/clipped';
import { isOnPodium } from '@/shared/stats/RankedItem';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface RankedListProps<Row> extends ListOptions {
  items: readonly Row[];
  rankOf: (row: Row) => number;
  renderRow: (row: Row) => ReactNode;
}

/** Players or teams in their order. A row's height follows from its rank, so none is measured. */
export function RankedList<Row extends { id: Id }>({
  items,
  rankOf,
  renderRow,
  ...options
}: RankedListProps<Row>) {
  const [providers] = useState(() => {
    // Rows are compared by identity, so a changed row must come as a new object.
    const dataProvider = new ListDataProvider({ data: items, rowHasChanged: (old, next) => old !== next });
    const layoutProvider = new ListLayoutProvider({
      // Asks the provider and not items, since this closure would go on seeing the items of the
      // first render. rankOf is likewise kept from that render.
      getLayoutTypeForIndex: (index) =>
        isOnPodium(rankOf(dataProvider.getDataForIndex(index))) ? 'podium' : 'plain',
      // What renderRow returns has to fit these heights, as nothing is measured afterwards.
      setLayoutForType: ({ type, dimension }) => {
        dimension.height = type === 'podium' ? 64 : 48;
      },
    });
    return { dataProvider, layoutProvider };
  });
  useLayoutEffect(() => void providers.dataProvider.SetData(items), [providers, items]);
  // The options come last, so a caller's own value replaces the defaults set before them.
  return (
    <View style={styles.list}>
      <RecyclerListView
        {...providers}
        rowRenderer={(_, row) => <View style={styles.row}>{renderRow(row)}</View>}
        renderAheadOffset={200}
        contentContainerStyle={styles.content}
        {...options}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, ...clipped },
  row: { flex: 1, justifyContent: 'center' },
  content: { paddingBottom: 3 * StyleConstants.ScreenPadding },
});
