import type {
  ActivityEntities,
  CraftingRequirementTypes,
  CraftingRewardTypes,
  SportTypes,
} from '@/constants/SharedConstants';
import type { Day, Id, MediaSource, MenuOptionRecord, OptionRecord, Season, Timestamp } from './common';
import type { PlayRecord, StatValueRecord } from './content';
import type { BoostInfo, UserPassRecord } from './passes';
import type { PlayAdditionalInfo } from './playDetails';
import type { BarPage, PlayerRecord, TeamRecord } from './stats';
import type { UserRecord } from './users';

export interface CardTrait {
  /** The trait's tag. */
  id: Id;
  label: string;
  iconName?: string;
  imageSrc?: MediaSource;
  abbr?: string;
  rarityColor?: string;
}

interface CardLook {
  /** Six hex digits: the client appends two more for the opacity. */
  rarityColor?: string;
  rarityLabel?: string;
  design: { background: MediaSource; backgroundFlair?: MediaSource; trait?: MediaSource };
  traits: CardTrait[];
}

/** The play or performance that a card was minted from. */
export interface CardAttribution
  extends Partial<Omit<PlayRecord, 'label'>>,
    Pick<PlayAdditionalInfo, 'down' | 'distanceToGo' | 'yardsToEndzone' | 'totalYardsGained'> {
  label: string;
  /** Of a performance. */
  statValues?: StatValueRecord[];
  dayDisplay?: string;
}

/** One collectible card: a play or a player's game, with its serial number and its owner. */
export interface EntityCard extends CardLook {
  id: Id;
  userId: Id;
  user?: UserRecord;
  createdAt: Timestamp;
  entityType: ActivityEntities;
  entityId: Id;
  sport: SportTypes;
  season?: Season;
  label?: string;
  seasonDisplay?: string;
  /** Tells a card from a pass in a profile's rows of featured cards. */
  displayType?: ActivityEntities;

  rarity: number;
  collectingCategoryId: Id;
  collectingCategoryLabel: string;
  traitLabels?: string[];
  tagIds?: Id[];
  /** The trait that the card fills in its owner's collection. */
  indexTagId?: Id;
  infoLabel?: string;
  entityLabel?: string;
  abilities?: { icon: string }[];

  value: number;
  energy?: number;
  prestige?: number;
  prestigeDisplay?: string;
  prestigeMintNumberDisplay?: string;

  canList?: boolean;
  canQuickSell?: boolean;
  canOffer?: boolean;
  showMarketData?: boolean;
  untouchable?: boolean;
  /** The owner keeps every card of its player or team. */
  entityUntouchable?: boolean;

  primaryPlayer?: PlayerRecord;
  secondaryPlayer?: PlayerRecord;
  team?: TeamRecord;
  opponentTeam?: TeamRecord;
  hasPlayerPass?: boolean;
  displayOverride?: string;
  attributionInfo: CardAttribution;
}

export interface BoosterCard extends CardLook {
  id: Id;
  entityType?: ActivityEntities;
  createdAt: Timestamp;
  user?: UserRecord;
  rarity?: number;
  boosterTypeLabel: string;
  valueLabel: string;
  label: string;
  description: string;
  infoLabel?: string;
  /** Tells it from a card in a list of both. */
  isBooster?: boolean;
  /** In a pack: the card before which it is revealed. */
  displayAtIndex?: Id;
}

/** Keys are sports. The first entry of each list is the sport's default. */
export interface CollectingOverallInfo {
  sportSeasonMap: Record<string, OptionRecord[]>;
  sportEntityTypeMap: Record<string, OptionRecord[]>;
}

export interface CollectionMapTrait extends CardTrait {
  card?: EntityCard | null;
  hasAvailableCard?: boolean;
  hasHigherValue?: boolean;
}

export interface CollectionMapCategory {
  collectingCategoryId: Id;
  label: string;
  filledTraits: number;
  totalTraits: number;
  score: number;
  traits: CollectionMapTrait[];
}

/** A menu whose choices fill the collection's free places at once. */
export interface AutoFillInfo {
  label?: string;
  header?: string;
  description?: string;
  /** Whose cards: a player's, a team's, or anybody's. */
  options: (MenuOptionRecord & { value: ActivityEntities })[];
}

export interface CollectionStatAction {
  type: string;
  label: string;
  entityType?: ActivityEntities;
}

export interface CollectionMetric {
  displayValue: string;
  label: string;
  labelIcon?: string;
}

export interface CollectionComparison {
  leftValue: number;
  rightValue: number;
  leftLabel: string;
  rightLabel: string;
}

export interface CollectionStatCategory {
  id: Id;
  type: string;
  header?: string;
  headerRight?: { type?: string; label: string; background?: string; color?: string };
  headerAction?: CollectionStatAction;
  subHeaderInfo?: {
    type?: string;
    fillPercentage?: number;
    fraction?: string;
    fractionLabel?: string;
    subtext?: string;
    label?: string;
  };
  info?: {
    totalCount?: number;
    /** Of an "entityList". */
    items?: CollectionEntity[];
    emptyLabel?: string;
    disclaimer?: { legend?: { icon?: string; text: string }[] };
    /** Of a "metricsRow", or of "compareBars". */
    values?: CollectionMetric[] | CollectionComparison[];
    /** Of a "barChart". */
    chart?: (Partial<BarPage> & Pick<BarPage, 'title'>)[];
  } | null;
}

