import { MediaServiceApi } from '@/api/MediaServiceApi';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { PickedImage } from '@/platform/photos/pickedImage';

/** Gives the new key, which the user's own copy of the group has by then. */
export async function uploadGroupAvatar(groupId: Id, image: PickedImage) {
  const { avatar } = await MediaServiceApi.User.UploadGroupAvatar({ groupId, avatar: image });
  if (avatar) AuthStore.UpdateGroup({ groupId, groupInfo: { avatar } });
  return avatar;
}
