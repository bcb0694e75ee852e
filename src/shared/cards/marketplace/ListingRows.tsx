import { chunk } from 'es-toolkit';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardHeight } from '@/constants/LayoutSizes';
import { WindowStore } from '@/core/stores/WindowStore';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { CardMarketplaceListing, ListingFrameHeight } from './CardMarketplaceListing';
import type { ListingModel } from './ListingModel';

interface ListingRowsProps extends ListOptions {
  listings: readonly ListingModel[];
  /** Two small cards a row. Read once: give it as the key too. */
  isCompact?: boolean;
}

type RowType = keyof typeof Gaps;

const Gaps = { pair: 20, single: 24 };
/** A detail line or a winner makes a row higher. */
const Measured = { pair: true, single: true };

function providersOf(type: RowType, data: ListingModel[][]) {
  const dataProvider: ListDataProvider<ListingModel[]> = new ListDataProvider({
    data,
    rowHasChanged: (old, next) => old[0] !== next[0] || old[1] !== next[1],
    keyExtractor: (index) => dataProvider.getDataForIndex(index)[0].id,
  });
  const layoutProvider = new ListLayoutProvider<RowType>({
    getLayoutTypeForIndex: () => type,
    setLayoutForType: ({ dimension }) => {
      const cardHeight = type === 'pair' ? WindowStore.CompactCardHeight : CardHeight;
      dimension.height = cardHeight + ListingFrameHeight + Gaps[type];
    },
  });
  return { dataProvider, layoutProvider };
}

const renderRow = (type: RowType, row: ListingModel[]) => (
  <View style={[styles.row, { paddingBottom: Gaps[type] }]}>
    {row.map((listing) => (
      <CardMarketplaceListing key={listing.id} listing={listing} isCompact={type === 'pair'} />
    ))}
  </View>
);

/** Any number of listings, of which only those in and near the view are mounted and count down. */
export function ListingRows({ listings, isCompact, ...options }: ListingRowsProps) {
  const perRow = isCompact ? 2 : 1;
  const [providers] = useState(() => providersOf(isCompact ? 'pair' : 'single', chunk(listings, perRow)));
  useLayoutEffect(
    () => void providers.dataProvider.SetData(chunk(listings, perRow)),
    [providers, listings, perRow],
  );
  return (
    <RecyclerListView
      contentContainerStyle={styles.content}
      {...options}
      {...providers}
      rowRenderer={renderRow}
      nonDeterministicTypes={Measured}
      itemBorder={null}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingBottom: 48 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', overflow: 'hidden' },
});
