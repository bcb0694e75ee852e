import type { Slots } from '@/core/slots';
import { lazyRow } from './lazyRow';

const albums = () => import('@/features/albums');
const contests = () => import('@/shared/contests');
const entities = () => import('@/features/entities');
const karma = () => import('@/features/karma');
const performances = () => import('@/shared/performances');
const plays = () => import('@/shared/plays');
const trophies = () => import('@/features/trophies');

/** The component of each type of feed row that belongs to a feature. */
export const FeedRows: Slots['FeedRows'] = {
  Activity: lazyRow(() => import('@/features/activity'), 'ActivityFeedItem'),
  ActivityHeader: lazyRow(() => import('@/shared/activity/ActivityFeedHeader'), 'ActivityFeedHeader'),
  AlbumContent: lazyRow(albums, 'AlbumContentItem'),
  AlbumContentList: lazyRow(albums, 'AlbumContentListItem'),
  BrawlTrophyListItem: lazyRow(trophies, 'BrawlTrophyListItem'),
  Countdown: lazyRow(() => import('@/ui/text/CountdownDisplay'), 'CountdownDisplay'),
  EntityPassListItem: lazyRow(() => import('@/features/collection'), 'EntityPassListItem'),
  FollowEntity: lazyRow(() => import('@/shared/favorites/FollowEntityItem'), 'FollowEntityItem'),
  Game: lazyRow(() => import('@/shared/games'), 'GameItem'),
  GameContextItem: lazyRow(plays, 'GameContextItem'),
  GamePacksUpsell: lazyRow(() => import('@/features/packs'), 'GamePacksUpsellDisplay'),
  Games: lazyRow(() => import('@/shared/games'), 'GamesItem'),
  GroupListItem: lazyRow(() => import('@/features/groups'), 'GroupListItem'),
  Header: lazyRow(plays, 'Timing'),
  LeaderboardTrophyListItem: lazyRow(trophies, 'LeaderboardTrophyListItem'),
  LeaderboardUserItem: lazyRow(() => import('@/shared/leaderboards'), 'LeaderboardUserItem'),
  MessageChannel: lazyRow(() => import('@/features/messages'), 'MessageChannelItem'),
  MetricPlay: lazyRow(plays, 'MetricPlay'),
  News: lazyRow(() => import('@/shared/news'), 'NewsItem'),
  PassCollectionShopEntity: lazyRow(() => import('@/features/collection'), 'PassCollectionShopEntity'),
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
  PlayerSeasonStats: lazyRow(entities, 'PlayerSeasonStats'),
  PlayerTrophyCaseItem: lazyRow(trophies, 'PlayerTrophyCaseItem'),
  PlayerTrophyListItem: lazyRow(trophies, 'PlayerTrophyListItem'),
  PollResult: lazyRow(() => import('@/features/polls'), 'PollResultItem'),
  Post: lazyRow(() => import('@/shared/posts'), 'FeedPost'),
  ProfileSkinListItem: lazyRow(() => import('@/features/profile'), 'ProfileSkinListItem'),
  RankedUserDayItem: lazyRow(karma, 'RankedUserDayItem'),
  RankedUserGameItem: lazyRow(karma, 'RankedUserGameItem'),
  TeamBoxScore: lazyRow(performances, 'TeamPerformance'),
  TeamSeasonStats: lazyRow(entities, 'TeamSeasonStats'),
  Timeout: lazyRow(plays, 'Timeout'),
  Timing: lazyRow(plays, 'Timing'),
  Transaction: lazyRow(() => import('@/features/currency'), 'VirtualCurrencyFeedItem'),
  User: lazyRow(() => import('@/shared/people'), 'UserItem'),
  UserAlbumListItem: lazyRow(albums, 'UserAlbumListItem'),
  UserFeaturedCardListItem: lazyRow(albums, 'UserFeaturedCardListItem'),
  UserFeaturedCardRowListItem: lazyRow(albums, 'UserFeaturedCardRowListItem'),
  UserPassCardListItem: lazyRow(() => import('@/features/passes'), 'UserPassCardListItem'),
  UserPassEarningsDayBreakdownItem: lazyRow(
    () => import('@/features/passes'),
    'UserPassEarningsDayBreakdownItem',
  ),
  UserPassEarningsItem: lazyRow(() => import('@/features/passes'), 'UserPassEarningsItem'),
};
