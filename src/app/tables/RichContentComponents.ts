import type { Slots } from '@/core/slots';
import { LoadingCard } from '@/shared/richText/LoadingCard';
import { LoadingPoll } from '@/shared/richText/LoadingPoll';
import { lazily } from './lazily';

/** What draws the nodes and link cards of features in a document. Their props: `richContentSlots.ts`. */
export const RichContentComponents: Slots['RichContentComponents'] = {
  Poll: lazily(() => import('@/features/polls'), 'Poll', LoadingPoll),
  BattleRoyaleEntry: lazily(() => import('@/features/contests'), 'BattleRoyaleEntry', LoadingCard),
  Pool: lazily(() => import('@/features/polls'), 'Pool', LoadingPoll),
  PlayerRatingContest: lazily(() => import('@/features/contests'), 'PlayerRatingContest', LoadingCard),
  Bracket: lazily(() => import('@/features/contests'), 'Bracket', LoadingCard),
  Trivia: lazily(() => import('@/features/trivia'), 'Trivia', LoadingCard),

  Play: lazily(() => import('@/shared/plays'), 'Play'),
  PlayerPerformance: lazily(() => import('@/shared/performances'), 'PlayerPerformance', LoadingCard),
  TeamPerformance: lazily(() => import('@/shared/performances'), 'TeamPerformance', LoadingCard),
  GameItem: lazily(() => import('@/shared/games'), 'GameItem', LoadingCard),

  PredictionMarketEmbed: lazily(() => import('@/features/markets'), 'PredictionMarketEmbed', LoadingCard),
  PredictionFuturesEmbed: lazily(() => import('@/features/markets'), 'PredictionFuturesEmbed', LoadingCard),
  PredictionPositionEmbed: lazily(() => import('@/features/markets'), 'PredictionPositionEmbed', LoadingCard),
  UserPassCard: lazily(() => import('@/features/cards'), 'UserPassCard', LoadingCard),
  EntityCardDisplay: lazily(() => import('@/features/cards'), 'EntityCardDisplay', LoadingCard),
  NewsEmbed: lazily(() => import('@/shared/news'), 'NewsEmbed', LoadingCard),
  StatTrackerGroupEmbed: lazily(() => import('@/features/trackers'), 'StatTrackerGroupEmbed', LoadingCard),
  PlayerRatingContestEmbed: lazily(
    () => import('@/features/contests'),
    'PlayerRatingContestEmbed',
    LoadingCard,
  ),
  GameLineupEmbed: lazily(() => import('@/features/game'), 'GameLineupEmbed', LoadingCard),
};
