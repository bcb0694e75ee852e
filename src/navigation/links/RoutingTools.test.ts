/*
 * Pins the link format from both sides: params are written to paths, and paths and addresses are
 * read back to records. One fixed game path guards the packed ids against change, and a table of
 * foreign or malformed links must all read as null. The Android link patterns of the app config
 * are checked against the same kinds of path.
 */
import {
  ActivityEntities,
  KarmaLeaderboardTypes,
  PlayerRatingContestTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { type LinkParams, RoutingTools } from './RoutingTools';
import { RoutingTypes } from './RoutingTypes';

const gamePath = '/63OHWiDSQa6';

test('ids are those of the server and the web site', () => {
  expect(
    RoutingTools.GetPath({ type: RoutingTypes.Game, params: { gameId: 812, sport: SportTypes.NBA } }),
  ).toBe(gamePath);
  expect(RoutingTools.ParsePath(gamePath)).toMatchObject({
    type: 'Game',
    sport: SportTypes.NBA,
    section: 0,
    id: 812,
  });
});

// The last column lists only the fields to compare. Packed numbers come back as numbers ('812' as
// 812), while a second piece comes back as text (97 as '97'). For the leaderboard, 5 is the packed
// id that reads as Season, and section 7 returns as typeValue.
test.each<[RoutingTypes, LinkParams, object]>([
  ['User', { userName: 'späti 55', userId: 'k3' }, { userName: 'späti 55', userId: 'k3' }],
  ['Page', { page: 'terms' }, { page: 'terms' }],
  [
    'Game',
    { id: '812', sport: SportTypes.NBA, section: 55, nestedId: 97 },
    { id: 812, section: 55, nestedId: '97' },
  ],
  [
    'PlayerRatingContest',
    { contestId: 3, contestType: PlayerRatingContestTypes.Sport },
    { section: 2, id: 3 },
  ],
  [
    'KarmaLeaderboard',
    { type: 5, section: 7 },
    { typeValue: 7, leaderboardType: KarmaLeaderboardTypes.Season },
  ],
])('a %s link reads as it was written', (type, params, expected) => {
  const path = RoutingTools.GetPath({ type, params });
  expect(RoutingTools.ParseUrl(`https://kivo.test${path}?ref=1#top`)).toMatchObject({ type, ...expected });
});

// The cases fail at different steps: '/%E0%A4%A' cannot be decoded, '%2F' turns into a slash
// inside a piece, '/u/a/b/c' has a piece too many, and the last one is a well-formed id whose
// fourth number is 0.
test.each([
  '',
  '/',
  'x',
  '/invite/7',
  '/%E0%A4%A',
  '/not an id',
  '/constructor',
  '/u/a/b/c',
  '/u/..%2F..%2Fuser',
  `${gamePath}/..%2F..%2Fuser`,
  `${gamePath}/%2e%2e`,
  `${gamePath}/1/2`,
  'https://kivo.test:99999999/%',
  `/${RoutingTools.RoutingHash.encode([10, 0, 0, 0])}`,
])('a link that is none of ours opens nothing: %s', (link) => {
  expect(RoutingTools.ParseUrl(link)).toBeNull();
});

test('Android hands the app its links, and no other page of the site', () => {
  jest.replaceProperty(process, 'env', { ...process.env, EXPO_PUBLIC_WEB_DOMAINS: 'kivo.test' });
  // Required here because a static import would evaluate the config before the domain is replaced.
  const [{ data }] = require('../../../app.config').android.intentFilters;
  const patterns = data.map((each: Record<string, string>) => new RegExp(`^${each.pathAdvancedPattern}$`));
  const isOurs = (path: string) => patterns.some((pattern: RegExp) => pattern.test(path));
  const others = ['/', '/p/terms', '/invite/7', '/community', '/policies/terms-of-use'];
  expect([gamePath, `${gamePath}/97`, '/u/mara', '/u/mara/k3', ...others].filter(isOurs)).toEqual([
    gamePath,
    `${gamePath}/97`,
    '/u/mara',
    '/u/mara/k3',
  ]);
});

test('a link about a sport that only a newer server knows still has one', () => {
  // 99 stands for a sport missing from the table; the kind and the id must survive it.
  const path = `/${RoutingTools.RoutingHash.encode([4, 99, 0, 812])}`;
  expect(RoutingTools.ParsePath(path)).toMatchObject({ type: 'Game', sport: SportTypes.General, id: 812 });
});

test('what a link cannot carry gives no path', () => {
  expect(RoutingTools.GetPath({ type: RoutingTypes.User, params: {} })).toBe('');
  // 'abc' becomes NaN, which cannot be packed.
  expect(RoutingTools.GetPath({ type: RoutingTypes.Player, params: { id: 'abc' } })).toBe('');
  // 'toString' is inherited by plain objects, so a simple lookup in the table would find
  // something.
  expect(() => RoutingTools.GetPath({ type: 'toString' as RoutingTypes, params: {} })).toThrow(
    'valid routing type',
  );
});

test('the place of a reply', () => {
  expect(RoutingTools.GetCommentReplyParamsFromPath(`${gamePath}/97`)).toEqual({
    entityId: 812,
    commentId: '97',
    groupId: 0,
    sport: SportTypes.NBA,
    entityType: ActivityEntities.Game,
  });
  expect(RoutingTools.GetCommentReplyParamsFromPath(gamePath)).toBeNull();
});
