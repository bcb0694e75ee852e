import type { EmptyStateProps } from '@/ui/feedback/EmptyState';
import type { FeedItem } from './FeedItem';

export const emptyRow = (fields?: EmptyStateProps): FeedItem<'Empty'> => ({
  type: 'Empty',
  id: 'empty',
  ...fields,
});

interface Grouping<Entry, Group, Header, Row> {
  groupOf(entry: Entry): Group | null | undefined;
  /** With the first entry of the run. */
  headerOf(group: Group, first: Entry): Header;
  rowOf(entry: Entry): Row;
}

/** The entries' rows, with a header before each run of one group. An entry without a group joins the run before it. */
export function withHeaders<Entry, Group, Header, Row>(
  entries: readonly Entry[],
  { groupOf, headerOf, rowOf }: Grouping<Entry, Group, Header, Row>,
) {
  const rows: (Header | Row)[] = [];
  let current: Group | undefined;
  for (const entry of entries) {
    const group = groupOf(entry) ?? current;
    if (group !== current) rows.push(headerOf(group as Group, entry));
    current = group;
    rows.push(rowOf(entry));
  }
  return rows;
}
