/*
 * Types the params that each screen is opened with, and derives from that one table the names and
 * call signatures that navigation uses. `Params` is the table; `ScreenParams` is the same table
 * once the compiler has found every shareable screen in it, and `ScreenName` is its keys.
 * `RouteParams` takes some screens out and adds the routes that wrap a nested screen, while
 * `ParamsArgs` turns one entry into the arguments of a call. These are types alone, so nothing
 * here checks at run time what a link delivers.
 */
import type { PlayerRecord } from '@/api/records/stats';
import type {
  ActivityEntities,
  ActivityTypes,
  CommentViews,
  KarmaLeaderboardTypes,
  NewsTypes,
  PlayFeedViewFrames,
  PlayFeedViews,
  RankingEntities,
  RankingTypes,
  SeasonTypes,
  SportTypes,
  StatsModes,
} from '@/constants/SharedConstants';
import type { ModalRouteParams } from './modals/ModalStore';
import type { Screens, ShareableScreen, StackName } from './ScreenNames';

/**
 * Both forms occur, and `12 === '12'` is false, so ids from different sources need one form before
 * they are compared or used as keys of a `Map`.
 */
type Id = string | number;
/** A year, or the key that stands for a whole career. */
type Season = string | number;

/** What a link or a button says about the comments of the page that it opens. */
export interface CommentParams {
  /** The group whose comments are shown. */
  section?: Id;
  /** A comment whose thread opens above the page. */
  nestedId?: Id;
  commentView?: CommentViews;
  /** The composer takes the focus: the page's, or that of the thread. */
  isCommentEntry?: boolean;
  isCommentEntryWithReply?: boolean;
}

/**
 * The sport is required here, though the `Game` screen can do without it.
 */
export interface GameInfo {
  gameId: Id;
  sport: SportTypes;
}

/**
 * An entry of the list that `PlayerBoxScoreSwitcher` takes. Only the id is certain; code that
 * reads the rest has to allow for missing fields.
 */
export interface PlayerBoxScoreInfo {
  playerBoxScoreId: Id;
  sport?: SportTypes;
  /** Without one, the player of the shared box score. */
  player?: PlayerRecord | null;
  /**
   * May be null as well as missing, so test with `== null`; a plain truth test would also drop a
   * value of 0.
   */
  value?: number | null;
  bubbleRank?: number | string | null;
  /** These three are a tournament leader's. */
  position?: string;
  score?: string;
  thru?: string;
}

/**
 * All three fields are needed together: an id means nothing without its entity type, and the label
 * comes with them rather than being looked up from this type.
 */
interface DefaultFilter {
  entityType: ActivityEntities;
  entityId: Id;
  label: string;
}

/**
 * What each screen is opened with. Screens that links open also get the link's own fields (`type`,
 * `id`, `section`, `nestedId`), and every pushed record carries `nestedId`, null when there is none.
 */
interface Params {
  // The screens of one stack or tab.
  Home: undefined;
  /**
   * `undefined` as the whole entry means that the screen takes no params. The first test in
   * `ParamsArgs` then holds, and a call may leave the argument out.
   */
  Explore: undefined;
  'Top players': { sport?: SportTypes };
  ItemShop: undefined;
  Marketplace: undefined;
  Groups: undefined;
  Messages: undefined;
  Settings: undefined;
  Device: undefined;
  Admin: undefined;
  About: undefined;
  /**
   * With optional fields only, an empty object fits, so the second test in `ParamsArgs` makes the
   * argument optional here too.
   */
  CreateAccount: { userName?: string };
  /**
   * `resetDisplay` is the one field that must be given, which makes the params as a whole
   * obligatory; the others can be absent.
   */
  AuthCodeConfirmation: {
    resetDisplay: string;
    type?: 'email' | 'phone';
    userName?: string;
    authResetChip?: string;
  };
  PasswordSignupComplete: { userName?: string; authResetChip?: string };
  Login: undefined;
  ForgotPassword: { isChangePassword?: boolean };

