/*
 * Works out the two texts of a screen header, the title and the small line above it, from a
 * route's name and parameters. Two maps, one per text, hold either a fixed string or a function of
 * the parameters, and `read` resolves both kinds. Some functions look into the game, tag, album
 * and channel stores at call time and fall back to a general word, so a caller that observes those
 * stores can redraw when the data arrives. Several details are paired with their label so that the
 * same word does not appear twice; change such pairs together.
 */
import { ActivityEntityDisplay, RankingEntityDisplay } from '@/constants/EntityDisplay';
import {
  type ActivityEntities,
  ActivityTypes,
  type RankingEntities,
  type SportTypes,
} from '@/constants/SharedConstants';
import { SportTypeDisplay } from '@/constants/sports/SportDisplay';
import { StringTools } from '@/core/tools/StringTools';
import { AlbumStore } from '@/models/cards/AlbumStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { GameStore } from '@/models/sports/GameStore';
import { TagStore } from '@/models/sports/TagStore';
import { RoutingSectionPlayerRatingContestType } from '@/navigation/links/RoutingTypes';
import type { ScreenName, ScreenParams } from '@/navigation/ScreenParams';

export interface HeaderRoute {
  name: string;
  /** As they come: from links, from other screens, or not at all. */
  params?: object;
}

/**
 * With `never` as the default parameter, functions that expect different parameters all fit into
 * one map. The price is that they cannot be called without a cast, which `read` does.
 */
type Label<Params = never> = string | ((params: Params) => string | null | undefined);
/**
 * Used with `satisfies` below, this checks each key against the known screen names and types each
 * function's parameters by its screen.
 */
type Labels = { [Name in ScreenName]?: Label<NonNullable<ScreenParams[Name]>> };

const entityWord = ({ entityType }: { entityType?: ActivityEntities }) =>
  entityType && ActivityEntityDisplay[entityType];

/** "Card", or the kind of card: "Player Card". */
const kindOf = (thing: string) => (params: { entityType?: ActivityEntities }) => {
  // With the entity type Player this gives "Player Card"; without an entity type, or with one that
  // has no display word, the bare "Card" remains.
  const kind = entityWord(params);
  return kind ? `${StringTools.Capitalize(kind)} ${thing}` : thing;
};

/**
 * The reset case wins over the user name. With neither, the result is undefined and the header has
 * no label, since a listed route does not fall back to its name.
 */
const credentialLabel = ({ authResetChip, userName }: ScreenParams['PasswordSignupComplete']) =>
  authResetChip ? 'Reset password' : userName?.toLowerCase();

function gameLabel(params: ScreenParams['Game']) {
  const game = GameStore.GetGame(params as Parameters<typeof GameStore.GetGame>[0]);
  // Tested before the teams, so a tournament keeps this title even if it has teams.
  if (game?.isTournament) return 'Tournament';
  // Away team first, as in "ALD @ SUN". Both teams are needed; until the game and its two teams
  // are there, the title is "Game".
  return game?.awayTeam && game.homeTeam ? `${game.awayTeam.key} @ ${game.homeTeam.key}` : 'Game';
}

function tagLabel(params: ScreenParams['Tag']) {
  const tag = TagStore.GetTag(params as Parameters<typeof TagStore.GetTag>[0]);
  return tag ? `#${tag.hashTag}` : 'Tag';
}

/** A link brings no name. */
const albumLabel = ({ albumId, albumName }: ScreenParams['Album']) =>
  AlbumStore.GetAlbum(albumId)?.name ?? albumName;

/**
 * The stored name goes before the one in the parameters, which may be older or absent.
 */
const galleryLabel = ({ cardAlbumId, albumName }: ScreenParams['CardAlbum']) =>
  AlbumStore.GetAlbum(cardAlbumId, true)?.name ?? albumName;

/**
 * The default covers a missing karma only, so 0 is shown as "0 karma" and 12345 as "12,345 karma".
 */
function karmaLabel({ karma = 0, type }: ScreenParams['KarmaFeed']) {
  return `${StringTools.AddCommaToInteger(karma)} ${type === 'commentKarma' ? 'upvotes' : 'karma'}`;
}

