import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import type { Id, MediaSource, Season, Timestamp } from './common';
import type { PlayerRecord, TeamRecord } from './stats';
import type { UserRecord } from './users';

/** What the user's own record says of each pass: enough to show the user's names and pictures everywhere. */
export interface UserPassSummary {
  id: Id;
  entityType: ActivityEntities;
  entityId: Id;
  sport: SportTypes;
  nickname?: string | null;
  entityAvatar?: string | null;
}

/** One user's numbered card of a player, a team or a sport for one season. */
export interface UserPassRecord {
  id: Id;
  serialNumber?: number;
  createdAt?: Timestamp;
  cost?: number;

  entityType?: ActivityEntities;
  entityId?: Id;
  sport?: SportTypes;
  entity?: PlayerRecord | TeamRecord;
  label?: string;
  entityLabel?: string;
  sportIcon?: string;
  sportLabel?: string;
  infoDetail?: string;
  season?: Season;
  seasonDisplay?: string;

  userId?: string;
  /** May be missing on the signed-in user's own passes. */
  user?: UserRecord;
  /** Nobody but the owner sees the name and the picture that the owner gave it. */
  isPrivate?: boolean;
  commentAvatarEnabled?: boolean;
  userAvatar?: string | null;

  nickname?: string | null;
  entityAvatar?: string | null;
  backgroundSource?: MediaSource;
  backgroundFlairSource?: MediaSource;

  boostInfo?: BoostInfo;
  earnedDisplay?: string;
  earningCapDisplay?: string;
  boosterCardInfo?: { rarity: Id; statBoostKey?: string } | null;
  primaryDisplay?: string;
  primaryIcon?: string;
  /** Makes the card show how long ago it was minted. */
  dayLabel?: unknown;

  untouchable?: boolean;
  /** The reader may make an offer for this serial number, */
  canOffer?: boolean;
  /** or for the pass as a whole. */
  canOfferFull?: boolean;
  showMarketData?: boolean;
  /** Tells a pass from a card in a profile's rows of featured cards. */
  displayType?: ActivityEntities;
}

export interface BoostInfo {
  rarityColor?: string;
  rarityLabel?: string;
  /** 0 to 100. */
  percentage?: number;
  progressDisplay?: string;
  progressQualifier?: string;
  isCardBoosted?: boolean;
  multiplier?: string;
}
