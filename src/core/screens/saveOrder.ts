import { inOrderOf } from '@/core/tools/inOrderOf';
import type { SavedValue } from './SavedValue';

interface OrderOptions<Item> {
  keyOf(item: Item): unknown;
  request(): Promise<object | boolean>;
  /** Asks for the list as the server has it. */
  load(): Promise<readonly Item[]>;
}

/** Puts a list into a new order, which shows at once. */
export function saveOrder<Item extends object, Row extends Item>(
  list: SavedValue<readonly Row[]>,
  ordered: readonly Row[],
  { keyOf, request, load }: OrderOptions<Item>,
) {
  return list.Save(inOrderOf(ordered, keyOf), request, async () =>
    list.Set(inOrderOf(await load(), keyOf)(list.Sent)),
  );
}
