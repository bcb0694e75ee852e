import { path } from '@/api/path';
import type {
  Id,
  OptionRecord,
  RefusableAnswer,
  Season,
  SuccessAnswer,
  Timestamp,
} from '@/api/records/common';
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
import type {
  ActivityEntities,
  CardMarketplaceListingTypes,
  CardMarketplaceOfferStatuses,
  SportTypes,
} from '@/constants/SharedConstants';
import { CardShopDal } from './CardShopDal';
import { pick } from './pick';

/** A card, or a pass by its `listingType`. */
interface TradedKey {
  listingType: CardMarketplaceListingTypes;
  cardId: Id;
}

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

interface MarketDataArgs {
  tier?: string | null;
  windowDays?: number | null;
}

/**
 * Collectible cards. Collections and the ways to new cards lie in the classes below; here is the marketplace,
 * where members sell cards and passes by auction, by offer, or to the service at once.
 */
export class CollectingDal extends CardShopDal {
  GetCardMarketplaceConfiguration = async () => {
    const body = await this.Get<{
      info: MarketplaceInfo;
      rarityOptions: OptionRecord[];
      listingTypeOptions: OptionRecord[];
      prestigeOptions: OptionRecord[];
      cohortOptions: OptionRecord[];
    }>(path`/cardmarketplaceconfiguration`);
    return pick(body, 'info', 'rarityOptions', 'listingTypeOptions', 'prestigeOptions', 'cohortOptions');
  };

  GetCardMarketplaceListings = async ({ filter, ...args }: ListingArgs) => {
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
    view: 'bids' | 'listings';
    status: 'open' | 'closed';
    beforeEndsAt?: Timestamp | null;
  }) => {
    const body = await this.Get<{ listings: CardListing[] }>(path`/cardmarketplace/user/listings`, {
      params: pick(args, 'userId', 'view', 'status', 'beforeEndsAt'),
    });
    return pick(body, 'listings');
  };

  GetUserOpenListingCount = async ({ userId }: { userId: Id }) =>
    pick(await this.Get<{ count: number }>(path`/useropenlistingcount/${userId}`), 'count');

  GetCardMarketplaceListing = async ({ listingId }: { listingId: Id }) =>
    pick(await this.Get<{ listing?: CardListing }>(path`/cardmarketplacelistings/${listingId}`), 'listing');

  /** What the user may ask or offer for a card. */
  GetCardMarketplaceListingInfo = async (args: TradedKey & { type?: 'offer' | 'list' }) => {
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
      minBidPrice: number | null;
      buyNowPrice: number | null;
      durationInHours: number;
      notificationSettings: ListingNotificationSettings;
    },
  ) => {
    const body = await this.Post<{ listing: CardListing }>(path`/cardmarketplacelistings`, {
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

  CancelCardMarketplaceListing = async ({ listingId }: { listingId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplacelistings/${listingId}/cancel`);
    return pick(body, 'success', 'message');
  };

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
    const body = await this.Post<
      RefusableAnswer & {
        updatedInfo?: BidInfo;
        listingInfo?: Partial<CardListing>;
        showInlinePurchase?: boolean;
      }
    >(path`/cardmarketplacelistings/${listingId}/bid`, { data: { bidAmount } });
    return pick(body, 'success', 'message', 'updatedInfo', 'listingInfo', 'showInlinePurchase');
  };

  GetCardMarketplaceListingBidHistory = async ({ listingId }: { listingId: Id }) => {
    const body = await this.Get<{ bidHistory: BidHistoryEntry[] }>(
      path`/cardmarketplacelistings/${listingId}/bidhistory`,
    );
    return pick(body, 'bidHistory');
  };

  GetCardAuctionHistory = async ({ cardId, before }: { cardId: Id; before?: Timestamp | null }) => {
    const body = await this.Get<{ auctionHistory: CardAuctionHistoryEntry[] }>(
      path`/cardauctionhistory/${cardId}`,
      { params: { before } },
    );
    return pick(body, 'auctionHistory');
  };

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

  CreateCardMarketplaceOffer = async (
    args: TradedKey & {
      offerAmount: number;
      durationInHours: number;
      notificationSettings: ListingNotificationSettings;
    },
  ) => {
    const body = await this.Post<{ offer: CardOffer }>(path`/cardmarketplaceoffers`, {
      data: pick(args, 'listingType', 'cardId', 'offerAmount', 'durationInHours', 'notificationSettings'),
    });
    return pick(body, 'offer');
  };

  CardMarketplaceAcceptOffer = async ({ offerId }: { offerId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/accept`);
    return pick(body, 'success', 'message');
  };

  CardMarketplaceRejectOffer = async ({ offerId }: { offerId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/reject`);
    return pick(body, 'success', 'message');
  };

  CardMarketplaceCancelOffer = async ({ offerId }: { offerId: Id }) => {
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/cancel`);
    return pick(body, 'success', 'message');
  };

  CardMarketplaceCounterOffer = async (args: { offerId: Id; counterAmount: number }) => {
    const { offerId, counterAmount } = args;
    const body = await this.Put<RefusableAnswer>(path`/cardmarketplaceoffers/${offerId}/counter`, {
      data: { counterAmount },
    });
    return pick(body, 'success', 'message');
  };

  GetCardQuickSellInfo = async ({ cardId }: { cardId: Id }) =>
    pick(await this.Get<{ info: QuickSellInfo }>(path`/quicksellcard/${cardId}/info`), 'info');

  QuickSellCard = async ({ cardId }: { cardId: Id }) =>
    pick(await this.Put<RefusableAnswer>(path`/quicksellcard/${cardId}`), 'success', 'message');

  GetCardQuickSellBulkInfo = async ({ cardIds }: { cardIds: Id[] }) => {
    const body = await this.Post<{ info: QuickSellInfo }>(path`/quicksellcardsbulkinfo`, {
      data: { cardIds },
    });
    return pick(body, 'info');
  };

  QuickSellCardsBulk = async ({ cardIds }: { cardIds: Id[] }) => {
    const body = await this.Put<RefusableAnswer>(path`/quicksellcardsbulk`, { data: { cardIds } });
    return pick(body, 'success', 'message');
  };

  /** Market data of a listing, or else of a card. */
  GetFairMarketValue = async (
    args: Partial<TradedKey> & MarketDataArgs & { listingId?: Id | null; type?: string },
  ) => {
    const { cardId, listingId } = args;
    return this.Get<FmvData>(
      listingId ? path`/marketplace/fmv/listing/${listingId}` : path`/marketplace/fmv/${cardId}`,
      { params: pick(args, 'listingType', 'type', 'tier', 'windowDays') },
    );
  };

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
    const { cardId, statuses } = args;
    return this.Get<FmvActivity>(path`/marketplace/fmv/${cardId}/recent-activity`, {
      params: {
        ...pick(args, 'tier', 'listingType', 'windowDays', 'mineOnly'),
        statuses: statuses.join(','),
      },
    });
  };

  GetFmvListingRecentActivity = async (args: MarketDataArgs & { listingId: Id; mineOnly?: boolean }) =>
    this.Get<FmvActivity>(path`/marketplace/fmv/listing/${args.listingId}/recent-activity`, {
      params: pick(args, 'tier', 'windowDays', 'mineOnly'),
    });
}
