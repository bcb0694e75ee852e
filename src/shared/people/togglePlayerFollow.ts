import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { ModalStore } from '@/navigation/modals/ModalStore';

export interface PlayerFollow {
  entityId?: Id | null;
  sport: SportTypes;
  avatar?: string | null;
  /** Follows for this skin, not for the user. */
  skinId?: Id | null;
  /** Asks before unfavouriting. */
  showConfirmation?: boolean;
  removeNotySettings?: boolean;
  /** Told at once, and not again if the server refuses. */
  onFollow?: (change: { type: FollowTypes; sport: SportTypes; entityId: Id; isFollowing: boolean }) => void;
}

const type = FollowTypes.Player;

/** Makes a player a favourite, or no longer. The change shows at once, and is undone if it fails. */
export async function togglePlayerFollow(props: PlayerFollow) {
  const { entityId, sport, avatar, skinId, showConfirmation, removeNotySettings = false, onFollow } = props;
  if (!entityId || !(await AuthStore.VerifyLoggedIn())) return;
  HapticFeedbackTools.MediumImpact();

  const follow = { entityId, sport, avatar, type, skinId };
  const wasFollowing = AuthStore.GetIsFollowing(follow);
  if (showConfirmation && wasFollowing) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Unfavorite player',
      text: 'Are you sure you want to unfavorite this player?',
    });
    if (!confirmed) return;
  }

  const userId = AuthStore.Info?.id;
  AuthStore.ToggleFollow(follow);
  onFollow?.({ type, sport, entityId, isFollowing: !wasFollowing });
  const player = { sport, playerId: entityId, skinId };
  const answer = await send(
    wasFollowing
      ? Api.Player.UnfollowPlayer({ ...player, removeNotySettings })
      : Api.Player.FollowPlayer(player),
  );
  // After a switch of account the list is somebody else's.
  if (!answer && AuthStore.Info?.id === userId) AuthStore.ToggleFollow(follow);
}
