import {
  ActivityEntities,
  FollowTypes,
  KarmaLeaderboardTypes,
  PlayerRatingContestTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import { ShareableScreens } from '@/navigation/ScreenNames';

// The numbers of kinds, sports, contest sections and leaderboards are packed into link ids. The server and the
// web site read the same ids: no number here may change.

/** The kinds of thing that a link can point at. */
export const RoutingTypes = Object.freeze({
  User: 'User',
  Player: 'Player',
  Team: 'Team',
  Game: 'Game',
  Tag: 'Tag',
  Play: 'Play',
  Post: 'Post',
  News: 'News',
  Invite: 'Invite',
  Rankings: 'Rankings',
  PlayerBoxScore: 'PlayerBoxScore',
  TeamBoxScore: 'TeamBoxScore',
  MessageChannel: 'MessageChannel',
  Page: 'Page',
  KarmaLeaderboard: 'KarmaLeaderboard',
  Challenge: 'Challenge',
  CardTrade: 'CardTrade',
  Group: 'Group',
  UserPass: 'UserPass',
  Card: 'Card',
  Pack: 'Pack',
  StatTrackerGroup: 'StatTrackerGroup',
  Badge: 'Badge',
  CardAlbum: 'CardAlbum',
  Album: 'Album',
  PlayerRatingContest: 'PlayerRatingContest',
  Stretch: 'Stretch',
  TeamStretch: 'TeamStretch',
  IntelliSearch: 'IntelliSearch',
  UserDraftLineups: 'UserDraftLineups',
  CardMarketplaceListing: 'CardMarketplaceListing',
  CardMarketplaceOffer: 'CardMarketplaceOffer',
  PredictionPosition: 'PredictionPosition',
  PredictionFutures: 'PredictionFutures',
  PredictionMarket: 'PredictionMarket',
} as const);
export type RoutingTypes = keyof typeof RoutingTypes;

export const RoutingTypesToValue: Readonly<Record<RoutingTypes, number>> = Object.freeze({
  User: 1,
  Player: 2,
  Team: 3,
  Game: 4,
  Tag: 5,
  Play: 6,
  Post: 7,
  News: 15,
  Invite: 8,
  Rankings: 9,
  PlayerBoxScore: 14,
  TeamBoxScore: 22,
  MessageChannel: 10,
  Page: 11,
  KarmaLeaderboard: 12,
  Challenge: 16,
  CardTrade: 21,
  Group: 17,
  UserPass: 18,
  Card: 20,
  Pack: 29,
  StatTrackerGroup: 19,
  Badge: 23,
  CardAlbum: 24,
  Album: 25,
  PlayerRatingContest: 26,
  Stretch: 27,
  TeamStretch: 32,
  IntelliSearch: 33,
  UserDraftLineups: 28,
  CardMarketplaceListing: 30,
  CardMarketplaceOffer: 31,
  PredictionPosition: 34,
  PredictionFutures: 35,
  PredictionMarket: 36,
});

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
  CardMarketplaceListing: 'listingId',
  CardMarketplaceOffer: 'offerId',
  PredictionPosition: 'ledgerId',
  PredictionFutures: 'futuresId',
  PredictionMarket: 'marketId',
});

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

export const FollowTypeToRoutingType: Readonly<Record<FollowTypes, RoutingTypes>> = Object.freeze({
  [FollowTypes.Tag]: RoutingTypes.Tag,
  [FollowTypes.Player]: RoutingTypes.Player,
  [FollowTypes.Team]: RoutingTypes.Team,
});

export const SportTypeToValue: Readonly<Partial<Record<SportTypes, number>>> = Object.freeze({
  [SportTypes.General]: 0,
  [SportTypes.NBA]: 1,
  [SportTypes.NFL]: 2,
  [SportTypes.NCAAM]: 3,
  [SportTypes.MLB]: 4,
  [SportTypes.EPL]: 5,
  [SportTypes.UCL]: 6,
  [SportTypes.NHL]: 7,
  [SportTypes.MLS]: 8,
  [SportTypes.FIFA]: 9,
  [SportTypes.UFC]: 10,
  [SportTypes.NCAAF]: 11,
  [SportTypes.WNBA]: 12,
  [SportTypes.Soccer]: 14,
  [SportTypes.Golf]: 15,
  [SportTypes.NCAABB]: 16,
});

/** Second pieces of a game link that open a part of the game instead of a comment. */
export const NestedRoutingTypes = Object.freeze({
  Momentum: 'momentum',
  GameLineup: 'gamelineup',
  PositionGraph: 'positiongraph',
  BaseballScorebook: 'scorebook',
} as const);
export type NestedRoutingTypes = (typeof NestedRoutingTypes)[keyof typeof NestedRoutingTypes];

export const NestedRoutingTypeToDisplay: Readonly<Record<NestedRoutingTypes, string>> = Object.freeze({
  momentum: 'momentum',
  gamelineup: 'lineup',
  scorebook: 'scorebook',
  positiongraph: 'tracker',
});

export const PlayerRatingContestTypeToRoutingSection: Readonly<Record<PlayerRatingContestTypes, number>> =
  Object.freeze({
    [PlayerRatingContestTypes.Game]: 1,
    [PlayerRatingContestTypes.Sport]: 2,
    [PlayerRatingContestTypes.Day]: 3,
  });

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
  return new Map(Object.entries(table).map(([key, value]) => [value as V, key as K]));
}

export const ValueToRoutingType = turned(RoutingTypesToValue);
export const ValueToSportType = turned(SportTypeToValue);
export const RoutingSectionPlayerRatingContestType = turned(PlayerRatingContestTypeToRoutingSection);
export const KarmaLeaderboardIdToType = turned(KarmaLeaderboardTypesToId);
export const RoutingTypeToActivityEntity = turned(ActivityEntityToRoutingType);
