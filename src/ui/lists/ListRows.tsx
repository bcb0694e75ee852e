/*
 * Draws the rows between the window's first and end index, each in a ListViewRenderer that gets
 * its place and size from the window's starts. Rows with state keep a view under their own key,
 * while stateless ones take seats from a pool. Sizes that rows measure go out through onMeasured,
 * and onDrawn follows each mount and update.
 */
import { observer } from 'mobx-react';
import { Component, type ContextType } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { readInOrder } from '@/platform/input/readingOrder';
import { stacked } from '@/platform/views/containment';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ListViewRenderer, type RowMeasure } from './ListViewRenderer';
import type { ListWindow } from './ListWindow';
import type { ListHandle, ListRowsProps } from './listProps';
import { type PooledRow, RowPool } from './RowPool';

interface OwnProps<Type extends string> {
  window: ListWindow<Type>;
  list: ListHandle;
  onMeasured: (measure: RowMeasure) => void;
  onDrawn: () => void;
}

/** The mounted rows of a list. Scrolling draws this again, and nothing around it. */
@observer
export class ListRows<Row, Type extends string, Extra> extends Component<
  ListRowsProps<Row, Type, Extra> & OwnProps<Type>
> {
  /**
   * A getter for the reason given in ListScrollComponent: Babel miscompiles static fields of a
   * decorated class.
   */
  static override get contextType() {
    return ThemeContext;
  }

  private readonly pool = new RowPool();

  /**
   * React mounts children first, so rows that measure themselves on mount have reported before
   * this runs.
   */
  override componentDidMount() {
    this.props.onDrawn();
  }

  override componentDidUpdate() {
    this.props.onDrawn();
  }

  override render() {
    const { props } = this;
    const { window, dataProvider, isHorizontal, statelessTypes, itemBorder } = props;
    const { gray0Border } = this.context as ContextType<typeof ThemeContext>;
    const { starts, contentSize, mounted, layout } = window;
    // The first rows simply follow each other, so that they are painted without being measured and placed again.
    const isInFlow = !window.isLaidOutInFull;
    // An itemBorder of null means no border, while undefined falls back to the theme's.
    const border = isHorizontal || itemBorder === null ? null : (itemBorder ?? gray0Border);
    // A size is the gap to the next start, so `starts` needs one entry more than there are rows:
    // with 0, 80, 200, row 1 is 120 long.
    const renderRow = (viewKey: string, { key, index }: PooledRow) => {
      const type = layout.types[index];
      return (
        <ListViewRenderer
          key={viewKey}
          rowKey={key}
          start={starts[index]}
          size={starts[index + 1] - starts[index]}
          isInFlow={isInFlow}
          index={index}
          layoutType={type}
          data={dataProvider.getDataForIndex(index)}
          extra={props.extra as Extra}
          additionalData={props.additionalData}
          list={props.list}
          childRenderer={props.rowRenderer}
          dataHasChanged={dataProvider.rowHasChanged}
          itemBorder={type === FeedItemTypes.Empty ? null : border}
          isHorizontal={isHorizontal}
          forceNonDeterministicRendering={props.nonDeterministicTypes?.[type]}
          shouldAnimateChange={props.alwaysAnimateChange || props.nonDeterministicAnimatedTypes?.[type]}
          onMeasured={props.onMeasured}
        />
      );
    };

    const rows = new Map<string, PooledRow>();
    // Their views pass from row to row, so state kept inside one would turn up in another.
    const stateless: PooledRow[] = [];
    for (let index = mounted.first; index < mounted.end; index++) {
      const row = { key: dataProvider.keyExtractor(index), type: layout.types[index], index };
      // With the type in the key, a row that changes type is mounted anew. A second "post 7" at
      // index 12 becomes "post 7 12"; otherwise it would replace the first in the map.
      const viewKey = `${row.type} ${row.key}`;
      if (statelessTypes?.[row.type]) stateless.push(row);
      // The server may send an id twice.
      else rows.set(rows.has(viewKey) ? `${viewKey} ${index}` : viewKey, row);
    }
    // The type is compared first: past the end it is undefined, and the default keyExtractor would
    // throw there.
    const isInList = ({ key, type, index }: PooledRow) =>
      layout.types[index] === type && dataProvider.keyExtractor(index) === key;
    for (const [seat, row] of this.pool.seat(stateless, isInList)) rows.set(String(seat), row);
    const views = [...rows];
    // In flow, the order of the views decides where they stand, and the pooled rows were added
    // last.
    if (isInFlow) views.sort(([, a], [, b]) => a.index - b.index);

    return (
      <View
        style={[
          !isInFlow && readInOrder,
          isHorizontal
            ? [styles.horizontal, { width: contentSize }]
            : [isInFlow && stacked, { height: contentSize }],
        ]}
      >
        {views.map(([viewKey, row]) => renderRow(viewKey, row))}
      </View>
    );
  }
}

const styles = StyleSheet.create({ horizontal: { height: '100%', flexDirection: 'row' } });
