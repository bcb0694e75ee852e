import { observer } from 'mobx-react';
import { Component, createRef, type ErrorInfo, type ReactNode } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import type { Id } from '@/api/records/common';
import { ErrorService } from '@/core/ErrorService';
import { readAt } from '@/platform/input/readingOrder';
import { selfContained } from '@/platform/views/containment';
import { needsOnLayout, watchLayout } from '@/platform/views/watchLayout';
import { ListItemOverflowContext } from './ListItemOverflowContext';
import type { ListHandle, RowInfo } from './listProps';

export interface RowMeasure {
  index: number;
  rowKey: Id;
  size: number;
  /** So small a difference is not worth moving all later rows. */
  tolerance: number;
  isAnimated: boolean;
}

interface ListViewRendererProps<Row, Type, Extra> {
  rowKey: Id;
  /** Along the list's axis. */
  start: number;
  size: number;
  /** The row follows the one before it, wherever that ends, and is not measured yet. */
  isInFlow: boolean;
  index: number;
  layoutType: Type;
  data: Row;
  extra: Extra;
  additionalData?: object | null;
  list: ListHandle;
  childRenderer: (type: Type, row: Row, info: RowInfo<Extra>) => ReactNode;
  dataHasChanged: (old: Row, next: Row) => boolean;
  itemBorder: ViewStyle | null;
  isHorizontal?: boolean;
  /** The row is measured instead of sized by the layout. */
  forceNonDeterministicRendering?: boolean;
  shouldAnimateChange?: boolean;
  onMeasured: (measure: RowMeasure) => void;
}

interface ListViewRendererState {
  rowKey?: Id;
  errored: boolean;
  isElevated: boolean;
}

const HeightTolerance = 3;
const DraggableZIndex = 10000;

/** A class, since ten functions that observe cost a list a fiftieth of the time to its first rows. */
@observer
class RowContent extends Component<{ draw: () => ReactNode }> {
  override render() {
    return this.props.draw();
  }
}

/** The container of one mounted row: places, measures and fences it. */
export class ListViewRenderer<Row, Type, Extra> extends Component<
  ListViewRendererProps<Row, Type, Extra>,
  ListViewRendererState