  // The shareable screens.
  Game: { gameId: Id; sport?: SportTypes; nestedId?: Id; section?: Id; replayNumPlays?: number };
  Play: CommentParams & { playId: Id; sport?: SportTypes; gameId?: Id; isReplay?: boolean };
  /**
   * A required `playerId` fails both tests in `ParamsArgs`, so a call without params does not
   * compile. One required field is enough for this; making it optional would silently allow calls
   * with no argument.
   */
  Player: { playerId: Id; sport?: SportTypes; season?: Season };
  PlayerCompare: { sport: SportTypes; playerId: Id };
  Awards: { sport?: SportTypes; awardKey?: string; awardLabel?: string };
  Team: { teamId: Id; sport?: SportTypes; season?: Season };
  /**
   * The sport is required, but the opponent may still be open when the screen is shown.
   */
  TeamCompare: { sport: SportTypes; teamId: Id; opponentTeamId?: Id };
  Tag: { tagId: Id; sport?: SportTypes };
  /**
   * The name identifies the user here; `userId` may be missing, so the screen cannot rely on it.
   */
  User: { userName: string; userId?: Id };
  Profile: undefined;
  Post: CommentParams & { postId: Id; sport?: SportTypes; gameId?: Id };
  News: CommentParams & { newsId: Id; sport?: SportTypes };
  Rankings: { sport?: SportTypes; entity?: RankingEntities; ranking?: RankingTypes; season?: Season };
  Standings: { sport?: SportTypes; season?: Season; conference?: string; division?: string; teamId?: Id };
  KarmaLeaderboard: {
    sport?: SportTypes;
    season?: Season;
    typeValue?: Id | null;
    leaderboardType?: KarmaLeaderboardTypes;
  };
  StatLeaders: {
    sport?: SportTypes;
    season?: Season;
    seasonType?: SeasonTypes;
    stat?: string;
    type?: RankingEntities;
    conference?: string;
    mode?: StatsModes;
  };
  Polls: { sport?: SportTypes };
  MessageChannel: { channelId: Id; isCreate?: boolean; emblemIds?: Id[] };
  MessageRequests: undefined;
  Album: { albumId: Id; albumName?: string };
  CardAlbum: { cardAlbumId: Id; albumName?: string };
  Scores: { sport?: SportTypes; season?: Season; teamId?: Id; teamName?: string };
  ExplorePlays: {
    sport?: SportTypes;
    view?: PlayFeedViews;
    viewFrame?: PlayFeedViewFrames;
    /**
     * Both ends of the range go together: a frame with only one date does not compile. They are
     * plain strings, so their format is not checked.
     */
    viewFrameInfo?: { afterDate: string; beforeDate: string };
    gameId?: Id;
    playerId?: Id;
    secondaryPlayerId?: Id;
    teamId?: Id;
    playType?: string;
  };
  ExploreMetricPlays: {
    sport?: SportTypes;
    view?: PlayFeedViews;
    viewFrame?: PlayFeedViewFrames;
    viewFrameInfo?: { afterDate: string; beforeDate: string };
    headerLabel?: string;
    disclaimer?: string;
  };
  ExplorePerformances: {
    sport?: SportTypes;
    view?: PlayFeedViews;
    viewFrame?: PlayFeedViewFrames;
    viewFrameInfo?: { afterDate: string; beforeDate: string };
    position?: string;
    experience?: string;
    headerLabel?: string;
  };
  ExploreNews: { sport?: SportTypes; type?: NewsTypes; viewFrame?: PlayFeedViewFrames };
  PlayerBoxScore: CommentParams & { playerBoxScoreId: Id; sport?: SportTypes };
  TeamBoxScore: CommentParams & { teamBoxScoreId: Id; sport?: SportTypes };
  Activity: undefined;
  MainMenu: undefined;
  /**
   * `gameInfos` is readonly, so the screen cannot sort or change the caller's list in place
   * through this type; it has to copy first. The list may be empty, and `gameInfo` may be missing.
   */
  GameSwitcher: {
    gameInfos: readonly GameInfo[];
    gameInfo?: GameInfo;
    sport?: SportTypes;
    isTournament?: boolean;
    defaultGameTab?: string;
  };
  PlayerBoxScoreSwitcher: { playerBoxScoreId: Id; playerBoxScoreInfos?: readonly PlayerBoxScoreInfo[] };
  Group: { groupId: Id; isCreate?: boolean };
  /**
   * The values in `moreParams` are `unknown`: the compiler accepts anything from the caller and
   * makes the reader narrow each value before use.
   */
  GroupExplore: { sport?: SportTypes; header?: string; moreParams?: Record<string, unknown>; emojiId?: Id };
  GroupsManage: undefined;
  GameViewer: { sport: SportTypes; teamId: Id; opponentTeamId?: Id };
  Notifications: { category?: SportTypes; breakout?: ActivityEntities };
  /**
   * Unlike in `Notifications`, category and breakout are required here, as is the entity itself.
   */
  NotificationEntity: { category: SportTypes; breakout: ActivityEntities; entityId: Id; header?: string };
  UserPassEntity: { entityType: ActivityEntities; entityId: Id; sport: SportTypes; season?: Season };
  UserPassViewer: { userPassId: Id; entityType?: ActivityEntities };
  KarmaFeed: { type?: 'karma' | 'commentKarma'; karma?: number; userName?: string; userId?: Id };
  UserVirtualCurrency: { userName?: string };
  /**
   * The entity's id and type are both required, since the id alone does not say what kind of thing
   * is commented on. `commentId` is optional, so the screen can also open with no particular
   * comment.
   */
  Comment: {
    entityId: Id;
    entityType: ActivityEntities;
    sport?: SportTypes;
    groupId?: Id;
    commentId?: Id;
    autoFocus?: boolean;
  };
  StatTrackers: { sport?: SportTypes };
  SquadPlays: { sport: SportTypes; squadId: Id; name?: string };
  SquadPerformances: { sport: SportTypes; squadId: Id; name?: string };
  AdvancedStatLeaderboard: {
    sport?: SportTypes;
    statType?: string;
    season?: Season;
    seasonType?: SeasonTypes;
    day?: string;
  };
  StatTrackerGroup: { statTrackerGroupId: Id };
  StatTrackerAllGroups: { sport?: SportTypes };
  Sports: undefined;
  Theme: undefined;
  Privacy: undefined;
  StatsSettings: undefined;
  AccountSettings: undefined;
  UserCardCollection: { userId: Id; userName?: string };
  UserCardPulls: undefined;
  UserCardHistoricalEarnings: undefined;
  CollectingCategoryLeaderboard: {
    sport: SportTypes;
    season: Season;
    entityType: ActivityEntities;
    collectingCategoryId: Id;
    label?: string;
  };
  EntityCardViewer: { cardId: Id; entityType?: ActivityEntities };
  MutedUsers: undefined;
  BlockedUsers: undefined;
  EntityCardList: { entityType: ActivityEntities; entityId: Id };
  PollResultUserList: { pollId: Id; pollOptionId: Id; label?: string; subLabel?: string };
  PassCollectionShopSectionList: {
    sectionId: Id;
    sport: SportTypes;
    season: Season;
    entityType: ActivityEntities;
    label?: string;
  };
  EntityCollectionStats: { sport?: SportTypes; season?: Season; seasonDisplay?: string };
  PassCollectionCards: {
    sport?: SportTypes;
    season?: Season;
    cohort?: string;
    entityType?: ActivityEntities;
    seasonDisplay?: string;
  };
  PassCollectionDisplay: {
    sport: SportTypes;
    season: Season;
    entityType: ActivityEntities;
    seasonDisplay?: string;
    headerLabel?: string;
  };
  /**
   * Owner, sport, season and entity type are required. The flags are optional, and a missing one
   * reads as `undefined`, which counts as false; a new flag should therefore be named so that
   * false keeps the present behaviour.
   */
  EntityCollectionDisplay: {
    userId: Id;
    userName?: string;
    sport: SportTypes;
    season: Season;
    entityType: ActivityEntities;
    listingId?: Id;
    offerId?: Id;
    source?: string;
    headerLabel?: string;
    seasonDisplay?: string;
    showSettings?: boolean;
    hideViewToggle?: boolean;
    disableFilterControls?: boolean;
    disableOverallViewChange?: boolean;
    defaultFilter?: DefaultFilter;
  };
  MoreActivity: { type?: ActivityTypes };
  Referrals: undefined;
  /**
   * Lists `section` and `nestedId` itself instead of taking `CommentParams`, so the fields for the
   * view and the composer are not accepted.
   */
  PlayerRatingContest: { contestId: Id; section?: Id; nestedId?: Id };
  PlayerStretch: { playerId: Id; sport: SportTypes; season?: Season };
  TeamStretch: { teamId: Id; sport: SportTypes; season?: Season };
  IntelliSearch: CommentParams & { searchId: Id };
  UserDraftLineups: {
    userId: Id;
    /** Stands for `userId` when a link opens them. */
    id?: Id;
    sport?: SportTypes;
    season?: Season;
    draftStatType?: string;
    label?: string;
  };
  CardMarketplace: {
    sport?: SportTypes;
    season?: Season;
    hideHeader?: boolean;
    defaultFilter?: DefaultFilter;
  };
  CardMarketplaceListing: { listingId: Id };
  CardMarketplaceOffer: { offerId: Id };
  UserMarketplaceAuctions: undefined;
  UserMarketplaceListings: { userId: Id };
  UserMarketplaceOffers: undefined;
  Predictions: undefined;
  PredictionPosition: { ledgerId: Id };
  PredictionMarket: { marketId: Id };
  PredictionFutures: { futuresId: Id };
  BaseballScorebook: { gameId: Id; sport?: SportTypes };
}

