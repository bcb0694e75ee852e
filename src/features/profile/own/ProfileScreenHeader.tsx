/*
 * Draws the top of the signed-in user's own profile from AuthStore and lets them change their
 * flair. A press opens the emoji picker, the confirmed choice is sent with the selected skin, and
 * the answer goes to the function that profileKeeper returned.
 */
import { observer } from 'mobx-react';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { profileKeeper } from '@/features/profile/editing/profileKeeper';
import { ProfileHeaderLayout } from '@/features/profile/header/ProfileHeaderLayout';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { UserKarma } from '@/shared/people/UserKarma';
import { UserVirtualCurrency } from '@/shared/people/UserVirtualCurrency';

async function chooseFlair() {
  const choice = await ModalStore.Modals.EmojiSelector({
    description: 'Choose an emoji to show as your flair',
    rows: 'RowsWithoutFavorites',
    canClear: true,
  });
  if (!choice.confirmed) return;
  // Fetched before the request goes out: by the time the answer is back, another skin may have
  // been selected.
  const keep = profileKeeper();
  const answer = await send(
    Api.User.UpdateTopProfileEmoji({ emojiId: choice.emojiId, skinId: AuthStore.SelectedSkinId }),
  );
  // Without an answer the profile stays as it was.
  if (answer) keep(answer);
}

export const ProfileScreenHeader = observer(function ProfileScreenHeader() {
  return (
    <ProfileHeaderLayout user={AuthStore.ProfileInfo} onFlairPress={chooseFlair}>
      <UserKarma user={AuthStore.Info} />
      <UserVirtualCurrency user={AuthStore.Info} />
    </ProfileHeaderLayout>
  );
});
