import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { AnimationTools } from '@/ui/AnimationTools';
import { Settling } from '@/ui/feedback/Settling';
import { ListRows } from './ListRows';
import { ListScrollComponent, type ListScrollProps } from './ListScrollComponent';
import type { RowMeasure } from './ListViewRenderer';
import { ListWindow } from './ListWindow';
import type { ListHandle, ListRowsProps } from './listProps';

/** What a list takes whatever its rows are. */
export interface ListOptions
  extends Omit<ListScrollProps, 'children' | 'contentHeight' | 'contentWidth' | 'onSizeChanged'> {
  /** How far beyond the view rows are mounted. By default half a view in all, most of it ahead. */
  renderAheadOffset?: number;
  initialRenderIndex?: number;
  /**
   * Called once when the end is less than a view away, also if the rows never filled the view. And again after
   * leaving the end, with more rows, or after it was null for a while.
   */
  onEndReached?: (() => unknown) | null;
  /** Shows the loading footer. */
  isLoading?: boolean;
  /** Its changes move the rows: for a moment after one, no finger or mouse presses them. */
  settlesAfter?: unknown;
}

export type RecyclerListViewProps<Row, Type extends string, Extra> = ListRowsProps<Row, Type, Extra> &
  ListOptions;

/** For a window that has no size yet. */
const UsualViewSize = 800;
/** An animated scroll is over by then. */
const GlideMs = 500;

/** A list of any length that mounts only the rows in and near its view. A grid is a list of its lines. */
@observer
export class RecyclerListView<Row, Type extends string = string, Extra = undefined>
  extends Component<RecyclerListViewProps<Row, Type, Extra>>
  implements ListHandle
{
  // Fields, since `props` may not be read inside the computed values of others.
  private readonly isHorizontal = this.props.isHorizontal;
  private readonly dataProvider = this.props.dataProvider;
  private readonly window = new ListWindow(this.props);
  private readonly scroll = createRef<ListScrollComponent>();
  private readonly initialOffset: number;
  private viewSize = 0;
  /** Rows above the view have changed their size: the view follows once they are drawn. */
  private hasShifted = false;
  private glidesUntil = 0;
  private endReachedAtSize?: number;

  constructor(props: RecyclerListViewProps<Row, Type, Extra>) {
    super(props);
    const { initialRenderIndex, initialOffset = 0 } = props;
    this.initialOffset = initialRenderIndex ? this.window.startOf(initialRenderIndex) : initialOffset;
    this.window.moveTo(this.initialOffset);
    this.updateViewport();
  }

  override componentDidUpdate() {
    this.updateViewport();
    if (!this.props.onEndReached) this.endReachedAtSize = undefined;
    this.checkEndSoon();
  }

  get scrollOffsetY() {
    return this.isHorizontal ? 0 : this.window.offset;
  }

  get visibleItemIndices() {
    return this.window.visibleIndices;
  }

  scrollToTop() {
    this.scrollToOffset({ animate: true });
  }

  /** The row then stands where the first one stands at the start. */
  scrollToIndex(index: number, animated = false) {
    this.scrollToOffset({ [this.isHorizontal ? 'x' : 'y']: this.window.startOf(index), animate: animated });
  }

  scrollToOffset({ x = 0, y = 0, animate = false }) {
    this.glidesUntil = animate ? Date.now() + GlideMs : 0;
    this.scroll.current?.scrollTo(x, y, animate);
  }

  private updateViewport() {
    const { isHorizontal, renderAheadOffset, contentContainerStyle } = this.props;
    const padding = StyleSheet.flatten(contentContainerStyle) ?? {};
    const inset = isHorizontal
      ? (padding.paddingLeft ?? padding.paddingHorizontal)
      : (padding.paddingTop ?? padding.paddingVertical);
    this.window.setViewport({
      // Until the view is measured, the window stands in for it: the first rows need not wait a frame.
      size: this.viewSize || (isHorizontal ? WindowStore.Width : WindowStore.Height) || UsualViewSize,
      inset: Number(inset ?? padding.padding) || 0,
      renderAhead: renderAheadOffset ?? (this.viewSize ? null : 0),
    });
  }

  /** Not at once: the holder may be about to hand over a page that came with the last props. */
  private checkEndSoon() {
    if (this.props.onEndReached) queueMicrotask(() => this.scroll.current && this.checkEnd());
  }

  private checkEnd() {
    const { onEndReached } = this.props;
    if (!onEndReached) return;
    const size = this.dataProvider.Data.length;
    const isAtEnd = size > 0 && this.window.remaining < this.window.viewport.size;
    const isNew = this.endReachedAtSize !== size;
    this.endReachedAtSize = isAtEnd ? size : undefined;
    if (isAtEnd && isNew) onEndReached();
  }

  private readonly handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset } = event.nativeEvent;
    if (!this.hasShifted) this.window.moveTo(this.isHorizontal ? contentOffset.x : contentOffset.y);
    this.props.onScroll?.(event);
    this.checkEnd();
  };

  private readonly handleLayout = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    // A hidden list measures 0, and keeps its rows.
    this.viewSize = (this.isHorizontal ? width : height) || this.viewSize;
    this.window.layOutInFull();
    this.updateViewport();
    this.checkEnd();
    this.props.onLayout?.(event);
  };

  private readonly handleRowSize = ({ index, rowKey, size, tolerance, isAnimated }: RowMeasure) => {
    if (index >= this.dataProvider.Size || this.dataProvider.keyExtractor(index) !== rowKey) return;
    if (Math.abs(size - this.window.sizeOf(index)) <= tolerance) return;
    if (isAnimated) AnimationTools.LayoutDefault();
    // Setting the offset would stop a scroll on its way.
    const keepsView = Date.now() > this.glidesUntil;
    if (this.window.resize(index, size, { keepsView })) this.hasShifted = true;
  };

  private readonly handleDrawn = () => {
    this.checkEndSoon();
    if (!this.hasShifted) return;
    this.hasShifted = false;
    this.scrollToOffset({ [this.isHorizontal ? 'x' : 'y']: this.window.offset });
  };

  override render() {
    const {
      dataProvider,
      layoutProvider,
      rowRenderer,
      extra,
      additionalData,
      itemBorder,
      nonDeterministicTypes,
      nonDeterministicAnimatedTypes,
      alwaysAnimateChange,
      statelessTypes,
      renderAheadOffset: _renderAhead,
      initialRenderIndex: _initialIndex,
      onEndReached: _onEndReached,
      isLoading,
      settlesAfter,
      ...scrollProps
    } = this.props;
    return (
      <ListScrollComponent
        footerParams={this.isHorizontal ? undefined : { isLoading }}
        {...scrollProps}
        ref={this.scroll}
        initialOffset={this.initialOffset}
        contentHeight={null}
        contentWidth={null}
        onScroll={this.handleScroll}
        onLayout={this.handleLayout}
      >
        <ListRows
          dataProvider={dataProvider}
          layoutProvider={layoutProvider}
          rowRenderer={rowRenderer}
          extra={extra}
          additionalData={additionalData}
          itemBorder={itemBorder}
          statelessTypes={statelessTypes}
          nonDeterministicTypes={nonDeterministicTypes}
          nonDeterministicAnimatedTypes={nonDeterministicAnimatedTypes}
          alwaysAnimateChange={alwaysAnimateChange}
          isHorizontal={this.isHorizontal}
          window={this.window}
          list={this}
          onMeasured={this.handleRowSize}
          onDrawn={this.handleDrawn}
        />
        {settlesAfter !== undefined && <Settling after={settlesAfter} />}
      </ListScrollComponent>
    );
  }
}
