/*
 * Opens the value breakdown modal for a player's or a team's box score; the model's class decides
 * which key its id goes under.
 */
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { ModalStore } from '@/navigation/modals/ModalStore';

export function openValueBreakdown(boxScore: PlayerBoxScoreModel | TeamBoxScoreModel) {
  const { id, sport } = boxScore;
  const whose = boxScore instanceof PlayerBoxScoreModel ? { playerBoxScoreId: id } : { teamBoxScoreId: id };
  return ModalStore.Modals.PerformanceValueBreakdown({ ...whose, sport });
}
