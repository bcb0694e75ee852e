/*
 * Describes the data behind buying, selling and pricing cards and passes, as types only. An item
 * for trade is a union told apart by `isUserPass`, and the listing, offer and listing-creation
 * types intersect with it, so checking that flag also settles the type of `card`. Listings and
 * offers further share the fields that say which entity, sport and season is meant. Texts to show
 * mostly travel beside the raw numbers and ids, while the valuation types at the end gather
 * optional blocks for one item's market.
 */
import type {
  ActivityEntities,
  CardMarketplaceListingTypes,
  CardMarketplaceOfferStatuses,
  SportTypes,
} from '@/constants/SharedConstants';
import type { EntityCard, TeamWords } from './cards';
import type { Id, OptionRecord, Season, Timestamp } from './common';
import type { UserPassRecord } from './passes';
import type { BarRecord, PlayerRecord } from './stats';
import type { UserRecord } from './users';

/** A card, or a pass when `isUserPass` is true. */
export type TradedItem =
  { isUserPass?: false; card: EntityCard } | { isUserPass: true; card: UserPassRecord };

export interface TradedEntity {
  listingType: CardMarketplaceListingTypes;
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
  entityId: Id;
}

/**
 * A type alias, because an interface cannot extend a union such as `TradedItem`. An absent
 * `isUserPass` means a card, so test for true and not for the field's presence.
 */
export type CardListing = TradedEntity &
  TradedItem & {
    id: Id;
    userId: Id;
    /** "open" while the auction runs. */
    status: string;
    endsAt: Timestamp;
    bidCountDisplay?: string;
    currentBidPriceDisplay: string;
    currentBidPriceIcon?: string;
    isTopBidder?: boolean;
    canBid?: boolean;
    isListingUser?: boolean;
    /**
     * May be absent, null, or an object without a `user`; a reader has to allow for all three.
     */
    winnerInfo?: { user?: UserRecord } | null;
    detailDisplay?: string;
    latestBid?: { userId: Id };
  };

export type CardOffer = TradedEntity &
  TradedItem & {
    id: Id;
    status: CardMarketplaceOfferStatuses;
    expiresAt: Timestamp;
    timestamp?: Timestamp;
    /**
     * Optional, unlike `cardId`: an offer can name a card without naming a listing.
     */
    listingId?: Id;
    cardId: Id;
    /**
     * Typed like an id and not as a number, unlike the amounts in `BidInfo`, so it needs
     * converting before any arithmetic. `amountDisplay` is the text to show.
     */
    amount: Id;
    amountDisplay: string;
    /**
     * The sender comes as a whole user record, the receiver only as an id.
     */
    from: { user: UserRecord };
    to: { userId: Id };
    detailDisplay?: string;
    detailDisplayColor?: string;
    canOfferAgain?: boolean;
    canToggle?: boolean;
    canCancel?: boolean;
    canCounter?: boolean;
    copy?: {
      subtext?: string;
      pendingText?: string;
      accept?: { header: string; text: string };
      cancel?: { header: string; text: string };
    };
  };

/** Below `value`, prices move in steps of `increment`. */
export interface IncrementRange {
  /**
   * An exclusive upper bound: with a value of 100 and an increment of 5, a price of 95 steps to
   * 100, but 100 itself is outside the range.
   */
  value: number;
  increment: number;
}

export type ListingCreationInfo = TradedItem & {
  buyNowDescription?: string;
  bidDescription?: string;
  listingDurationDescription?: string;
  minBidPrice: number;
  maxBidPrice: number;
  bidIncrement: number;
  bidIncrementRanges?: IncrementRange[];
  durationOptions: { value: number; label: string }[];
  disclaimer?: string;
};

export interface ListingNotificationOption {
  /**
   * The key into `ListingNotificationSettings`, so it must be unique among the options; two with
   * the same id would share one setting.
   */
  id: string;
  label: string;
  icon?: string;
  defaultValue?: boolean;
}

/** From a notification option's id to whether it is on. */
export type ListingNotificationSettings = Record<string, boolean>;

