import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { Size } from '@/platform/photos/photo';
import { choosePhoto, releasePhoto } from '@/platform/photos/photos';
import type { PickedImage } from '@/platform/photos/pickedImage';

/** The size of every avatar that is uploaded. */
export const AvatarSize: Size = { width: 300, height: 300 };

const cancelled = () => Object.assign(new Error('No picture was chosen'), { code: 'E_PICKER_CANCELLED' });

/**
 * Lets the user choose a photo and crop it to exactly this size. Call it straight from a press, or a browser opens no
 * dialog. Its failures, a change of mind among them, are for `ErrorService.HandleImagePickerError`.
 */
export async function pickImage(crop: Size & { isCircle?: boolean }): Promise<PickedImage> {
  const { UserId } = AuthStore;
  const photo = await choosePhoto();
  if (!photo) throw cancelled();
  try {
    // It was chosen for one account, and must not land with the next. The crop closes by itself.
    if (AuthStore.UserId !== UserId) throw cancelled();
    const answer = await ModalStore.Modals.ImageCropModal({ photo, ...crop });
    if (!answer.confirmed) throw cancelled();
    return answer.image;
  } finally {
    releasePhoto(photo);
  }
}
