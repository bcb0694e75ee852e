/*
 * Maps the enums for entities, feeds, challenges and the card market to the words and icons that
 * stand for them on screen. Two kinds of table are used. A `Record` must name every member, so a
 * new one does not compile until it is given a text; a `Table` may leave members out, and looking
 * one of those up gives undefined. Labels need not follow the member's name, so search for both
 * when changing a wording. `DisplayConstants` spreads all exports into one object, where their
 * names must not clash with those of the other modules.
 */
import type { IconName } from './IconName';
import {
  ActivityEntities,
  CardMarketplaceListingTypes,
  CardMarketplaceOfferStatuses,
  ChallengeBattleStatuses,
  ChallengeStatlineStatuses,
  CommentViews,
  ExploreTagCategories,
  NewsTypes,
  PlayFeedViews,
  RankingEntities,
  VerifiedTypes,
  VirtualCurrencyBalanceHoldTypes,
} from './SharedConstants';
import type { Table } from './Table';

/** What a thing is called within a sentence. */
export const ActivityEntityDisplay: Table<string, ActivityEntities> = Object.freeze({
  [ActivityEntities.Play]: 'play',
  [ActivityEntities.Post]: 'post',
  [ActivityEntities.News]: 'report',
  [ActivityEntities.Game]: 'game',
  [ActivityEntities.Player]: 'player',
  [ActivityEntities.Team]: 'team',
  [ActivityEntities.Tag]: 'tag',
  [ActivityEntities.User]: 'user',
  [ActivityEntities.Sport]: 'sport',
  [ActivityEntities.Group]: 'group',
  [ActivityEntities.UserPass]: 'card',
  [ActivityEntities.Card]: 'card',
  [ActivityEntities.Comment]: 'comment',
  [ActivityEntities.PlayerBoxScore]: 'performance',
  [ActivityEntities.TeamBoxScore]: 'team performance',
  [ActivityEntities.Album]: 'album',
  [ActivityEntities.CardAlbum]: 'gallery',
  [ActivityEntities.Badge]: 'badge',
  [ActivityEntities.StatTrackerGroup]: 'tracker',
  [ActivityEntities.PlayerRatingContest]: 'lineup',
  [ActivityEntities.CardMarketplaceListing]: 'auction',
  [ActivityEntities.IntelliSearch]: 'scout',
  [ActivityEntities.PredictionPosition]: 'prediction',
  [ActivityEntities.PredictionMarket]: 'market',
  [ActivityEntities.PredictionFutures]: 'futures',
});

/**
 * Names only the five entities listed, so others give undefined. The words are labels in capitals
 * and can differ from `ActivityEntityDisplay`: news is 'News' here but 'report' within a sentence.
 */
export const AlbumContentDisplay: Table<string, ActivityEntities> = Object.freeze({
  [ActivityEntities.Play]: 'Play',
  [ActivityEntities.Game]: 'Game',
  [ActivityEntities.PlayerBoxScore]: 'Performance',
  [ActivityEntities.TeamBoxScore]: 'Team Performance',
  [ActivityEntities.News]: 'News',
});

/**
 * Has the same five keys as `AlbumContentDisplay`. The types do not tie the two together, so a
 * kind added to one must be added to the other by hand.
 */
export const AlbumContentAddButton: Table<string, ActivityEntities> = Object.freeze({
  [ActivityEntities.Play]: 'Add play',
  [ActivityEntities.Game]: 'Add game',
  [ActivityEntities.PlayerBoxScore]: 'Add performance',
  [ActivityEntities.TeamBoxScore]: 'Add team performance',
  [ActivityEntities.News]: 'Add news',
});

export const RankingEntityDisplay: Readonly<Record<RankingEntities, string>> = Object.freeze({
  [RankingEntities.Player]: 'Player',
  [RankingEntities.Team]: 'Team',
});

/**
 * `Trade` reads 'Move', so the label cannot be turned back into the member by name.
 */
export const NewsTypeDisplay: Readonly<Record<NewsTypes, string>> = Object.freeze({
  [NewsTypes.Injury]: 'Injury',
  [NewsTypes.Trade]: 'Move',
  [NewsTypes.Birthday]: 'Birthday',
  [NewsTypes.General]: 'General',
  [NewsTypes.Streak]: 'Streak',
});

export const VerifiedTypeDisplay: Readonly<Record<VerifiedTypes, string>> = Object.freeze({
  [VerifiedTypes.Player]: 'Player',
  [VerifiedTypes.Kivo]: 'Kivo',
});

export const FavoritedDisplay = Object.freeze({ Favorite: 'Favorite', Favorited: 'Favorited' });

/**
 * Shared by the play and comment tables, so that a view switch can draw either in the same way.
 * `Icon` is checked against the known drawings when compiling.
 */
