/*
 * Asks a signed-in viewer what to do about another member and carries out the choice.
 * `openMemberMenu` builds the options, waits for the menu, and uses the picked value as a key into
 * `actions`, so an option's value must be the name of an action. The member object goes whole to
 * that action, which takes from it the id and the callbacks it needs.
 */
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { ClientUserService } from '@/shared/people/ClientUserService';
import type { MenuOption } from '@/ui/menus/MenuOption';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface Member {
  userId: string;
  onBlock?: () => void;
  /** Around the one request that no modal covers. */
  setIsLoading: (isLoading: boolean) => void;
}

const actions = {
  async report({ userId }: Member) {
    const { confirmed } = await ModalStore.Modals.Content({
      dal: 'User',
      call: 'ReportUser',
      params: { userId },
      placeholder: 'Reason for reporting...',
    });
    if (confirmed) ToastStore.Info({ message: 'Reported' });
  },

  mute: ({ userId }: Member) => ClientUserService.MuteUser({ userId }),

  async block({ userId, onBlock }: Member) {
    // The caller hears of a block only when the service reports that it went through; a falsy
    // result leaves the caller's view as it was.
    if (await ClientUserService.BlockUser({ userId })) onBlock?.();
  },

  async shadowBan({ userId, setIsLoading }: Member) {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Shadow ban member',
      text: 'Are you *sure* you want to shadow ban this member?',
    });
    // Declining returns before the loading flag goes up, so there is nothing to lower again.
    if (!confirmed) return;
    setIsLoading(true);
    const request = Api.User.ToggleShadowBanUser({ userId });
    // For a refusal only: a request that fails is told of in the usual words.
    const message = 'There was an issue shadow banning the member';
    // `message` is spread last, so it replaces a field of that name in the answer. The flag is
    // lowered before the answer is looked at, so an empty answer ends the loading state too.
    const answer = await send(request.then((fields) => ({ ...fields, message })));
    setIsLoading(false);
    if (answer)
      ToastStore.Info({ message: `Member ${answer.isShadowBanned ? 'shadow banned' : 'un-shadow banned'}` });
  },

  strike: ({ userId }: Member) => ClientUserService.BanStrikeUser({ userId }),
};

/** What a signed-in viewer can do about another member. The staff can do more. */
export async function openMemberMenu(member: Member) {
  const options: MenuOption<keyof typeof actions>[] = [
    { label: 'Report', value: 'report', icon: 'flag' },
    { label: 'Mute', value: 'mute', icon: 'mute' },
    { label: 'Block', value: 'block', icon: 'hand' },
  ];
  if (AuthStore.Flags.canBan) {
    options.push(
      { label: 'Toggle shadow ban', value: 'shadowBan', icon: 'eyeSlash' },
      {
        label: 'Give ban strike',
        value: 'strike',
        icon: 'police',
        labelColor: 'red',
        iconFill: ThemeStore.Colors.Red,
      },
    );
  }
  const { value } = await ModalStore.Modals.Menu({ options });
  // A menu closed without a value runs nothing. The action is awaited, so the returned promise
  // settles only when the action has.
  if (value) await actions[value](member);
}