export interface BidInfo {
  lastBidAmountDisplay: string;
  quickBidOptions: { display: string; amount: number }[];
  /**
   * Test for undefined and not for truthiness if 0 has to be told from no price.
   */
  buyNowPrice?: number;
  buyNowDescription?: string;
  buyNowLabel?: string;
  minCustomBid: number;
  maxCustomBid: number;
  increment: number;
  incrementRanges?: IncrementRange[];
  startingBidPrice: number;
  disclaimer?: string;
  secondaryDisclaimer?: string;
}

export interface BidHistoryEntry {
  id: Id;
  bidAmountDisplay: string;
  bidLabel?: string;
  isTopBid?: boolean;
  createdAt: Timestamp;
}

/** Keys of the maps are sports. */
export interface MarketplaceInfo {
  /**
   * A lookup is typed as if every sport had an entry, yet a sport without one gives undefined at
   * run time.
   */
  sportSeasonMap: Record<string, OptionRecord[]>;
  excludedSports: SportTypes[];
  sportsExcludeAll: SportTypes[];
  teamOnlySports: SportTypes[];
  sportToTeamDisplay: Record<string, TeamWords>;
  defaultCohort?: string;
}

export interface CardAuctionHistoryEntry {
  id: Id;
  user: UserRecord;
  amountDisplay: string;
  endsAt: Timestamp;
  from?: { user: UserRecord };
}

export interface FmvSummaryItem {
  header: string;
  headerIcon?: string;
  headerIcon2?: string;
  /**
   * Either text or a number, so narrow it before formatting or calculating.
   */
  value: string | number;
  secondaryValue?: string | number;
  valueIcon?: string;
  zibPerRating?: string;
  description?: string;
}

export interface FmvChart {
  header: string;
  barData: BarRecord[];
  /**
   * The points carry no label or position of their own; their order in the array is all that
   * places them.
   */
  lineData: { value: number }[];
  leftAxisIcon?: string;
  rightAxisLabel?: string;
  xAxisLabel?: string;
}

/** A sale, a listing or an offer around a card. */
export interface FmvActivityItem {
  id: Id;
  listingStatus: string;
  /** Set on the signed-in user's own. */
  mineAccentColor?: 'green' | 'red' | 'secondary';
  /**
   * Check `kind` first: it decides whether `listingId` or `offerId` exists. Without `navigation`
   * the item names no target.
   */
  navigation?: { kind: 'listing'; listingId: Id } | { kind: 'offer'; offerId: Id };
  player: PlayerRecord;
  prestige?: number;
  value: number;
  rarityLabel: string;
  serialDisplay: string;
  amountDisplay: string;
  zibPerRatingDisplay?: string;
  soldAt: Timestamp;
}

/**
 * `Key` keeps an option's key in the same type as the active choice. Window keys are numbers, so
 * 30 equals an `activeWindowDays` of 30, while "30" would fail a strict comparison; tier keys are
 * strings like `activeTier`.
 */
interface KeyOption<Key> {
  key: Key;
  label: string;
}

export interface FmvActivity {
  items?: FmvActivityItem[];
  filterOptions?: KeyOption<string>[];
}

/** What a card or pass is worth by its market. A block that is missing is not shown. */
export interface FmvData {
  cardHeader?: {
    player: PlayerRecord;
    prestige?: number;
    value: number;
    rarityLabel?: { text: string };
    serialDisplay?: { text: string };
  };
  tierPicker?: {
    options: (KeyOption<string> & { saleCount?: number })[];
    activeTier: string;
    activeTierDescription?: string;
  };
  /**
   * The active window may be absent even when options are given, whereas the tier picker must name
   * its active tier.
   */
  windowPicker?: { options: KeyOption<number>[]; activeWindowDays?: number };
  summaryInfo?: FmvSummaryItem[];
  charts?: FmvChart[];
  recentListingActivity?: FmvActivity & {
    cardId?: Id;
    listingId?: Id;
    listingType?: CardMarketplaceListingTypes;
  };
}

export interface MedianPreview {
  label: string;
  value: string | number;
  zibPerRating?: string;
}

/** What selling to the service at once pays. */
export interface QuickSellInfo {
  text: string;
  amountDisplay: string;
}
