// Names and values that the client shares with its server. The backend imports this module too, so it
// imports nothing.
//
// Values travel in request paths, as record keys and joined with "_" or ",". Text values therefore hold
// letters and digits only, unless they are written out here, and none reads as a whole number: JavaScript
// would move it to the front of a record that is walked in order.

export type ValueOf<T> = T[keyof T];

/** A record in which each member's value is its own name. */
export function enumOf<const Member extends string>(...members: Member[]): { readonly [M in Member]: M } {
  return Object.freeze(Object.fromEntries(members.map((member) => [member, member]))) as {
    readonly [M in Member]: M;
  };
}

/** Shown to users in places ("Select Player..."), so the values stay readable. */
export const ActivityEntities = enumOf(
  'User',
  'Player',
  'Team',
  'Game',
  'Tag',
  'Play',
  'Post',
  'News',
  'PlayerBoxScore',
  'TeamBoxScore',
  'Challenge',
  'CardTrade',
  'Group',
  'UserPass',
  'Card',
  'Pack',
  'StatTrackerGroup',
  'Badge',
  'CardAlbum',
  'Album',
  'PlayerRatingContest',
  'Stretch',
  'TeamStretch',
  'IntelliSearch',
  'UserDraftLineups',
  'CardMarketplaceListing',
  'CardMarketplaceOffer',
  'PredictionPosition',
  'PredictionFutures',
  'PredictionMarket',
  'Sport',
  'Comment',
  'General',
  'Booster',
  'MetricPlay',
  'Ranking',
);
export type ActivityEntities = ValueOf<typeof ActivityEntities>;

export const ActivityTypes = enumOf(
  'Announcement',
  'Notification',
  'Mention',
  'Reply',
  'HostRequest',
  'General',
);
export type ActivityTypes = ValueOf<typeof ActivityTypes>;

/** Both foul tips read alike but are calls of their own. */
export const BaseballPitchCalls = enumOf(
  'CalledStrike',
  'SwingingStrike',
  'SwingingStrikeBlocked',
  'AutomaticStrikeClockViolation',
  'AutomaticStrikeTimeoutViolation',
  'Ball',
  'BallInDirt',
  'Foul',
  'FoulTip',
  'FoulTipAlternate',
  'FoulBunt',
  'MissedBunt',
  'HitByPitch',
  'InPlayOut',
  'InPlayRuns',
  'InPlayNoOut',
  'AutomaticBall',
  'PitchOut',
  'AutomaticBallIntentional',
  'AutomaticBallClockViolation',
);
export type BaseballPitchCalls = ValueOf<typeof BaseballPitchCalls>;

/**
 * The `type` of a play. Feeds of every sport look for `Period` and `Timeout`, so each sport's table has
 * both, with the same value.
 */
export const BaseballPlayTypes = enumOf(
  'HomeRun',
  'Triple',
  'Double',
  'Single',
  'AtBat',
  'General',
  'Period',
  'Timeout',
);
export type BaseballPlayTypes = ValueOf<typeof BaseballPlayTypes>;

/** Positions are shown and compared as the server sends them: the value is the abbreviation itself. */
export const BaseballPositions = enumOf(
  'P',
  'SP',
  'DH',
  'CF',
  'OF',
  'IF',
  'C',
  'LF',
  'RF',
  'TWP',
  'SS',
  '1B',
  '2B',
  '3B',
  'PH',
  'PR',
);
export type BaseballPositions = ValueOf<typeof BaseballPositions>;

export const BasketballPlayTypes = enumOf(
  'FieldGoalMade',
  'FreeThrows',
  'Block',
  'Steal',
  'Rebound',
  'TechnicalFoul',
  'Ejection',
  'General',
  'Period',
  'Timeout',
);
export type BasketballPlayTypes = ValueOf<typeof BasketballPlayTypes>;

export const BasketballPositions = enumOf('G', 'PG', 'SG', 'F', 'SF', 'PF', 'C');
export type BasketballPositions = ValueOf<typeof BasketballPositions>;

export const BattleRoyaleUserEntryTypes = enumOf('Default', 'Custom');
export type BattleRoyaleUserEntryTypes = ValueOf<typeof BattleRoyaleUserEntryTypes>;

