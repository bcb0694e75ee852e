/*
 * Turns events and figures into typed rows and draws them in one recycling list: the figures first
 * if there are any, then day names with their events.
 */
import { useMemo } from 'react';
import type { KarmaEventRecord, KarmaStats } from '@/api/records/achievements';
import { Timing } from '@/shared/plays/rows/Timing';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { useRowProviders } from '@/ui/lists/useRowProviders';
import { KarmaFeedItem } from './KarmaFeedItem';
import { KarmaFeedStats } from './KarmaFeedStats';
import { type HistoryRow, historyRows } from './karmaEvents';

interface KarmaHistoryProps extends ListOptions {
  events: readonly KarmaEventRecord[];
  stats?: KarmaStats | null;
}

/**
 * Heights by row type. Stats and Karma repeat the minimum heights in the styles of their
 * components.
 */
const Heights = { Stats: 226, Timing: 60, Karma: 36 };
/**
 * Timing is left out: its height of 60 is taken as fixed, while a Karma row may grow with a second
 * line of text.
 */
const Measured = { Stats: true, Karma: true };

function renderRow(_type: string, row: HistoryRow) {
  if (row.type === 'Stats') return <KarmaFeedStats stats={row.stats} />;
  return row.type === 'Karma' ? <KarmaFeedItem item={row.item} /> : <Timing label={row.label} />;
}

/** Events of karma day by day. Its holder loads the pages. */
export function KarmaHistory({ events, stats, ...options }: KarmaHistoryProps) {
  // historyRows makes new row objects on each call, so the memo keeps the old ones until events or
  // stats is another reference.
  const rows = useMemo(() => historyRows(events, stats), [events, stats]);
  const providers = useRowProviders(rows, Heights);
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
