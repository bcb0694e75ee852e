/*
 * Describes the data that the backend keeps and sends: teams, players, games and their plays,
 * users with what belongs to them, and the account around each user. It holds types alone, so
 * nothing is checked at run time and whoever builds a record must fill it correctly. Games and
 * plays carry whole teams beside the team ids, which lets a client show them without another
 * request. `Account` wraps a `User` together with contact data, the password hash and the unseen
 * state.
 */
import type {
  ActivityEntities,
  ActivityTypes,
  CommentKarmaTypes,
  FollowTypes,
  GameStatuses,
  GroupTypes,
  SeasonTypes,
  SportTypes,
  TwoFactorTypes,
  UserStatuses,
} from '../src/constants/SharedConstants';
import type { RichText } from './richText';

// The records as they go over the wire. Times are ISO texts, days are YYYY-MM-DD.

export interface Team {
  id: number;
  sport: SportTypes;
  key: string;
  abbr: string;
  name: string;
  shortName: string;
  avatar: string;
  primaryColorKivo: string;
}

export interface Player {
  id: number;
  sport: SportTypes;
  teamId: number;
  firstName: string;
  lastName: string;
  displayName: string;
  position: string;
  jerseyNumber: number;
  avatar: string;
  hasInjuryInfo: boolean;
  injuryStatus: string | null;
  injuryBodyPart: string | null;
}

export interface EmojiCount {
  emojiId: string;
  count: number;
  createdAt: string;
}

/** Texts that the client shows as they are. */
export interface GameDisplay {
  primary: string;
  secondary: string | null;
  tertiary: string | null;
  isClutchTime: boolean;
  /**
   * The scores as text, which may be null, whereas `homeTeamScore` and `awayTeamScore` of the game
   * are numbers throughout.
   */
  homeScoreDisplay: string | null;
  awayScoreDisplay: string | null;
  isHomeLoss: boolean;
  isAwayLoss: boolean;
}

export interface BaseballContext {
  balls: number;
  strikes: number;
  outs: number;
  /**
   * Keyed by base. A base without a runner has no key, so empty bases are `{}` and not three
   * nulls.
   */
  runners: Partial<Record<1 | 2 | 3, number>>;
}

export interface Game {
  id: number;
  sport: SportTypes;
  status: GameStatuses;
  dateTime: string;
  /**
   * Null where no end is recorded, so test it before parsing it as a time.
   */
  gameEndDateTime: string | null;
  day: string;
  season: number;
  seasonType: SeasonTypes;
  priority: number;
  channel: string | null;
  homeTeamId: number;
  awayTeamId: number;
  homeTeamKey: string;
  awayTeamKey: string;
  /**
   * The id, the key and the whole record name the same team. The type doesn't tie them together,
   * so code that changes one must change all three.
   */
  homeTeam: Team;
  awayTeam: Team;
  homeTeamScore: number;
  awayTeamScore: number;
  period: number;
  timeRemainingMinutes: number;
  timeRemainingSeconds: number;
  possessionTeamId: number | null;
  /**
   * Null is not 0 here: 0 says that no timeouts are left, null that there is no count to show.
   */
  homeTimeoutsLeft: number | null;
  awayTimeoutsLeft: number | null;
  numTimeoutsTotal: number | null;
  pointSpread: number | null;
  spreadTeamId: number | null;
  /**
   * Baseball is the only sport with a context type, so code for the others must expect null.
   */
  contextInfo: BaseballContext | null;
  display: GameDisplay;
  viewCount: number;
  impressionCount: number;
  activityCount: number;
  commentCount: number;
  value: string | null;
}

export interface FollowRecord {
  entityId: number;
  sport: SportTypes;
  type: FollowTypes;
  avatar: string | null;
  createdAt: string;
}

export interface GroupRecord {
  id: number;
  name: string;
  type: GroupTypes;
  avatar: string | null;
  isPublic: boolean;
  permissions: number;
  hasComments: boolean;
  memberCount: number;
}

export interface ThemeInfo {
  theme: string;
  themeColor?: string;
  customThemeColorHex?: string;
}

export interface User {
  id: string;
  userName: string;
  name: string;
  status: UserStatuses;
  avatarKey: string | null;
  bannerKey: string | null;
  extraBannerKeys: string[];
  /**
   * Both named fields may be missing. Any further key is let through as `unknown` and has to be
   * narrowed before use.
   */
  additionalInfo: { bio?: RichText; themeInfo?: ThemeInfo; [extra: string]: unknown };
  following: FollowRecord[];
  followingUpdatedAt: string;
  groups: GroupRecord[];
  passes: unknown[];
  flags: Record<string, boolean>;
  featureFlags: Record<string, boolean>;
  karma: number;
  isHost: boolean;
  isVerified: boolean;
  predictionsEnabled: boolean;
  profileSections: string[];
  sportPriority: SportTypes[];
  privacySettings: Record<string, string>;
  virtualCurrencyBalance: number;
  cardCount: number;
  createdAt: string;
}