export const CardMarketplaceListingTypes = enumOf('Card', 'UserPassSerial', 'UserPassFull');
export type CardMarketplaceListingTypes = ValueOf<typeof CardMarketplaceListingTypes>;

export const CardMarketplaceOfferStatuses = Object.freeze({
  Open: 'open',
  Accepted: 'accepted',
  Rejected: 'rejected',
  Cancelled: 'cancelled',
  Expired: 'expired',
});
export type CardMarketplaceOfferStatuses = ValueOf<typeof CardMarketplaceOfferStatuses>;

export const CardMarketplaceSocketEvents = enumOf('ListingEnded', 'BidUpdate');
export type CardMarketplaceSocketEvents = ValueOf<typeof CardMarketplaceSocketEvents>;

export const ChallengeBattleStatuses = enumOf('Accepted', 'Open', 'Final', 'Expired', 'Revised', 'Wash');
export type ChallengeBattleStatuses = ValueOf<typeof ChallengeBattleStatuses>;

export const ChallengeStatlineStatuses = enumOf('Open', 'Final', 'Wash');
export type ChallengeStatlineStatuses = ValueOf<typeof ChallengeStatlineStatuses>;

export const ChannelTypes = enumOf('GroupDirectMessage', 'DirectMessage');
export type ChannelTypes = ValueOf<typeof ChannelTypes>;

export const CollectingCardSources = enumOf('Crafting', 'UserPassSettings');
export type CollectingCardSources = ValueOf<typeof CollectingCardSources>;

/** A level on the scale of a card's `rarity`: higher is rarer. */
export const CollectingRarities = Object.freeze({
  Epic: 4,
});
export type CollectingRarities = ValueOf<typeof CollectingRarities>;

export const CommentKarmaTypes = enumOf('Upvote', 'Downvote');
export type CommentKarmaTypes = ValueOf<typeof CommentKarmaTypes>;

export const CommentSocketEvents = enumOf('UserTyping');
export type CommentSocketEvents = ValueOf<typeof CommentSocketEvents>;

export const CommentViewFrames = enumOf('Default');
export type CommentViewFrames = ValueOf<typeof CommentViewFrames>;

export const CommentViews = enumOf('Recent', 'Top');
export type CommentViews = ValueOf<typeof CommentViews>;

export const ConnectionTypes = enumOf('Friend', 'Follower', 'Following', 'FriendRequest');
export type ConnectionTypes = ValueOf<typeof ConnectionTypes>;

export const CraftingRequirementTypes = enumOf('CollectingCategory', 'Trait');
export type CraftingRequirementTypes = ValueOf<typeof CraftingRequirementTypes>;

export const CraftingRewardTypes = enumOf('TopPlayerSeason', 'TopPlayerMonth', 'TopPlayerWeek');
export type CraftingRewardTypes = ValueOf<typeof CraftingRewardTypes>;

export const EmojiModifiers = enumOf(
  'Default',
  'LightSkinTone',
  'MediumLightSkinTone',
  'MediumSkinTone',
  'MediumDarkSkinTone',
  'DarkSkinTone',
);
export type EmojiModifiers = ValueOf<typeof EmojiModifiers>;

export const Environments = enumOf('Prod', 'Test', 'Dev');
export type Environments = ValueOf<typeof Environments>;

export const ExploreEntities = Object.freeze({
  Player: ActivityEntities.Player,
  Team: ActivityEntities.Team,
  Tag: ActivityEntities.Tag,
});
export type ExploreEntities = ValueOf<typeof ExploreEntities>;

export const ExploreTagCategories = enumOf('General', 'Celebrations');
export type ExploreTagCategories = ValueOf<typeof ExploreTagCategories>;

/** A record's `type` is compared with these and with `ActivityEntities`, so the values are the same. */
export const FollowTypes = Object.freeze({
  Player: ActivityEntities.Player,
  Team: ActivityEntities.Team,
  Tag: ActivityEntities.Tag,
});
export type FollowTypes = ValueOf<typeof FollowTypes>;

export const GameFeedViewFrames = enumOf('Default');
export type GameFeedViewFrames = ValueOf<typeof GameFeedViewFrames>;

