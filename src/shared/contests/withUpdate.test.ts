/*
 * Runs withUpdate on one fixed entry with partial updates, and checks both what changes and what
 * stays.
 */
import type { ContestEntryInfo, ContestUpdate } from '@/api/records/contests';
import { withUpdate } from './withUpdate';

/**
 * Both players share playerId 7 and differ in sport, so a value for NBA_7 must reach the first one
 * only.
 */
const entry: ContestEntryInfo = {
  info: {
    contest: { id: 1, sport: 'NBA', day: '2025-03-01' },
    nonce: 'a',
    commentCount: 3,
    rankDisplayInfos: [{ rankDisplay: '1st' }],
  },
  lineup: [
    { id: 1, playerId: 7, sport: 'NBA', value: 1 },
    { id: 2, playerId: 7, sport: 'NHL', value: 2 },
  ],
};

// The third column holds the fields of info that should differ. A count of 0 has to replace the 3,
// which a fallback with || would miss.
test.each<[string, ContestUpdate, object, (number | null)[]]>([
  ['values alone keep the rest', { valueMap: { NBA_7: 4 } }, {}, [4, null]],
  ['a count alone keeps the values', { commentCount: 0 }, { commentCount: 0 }, [1, 2]],
  ['a nonce of null ends the live updates', { nonce: null }, { nonce: null }, [1, 2]],
])('%s', (_, update, changed, values) => {
  const { info, lineup } = withUpdate(entry, update);
  expect(info).toEqual({ ...entry.info, ...changed });
  expect(lineup.map(({ value }) => value)).toEqual(values);
});
