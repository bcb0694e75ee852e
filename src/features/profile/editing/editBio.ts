import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { profileKeeper } from './profileKeeper';

/** Lets the user write, change or clear the bio of the profile that is shown. */
export async function editBio({ skinId, maxLength }: { skinId: Id | null; maxLength: number }) {
  const keep = profileKeeper();
  const { user, skins } = await ModalStore.Modals.Content({
    dal: 'User',
    call: 'UpdateBio',
    params: { skinId },
    content: AuthStore.Bio,
    placeholder: 'Add a bio...',
    maxLength,
    allowEmpty: true,
  });
  keep({ user, skins });
}
