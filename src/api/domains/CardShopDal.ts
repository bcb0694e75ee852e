/*
 * Sells, pulls, raffles, crafts and prestiges cards, and handles what passes earn and which cards
 * members want. It builds on `CardCollectionDal`, so one object offers both sets of calls. Reads
 * go through `Get` with their options in the query; changes go through `Post`, `Put` or `Delete`.
 * Answers are cut down with `pick`, except in four of the calls about wants, which return the
 * whole body. Nothing is remembered between calls: whatever an info call returned must be passed
 * on by the caller.
 */
import { path } from '@/api/path';
import type {
  CardPrestigeInfo,
  CardPullInfo,
  CollectionShop,
  EarningsDay,
  EntityCard,
  GamePacksInfo,
  HelpLink,
  HistoricalEarnings,
  MintPackAnswer,
  PackPurchaseInfo,
  PassEarning,
  PrestigeCreationInfo,
  PrestigePossibilities,
  ShopFeedItem,
} from '@/api/records/cards';
import type { Day, Id, OpaqueRecord, RefusableAnswer, Season, Timestamp } from '@/api/records/common';
import type { GameKey } from '@/api/records/games';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { MomentTools } from '@/core/tools/MomentTools';
import { CardCollectionDal } from './CardCollectionDal';
import { pick } from './pick';

interface SeasonKey {
  sport: SportTypes;
  season: Season;
}

/**
 * Shared by `GetPackPurchaseInfo` and `MintPack`, so that a pack is priced and bought with the
 * same details. `packIdentifer` only fills the path; its name never reaches the server.
 */
interface PackArgs extends SeasonKey {
  packIdentifer: string;
  gameId?: Id | null;
  source?: string | null;
  reservationId?: Id | null;
  entityId?: Id | null;
}

/**
 * Names a card by what it shows, not by a card id, because no card need exist yet. `MintCard` uses
 * the same key.
 */
interface CardWant extends SeasonKey {
  entityType: ActivityEntities;
  entityId: Id;
}

/** `Api.Collecting`: the ways to new cards (packs, pulls, raffles, crafting, prestige) and what passes earn. */
export abstract class CardShopDal extends CardCollectionDal {
  GetCollectionShopInfo = async (
    args: SeasonKey & { entityType?: ActivityEntities | null; entityId?: Id | null; source?: string | null },
  ) => {
    const { sport, season } = args;
    const body = await this.Get<CollectionShop>(path`/collectingpacks/${sport}/season/${season}/shopinfo`, {
      params: pick(args, 'entityType', 'entityId', 'source'),
    });
    // The body is already a `CollectionShop`, yet a field added to that type reaches the screens
    // only when it is named here too.
    return pick(body, 'packs', 'upsellInfo', 'packsUpsell', 'feedTabs', 'shopLabel', 'crafting', 'prestige');
  };

  GetCollectionShopFeed = async (args: SeasonKey & { type: string; before?: number }) => {
    const { sport, season, type, before } = args;
    const body = await this.Get<{ feedItems: ShopFeedItem[]; hasMore?: boolean; countString?: string }>(
      path`/collectingpacks/${sport}/season/${season}/shopfeed`,
      { params: { type, before } },
    );
    return pick(body, 'feedItems', 'hasMore', 'countString');
  };

  GetPackPurchaseInfo = async (args: PackArgs) => {
    // The same address as in `MintPack`, where only the verb differs: this one reads. Sport and
    // season go in the query here, not in the path as for the shop.
    const body = await this.Get<{ info: PackPurchaseInfo }>(path`/collectingpacks/${args.packIdentifer}`, {
      params: pick(args, 'sport', 'season', 'gameId', 'source', 'reservationId', 'entityId'),
    });
    return pick(body, 'info');
  };