export const GameFeedViews = enumOf('Recent', 'Top', 'All', 'Favorites');
export type GameFeedViews = ValueOf<typeof GameFeedViews>;

export const GameMarketsSocketEvents = enumOf('MarketUpdated');
export type GameMarketsSocketEvents = ValueOf<typeof GameMarketsSocketEvents>;

export const GameSocketEvents = enumOf(
  'Updated',
  'UpdatedFavoritePlays',
  'PostAdded',
  'InteractionCountsUpdated',
  'EmojiCountsUpdated',
  'MarketUpdated',
);
export type GameSocketEvents = ValueOf<typeof GameSocketEvents>;

export const GameStatsSocketEvents = enumOf('Updated', 'LeaderboardUpdated');
export type GameStatsSocketEvents = ValueOf<typeof GameStatsSocketEvents>;

export const GameStatuses = enumOf('Scheduled', 'InProgress', 'Final', 'Postponed', 'Suspended', 'Canceled');
export type GameStatuses = ValueOf<typeof GameStatuses>;

export const GolfPlayTypes = enumOf(
  'Hole',
  'Albatross',
  'Eagle',
  'Birdie',
  'Par',
  'Bogey',
  'DoubleBogey',
  'TripleBogey',
  'QuadBogeyPlus',
  'Period',
  'Timeout',
);
export type GolfPlayTypes = ValueOf<typeof GolfPlayTypes>;

/** What the server sends on the `Comments` socket; `CommentSocketEvents` is what the client sends there. */
export const GroupChatSocketEvents = enumOf(
  'TypingInfo',
  'CommentAdded',
  'CommentKarmaUpdated',
  'CommentDeleted',
);
export type GroupChatSocketEvents = ValueOf<typeof GroupChatSocketEvents>;

export const GroupFeedSocketEvents = enumOf(
  'ItemAdded',
  'CommentAdded',
  'ReplyAdded',
  'CommentDeleted',
  'TypingInfo',
  'CommentKarmaUpdated',
  'UserTyping',
);
export type GroupFeedSocketEvents = ValueOf<typeof GroupFeedSocketEvents>;

export const GroupMemberStatuses = enumOf('Active', 'Banned');
export type GroupMemberStatuses = ValueOf<typeof GroupMemberStatuses>;

/** Bits: a member's rights are joined in one number. */
export const GroupPermissions = Object.freeze({
  Comment: 1,
  Reply: 2,
  Invite: 4,
  CommentModerate: 8,
  CommunityModerate: 16,
  Moderate: 32,
  Manage: 64,
});
export type GroupPermissions = ValueOf<typeof GroupPermissions>;

export const GroupsSocketEvents = enumOf('GroupUpdated');
export type GroupsSocketEvents = ValueOf<typeof GroupsSocketEvents>;

export const GroupTypes = enumOf('Kivo', 'Default');
export type GroupTypes = ValueOf<typeof GroupTypes>;

export const HockeyPlayTypes = enumOf(
  'Goal',
  'ShotOnGoal',
  'BlockedShot',
  'Hit',
  'Fight',
  'Penalty',
  'ShootoutGoal',
  'ShootoutMissedShot',
  'ShootoutShotOnGoal',
  'Period',
  'Timeout',
);
export type HockeyPlayTypes = ValueOf<typeof HockeyPlayTypes>;

export const HockeyPositions = enumOf('G', 'LW', 'RW', 'D', 'C');
export type HockeyPositions = ValueOf<typeof HockeyPositions>;

export const HomeSocketEvents = enumOf('GamesUpdated');
export type HomeSocketEvents = ValueOf<typeof HomeSocketEvents>;

/** Folder names in media paths. */
export const ImageSizes = Object.freeze({
  ExtraSmall: 'extrasmall',
  Small: 'small',
  Medium: 'medium',
  Large: 'large',
});
export type ImageSizes = ValueOf<typeof ImageSizes>;

/** Single characters, typed by the user. */
export const InlineTriggers = Object.freeze({
  Mention: '@',
  Emoji: ':',
});
export type InlineTriggers = ValueOf<typeof InlineTriggers>;

export const InlineTypes = enumOf('Text', 'Emoji', 'Mention', 'KivoLink', 'Link');
export type InlineTypes = ValueOf<typeof InlineTypes>;

