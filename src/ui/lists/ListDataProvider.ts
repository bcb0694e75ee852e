import { action, computed, computedStruct, observableRef, runInAction } from 'mobx';
import type { Id } from '@/api/records/common';
import { isSameValue } from '@/core/tools/isSameValue';

/** What the defaults read of a row. A row that has no `id` needs a `keyExtractor`. */
interface RowFields {
  id: Id;
  type?: string;
  /** How many items the row holds: a row of two cards counts 2. */
  length?: number;
}

interface ListDataOptions<Row> {
  data?: readonly Row[];
  /** Whether a row that keeps its key must be drawn again. By default, if its `type` or `id` differs. */
  rowHasChanged?: (old: Row, next: Row) => boolean;
  keyExtractor?: (index: number) => Id;
}

const fieldsOf = (row: unknown) => row as RowFields;

const differsInTypeOrId = (old: unknown, next: unknown) =>
  fieldsOf(old).type !== fieldsOf(next).type || fieldsOf(old).id !== fieldsOf(next).id;

/** The rows of one recycled list. */
export class ListDataProvider<Row> {
  @observableRef private accessor _data: readonly Row[] = [];

  readonly rowHasChanged: (old: Row, next: Row) => boolean;
  readonly keyExtractor: (index: number) => Id;

  constructor({ data = [], rowHasChanged = differsInTypeOrId, keyExtractor }: ListDataOptions<Row> = {}) {
    runInAction(() => (this._data = data));
    this.rowHasChanged = rowHasChanged;
    this.keyExtractor = keyExtractor ?? ((index) => fieldsOf(this._data[index]).id);
  }

  /** A list that equals the one held is no change. */
  @action SetData(list: readonly Row[]) {
    if (!isSameValue(list, this._data)) this._data = list;
    return list;
  }

  getDataForIndex(index: number) {
    return this._data[index];
  }

  get Data() {
    return this._data;
  }

  @computed get Size() {
    return this._data.length;
  }

  @computed get ItemCount() {
    return this._data.reduce((count, row) => count + (fieldsOf(row).length ?? 0), 0);
  }

  @computed get FirstKey() {
    return this.Size > 0 ? this.keyExtractor(0) : null;
  }

  @computedStruct get Keys() {
    return this._data.map((_, index) => this.keyExtractor(index));
  }
}
