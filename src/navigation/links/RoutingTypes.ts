/*
 * Holds the lookup tables that tie kinds of link to the rest of the app: id parameters, screens,
 * words for display, activity entities, follow types, and the numbers packed into link ids. The
 * forward tables are frozen objects; those needed for reading links are turned into maps at the
 * end, once, when the module loads. RoutingTools writes with the former and reads with the latter,
 * so an entry added to a forward table is readable without further work. Partial tables leave some
 * kinds out, and a lookup there gives undefined.
 */
import { RoutingTypes, RoutingTypesToValue, SportTypeToValue } from '@/constants/LinkIds';
import {
  ActivityEntities,
  FollowTypes,
  KarmaLeaderboardTypes,
  PlayerRatingContestTypes,
} from '@/constants/SharedConstants';
import { ShareableScreens } from '@/navigation/ScreenNames';

// The numbers of contest sections and leaderboards, like those of kinds and sports, are packed into link ids.
// The server and the web site read the same ids: no number here may change.

export { RoutingTypes, RoutingTypesToValue, SportTypeToValue };

/** The route parameter that carries the id of a kind. */
export const RoutingTypesToIdParam: Readonly<Partial<Record<RoutingTypes, string>>> = Object.freeze({
  User: 'userId',
  Player: 'playerId',
  Team: 'teamId',
  Game: 'gameId',
  Tag: 'tagId',
  Play: 'playId',
  Post: 'postId',
  News: 'newsId',
  PlayerBoxScore: 'playerBoxScoreId',
  TeamBoxScore: 'teamBoxScoreId',
  MessageChannel: 'channelId',
  Page: 'pageId',
  KarmaLeaderboard: 'type',
  Challenge: 'battleId',
  CardTrade: 'tradeId',
  Group: 'groupId',
  UserPass: 'userPassId',
  Card: 'cardId',
  Pack: 'cardPackId',
  StatTrackerGroup: 'statTrackerGroupId',
  Badge: 'badgeId',
  CardAlbum: 'cardAlbumId',
  Album: 'albumId',
  PlayerRatingContest: 'contestId',
  Stretch: 'playerId',
  TeamStretch: 'teamId',
  IntelliSearch: 'searchId',
  UserDraftLineups: 'userId',
  CardMarketplaceListing: 'listingId',
  CardMarketplaceOffer: 'offerId',
  PredictionPosition: 'ledgerId',
  PredictionFutures: 'futuresId',
  PredictionMarket: 'marketId',
});

/**
 * Not every kind has a screen here: Page, Invite, Rankings, Challenge, CardTrade, Pack and Badge
 * are absent, so callers must handle undefined. Some screens are named differently from their
 * kind, such as EntityCardViewer for Card and PlayerStretch for Stretch.
 */
export const RoutingTypeToScreen: Readonly<Partial<Record<RoutingTypes, keyof typeof ShareableScreens>>> =
  Object.freeze({
    User: ShareableScreens.User,
    Player: ShareableScreens.Player,
    Team: ShareableScreens.Team,
    Game: ShareableScreens.Game,
    Tag: ShareableScreens.Tag,
    Play: ShareableScreens.Play,
    Post: ShareableScreens.Post,
    News: ShareableScreens.News,
    PlayerBoxScore: ShareableScreens.PlayerBoxScore,
    TeamBoxScore: ShareableScreens.TeamBoxScore,
    MessageChannel: ShareableScreens.MessageChannel,
    KarmaLeaderboard: ShareableScreens.KarmaLeaderboard,
    Group: ShareableScreens.Group,
    UserPass: ShareableScreens.UserPassViewer,
    Card: ShareableScreens.EntityCardViewer,
    StatTrackerGroup: ShareableScreens.StatTrackerGroup,
    CardAlbum: ShareableScreens.CardAlbum,
    Album: ShareableScreens.Album,
    PlayerRatingContest: ShareableScreens.PlayerRatingContest,
    Stretch: ShareableScreens.PlayerStretch,
    TeamStretch: ShareableScreens.TeamStretch,
    IntelliSearch: ShareableScreens.IntelliSearch,
    UserDraftLineups: ShareableScreens.UserDraftLineups,
    CardMarketplaceListing: ShareableScreens.CardMarketplaceListing,
    CardMarketplaceOffer: ShareableScreens.CardMarketplaceOffer,
    PredictionPosition: ShareableScreens.PredictionPosition,
    PredictionFutures: ShareableScreens.PredictionFutures,
    PredictionMarket: ShareableScreens.PredictionMarket,
  });