export const IntelliSearchSocketEvents = enumOf('IntelliSearchUpdated', 'EmojiCountsUpdated');
export type IntelliSearchSocketEvents = ValueOf<typeof IntelliSearchSocketEvents>;

export const KarmaInteractionTypes = enumOf('Comment', 'React', 'Share', 'Watch');
export type KarmaInteractionTypes = ValueOf<typeof KarmaInteractionTypes>;

export const KarmaLeaderboardTypes = enumOf(
  'Daily',
  'Weekly',
  'Monthly',
  'RegularSeason',
  'Postseason',
  'Season',
);
export type KarmaLeaderboardTypes = ValueOf<typeof KarmaLeaderboardTypes>;

export const KarmaTypes = enumOf('Poll', 'Comment', 'Host', 'Interact', 'General');
export type KarmaTypes = ValueOf<typeof KarmaTypes>;

export const LeaderboardVisibilityTypes = enumOf('All');
export type LeaderboardVisibilityTypes = ValueOf<typeof LeaderboardVisibilityTypes>;

export const LiveFeedSocketEvents = enumOf('PlaysAdded', 'PlaysUpdated', 'MetadataUpdated', 'PostAdded');
export type LiveFeedSocketEvents = ValueOf<typeof LiveFeedSocketEvents>;

export const MarketSocketEvents = enumOf('MarketUpdated');
export type MarketSocketEvents = ValueOf<typeof MarketSocketEvents>;

export const MediaCategories = enumOf(
  'Team',
  'Player',
  'Game',
  'Emoji',
  'User',
  'UserBanner',
  'Play',
  'Album',
  'CardAlbum',
  'CardAlbumBackground',
  'Group',
  'UserPassEntity',
  'MetaImage',
);
export type MediaCategories = ValueOf<typeof MediaCategories>;

export const MediaTypes = enumOf('Image', 'Video');
export type MediaTypes = ValueOf<typeof MediaTypes>;

export const MentionTypes = enumOf('User', 'Group');
export type MentionTypes = ValueOf<typeof MentionTypes>;

export const MessageChannelSocketEvents = enumOf(
  'MessageSent',
  'UserTyping',
  'AddMessageUpvote',
  'RemoveMessageUpvote',
);
export type MessageChannelSocketEvents = ValueOf<typeof MessageChannelSocketEvents>;

export const MMAPlayTypes = enumOf('Round', 'Period', 'Timeout');
export type MMAPlayTypes = ValueOf<typeof MMAPlayTypes>;

export const NewsSocketEvents = enumOf('NewsUpdated');
export type NewsSocketEvents = ValueOf<typeof NewsSocketEvents>;

export const NewsTypes = enumOf('General', 'Birthday', 'Injury', 'Trade', 'Streak');
export type NewsTypes = ValueOf<typeof NewsTypes>;

export const NFLPlayTypes = enumOf(
  'Touchdown',
  'Rush',
  'PassCompleted',
  'PassIntercepted',
  'Fumble',
  'Safety',
  'Sack',
  'FieldGoal',
  'BlockedKick',
  'TwoPointConversion',
  'General',
  'Period',
  'Timeout',
);
export type NFLPlayTypes = ValueOf<typeof NFLPlayTypes>;

export const NFLPositions = enumOf('QB', 'RB', 'WR', 'TE', 'DL', 'LB', 'DB', 'K', 'P', 'OL');
export type NFLPositions = ValueOf<typeof NFLPositions>;

export const NodeTypes = enumOf(
  'Paragraph',
  'Poll',
  'BattleRoyaleEntry',
  'Pool',
  'PlayerRatingContest',
  'Bracket',
  'Trivia',
  'PlayerStretchStats',
  'TeamStretchStats',
  'PlayerStatLeader',
  'TeamStatLeader',
  'PlayerBoxScore',
  'TeamBoxScore',
  'Play',
  'Game',
  'PredictionMarket',
  'PredictionFutures',
  'EntityRankOrder',
);
export type NodeTypes = ValueOf<typeof NodeTypes>;