export interface Skin {
  id: number;
  userId: string;
  isActive: boolean;
  priority: number;
  /**
   * Any subset of the user's fields. A key left out differs from one set to null, since
   * `avatarKey: null` is itself a value.
   */
  displayInfo: Partial<User>;
}

/** Something that happened to a person. */
export interface Activity {
  id: number;
  type: ActivityTypes;
  bumpedAt: string;
  entity: string;
  contentId: number;
  sport: string | null;
  commentId: number | null;
  groupId: number | null;
  /**
   * Partial, so the type doesn't promise even an `id` or a `userName`.
   */
  createdBy: Partial<User>;
  additionalInfo: Record<string, unknown>;
}

/** What a person has not looked at yet. The client shows badges for it. */
export interface Unseen {
  /**
   * Null means that nothing is waiting. Marking it as seen puts null back rather than a count of
   * 0.
   */
  activity: { count: number; bumpedAt: string } | null;
  /**
   * By channel id. The entry is deleted once the channel is seen, so test for the key and don't
   * expect a count of 0.
   */
  channels: Record<string, { count: number }>;
  messageRequests: { bumpedAt: string } | null;
  connections: { friendRequestInfo?: unknown } | null;
  /**
   * A set of group ids, written as an object because a `Set` would turn into `{}` in JSON. An id
   * that is not in it has nothing unseen.
   */
  groups: Record<number, true>;
  cardOffers: number;
  cardPulls: number;
}

/** What the server knows of a person. Only `user` is ever sent whole. */
export interface Account {
  user: User;
  /** Newest first. */
  activities: Activity[];
  unseen: Unseen;
  email: string | null;
  phoneNumber: string | null;
  countryCode: string | null;
  phonePrefix: string | null;
  /**
   * Null where the account has no password. The login route then refuses whatever password is
   * sent.
   */
  passwordHash: string | null;
  twoFactorType: TwoFactorTypes | null;
  skins: Skin[];
  /** What the person reacted with, by play. */
  emojiOfPlay: Map<number, string>;
  pushToken: string | null;
  timeSegments: number;
}

export interface KarmaVote {
  commentId: number;
  type: CommentKarmaTypes;
}

export interface EntityKey {
  entityType: ActivityEntities;
  /**
   * A text, although teams and players have numeric ids: convert before comparing, as `'7' === 7`
   * is false.
   */
  entityId: string;
}

export interface PlayClock {
  period: string;
  time: string | null;
  isClutchTime: boolean;
}

export interface PlayDisplay {
  clock: PlayClock;
  detail: string | null;
  extra: unknown[];
  isEmphasized: boolean;
  /** Further keys hold texts by player id, such as a player's line after the play. */
  [key: string]: unknown;
}

export interface Play {
  id: number;
  sport: SportTypes;
  gameId: number;
  season: number;
  seasonType: SeasonTypes;
  day: string;
  type: string;
  label: string;
  metricLabel: string | null;
  /**
   * Null, like `team`, where a play belongs to no team. The home and away teams are there in any
   * case.
   */
  teamId: number | null;
  team: Team | null;
  opponentTeamId: number | null;
  homeTeamId: number;
  awayTeamId: number;
  homeTeam: Team;
  awayTeam: Team;
  homeTeamScore: number;
  awayTeamScore: number;
  /** What the play added to its team's score. */
  points: number;
  period: number;
  timeRemainingMinutes: number;
  timeRemainingSeconds: number;
  /**
   * A play names up to three players, each as a record and as an id. Both may be null, so check
   * them before reading a name.
   */
  primaryPlayer: Player | null;
  primaryPlayerId: number | null;
  secondaryPlayer: Player | null;
  secondaryPlayerId: number | null;
  tertiaryPlayer: Player | null;
  tertiaryPlayerId: number | null;
  /** From -10 to 10: how much it did for its team. */
  value: number;
  visibleInGameFeed: boolean;
  createdAt: string;
  kivoCreatedAt: string;
  updatedAt: string;
  /** Null on the first play of each game, as old records have it: clients must bear that. */
  emojis: EmojiCount[] | null;
  commentCount: number;
  impressionCount: number;
  tags: unknown[];
  tagInfo: unknown[];
  display: PlayDisplay;
  additionalInfo: Record<string, unknown>;
  metadata: Record<string, unknown>;
}
