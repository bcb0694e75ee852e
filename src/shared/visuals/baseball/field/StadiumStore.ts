/*
 * Keeps stadium drawings in one map that is observable and is stored on the device for ninety
 * days, so that a view can read a drawing again without fetching it.
 */
import { action, observableRef } from 'mobx';
import { StorageEnabled } from '@/core/stores/StorageEnabled';

const NinetyDaysMs = 7_776_000_000;

/** The drawings of ballparks, as SVG text, by the keys that the server hands out. */
class StadiumStoreClass {
  @observableRef accessor stadiumKeys: Record<string, string> = {};

  Get(key: string | null | undefined): string | null {
    // `hasOwn` keeps a key such as "constructor" from finding something inherited.
    return key && Object.hasOwn(this.stadiumKeys, key) ? this.stadiumKeys[key] : null;
  }

  @action Set(key: string, svgData: string) {
    // Observers see a new reference, not a change within the map, so the map is replaced.
    this.stadiumKeys = { ...this.stadiumKeys, [key]: svgData };
  }
}

export const StadiumStore = new (StorageEnabled<StadiumStoreClass>([
  {
    key: 'stadiumKeys',
    defaultValue: {},
    clearAfterMs: NinetyDaysMs,
    isCopy: true,
    // For a key in both, the value set in this session wins over the stored one.
    joinValues: (assigned, stored) => ({ ...stored, ...assigned }),
  },
])(StadiumStoreClass))();