export const PlayerBoxScoreSocketEvents = enumOf(
  'PlayerBoxScoreUpdated',
  'PulseUpdated',
  'EmojiCountsUpdated',
);
export type PlayerBoxScoreSocketEvents = ValueOf<typeof PlayerBoxScoreSocketEvents>;

export const PlayerRatingContestSocketEvents = enumOf('Updated');
export type PlayerRatingContestSocketEvents = ValueOf<typeof PlayerRatingContestSocketEvents>;

export const PlayerRatingContestTypes = Object.freeze({
  Game: 'game',
  Sport: 'sport',
  Day: 'day',
});
export type PlayerRatingContestTypes = ValueOf<typeof PlayerRatingContestTypes>;

export const PlayFeedViewFrames = enumOf(
  'Default',
  'Favorites',
  'Day',
  'Week',
  'Month',
  'Season',
  'AllTimePostseason',
  'AllTime',
  'Custom',
);
export type PlayFeedViewFrames = ValueOf<typeof PlayFeedViewFrames>;

export const PlayFeedViews = enumOf('Recent', 'Top', 'Lowest');
export type PlayFeedViews = ValueOf<typeof PlayFeedViews>;

export const PlaySocketEvents = enumOf(
  'PlayUpdated',
  'RaffleStarted',
  'RaffleEntryUpdated',
  'RaffleEnded',
  'PulseUpdated',
  'UFCScoresUpdated',
  'EmojiCountsUpdated',
);
export type PlaySocketEvents = ValueOf<typeof PlaySocketEvents>;

export const PositionGraphSocketEvents = enumOf('Updated');
export type PositionGraphSocketEvents = ValueOf<typeof PositionGraphSocketEvents>;

export const PostSocketEvents = enumOf('PostUpdated', 'EmojiCountsUpdated');
export type PostSocketEvents = ValueOf<typeof PostSocketEvents>;

export const PredictionMarketOrderSocketEvents = enumOf('MarketUpdated', 'OrderUpdated', 'GetExpectedPayout');
export type PredictionMarketOrderSocketEvents = ValueOf<typeof PredictionMarketOrderSocketEvents>;

/** Lower case in request paths, unlike `ActivityEntities`. */
export const RankingEntities = Object.freeze({
  Player: 'player',
  Team: 'team',
});
export type RankingEntities = ValueOf<typeof RankingEntities>;

/** Periods of 7 days, 30 days, the season and all time. */
export const RankingTypes = Object.freeze({
  Tertiary: 'tertiary',
  Secondary: 'secondary',
  Primary: 'primary',
  AllTime: 'alltime',
});
export type RankingTypes = ValueOf<typeof RankingTypes>;

export const ScoresSocketEvents = enumOf('GamesUpdated');
export type ScoresSocketEvents = ValueOf<typeof ScoresSocketEvents>;

export const SeasonTypes = enumOf(
  'RegularSeason',
  'Postseason',
  'Preseason',
  'Offseason',
  'AllStar',
  'Championship',
  'All',
);
export type SeasonTypes = ValueOf<typeof SeasonTypes>;

/** Lower case, as Node hands headers to a server. */
export const ServerHeaders = Object.freeze({
  KivoAuthInfo: 'kivo-auth-info',
  KivoDeviceType: 'kivo-device-type',
  KivoDeviceName: 'kivo-device-name',
  KivoDeviceUuid: 'kivo-device-uuid',
  KivoVersion: 'kivo-version',
});
export type ServerHeaders = ValueOf<typeof ServerHeaders>;

export const SoccerPlayTypes = enumOf(
  'Goal',
  'ShotOnGoal',
  'ShotOffTarget',
  'Corner',
  'RedCard',
  'VAR',
  'PenaltyAwarded',
  'PenaltyMissed',
  'ShootoutGoal',
  'ShootoutAttSaved',
  'ShootoutAttMissed',
  'Period',
  'Timeout',
);
export type SoccerPlayTypes = ValueOf<typeof SoccerPlayTypes>;

export const SoccerPositions = enumOf('G', 'F', 'D', 'M', 'Sub');
export type SoccerPositions = ValueOf<typeof SoccerPositions>;

/**
 * Events of every connection. No other event of a socket may have the same text, nor one of Socket.IO's
 * own ("connect", "disconnect" and the like).
 */
