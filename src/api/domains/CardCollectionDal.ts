/*
 * Reads members' card collections, their progress, leaderboards, card lists and trades, and makes
 * the few changes a member can make to places and cards. Each method sends one request through the
 * inherited `Get` or `Put` and returns only the fields named to `pick`, so a new field of an
 * answer stays invisible until it is named there. The class holds no state; paging positions and
 * filters belong to the caller. The methods are arrow functions in fields: they keep `this` when
 * passed around, but a subclass cannot reach them through `super`.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { LeaderboardUserRecord } from '@/api/records/achievements';
import type {
  AutoFillInfo,
  CardTrade,
  CollectingOverallInfo,
  CollectionAchievement,
  CollectionAchievementInfo,
  CollectionCardInfo,
  CollectionEntity,
  CollectionMapCategory,
  CollectionStatCategory,
  CollectionTraitInfo,
  EntityCard,
  ShopFeedItem,
} from '@/api/records/cards';
import type {
  Id,
  OpaqueRecord,
  OptionRecord,
  RefusableAnswer,
  Season,
  Timestamp,
} from '@/api/records/common';
import type { ActivityEntities, CardMarketplaceListingTypes, SportTypes } from '@/constants/SharedConstants';
import { pick } from './pick';

/** A sport's season, and what its cards are of. */
interface CollectionKey {
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
}

/**
 * The names double as query names, so they must match what the server reads. A filter added here
 * has no effect until it is also named in the `pick` of the lists that take it.
 * `filterRatingBounds` travels as JSON: `[80, 90]` becomes `filterRatingBounds=%5B80%2C90%5D`.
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
 * `cardCount` may be missing, so it cannot be relied on to tell when a list has ended.
 */
interface CardPage {
  cards: EntityCard[];
  cardCount?: number;
}

/** `Api.Collecting`: members' collections and the cards in them. */
export abstract class CardCollectionDal extends DalBase {
  GetOverallInfo = async ({ userId }: { userId: Id }) =>
    pick(await this.Get<{ info: CollectingOverallInfo }>(path`/collecting/${userId}/info`), 'info');

  /**
   * All four keys stand in the path, so the answer is one member's map for one kind of entity in
   * one season.
   */
  GetCollectionMapInfo = async ({ sport, season, entityType, userId }: CollectionKey & { userId: Id }) => {
    const body = await this.Get<{
      info: { categories: CollectionMapCategory[] };
      autoFillInfo?: AutoFillInfo | null;
    }>(path`/collection/${sport}/season/${season}/entity/${entityType}/user/${userId}`);
    return pick(body, 'info', 'autoFillInfo');
  };

  /**
   * Takes no `entityType`, unlike the map above: the categories that come back are for the season
   * as a whole.
   */
  GetCollectionStatsInfo = async (args: { sport: SportTypes; season: Season; userId: Id }) => {
    const { sport, season, userId } = args;
    const body = await this.Get<{ info: { categories: CollectionStatCategory[] } }>(
      path`/collection/${sport}/season/${season}/user/${userId}/stats`,
    );
    return pick(body, 'info');
  };

