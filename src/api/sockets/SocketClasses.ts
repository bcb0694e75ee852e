/*
 * Builds one connection class per socket type from a shared factory, so that types differ only in
 * the parameters they demand and in how these become the query. Opening checks the required keys,
 * runs `toQuery`, and only then lets the base class connect. The raw parameters are kept, because
 * `toQuery` runs over them again before each attempt to come back.
 */
import { SocketTypes, SportTypes } from '@/constants/SharedConstants';
import { invariant } from '@/core/tools/invariant';
import { Socket, type SocketListener, type SocketQuery } from './Socket';

/** The parameters of whoever opens the connection, what every connection carries, and the listeners. */
type SocketRecord = SocketQuery & { listeners: readonly SocketListener[] };

export type SocketClass = new (record: SocketRecord) => Socket;

function socketClass(
  type: SocketTypes,
  required: readonly string[] = [],
  toQuery = (params: SocketQuery) => params,
): SocketClass {
  return class extends Socket {
    private readonly params: SocketQuery;

    constructor({ listeners, ...params }: SocketRecord) {
      // Runs before `super`, so a missing key throws before any connection is opened. The test is
      // for truthiness: 0 and an empty text count as missing too. It looks at the raw parameters,
      // not at what `toQuery` makes of them, and is not repeated on coming back.
      for (const key of required) invariant(params[key], `${key} is required`);
      super(type, toQuery(params), listeners);
      this.params = params;
    }

    /** By the rules of the first query: a key that was left out for being empty may be due by now. */
    override ComeBackWith(getValues: () => SocketQuery) {
      // Later values win over the opening ones. A live feed opened with `lastPlayId: null` sends
      // no such key at first, and `lastPlayId=7` once `getValues` returns 7.
      super.ComeBackWith(() => toQuery({ ...this.params, ...getValues() }));
    }
  };
}

/** These keys are left out when empty. All others are sent even then. */
const withoutEmpty =
  (...keys: string[]) =>
  (params: SocketQuery): SocketQuery =>
    Object.fromEntries(Object.entries(params).filter(([key, value]) => value || !keys.includes(key)));

/**
 * A timezone among the parameters wins over the device's, as they are spread last. Otherwise the
 * zone is read anew on coming back, so a device that has moved sends its present one.
 */
export const UserSocket = socketClass(SocketTypes.User, ['auth', 'userId'], (params) => ({
  timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
  ...params,
}));

/**
 * Only the keys picked here are sent, so a new parameter has to be added to both lines below or it
 * is dropped without an error. An empty `lastUpdatedAt` stays out, while a null `cohort` is still
 * sent.
 */
export const HomeSocket = socketClass(SocketTypes.Home, [], (params) => {
  const { sport, cohort, auth, deviceUuid, deviceVersion, deviceType, lastUpdatedAt } = params;
  const own = { sport, cohort, auth, deviceUuid, deviceVersion, deviceType };
  return lastUpdatedAt ? { ...own, lastUpdatedAt } : own;
});

export const ScoresSocket = socketClass(SocketTypes.Scores, [], withoutEmpty('sport'));
export const GameSocket = socketClass(SocketTypes.Game, ['gameId']);
export const CommentSocket = socketClass(
  SocketTypes.Comments,
  ['entityType', 'entityId'],
  withoutEmpty('sport', 'commentId', 'sectionGroupId'),
);
export const GroupsSocket = socketClass(SocketTypes.Groups);
export const GroupFeedSocket = socketClass(SocketTypes.GroupFeed, ['groupId']);

export const GameStatsSocket = socketClass(SocketTypes.GameStats, ['gameId'], ({ hasFetched, ...params }) =>
  hasFetched ? { ...params, hasFetched: true } : params,
);

export const PlaySocket = socketClass(SocketTypes.Play, ['playId']);
export const PostSocket = socketClass(SocketTypes.Post, ['postId']);
export const IntelliSearchSocket = socketClass(SocketTypes.IntelliSearch, ['searchId']);
export const NewsSocket = socketClass(SocketTypes.News, ['newsId']);
export const PlayerSocket = socketClass(SocketTypes.Player, ['playerId']);
export const PlayerBoxScoreSocket = socketClass(SocketTypes.PlayerBoxScore, ['playerBoxScoreId']);
export const TeamBoxScoreSocket = socketClass(SocketTypes.TeamBoxScore, ['teamBoxScoreId']);
export const TeamSocket = socketClass(SocketTypes.Team, ['teamId']);
export const TagSocket = socketClass(SocketTypes.Tag, ['tagId']);
export const MessageChannelSocket = socketClass(SocketTypes.MessageChannel, ['auth', 'channelId']);

/**
 * The default fills in only for undefined: a null `sport` stays null and is sent, since
 * `withoutEmpty` does not name it.
 */
export const LiveFeedSocket = socketClass(SocketTypes.LiveFeed, [], ({ sport = SportTypes.All, ...params }) =>
  withoutEmpty('lastPlayId', 'lastPostId')({ sport, ...params }),
);

export const ItemShopSocket = socketClass(SocketTypes.ItemShop);
export const PlayerRatingContestSocket = socketClass(SocketTypes.PlayerRatingContest);
export const TriviaSocket = socketClass(SocketTypes.Trivia, ['triviaId']);
export const TrendingSocket = socketClass(SocketTypes.Trending);
export const CardMarketplaceSocket = socketClass(
  SocketTypes.CardMarketplace,
  [],
  withoutEmpty('sport', 'season', 'listingType', 'entityType', 'entityId'),
);
export const CardMarketplaceSocketListing = socketClass(SocketTypes.CardMarketplaceListing);
export const PredictionMarketOrderSocket = socketClass(SocketTypes.PredictionMarketOrder, [
  'orderInstanceId',
  'marketId',
]);
export const GameMarketsSocket = socketClass(SocketTypes.GameMarkets, ['gameId']);
export const SportMarketsSocket = socketClass(SocketTypes.SportMarkets);

/** One market, or all of a group of futures. */
export const MarketSocket = socketClass(SocketTypes.Market, [], ({ futuresGroupId, marketId, ...params }) => {
  // Checked here because the list of required keys cannot say "one of two". It still throws before
  // the connection opens, and is checked again on coming back.
  invariant(futuresGroupId || marketId, 'futuresGroupId or marketId is required');
  // The group wins when both are given: `{ futuresGroupId: 3, marketId: 9 }` sends only the 3.
  return { ...(futuresGroupId ? { futuresGroupId } : { marketId }), ...params };
});

export const PositionGraphSocket = socketClass(SocketTypes.PositionGraph, ['gameId']);
