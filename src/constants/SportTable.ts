import type { SportTypes } from './SharedConstants';

/** What is known by sport. No entry is a case of its own, not the same as false, 0 or null. */
export type SportTable<Entry> = { readonly [Sport in SportTypes]?: Entry };

export type StringSet = { readonly [member: string]: true | undefined };

/** A set as a record of its members to true. */
export function setOf<const Member extends string | number>(
  ...members: Member[]
): { readonly [M in Member]: true } {
  return Object.freeze(Object.fromEntries(members.map((member) => [member, true]))) as {
    readonly [M in Member]: true;
  };
}
