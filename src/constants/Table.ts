import type { SportTypes } from './SharedConstants';

/** What is known by some key. No entry is a case of its own, not the same as false, 0 or null. */
export type Table<Entry, Key extends string = string> = { readonly [K in Key]?: Entry };

export type SportTable<Entry> = Table<Entry, SportTypes>;

/** A set as a record of its members to true. */
export function setOf<const Member extends string | number>(
  ...members: Member[]
): { readonly [M in Member]: true } {
  return Object.freeze(Object.fromEntries(members.map((member) => [member, true]))) as {
    readonly [M in Member]: true;
  };
}
