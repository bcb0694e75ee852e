import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { Id } from '@/api/records/common';
import { UserBannerSize } from '@/constants/LayoutSizes';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ErrorService } from '@/core/ErrorService';
import { invariant } from '@/core/tools/invariant';
import type { PickedImage } from '@/platform/photos/pickedImage';
import { AvatarSize, pickImage } from '@/shared/images/pickImage';
import { profileKeeper } from './profileKeeper';

type Crop = Parameters<typeof pickImage>[0];

async function pickAndUpload(crop: Crop, upload: (image: PickedImage) => Promise<void>) {
  try {
    await upload(await pickImage(crop));
  } catch (error) {
    ErrorService.HandleImagePickerError(error);
  }
}

/** Each lets the user choose and crop a picture for the profile or one of its skins, and tells of its own failures. */
export class KivoImageService {
  static UploadUserAvatar({ skinId }: { skinId: Id | null }) {
    const keep = profileKeeper();
    return pickAndUpload({ ...AvatarSize, isCircle: true }, async (avatar) => {
      const { skins, avatarKey } = await MediaServiceApi.User.UploadAvatar({ avatar, skinId });
      keep(skinId === null ? { user: { avatarKey } } : { skins });
      AuthStore.GetMe();
    });
  }

  /** Slot 0 is the first banner, 1 to 4 are the extra ones. */
  static UploadUserBanner({ index, skinId = null }: { index: number; skinId?: Id | null }) {
    invariant(index !== undefined, 'index is required');
    const keep = profileKeeper();
    return pickAndUpload({ width: UserBannerSize.Width, height: UserBannerSize.Height }, async (banner) => {
      const { skins, ...user } = await MediaServiceApi.User.UploadBanner({ banner, index, skinId });
      keep(skinId === null ? { user } : { skins });
    });
  }
}