export const SocketEvents = enumOf(
  'JoinRoom',
  'LeaveRoom',
  'InitialData',
  'RefreshData',
  'ShallowRefreshData',
);
export type SocketEvents = ValueOf<typeof SocketEvents>;

export const SocketTypes = enumOf(
  'User',
  'Home',
  'Scores',
  'Game',
  'Comments',
  'Groups',
  'GroupFeed',
  'GameStats',
  'Play',
  'Post',
  'IntelliSearch',
  'News',
  'Player',
  'PlayerBoxScore',
  'TeamBoxScore',
  'Team',
  'Tag',
  'MessageChannel',
  'LiveFeed',
  'ItemShop',
  'PlayerRatingContest',
  'Trivia',
  'Trending',
  'CardMarketplace',
  'CardMarketplaceListing',
  'PredictionMarketOrder',
  'GameMarkets',
  'SportMarkets',
  'Market',
  'PositionGraph',
);
export type SocketTypes = ValueOf<typeof SocketTypes>;

/** Bits: the server sends one number for each sport. */
export const SportFeatures = Object.freeze({
  Squads: 1,
  StatTracking: 2,
  SeasonStats: 4,
  PlayerFeatures: 8,
  TeamFeatures: 16,
});
export type SportFeatures = ValueOf<typeof SportFeatures>;

export const SportMarketsSocketEvents = enumOf('MarketUpdated');
export type SportMarketsSocketEvents = ValueOf<typeof SportMarketsSocketEvents>;

/**
 * Leagues, then the families they belong to; `Soccer` is both. `General` stands where something has no
 * sport, `All` where it spans all of them.
 */
export const SportTypes = Object.freeze({
  All: 'all',
  General: 'General',
  NBA: 'NBA',
  WNBA: 'WNBA',
  NFL: 'NFL',
  NCAAF: 'NCAAF',
  NCAAM: 'NCAAM',
  MLB: 'MLB',
  NCAABB: 'NCAABB',
  NHL: 'NHL',
  F1: 'F1',
  EPL: 'EPL',
  UCL: 'UCL',
  MLS: 'MLS',
  FIFA: 'FIFA',
  WBC: 'WBC',
  UFC: 'UFC',
  Golf: 'Golf',
  Soccer: 'Soccer',
  Basketball: 'Basketball',
  Football: 'Football',
  Hockey: 'Hockey',
  Baseball: 'Baseball',
  MMA: 'MMA',
});
export type SportTypes = ValueOf<typeof SportTypes>;

export const StatCategories = enumOf('Offense', 'Defense');
export type StatCategories = ValueOf<typeof StatCategories>;

export const StatsModes = enumOf('Averages', 'Totals');
export type StatsModes = ValueOf<typeof StatsModes>;

export const TeamBoxScoreSocketEvents = enumOf('TeamBoxScoreUpdated', 'EmojiCountsUpdated');
export type TeamBoxScoreSocketEvents = ValueOf<typeof TeamBoxScoreSocketEvents>;

/** Part of picture names ("orangefire.webp") and saved on devices. */
export const ThemeColors = Object.freeze({
  Blue: 'blue',
  Green: 'green',
  Yellow: 'yellow',
  Red: 'red',
  Purple: 'purple',
  Orange: 'orange',
  Pink: 'pink',
  DarkBlue: 'darkblue',
  LightBlue: 'lightblue',
  BrightBlue: 'brightblue',
  DarkGreen: 'darkgreen',
  LightGreen: 'lightgreen',
  BrightGreen: 'brightgreen',
  DarkYellow: 'darkyellow',
  LightYellow: 'lightyellow',
  BrightYellow: 'brightyellow',
  DarkRed: 'darkred',
  LightRed: 'lightred',
  BrightRed: 'brightred',
  DarkPurple: 'darkpurple',
  LightPurple: 'lightpurple',
  BrightPurple: 'brightpurple',
  DarkOrange: 'darkorange',
  LightOrange: 'lightorange',
  BrightOrange: 'brightorange',
  DarkPink: 'darkpink',
  LightPink: 'lightpink',
  BrightPink: 'brightpink',
  Custom: 'custom',
});
export type ThemeColors = ValueOf<typeof ThemeColors>;