/** Routes that are not here are called by their own name. */
const labels = new Map<string, Label>(
  Object.entries({
    Team: 'Team',
    Player: 'Player',
    ForgotPassword: 'Forgot password',
    Login: 'Log in',
    StatTrackers: 'Trackers',
    KarmaLeaderboard: 'Leaderboards',
    EntityCardList: 'Cards',
    PlayerBoxScore: 'Performance',
    CardMarketplaceListing: 'Auction',
    CardMarketplaceOffer: 'Offer',
    TeamBoxScore: 'Performance',
    ExplorePlays: 'Plays',
    ExploreNews: 'Reports',
    StatLeaders: 'Stat leaders',
    StatsSettings: 'Stats',
    AccountSettings: 'Account',
    News: 'Report',
    GroupsManage: 'Groups',
    MainMenu: 'Kivo',
    PlayerRatingContest: 'Lineup',
    MutedUsers: 'Muted members',
    EntityCollectionStats: 'Collection stats',
    UserMarketplaceAuctions: 'Auctions',
    CardMarketplace: 'Auctions',
    UserMarketplaceListings: 'Listings',
    UserMarketplaceOffers: 'Offers',
    Predictions: 'Predictions',
    BlockedUsers: 'Blocked members',
    GameViewer: 'Games',
    TeamCompare: 'Compare Teams',
    PlayerCompare: 'Compare Players',
    Comment: 'Comment',
    Notifications: 'Notifications',
    UserCardPulls: 'Pulls',
    UserCardHistoricalEarnings: 'On This Day',
    UserCardCollection: 'Cards',
    AdvancedStatLeaderboard: 'Advanced stats',
    StatTrackerGroup: 'Tracker',
    StatTrackerAllGroups: 'All trackers',
    MessageRequests: 'Message requests',
    GroupExplore: 'Explore groups',
    UserVirtualCurrency: 'Zib',
    Referrals: 'Referrals',
    PlayerStretch: 'Splits',
    TeamStretch: 'Splits',
    UserDraftLineups: 'Daily Draft Lineups',
    IntelliSearch: 'Dazer',
    PredictionPosition: 'Prediction',
    PredictionMarket: 'Market',
    PredictionFutures: 'Futures',
    BaseballScorebook: 'Scorebook',
    Game: gameLabel,
    Tag: tagLabel,
    // `||` rather than `??`, here and in similar rows, so that an empty string also gets the
    // general word.
    Awards: ({ awardLabel }) => awardLabel || 'Awards',
    AuthCodeConfirmation: credentialLabel,
    CreateAccount: credentialLabel,
    PasswordSignupComplete: credentialLabel,
    // The entity may come from a link and match nothing in the display table; the lookup then
    // yields undefined and the plain title is used.
    Rankings: ({ entity }) => {
      const word = RankingEntityDisplay[entity as RankingEntities];
      return word ? `${word} rankings` : 'Rankings';
    },
    // "Chat" covers three cases: no channel id, a channel that the store does not have, and one
    // without a display name.
    MessageChannel: ({ channelId }) =>
      (channelId && MessageChannelStore.GetMessageChannel({ channelId })?.displayName) || 'Chat',
    CardAlbum: (params) => galleryLabel(params) ?? 'Gallery',
    Album: (params) => albumLabel(params) ?? 'Album',
    ExploreMetricPlays: ({ headerLabel }) => headerLabel || 'Plays',
    ExplorePerformances: ({ headerLabel }) => headerLabel || 'Performances',
    CollectingCategoryLeaderboard: ({ label }) => label || 'Category',
    // No general word here: without a `label` parameter the title is undefined.
    PassCollectionShopSectionList: ({ label }) => label,
    PassCollectionCards: kindOf('Cards'),
    MoreActivity: ({ type }) =>
      type === ActivityTypes.Announcement ? 'Latest announcements' : 'Latest notifications',
    NotificationEntity: ({ header }) => header || 'Notification',
    Scores: ({ teamName }) => teamName || 'Scores',
    UserPassEntity: kindOf('Card'),
    UserPassViewer: kindOf('Card'),
    EntityCardViewer: kindOf('Card'),
    KarmaFeed: karmaLabel,
    SquadPlays: ({ name }) => name || 'Squad',
    SquadPerformances: ({ name }) => name || 'Squad',
    PollResultUserList: ({ label }) => label,
    EntityCollectionDisplay: ({ headerLabel }) => headerLabel,
    PassCollectionDisplay: ({ headerLabel }) => headerLabel,
  } satisfies Labels),
);