/** A player or team with what the user's cards and passes of it are worth. */
export interface CollectionEntity {
  id: Id;
  entityType: ActivityEntities;
  entity: PlayerRecord | TeamRecord;
  label: string;
  isOwned?: boolean;
  ownedIcon?: string;
  primaryIcon?: string;
  primaryValue?: string;
  secondaryValues?: string[];
  secondaryIcons?: string[];
}

export interface CollectionAchievement {
  id: Id;
  isExample?: boolean;
  sport: SportTypes;
  season: Season;
  collectingCategoryId: Id;
  entityType: ActivityEntities;
  entityId: Id;
  categoryLabel: string;
  entityLabel: string;
  valueLabel?: string;
  avatarSource?: MediaSource;
  level: number;
  maxLevel: number;
  levelLabel: string;
  infoLabel?: string;
  timestamp?: Timestamp;
  isComplete?: boolean;
  design: { background: MediaSource; top?: number; left?: number };
}

export interface CollectionAchievementInfo {
  categoryOptions: OptionRecord[];
  viewOptions: OptionRecord[];
  instructions?: string;
  examplesHeader?: string;
}

export interface CollectionCardInfo {
  viewOptions: OptionRecord[];
  categoryOptions: OptionRecord[];
  rarityOptions: OptionRecord[];
  isTeamBasedCollectingSport?: boolean;
  teamDisplay?: TeamWords;
}

/** What a sport calls its teams. */
export interface TeamWords {
  plural: string;
  capitalized: string;
}

export interface CollectionTraitInfo {
  indexedCard?: EntityCard | null;
  hasCards?: boolean;
  /** From a card's id to the trait that it fills. */
  cardIndexMap?: Record<string, Id>;
}

/** A card that was granted, and is minted when it is revealed. */
export interface CardPull {
  id: Id;
  sportLabel: string;
}

export interface CardPullInfo {
  pulls?: CardPull[];
  detailText?: string;
  callToAction: string;
  backgroundSources: MediaSource[];
  traitSources: MediaSource[];
}

export interface HelpLink {
  key: string;
  text: string;
}

/** A pass with what it earned on one day. */
export interface PassEarning extends UserPassRecord {
  earnings: string | number;
  totalEarnings: number;
  performances?: Id[];
  claimDisplay?: string;
  isDisabled?: boolean;
  disabledMessage?: string;
  appliedPollId?: Id | null;
}

export interface SportEarnings {
  sport: SportTypes;
  label: string;
  claimsRemaining: number;
  claimsRemainingDisplay?: string;
  passEarnings: PassEarning[];
}

export interface PackLabels {
  headerLabel?: string;
  displayLabel?: string;
  detailLabel?: string;
  packBackgroundSource: MediaSource;
  packLoadingSource?: MediaSource;
}

type TextStyle = Record<string, string | number>;

interface PackDesign {
  displayStyle?: TextStyle;
  detailStyle?: TextStyle;
  headerStyle?: TextStyle;
}

/** A pack on offer. */
export interface CardPack extends PackLabels {
  packIdentifer: string;
  sport: SportTypes;
  season: Season;
  gameId?: Id;
  entityId?: Id;
  reservationId?: Id;
  design?: PackDesign;
}

export interface PackPurchaseInfo extends PackLabels {
  description?: string;
  secondaryDescription?: string;
  cost: number;
  isCostDynamic?: boolean;
  mintWarning?: { header?: string; message?: string };
  purchaseDisabledMessage?: string;
  confirmCallToAction: string;
  callToAction: string;
  callToActionSubtext?: string;
  design?: PackDesign & { debrisColors?: string[] };
}

export interface MintedPack {
  id: Id;
  cards: EntityCard[];
  boosterCards: BoosterCard[];
}

/** A pass whose level an opened pack has moved. */
export interface BoostSummaryEntry {
  entityType: ActivityEntities;
  entityId: Id;
  displayName: string;
  boostInfo: BoostInfo;
  backgroundSource?: MediaSource;
  earningCapDisplay?: string;
}

/** A pack that is paid for, and is opened later. */
export interface PackReservation {
  header: string;
  confirmation: string;
  details: string;
}

/** The pack opened, or was put aside, or neither: then `message` says why, and `newCost` that the price moved. */
export interface MintPackAnswer {
  pack?: MintedPack;
  boostSummaryInfo?: BoostSummaryEntry[];
  reservation?: PackReservation;
  message?: string;
  newCost?: number;
}

export interface CollectionShop {
  packs: CardPack[];
  upsellInfo?: { instructions: string } | null;
  packsUpsell?: string;
  feedTabs?: OptionRecord[];
  shopLabel?: string;
  crafting?: unknown;
  prestige?: unknown;
}

