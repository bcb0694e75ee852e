/*
 * Runs the actions of `ShareService` with the drawer and the server's count mocked, and looks at
 * what the drawer is given. Most actions are covered by the `links` table: one test calls each of
 * them, parses the resulting url with `RoutingTools` and compares it with the row. The remaining
 * tests cover when a share is counted and the cases in which no drawer opens.
 */
import { Api } from '@/api/Api';
import { ActivityEntities, PlayerRatingContestTypes, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ShareService } from './ShareService';

const open = jest.spyOn(ModalStore, 'Open');
const record = jest.spyOn(Api.User, 'Share');

beforeEach(() => {
  // The drawer closes at once unless a test says otherwise, so an awaited action runs to its end.
  open.mockReset().mockResolvedValue({ confirmed: false });
  record.mockReset();
});

const sport = SportTypes.NHL;
/**
 * The id is 7 throughout the table, whatever the argument is called, so one expectation fits all
 * rows.
 */
const item = { id: 7, sport };
const screenshotInfo = { base64: 'AAAA', filename: 'picture.png' };
const contestType = PlayerRatingContestTypes.Day;

type Service = typeof ShareService;
/**
 * The arguments are typed from the action itself, so a renamed argument shows up when the types
 * are checked. `link` lists only what differs from the defaults in the test below.
 */
type Row<Name extends keyof Service> = [
  args: Parameters<Service[Name]>[0],
  type: RoutingTypes,
  link?: object,
];

/** What each action's link has to say when it is read again, beside the id. */
const links: { [Name in Exclude<keyof Service, 'Share' | 'SharePack'>]: Row<Name> } = {
  ShareGame: [{ game: item }, 'Game', { sport }],
  ShareMomentum: [{ game: item }, 'Game', { sport, nestedId: 'momentum' }],
  ShareGameLineup: [{ game: item }, 'Game', { sport, nestedId: 'gamelineup' }],
  ShareBaseballScorebook: [{ game: item }, 'Game', { sport, nestedId: 'scorebook' }],
  SharePositionGraph: [{ game: item }, 'Game', { sport, nestedId: 'positiongraph' }],
  SharePlay: [{ play: item }, 'Play', { sport }],
  SharePost: [{ post: item }, 'Post', { sport }],
  ShareNews: [{ news: item }, 'News', { sport }],
  SharePlayerBoxScore: [{ playerBoxScore: item }, 'PlayerBoxScore', { sport }],
  ShareTeamBoxScore: [{ teamBoxScore: item }, 'TeamBoxScore', { sport }],
  SharePlayer: [{ playerId: 7, sport, season: 2024 }, 'Player', { sport, nestedId: '2024' }],
  ShareTeam: [{ teamId: 7, sport, season: '' }, 'Team', { sport }],
  SharePlayerStretchScreen: [{ playerId: 7, sport, season: 2024 }, 'Stretch', { sport }],
  ShareTeamStretchScreen: [{ teamId: 7, sport, season: 2024 }, 'TeamStretch', { sport }],
  ShareComment: [
    { comment: { id: 55 }, type: RoutingTypes.Play, entityId: 7, sport, groupId: 4 },
    'Play',
    { sport, section: 4, nestedId: '55' },
  ],
  SharePlayerRatingContest: [
    { contestId: 7, contestType, userId: 'u1' },
    'PlayerRatingContest',
    { section: 3, contestType, nestedId: 'u1' },
  ],
  ShareStatTrackerGroup: [{ statTrackerGroupId: 7 }, 'StatTrackerGroup'],
  ShareCard: [{ cardId: 7 }, 'Card'],
  ShareUserPass: [{ userPassId: 7 }, 'UserPass'],
  ShareBadge: [{ badgeId: 7 }, 'Badge'],
  ShareAlbum: [{ albumId: 7 }, 'Album'],
  ShareCardAlbum: [{ cardAlbumId: 7 }, 'CardAlbum'],
  ShareCardMarketplaceListing: [{ listingId: 7 }, 'CardMarketplaceListing'],
  ShareIntelliSearch: [{ searchId: 7 }, 'IntelliSearch'],
  SharePredictionPosition: [{ sharedPositionId: 7 }, 'PredictionPosition'],
  SharePredictionMarket: [{ marketId: 7 }, 'PredictionMarket'],
  SharePredictionFutures: [{ futuresId: 7 }, 'PredictionFutures'],
};

// The row's `link` is spread over the defaults. For `SharePlayer` the sport replaces the general
// one, and the season 2024 comes back as the `nestedId` '2024', a string because it was read from
// a url.
test.each(Object.entries(links))('the link of %s leads back to the same thing', async (name, row) => {
  const [args, type, link] = row;
  // Every action gets a picture, even the two that do not take one.
  await ShareService[name as keyof Service]({ ...args, screenshotInfo } as never);
  const shown = open.mock.calls[0][1] as { url: string; screenshotInfo?: object };
  expect(RoutingTools.ParseUrl(shown.url)).toEqual({
    type,
    id: 7,
    sport: SportTypes.General,
    section: 0,
    ...link,
  });
  // `SharePost` and `ShareAlbum` must leave the picture out; the others hand on the very same
  // object.
  expect(shown.screenshotInfo).toBe(['SharePost', 'ShareAlbum'].includes(name) ? undefined : screenshotInfo);
});

test('a share is counted once its drawer has closed', async () => {
  let close = () => {};
  // The drawer stays open until `close` is called, which leaves room to look at the state in
  // between.
  open.mockReturnValue(new Promise((resolve) => (close = () => resolve({ confirmed: false }))));
  const sharing = ShareService.SharePack({ cardPackId: 7, screenshotInfo });
  // Nothing is awaited before this: the action reaches the drawer in the same turn in which it is
  // called.
  expect(open.mock.calls[0][1]).toEqual({ entityType: ActivityEntities.Pack, url: null, screenshotInfo });
  expect(record).not.toHaveBeenCalled();
  close();
  await sharing;
  expect(record.mock.calls).toEqual([[{ entityType: ActivityEntities.Pack }]]);
});

test('without its thing nothing opens and nothing is counted', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // `entityId` is there, so the check stops at `groupId`. Required arguments are checked outside
  // the `try` of `share`, and that is why this one rejects.
  await expect(ShareService.ShareComment({ entityId: 7 } as never)).rejects.toThrow('groupId is required');
  // `play` is not on a required list, so reading it throws inside `share`, which logs the error
  // and resolves.
  await ShareService.SharePlay({} as never);
  // Its picture has failed.
  await ShareService.SharePack({ cardPackId: 7 });
  // The one toast comes from the pack; the other two calls raise none.
  expect(ToastStore.toasts).toHaveLength(1);
  expect(open).not.toHaveBeenCalled();
  expect(record).not.toHaveBeenCalled();
});
