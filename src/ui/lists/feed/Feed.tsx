import { isPrimitive, mapValues, omit, pick } from 'es-toolkit';
import { actionBound, computed, observable, observableRef, untracked } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { ObservedComponent } from '@/core/screens/ObservedComponent';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { isSameValue } from '@/core/tools/isSameValue';
import { ListDataProvider } from '@/ui/lists/ListDataProvider';
import { ListLayoutProvider } from '@/ui/lists/ListLayoutProvider';
import type { ListHandle, ListRowsProps, RowInfo } from '@/ui/lists/listProps';
import { type ListOptions, RecyclerListView } from '@/ui/lists/RecyclerListView';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { FeedBufferButton } from './FeedBufferButton';
import type { FeedItem, FeedRowType } from './FeedItem';
import { type FeedExtras, type FeedRowOptions, feedRowHeight, feedRowSpecs } from './feedRowSpecs';
import { renderFeedRow } from './renderFeedRow';

type PassedToList = 'additionalData' | 'itemBorder' | 'alwaysAnimateChange';

export interface FeedProps
  extends ListOptions,
    FeedRowOptions,
    Pick<ListRowsProps<FeedItem, FeedRowType, FeedExtras>, PassedToList> {
  items?: readonly FeedItem[] | null;
  /** Shows a button with `feedBufferDisplay` while new rows are held back. */
  showFeedBuffer?: boolean;
  feedBufferDisplay?: string;
  /** For rows that change by the reader's own hand. */
  neverHolds?: boolean;
  /** For the rows that take extras. An equal record draws none of them again. */
  extra?: object;
  isVisible?: boolean;
}

const RowOptions = [
  'useCollapsedPlays',
  'replayPlayIds',
  'playsToFlash',
  'onPlayFlashComplete',
  'isInteractionDynamic',
  'onDeleteFeedPost',
  'customAlbumOptions',
  'navigation',
] as const satisfies (keyof FeedRowOptions)[];

const OwnProps = [
  'items',
  'showFeedBuffer',
  'feedBufferDisplay',
  'neverHolds',
  'isVisible',
  'style',
] as const;

const NonDeterministicTypes = mapValues(feedRowSpecs, (spec) => 'isMeasured' in spec);
const NonDeterministicAnimatedTypes = { Games: true };

/** Beside `value`, the plain fields count: an Empty row must not stay `isLoading`, nor a play `isExpanded`. */
function rowHasChanged(old: FeedItem, next: FeedItem) {
  const fields = Object.keys({ ...old, ...next }) as (keyof FeedItem)[];
  return fields.some(
    (field) => old[field] !== next[field] && (field === 'value' || isPrimitive(next[field])),
  );
}

/** A list of typed rows. While the reader is away from its top, it holds back whatever would change the first row. */
@ReactionEnabled
@observer
export class Feed extends ObservedComponent<FeedProps> {
  /** The latest rows, shown or held. */
  @observableRef private accessor items = this.props.items ?? [];
  @observableRef private accessor list: ListHandle | null = null;
  @observable private accessor listNonce = 1;

  private readonly dataProvider = new ListDataProvider({ data: this.items, rowHasChanged });
  private readonly layoutProvider = new ListLayoutProvider({
    getLayoutTypeForIndex: (index) => this.dataProvider.getDataForIndex(index).type,
    setLayoutForType: ({ dimension, index }) => {
      // Or the list would watch thousands of plays; one that changes is measured when it is drawn.
      dimension.height = untracked(() => feedRowHeight(this.dataProvider.Data[index], this.rowOptions));
    },
  });

  readonly Reactions = [
    { func: () => this.observedProps.items, action: this.handleItemsChange },
    { func: () => this.isBuffering, action: this.handleBufferingChange },
  ];

  @computed get isScrolledToTop() {
    return (this.scrollOffsetY ?? 0) < StyleConstants.ScrolledTopBuffer;
  }

  @computed get isBuffering() {
    return !this.isScrolledToTop && !this.observedProps.neverHolds;
  }

  @computed get hasNewItems() {
    return this.dataProvider.FirstKey !== this.items[0]?.id;
  }

  @computed({ equals: isSameValue }) private get extra(): FeedExtras {
    const { extra, isVisible = true } = this.observedProps;
    return { ...extra, isVisible };
  }

  @computed({ equals: isSameValue }) private get rowOptions(): FeedRowOptions {
    return pick(this.observedProps, RowOptions);
  }

  get visibleItemIndices() {
    return this.list?.visibleItemIndices ?? null;
  }

  get scrollOffsetY() {
    return this.list?.scrollOffsetY;
  }

  readonly scrollToTop = () => this.list?.scrollToTop();

  scrollToIndex(index: number, animated?: boolean) {
    this.list?.scrollToIndex(index, animated);
  }

  scrollToOffset(target: Parameters<ListHandle['scrollToOffset']>[0]) {
    this.list?.scrollToOffset(target);
  }

  @actionBound private handleItemsChange(newItems: FeedProps['items']) {
    const isFirstContent = this.items[0]?.id === 'empty' && newItems?.[0]?.id !== 'empty';
    const hadContent = this.items.length > 0 && this.items[0].id !== 'empty';
    this.items = newItems ?? [];
    if (isFirstContent) this.listNonce++;
    const isHeld = hadContent && this.isBuffering && this.hasNewItems;
    this.dataProvider.SetData(isHeld ? this.shownAndLaterItems() : this.items);
  }

  /** News that waits at the top does not keep the next page from the end. */
  private shownAndLaterItems() {
    const { Data, Keys } = this.dataProvider;
    const end = this.items.findIndex(({ id }) => id === Keys.at(-1));
    const shown = new Set(Keys);
    return end < 0 ? Data : [...Data, ...this.items.slice(end + 1).filter(({ id }) => !shown.has(id))];
  }

  @actionBound private handleBufferingChange(isBuffering: boolean) {
    if (!isBuffering) this.dataProvider.SetData(this.items);
  }

  @actionBound private handleListRef(list: ListHandle | null) {
    this.list = list;
  }

  private readonly renderRow = (_: FeedRowType, item: FeedItem, info: RowInfo<FeedExtras>) =>
    renderFeedRow(item, info, this.rowOptions);

  override render() {
    const { showFeedBuffer, feedBufferDisplay, onEndReached, style } = this.props;
    const { Data } = this.dataProvider;
    const isHolding = this.isBuffering && this.hasNewItems;
    // Pages that would be held as well are not asked for, or the list would load to its very end unseen.
    const isEndHeld = isHolding && Data.at(-1)?.id !== this.items.at(-1)?.id;
    return (
      <View style={[styles.feed, style]}>
        {showFeedBuffer && isHolding && (
          <FeedBufferButton display={feedBufferDisplay} onPress={this.scrollToTop} style={styles.button} />
        )}
        {Data.length > 0 && (
          <RecyclerListView
            key={`list_${this.listNonce}`}
            {...omit(this.props, [...OwnProps, ...RowOptions])}
            ref={this.handleListRef}
            dataProvider={this.dataProvider}
            layoutProvider={this.layoutProvider}
            rowRenderer={this.renderRow}
            nonDeterministicTypes={NonDeterministicTypes}
            nonDeterministicAnimatedTypes={NonDeterministicAnimatedTypes}
            extra={this.extra}
            onEndReached={isEndHeld ? null : onEndReached}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  feed: { flex: 1, overflow: 'hidden' },
  button: { top: 48 },
});
