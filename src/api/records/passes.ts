import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, OpaqueRecord, OptionRecord, Season, Timestamp } from './common';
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
  entity: PlayerRecord | TeamRecord;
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

/** What a pass's page says of the entity and the season, and what the owner may do with the pass. */
export interface PassInfo {
  entityType: ActivityEntities;
  entityId: Id;
  sport: SportTypes;
  season: Season;
  label: string;
  entity?: PlayerRecord | TeamRecord;
  /** How many passes there are of the entity and the season. */
  count?: number;
  availableSeasons?: OptionRecord[];
  activeSeason?: Season;
  upsellInfo?: UpsellInfo;

  cost?: number;
  upsellPass?: UserPassRecord;
  purchaseDisabledMessage?: string | null;
  callToActionSubtext?: string | null;

  canCustomize?: boolean;
  customizeDisabledMessage?: string;
  canList?: boolean;
  canListFull?: boolean;
  canToggleUntouchable?: boolean;
  boostDetailText?: string;
  resellInfo?: {
    header?: string;
    detailText?: string;
    message?: string;
    canResell?: boolean;
    resellButtonText?: string;
    amountLabel: string;
  };
}

export interface PassLeaderboard {
  feedItems: UserPassRecord[];
  headerDisplay?: string;
  subHeaderDisplay?: string;
  /** The words of the template that the injection names are replaced by its values. */
  rankDisplay?: { template?: string; injection?: Record<string, TemplateInjection> };
  sortOptions?: OptionRecord[];
  rarityOptions?: OptionRecord[];
}

export interface TemplateInjection {
  value: Id;
  /** How that word is drawn. */
  props?: OpaqueRecord;
}

/** What one pass earned on a day. */
export interface PassEarningsBreakdown {
  id: Id;
  userPass: UserPassRecord;
  totalEarnings: Id;
  infos?: { id: Id; label: string; value: string }[];
}

/** What the passes of one entity earned on one day. */
export interface PassDayEarnings {
  day: Day;
  dayDisplay: string;
  earnings: Id;
  playerBoxScoreIds?: Id[];
}

export interface PassShopSection {
  id: Id;
  /** "userpasses" for passes, anything else for players or teams. */
  type: string;
  header: string;
  secondaryHeader?: string;
  items: PassShopItem[];
}

export interface PassShopItem {
  /** Of the pass, or of the player or team, by `type`. */
  id: Id;
  type: string;
  sport: SportTypes;
  entityType: ActivityEntities;
  entity?: PlayerRecord | TeamRecord;
  cardBgSource?: MediaSource;
  label: string;
  subLabel?: string;
  value?: Id;
  subValue?: Id;
}

/** A refusal's link: the part of the message that is one, and where it leads. */
export interface PassMessageAction {
  textMatch: string;
  action: string;
  seasonDisplay?: string;
}

/** The booster cards that a user may put on a pass. */
export interface BoosterCardInfo {
  rarityGroups: BoosterRarityGroup[];
  message?: string;
}

export interface BoosterRarityGroup {
  key: number;
  label: string;
  rarity: Id;
  bgSource?: MediaSource;
  multiplierDisplay?: string;
  statBoostKeyInfo?: BoosterStat[];
}

/** The booster cards of one rarity that raise the same stats. */
export interface BoosterStat {
  statBoostKey: string;
  count: number;
  info?: { label: string; boostValue: Id }[];
}

export interface PassHolder extends UserRecord {
  userPassId: Id;
  rank?: number;
  timestamp?: Timestamp;
}

/** The user's passes that count on a day of Home. */
export interface BoostControlInfo {
  userPasses: UserPassRecord[];
  /** An invitation to get one stands in their place. */
  shouldUpsell?: boolean;
  numMore?: number;
  header?: string;
}

export interface PassCustomization {
  pass: UserPassRecord;
  backgroundInstructions?: string;
  backgroundOptions: PassBackground[];
}

export interface PassBackground {
  id: Id;
  key: string;
  source: MediaSource;
}

/** A user's ordered list of players or teams. */
export interface EntityRankOrder {
  id: Id;
  display?: string;
  subDisplay?: string;
  sport: SportTypes;
  entities?: RankedEntity[];
}

export interface EntityRankOrderConfig {
  /** A kind that is missing, or has 0, has no limit. */
  entityTypeToMaxCount?: Partial<Record<ActivityEntities, number>>;
}

export interface RankedEntity extends Omit<EntityRankOrderEntry, 'priority'> {
  displayName?: string | null;
  name?: string;
  firstName?: string;
  lastName?: string;
  avatar?: string | null;
}

export interface EntityRankOrderEntry {
  entityType: ActivityEntities;
  entityId: Id;
  /** From 1. */
  priority: number;
}

/** What a pass brings, and what is said before one is minted. */
export interface UpsellInfo {
  header: string;
  subHeader?: string | null;
  upsells?: UpsellFeature[];
  /** The key of a help page. */
  helpUrlType?: string | null;
  alert?: string;
  upsellButtonText?: string;
  /** In place of the usual question. The phrase has to be typed. */
  mintWarning?: { header?: string; message?: string; confirmationPhrase?: string };
}

export interface UpsellFeature {
  emojiId: string;
  /** Unique within its list. */
  text: string;
  description?: string | null;
  subtext?: string | null;
  customEmojis?: { id: string; name: string }[];
}
