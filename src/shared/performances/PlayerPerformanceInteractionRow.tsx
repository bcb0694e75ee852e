/*
 * Binds the shared interaction row to a player's box score: its store gives the active emoji, and
 * its services toggle the emoji, share and vault. The row itself knows nothing of players; it gets
 * callbacks that already hold the box score.
 */
import { observer } from 'mobx-react';
import { ActivityEntities } from '@/constants/SharedConstants';
import type { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { Navigation } from '@/navigation/Navigation';
import { ClientContentService } from '@/shared/sharing/ClientContentService';
import { ShareService } from '@/shared/sharing/ShareService';
import { PlayerBoxScoreService } from './BoxScoreService';
import { PerformanceInteractionRow, type PerformanceRowOptions } from './PerformanceInteractionRow';

interface PlayerPerformanceInteractionRowProps extends PerformanceRowOptions {
  playerBoxScore: PlayerBoxScoreModel;
  /** How many cards there are of this performance. With any, a button lists them. */
  cardCount?: number | null;
  showBrandingInScreenshots?: boolean;
}

export const PlayerPerformanceInteractionRow = observer(function PlayerPerformanceInteractionRow({
  playerBoxScore,
  ...options
}: PlayerPerformanceInteractionRowProps) {
  const { id, sport } = playerBoxScore;
  // Built on each render but handed over below only if `cardCount` is above zero; null or 0 gives
  // undefined.
  const openCards = () =>
    Navigation.EntityCardList.Push({ entityType: ActivityEntities.PlayerBoxScore, entityId: id });
  // The options are spread first, so that the props bound here win over any of the same name.
  // `cardCount` and `showBrandingInScreenshots` travel along within them.
  return (
    <PerformanceInteractionRow
      {...options}
      boxScore={playerBoxScore}
      sport={sport}
      activeEmojiId={PlayerBoxScoreStore.emojiUsages[id]}
      toggleEmoji={(emojiId) => PlayerBoxScoreService.ToggleEmoji({ emojiId, playerBoxScore })}
      share={(screenshotInfo) => ShareService.SharePlayerBoxScore({ playerBoxScore, screenshotInfo })}
      vault={() => ClientContentService.Vault({ playerBoxScore })}
      onCards={options.cardCount ? openCards : undefined}
    />
  );
});
