import type {
  ActivityEntities,
  FollowTypes,
  MentionTypes,
  SportTypes,
  ThemeColors,
  TwoFactorTypes,
  UserAuthTypes,
  UserFeedTypes,
  UserPrivacySettingTypes,
  UserProfileSectionTypes,
  UserStatuses,
  VisibilityTypes,
} from '@/constants/SharedConstants';
import type { BadgeRecord, LeaderboardTrophyRecord, PlayerTrophyRecord } from './achievements';
import type { Id, MenuOptionRecord, RefusableAnswer, Timestamp } from './common';
import type { PlayRecord } from './content';
import type { ContentDocument } from './documents';
import type { GroupRecord } from './groups';
import type { UserPassSummary } from './passes';
import type { PlayerRecord, TagRecord, TeamRecord } from './stats';

/**
 * A user as the server tells of one: the signed-in user's own record holds every field, a row in a list only
 * those that name and picture the user.
 */
export interface UserRecord {
  id: string;
  userName: string;
  name?: string | null;
  status?: UserStatuses;
  createdAt?: Timestamp;
  isVerified?: boolean;

  avatarKey?: string | null;
  /** A picture of the user's pass for what is talked about, in place of the avatar. */
  entityAvatar?: string | null;
  bannerKey?: string | null;
  extraBannerKeys?: string[];
  emblemIds?: string[];
  flairId?: string | null;
  themeColor?: ThemeColors | null;
  additionalInfo?: UserAdditionalInfo | null;
  /** The athlete that the user is. */
  player?: PlayerRecord | null;
  aboutVerifiedDisplay?: string | null;
  profileSections?: UserProfileSectionTypes[] | null;

  following?: FollowRecord[];
  followingUpdatedAt?: Timestamp | null;
  groups?: GroupRecord[];
  passes?: UserPassSummary[];
  sportPriority?: SportTypes[] | null;
  privacySettings?: PrivacySettings | null;

  flags?: UserFlags;
  featureFlags?: UserFeatureFlags;
  isHost?: boolean;
  predictionsEnabled?: boolean;

  karma?: number;
  karmaDelta?: number;
  virtualCurrencyBalance?: number;
  cardCount?: number;
  badges?: BadgeRecord[];
  numBadges?: number;
  trophies?: LeaderboardTrophyRecord[];
  leaderboardTrophyCount?: number;
  playerTrophies?: PlayerTrophyRecord[];
  statlineTrophyCount?: number;
  daysTopHundred?: number;
  gamesTopTen?: number;
  gameViews?: number;
  commentKarma?: number;
  pollWins?: number;
  pollRecord?: { wins?: number };

  /** What stands between the reader and this user. */
  connectionInfo?: ConnectionInfo;
  isUserBlocked?: boolean;

  /** Fields that the server left out of this copy because they have not changed. */
  unsentKeys?: string[];
}

/** Social handles and links, which teams and players have too. */
export interface SocialLinks {
  instagram?: string | null;
  twitter?: string | null;
  youtube?: string | null;
  tiktok?: string | null;
  website?: string | null;
}

export interface UserAdditionalInfo extends SocialLinks {
  bio?: ContentDocument | null;
  flairEmojiId?: string | null;
  themeInfo?: ThemeInfo | null;
  charities?: SocialLinks[];
  fanPages?: SocialLinks[];
}

export interface ThemeInfo {
  theme?: string | null;
  themeColor?: ThemeColors | null;
  customThemeColorHex?: string | null;
}

/** Staff rights. */
export interface UserFlags {
  isAdmin?: boolean;
  canBan?: boolean;
  canDeletePosts?: boolean;
  canDeletePlays?: boolean;
  canClearMedia?: boolean;
  canBoostPlays?: boolean;
  canAddTags?: boolean;
}

export interface UserFeatureFlags {
  userSuperUpvote?: boolean;
  [feature: string]: boolean | undefined;
}

export type PrivacySettings = Partial<Record<UserPrivacySettingTypes, VisibilityTypes>>;

export interface FollowRecord {
  entityId: Id;
  sport: SportTypes;
  type: FollowTypes;
  avatar?: string | null;
  createdAt?: Timestamp;
}

/** A followed entity with what its row shows. */
export interface FavoriteRecord extends FollowRecord {
  name: string;
  tag?: TagRecord | null;
  backgroundColor?: string | null;
}

/** What the server suggests to follow in one sport. */
export interface FollowExamples {
  players?: PlayerRecord[];
  teams?: TeamRecord[];
  tags?: TagRecord[];
  canSearchTeams?: boolean;
}

/** The signed-in user's connection to another, and what the other's privacy settings allow. */
export interface ConnectionInfo {
  isFollowing?: boolean;
  isFollower?: boolean;
  isFriends?: boolean;
  isFriendRequested?: boolean;
  canFriend?: boolean;
  canMessage?: boolean;
  canViewFeed?: boolean;
  canViewCounts?: boolean;
  canViewStats?: boolean;
  followerCount?: number;
  followingCount?: number;
  friendCount?: number;
  friendRequestCount?: number;
}

