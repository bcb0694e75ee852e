/*
 * Turns a feed item into an element: it looks up the type's spec, picks a component and gives it
 * the item's fields along with what the spec adds. Components come from `ownRows` first and
 * otherwise from the `FeedRows` slot, which must be filled by the time such a row is drawn.
 */
import { type ComponentType, createElement } from 'react';
import { slots } from '@/core/slots';
import { invariant } from '@/core/tools/invariant';
import { EmptyState } from '@/ui/feedback/EmptyState';
import type { RowInfo } from '@/ui/lists/listProps';
import { BarChartItem } from './BarChartItem';
import { EphemeralInfo } from './EphemeralInfo';
import type { FeedItem, FeedRowType } from './FeedItem';
import {
  type FeedExtras,
  type FeedRowComponents,
  type FeedRowOptions,
  isCollapsedPlay,
  specOf,
} from './feedRowSpecs';
import { GeneralListItem } from './GeneralListItem';
import { TextButtonItem } from './TextButtonItem';

type OwnType = 'BarChartItem' | 'Empty' | 'EphemeralInfo' | 'GeneralListItem' | 'Spacing' | 'TextButtonItem';

/** The rows that know no feature load with the feed. */
const ownRows: FeedRowComponents<OwnType> = {
  BarChartItem,
  Empty: EmptyState,
  EphemeralInfo,
  GeneralListItem,
  // The gap is made by the row's height in the layout, so there is nothing to draw.
  Spacing: () => null,
  TextButtonItem,
};

declare module '@/core/slots' {
  interface Slots {
    FeedRows: FeedRowComponents<Exclude<FeedRowType, OwnType>> & {
      /**
       * Not a type of its own but a second way to draw a `Play`.
       */
      PlayCollapsed: ComponentType<FeedItem<'Play'>>;
    };
  }
}

export function renderFeedRow(item: FeedItem, info: RowInfo<FeedExtras>, options: FeedRowOptions) {
  const spec = specOf(item);
  invariant(spec, `Unsupported type: ${item.type}`);
  const { FeedRows } = slots();
  // Returns before `adds` is called, so a collapsed play gets its item's fields alone, without the
  // replay and flash props.
  if (isCollapsedPlay(item, options)) return createElement(FeedRows.PlayCollapsed, item as FeedItem<'Play'>);
  const Row = ownRows[item.type as OwnType] ?? FeedRows[item.type as keyof typeof FeedRows];
  // Spread, the info would be asked for its index, and the row drawn again whenever that changes.
  const added = spec.adds?.(Object.assign(info, { options }), item);
  return createElement(Row as ComponentType<object>, { ...item, ...added });
}
