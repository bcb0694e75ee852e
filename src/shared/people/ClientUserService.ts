/*
 * Carries out what one member can do about another: mute, block, undo either, or give a ban or
 * strike. Most actions ask in a confirmation modal, send the request and show a toast, with the
 * asking and telling shared by two helpers. The ban or strike takes its own path, because its
 * choices and its message come from the server.
 */
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

interface OfUser {
  userId: Id;
}

/**
 * Reduces the modal's answer to its one flag, so callers can chain it with `&&`.
 */
async function confirms(header: string, text: string) {
  const { confirmed } = await ModalStore.Modals.Confirmation({ header, text });
  return confirmed;
}

/**
 * Success is judged by a truthy answer. Without the `{}` an empty body would count as a failure:
 * no toast, and a result of false.
 */
async function tell(request: Promise<unknown>, message: string) {
  // These answers may have no body.
  const answer = await send(request.then((body) => body ?? {}));
  if (answer) ToastStore.Success({ message });
  return Boolean(answer);
}

/** What one person can do about another. Each asks where it must, tells how it went, and resolves with whether it did. */
export class ClientUserService {
  /**
   * When the member declines, `&&` stops before the request is made and the result is false.
   */
  static async MuteUser({ userId }: OfUser) {
    const text =
      'Are you sure you want to mute this member? This will prevent them from sending you notifications.';
    return (await confirms('Mute member', text)) && tell(Api.User.MuteUser({ userId }), 'Muted');
  }

  /**
   * Asks nothing first: the request goes out at once.
   */
  static UnmuteUser({ userId }: OfUser) {
    return tell(Api.User.UnmuteUser({ userId }), 'Unmuted');
  }

  static async BlockUser({ userId }: OfUser) {
    const text =
      'Are you sure you want to block this member? This will prevent them from sending you DMs, replies and mentions. This will also hide most of their comments. You can unblock them later in your privacy settings.';
    return (await confirms('Block member', text)) && tell(Api.User.BlockUser({ userId }), 'Blocked');
  }

  static async UnblockUser({ userId }: OfUser) {
    const text = 'Are you sure you want to unblock this member? You can block them again from their profile.';
    return (await confirms('Unblock member', text)) && tell(Api.User.UnblockUser({ userId }), 'Unblocked');
  }

  /**
   * Loads the options, lets the user pick one, then sends it along with the target. It resolves
   * with false when the options do not arrive, when the menu is dismissed or when the choice has
   * no value, and in none of these cases is a strike sent. The comment's id and type travel with
   * the target when they are given.
   */
  static async BanStrikeUser(target: OfUser & { commentId?: Id; commentEntityType?: ActivityEntities }) {
    const info = await send(Api.User.GetBanStrikeInfo());
    if (!info) return false;
    const { header, description, options } = info;
    const choice = await ModalStore.Modals.Menu({ header, description, options });
    if (!choice.confirmed || !choice.value) return false;
    const answer = await send(Api.User.BanStrikeUser({ ...target, strikeType: choice.value }));
    if (answer) ToastStore.Success({ message: answer.message });
    return Boolean(answer);
  }
}