  /** `cost` is the price that the user saw; a higher one is charged only when the user accepts changes. */
  MintPack = async (args: PackArgs & { cost: number; acceptPriceChanges?: boolean }) => {
    // The details go as JSON, where an undefined `acceptPriceChanges` vanishes but a null `gameId`
    // stays as null; a query would drop both.
    const body = await this.Post<MintPackAnswer>(path`/collectingpacks/${args.packIdentifer}`, {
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
    return pick(body, 'pack', 'boostSummaryInfo', 'reservation', 'message', 'newCost');
  };

  /**
   * `before` is a timestamp here, but a plain number in `GetCollectionShopFeed`; the two positions
   * cannot be exchanged.
   */
  GetUserCardPackHistory = async ({ sport, season, before }: SeasonKey & { before?: Timestamp | null }) => {
    const body = await this.Get<{ packs: ShopFeedItem[]; detailDisplay?: string }>(
      path`/collectingpacks/${sport}/season/${season}/packhistory`,
      { params: { before } },
    );
    return pick(body, 'packs', 'detailDisplay');
  };

  /**
   * Takes a `packId`, not the `packIdentifer` of `PackArgs`, although both stand in the same place
   * of the path.
   */
  GetCardsForPack = async ({ packId }: { packId: Id }) =>
    pick(await this.Get<{ cards: EntityCard[] }>(path`/collectingpacks/${packId}/cards`), 'cards');

  GetGamePacksInfo = async ({ gameId, sport }: GameKey) =>
    pick(await this.Get<{ info: GamePacksInfo }>(path`/gamepacks/${gameId}/sport/${sport}`), 'info');

  GetDailyPurchasableCards = async ({ sport, season }: SeasonKey) => {
    const body = await this.Get<{ cards: EntityCard[]; shopLabel?: string }>(
      path`/collecting/${sport}/season/${season}/dailypurchasablecards`,
    );
    return pick(body, 'cards', 'shopLabel');
  };

  MintCard = async ({ entityId, entityType, sport, season }: CardWant) => {
    const body = await this.Post<{ card?: EntityCard; message?: string }>(
      path`/collecting/${sport}/season/${season}/daily/card`,
      { data: { entityId, entityType } },
    );
    // `card` is optional: a call that resolves without one has made nothing the caller can show,
    // and `message` is then what is left to tell the user.
    return pick(body, 'card', 'message');
  };

  GetCardPullInfo = async () => pick(await this.Get<{ info: CardPullInfo }>(path`/cardpulls`), 'info');

  /**
   * Uses up the pull that the id names, so it is a `Put` although it returns a card like a read.
   */
  PullCard = async ({ cardPullId }: { cardPullId: Id }) =>
    pick(await this.Put<{ card: EntityCard }>(path`/cardpulls/${cardPullId}`), 'card');

  EnterRaffle = async ({ playId, numEntries }: { playId: Id; numEntries: number }) => {
    const body = await this.Post<RefusableAnswer & { userEntryCount?: number }>(path`/playraffle/${playId}`, {
      data: { numEntries },
    });
    // `userEntryCount` is the server's count; prefer it to adding `numEntries` to an older number,
    // and allow for its absence.
    return pick(body, 'success', 'message', 'userEntryCount');
  };

  GetCardCrafting = async ({ sport, season }: SeasonKey) => {
    const body = await this.Get<{ info: OpaqueRecord }>(path`/collecting/${sport}/season/${season}/crafting`);
    return pick(body, 'info');
  };

  CraftCard = async (args: SeasonKey & { craftId: Id; cardIds: Id[] }) => {
    // `craftId` picks the recipe in the path, and `cardIds` go in the body as a real JSON array,
    // not as text like arrays in a query.
    const { sport, season, craftId, cardIds } = args;
    const body = await this.Post<{ card?: EntityCard; message?: string }>(
      path`/collecting/${sport}/season/${season}/craft/${craftId}`,
      { data: { cardIds } },
    );
    return pick(body, 'card', 'message');
  };

  /**
   * Asks about a level for the season as a whole; `GetCardPrestigeCreationInfo` asks about one
   * card.
   */
  GetCardPrestigeInfo = async ({ sport, season, level }: SeasonKey & { level: number }) => {
    const body = await this.Get<{ info: CardPrestigeInfo }>(
      path`/collecting/${sport}/season/${season}/prestige`,
      { params: { level } },
    );
    return pick(body, 'info');
  };

  GetCardPrestigePossibilities = async (
    args: SeasonKey & { level: number; view?: string; before?: number },
  ) => {
    const { sport, season } = args;
    // `level` is required, while `view` and `before` only choose the part of the possibilities
    // that is returned.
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
   * Names no cards: the request covers a whole level of the season, and the answer brings none
   * back, so lists held by the caller must be fetched again.
   */
  StartPrestigeAll = async ({ sport, season, level }: SeasonKey & { level: number }) => {
    const body = await this.Post<RefusableAnswer>(
      path`/collecting/${sport}/season/${season}/prestige/startall`,
      { data: { level } },
    );
    return pick(body, 'success', 'message');
  };

  /**
   * Needs neither sport nor season, since the cards in `cardIds` settle both.
   */
  CreatePrestigedCard = async ({ cardIds, level }: { cardIds: Id[]; level: number }) => {
    const body = await this.Post<{ card: EntityCard; successInfo: { header: string; subHeader: string } }>(
      path`/collecting/prestige`,
      { data: { cardIds, level } },
    );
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
    // The default is worked out on every call, so a screen left open overnight asks for the new
    // day. It applies only to undefined, and also when a poll is given: with `pollId` 5 alone,
    // both today's day and `pollId=5` are sent.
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

  ClaimCardHistoricalEarnings = async ({ id }: { id: Id }) => {
    const body = await this.Put<{
      claimsRemaining: number;
      /**
       * Only some fields of the pass may come back, so merge them into the one already held;
       * replacing it would lose the rest.
       */
      updatedProcessedPass?: Partial<PassEarning>;
      message?: string;
    }>(path`/cardhistoricalearnings`, { data: { userPassId: id } });
    return pick(body, 'claimsRemaining', 'updatedProcessedPass', 'message');
  };

  /**
   * Returns the body as it comes, without `pick`, so callers see whatever fields the server sends.
   */
  GetCardWants = async ({ sport, season }: SeasonKey) =>
    this.Get<OpaqueRecord>(path`/getcardwants`, { params: { sport, season } });

  CreateCardWant = async (args: CardWant) =>
    this.Post<OpaqueRecord>(path`/createcardwant`, {
      data: pick(args, 'entityType', 'entityId', 'sport', 'season'),
    });

  /**
   * A want has no id of its own here: the same four fields that created it find it again. They
   * travel in the body, which `HttpRequest` sends with every method but `GET`.
   */
  DeleteCardWant = async (args: CardWant) =>
    this.Delete<OpaqueRecord>(path`/deletecardwant`, {
      data: pick(args, 'entityType', 'entityId', 'sport', 'season'),
    });

  /**
   * Can be called without a want, as every key is optional. `sport` and `season` are sent apart
   * from `sportFilter` and `seasonFilter`, and `isRefresh` false is sent as the text `false`, not
   * dropped.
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

  GetUserCardWants = async ({ userId }: { userId: Id }) => {
    const body = await this.Get<{
      wants: OpaqueRecord[];
      allWants: OpaqueRecord[];
      /**
       * This and `numToSliceAll` may be missing, and a caller that cuts a list by them needs a
       * fallback.
       */
      numToSlice?: number;
      numToSliceAll?: number;
      emptyMessage?: string;
    }>(path`/getusercardwants/${userId}`);
    return pick(body, 'wants', 'allWants', 'numToSlice', 'numToSliceAll', 'emptyMessage');
  };
}
