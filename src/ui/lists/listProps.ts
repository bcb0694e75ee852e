import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import type { ListDataProvider } from './ListDataProvider';
import type { ListLayoutProvider } from './ListLayoutProvider';

/** What the holder of a list, and its rows, can ask of it. */
export interface ListHandle {
  /** Observable. */
  readonly scrollOffsetY: number;
  /** Observable: the rows in view, first to last. */
  readonly visibleItemIndices: readonly number[];
  scrollToTop(): void;
  scrollToIndex(index: number, animated?: boolean): void;
  scrollToOffset(target: { x?: number; y?: number; animate?: boolean }): void;
}

export interface RowInfo<Extra> {
  index: number;
  extra: Extra;
  additionalData?: object | null;
  list: ListHandle;
}

type TypeSet<Type extends string> = Partial<Record<Type, boolean>>;

/** How a list draws its rows. */
export interface ListRowsProps<Row, Type extends string, Extra> {
  /** Like `layoutProvider` and `isHorizontal`, the same for the list's whole life. */
  dataProvider: ListDataProvider<Row>;
  layoutProvider: ListLayoutProvider<Type>;
  isHorizontal?: boolean;
  /** Runs again for a row when it has changed, or its index, `extra`, `additionalData` or an observable read here. */
  rowRenderer: (type: Type, row: Row, info: RowInfo<Extra>) => ReactNode;
  /** Handed to every row, and compared by identity: a new record draws them all again. */
  extra?: Extra;
  additionalData?: object | null;
  /** Under each row of a vertical list. Null for none. */
  itemBorder?: ViewStyle | null;
  /** Rows of these types take the size of their content; the layout's is the first guess. */
  nonDeterministicTypes?: TypeSet<Type>;
  nonDeterministicAnimatedTypes?: TypeSet<Type>;
  alwaysAnimateChange?: boolean;
  /**
   * Rows of these types take over the views of those that have left, which is faster. Only for rows that hold no state
   * anywhere inside, not even a rolling number. All others start afresh with each key.
   */
  statelessTypes?: TypeSet<Type>;
}