/**
 * Asks for a key for each name, with either an object or `undefined` as its value. A union of
 * literal names matters: with plain `string` no missing key could be noticed.
 */
type ForEach<Name extends string> = Record<Name, object | undefined>;
/**
 * The check is in the constraint: if a shareable screen has no line, `Lines` does not extend the
 * record and `Complete<Params>` fails to compile. The intersection leaves each entry as it was,
 * since `undefined & (object | undefined)` is still `undefined`.
 */
type Complete<Lines extends ForEach<ShareableScreen>> = Lines & ForEach<ShareableScreen>;
/** The compiler complains here of a shareable screen that has no line above. */
export type ScreenParams = Complete<Params>;

/**
 * Covers the screens of single stacks and tabs as well as the shareable ones, so it is wider than
 * `ShareableScreen`.
 */
export type ScreenName = keyof ScreenParams;
/**
 * Takes the keys of the constant, not its values. `Omit` below accepts any key, so one spelt
 * differently from its line in `Params` would stay in `RouteParams` without an error.
 */
export type AuthScreen = keyof typeof Screens.AuthStack;

/** Where the navigation service can go: the root's routes, and the screens that need no `PushAuth`. */
export interface RouteParams extends Omit<ScreenParams, AuthScreen | 'Device' | 'Admin' | 'About'> {
  /**
   * Nested one level deeper than the others: the outer `screen` is a stack, the inner one a screen
   * in it, as in `{ screen: stack, params: { screen: 'Game' } }`. The compiler does not check that
   * the screen belongs to that stack.
   */
  Tabs: { screen: StackName; params?: { screen: ScreenName; pop?: boolean } };
  Modal: ModalRouteParams;
  /**
   * `params` is any object and is not tied to `screen`, so a wrong field for an auth screen goes
   * unnoticed here.
   */
  Auth: { screen?: AuthScreen; params?: object };
}

/**
 * Includes the wrapping routes `Tabs`, `Modal` and `Auth`, which are not in `ScreenName`; the two
 * types are not interchangeable.
 */
export type RouteName = keyof RouteParams;

/** The params as arguments of a call, which may leave them out if none of them is needed. */
export type ParamsArgs<Params, Rest extends unknown[] = []> = undefined extends Params
  ? [params?: Params, ...Partial<Rest>]
  : Record<never, never> extends Params
    ? [params?: Params, ...Partial<Rest>]
    : [params: Params, ...Partial<Rest>];
