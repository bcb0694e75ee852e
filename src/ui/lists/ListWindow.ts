import { clamp, range } from 'es-toolkit';
import {
  action,
  compareStructural,
  computed,
  computedStruct,
  createAtom,
  observable,
  observableRef,
} from 'mobx';
import type { Id } from '@/api/records/common';
import type { ListLayoutProvider } from './ListLayoutProvider';

interface ListWindowSource<Type extends string> {
  dataProvider: { Data: readonly unknown[]; keyExtractor(index: number): Id };
  layoutProvider: ListLayoutProvider<Type>;
  isHorizontal?: boolean;
}

/** The view onto the rows, along the list's axis. */
export interface Viewport {
  size: number;
  /** The content's padding before the first row. */
  inset: number;
  /** How far beyond both ends of the view rows are mounted. */
  renderAhead: number;
}

/** The rows from `first` up to but without `end`, and what they were chosen for. */
interface Mounted {
  first: number;
  end: number;
  layout: object;
  viewport: Viewport;
}

const isCovered = (old: Mounted, next: Mounted) =>
  next.first >= old.first &&
  next.end <= old.end &&
  next.layout === old.layout &&
  next.viewport === old.viewport;

/** Where the rows of a list lie along its axis, and which of them are in or near its view. */
export class ListWindow<Type extends string> {
  @observable accessor offset = 0;
  @observableRef accessor viewport: Viewport = { size: 0, inset: 0, renderAhead: 0 };

  /** By key, so that a row keeps its size when others come in before it. */
  private measuredSizes = new Map<Id, { type: Type; size: number }>();
  private readonly measuring = createAtom('ListWindow.measuring');
  private readonly source: ListWindowSource<Type>;

  constructor(source: ListWindowSource<Type>) {
    this.source = source;
  }

  /** `starts` has one entry more than there are rows: the end. Measuring corrects it in place. */
  @computed get layout() {
    const { dataProvider, layoutProvider, isHorizontal } = this.source;
    const count = dataProvider.Data.length;
    const side = isHorizontal ? 'width' : 'height';
    const types: Type[] = [];
    const starts = new Float64Array(count + 1);
    const known = this.measuredSizes;
    this.measuredSizes = new Map();
    for (let index = 0; index < count; index++) {
      const type = layoutProvider.getLayoutTypeForIndex(index);
      const dimension = { width: 0, height: 0 };
      const key = known.size > 0 ? dataProvider.keyExtractor(index) : undefined;
      const measured = key === undefined ? undefined : known.get(key);
      if (key !== undefined && measured?.type === type) {
        this.measuredSizes.set(key, measured);
        dimension[side] = measured.size;
      } else layoutProvider.setComputedLayout({ type, dimension, index });
      types.push(type);
      starts[index + 1] = starts[index] + (dimension[side] || 0);
    }
    return { types, starts };
  }

  get starts() {
    this.measuring.reportObserved();
    return this.layout.starts;
  }

  get contentSize() {
    const { starts } = this;
    return starts[starts.length - 1];
  }

  /** The rows to mount. One that has left stays until the next one comes, so that both take one drawing. */
  @computed({ equals: isCovered }) get mounted(): Mounted {
    const { layout, viewport } = this;
    return { ...this.rowsWithin(viewport.renderAhead), layout, viewport };
  }

  @computedStruct get visibleIndices() {
    const { first, end } = this.rowsWithin(0);
    return range(first, end);
  }

  /** How much of the rows lies beyond the view. */
  get remaining() {
    return this.viewport.inset + this.contentSize - this.offset - this.viewport.size;
  }

  startOf(index: number) {
    const { starts } = this;
    return starts[clamp(index, 0, Math.max(0, starts.length - 2))];
  }

  @action moveTo(offset: number) {
    this.offset = offset;
  }

  @action setViewport(viewport: Viewport) {
    if (!compareStructural(viewport, this.viewport)) this.viewport = viewport;
  }

  /** Takes the size that a row really has. Returns how far that has pushed the rows in view. */
  @action resize(index: number, size: number) {
    const { starts, types } = this.layout;
    const growth = size - (starts[index + 1] - starts[index]);
    const isAboveView = this.offset > 0 && starts[index + 1] <= this.offset - this.viewport.inset;
    this.measuredSizes.set(this.source.dataProvider.keyExtractor(index), { type: types[index], size });
    for (let later = index + 1; later < starts.length; later++) starts[later] += growth;
    this.measuring.reportChanged();
    return isAboveView ? growth : 0;
  }

  private rowsWithin(margin: number) {
    const { starts, contentSize } = this;
    const { size, inset } = this.viewport;
    // Pulled beyond an end, or left there by rows that went, the view is about to come back.
    const from = clamp(this.offset - inset, -inset, Math.max(0, contentSize - size));
    const count = starts.length - 1;
    const before = from - margin;
    return {
      first: before <= 0 ? 0 : countWhile(count, (index) => starts[index + 1] <= before),
      end: countWhile(count, (index) => starts[index] < from + size + margin),
    };
  }
}

/** By halving: the test must hold for some first indices and for none after them. */
function countWhile(count: number, holds: (index: number) => boolean) {
  let low = 0;
  let high = count;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (holds(middle)) low = middle + 1;
    else high = middle;
  }
  return low;
}
