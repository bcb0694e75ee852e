/*
 * Describes the rows a feed can hold, with types alone and nothing left at run time.
 * `FeedItemFields` maps each row type to the data it carries, and `FeedItem` joins every entry
 * with the shared identity fields into a union, so that testing `type` narrows the rest. FeedTools
 * builds such rows, Feed compares and lays them out, and row components such as BarChartItem take
 * their props from a single entry. A type added to the map joins `FeedRowType` and the union by
 * itself.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type {
  BrawlTrophyRecord,
  LeaderboardTrophyRecord,
  LeaderboardUserRecord,
  PlayerTrophyRecord,
  RankedDayRecord,
} from '@/api/records/achievements';
import type { ActivityRecord } from '@/api/records/activity';
import type { AlbumContentRecord, FeaturedCard, FeaturedCardRow } from '@/api/records/albums';
import type { CollectionEntity, ShopFeedItem } from '@/api/records/cards';
import type { Day, Id, Season, Timestamp } from '@/api/records/common';
import type { EphemeralInfoRecord } from '@/api/records/content';
import type { ContestEntry, ContestEntryInfo, ContestRecord } from '@/api/records/contests';
import type { CurrencyTransaction } from '@/api/records/currency';
import type { RankedGame } from '@/api/records/games';
import type { GroupRecord } from '@/api/records/groups';
import type { NewsRecord } from '@/api/records/news';
import type {
  PassDayEarnings,
  PassEarningsBreakdown,
  PassShopItem,
  UserPassRecord,
} from '@/api/records/passes';
import type { PollResultRecord } from '@/api/records/polls';
import type {
  BarChartRecord,
  ConferenceStats,
  PlayerRecord,
  PlayerStatsInfo,
  TeamRecord,
  TeamStatsInfo,
} from '@/api/records/stats';
import type { FavoriteRecord, SkinRecord, UserRecord } from '@/api/records/users';
import type { IconName } from '@/constants/IconName';
import type { ExploreEntities, SportTypes } from '@/constants/SharedConstants';
import type { AlbumModel } from '@/models/cards/AlbumModel';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import type { PostModel } from '@/models/fans/PostModel';
import type { GameModel } from '@/models/sports/GameModel';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { PlayModel } from '@/models/sports/PlayModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import type { EmptyStateProps } from '@/ui/feedback/EmptyState';

interface PlayFields {
  play: PlayModel;
  period?: number;
  createdAt?: Timestamp;
  /**
   * Being a plain value, a switch here makes Feed draw the row again even though `play` is still
   * the same model.
   */
  isExpanded?: boolean;
}

/**
 * A heading made for a day sets `day` and has no play, which is why the play fields are partial
 * here.
 */
interface TimingFields extends Partial<PlayFields> {
  day?: Day | null;
  label?: string;
}

/** Of the models there is the one that the content's `type` names. */
export interface AlbumContentFields {
  content: AlbumContentRecord;
  play?: PlayModel | null;
  playerBoxScore?: PlayerBoxScoreModel | null;
  teamBoxScore?: TeamBoxScoreModel | null;
  game?: GameModel | null;
  news?: NewsRecord | null;
}

/**
 * Both fields are optional because a row may act through something else, as ActivityHeader does
 * with `onPress`.
 */
interface ScreenLink {
  screen?: string;
  screenProps?: object;
}

/**
 * Generic over the stats record, so that player and team rows share one shape: `Info` is
 * PlayerStatsInfo for the one and TeamStatsInfo for the other.
 */
export interface SeasonStatsFields<Info> {
  sport?: SportTypes;
  team?: TeamRecord | null;
  statsInfo?: Info | null;
  statsInfoByConference?: ConferenceStats<Info>[] | null;
}

/** The default skin, which is the profile itself, has no `skinId`. */
type ListedSkin = Pick<SkinRecord, 'isActive' | 'displayInfo'> & { skinId: Id | null };

/**
 * A cut-down box score. FeedTools copies the player, value and id out of each model, so a row can
 * list its neighbours without carrying their models.
 */
interface PlayerBoxScoreInfo {
  player?: PlayerRecord | null;
  value?: number | null;
  playerBoxScoreId: Id;
}