> {
  override state: ListViewRendererState = { errored: false, isElevated: false };

  private readonly view = createRef<ViewInstance>();
  private readonly ContextValue = {
    onElevate: () => this.setState({ isElevated: true }),
    onConstrain: () => this.setState({ isElevated: false }),
  };
  /** Kept while the row only moves, so that React passes it by. */
  private drawn?: { props: ListViewRendererProps<Row, Type, Extra>; content: ReactNode };
  /** A new row changes the index of all after it, and few of them ask for it. */
  private hasAskedForIndex = false;
  private stopWatching?: () => void;

  static getDerivedStateFromProps({ rowKey }: { rowKey: Id }, state: ListViewRendererState) {
    return rowKey === state.rowKey ? null : { rowKey, errored: false, isElevated: false };
  }

  static getDerivedStateFromError() {
    return { errored: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    ErrorService.CaptureException(error, { componentStack });
  }

  override shouldComponentUpdate(
    next: ListViewRendererProps<Row, Type, Extra>,
    nextState: ListViewRendererState,
  ) {
    const { props, state } = this;
    return (
      next.start !== props.start ||
      next.isInFlow !== props.isInFlow ||
      (next.size !== props.size && !next.forceNonDeterministicRendering) ||
      next.itemBorder !== props.itemBorder ||
      nextState !== state ||
      this.isOutdated(next)
    );
  }

  /** The layout event would come a frame late, and for each new row by itself. */
  override componentDidMount() {
    this.measureNow();
  }

  override componentDidUpdate({ rowKey, isInFlow }: ListViewRendererProps<Row, Type, Extra>) {
    // To the point, since the rows after it have been seen in their places.
    if (isInFlow) this.measureNow(0);
    // No layout event comes if the new row is as large as the one before.
    else if (rowKey !== this.props.rowKey) this.measureNow();
  }

  override componentWillUnmount() {
    this.stopWatching?.();
  }

  private isOutdated(next: ListViewRendererProps<Row, Type, Extra>) {
    const old = this.drawn?.props;
    return (
      !old ||
      next.rowKey !== old.rowKey ||
      (next.index !== old.index && this.hasAskedForIndex) ||
      next.layoutType !== old.layoutType ||
      next.extra !== old.extra ||
      next.additionalData !== old.additionalData ||
      (next.data !== old.data && next.dataHasChanged(old.data, next.data))
    );
  }

  private measureNow(tolerance?: number) {
    if (!this.props.forceNonDeterministicRendering || this.props.isInFlow) return;
    const view = this.view.current;
    if (!view) return;
    this.stopWatching ??= watchLayout(view, this.handleLayout);
    const size = this.props.isHorizontal ? view.offsetWidth : view.offsetHeight;
    if (size) this.report(size, { tolerance });
  }

  private readonly handleLayoutEvent = (event: LayoutChangeEvent) =>
    this.handleLayout(event.nativeEvent.layout);

  private readonly handleLayout = (layout: LayoutRectangle) => {
    const { start, isInFlow, isHorizontal, shouldAnimateChange } = this.props;
    const isHidden = layout.width === 0 && layout.height === 0;
    const isInPlace = Math.abs(start - (isHorizontal ? layout.x : layout.y)) < 1;
    if (isInFlow || isHidden || !isInPlace) return;
    this.report(isHorizontal ? layout.width : layout.height, { isAnimated: shouldAnimateChange });
  };

  private report(measured: number, { isAnimated = false, tolerance = HeightTolerance }) {
    const { index, rowKey, isHorizontal, onMeasured } = this.props;
    if (this.state.errored) return;
    onMeasured({
      index,
      rowKey,
      size: Math.round(measured),
      tolerance: isHorizontal ? 0 : tolerance,
      isAnimated,
    });
  }

  private rowInfo(): RowInfo<Extra> {
    const { extra, additionalData, list } = this.props;
    const askForIndex = () => {
      this.hasAskedForIndex = true;
      return this.props.index;
    };
    return {
      extra,
      additionalData,
      list,
      get index() {
        return askForIndex();
      },
    };
  }

  private content() {
    const { props } = this;
    if (this.isOutdated(props)) {
      const draw = () => this.props.childRenderer(props.layoutType, props.data, this.rowInfo());
      const content = (
        <ListItemOverflowContext value={this.ContextValue}>
          <RowContent draw={draw} />
        </ListItemOverflowContext>
      );
      this.drawn = { props, content };
    }
    return this.state.errored ? null : this.drawn?.content;
  }

  override render() {
    const { start, size, isInFlow, index, extra, itemBorder, isHorizontal, forceNonDeterministicRendering } =
      this.props;
    const { errored, isElevated } = this.state;
    const isMeasured = forceNonDeterministicRendering && !errored;
    // A dragged row moves over those below it.
    const isDraggable = Boolean((extra as { onDragStart?: unknown } | undefined)?.onDragStart);
    // The first frame is painted sooner without.
    const clipped = isInFlow ? null : styles.clipped;
    return (
      <View
        ref={this.view}
        onLayout={needsOnLayout && forceNonDeterministicRendering ? this.handleLayoutEvent : undefined}
        style={[
          // What differs from row to row comes first: browsers look the rest up faster then.
          !isInFlow && [isHorizontal ? { left: start } : { top: start }, readAt(start)],
          !isMeasured && (isHorizontal ? { width: size } : { height: size }),
          isHorizontal ? styles.column : styles.row,
          itemBorder && styles.bordered,
          itemBorder,
          isDraggable ? { zIndex: DraggableZIndex - index } : isElevated ? styles.elevated : clipped,
          !isInFlow && styles.placed,
        ]}
      >
        {this.content()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { left: 0, width: '100%', justifyContent: 'center' },
  column: { top: 0, height: '100%', justifyContent: 'center' },
  placed: { position: 'absolute' },
  bordered: { borderBottomWidth: 1 },
  clipped: { overflow: 'hidden', ...selfContained },
  elevated: { zIndex: 20000 },
});
