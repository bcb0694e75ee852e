/*
 * Ties each socket type to the class that serves it and to the rules for holding such a
 * connection. The mapping is plain data: it opens nothing itself, and whoever holds a connection
 * looks up the entry by its `SocketTypes` value and applies the flags and messages found there. As
 * the record is keyed by the whole enum, a new member of `SocketTypes` does not compile until it
 * has an entry here. An entry with nothing but a `Class` closes with its screen, works signed out
 * and demands no parameters.
 */
import { SocketTypes } from '@/constants/SharedConstants';
import * as Sockets from './SocketClasses';

/**
 * The two flags are independent, and one left out counts as no. `SocketTypes.User` sets both,
 * `SocketTypes.MessageChannel` needs an account but is not kept alive, and `SocketTypes.Game` is
 * kept alive without needing one. The keys of `required` are parameter names, yet they are typed
 * as plain strings: the compiler does not notice when a parameter is renamed elsewhere, so its key
 * here has to be changed by hand.
 */
interface SocketTypeInfo {
  Class: Sockets.SocketClass;
  /** Stays connected while another screen covers the one that holds it. */
  isKeptAlive?: boolean;
  /** Stays closed while nobody is signed in. */
  needsAccount?: boolean;
  /** The parameters that a component must supply, with the message for the developer who forgets one. */
  required?: Readonly<Record<string, string>>;
}

/**
 * The constant's name matters as much as its text. Entries use it in shorthand, so `required: {
 * sport }` means `{ sport: 'sport is required' }`, and renaming the constant would also rename the
 * parameter that those entries demand. Entries whose message names the kind of socket write it out
 * instead.
 */
const sport = 'sport is required';

/** How components hold each type of live connection. */
export const SocketTypeTable: Readonly<Record<SocketTypes, SocketTypeInfo>> = {
  [SocketTypes.User]: {
    Class: Sockets.UserSocket,
    needsAccount: true,
    isKeptAlive: true,
    required: { userId: 'userId is required' },
  },
  [SocketTypes.Home]: {
    Class: Sockets.HomeSocket,
    required: { sport },
  },
  [SocketTypes.Scores]: { Class: Sockets.ScoresSocket },
  [SocketTypes.Game]: {
    Class: Sockets.GameSocket,
    isKeptAlive: true,
    required: { sport, gameId: 'gameId is required to initialize a game socket' },
  },
  [SocketTypes.Comments]: {
    Class: Sockets.CommentSocket,
    isKeptAlive: true,
    required: {
      entityType: 'entityType is required to initialize a comment socket',
      entityId: 'entityId is required to initialize a comment socket',
    },
  },
  [SocketTypes.Groups]: { Class: Sockets.GroupsSocket },
  [SocketTypes.GroupFeed]: {
    Class: Sockets.GroupFeedSocket,
    required: { groupId: 'groupId is required to initialize a group chat socket' },
  },
  [SocketTypes.GameStats]: {
    Class: Sockets.GameStatsSocket,
    required: { sport, gameId: 'gameId is required to initialize a game stats socket' },
  },
  [SocketTypes.Play]: {
    Class: Sockets.PlaySocket,
    required: { playId: 'playId is required to initialize a play socket' },
  },
  [SocketTypes.Post]: {
    Class: Sockets.PostSocket,
    required: { postId: 'postId is required to initialize a post socket' },
  },
  [SocketTypes.IntelliSearch]: {
    Class: Sockets.IntelliSearchSocket,
    required: { searchId: 'searchId is required to initialize an intelli search socket' },
  },
  [SocketTypes.News]: {
    Class: Sockets.NewsSocket,
    required: { newsId: 'newsId is required to initialize a news socket' },
  },
  [SocketTypes.Player]: {
    Class: Sockets.PlayerSocket,
    required: { sport, playerId: 'playerId is required to initialize a player socket' },
  },
  [SocketTypes.PlayerBoxScore]: {
    Class: Sockets.PlayerBoxScoreSocket,
    required: { playerBoxScoreId: 'playerBoxScoreId is required to initialize a player box score socket' },
  },
  [SocketTypes.TeamBoxScore]: {
    Class: Sockets.TeamBoxScoreSocket,
    required: { teamBoxScoreId: 'teamBoxScoreId is required to initialize a team box score socket' },
  },
  [SocketTypes.Team]: {
    Class: Sockets.TeamSocket,
    required: { sport, teamId: 'teamId is required to initialize a team socket' },
  },
  [SocketTypes.Tag]: {
    Class: Sockets.TagSocket,
    required: { sport, tagId: 'tagId is required to initialize a tag socket' },
  },
  [SocketTypes.MessageChannel]: {
    Class: Sockets.MessageChannelSocket,
    needsAccount: true,
    required: { channelId: 'channelId is required' },
  },
  [SocketTypes.LiveFeed]: { Class: Sockets.LiveFeedSocket },
  [SocketTypes.ItemShop]: { Class: Sockets.ItemShopSocket },
  [SocketTypes.PlayerRatingContest]: {
    Class: Sockets.PlayerRatingContestSocket,
    required: {
      contestId: 'contestId is required to initialize a player rating contest socket',
      contestType: 'contestType is required to initialize a player rating contest socket',
    },
  },
  [SocketTypes.Trivia]: {
    Class: Sockets.TriviaSocket,
    required: { triviaId: 'triviaId is required to initialize a trivia socket' },
  },
  [SocketTypes.Trending]: { Class: Sockets.TrendingSocket },
  [SocketTypes.CardMarketplace]: { Class: Sockets.CardMarketplaceSocket },
  [SocketTypes.CardMarketplaceListing]: { Class: Sockets.CardMarketplaceSocketListing },
  [SocketTypes.PredictionMarketOrder]: {
    Class: Sockets.PredictionMarketOrderSocket,
    required: { marketId: 'marketId is required to initialize a prediction market socket' },
  },
  [SocketTypes.GameMarkets]: {
    Class: Sockets.GameMarketsSocket,
    isKeptAlive: true,
    required: { sport, gameId: 'gameId is required to initialize a game markets socket' },
  },
  [SocketTypes.SportMarkets]: { Class: Sockets.SportMarketsSocket, isKeptAlive: true, required: { sport } },
  [SocketTypes.Market]: { Class: Sockets.MarketSocket },
  [SocketTypes.PositionGraph]: {
    Class: Sockets.PositionGraphSocket,
    required: { sport, gameId: 'gameId is required to initialize a position graph socket' },
  },
};
