import { useLayoutEffect, useState } from 'react';
import type { KarmaEventRecord, KarmaStats } from '@/api/records/achievements';
import { Timing } from '@/shared/plays/rows/Timing';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { KarmaFeedItem } from './KarmaFeedItem';
import { KarmaFeedStats } from './KarmaFeedStats';
import { type HistoryRow, historyRows } from './karmaEvents';

interface KarmaHistoryProps extends ListOptions {
  events: readonly KarmaEventRecord[];
  stats?: KarmaStats | null;
}

const Heights = { Stats: 226, Timing: 60, Karma: 36 };
const Measured = { Stats: true, Karma: true };

function makeProviders(data: HistoryRow[]) {
  const dataProvider = new ListDataProvider({ data });
  const layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: (index) => dataProvider.getDataForIndex(index).type,
    setLayoutForType: ({ type, dimension }) => {
      dimension.height = Heights[type];
    },
  });
  return { dataProvider, layoutProvider };
}

function renderRow(_type: string, row: HistoryRow) {
  if (row.type === 'Stats') return <KarmaFeedStats stats={row.stats} />;
  return row.type === 'Karma' ? <KarmaFeedItem item={row.item} /> : <Timing label={row.label} />;
}

/** Events of karma day by day. Its holder loads the pages. */
export function KarmaHistory({ events, stats, ...options }: KarmaHistoryProps) {
  const [providers] = useState(() => makeProviders(historyRows(events, stats)));
  useLayoutEffect(
    () => void providers.dataProvider.SetData(historyRows(events, stats)),
    [providers, events, stats],
  );
  return (
    <RecyclerListView
      {...options}
      {...providers}
      rowRenderer={renderRow}
      nonDeterministicTypes={Measured}
      itemBorder={null}
      alwaysBounceVertical={false}
    />
  );
}
