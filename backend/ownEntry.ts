/** A table's entry by a name from outside, which may be one that every object inherits, such as "constructor". */
export function ownEntry<Entry>(
  table: Partial<Record<string, Entry>> | undefined,
  name: string,
): Entry | undefined {
  return table && Object.hasOwn(table, name) ? table[name] : undefined;
}