  /**
   * Without `sort` no order is asked for and the server decides. `sortOptions` comes back beside
   * the entities, and may be missing.
   */
  GetTopEntities = async (args: CollectionKey & { userId: Id; before?: number; sort?: string }) => {
    const { sport, season, entityType, userId, before, sort } = args;
    const body = await this.Get<{ entities: CollectionEntity[]; sortOptions?: OptionRecord[] }>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/user/${userId}/topentities`,
      { params: { before, sort } },
    );
    return pick(body, 'entities', 'sortOptions');
  };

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

  GetCollectionAchievementLeaderboard = async (
    args: CollectionKey & { collectingCategoryId: Id; entityId?: Id | null; before?: number },
  ) => {
    // The category is part of the path, while `entityId` only narrows the result and may be left
    // out.
    const { sport, season, entityType, collectingCategoryId, before, entityId } = args;
    const body = await this.Get<{ users: LeaderboardUserRecord[]; info?: OpaqueRecord }>(
      path`/collectingcards/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}`,
      { params: { before, entityId } },
    );
    return pick(body, 'users', 'info');
  };

  GetCategoryLeaderboard = async (
    args: CollectionKey & { collectingCategoryId: Id; before?: number | null },
  ) => {
    // Here `entityType` goes in the query, not in the path as in the collection calls around it;
    // moving it would change the address.
    const { sport, season, entityType, collectingCategoryId, before } = args;
    const body = await this.Get<{
      users: LeaderboardUserRecord[];
      /**
       * May be null, so it needs a check before it is shown or compared as a number.
       */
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

  GetCollectionTraitInfo = async (
    args: CollectionKey & { collectingCategoryId: Id; tagId: Id; userId: Id },
  ) => {
    // The address names the place by category and tag, as `AddCardToIndex` does, but adds the
    // user, so that other members' places can be read as well.
    const { sport, season, entityType, collectingCategoryId, tagId, userId } = args;
    const body = await this.Get<{ info: CollectionTraitInfo }>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}/tag/${tagId}/user/${userId}`,
    );
    return pick(body, 'info');
  };

  /** Puts a card in its trait's place of the signed-in user's collection. */
  AddCardToIndex = async (args: CollectionKey & { collectingCategoryId: Id; tagId: Id; cardId: Id }) => {
    // Everything the change needs stands in the path, and no user id is among it. The place is
    // found by category and tag; `cardId` says what goes in.
    const { sport, season, entityType, collectingCategoryId, tagId, cardId } = args;
    const body = await this.Put<RefusableAnswer>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}/tag/${tagId}/card/${cardId}`,
    );
    // A refusal can come as an ordinary answer with `success` false, so callers must read it and
    // not only catch errors.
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
    // `entityType` belongs to the collection being filled, `fillEntityType` to the cards that fill
    // it; the two are easily swapped, having the same type. The fill choice travels in the query
    // although this is a `Put`, and a null `fillEntityId` is left out of it.
    const { sport, season, entityType, collectingCategoryId, fillEntityType, fillEntityId } = args;
    const body = await this.Put<RefusableAnswer>(
      path`/collection/${sport}/season/${season}/entity/${entityType}/category/${collectingCategoryId}`,
      { params: { fillEntityType, fillEntityId } },
    );
    return pick(body, 'success', 'message');
  };

  /**
   * Needs no user: it describes the category lists of a season, while
   * `GetCollectingCategoryCardList` below fetches the cards of a member.
   */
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
         * Whose cards are listed; it goes in the path. `filterUserId` is a separate filter in the
         * query, and does not replace it.
         */
        userId: Id;
        filterUserId?: Id | null;
        /**
         * An empty list is not the same as none: `queryString` turns it into `[]` before it drops
         * empty values, so it is sent, while null is not.
         */
        filterTagIds?: Id[] | null;
        listingId?: Id | null;
        offerId?: Id | null;
        source?: string | null;
      },
  ) => {
    const { sport, season, entityType, userId } = args;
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
    // No user stands in the path, and the filters that only make sense for one member's list, such
    // as `listingId` and `offerId`, are not accepted.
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

  GetBoosterCardList = async (args: {
    sport: SportTypes;
    userId: Id;
    rarity?: Id | null;
    offset?: number;
  }) => {
    // Boosters are asked for by sport alone, without a season or an entity type.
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
    // The two keys form the path; `view`, `offset` and `before` are passed on as they come, and
    // those left undefined do not appear in the query.
    const { entityType, entityId } = args;
    const body = await this.Get<{ cards: EntityCard[] }>(
      path`/collectingcards/${entityType}/entityId/${entityId}`,
      { params: pick(args, 'view', 'offset', 'before') },
    );
    return pick(body, 'cards');
  };

  /**
   * Fetches the view and sort choices for listings of one entity, which can differ by
   * `listingType`; it returns no listings.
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

  GetCardById = async ({ cardId }: { cardId: Id }) => {
    const body = await this.Get<{ card: EntityCard; updatedRequired?: boolean }>(
      path`/collectingcards/${cardId}`,
    );
    // `updatedRequired` is the key as it stands in the answer; renamed only here, it would find
    // nothing.
    return pick(body, 'card', 'updatedRequired');
  };

  /** An untouchable card takes no offers. */
  ToggleCardUntouchable = async ({ cardId }: { cardId: Id }) => {
    // The request does not say which state is wanted, so sending it again is not a harmless
    // repeat. The answer does not tell the new state either.
    const body = await this.Put<RefusableAnswer>(path`/collecting/${cardId}/untouchable`);
    return pick(body, 'message', 'success');
  };

  /**
   * `trade` may be missing from a successful answer, so a caller must handle undefined.
   */
  GetUserCardTradeById = async ({ tradeId }: { tradeId: Id }) =>
    pick(await this.Get<{ trade?: CardTrade }>(path`/collectingtrade/${tradeId}`), 'trade');

  GetCardTradeHistory = async ({ cardId, before }: { cardId: Id; before?: Timestamp | null }) => {
    const body = await this.Get<{ history: ShopFeedItem[] }>(path`/cardtradehistory/${cardId}`, {
      params: { before },
    });
    return pick(body, 'history');
  };
}