interface ViewDisplay {
  readonly Label: string;
  readonly Icon: IconName;
}

/**
 * `Lowest` has no entry, although the grouping table below covers it: the view exists but has no
 * label or icon to offer. Code that looks up a view must allow for that.
 */
export const PlayFeedViewDisplay: Table<ViewDisplay, PlayFeedViews> = Object.freeze({
  [PlayFeedViews.Recent]: { Label: 'Latest', Icon: 'clock' },
  [PlayFeedViews.Top]: { Label: 'Top', Icon: 'trophy' },
});

/**
 * A full record, unlike the table for plays, so each comment view has its label and icon. The
 * texts of the two are separate copies and change separately.
 */
export const CommentViewDisplay: Readonly<Record<CommentViews, ViewDisplay>> = Object.freeze({
  [CommentViews.Recent]: { Label: 'Latest', Icon: 'clock' },
  [CommentViews.Top]: { Label: 'Top', Icon: 'trophy' },
});

/** How a feed groups its items: under day headers, or not at all. */
export const PlayFeedViewAggregationTypes: Readonly<Record<PlayFeedViews, 'day' | 'default'>> = Object.freeze(
  {
    [PlayFeedViews.Recent]: 'day',
    [PlayFeedViews.Top]: 'default',
    [PlayFeedViews.Lowest]: 'default',
  },
);

export const ExploreTagCategoryDisplay: Readonly<Record<ExploreTagCategories, string>> = Object.freeze({
  [ExploreTagCategories.General]: 'General',
  [ExploreTagCategories.Celebrations]: 'Celebrations',
});

/**
 * Kept apart from the battle statuses because the enums differ, even though 'Open', 'Final' and
 * 'Wash' occur in both.
 */
export const ChallengeStatlineStatusDisplay: Readonly<Record<ChallengeStatlineStatuses, string>> =
  Object.freeze({
    [ChallengeStatlineStatuses.Open]: 'Open',
    [ChallengeStatlineStatuses.Final]: 'Final',
    [ChallengeStatlineStatuses.Wash]: 'Wash',
  });

export const ChallengeBattleStatusDisplay: Readonly<Record<ChallengeBattleStatuses, string>> = Object.freeze({
  [ChallengeBattleStatuses.Accepted]: 'Accepted',
  [ChallengeBattleStatuses.Open]: 'Open',
  [ChallengeBattleStatuses.Final]: 'Final',
  [ChallengeBattleStatuses.Expired]: 'Expired',
  [ChallengeBattleStatuses.Revised]: 'Revised',
  [ChallengeBattleStatuses.Wash]: 'Wash',
});

/**
 * Labels mix plural and singular because each stands by itself; they are not made to be fitted
 * into a sentence.
 */
export const CardMarketplaceListingTypeDisplay: Readonly<Record<CardMarketplaceListingTypes, string>> =
  Object.freeze({
    [CardMarketplaceListingTypes.Card]: 'Cards',
    [CardMarketplaceListingTypes.UserPassSerial]: 'Serial number',
    [CardMarketplaceListingTypes.UserPassFull]: 'Bulk rating',
  });

/**
 * `Rejected` is shown as 'Declined'. Compare the enum member, never the label, when deciding on an
 * offer.
 */
export const CardMarketplaceOfferStatusDisplay: Readonly<Record<CardMarketplaceOfferStatuses, string>> =
  Object.freeze({
    [CardMarketplaceOfferStatuses.Rejected]: 'Declined',
    [CardMarketplaceOfferStatuses.Accepted]: 'Accepted',
    [CardMarketplaceOfferStatuses.Cancelled]: 'Cancelled',
    [CardMarketplaceOfferStatuses.Expired]: 'Expired',
    [CardMarketplaceOfferStatuses.Open]: 'Open',
  });

/**
 * Says what a held amount is tied up in. As a `Table` it may lack a type, so a reader needs a
 * fallback for undefined.
 */
export const VirtualCurrencyBalanceHoldDisplay: Table<string, VirtualCurrencyBalanceHoldTypes> =
  Object.freeze({
    [VirtualCurrencyBalanceHoldTypes.ListingBid]: 'Auction',
    [VirtualCurrencyBalanceHoldTypes.CardOffer]: 'Offer',
    [VirtualCurrencyBalanceHoldTypes.PredictionMarket]: 'Predictions',
  });

export const VirtualCurrencyLabel = 'Zib';
export const KivoValueThreshold = 3;
export const Bullet = '·';
/**
 * The same dot with a space on either side, for joining pieces of one line; `Bullet` is for places
 * that set their own spacing.
 */
export const BulletSpaced = ' · ';
export const Tagline = 'Sports, live and together';
