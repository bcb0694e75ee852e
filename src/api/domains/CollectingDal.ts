/*
 * Turns calls about collectible cards into HTTP requests, one per call, through the verbs that
 * DalBase provides. Arguments are split between the path, the query (`params`) and the body
 * (`data`), and `pick` then narrows the answer to the named fields. A few want and market value
 * methods hand on the whole body instead. The class keeps no state of its own: positions in a
 * list, such as `before` and `offset`, are held by the caller and passed in again. The methods are
 * arrow function fields, so they stay bound to their instance when passed around as callbacks.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import type {
  AutoFillInfo,
  CardPrestigeInfo,
  CardPullInfo,
  CardTrade,
  CollectingOverallInfo,
  CollectionAchievement,
  CollectionAchievementInfo,
  CollectionCardInfo,
  CollectionEntity,
  CollectionMapCategory,
  CollectionShop,
  CollectionStatCategory,
  CollectionTraitInfo,
  CraftingOffers,
  EarningsDay,
  EntityCard,
  GamePacksInfo,
  HelpLink,
  HistoricalEarnings,
  MintPackAnswer,
  PackPurchaseInfo,
  PassEarning,
  PrestigeCreationInfo,
  PrestigedCard,
  PrestigePossibilities,
  ShopFeedItem,
} from '@/api/records/cards';
import type {
  Day,
  Id,
  OpaqueRecord,
  OptionRecord,
  RefusableAnswer,
  Season,
  SuccessAnswer,
  Timestamp,
} from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import type {
  BidHistoryEntry,
  BidInfo,
  CardAuctionHistoryEntry,
  CardListing,
  CardOffer,
  FmvActivity,
  FmvData,
  ListingCreationInfo,
  ListingNotificationOption,
  ListingNotificationSettings,
  MarketplaceInfo,
  MedianPreview,
  QuickSellInfo,
} from '@/api/records/marketplace';
import { pick } from '@/api/tools/pick';
import type {
  ActivityEntities,
  CardMarketplaceListingTypes,
  CardMarketplaceOfferStatuses,
  SportTypes,
} from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';

/** A sport's season, and what its cards are of. */
interface CollectionKey {
  /**
   * In most methods that take this key all three fields become path segments.
   * GetCategoryLeaderboard is different and sends `entityType` in the query.
   */
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
}

/**
 * Shared by the member's card list and the global one. The field names are also the query
 * parameter names, because `pick` copies them unchanged, so renaming one here changes the request.
 */
interface CardFilter {
  filterEntityType?: ActivityEntities | null;
  filterEntityId?: Id | null;
  filterCustomType?: string | null;
  /** The lowest and the highest. */
  filterRatingBounds?: [number, number] | null;
  collectingCategoryId?: Id | null;
  rarity?: Id | null;
  tagId?: Id | null;
  view?: string | null;
  offset?: number;
}

/**
 * `cardCount` can be missing although cards came back, so callers must not read undefined as zero.
 */
interface CardPage {
  cards: EntityCard[];
  cardCount?: number;
}

interface SeasonKey {
  sport: SportTypes;
  season: Season;
}

/**
 * Shared by GetPackPurchaseInfo and MintPack, so that the price shown and the purchase can be
 * asked for with the same arguments. `packIdentifer` goes into the path only; the spelling is
 * therefore internal to the client and the server does not see it.
 */
interface PackArgs extends SeasonKey {
  packIdentifer: string;
  gameId?: Id | null;
  source?: string | null;
  reservationId?: Id | null;
  entityId?: Id | null;
}

/**
 * Names what a card is of, not a minted card, which is why there is no `cardId`. MintCard takes
 * the same shape as the want methods.
 */
interface CardWant extends SeasonKey {
  entityType: ActivityEntities;
  entityId: Id;
}

/** A card, or a pass by its `listingType`. */
interface TradedKey {
  listingType: CardMarketplaceListingTypes;
  cardId: Id;
}

/**
 * `entityType` and `entityId` occur twice on purpose of the request: the outer pair is sent under
 * its own names, the pair inside `filter` as `filterEntityType` and `filterEntityId`. Both pairs
 * can be set in one call without overwriting each other.
 */
interface ListingArgs {
  sport?: SportTypes | null;
  season?: Season | null;
  view?: Id | null;
  sort?: Id | null;
  rarity?: Id | null;
  listingType?: Id | null;
  maxSerialNumber?: number | null;
  prestige?: Id | null;
  cohort?: Id | null;
  entityType?: ActivityEntities | null;
  entityId?: Id | null;
  filter?: {
    customType?: string | null;
    entityType?: ActivityEntities | null;
    entityId?: Id | null;
    ratingBounds?: [number, number] | null;
  } | null;
  offset?: number | null;
  beforeEndsAt?: Timestamp | null;
}

/**
 * Narrowing that the market value and recent activity calls have in common. Both fields travel in
 * the query under these names.
 */
interface MarketDataArgs {
  tier?: string | null;
  windowDays?: number | null;
}

/** Collectible cards: owning, getting and trading them. */
export class CollectingDal extends DalBase {
  // Members' collections and the cards in them

  GetOverallInfo = async ({ userId }: { userId: Id }) =>
    pick(await this.Get<{ info: CollectingOverallInfo }>(path`/collecting/${userId}/info`), 'info');

  /**
   * `autoFillInfo` sits beside `info` in the answer, not inside it, and may be null or missing, so
   * callers have to check it before offering an automatic fill.
   */
  GetCollectionMapInfo = async ({ sport, season, entityType, userId }: CollectionKey & { userId: Id }) => {
    const body = await this.Get<{
      info: { categories: CollectionMapCategory[] };
      autoFillInfo?: AutoFillInfo | null;
    }>(path`/collection/${sport}/season/${season}/entity/${entityType}/user/${userId}`);
    return pick(body, 'info', 'autoFillInfo');
  };

