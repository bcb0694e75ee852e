/*
 * Carries one follow or unfollow from the press to the server's answer. It makes sure of a login,
 * reads the present state from `AuthStore`, shows the opposite there and tells the caller, and
 * only then sends the request through `save`. The table of kinds supplies the wording and the API
 * calls for each type.
 */
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { FollowTypes, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { save } from '@/core/screens/send';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { ModalStore } from '@/navigation/modals/ModalStore';

interface FollowChange {
  type: FollowTypes;
  sport: SportTypes;
  entityId: Id;
  /**
   * The state that the change leads to. `onFollowUndone` gets the same object, so there it names
   * what was taken back, not what holds now.
   */
  isFollowing: boolean;
}

export interface FollowWish {
  followType: keyof typeof kinds;
  entityId?: Id | null;
  sport: SportTypes;
  avatar?: string | null;
  /** Follows for this skin, not for the user. */
  skinId?: Id | null;
  /** Asks before unfavouriting. */
  showConfirmation?: boolean;
  /**
   * Sent for players and teams, as false when left out; a tag's request does not carry it.
   */
  removeNotySettings?: boolean;
  /** Told at once, and not again if the server refuses. */
  onFollow?: (change: FollowChange) => void;
  /** Told when a change has been taken back. */
  onFollowUndone?: (change: FollowChange) => void;
}

interface Follow {
  entityId: Id;
  sport: SportTypes;
  skinId?: Id | null;
  removeNotySettings: boolean;
}

/**
 * Each entry renames `entityId` to the name its API call expects. Tags pass on only the id and the
 * sport, so a skin never reaches their requests.
 */
const kinds = {
  [FollowTypes.Player]: {
    noun: 'player',
    question: 'Are you sure you want to unfavorite this player?',
    follow: ({ entityId, ...rest }: Follow) => Api.Player.FollowPlayer({ playerId: entityId, ...rest }),
    unfollow: ({ entityId, ...rest }: Follow) => Api.Player.UnfollowPlayer({ playerId: entityId, ...rest }),
  },
  [FollowTypes.Team]: {
    noun: 'team',
    question:
      'Are you sure you want to unfavorite this team? You will need to remove the notifications separately.',
    follow: ({ entityId, ...rest }: Follow) => Api.Team.FollowTeam({ teamId: entityId, ...rest }),
    unfollow: ({ entityId, ...rest }: Follow) => Api.Team.UnfollowTeam({ teamId: entityId, ...rest }),
  },
  [FollowTypes.Tag]: {
    noun: 'tag',
    question: 'Are you sure you want to unfavorite this tag?',
    follow: ({ entityId, sport }: Follow) => Api.Tag.FollowTag({ tagId: entityId, sport }),
    unfollow: ({ entityId, sport }: Follow) => Api.Tag.UnfollowTag({ tagId: entityId, sport }),
  },
};

/** Makes a player, a team or a tag a favourite, or no longer. The change shows at once. */
export async function toggleFollow(props: FollowWish) {
  const { entityId, sport, avatar, skinId, showConfirmation, removeNotySettings = false, onFollow } = props;
  const type = props.followType;
  const kind = kinds[type];
  // Has to be read before `VerifyLoggedIn`, since a guest who signs in there no longer counts as
  // one afterwards.
  const wasGuest = !AuthStore.LoggedIn;
  // The id is checked first, so a button without an entity does not ask anybody to sign in.
  if (!entityId || !(await AuthStore.VerifyLoggedIn())) return;
  HapticFeedbackTools.MediumImpact();

  const follow = { entityId, sport, avatar, type, skinId };
  // Read after the login, so that it reflects the account that is now signed in.
  const wasFollowing = AuthStore.GetIsFollowing(follow);
  // What a guest wished for is there already.
  if (wasGuest && wasFollowing) return;
  if (showConfirmation && wasFollowing) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: `Unfavorite ${kind.noun}`,
      text: kind.question,
    });
    if (!confirmed) return;
  }

  // Comes after the confirmation, so a declined question changes nothing, and before the request,
  // so the button does not wait for the server.
  const shown = AuthStore.ShowFollow(follow, !wasFollowing);
  const change = { type, sport, entityId, isFollowing: !wasFollowing };
  onFollow?.(change);
  const request = wasFollowing ? kind.unfollow : kind.follow;
  const answer = await save(shown, () => request({ entityId, sport, skinId, removeNotySettings }));
  if (!answer) props.onFollowUndone?.(change);
}
