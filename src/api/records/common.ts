import type { SportTypes } from '@/constants/SharedConstants';

export type Id = string | number;

/** An ISO 8601 time as the server writes it. */
export type Timestamp = string;

/** A sports day, "YYYY-MM-DD". */
export type Day = string;

export type Season = string | number;

/** A list's span of days of its owner's own choosing. */
export interface ViewFrameInfo {
  afterDate: Day;
  beforeDate: Day;
}

export type BySport<Value> = { readonly [Sport in SportTypes]?: Value };

/** A path below the media address. */
export type MediaSource = string;

/** What operations answer that only tell whether they went through. */
export interface SuccessAnswer {
  success: boolean;
}

/** What operations answer that may be refused for a reason worth showing. */
export interface RefusableAnswer extends SuccessAnswer {
  message?: string;
}

/** One choice of a menu that the server words. */
export interface MenuOptionRecord {
  value: string;
  label: string;
  description?: string;
}

/** An item's place in an order that the user has set. */
export interface PriorityRecord {
  id: Id;
  priority: number;
}

/** One choice of a selector. The server names its value `id` or `value`. */
export type OptionRecord = { label: string } & ({ id: Id; value?: Id } | { id?: Id; value: Id });

/** Data that is handed on unread: the feature that draws it says what it holds. */
export type OpaqueRecord = Record<string, unknown>;
