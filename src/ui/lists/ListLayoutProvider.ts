import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';

interface Dimension {
  width: number;
  height: number;
}

interface RowLayout<Type> {
  type: Type;
  /** To be filled in: `height` in a vertical list, `width` in a horizontal one. The other side is the list's. */
  dimension: Dimension;
  index: number;
}

interface ListLayoutOptions<Type> {
  getLayoutTypeForIndex(index: number): Type;
  /** May read observables, such as the window's width: the rows are laid out again when they change. */
  setLayoutForType(layout: RowLayout<Type>): unknown;
}

/** Tells a recycled list the type and the size of each row before it is drawn. */
export class ListLayoutProvider<Type extends string = string> {
  private readonly options: ListLayoutOptions<Type>;

  constructor(options: ListLayoutOptions<Type>) {
    AssertionTools.Function(options.getLayoutTypeForIndex, 'getLayoutTypeForIndex');
    AssertionTools.Function(options.setLayoutForType, 'setLayoutForType');
    this.options = options;
  }

  getLayoutTypeForIndex(index: number) {
    const type = this.options.getLayoutTypeForIndex(index);
    invariant(type, 'every item should have a type');
    return type;
  }

  setComputedLayout(layout: RowLayout<Type>) {
    return this.options.setLayoutForType(layout);
  }
}
