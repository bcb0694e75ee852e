import type { Id } from '@/api/records/common';
import { Navigation } from '@/navigation/Navigation';
import type { PlayerBoxScoreInfo } from '@/navigation/ScreenParams';

/** The rows to swipe through. Asked at the press: as a list, a change of any row would draw all of them again. */
export type GetPlayerBoxScoreInfos = () => PlayerBoxScoreInfo[];

export function openPlayerBoxScore(playerBoxScoreId: Id, playerBoxScoreInfos?: PlayerBoxScoreInfo[]) {
  if (playerBoxScoreInfos?.length)
    Navigation.PlayerBoxScoreSwitcher.Push({ playerBoxScoreId, playerBoxScoreInfos });
  else Navigation.PlayerBoxScore.Push({ playerBoxScoreId });
}
