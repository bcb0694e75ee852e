/*
 * Describes, for the type checker alone, what may travel over each type of connection; nothing
 * here exists at run time, so a payload that differs is not caught. `SocketProtocol` is the single
 * table, keyed by socket type, and the exported types look up their part of it. A socket type
 * without an entry would therefore not compile. A type that declares no `sends` yields `never` for
 * `SocketSends`, so no event fits there.
 */
import type { ActivityChallengeInfo, ActivityInfo, ActivityMessageRequestInfo } from '@/api/records/activity';
import type { CardRaffle, RaffleWinners } from '@/api/records/cards';
import type { CommentRecord } from '@/api/records/comments';
import type { Id, MediaSource, Season, Timestamp } from '@/api/records/common';
import type {
  GameRecord,
  IntelliSearchRecord,
  LiveGameInfo,
  PlayerBoxScoreRecord,
  PlayRecord,
  PostRecord,
  TeamBoxScoreRecord,
} from '@/api/records/content';
import type { ContestUpdate } from '@/api/records/contests';
import type { TournamentLeader } from '@/api/records/gameDetails';
import type { GameStats } from '@/api/records/games';
import type { Positions } from '@/api/records/golf';
import type { GroupFeedCommentItem, GroupFeedEntityItem, GroupUnseenInfo } from '@/api/records/groups';
import type { TrendingActivity } from '@/api/records/home';
import type { CardListing } from '@/api/records/marketplace';
import type { MessageRecord } from '@/api/records/messages';
import type { NewsRecord } from '@/api/records/news';
import type { RoundVotes } from '@/api/records/playDetails';
import type {
  MarketRecord,
  MarketUpdate,
  OrderQuote,
  OrderRecord,
  QuoteRequest,
} from '@/api/records/predictions';
import type {
  TriviaRankDisplay,
  TriviaRecord,
  TriviaStateRecord,
  TriviaUserStatus,
} from '@/api/records/trivia';
import type { UserRecord } from '@/api/records/users';
import type {
  ActivityEntities,
  GameFeedViewFrames,
  GameFeedViews,
  PlayerRatingContestTypes,
  SocketTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import type { CountedItem, HomeData, ItemCount, UserData, UserPush } from './SocketPayloads';

/**
 * An object type without known keys. As `pushes` it leaves a component no event to name, and as
 * `params` no field to read.
 */
type Nothing = Record<never, never>;
type OfGame = { gameId: Id; sport: SportTypes };
type Games = { games?: GameRecord[] };
type Plays = { plays?: PlayRecord[] };
type Pulse = { pulse: string | null };
/**
 * Any of the three parts may be missing, so a handler has to keep what it already shows for a part
 * that a push leaves out.
 */
type Stats = Partial<Pick<GameStats, 'stats' | 'gameBoxScore' | 'playerBoxScores'>>;
type Upvote = { userId: Id; messageId: Id };
type Trending = { trendingActivities: TrendingActivity[]; lastUpdatedAt?: Timestamp };
/**
 * Only `listingId` is sure to come; the rest may be any part of the listing. A handler finds the
 * listing by this id and merges the other fields into it.
 */
type Bid = { listingId: Id } & Partial<CardListing>;
/** After so long without a connection, what is shown counts as out of date. */
type Staleness = { resetSecondsThreshold?: number };

/**
 * Shared by the Comments and GroupFeed connections: an event added or changed here changes for
 * both.
 */
interface CommentPushes {
  /** `map` marks who is typing, by user id. */
  TypingInfo: { map?: Record<string, unknown>; amount: number; groupId?: Id };
  CommentAdded: { comment: CommentRecord };
  CommentKarmaUpdated: { karma?: { commentId: Id; karma: number }[] };
  CommentDeleted: { commentId: Id };
}

/**
 * What goes over each type of connection: the parameters that open it, the server's events with their payloads,
 * and the client's with their arguments. An `OpaqueRecord` gets its fields from the first view that reads them.
 *
 * Each connection begins with `InitialData`, which says how things stand. Where none is named here it says nothing,
 * and a component asks again after a gap.
 */
interface SocketProtocol {
  /**
   * `UserSocket` also demands `auth`, which is not listed here: these are the parameters of the
   * one who opens the connection, not what every connection carries.
   */
  User: {
    params: {
      userId: string;
      memeEmojiVersion?: number;
      helpUrlsVersion?: number | null;
      version?: string;
      followingLastUpdatedAt?: Timestamp | null;
    };
    pushes: {
      InitialData: UserData;
      RefreshData: { user: UserRecord };
      /**
       * Brings the id and any part of the other fields, unlike `RefreshData` with its whole
       * record. Stored in place of the user, it would lose the fields that it does not carry.
       */
      ShallowRefreshData: { user: Partial<UserRecord> & Pick<UserRecord, 'id'> };
      ActivityChallengesUpdated: UserPush & { activityChallengeInfo?: ActivityChallengeInfo | null };
      ActivityUpdated: UserPush & { activityInfo: ActivityInfo | null; icon?: string; source?: MediaSource };
      ActivityMessagesUpdated: UserPush & { channelId: Id };
      /**
       * Not a `UserPush`: it has no message or path, so it gives a handler nothing to show or
       * open, only the new state of the requests.
       */
      ActivityMessageRequestsUpdated: {
        userId: string;
        activityMessageRequestInfo: ActivityMessageRequestInfo | null;
      };
      LiveGameInfoUpdated: { liveGameInfo?: LiveGameInfo };
      CardPullCountUpdated: { cardPullCount?: number };
    };
  };
  Home: {
    /**
     * `HomeSocket` picks its keys by name, so a parameter added here reaches the server only when
     * it is added there as well.
     */
    params: { sport: SportTypes; cohort?: number | null; lastUpdatedAt?: Timestamp | null };
    pushes: { InitialData: HomeData; GamesUpdated: Games };
  };
  Scores: {
    /**
     * A null `sport` is left out of the query by `ScoresSocket`, while a null `defaultGameTab` is
     * sent.
     */
    params: { sport?: SportTypes | null; defaultGameTab?: string | null };
    /**
     * Both events share one payload, which lets a single handler serve the first data and the
     * updates.
     */
    pushes: { InitialData: Games; GamesUpdated: Games };
  };
  Game: {
    params: OfGame & {
      view?: GameFeedViews;
      viewFrame?: GameFeedViewFrames;
      lastPlayId?: Id;
      lastFetched?: boolean;
    };
    pushes: {
      /**
       * The market comes whole only here. Later changes to it arrive through `MarketUpdated`, as
       * `Updated` has no field for it.
       */
      InitialData: Plays & { game?: GameRecord | null; market?: MarketRecord | null };
      Updated: Plays & { game?: GameRecord | null };
      UpdatedFavoritePlays: Plays;
      PostAdded: { post: PostRecord };
      InteractionCountsUpdated: {
        entities: { entityType: ActivityEntities; entityId: Id; commentCount: number }[];
      };
      /**
       * The counts come as flat lists, each entry with its own `playId` or `postId`. Connections
       * for one item push a `CountedItem` instead, with the counts nested under its `emojis`.
       */
      EmojiCountsUpdated: { plays?: ItemCount<'playId'>[]; posts?: ItemCount<'postId'>[] };
      MarketUpdated: MarketUpdate;
    };
  };
  /**
   * Names no `InitialData`, so `SocketHandlers<'Comments'>` does not demand a handler for it.
   */
  Comments: {
    params: {
      entityType: ActivityEntities;
      entityId: Id;
      sport?: SportTypes | null;
      commentId?: Id | null;
      sectionGroupId?: Id | null;
      /**
       * Not among the keys that `CommentSocket` leaves out when empty: a null period is sent, an
       * undefined one is not.
       */
      period?: Id | null;
    };
    pushes: CommentPushes;
    /**
     * A tuple of the event name and then its arguments, in the order in which `Emit` takes them.
     */
    sends: [event: 'UserTyping', data: { groupId?: Id | null }];
  };
  Groups: {
    params: Nothing;
    pushes: {
      InitialData: { unseenInfo?: GroupUnseenInfo | null };
      GroupUpdated: { groupId: Id; userId?: Id };
    };
  };
  GroupFeed: {
    params: { groupId: Id };
    /**
     * All events of `CommentPushes` plus these three, so a handler for comments can serve this
     * connection too.
     */
    pushes: CommentPushes & {
      InitialData: Staleness & { groupId: Id; lastUpdatedAt?: Timestamp | null };
      ItemAdded: { item: GroupFeedEntityItem | GroupFeedCommentItem };
      ReplyAdded: { comment: CommentRecord };
    };
    /**
     * Takes no data, unlike the same event of Comments: the connection was already opened for one
     * `groupId`.
     */
    sends: [event: 'UserTyping'];
  };
  GameStats: {
    /**
     * The server sees `hasFetched` only as true. `GameStatsSocket` leaves the key out when it is
     * false or missing.
     */
    params: OfGame & { hasFetched?: boolean };
    pushes: {
      InitialData: Stats;
      Updated: Stats & { playerBoxScorePriority?: Id[] };
      /** Both by player id. */
      LeaderboardUpdated: { updatedPlayers: Record<Id, TournamentLeader>; sortOrder: Record<Id, number> };
    };
  };
  Play: {
    params: { playId: Id };
    pushes: {
      /**
       * May be any part of the play, even without its id, so it has to be merged into the play
       * that the connection was opened for. `PostUpdated` below brings the whole post.
       */
      PlayUpdated: { play: Partial<PlayRecord> };
      RaffleStarted: { cardRaffle: CardRaffle };
      RaffleEntryUpdated: { totalEntryCount: number };
      RaffleEnded: { winnersInfo?: RaffleWinners | null };
      PulseUpdated: Pulse;
      UFCScoresUpdated: { ufcScoreVotes: RoundVotes };
      EmojiCountsUpdated: { play?: CountedItem<'playId'> | null };
    };
  };
  Post: {
    params: { postId: Id };
    pushes: {
      PostUpdated: { post: PostRecord };
      EmojiCountsUpdated: { post?: CountedItem<'postId'> | null };
    };
  };
  IntelliSearch: {
    /**
     * The id opens the connection as `searchId`, but the emoji counts below carry it as
     * `intelliSearchId`. The two names are not interchangeable.
     */
    params: { searchId: Id };
    pushes: {
      IntelliSearchUpdated: { intelliSearch: IntelliSearchRecord };
      EmojiCountsUpdated: { intelliSearch?: CountedItem<'intelliSearchId'> | null };
    };
  };
  News: { params: { newsId: Id }; pushes: { NewsUpdated: { news: NewsRecord } } };
  Player: { params: { playerId: Id; sport: SportTypes }; pushes: Nothing };
  PlayerBoxScore: {
    params: { playerBoxScoreId: Id };
    pushes: {
      PlayerBoxScoreUpdated: { playerBoxScore: PlayerBoxScoreRecord };
      PulseUpdated: Pulse;
      EmojiCountsUpdated: { playerBoxScore?: CountedItem<'playerBoxScoreId'> | null };
    };
  };
  TeamBoxScore: {
    params: { teamBoxScoreId: Id };
    pushes: {
      TeamBoxScoreUpdated: { teamBoxScore: TeamBoxScoreRecord };
      EmojiCountsUpdated: { teamBoxScore?: CountedItem<'teamBoxScoreId'> | null };
    };
  };
  Team: { params: { teamId: Id; sport: SportTypes }; pushes: Nothing };
  Tag: { params: { tagId: Id; sport: SportTypes }; pushes: Nothing };
  MessageChannel: {
    params: { channelId: Id; latestMessageId?: Id };
    pushes: {
      InitialData: { messages?: MessageRecord[] };
      MessageSent: { message: MessageRecord; display?: string };
      /**
       * The same event name goes both ways: pushed, it tells who is typing; sent by the client, it
       * has no arguments.
       */
      UserTyping: { userId: Id };
      /**
       * Adding and removing share one payload, so only the event name tells a handler which of the
       * two happened.
       */
      AddMessageUpvote: Upvote;
      RemoveMessageUpvote: Upvote;
    };
    sends: [event: 'UserTyping'];
  };
  LiveFeed: {
    /**
     * `LiveFeedSocket` fills in `SportTypes.All` for a missing sport, and leaves out either last
     * id while it is empty, as before the first play has been shown.
     */
    params: { sport?: SportTypes; lastPlayId?: Id | null; lastPostId?: Id | null };
    pushes: {
      InitialData: Staleness & { refresh?: boolean };
      PlaysAdded: Plays;
      PlaysUpdated: Plays;
      /**
       * Two independent lists, each with its own play ids; either may be missing from a push.
       */
      MetadataUpdated: {
        playEmojis?: ItemCount<'playId'>[];
        playCommentCounts?: { playId: Id; count: number }[];
      };
      PostAdded: { post: PostRecord };
    };
  };
  ItemShop: {
    params: Nothing;
    pushes: {
      InitialData: Staleness & {
        shouldRefresh?: boolean;
        cardMarketplaceEnabled?: boolean;
        showEarningsIcon?: boolean;
      };
    };
  };
  PlayerRatingContest: {
    params: { contestId: Id; contestType: PlayerRatingContestTypes; contestNonce?: Id | null };
    pushes: { InitialData: { data?: ContestUpdate }; Updated: { data?: ContestUpdate } };
  };
  Trivia: {
    params: { triviaId: Id };
    pushes: {
      /**
       * Four parts that change separately afterwards. `StateUpdated`, `UserStatusUpdated` and
       * `RankDisplayUpdated` each bring one of them, while the viewer count is not part of the
       * first data and is unknown until its own event comes.
       */
      InitialData: {
        trivia?: TriviaRecord | null;
        state?: TriviaStateRecord | null;
        userStatus?: TriviaUserStatus | null;
        rankDisplayInfo?: TriviaRankDisplay | null;
      };
      StateUpdated: { state?: TriviaStateRecord };
      ViewerCountUpdated: { viewerCount?: number };
      UserStatusUpdated: { userStatus?: TriviaUserStatus };
      RankDisplayUpdated: { rankDisplayInfo?: TriviaRankDisplay };
    };
  };
  Trending: {
    params: { lastUpdatedAt?: Timestamp };
    /**
     * `Partial` makes even the list of activities optional in the first data, while
     * `ActivitiesUpdated` is sure to bring it.
     */
    pushes: { InitialData: Partial<Trending> & { itemInterval?: number }; ActivitiesUpdated: Trending };
  };
  CardMarketplace: {
    /**
     * All five filters are named in `CardMarketplaceSocket` as keys to leave out when empty. A
     * filter added here but not there would be sent even when null.
     */
    params: {
      sport?: SportTypes | null;
      season?: Season | null;
      /** Or the id of the option that stands for all types. */
      listingType?: Id | null;
      entityType?: ActivityEntities | null;
      entityId?: Id | null;
    };
    pushes: {
      InitialData: Staleness & { shouldRefresh?: boolean; isCompact?: boolean };
      ListingEnded: { listingId: Id };
      BidUpdate: Bid;
    };
  };
  CardMarketplaceListing: { params: { listingId: Id }; pushes: { BidUpdate: Bid } };
  PredictionMarketOrder: {
    params: { marketId: Id; orderInstanceId: string };
    pushes: {
      /** The connection's own, each time that it opens. */
      connect: Nothing;
      MarketUpdated: MarketUpdate;
      OrderUpdated: { order: OrderRecord };
    };
    /**
     * The answer comes back through the last argument, not as an event: `Emit('GetExpectedPayout',
     * request, onAnswer)` calls `onAnswer` with the quote for that request.
     */
    sends: [event: 'GetExpectedPayout', data: QuoteRequest, onAnswer: (quote: OrderQuote) => void];
  };
  GameMarkets: { params: OfGame; pushes: { MarketUpdated: MarketUpdate } };
  SportMarkets: { params: { sport: SportTypes }; pushes: { MarketUpdated: MarketUpdate } };
  Market: {
    /**
     * The union demands at least one of the two ids at compile time, as `MarketSocket` does when
     * it runs. Both together fit the type as well, but then only the group is sent.
     */
    params: { marketId: Id; futuresGroupId?: Id } | { marketId?: Id; futuresGroupId: Id };
    pushes: { MarketUpdated: MarketUpdate };
  };
  PositionGraph: {
    params: OfGame;
    pushes: {
      InitialData: Positions;
      /**
       * The payload itself may be null here, unlike the first data, so a handler that serves both
       * events has to check before it reads a field.
       */
      Updated: Positions | null;
      /** The library's own: an attempt to connect has failed. */
      connect_error: unknown;
    };
  };
}

/**
 * Keeps the form of each entry: `SocketParams<'Market'>` is still the union of two shapes, so
 * leaving out both ids is an error for the caller.
 */
export type SocketParams<Type extends SocketTypes> = SocketProtocol[Type]['params'];

/** The payloads of the server's events, by event. */
export type SocketPushes<Type extends SocketTypes> = SocketProtocol[Type]['pushes'];

/** An event that the client sends, followed by its arguments. */
export type SocketSends<Type extends SocketTypes> = Extract<
  SocketProtocol[Type],
  { sends: unknown[] }
>['sends'];

/** What takes the server's events, wherever it listens. */
export type SocketListeners<Type extends SocketTypes> = {
  /**
   * Each event is optional, so a listener names only those it needs. The payload follows from type
   * and event together: `Updated` brings stats for `'GameStats'`, but positions or null for
   * `'PositionGraph'`.
   */
  readonly [Event in keyof SocketPushes<Type>]?: (data: SocketPushes<Type>[Event]) => unknown;
};

/**
 * The type of a component's `SocketHandlers`, from which each handler knows its payload: `SocketHandlers<'Game'>`.
 * First data that says how things stand has to be taken: after a gap, which it is told of, it may be all that comes.
 */
export type SocketHandlers<Type extends SocketTypes> = Omit<SocketListeners<Type>, 'InitialData'> &
  (SocketPushes<Type> extends { InitialData: infer Data }
    ? { readonly InitialData: (data: Data, isAfterGap: boolean) => unknown }
    : unknown);