/** What links in a text are called. */
export const RoutingTypeToDisplay: Readonly<Record<RoutingTypes, string>> = Object.freeze({
  User: 'user',
  Player: 'player',
  Team: 'team',
  Game: 'game',
  Tag: 'tag',
  Play: 'play',
  Post: 'post',
  News: 'report',
  Invite: 'invite',
  Rankings: 'rankings',
  PlayerBoxScore: 'performance',
  TeamBoxScore: 'team performance',
  MessageChannel: 'message',
  Page: 'page',
  KarmaLeaderboard: 'leaderboard',
  Challenge: 'challenge',
  CardTrade: 'trade',
  Group: 'group',
  UserPass: 'card',
  Card: 'card',
  Pack: 'pack',
  StatTrackerGroup: 'tracker',
  Badge: 'badge',
  CardAlbum: 'gallery',
  Album: 'album',
  PlayerRatingContest: 'lineup',
  Stretch: 'stretch',
  TeamStretch: 'stretch',
  IntelliSearch: 'scout',
  UserDraftLineups: 'lineups',
  CardMarketplaceListing: 'auction',
  CardMarketplaceOffer: 'offer',
  PredictionPosition: 'prediction',
  PredictionFutures: 'futures',
  PredictionMarket: 'market',
});

/**
 * Also read backwards, through RoutingTypeToActivityEntity, so two entities must not share a
 * routing type: the later entry would hide the earlier one. MessageChannel, Page,
 * KarmaLeaderboard, Invite and Rankings are not reached from any entity.
 */
export const ActivityEntityToRoutingType: Readonly<Partial<Record<ActivityEntities, RoutingTypes>>> =
  Object.freeze({
    [ActivityEntities.User]: RoutingTypes.User,
    [ActivityEntities.Player]: RoutingTypes.Player,
    [ActivityEntities.Team]: RoutingTypes.Team,
    [ActivityEntities.Game]: RoutingTypes.Game,
    [ActivityEntities.Tag]: RoutingTypes.Tag,
    [ActivityEntities.Play]: RoutingTypes.Play,
    [ActivityEntities.Post]: RoutingTypes.Post,
    [ActivityEntities.News]: RoutingTypes.News,
    [ActivityEntities.PlayerBoxScore]: RoutingTypes.PlayerBoxScore,
    [ActivityEntities.TeamBoxScore]: RoutingTypes.TeamBoxScore,
    [ActivityEntities.Challenge]: RoutingTypes.Challenge,
    [ActivityEntities.CardTrade]: RoutingTypes.CardTrade,
    [ActivityEntities.Group]: RoutingTypes.Group,
    [ActivityEntities.UserPass]: RoutingTypes.UserPass,
    [ActivityEntities.Card]: RoutingTypes.Card,
    [ActivityEntities.Pack]: RoutingTypes.Pack,
    [ActivityEntities.StatTrackerGroup]: RoutingTypes.StatTrackerGroup,
    [ActivityEntities.Badge]: RoutingTypes.Badge,
    [ActivityEntities.CardAlbum]: RoutingTypes.CardAlbum,
    [ActivityEntities.Album]: RoutingTypes.Album,
    [ActivityEntities.PlayerRatingContest]: RoutingTypes.PlayerRatingContest,
    [ActivityEntities.Stretch]: RoutingTypes.Stretch,
    [ActivityEntities.TeamStretch]: RoutingTypes.TeamStretch,
    [ActivityEntities.IntelliSearch]: RoutingTypes.IntelliSearch,
    [ActivityEntities.UserDraftLineups]: RoutingTypes.UserDraftLineups,
    [ActivityEntities.CardMarketplaceListing]: RoutingTypes.CardMarketplaceListing,
    [ActivityEntities.CardMarketplaceOffer]: RoutingTypes.CardMarketplaceOffer,
    [ActivityEntities.PredictionPosition]: RoutingTypes.PredictionPosition,
    [ActivityEntities.PredictionFutures]: RoutingTypes.PredictionFutures,
    [ActivityEntities.PredictionMarket]: RoutingTypes.PredictionMarket,
  });

