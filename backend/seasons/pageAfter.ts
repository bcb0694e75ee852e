const pageSize = 25;

/** The next page of a list whose cursor is the number of rows already sent. */
export function pageAfter<Item>(items: readonly Item[], sent: string | undefined): Item[] {
  const start = Number(sent) || 0;
  return items.slice(start, start + pageSize);
}
