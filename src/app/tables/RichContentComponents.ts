import type { Slots } from '@/core/slots';
import { LoadingCard } from '@/shared/richText/LoadingCard';
import { LoadingPoll } from '@/shared/richText/LoadingPoll';
import { features } from './features';
import { lazily } from './lazily';

/** What draws the nodes and link cards of features in a document. Their props: `richContentSlots.ts`. */
export const RichContentComponents: Slots['RichContentComponents'] = {
  Poll: lazily(features.polls, 'Poll', LoadingPoll),
  BattleRoyaleEntry: lazily(features.contests, 'BattleRoyaleEntry', LoadingCard),
  Pool: lazily(features.polls, 'Pool', LoadingPoll),
  PlayerRatingContest: lazily(features.contests, 'PlayerRatingContest', LoadingCard),
  Bracket: lazily(features.contests, 'Bracket', LoadingCard),
  Trivia: lazily(features.trivia, 'Trivia', LoadingCard),

  Play: lazily(() => import('@/shared/plays'), 'Play'),
  PlayerPerformance: lazily(() => import('@/shared/performances'), 'PlayerPerformance', LoadingCard),
  TeamPerformance: lazily(() => import('@/shared/performances'), 'TeamPerformance', LoadingCard),
  GameItem: lazily(() => import('@/shared/games'), 'GameItem', LoadingCard),

  PredictionMarketEmbed: lazily(features.markets, 'PredictionMarketEmbed', LoadingCard),
  PredictionFuturesEmbed: lazily(features.markets, 'PredictionFuturesEmbed', LoadingCard),
  PredictionPositionEmbed: lazily(features.markets, 'PredictionPositionEmbed', LoadingCard),
  UserPassCard: lazily(features.cards, 'UserPassCard', LoadingCard),
  EntityCardDisplay: lazily(features.cards, 'EntityCardDisplay', LoadingCard),
  NewsEmbed: lazily(() => import('@/shared/news'), 'NewsEmbed', LoadingCard),
  StatTrackerGroupEmbed: lazily(features.trackers, 'StatTrackerGroupEmbed', LoadingCard),
  PlayerRatingContestEmbed: lazily(features.contests, 'PlayerRatingContestEmbed', LoadingCard),
  GameLineupEmbed: lazily(features.game, 'GameLineupEmbed', LoadingCard),
};