interface TradedCards {
  user: UserRecord;
  cards: { bgSource: MediaSource; team?: TeamRecord }[];
  boosters?: { bgSource: MediaSource }[];
}

/** A pack that somebody opened ("mintpack") or a trade that was made ("trade"). */
export interface ShopFeedItem {
  id: Id;
  type: string;
  createdAt: Timestamp;
  display?: string;
  user?: UserRecord;
  userId?: Id;
  packId?: Id;
  cards?: { bgSource: MediaSource; player?: PlayerRecord; team?: TeamRecord }[];
  tradeId?: Id;
  to?: TradedCards;
  from?: TradedCards;
}

export interface GamePacksInfo {
  packs?: CardPack[];
  packsRemaining?: string | number;
  remainingDisplay?: string;
  description?: string;
}

/** So many of a craft's cards must be of a category, or have a trait. */
export interface CraftRequirement {
  type: CraftingRequirementTypes;
  id: Id;
  count: number | string;
  label: string;
  traitLabel?: string;
}

export interface CraftItem {
  id: Id;
  label: string;
  subLabel?: string;
  description: string;
  energyRequired: number;
  energyCap: number;
  cost: number;
  reward: { type: CraftingRewardTypes };
  additionalRequirements?: CraftRequirement[];
  backgroundSource?: MediaSource;
}

/** What holds for all crafts of a sport's season. */
export interface CraftInfo {
  hasCrafts: boolean;
  craftLimitReachedMessage?: string;
  energyCapExceededMessage?: string;
  /** The lowest and the highest rating that a reward is promised to have at least. */
  rewardMinRatingBounds?: [number, number] | null;
  craftIcon?: string;
}

export interface CraftingOffers extends CraftInfo {
  items: CraftItem[];
}

export interface CardPrestigeInfo {
  label: string;
  levelOptions?: OptionRecord[];
  subLabel?: string;
  countLabel?: string;
  secondaryCountLabel?: string;
  defaultView?: string;
}

/** A kind of card, and how many of it the user owns. */
export interface PrestigePossibility {
  id: Id;
  card: EntityCard;
  count: number;
}

export interface PrestigePossibilities {
  possibilities?: PrestigePossibility[];
  detailDisplay?: string;
  emptyMessage?: string;
  cardsRequiredToPrestige?: number;
  viewOptions?: OptionRecord[];
  prestigeAllEnabled?: boolean;
}

export interface PrestigeCreationInfo {
  cards: EntityCard[];
  cardsRequiredToPrestige: number;
  instructions?: string;
  disabledMessage?: string;
}

export interface PrestigedCard {
  card: EntityCard;
  successInfo?: { header: string; subHeader?: string };
}

export interface CardTradeSide {
  user: UserRecord;
  userLabel?: string;
  cards: EntityCard[];
  boosters: BoosterCard[];
  /** Cards that were prestiged since, and what they became. */
  burned?: { cardId: Id; newCardId?: Id }[];
}

export interface CardTrade {
  infoLabel: string;
  timestampLabel?: string;
  isOpen?: boolean;
  canNudge?: boolean;
  from: CardTradeSide;
  to: CardTradeSide;
}

export interface HistoricalEarnings {
  sportEarnings: SportEarnings[];
  dayDisplay?: string;
  isActiveDay?: boolean;
  emptyMessage?: string;
  detailMessage?: string;
  helpLink?: HelpLink;
  headerDisplay?: string;
  subHeaderDisplay?: string;
}

export interface EarningsDay {
  value: Day;
  label: string;
}

/** A card as it is shown before anybody owns it. */
export type UnmintedCard = Omit<EntityCard, 'id' | 'userId' | 'user' | 'createdAt'>;

export interface RaffleWinners {
  header: string;
  subHeader?: string;
  users: UserRecord[];
  viewAllLabel?: string;
  viewAllHeader?: string;
  viewAllBody?: string;
  disclaimer?: string;
}

/** A card of a play that members may win. */
export interface RaffleFigure {
  /** "entries", "expiration" (whose value is a time) or "currency"; any other is plain text. */
  type: string;
  label: string;
  value?: string | number;
  /** In place of a countdown that has run out. */
  secondaryLabel?: string;
  denominator?: string | number;
  isThrottled?: boolean;
}

export interface CardRaffle {
  header: string;
  unmintedCardInfo: UnmintedCard;
  infoItems: RaffleFigure[];
  entryCap: number;
  userEntryCap: number;
  endsAt: Timestamp;
  totalEntryCount: number;
  userEntryCount: number;
  winnersInfo?: RaffleWinners | null;
  entryActionInfo: { buttonLabel: string; valueIcon?: string; userEntriesLabel: string };
  formModal: {
    header?: string;
    description?: string;
    rangeMin?: number;
    rangeIncrement?: number;
    rangeLabel?: string;
    isRangeLabelDynamic?: boolean;
    defaultValue?: number;
    disclaimer?: string;
    hasClear?: boolean;
  };
}