/** A row in a list of friends, followers or requests. */
export interface ConnectedUser extends UserRecord {
  /** When the two were connected: asks for the page after this row. */
  addedAt: Timestamp;
}

/** Friend requests that the signed-in user has not seen yet. */
export interface ActivityConnectionInfo {
  friendRequestInfo?: unknown;
}

/** Another public face of the same user: `displayInfo` is laid over the user's record. */
export interface SkinRecord {
  id: Id;
  skinId: Id;
  userId: string;
  /** Visitors see this one first. */
  isActive?: boolean;
  priority?: number;
  displayInfo?: Partial<UserRecord> | null;
}

export type SkinMap = Record<string, SkinRecord>;

export interface UserWithSkins {
  user: UserRecord;
  skins: SkinMap;
}

/** An account as its owner manages it. */
export interface AccountInfo {
  email?: string | null;
  phoneNumber?: string | null;
  /** The country's dialling code, without "+". */
  phonePrefix?: string | null;
  tfaType?: TwoFactorTypes | null;
  tfaLabel?: string;
  tfaInstructions?: string;
  loggedInDeviceDetails?: string;
  numOtherDevices?: number;
}

/** A refused sign-in names no account. */
export type SignInAnswer =
  | { success: true; user: UserRecord; deviceId: string; token: string }
  | { success: false; user?: undefined; deviceId?: undefined; token?: undefined };

export type LoginAnswer = SignInAnswer & { message?: string; tfaRequired?: boolean };

export interface SignupAnswer {
  /** The address or number already has an account. */
  exists: boolean;
  user?: Pick<UserRecord, 'id' | 'status'>;
  deviceId: string | null;
  referralCodeErrorMessage?: string;
}

export interface UserNameChangeInfo {
  emojis?: string[];
  emojiHeader?: string;
  description?: string;
}

/** An e-mail address or a phone number that the user adds to the account. */
export type NewCredential =
  | { type: typeof UserAuthTypes.Email; email: string }
  | { type: typeof UserAuthTypes.Phone; phonePrefix: string; phoneNumber: string };

export interface CredentialAnswer extends RefusableAnswer {
  /** The new credential, as it is shown: one code has been sent there, */
  confirmCredential?: string;
  /** and another to the one that the account has. */
  validateCredential?: string;
}

export interface MentionedUser extends UserRecord {
  key: string;
  mentionType: typeof MentionTypes.User;
}

/** One thing that a user did, in the feed of the user's profile. */
export interface UserFeedItem {
  id: Id;
  type: UserFeedTypes;
  createdAt: Timestamp;
  entity?: ActivityEntities;
  sport?: SportTypes;
  contentId?: Id;
  commentId?: Id;
  groupId?: Id;
  additionalInfo?: {
    // Of a general event.
    display?: string;
    emojiId?: string;
    path?: string;
    // Of a comment.
    comment?: { content?: ContentDocument | null };
    /** What the picture shows. */
    entity?: ActivityEntities;
    avatarSource?: string | null;
    createdBy?: UserRecord;
    // Of a follow.
    name?: string;
    unfollow?: boolean;
    tag?: TagRecord | null;
    // Of both.
    avatar?: string | null;
    backgroundColor?: string | null;
  };
}

/** The live moments that a new user is shown. */
export interface OnboardingInfo {
  play?: PlayRecord;
  gameId: Id;
  sport: SportTypes;
  replayNumPlays: number;
  replayPlayDelayMs: number;
  ignoreReplayPlayIds?: Id[];
}

export interface ChecklistSummary {
  checklistKey: string;
  title: string;
  subtitle?: string;
  numCompleted: number;
  totalItems: number;
  avatarSource?: string;
}

export interface ChecklistRecord {
  title: string;
  items: { key: string; label: string; completed?: boolean; detail?: string }[];
  completionDisplay?: string;
}

export interface SkinPriority {
  skinId: Id;
  priority: number;
}

export interface MemeEmojiRecord {
  id: string;
  name: string;
}

/** The ways in which one sport's fantasy points can be counted. */
export interface FantasyScoringSetting {
  sport: SportTypes;
  label: string;
  options: MenuOptionRecord[];
}

export interface ReferralEntry {
  referredUserId: string;
  user?: UserRecord | null;
  referredAt: Timestamp;
  tasks?: { label: string; isCompleted?: boolean; zib?: number | string }[];
}

export interface ReferralDashboard {
  detailInfo: {
    descriptions?: string[];
    code?: string;
    infoToShare?: string;
    details?: string[];
    remainingDisplay?: string;
    available?: number;
    completed?: number;
  };
  referralInfo: {
    description?: string;
    emptyText?: string;
    referrals?: ReferralEntry[];
  };
}

/** Whole web addresses by help key, as the server last sent them. */
export interface HelpUrls {
  version?: number;
  urls?: Readonly<Record<string, string>>;
}
