/** For a right pick without a wager. */
export const plainKarma = 10;

/** What it costs to enter a pool. */
export const entryKarma = 100;

/** What a pool pays, by the number of misses. */
export const prizes = [500, 150];