  GetCollectionStatsInfo = async (args: { sport: SportTypes; season: Season; userId: Id }) => {
    const { sport, season, userId } = args;
    const body = await this.Get<{ info: { categories: CollectionStatCategory[] } }>(
      path`/collection/${sport}/season/${season}/user/${userId}/stats`,
    );
    return pick(body, 'info');
  };

  /**
   * `before` is a number here, whereas the history methods take a Timestamp under the same name.
   * The two kinds of position are not interchangeable.
   */
  GetTopEntities = async (args: CollectionKey & { userId: Id; before?: number; sort?: string }) => {
    const { sport, season, entityType, userId, before, sort } = args;
    const body = await this.Get<{ entities: CollectionEntity[]; sortOptions?: OptionRecord[] }>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/user/${userId}/topentities`,
      { params: { before, sort } },
    );
    return pick(body, 'entities', 'sortOptions');
  };

  /**
   * The path picks out the collection and the query narrows it. `hasMore`, `count` and `info` are
   * all optional in the answer; only `achievements` can be relied on by type.
   */
  GetCollectionAchievements = async (
    args: CollectionKey & {
      userId: Id;
      collectingCategoryId?: Id | null;
      view?: string | null;
      offset?: number | null;
    },
  ) => {
    const { sport, season, entityType, userId } = args;
    const body = await this.Get<{
      achievements: CollectionAchievement[];
      hasMore?: boolean;
      count?: number;
      info?: CollectionAchievementInfo;
    }>(path`/collection/${sport}/season/${season}/entity/${entityType}/user/${userId}/achievements`, {
      params: pick(args, 'collectingCategoryId', 'offset', 'view'),
    });
    return pick(body, 'achievements', 'hasMore', 'count', 'info');
  };

  /**
   * Here `entityType` and the category are path segments under `/collectingcards`, and `entityId`
   * narrows the ranking through the query. GetCategoryLeaderboard asks a different endpoint and
   * also returns the user's own rank.
   */
  GetCollectionAchievementLeaderboard = async (
    args: CollectionKey & { collectingCategoryId: Id; entityId?: Id | null; before?: number },
  ) => {
    const { sport, season, entityType, collectingCategoryId, before, entityId } = args;
    const body = await this.Get<{ users: LeaderboardUserRecord[]; info?: OpaqueRecord }>(
      path`/collectingcards/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}`,
      { params: { before, entityId } },
    );
    return pick(body, 'users', 'info');
  };

  /**
   * Unlike its neighbour above, this endpoint has no path segment for `entityType`, so it goes
   * into the query. `userRank` is null when there is no rank to show, which is not the same as a
   * rank of 0.
   */
  GetCategoryLeaderboard = async (
    args: CollectionKey & { collectingCategoryId: Id; before?: number | null },
  ) => {
    const { sport, season, entityType, collectingCategoryId, before } = args;
    const body = await this.Get<{
      users: LeaderboardUserRecord[];
      userRank: number | null;
      userScore?: number;
      description?: string | null;
    }>(path`/collecting/${sport}/season/${season}/category/${collectingCategoryId}/leaderboard`, {
      params: { entityType, before },
    });
    return pick(body, 'users', 'userRank', 'userScore', 'description');
  };

  GetCollectionCardInfo = async ({ sport, season, entityType, userId }: CollectionKey & { userId: Id }) => {
    const body = await this.Get<{ info: CollectionCardInfo }>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/user/${userId}/cards`,
    );
    return pick(body, 'info');
  };

  /**
   * A trait is addressed by its category and tag together, within a member's collection.
   * AddCardToIndex uses the same category and tag segments but ends in a card instead of a user.
   */
  GetCollectionTraitInfo = async (
    args: CollectionKey & { collectingCategoryId: Id; tagId: Id; userId: Id },
  ) => {
    const { sport, season, entityType, collectingCategoryId, tagId, userId } = args;
    const body = await this.Get<{ info: CollectionTraitInfo }>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}/tag/${tagId}/user/${userId}`,
    );
    return pick(body, 'info');
  };

  /** Puts a card in its trait's place of the signed-in user's collection. */
  AddCardToIndex = async (args: CollectionKey & { collectingCategoryId: Id; tagId: Id; cardId: Id }) => {
    // No user id is taken or sent, since the place belongs to the signed-in user. All ids are in
    // the path, so the PUT has no body.
    const { sport, season, entityType, collectingCategoryId, tagId, cardId } = args;
    const body = await this.Put<RefusableAnswer>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}/tag/${tagId}/card/${cardId}`,
    );
    // A refusal arrives as an ordinary answer, so the call can resolve without the card having
    // been placed. Callers must look at `success` and can show `message`.
    return pick(body, 'success', 'message');
  };

  /** Fills the places of a category with the cards of one player, of one team, or with any. */
  AutoFillCardsToIndex = async (
    args: CollectionKey & {
      collectingCategoryId: Id;
      fillEntityType: ActivityEntities;
      fillEntityId?: Id | null;
    },
  ) => {
    // `entityType` says which collection is filled, while `fillEntityType` and `fillEntityId` say
    // whose cards may fill it. The path is that of AddCardToIndex cut off after the category,
    // because no single tag or card is named.
    const { sport, season, entityType, collectingCategoryId, fillEntityType, fillEntityId } = args;
    // The fill choice is sent in the query although this is a PUT; there is no body.
    const body = await this.Put<RefusableAnswer>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}`,
      { params: { fillEntityType, fillEntityId } },
    );
    return pick(body, 'success', 'message');
  };

  GetCollectingCategoryCardListInfo = async ({ sport, season, entityType }: CollectionKey) => {
    const body = await this.Get<{ info: OpaqueRecord }>(
      path`/collectingcards/${sport}/season/${season}/entity/${entityType}/info`,
    );
    return pick(body, 'info');
  };

  /** One member's cards, as far as the listing, offer or `source` that asks for them may use them. */
  GetCollectingCategoryCardList = async (
    args: CollectionKey &
      CardFilter & {
        /**
         * The owner of the cards, who becomes part of the path. `filterUserId` is a separate,
         * optional narrowing in the query and does not replace this id.
         */
        userId: Id;
        filterUserId?: Id | null;
        /**
         * Several tags at once, next to the single `tagId` that comes from CardFilter. They are
         * sent as two separate parameters.
         */
        filterTagIds?: Id[] | null;
        listingId?: Id | null;
        offerId?: Id | null;
        source?: string | null;
      },
  ) => {
    const { sport, season, entityType, userId } = args;
    // The path settings are left out of `params`, and every optional narrowing has to be listed by
    // name. A field added to the argument type alone would compile but never reach the server.
    const body = await this.Get<CardPage>(
      path`/collectingcards/${sport}/season/${season}/entity/${entityType}/user/${userId}/cards`,
      {
        params: pick(
          args,
          'view',
          'offset',
          'tagId',
          'filterEntityType',
          'filterEntityId',
          'filterCustomType',
          'filterTagIds',
          'filterUserId',
          'filterRatingBounds',
          'collectingCategoryId',
          'rarity',
          'source',
          'listingId',
          'offerId',
        ),
      },
    );
    return pick(body, 'cards', 'cardCount');
  };

  /** Everybody's cards. */
  GetGlobalCollectingCategoryCardList = async (args: CollectionKey & CardFilter) => {
    // Takes the same CardFilter as the member's list but has no user segment, and no listing,
    // offer or source to fit the cards to. `filterRatingBounds` is passed on as a pair here, while
    // GetCardMarketplaceListings splits its bounds into two parameters.
    const { sport, season, entityType } = args;
    const body = await this.Get<CardPage>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/globalcards`,
      {
        params: pick(
          args,
          'view',
          'offset',
          'tagId',
          'rarity',
          'filterEntityType',
          'filterEntityId',
          'filterCustomType',
          'filterRatingBounds',
          'collectingCategoryId',
        ),
      },
    );
    return pick(body, 'cards', 'cardCount');
  };

  /**
   * Boosters are kept by sport and member, without a season or entity type, so this cannot take a
   * CollectionKey.
   */
  GetBoosterCardList = async (args: {
    sport: SportTypes;
    userId: Id;
    rarity?: Id | null;
    offset?: number;
  }) => {
    const { sport, userId, rarity, offset } = args;
    const body = await this.Get<CardPage>(path`/collection/${sport}/user/${userId}/boosters`, {
      params: { rarity, offset },
    });
    return pick(body, 'cards', 'cardCount');
  };

  /** The cards minted of one play or performance. */
  GetEntityCardList = async (args: {
    entityType: ActivityEntities;
    entityId: Id;
    view?: string;
    offset?: number;
    before?: Timestamp | null;
  }) => {
    // Only the entity decides the path; sport and season are not needed. Both `offset` and
    // `before` are accepted and passed on as given, with no check that just one is set.
    const { entityType, entityId } = args;
    const body = await this.Get<{ cards: EntityCard[] }>(
      path`/collectingcards/${entityType}/entityId/${entityId}`,
      { params: pick(args, 'view', 'offset', 'before') },
    );
    return pick(body, 'cards');
  };

  /**
   * Tells which views and sort orders can be chosen for an entity's listings. Nothing is in the
   * path but fixed text, so all three arguments must go into the query.
   */
  GetEntityListingDisplayOptions = async (args: {
    listingType: CardMarketplaceListingTypes;
    entityType: ActivityEntities;
    entityId: Id;
  }) => {
    const body = await this.Get<{ info: { viewOptions: OptionRecord[]; sortOptions: OptionRecord[] } }>(
      path`/cardmarketplacelistings/entityconfiguration`,
      { params: pick(args, 'listingType', 'entityType', 'entityId') },
    );
    return pick(body, 'info');
  };

  /**
   * `updatedRequired` is a sibling of `card` in the answer and would be lost if only the card were
   * picked.
   */
  GetCardById = async ({ cardId }: { cardId: Id }) => {
    const body = await this.Get<{ card: EntityCard; updatedRequired?: boolean }>(
      path`/collectingcards/${cardId}`,
    );
    return pick(body, 'card', 'updatedRequired');
  };

  /** An untouchable card takes no offers. */
  ToggleCardUntouchable = async ({ cardId }: { cardId: Id }) => {
    // The request names the card but not the wanted state, so repeating it is not the same as
    // sending it once. A caller should not resend it blindly after an unclear result.
    const body = await this.Put<RefusableAnswer>(path`/collecting/${cardId}/untouchable`);
    return pick(body, 'message', 'success');
  };

  /**
   * The result is an object whose `trade` may be undefined, not the trade itself.
   */
  GetUserCardTradeById = async ({ tradeId }: { tradeId: Id }) =>
    pick(await this.Get<{ trade?: CardTrade }>(path`/collectingtrade/${tradeId}`), 'trade');

  /**
   * The entries have the ShopFeedItem shape, the same one that the shop feed and the pack history
   * use, so one kind of row can show all three.
   */
  GetCardTradeHistory = async ({ cardId, before }: { cardId: Id; before?: Timestamp | null }) => {
    const body = await this.Get<{ history: ShopFeedItem[] }>(path`/cardtradehistory/${cardId}`, {
      params: { before },
    });
    return pick(body, 'history');
  };

  // The ways to new cards (packs, pulls, raffles, crafting, prestige) and what passes earn

  GetCollectionShopInfo = async (
    args: SeasonKey & { entityType?: ActivityEntities | null; entityId?: Id | null; source?: string | null },
  ) => {
    // Sport and season go into the path, the rest into the query. The answer's parts lie side by
    // side at its top level, so a new part of the shop has to be added to the `pick` below before
    // callers can see it.
    const { sport, season } = args;
    const body = await this.Get<CollectionShop>(path`/collectingpacks/${sport}/season/${season}/shopinfo`, {
      params: pick(args, 'entityType', 'entityId', 'source'),
    });
    return pick(body, 'packs', 'upsellInfo', 'packsUpsell', 'feedTabs', 'shopLabel', 'crafting', 'prestige');
  };

  /**
   * `type` chooses the feed and is always sent together with the position. Callers that switch to
   * another feed should start again without `before`, since a position belongs to the list it came
   * from.
   */
  GetCollectionShopFeed = async (args: SeasonKey & { type: string; before?: number }) => {
    const { sport, season, type, before } = args;
    const body = await this.Get<{ feedItems: ShopFeedItem[]; hasMore?: boolean; countString?: string }>(
      path`/collectingpacks/${sport}/season/${season}/shopfeed`,
      { params: { type, before } },
    );
    return pick(body, 'feedItems', 'hasMore', 'countString');
  };

  /**
   * Reads what MintPack later buys: same path, but GET with the details in the query. Keep the
   * shared arguments equal in both calls, or the price shown may be for something else.
   */
  GetPackPurchaseInfo = async (args: PackArgs) => {
    const body = await this.Get<{ info: PackPurchaseInfo }>(path`/collectingpacks/${args.packIdentifer}`, {
      params: pick(args, 'sport', 'season', 'gameId', 'source', 'reservationId', 'entityId'),
    });
    return pick(body, 'info');
  };

  /** `cost` is the price that the user saw; a higher one is charged only when the user accepts changes. */
  MintPack = async (args: PackArgs & { cost: number; acceptPriceChanges?: boolean }) => {
    // `isPayment` is an option for DalBase, not part of the body. The sport and season travel in
    // the body here, because the path holds only the pack.
    const body = await this.Post<MintPackAnswer>(path`/collectingpacks/${args.packIdentifer}`, {
      isPayment: true,
      data: pick(
        args,
        'sport',
        'season',
        'gameId',
        'source',
        'reservationId',
        'cost',
        'acceptPriceChanges',
        'entityId',
      ),
    });
    // `message` and `newCost` are picked next to `pack` so that a changed price can reach the
    // user. Callers must check for `pack` before treating the purchase as done.
    return pick(body, 'pack', 'boostSummaryInfo', 'reservation', 'message', 'newCost');
  };

  GetUserCardPackHistory = async ({ sport, season, before }: SeasonKey & { before?: Timestamp | null }) => {
    const body = await this.Get<{ packs: ShopFeedItem[]; detailDisplay?: string }>(
      path`/collectingpacks/${sport}/season/${season}/packhistory`,
      { params: { before } },
    );
    return pick(body, 'packs', 'detailDisplay');
  };

  /**
   * The id here is that of a pack already got, while GetPackPurchaseInfo puts a `packIdentifer` in
   * the same place of the path. The closing `/cards` tells the two requests apart.
   */
  GetCardsForPack = async ({ packId }: { packId: Id }) =>
    pick(await this.Get<{ cards: EntityCard[] }>(path`/collectingpacks/${packId}/cards`), 'cards');

  GetGamePacksInfo = async ({ gameId, sport }: GameKey) =>
    pick(await this.Get<{ info: GamePacksInfo }>(path`/gamepacks/${gameId}/sport/${sport}`), 'info');

  /**
   * Lists the cards that MintCard can buy. The two use different paths, so a change to one does
   * not carry over to the other.
   */
  GetDailyPurchasableCards = async ({ sport, season }: SeasonKey) => {
    const body = await this.Get<{ cards: EntityCard[]; shopLabel?: string }>(
      path`/collecting/${sport}/season/${season}/dailypurchasablecards`,
    );
    return pick(body, 'cards', 'shopLabel');
  };

  /**
   * Sport and season go into the path and only the entity into the body. Both `card` and `message`
   * are optional: a resolved call without a `card` means that nothing was minted, and `message`
   * can say why.
   */
  MintCard = async ({ entityId, entityType, sport, season }: CardWant) => {
    const body = await this.Post<{ card?: EntityCard; message?: string }>(
      path`/collecting/${sport}/season/${season}/daily/card`,
      { isPayment: true, data: { entityId, entityType } },
    );
    return pick(body, 'card', 'message');
  };

  GetCardPullInfo = async () => pick(await this.Get<{ info: CardPullInfo }>(path`/cardpulls`), 'info');

  /**
   * The id comes from what GetCardPullInfo returned. Unlike MintCard, the answer type has no
   * `message`, so there is no refusal text to show from here.
   */
  PullCard = async ({ cardPullId }: { cardPullId: Id }) =>
    pick(await this.Put<{ card: EntityCard }>(path`/cardpulls/${cardPullId}`, { isPayment: true }), 'card');

  /**
   * Adds entries rather than setting a total: `numEntries` is what this request enters, and
   * `userEntryCount` is the count to show afterwards. That count may be missing, so callers should
   * not reset theirs to undefined.
   */
  EnterRaffle = async ({ playId, numEntries }: { playId: Id; numEntries: number }) => {
    const body = await this.Post<RefusableAnswer & { userEntryCount?: number }>(path`/playraffle/${playId}`, {
      isPayment: true,
      data: { numEntries },
    });
    return pick(body, 'success', 'message', 'userEntryCount');
  };

  /**
   * Gives the offers from which a `craftId` for CraftCard is taken; sport and season should be the
   * same in both calls.
   */
  GetCardCrafting = async ({ sport, season }: SeasonKey) => {
    const body = await this.Get<{ info: CraftingOffers }>(
      path`/collecting/${sport}/season/${season}/crafting`,
    );
    return pick(body, 'info');
  };

  /**
   * The craft is in the path, the cards given up for it are in the body. The list is sent as it
   * is, without a check for empties or duplicates, so the caller has to choose the right cards
   * beforehand.
   */
  CraftCard = async (args: SeasonKey & { craftId: Id; cardIds: Id[] }) => {
    const { sport, season, craftId, cardIds } = args;
    const body = await this.Post<{ card?: EntityCard; message?: string }>(
      path`/collecting/${sport}/season/${season}/craft/${craftId}`,
      { isPayment: true, data: { cardIds } },
    );
    return pick(body, 'card', 'message');
  };

  /**
   * `level` runs through the whole prestige group: it is a query parameter when reading and a body
   * field when creating. It is required in each of them, so no default level is assumed here.
   */
  GetCardPrestigeInfo = async ({ sport, season, level }: SeasonKey & { level: number }) => {
    const body = await this.Get<{ info: CardPrestigeInfo }>(
      path`/collecting/${sport}/season/${season}/prestige`,
      { params: { level } },
    );
    return pick(body, 'info');
  };

  /**
   * Steps through the cards that could be used for a level, with `before` as the position and
   * `view` as the chosen order or selection.
   */
  GetCardPrestigePossibilities = async (
    args: SeasonKey & { level: number; view?: string; before?: number },
  ) => {
    const { sport, season } = args;
    const body = await this.Get<{ info: PrestigePossibilities }>(
      path`/collecting/${sport}/season/${season}/possibilities`,
      { params: pick(args, 'before', 'view', 'level') },
    );
    return pick(body, 'info');
  };

  GetCardPrestigeCreationInfo = async ({ cardId, level }: { cardId: Id; level: number }) => {
    const body = await this.Get<{ info: PrestigeCreationInfo }>(path`/collecting/${cardId}/prestige`, {
      params: { cardId, level },
    });
    return pick(body, 'info');
  };

  /**
   * Names no cards, only the season and level, so which cards are used is settled by the server.
   * CreatePrestigedCard is the counterpart for cards that the user picked.
   */
  StartPrestigeAll = async ({ sport, season, level }: SeasonKey & { level: number }) => {
    const body = await this.Post<RefusableAnswer>(
      path`/collecting/${sport}/season/${season}/prestige/startall`,
      { isPayment: true, data: { level } },
    );
    return pick(body, 'success', 'message');
  };

  /**
   * Takes no sport or season, as the given cards must already settle them. The answer is not a
   * success flag with a message but a `card` with its `successInfo`.
   */
  CreatePrestigedCard = async ({ cardIds, level }: { cardIds: Id[]; level: number }) => {
    const body = await this.Post<PrestigedCard>(path`/collecting/prestige`, {
      isPayment: true,
      data: { cardIds, level },
    });
    return pick(body, 'card', 'successInfo');
  };

  GetHistoricalEarningsInfo = async () => {
    const body = await this.Get<{ days: EarningsDay[]; emptyMessage?: string; helpLink?: HelpLink }>(
      path`/cardhistoricalearnings/info`,
    );
    return pick(body, 'days', 'emptyMessage', 'helpLink');
  };

  /** What passes earned on a day, or on one pick of a poll. */
  GetCardHistoricalEarnings = async (
    args: { day?: Day; pollId?: Id | null; pollOptionId?: Id | null } = {},
  ) => {
    // The default is worked out anew on each call and applies only when `day` is undefined. It
    // uses the Eastern day, so a user elsewhere may get a different date from the one on their own
    // calendar. It is sent along with a poll's ids as well.
    const { day = MomentTools.GetEasternNowDay(), pollId, pollOptionId } = args;
    const body = await this.Get<HistoricalEarnings>(path`/cardhistoricalearnings`, {
      params: { day, pollId, pollOptionId },
    });
    return pick(
      body,
      'sportEarnings',
      'dayDisplay',
      'isActiveDay',
      'emptyMessage',
      'detailMessage',
      'helpLink',
      'headerDisplay',
      'subHeaderDisplay',
    );
  };

  /**
   * Uses the same path as GetCardHistoricalEarnings and differs by the verb. The argument `id` is
   * renamed to `userPassId` in the body, so it has to be the id of the pass earning, not of a
   * card.
   */
  ClaimCardHistoricalEarnings = async ({ id }: { id: Id }) => {
    const body = await this.Put<{
      claimsRemaining: number;
      /**
       * Partial, so only some fields may be present. Lay them over the entry already held instead
       * of replacing it.
       */
      updatedProcessedPass?: Partial<PassEarning>;
      message?: string;
    }>(path`/cardhistoricalearnings`, { isPayment: true, data: { userPassId: id } });
    return pick(body, 'claimsRemaining', 'updatedProcessedPass', 'message');
  };

  /**
   * Returns the body whole, without `pick`, so whatever the server adds becomes visible to
   * callers. The record is opaque by type, which leaves checking its contents to them.
   */
  GetCardWants = async ({ sport, season }: SeasonKey) =>
    this.Get<OpaqueRecord>(path`/getcardwants`, { params: { sport, season } });

  /**
   * A want is identified by these four fields together, and DeleteCardWant sends the same four. If
   * one of the lists changes, the other has to follow, or a want could be made that cannot be
   * named for deletion.
   */
  CreateCardWant = async (args: CardWant) =>
    this.Post<OpaqueRecord>(path`/createcardwant`, {
      data: pick(args, 'entityType', 'entityId', 'sport', 'season'),
    });

  /**
   * The want is described in the body of the DELETE, not in its path, as there is no want id to
   * address it by.
   */
  DeleteCardWant = async (args: CardWant) =>
    this.Delete<OpaqueRecord>(path`/deletecardwant`, {
      data: pick(args, 'entityType', 'entityId', 'sport', 'season'),
    });

  /**
   * Every argument is optional, so the call may ask about one card or about wants in general.
   * `sport` and `season` belong to the wanted card, while `sportFilter` and `seasonFilter` are
   * sent separately and narrow the matches.
   */
  GetMatchedUsersForWants = async (
    args: Partial<CardWant> & {
      sportFilter?: SportTypes | null;
      seasonFilter?: Season | null;
      isRefresh?: boolean;
      userId?: Id | null;
    },
  ) =>
    this.Get<OpaqueRecord>(path`/getmatchedusersforwants`, {
      params: pick(
        args,
        'entityType',
        'entityId',
        'sport',
        'sportFilter',
        'season',
        'userId',
        'seasonFilter',
        'isRefresh',
      ),
    });

  /**
   * Both lists come back uncut. `numToSlice` and `numToSliceAll` are handed on for the caller to
   * apply, and either may be missing, in which case the list has to be shown without a limit.
   */
  GetUserCardWants = async ({ userId }: { userId: Id }) => {
    const body = await this.Get<{
      wants: OpaqueRecord[];
      allWants: OpaqueRecord[];
      numToSlice?: number;
      numToSliceAll?: number;
      emptyMessage?: string;
    }>(path`/getusercardwants/${userId}`);
    return pick(body, 'wants', 'allWants', 'numToSlice', 'numToSliceAll', 'emptyMessage');
  };

  // The marketplace, where members sell cards and passes by auction, by offer, or to the service at once

  GetCardMarketplaceConfiguration = async () => {
    // The option lists are siblings of `info`. Their chosen values are what callers give to
    // GetCardMarketplaceListings as `rarity`, `listingType`, `prestige` and `cohort`.
    const body = await this.Get<{
      info: MarketplaceInfo;
      rarityOptions: OptionRecord[];
      listingTypeOptions: OptionRecord[];
      prestigeOptions: OptionRecord[];
      cohortOptions: OptionRecord[];
    }>(path`/cardmarketplaceconfiguration`);
    return pick(body, 'info', 'rarityOptions', 'listingTypeOptions', 'prestigeOptions', 'cohortOptions');
  };

  /**
   * Takes `filter` out of the arguments because it is nested, while the query is flat. The
   * remaining fields are copied under their own names and the filter's fields get prefixed ones,
   * so they cannot collide.
   */
  GetCardMarketplaceListings = async ({ filter, ...args }: ListingArgs) => {
    // An empty `customType`, or an id of 0, becomes null through `||` and is left out of the
    // query. The rating bounds deliberately avoid `||`: [0, 50] gives a minimum of 0 and a maximum
    // of 50, whereas `||` would turn the 0 into null and drop the lower bound. Without a filter,
    // both bounds are undefined.
    const body = await this.Get<{ listings: CardListing[]; listingCount?: number }>(
      path`/cardmarketplacelistings`,
      {
        params: {
          ...pick(
            args,
            'sport',
            'season',
            'view',
            'sort',
            'rarity',
            'cohort',
            'listingType',
            'maxSerialNumber',
            'entityType',
            'prestige',
            'entityId',
            'offset',
            'beforeEndsAt',
          ),
          filterCustomType: filter?.customType || null,
          filterEntityType: filter?.entityType || null,
          filterEntityId: filter?.entityId || null,
          filterRatingMin: filter?.ratingBounds?.[0],
          filterRatingMax: filter?.ratingBounds?.[1],
        },
      },
    );
    return pick(body, 'listings', 'listingCount');
  };

  GetUserMarketplaceListings = async (args: {
    /** Left out, the signed-in user. */
    userId?: Id | null;
    /**
     * Bids and listings share one endpoint and one answer shape: even for bids, what comes back is
     * the listings, not the single bids.
     */
    view: 'bids' | 'listings';
    status: 'open' | 'closed';
    beforeEndsAt?: Timestamp | null;
  }) => {
    const body = await this.Get<{ listings: CardListing[] }>(path`/cardmarketplace/user/listings`, {
      params: pick(args, 'userId', 'view', 'status', 'beforeEndsAt'),
    });
    return pick(body, 'listings');
  };

  /**
   * Resolves to an object with `count`, not to the bare number.
   */
  GetUserOpenListingCount = async ({ userId }: { userId: Id }) =>
    pick(await this.Get<{ count: number }>(path`/useropenlistingcount/${userId}`), 'count');

  GetCardMarketplaceListing = async ({ listingId }: { listingId: Id }) =>
    pick(await this.Get<{ listing?: CardListing }>(path`/cardmarketplacelistings/${listingId}`), 'listing');

  /** What the user may ask or offer for a card. */
  GetCardMarketplaceListingInfo = async (args: TradedKey & { type?: 'offer' | 'list' }) => {
    // `type` tells whether the limits are wanted for an offer or for a listing, so one endpoint
    // prepares both CreateCardMarketplaceOffer and CreateCardMarketplaceListing. Left out, the
    // choice falls to the server.
    const { listingType, cardId, type } = args;
    const body = await this.Get<{
      info: ListingCreationInfo;
      notificationOptions: ListingNotificationOption[];
    }>(path`/cardmarketplacelistings/${listingType}/${cardId}/info`, { params: { type } });
    return pick(body, 'info', 'notificationOptions');
  };

  CreateCardMarketplaceListing = async (
    args: TradedKey & {
      allowBids: boolean;
      /**
       * This price and `buyNowPrice` may be null but not left out, so a caller must decide on
       * both. Nothing here checks that they agree with `allowBids`.
       */
      minBidPrice: number | null;
      buyNowPrice: number | null;
      durationInHours: number;
      notificationSettings: ListingNotificationSettings;
    },
  ) => {
    const body = await this.Post<{ listing: CardListing }>(path`/cardmarketplacelistings`, {
      isPayment: true,
      data: pick(
        args,
        'listingType',
        'cardId',
        'minBidPrice',
        'allowBids',
        'buyNowPrice',
        'durationInHours',
        'notificationSettings',
      ),
    });
    return pick(body, 'listing');
  };

  /**
   * Changes the listing's state through a PUT on `/cancel` and leaves its address in use. The
   * answer can be a refusal, so the listing should stay on screen until `success` is seen.
   */
  CancelCardMarketplaceListing = async ({ listingId }: { listingId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplacelistings/${listingId}/cancel`, {
      isPayment: true,
    });
    return pick(body, 'success', 'message');
  };

  /**
   * All four fields are optional. A missing `canCancel` or `showMarketData` is undefined and thus
   * counts as no in a plain condition.
   */
  GetCardMarketplaceListingMenuOptions = async ({ listingId }: { listingId: Id }) => {
    const body = await this.Get<{
      notificationOptions?: ListingNotificationOption[];
      userNotificationSettings?: ListingNotificationSettings;
      canCancel?: boolean;
      showMarketData?: boolean;
    }>(path`/cardmarketplacelistings/${listingId}/menuoptions`);
    return pick(body, 'notificationOptions', 'userNotificationSettings', 'canCancel', 'showMarketData');
  };

  /** Takes all settings, not only the one that changed. */
  UpdateCardMarketplaceListingNotificationSettings = async (args: {
    listingId: Id;
    settings: ListingNotificationSettings;
  }) => {
    // The object is nested under `settings` in the body, while the create calls send theirs as
    // `notificationSettings`. The answer type has no `message`, so a failure brings no text of its
    // own.
    const { listingId, settings } = args;
    const body = await this.Put<SuccessAnswer>(
      path`/cardmarketplacelistings/${listingId}/notificationsettings`,
      { data: { settings } },
    );
    return pick(body, 'success');
  };

  GetCardMarketplaceListingBidInfo = async ({ listingId }: { listingId: Id }) => {
    const body = await this.Get<{ info: BidInfo }>(path`/cardmarketplacelistings/${listingId}/bidinfo`);
    return pick(body, 'info');
  };

  /** A refused bid comes back with the present prices. */
  PlaceCardMarketplaceListingBid = async (args: { listingId: Id; bidAmount: number }) => {
    const { listingId, bidAmount } = args;
    // `updatedInfo` has the same shape as the answer of GetCardMarketplaceListingBidInfo and can
    // replace it directly. `listingInfo` is partial and has to be merged into the listing already
    // held, otherwise fields that did not come back would be lost.
    const body = await this.Post<
      RefusableAnswer & {
        updatedInfo?: BidInfo;
        listingInfo?: Partial<CardListing>;
        showInlinePurchase?: boolean;
      }
    >(path`/cardmarketplacelistings/${listingId}/bid`, { isPayment: true, data: { bidAmount } });
    return pick(body, 'success', 'message', 'updatedInfo', 'listingInfo', 'showInlinePurchase');
  };

  GetCardMarketplaceListingBidHistory = async ({ listingId }: { listingId: Id }) => {
    const body = await this.Get<{ bidHistory: BidHistoryEntry[] }>(
      path`/cardmarketplacelistings/${listingId}/bidhistory`,
    );
    return pick(body, 'bidHistory');
  };

  /**
   * Looks at a card across its auctions, while GetCardMarketplaceListingBidHistory looks at the
   * bids within one listing. Only this one takes a position for loading earlier entries.
   */
  GetCardAuctionHistory = async ({ cardId, before }: { cardId: Id; before?: Timestamp | null }) => {
    const body = await this.Get<{ auctionHistory: CardAuctionHistoryEntry[] }>(
      path`/cardauctionhistory/${cardId}`,
      { params: { before } },
    );
    return pick(body, 'auctionHistory');
  };

  /**
   * No user id is accepted, so unlike GetUserMarketplaceListings this cannot ask for another
   * member's offers.
   */
  GetUserMarketplaceOffers = async (args: {
    view: 'incoming' | 'outgoing';
    status: CardMarketplaceOfferStatuses;
    offset?: number;
  }) => {
    const body = await this.Get<{ offers: CardOffer[] }>(path`/cardmarketplace/user/offers`, {
      params: pick(args, 'view', 'status', 'offset'),
    });
    return pick(body, 'offers');
  };

  GetCardMarketplaceOffer = async ({ offerId }: { offerId: Id }) =>
    pick(await this.Get<{ offer?: CardOffer }>(path`/cardmarketplaceoffers/${offerId}`), 'offer');

  /**
   * Differs from creating a listing in that there is a single amount and no bidding.
   * `durationInHours` is a length of time, not an end time, so the client's clock does not matter.
   */
  CreateCardMarketplaceOffer = async (
    args: TradedKey & {
      offerAmount: number;
      durationInHours: number;
      notificationSettings: ListingNotificationSettings;
    },
  ) => {
    const body = await this.Post<{ offer: CardOffer }>(path`/cardmarketplaceoffers`, {
      isPayment: true,
      data: pick(args, 'listingType', 'cardId', 'offerAmount', 'durationInHours', 'notificationSettings'),
    });
    return pick(body, 'offer');
  };

  /**
   * Accept, cancel and counter are marked as payments, while reject is not. All four answer with a
   * success flag and a message, and none returns the changed offer, so callers have to load it
   * again or adjust their copy.
   */
  CardMarketplaceAcceptOffer = async ({ offerId }: { offerId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/accept`, {
      isPayment: true,
    });
    return pick(body, 'success', 'message');
  };

  CardMarketplaceRejectOffer = async ({ offerId }: { offerId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/reject`);
    return pick(body, 'success', 'message');
  };

  CardMarketplaceCancelOffer = async ({ offerId }: { offerId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/cancel`, {
      isPayment: true,
    });
    return pick(body, 'success', 'message');
  };

  /**
   * The counter is addressed to the existing offer and only the new amount is sent. No card,
   * duration or notification settings can be changed this way.
   */
  CardMarketplaceCounterOffer = async (args: { offerId: Id; counterAmount: number }) => {
    const { offerId, counterAmount } = args;
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/counter`, {
      isPayment: true,
      data: { counterAmount },
    });
    return pick(body, 'success', 'message');
  };

  /**
   * Read this before QuickSellCard, which sends no price: the sale request names the card alone,
   * so the amount cannot be confirmed through it.
   */
  GetCardQuickSellInfo = async ({ cardId }: { cardId: Id }) =>
    pick(await this.Get<{ info: QuickSellInfo }>(path`/quicksellcard/${cardId}/info`), 'info');

  QuickSellCard = async ({ cardId }: { cardId: Id }) =>
    pick(
      await this.Put<RefusableAnswer>(path`/quicksellcard/${cardId}`, { isPayment: true }),
      'success',
      'message',
    );

  /**
   * Only reads, yet it is a POST, because the list of ids goes into the body, where its length
   * does not stretch the URL. It is not marked as a payment, unlike the sale itself.
   */
  GetCardQuickSellBulkInfo = async ({ cardIds }: { cardIds: Id[] }) => {
    const body = await this.Post<{ info: QuickSellInfo }>(path`/quicksellcardsbulkinfo`, {
      data: { cardIds },
    });
    return pick(body, 'info');
  };

  /**
   * Sends the same `cardIds` body as the info call above, to another path and as a PUT. There is
   * one answer for the whole list and no result per card, so a refusal does not say which card
   * caused it.
   */
  QuickSellCardsBulk = async ({ cardIds }: { cardIds: Id[] }) => {
    const body = await this.Put<RefusableAnswer>(path`/quicksellcardsbulk`, {
      isPayment: true,
      data: { cardIds },
    });
    return pick(body, 'success', 'message');
  };

  /** Market data of a listing, or else of a card. */
  GetFairMarketValue = async (
    args: Partial<TradedKey> & MarketDataArgs & { listingId?: Id | null; type?: string },
  ) => {
    // One of the two ids has to be given, though the type makes both optional. A listing id wins:
    // with listing 12 and card 7 the path ends in `listing/12` and the card id is not sent at all.
    // A null or missing listing id leads to the card's path.
    const { cardId, listingId } = args;
    return this.Get<FmvData>(
      listingId ? path`/marketplace/fmv/listing/${listingId}` : path`/marketplace/fmv/${cardId}`,
      { params: pick(args, 'listingType', 'type', 'tier', 'windowDays') },
    );
  };

  /**
   * Asks for the median alone, always by card. `medianPreview` can be null or missing, and the
   * body is returned without `pick`.
   */
  GetFairMarketValueMedianPreview = async ({ cardId, listingType, type }: TradedKey & { type?: string }) =>
    this.Get<{ medianPreview?: MedianPreview | null }>(path`/marketplace/fmv/${cardId}/median-preview`, {
      params: { listingType, type },
    });

  GetFmvRecentActivity = async (
    args: MarketDataArgs & {
      cardId: Id;
      listingType?: CardMarketplaceListingTypes;
      statuses: string[];
      mineOnly?: boolean;
    },
  ) => {
    // `statuses` is taken out because it needs its own form: the array is joined into a single
    // parameter, so ['a', 'b'] is sent as `a,b`. A status containing a comma could not be told
    // apart from two.
    const { cardId, statuses } = args;
    return this.Get<FmvActivity>(path`/marketplace/fmv/${cardId}/recent-activity`, {
      params: {
        ...pick(args, 'tier', 'listingType', 'windowDays', 'mineOnly'),
        statuses: statuses.join(','),
      },
    });
  };

  /**
   * The counterpart for one listing. It takes neither `statuses` nor `listingType`, so its results
   * cannot be narrowed in the way that the card's activity can.
   */
  GetFmvListingRecentActivity = async (args: MarketDataArgs & { listingId: Id; mineOnly?: boolean }) =>
    this.Get<FmvActivity>(path`/marketplace/fmv/listing/${args.listingId}/recent-activity`, {
      params: pick(args, 'tier', 'windowDays', 'mineOnly'),
    });
}
