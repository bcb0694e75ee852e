import { invariant } from '@/core/tools/invariant';

/**
 * What a floor needs from those above it, which it may not import: a component, a service, a table. The file that
 * needs it declares it, and the compiler then has `src/app/tables/appSlots.ts` fill it.
 *
 *     declare module '@/core/slots' {
 *       interface Slots {
 *         EmblemDisplay: ComponentType<{ emblemIds: string[] }>;
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging.
export interface Slots {}

let getSlots: (() => Slots) | undefined;

/** Takes a function, so that what fills the slots loads when the first is needed. */
export function fillSlots(get: () => Slots) {
  getSlots = get;
}

/** Ask while drawing or acting, never while a module loads: `const { EmblemDisplay } = slots()`. */
export function slots(): Slots {
  invariant(getSlots, 'The slots are not filled yet');
  return getSlots();
}
