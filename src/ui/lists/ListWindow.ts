import { clamp, range } from 'es-toolkit';
import {
  action,
  compareStructural,
  computed,
  computedStruct,
  createAtom,
  observable,
  observableRef,
  untracked,
} from 'mobx';
import type { Id } from '@/api/records/common';
import type { ListLayoutProvider } from './ListLayoutProvider';

interface ListWindowSource<Type extends string> {
  dataProvider: { Data: readonly unknown[]; keyExtractor(index: number): Id };
  layoutProvider: ListLayoutProvider<Type>;
  isHorizontal?: boolean;
}

/** The view onto the rows, along the list's axis. */
interface Viewport {
  size: number;
  /** The content's padding before the first row. */
  inset: number;
  /** Rows are mounted this far beyond both ends of the view. Null leaves it to the list. */
  renderAhead: number | null;
}

/** The rows from `first` up to but without `end`. */
interface Rows {
  first: number;
  end: number;
}

/** In views. Few rows come at once, and those behind go in the same drawing. */
const Margins = { Behind: 0.2, Ahead: 0.25 };
/** So much further ahead each drawing goes than it must: a low row brings the next one along. */
const Surplus = 0.1;
/** The first drawing does not wait for the places of more rows than this. */
const FirstRows = 32;

/** Where the rows of a list lie along its axis, and which of them are in or near its view. */
export class ListWindow<Type extends string> {
  @observable accessor offset = 0;
  @observableRef accessor viewport: Viewport = { size: 0, inset: 0, renderAhead: 0 };
  /** Not before the view has been measured or moved: until then only the first rows count. */
  @observable accessor isLaidOutInFull = false;

  /** By key, so that a row keeps its size when others come in before it. */
  private measuredSizes = new Map<Id, { type: Type; size: number }>();
  private isMovingBack = false;
  /** Rows after this place have moved since they were drawn. As long as it is not in view, nobody sees that. */
  private misplacedFrom = Infinity;
  private kept?: { rows: Rows; layout: object; viewport: Viewport; contentSize: number };
  private readonly measuring = createAtom('ListWindow.measuring');
  /** Most frames of a scroll need no other rows: whoever draws them hears only of those that do. */
  private readonly outgrowing = createAtom('ListWindow.outgrowing');
  private readonly source: ListWindowSource<Type>;

  constructor(source: ListWindowSource<Type>) {
    this.source = source;
  }

  /** `starts` has one entry more than there are rows: the end. Measuring corrects it in place. */
  @computed get layout() {
    const { dataProvider, layoutProvider, isHorizontal } = this.source;
    const total = dataProvider.Data.length;
    const count = total <= FirstRows || this.isLaidOutInFull ? total : FirstRows;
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
    return { types, starts, total };
  }

  get starts() {
    this.measuring.reportObserved();
    return this.layout.starts;
  }

  get contentSize() {
    const { starts } = this;
    const count = starts.length - 1;
    const { total } = this.layout;
    return count === total ? starts[count] : Math.round((starts[count] / count) * total);
  }

  /** The rows to mount. They stay the same for as long as they will do. */
  @computed get mounted(): Rows {
    this.outgrowing.reportObserved();
    const { layout, viewport, contentSize, kept } = this;
    const offset = untracked(() => this.offset);
    const isSameList = kept?.layout === layout && kept.viewport === viewport;
    if (isSameList && kept.contentSize === contentSize && covers(kept.rows, this.rowsAround(offset)))
      return kept.rows;
    const wanted = this.rowsAround(offset, Surplus);
    // After a leap, all are needed at once.
    const margin = (Margins.Ahead / 2) * viewport.size;
    const isFollowing = isSameList && covers(kept.rows, this.rowsWithin(offset, margin, margin));
    const rows = isFollowing ? this.nextRows(kept.rows, wanted) : wanted;
    this.misplacedFrom = Infinity;
    this.kept = { rows, layout, viewport, contentSize };
    return rows;
  }

