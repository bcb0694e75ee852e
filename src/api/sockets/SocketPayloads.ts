// The larger records that the live channel pushes.
import type {
  ActivityChallengeInfo,
  ActivityInfo,
  ActivityMessageInfo,
  ActivityMessageRequestInfo,
} from '@/api/records/activity';
import type { BySport, Day, Id, MediaSource } from '@/api/records/common';
import type { EmojiCountRecord, GameRecord, LiveGameInfo } from '@/api/records/content';
import type { ContentDocument } from '@/api/records/documents';
import type { GroupUnseenInfo } from '@/api/records/groups';
import type { ActivityConnectionInfo, HelpUrls, UserRecord } from '@/api/records/users';
import type { SportTypes } from '@/constants/SharedConstants';

export interface UserData {
  userId: string;
  /** Absent when the server no longer knows this device's sign-in. */
  user?: UserRecord;
  activityInfo: ActivityInfo | null;
  activityMessageInfo: ActivityMessageInfo | null;
  activityMessageRequestInfo: ActivityMessageRequestInfo | null;
  activityConnectionInfo: ActivityConnectionInfo | null;
  groupUnseenInfo?: GroupUnseenInfo | null;
  cardOffersUnseenCount?: number;
  cardPullCount?: number;
  memeEmojiVersion: number;
  liveGameInfo?: LiveGameInfo;
  availableSports?: SportTypes[];
  hiddenSports?: SportTypes[];
  betaSportMap?: BySport<boolean>;
  /** Only when they differ from those that the device has. */
  helpUrls?: HelpUrls;
  showAdvancedVideoLinks?: boolean;
}

/** What happened to one of the device's accounts. Without a message it only changes the badges. */
export interface UserPush {
  userId: string;
  message?: string;
  path?: string;
}

export interface HomeUpdateInfo {
  id: number;
  content?: ContentDocument;
  path?: string | null;
  url?: string | null;
  sportFavorite?: SportTypes | null;
}

export interface HomeData {
  sport: SportTypes;
  actualLatestDay?: Day;
  latestWeek?: string;
  updates?: HomeUpdateInfo[];
  games?: GameRecord[];
  activityChallengeInfo?: ActivityChallengeInfo | null;
  showThirdPartyContentIOS?: boolean;
  showThirdPartyContentAndroid?: boolean;
  liveMaintenance?: boolean;
  superUpvoteAmount?: number;
  generalPollsUnseen?: boolean;
  dataMessage?: string | null;
  homeIconSource?: MediaSource | null;
  availableSports?: SportTypes[];
  sportFeatureMap?: BySport<number>;
  showSignupLater?: boolean;
  fallbackSports?: SportTypes[];
  isEmailSignupOnly?: boolean;
  aprilFoolsMode?: boolean;
}

/** How often one emoji stands on an item, which the field named after its kind tells. */
export type ItemCount<Key extends string> = { [Name in Key]: Id } & EmojiCountRecord;

export type CountedItem<Key extends string> = { [Name in Key]?: Id } & {
  id?: Id;
  emojis?: EmojiCountRecord[];
};