/** A name from the time zone database. */
export const TimeZones = Object.freeze({
  Eastern: 'America/New_York',
});
export type TimeZones = ValueOf<typeof TimeZones>;

export const TrendingSocketEvents = enumOf('ActivitiesUpdated');
export type TrendingSocketEvents = ValueOf<typeof TrendingSocketEvents>;

export const TriviaSocketEvents = enumOf(
  'StateUpdated',
  'ViewerCountUpdated',
  'UserStatusUpdated',
  'RankDisplayUpdated',
);
export type TriviaSocketEvents = ValueOf<typeof TriviaSocketEvents>;

export const TriviaStates = enumOf('NotStarted', 'Countdown', 'Answering', 'Results', 'Finished');
export type TriviaStates = ValueOf<typeof TriviaStates>;

export const TwoFactorTypes = enumOf('PhoneNumber', 'Email');
export type TwoFactorTypes = ValueOf<typeof TwoFactorTypes>;

export const UserAuthTypes = Object.freeze({
  Email: 'email',
  Phone: 'phone',
});
export type UserAuthTypes = ValueOf<typeof UserAuthTypes>;

export const UserBadgeCategories = enumOf(
  'General',
  'Karma',
  'Rank',
  'Upvotes',
  'Games',
  'Polls',
  'Challenges',
);
export type UserBadgeCategories = ValueOf<typeof UserBadgeCategories>;

export const UserFeedTypes = enumOf('Comment', 'Follow', 'General');
export type UserFeedTypes = ValueOf<typeof UserFeedTypes>;

export const UserPrivacySettingTypes = enumOf(
  'ReplyAllowedVisibility',
  'MessageVisibility',
  'FriendVisibility',
  'StatsVisibility',
  'ConnectionVisibility',
  'FeedVisibility',
  'MentionVisibility',
  'ReplyVisibility',
  'TradeNotiVisibility',
  'OfferNotiVisibility',
);
export type UserPrivacySettingTypes = ValueOf<typeof UserPrivacySettingTypes>;

export const UserProfileSectionTypes = enumOf(
  'About',
  'Stats',
  'Favorites',
  'DraftStats',
  'Cards',
  'CardAlbums',
  'Badges',
  'Leaderboard',
  'Statlines',
  'Albums',
  'Brawls',
);
export type UserProfileSectionTypes = ValueOf<typeof UserProfileSectionTypes>;

export const UserSocketEvents = enumOf(
  'ActivityChallengesUpdated',
  'ActivityUpdated',
  'ActivityMessagesUpdated',
  'ActivityMessageRequestsUpdated',
  'LiveGameInfoUpdated',
  'CardPullCountUpdated',
);
export type UserSocketEvents = ValueOf<typeof UserSocketEvents>;

export const UserStatuses = enumOf('Unverified', 'Verified');
export type UserStatuses = ValueOf<typeof UserStatuses>;

export const VerifiedTypes = enumOf('Player', 'Kivo');
export type VerifiedTypes = ValueOf<typeof VerifiedTypes>;

/** Folder names in media paths. */
export const VideoSizes = Object.freeze({
  Medium: 'medium',
});
export type VideoSizes = ValueOf<typeof VideoSizes>;

export const VirtualCurrencyBalanceHoldTypes = enumOf('ListingBid', 'CardOffer', 'PredictionMarket');
export type VirtualCurrencyBalanceHoldTypes = ValueOf<typeof VirtualCurrencyBalanceHoldTypes>;

export const VisibilityTypes = enumOf('All', 'Following', 'Friends', 'None');
export type VisibilityTypes = ValueOf<typeof VisibilityTypes>;

/** Stands in place of a season, in request and link paths too. */
export const CareerSeasonKey = 'career';

export const CraftingTopPlayerRewardTypes: readonly string[] = Object.freeze([
  CraftingRewardTypes.TopPlayerSeason,
  CraftingRewardTypes.TopPlayerMonth,
  CraftingRewardTypes.TopPlayerWeek,
]);

export const DefaultGroupMemberPermissions =
  GroupPermissions.Comment | GroupPermissions.Reply | GroupPermissions.Invite;

