/*
 * Works out a person's badges from a fixed table, without storing them. The account's share sets
 * how many there are, and the index of each decides its kind, its tier, its id and its age. The id
 * also contains the holder's id, so that a badge can be traced back to its holder without a
 * search.
 */
import { range } from 'es-toolkit';
import type { BadgeRecord } from '../../src/api/records/achievements';
import type { Account } from '../accounts/Account';
import { shareOf } from '../profiles/shareOf';
import { hashOf } from '../Random';

export interface Badge extends BadgeRecord {
  category: string;
  addedAt: string;
}

/** Each is given three times: for its first number, for twice that, and for three times. mara's figures allow for all. */
const kinds: [category: string, picture: string, label: string, first: number, deed: string][] = [
  ['Watching', 'streak', 'On a streak', 4, 'Watched a live game on # days in a row.'],
  ['Polls', 'picks', 'Called it', 2, 'Picked the winner on # days in a row.'],
  ['Community', 'founder', 'Founding fan', 5, 'Came on # days of the first season.'],
  ['Watching', 'owl', 'Night owl', 3, 'Stayed for the end of # games after midnight.'],
  ['Collecting', 'packs', 'Pack rat', 10, 'Opened # packs.'],
  ['Community', 'voice', 'Voice of the stands', 3, 'Wrote the top comment of # games.'],
  ['Watching', 'clutch', 'Clutch time', 5, 'Saw # games decided in the last minute.'],
  ['Polls', 'upset', 'Giant killer', 2, 'Backed # underdogs that won.'],
  ['Collecting', 'gem', 'Rare find', 2, 'Pulled # legendary cards.'],
  ['Community', 'heart', 'Good sport', 25, 'Upvoted fans of the other side # times.'],
];

/**
 * An index must stay below this, or the id would run into the next holder's. Three tiers of ten
 * kinds need the indexes 0 to 29.
 */
const idsPerHolder = 100;

/**
 * Undoes the id made below: 1213 / 100 rounds down to 12, and the index 13 falls away.
 */
export const holderIdOf = (badgeId: number) => String(Math.floor(badgeId / idsPerHolder));

/**
 * Oldest first: with a count of 5, index 0 was added 15 days ago and index 4 three days ago. A
 * higher tier is rarer, since the total is divided by the cube of the tier, by 8 for the second
 * and by 27 for the third. A count of 0 gives an empty list.
 */
export function badgesOf(account: Account): Badge[] {
  const count = shareOf(account, 3 * kinds.length);
  return range(count).map((index) => {
    // The table is gone through once for each tier. Index 13 is the night owl at tier 2, which
    // asks for 3 * 2 = 6 games.
    const [category, picture, label, first, deed] = kinds[index % kinds.length];
    const tier = Math.floor(index / kinds.length) + 1;
    const detail = String(first * tier);
    return {
      id: Number(account.user.id) * idsPerHolder + index,
      category,
      label,
      description: deed.replace('#', detail),
      avatar: `assets/badges/${picture}.webp`,
      detail,
      addedAt: new Date(Date.now() - (count - index) * 3 * 86_400_000).toISOString(),
      totalCount: Math.ceil((300 + (hashOf(label) % 4000)) / tier ** 3),
    };
  });
}