/** What a row carries, by the value of its type in `FeedItemTypes`. The types not named here belong to other lists. */
export interface FeedItemFields {
  Activity: { activity: ActivityRecord };
  ActivityHeader: ScreenLink & {
    header: string;
    buttonText?: string;
    buttonIcon?: IconName;
    rightButtonIcon?: IconName;
    /** In place of opening `screen`. */
    onPress?: () => unknown;
  };
  AlbumContent: AlbumContentFields;
  AlbumContentList: AlbumContentFields;
  BarChartItem: { header?: string | null; data?: BarChartRecord['data'] | null };
  BrawlTrophyListItem: { trophy: BrawlTrophyRecord };
  Countdown: { dateTime: Timestamp; preText?: string; postText?: string };
  /**
   * Feed takes a first row with the id 'empty' as no content, so the rows that replace it are
   * shown even when the list is scrolled away from its top.
   */
  Empty: EmptyStateProps;
  EntityPassListItem: { item: CollectionEntity; sport: SportTypes; season: Season };
  /**
   * With a null `info` the row keeps its place in the list, but its component draws nothing.
   */
  EphemeralInfo: { info?: EphemeralInfoRecord | null };
  FollowEntity: Pick<FavoriteRecord, 'entityId' | 'sport' | 'avatar' | 'backgroundColor' | 'tag'> & {
    entityType: ExploreEntities;
    label: string;
    /** After the sport. */
    detail?: string | null;
  };
  /**
   * FeedTools sets `detail` to 'time' for games under day headings and falls back to 'date' in a
   * plain list.
   */
  Game: { game: GameModel; detail?: 'date' | 'day' | 'time'; highlightTeamId?: Id | null };
  GameContextItem: { gameId: Id; sport: SportTypes };
  GamePacksUpsell: { gameId: Id; sport: SportTypes };
  /**
   * One row holds several games, so its height follows their number: the tests expect 136 for none
   * and 256 for two.
   */
  Games: { games: readonly GameModel[] };
  GeneralListItem: { label: string; onPress?: () => unknown };
  GroupListItem: { group: GroupRecord; onLeaveGroup?: (groupId: Id) => void };
  Header: TimingFields;
  LeaderboardTrophyListItem: { trophy: LeaderboardTrophyRecord };
  LeaderboardUserItem: {
    user: LeaderboardUserRecord;
    rankDetail?: string;
    /**
     * Changes the height too: a user of rank 3 is 64 high, but 40 with this set, the same as a
     * user without a rank.
     */
    hidePodiumDisplay?: boolean;
    isFloat?: boolean;
  };
  MessageChannel: {
    channel: MessageChannelModel;
    isRequest?: boolean;
    /** The conversation was deleted from the inbox. */
    onHideChannel?: (channel: MessageChannelModel) => void;
  };
  MetricPlay: { play: PlayModel };
  News: { news: NewsRecord };
  PassCollectionShopEntity: { item: PassShopItem; season?: Season };
  Play: PlayFields;
  PlayCollectionShopFeedItem: { item: ShopFeedItem };
  Player: { player: PlayerRecord; numberType?: string };
  PlayerBoxScore: {
    playerBoxScore: PlayerBoxScoreModel;
    playerBoxScoreInfos?: readonly PlayerBoxScoreInfo[];
  };
  PlayerRatingContestFeedItem: { contestInfo: ContestEntryInfo };
  PlayerRatingLineupItem: { entry: ContestEntry; contest: ContestRecord };
  PlayerSeasonStats: SeasonStatsFields<PlayerStatsInfo> & {
    player: PlayerRecord;
    playerId: Id;
    careerStatsInfo?: PlayerStatsInfo | null;
    style?: StyleProp<ViewStyle>;
  };
  PlayerTrophyCaseItem: { trophy: PlayerTrophyRecord; player: PlayerRecord };
  PlayerTrophyListItem: { trophy: PlayerTrophyRecord };
  PollResult: { result: PollResultRecord; pollId: Id; isWinning?: boolean; isSelected?: boolean };
  Post: { post: PostModel; createdAt?: Timestamp; showGame?: boolean };
  ProfileSkinListItem: {
    skin: ListedSkin;
    /** With the skin laid over it. */
    user?: Partial<UserRecord> | null;
    onDelete?: (skin: ListedSkin) => unknown;
    onSetActive?: (skin: ListedSkin) => unknown;
  };
  /**
   * The record's fields lie in the row itself, not under one key, so Feed compares the plain ones
   * among them and draws the row again when one differs.
   */
  RankedUserDayItem: RankedDayRecord & { style?: StyleProp<ViewStyle> };
  RankedUserGameItem: RankedGame & { style?: StyleProp<ViewStyle> };
  Spacing: { height: number };
  TeamBoxScore: { teamBoxScore: TeamBoxScoreModel };
  TeamSeasonStats: SeasonStatsFields<TeamStatsInfo> & {
    /**
     * Narrows the optional, nullable field of SeasonStatsFields: the intersection makes it
     * required, so a team row cannot be built without stats.
     */
    statsInfo: TeamStatsInfo;
    teamName?: string;
    style?: StyleProp<ViewStyle>;
  };
  TextButtonItem: ScreenLink & { text: string };
  Timeout: PlayFields;
  Timing: TimingFields;
  Transaction: { item: CurrencyTransaction; style?: StyleProp<ViewStyle> };
  /**
   * The index signature admits further fields of any name, so the compiler does not catch a
   * misspelt one here.
   */
  User: { user: UserRecord; [field: string]: unknown };
  UserAlbumListItem: { album: AlbumModel; isCardAlbumSection?: boolean };
  UserFeaturedCardListItem: { featured: FeaturedCard };
  UserFeaturedCardRowListItem: { row: FeaturedCardRow };
  UserPassCardListItem: { userPass: UserPassRecord };
  UserPassEarningsDayBreakdownItem: PassEarningsBreakdown;
  UserPassEarningsItem: Omit<PassDayEarnings, 'day'> & {
    sport: SportTypes;
    isHighlighted?: boolean;
    style?: StyleProp<ViewStyle>;
  };
}

export type FeedRowType = keyof FeedItemFields;

/**
 * Joined to every row, so an entry of FeedItemFields should not reuse these names for something
 * else. Feed also finds its last shown row among new ones by `id`.
 */
interface RowIdentity<Type> {
  type: Type;
  /** Unique within one list. */
  id: Id;
  /** How many entries the row counts as. */
  length?: number;
  /** A row is drawn again when this changes. A change inside its record shows only if the row observes that. */
  value?: unknown;
}

/**
 * Maps over the type names and then indexes by the same names, which yields a union with one
 * member per type. `FeedItem<'Spacing'>` is the identity fields plus `height`, while plain
 * `FeedItem` is any row. Intersecting `RowIdentity<Type>` with `FeedItemFields[Type]` directly
 * would lose the tie between a type and its own fields.
 */
export type FeedItem<Type extends FeedRowType = FeedRowType> = {
  [Each in Type]: RowIdentity<Each> & FeedItemFields[Each];
}[Type];
