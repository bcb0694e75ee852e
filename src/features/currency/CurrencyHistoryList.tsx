/*
 * Draws the rows that `CurrencyHistory` has prepared in one recycled list. Each row's type decides
 * both its height in `Heights` and its component in `renderRow`, so a new type needs an entry in
 * both.
 */
import { StyleSheet } from 'react-native';
import { Timing } from '@/shared/plays/rows/Timing';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { useRowProviders } from '@/ui/lists/useRowProviders';
import type { HistoryRow } from './CurrencyHistory';
import { VirtualCurrencyFeedItem } from './VirtualCurrencyFeedItem';
import { VirtualCurrencyInfo } from './VirtualCurrencyInfo';

/**
 * For the balance and the transactions, 200 and 36 are also the `minHeight` in their own styles.
 */
const Heights = { Info: 200, Empty: 320, Timing: 60, Transaction: 36 };
/**
 * These two can grow, as their texts may wrap over several lines.
 */
const MeasuredTypes = { Info: true, Transaction: true };

function renderRow(_type: string, row: HistoryRow) {
  // Switches on the row and not on the first argument, since only `row.type` narrows the union to
  // the fields of each case.
  switch (row.type) {
    case 'Info':
      return <VirtualCurrencyInfo info={row.info} />;
    case 'Empty':
      return <EmptyState displayPhrase="Your transactions will show here" />;
    case 'Timing':
      return <Timing label={row.label} />;
    case 'Transaction':
      return <VirtualCurrencyFeedItem item={row.item} />;
  }
}

/**
 * The caller's options are spread first, so what is set here wins over them.
 */
export function CurrencyHistoryList({ rows, ...options }: ListOptions & { rows: readonly HistoryRow[] }) {
  const providers = useRowProviders(rows, Heights);
  return (
    <RecyclerListView
      {...options}
      {...providers}
      rowRenderer={renderRow}
      nonDeterministicTypes={MeasuredTypes}
      itemBorder={null}
      alwaysBounceVertical={false}
      contentContainerStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 48 } });
