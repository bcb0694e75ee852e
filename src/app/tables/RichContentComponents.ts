import type { Slots } from '@/core/slots';
import { standInComponent } from '@/core/standIns';
import { lazily } from './lazily';

/** What draws the nodes and link cards of features in a document. Their props: `richContentSlots.ts`. */
export const RichContentComponents: Slots['RichContentComponents'] = {
  Poll: standInComponent('Poll'),
  BattleRoyaleEntry: standInComponent('BattleRoyaleEntry'),
  Pool: standInComponent('Pool'),
  PlayerRatingContest: standInComponent('PlayerRatingContest'),
  Bracket: standInComponent('Bracket'),
  Trivia: standInComponent('Trivia'),

  Play: lazily(() => import('@/shared/plays'), 'Play'),
  PlayerPerformance: standInComponent('PlayerPerformance'),
  TeamPerformance: standInComponent('TeamPerformance'),
  GameItem: lazily(() => import('@/shared/games'), 'GameItem'),

  PredictionMarketEmbed: standInComponent('PredictionMarketEmbed'),
  PredictionFuturesEmbed: standInComponent('PredictionFuturesEmbed'),
  PredictionPositionEmbed: standInComponent('PredictionPositionEmbed'),
  UserPassCard: standInComponent('UserPassCard'),
  EntityCardDisplay: standInComponent('EntityCardDisplay'),
  NewsEmbed: lazily(() => import('@/shared/news'), 'NewsEmbed'),
  StatTrackerGroupEmbed: standInComponent('StatTrackerGroupEmbed'),
  PlayerRatingContestEmbed: standInComponent('PlayerRatingContestEmbed'),
  GameLineupEmbed: standInComponent('GameLineupEmbed'),
};
