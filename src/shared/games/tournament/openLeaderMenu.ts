/*
 * Opens a menu for one player on a leaderboard, waits for the choice and acts on it. The follow
 * state read beforehand only picks the label; the toggle is called without it.
 */
import { compact } from 'es-toolkit';
import type { Id } from '@/api/records/common';
import type { PlayerRecord } from '@/api/records/stats';
import { FollowTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { togglePlayerFollow } from '@/shared/favorites/togglePlayerFollow';

interface LeaderMenu {
  player: PlayerRecord;
  hideViewInTracker?: boolean;
  /**
   * Called only when the tracker option is picked; without it that choice does nothing.
   */
  onViewInTracker?: (playerId: Id) => void;
}

export async function openLeaderMenu({ player, hideViewInTracker, onViewInTracker }: LeaderMenu) {
  const { id: entityId, sport, avatar } = player;
  const isFollowing = AuthStore.GetIsFollowing({ entityId, sport, type: FollowTypes.Player });
  const label = isFollowing ? 'Remove from favorites' : 'Add to favorites';
  // `compact` drops the `false` that stands in for the tracker option when it is hidden.
  const answer = await ModalStore.Modals.Menu({
    options: compact([
      { value: 'favorite', label, icon: 'starFilled' } as const,
      !hideViewInTracker && ({ value: 'tracker', label: 'View in tracker', icon: 'stats' } as const),
    ]),
  });
  if (!answer.confirmed) return;
  // There are only two values, so anything else confirmed is the favorite.
  if (answer.value === 'tracker') onViewInTracker?.(entityId);
  else await togglePlayerFollow({ entityId, sport, avatar, removeNotySettings: true });
}
