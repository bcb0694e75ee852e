import { round } from 'es-toolkit';
import type { MomentumInfo } from '../../../src/api/records/games';
import type { Match } from '../simulator/Match';
import { momentumOf } from '../simulator/momentumOf';

/** The lead over the course of a game, on the axis of its momentum. */
export function differentialOf(match: Match): MomentumInfo {
  const { scrubFrames, momentumAxis } = momentumOf(match);
  const leads = scrubFrames.map(({ x, awayScore, homeScore }) => ({ x, lead: homeScore - awayScore }));
  const peak = Math.max(match.closeLead * 2, ...leads.map(({ lead }) => Math.abs(lead)));
  return {
    title: 'Score differential',
    height: 80,
    momentum: leads.map(({ x, lead }) => ({ x, y: round(lead / peak, 3) })),
    momentumAxis,
    scrubFrames,
  };
}
