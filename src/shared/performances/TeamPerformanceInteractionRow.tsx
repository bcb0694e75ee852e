/*
 * Binds the shared interaction row to a team's box score, with the team store for the active emoji
 * and the team services for toggling, sharing and vaulting.
 */
import { observer } from 'mobx-react';
import type { TeamBoxScoreModel } from '@/models/sports/TeamBoxScoreModel';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { ShareService } from '@/shared/sharing/ShareService';
import { TeamBoxScoreService } from './BoxScoreService';
import { PerformanceInteractionRow, type PerformanceRowOptions } from './PerformanceInteractionRow';

export const TeamPerformanceInteractionRow = observer(function TeamPerformanceInteractionRow({
  teamBoxScore,
  ...options
}: PerformanceRowOptions & { teamBoxScore: TeamBoxScoreModel }) {
  // The bound props follow the spread so that the caller's options cannot replace them. No
  // `onCards` is set here, unlike in the player's row.
  return (
    <PerformanceInteractionRow
      {...options}
      boxScore={teamBoxScore}
      sport={teamBoxScore.sport}
      activeEmojiId={TeamBoxScoreStore.emojiUsages[teamBoxScore.id]}
      toggleEmoji={(emojiId) => TeamBoxScoreService.ToggleEmoji({ emojiId, teamBoxScore })}
      share={(screenshotInfo) => ShareService.ShareTeamBoxScore({ teamBoxScore, screenshotInfo })}
      vault={() => ClientContentService.Vault({ teamBoxScore })}
    />
  );
});