/**
 * The record is complete, not partial, so a new follow type does not compile until it has a kind
 * of link here.
 */
export const FollowTypeToRoutingType: Readonly<Record<FollowTypes, RoutingTypes>> = Object.freeze({
  [FollowTypes.Tag]: RoutingTypes.Tag,
  [FollowTypes.Player]: RoutingTypes.Player,
  [FollowTypes.Team]: RoutingTypes.Team,
});

/** Second pieces of a game link that open a part of the game instead of a comment. */
export const NestedRoutingTypes = Object.freeze({
  Momentum: 'momentum',
  GameLineup: 'gamelineup',
  PositionGraph: 'positiongraph',
  BaseballScorebook: 'scorebook',
} as const);
/**
 * Shares its name with the object above, and is the union of its values, such as 'momentum', not
 * of its keys. It relies on the 'as const' there; without it the type would widen to string.
 */
export type NestedRoutingTypes = (typeof NestedRoutingTypes)[keyof typeof NestedRoutingTypes];

/**
 * Keyed by the text that stands in the link, not by the member name: 'gamelineup' is shown as
 * 'lineup' and 'positiongraph' as 'tracker'.
 */
export const NestedRoutingTypeToDisplay: Readonly<Record<NestedRoutingTypes, string>> = Object.freeze({
  momentum: 'momentum',
  gamelineup: 'lineup',
  scorebook: 'scorebook',
  positiongraph: 'tracker',
});

/**
 * Numbering starts at 1, which leaves 0 for a link written without section or contest type. Such a
 * link reads back with an undefined contestType.
 */
export const PlayerRatingContestTypeToRoutingSection: Readonly<Record<PlayerRatingContestTypes, number>> =
  Object.freeze({
    [PlayerRatingContestTypes.Game]: 1,
    [PlayerRatingContestTypes.Sport]: 2,
    [PlayerRatingContestTypes.Day]: 3,
  });

/**
 * These numbers travel in the id place of a leaderboard link, where readId refuses 0, so none of
 * them may be 0. GetPath does not consult this table: its caller passes the number itself as type,
 * for example 5 for Season. A leaderboard type without an entry has no number to pass.
 */
export const KarmaLeaderboardTypesToId: Readonly<Partial<Record<KarmaLeaderboardTypes, number>>> =
  Object.freeze({
    [KarmaLeaderboardTypes.Weekly]: 1,
    [KarmaLeaderboardTypes.Monthly]: 2,
    [KarmaLeaderboardTypes.RegularSeason]: 3,
    [KarmaLeaderboardTypes.Postseason]: 4,
    [KarmaLeaderboardTypes.Season]: 5,
  });

/** The table read the other way round. */
function turned<K extends string, V extends string | number>(table: Readonly<Partial<Record<K, V>>>) {
  // Object.entries gives the keys as text, hence the string bound on K, while the values keep
  // their type. A map compares without conversion, so 2 is found and '2' is not; the decoded ids
  // are therefore made numbers first. If two keys share a value, the last one wins. Unlike a plain
  // object, a map finds nothing under inherited names such as 'constructor'.
  return new Map(Object.entries(table).map(([key, value]) => [value as V, key as K]));
}

/**
 * An unknown kind number gives undefined, which readId passes on as a link without a type.
 */
export const ValueToRoutingType = turned(RoutingTypesToValue);
/**
 * For an unknown sport number readId puts General in place of the undefined found here.
 */
export const ValueToSportType = turned(SportTypeToValue);
/**
 * Section 2 gives Sport; 0 or a number above 3 gives undefined.
 */
export const RoutingSectionPlayerRatingContestType = turned(PlayerRatingContestTypeToRoutingSection);
/**
 * Turns the fourth number of a leaderboard link back into its period: 1 gives Weekly, 5 gives
 * Season.
 */
export const KarmaLeaderboardIdToType = turned(KarmaLeaderboardTypesToId);
/**
 * Decides which links can lead to a reply: GetCommentReplyParamsFromPath gives null for a kind
 * that has no entry.
 */
export const RoutingTypeToActivityEntity = turned(ActivityEntityToRoutingType);