  @computedStruct get visibleIndices() {
    const { first, end } = this.rowsWithin(this.offset, 0, 0);
    return range(first, end);
  }

  /** How much of the rows lies beyond the view. */
  get remaining() {
    return this.viewport.inset + this.contentSize - this.offset - this.viewport.size;
  }

  @action layOutInFull() {
    this.isLaidOutInFull = true;
  }

  startOf(index: number) {
    this.layOutInFull();
    const { starts } = this;
    return starts[clamp(index, 0, Math.max(0, starts.length - 2))];
  }

  @action moveTo(offset: number) {
    if (offset !== this.offset) this.isMovingBack = offset < this.offset;
    this.offset = offset;
    if (offset > 0 && !this.isLaidOutInFull) this.layOutInFull();
    if (this.kept && !covers(this.kept.rows, this.rowsAround(offset))) this.outgrowing.reportChanged();
    else if (this.misplacedFrom < this.viewEnd) {
      this.misplacedFrom = Infinity;
      this.measuring.reportChanged();
    }
  }

  @action setViewport(viewport: Viewport) {
    if (!compareStructural(viewport, this.viewport)) this.viewport = viewport;
  }

  sizeOf(index: number) {
    const { starts } = this.layout;
    return starts[index + 1] - starts[index];
  }

  /** Takes the size that a row really has. Returns whether the offset had to follow, to keep the same rows in view. */
  @action resize(index: number, size: number, { keepsView = true } = {}) {
    const { starts, types } = this.layout;
    const growth = size - this.sizeOf(index);
    const isAboveView =
      keepsView && this.offset > 0 && starts[index + 1] <= this.offset - this.viewport.inset;
    // Such a row moves nothing that can be seen: the rows after it wait for the next drawing.
    const isAhead = index + 1 < types.length && starts[index] >= this.viewEnd;
    this.measuredSizes.set(this.source.dataProvider.keyExtractor(index), { type: types[index], size });
    for (let later = index + 1; later < starts.length; later++) starts[later] += growth;
    if (isAhead) this.misplacedFrom = Math.min(this.misplacedFrom, starts[index]);
    else this.measuring.reportChanged();
    if (isAboveView) this.offset += growth;
    return isAboveView;
  }

  private get viewEnd() {
    return this.offset - this.viewport.inset + this.viewport.size;
  }

  /** A high row ends a drawing, so that no frame is long. */
  private nextRows({ first, end }: Rows, wanted: Rows): Rows {
    const isHigh = (index: number) => this.sizeOf(index) > Surplus * this.viewport.size;
    while (end < wanted.end) if (isHigh(end++)) break;
    while (first > wanted.first) if (isHigh(--first)) break;
    return { first: Math.max(first, wanted.first), end: Math.min(end, wanted.end) };
  }

  private rowsAround(offset: number, surplus = 0) {
    const { Behind, Ahead } = Margins;
    const { size, inset, renderAhead } = this.viewport;
    if (renderAhead !== null) return this.rowsWithin(offset, renderAhead, renderAhead);
    const [before, after] = [Behind * size, (Ahead + surplus) * size];
    if (this.isMovingBack) return this.rowsWithin(offset, after, before);
    // At the top, rows ahead take the place of those behind: a scroll then begins with all the views it needs.
    const unused = clamp(before - (offset - inset), 0, before);
    return this.rowsWithin(offset, before, after + unused);
  }

  private rowsWithin(offset: number, before: number, after: number): Rows {
    const { starts, contentSize } = this;
    const { size, inset } = this.viewport;
    // Pulled beyond an end, or left there by rows that went, the view is about to come back.
    const from = clamp(offset - inset, -inset, Math.max(0, contentSize - size));
    const count = starts.length - 1;
    return {
      first: from <= before ? 0 : countWhile(count, (index) => starts[index + 1] <= from - before),
      end: countWhile(count, (index) => starts[index] < from + size + after),
    };
  }
}

const covers = (outer: Rows, inner: Rows) => outer.first <= inner.first && outer.end >= inner.end;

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