const sportLabel = ({ sport }: { sport?: SportTypes }) => sport && SportTypeDisplay[sport]?.label;
const userName = (params: { userName?: string }) => params.userName;

/**
 * All or nothing: "NBA 2023" needs both parts, and a sport without a season gives null rather than
 * "NBA" alone.
 */
function sportAndSeason(params: { sport?: SportTypes; seasonDisplay?: string }) {
  const sport = sportLabel(params);
  return sport && params.seasonDisplay ? `${sport} ${params.seasonDisplay}` : null;
}

/** The small line above the label. */
const details = new Map<string, Label>(
  Object.entries({
    MessageChannel: 'Messages',
    NotificationEntity: 'Notifications',
    KarmaFeed: userName,
    UserVirtualCurrency: userName,
    UserCardCollection: userName,
    SquadPlays: 'Plays',
    SquadPerformances: 'Performances',
    CollectingCategoryLeaderboard: 'Leaderboard',
    // Shown only when the label is a real name. An album called "Dunks" gets "Album" above it; an
    // unnamed one already has "Album" as its label, and the detail stays empty.
    Album: (params) => albumLabel(params) && 'Album',
    CardAlbum: (params) => galleryLabel(params) && 'Gallery',
    // Parameters from a link may be text, so "2" is turned into 2 before the lookup. A missing
    // section becomes NaN.
    PlayerRatingContest: ({ section }) => RoutingSectionPlayerRatingContestType.get(Number(section)),
    // Mirrors the label: with a team name, that is the title and "Scores" moves up here; otherwise
    // "Scores" is the title and the sport stands above it.
    Scores: (params) => (params.teamName ? 'Scores' : sportLabel(params)),
    Comment: entityWord,
    EntityCardList: entityWord,
    Team: sportLabel,
    Game: sportLabel,
    Player: sportLabel,
    Awards: sportLabel,
    ExplorePlays: sportLabel,
    ExploreMetricPlays: sportLabel,
    ExplorePerformances: sportLabel,
    ExploreNews: sportLabel,
    'Top players': sportLabel,
    PlayerCompare: sportLabel,
    TeamCompare: sportLabel,
    Tag: sportLabel,
    GameViewer: sportLabel,
    StatTrackerAllGroups: sportLabel,
    PassCollectionShopSectionList: sportLabel,
    EntityCollectionStats: sportAndSeason,
    PassCollectionCards: sportAndSeason,
    PassCollectionDisplay: sportAndSeason,
    EntityCollectionDisplay: sportAndSeason,
    PollResultUserList: ({ subLabel }) => subLabel,
    UserDraftLineups: ({ label }) => label,
  } satisfies Labels),
);

/**
 * The empty object lets the functions destructure their parameters when a route has none. It
 * replaces undefined only, not null.
 */
const read = (label: Label | undefined, params: object = {}) =>
  typeof label === 'function' ? label(params as never) : label;

export class ScreenHeaderTools {
  static GetHeaderLabel({ name, params }: HeaderRoute): string | null | undefined {
    // Asks `has` instead of testing the result, so a listed route whose function finds nothing
    // returns undefined, while an unlisted one such as Standings is titled by its own name.
    return labels.has(name) ? read(labels.get(name), params) : name;
  }

  /**
   * Unlike the label there is no fallback to the route's name: an unlisted route has no detail.
   */
  static GetHeaderDetail({ name, params }: HeaderRoute): string | null | undefined {
    return read(details.get(name), params);
  }
}
