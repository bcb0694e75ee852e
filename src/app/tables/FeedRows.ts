/*
 * Maps each type of feed row to a component that loads on first use. Every entry goes through
 * `lazyRow`, which passes `lazily` a placeholder as high as `feedRowHeight(item)`, so that a list
 * already has the row's room while the code arrives. The finished table goes into `appSlots`, from
 * which lower floors get it without importing a feature. A key is the row's type and need not
 * match the component's name: `PlayerBoxScore` draws `PlayerPerformance`, and `Transaction` draws
 * `VirtualCurrencyFeedItem`.
 */
import type { Slots } from '@/core/slots';
import { features } from './features';
import { lazyRow } from './lazyRow';

/**
 * The import sits inside a function, so that it starts when a contest row is first drawn and not
 * when this table is built. Both contest rows share the loader, yet each `lazyRow` call makes a
 * component of its own that keeps its own loading state.
 */
const contests = () => import('@/shared/contests');
/**
 * Serves the box scores of players and of teams; the second to ask gets the module that the first
 * one loaded, as a repeated `import()` does not run it again.
 */
const performances = () => import('@/shared/performances');
/**
 * Shared by the rows of plays and by `Header`, which draws the same `Timing` component as the
 * `Timing` row. Renaming an export there breaks the entries here at compile time, because
 * `lazyRow` accepts only a key of the loaded module.
 */
const plays = () => import('@/shared/plays');

/** The component of each type of feed row that belongs to a feature. */
export const FeedRows: Slots['FeedRows'] = {
  Activity: lazyRow(features.activity, 'ActivityFeedItem'),
  ActivityHeader: lazyRow(() => import('@/shared/activity/ActivityFeedHeader'), 'ActivityFeedHeader'),
  AlbumContent: lazyRow(features.albums, 'AlbumContentItem'),
  AlbumContentList: lazyRow(features.albums, 'AlbumContentListItem'),
  BrawlTrophyListItem: lazyRow(features.trophies, 'BrawlTrophyListItem'),
  Countdown: lazyRow(() => import('@/ui/text/CountdownDisplay'), 'CountdownDisplay'),
  EntityPassListItem: lazyRow(features.collection, 'EntityPassListItem'),
  FollowEntity: lazyRow(() => import('@/shared/favorites/FollowEntityItem'), 'FollowEntityItem'),
  Game: lazyRow(() => import('@/shared/games'), 'GameItem'),
  GameContextItem: lazyRow(plays, 'GameContextItem'),
  GamePacksUpsell: lazyRow(features.packs, 'GamePacksUpsellDisplay'),
  Games: lazyRow(() => import('@/shared/games'), 'GamesItem'),
  GroupListItem: lazyRow(features.groups, 'GroupListItem'),
  Header: lazyRow(plays, 'Timing'),
  LeaderboardTrophyListItem: lazyRow(features.trophies, 'LeaderboardTrophyListItem'),
  LeaderboardUserItem: lazyRow(() => import('@/shared/leaderboards'), 'LeaderboardUserItem'),
  MessageChannel: lazyRow(features.messages, 'MessageChannelItem'),
  MetricPlay: lazyRow(plays, 'MetricPlay'),
  News: lazyRow(() => import('@/shared/news'), 'NewsItem'),
  PassCollectionShopEntity: lazyRow(features.collection, 'PassCollectionShopEntity'),
  Play: lazyRow(plays, 'Play'),
  PlayCollapsed: lazyRow(plays, 'PlayCollapsed'),
  PlayCollectionShopFeedItem: lazyRow(
    () => import('@/shared/cards/packs/EntityCollectionShopFeedItem'),
    'EntityCollectionShopFeedItem',
  ),
  Player: lazyRow(() => import('@/shared/people'), 'PlayerItem'),
  PlayerBoxScore: lazyRow(performances, 'PlayerPerformance'),
  PlayerRatingContestFeedItem: lazyRow(contests, 'PlayerRatingContestFeedItem'),
  PlayerRatingLineupItem: lazyRow(contests, 'PlayerRatingLineupItem'),
  PlayerSeasonStats: lazyRow(features.entities, 'PlayerSeasonStats'),
  PlayerTrophyCaseItem: lazyRow(features.trophies, 'PlayerTrophyCaseItem'),
  PlayerTrophyListItem: lazyRow(features.trophies, 'PlayerTrophyListItem'),
  PollResult: lazyRow(features.polls, 'PollResultItem'),
  Post: lazyRow(() => import('@/shared/posts'), 'FeedPost'),
  ProfileSkinListItem: lazyRow(features.profile, 'ProfileSkinListItem'),
  RankedUserDayItem: lazyRow(features.karma, 'RankedUserDayItem'),
  RankedUserGameItem: lazyRow(features.karma, 'RankedUserGameItem'),
  TeamBoxScore: lazyRow(performances, 'TeamPerformance'),
  TeamSeasonStats: lazyRow(features.entities, 'TeamSeasonStats'),
  Timeout: lazyRow(plays, 'Timeout'),
  Timing: lazyRow(plays, 'Timing'),
  Transaction: lazyRow(features.currency, 'VirtualCurrencyFeedItem'),
  User: lazyRow(() => import('@/shared/people'), 'UserItem'),
  UserAlbumListItem: lazyRow(features.albums, 'UserAlbumListItem'),
  UserFeaturedCardListItem: lazyRow(features.albums, 'UserFeaturedCardListItem'),
  UserFeaturedCardRowListItem: lazyRow(features.albums, 'UserFeaturedCardRowListItem'),
  UserPassCardListItem: lazyRow(features.passes, 'UserPassCardListItem'),
  UserPassEarningsDayBreakdownItem: lazyRow(features.passes, 'UserPassEarningsDayBreakdownItem'),
  UserPassEarningsItem: lazyRow(features.passes, 'UserPassEarningsItem'),
};