// Keys of a play's `display` record, beside fields such as `clock`, `detail` and `extra`.
export const DefaultStatsKey = 'defaultStats';
export const FantasyPointKey = 'fantasyPoints';

/** A key inside a player's entry of a play's `metadata`. */
export const FantasyStatsKey = 'fantasyStats';

/** A key of a play's `metadata`, beside player ids: must not look like one. */
export const FreeThrowsKey = 'freeThrows';

/** The statuses after which a game does not go on. */
export const FinalGameStatuses: Readonly<Partial<Record<GameStatuses, true>>> = Object.freeze({
  [GameStatuses.Final]: true,
  [GameStatuses.Canceled]: true,
});

/** "Visible to every cohort". Cohorts have the bits from 2 upwards; 1 is the one they leave free. */
export const FullVisibilityValue = 1;

export const InlineTriggerToType: Readonly<Record<string, InlineTypes | undefined>> = Object.freeze({
  [InlineTriggers.Mention]: InlineTypes.Mention,
  [InlineTriggers.Emoji]: InlineTypes.Emoji,
});

/** Demo builds count games as live and invent pictures and numbers. */
export const IsDemoing: boolean = process.env.EXPO_PUBLIC_DEMO === 'true';

/** Builds for store screenshots show fixed sample numbers. */
export const IsEmulating: boolean = process.env.EXPO_PUBLIC_EMULATE === 'true';

/** The product's own community group. Packed into link ids, where 0 means no section. */
export const KivoGroupId = 1;

/** The version of what client and server say to each other, not the app's own. */
export const KivoVersion = '1.0.0';

/** A comment this deep hands new replies on to its parent. Top-level comments have depth 0. */
export const MaxCommentDepth = 1;

export const MinPasswordLength = 8;

/** The privacy settings that can be set to `VisibilityTypes.None`. */
export const NonePrivacySettingTypes: Readonly<Partial<Record<UserPrivacySettingTypes, true>>> =
  Object.freeze({
    [UserPrivacySettingTypes.MessageVisibility]: true,
    [UserPrivacySettingTypes.FriendVisibility]: true,
    [UserPrivacySettingTypes.StatsVisibility]: true,
    [UserPrivacySettingTypes.ConnectionVisibility]: true,
    [UserPrivacySettingTypes.FeedVisibility]: true,
    [UserPrivacySettingTypes.MentionVisibility]: true,
    [UserPrivacySettingTypes.ReplyVisibility]: true,
    [UserPrivacySettingTypes.TradeNotiVisibility]: true,
    [UserPrivacySettingTypes.OfferNotiVisibility]: true,
  });

export const SocketRoomsForSocket = Object.freeze({
  [SocketTypes.Game]: Object.freeze({ Favorites: 'Favorites' }),
});

/** A stat type becomes the `type` of a stat cell; no other cell that the server sends may have it. */
const StatTypes = enumOf('FantasyStats');

export const SportToStatTypes: Readonly<Partial<Record<SportTypes, typeof StatTypes>>> = Object.freeze({
  [SportTypes.Basketball]: StatTypes,
  [SportTypes.Football]: StatTypes,
  [SportTypes.Hockey]: StatTypes,
  [SportTypes.Baseball]: StatTypes,
  [SportTypes.Soccer]: StatTypes,
  [SportTypes.MMA]: StatTypes,
  [SportTypes.Golf]: StatTypes,
});

/** The sports offered until the server has sent its list. A new device opens on the first. */
export const SupportedSportList: readonly SportTypes[] = Object.freeze([
  SportTypes.NBA,
  SportTypes.WNBA,
  SportTypes.NFL,
  SportTypes.NCAAM,
  SportTypes.MLB,
  SportTypes.NCAABB,
  SportTypes.NHL,
  SportTypes.NCAAF,
  SportTypes.UFC,
  SportTypes.Golf,
  SportTypes.Soccer,
]);

/** Length of one segment of usage time. */
export const TimeSegmentsLengthMs = 60_000;

/** Least time between two typing notices of a user. */
export const TypingThrottleTimeMs = 3_000;

/** Digits of a confirmation code. Its field has room for five. */
export const UserAuthCodeLength = 5;
