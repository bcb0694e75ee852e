/*
 * Sends pictures to the server as multipart forms and returns the few fields that callers need
 * from each answer. The public methods choose an address and a part name, then go through
 * `upload`, either directly or by way of `uploadAvatar` when the answer is just an `avatar`. The
 * picture is the form's content, while the other values travel as request parameters. Each path
 * checks with `invariant` that there is a picture before anything is sent.
 */
import { Platform } from 'react-native';
import { DalBase } from '@/api/DalBase';
import { type ApiPath, path } from '@/api/path';
import type { Id } from '@/api/records/common';
import type { SkinMap } from '@/api/records/users';
import { mayFail } from '@/api/tools/mayFail';
import { pick } from '@/api/tools/pick';
import { invariant } from '@/core/tools/invariant';
import { imageForm } from '@/platform/photos/imageForm';
import type { PickedImage } from '@/platform/photos/pickedImage';

/**
 * The answer shared by the addresses that `uploadAvatar` serves. Uploads that return something
 * else call `upload` with a type of their own.
 */
interface AvatarAnswer {
  avatar: string;
}

/** `MediaServiceApi.User`: pictures that people choose or capture. */
export class UserMediaServiceDal extends DalBase {
  /**
   * Whatever is left after `partName` and `image` becomes a request parameter, and the index
   * signature lets any name through unchecked. For a banner with `index` 2 the parameters are
   * `index` and `skinId`, and the form holds only the picture.
   */
  private async upload<T>(
    address: ApiPath,
    { partName, image, ...params }: { partName: string; image: PickedImage; [param: string]: unknown },
  ): Promise<T> {
    // On the web the browser has to write the multipart header itself, because it chooses the
    // boundary between the parts; a fixed type would lack it. Native platforms get the type
    // spelled out.
    return this.Post<T>(address, {
      params,
      data: imageForm(partName, image),
      contentType: Platform.OS === 'web' ? false : 'multipart/form-data',
    });
  }

  /**
   * `params` is spread first, so it cannot replace the part name or the picture. Leaving it out is
   * fine, as spreading `undefined` adds nothing.
   */
  private async uploadAvatar(address: ApiPath, avatar: PickedImage, params?: { type: string }) {
    invariant(avatar, 'avatar is required');
    const body = await this.upload<AvatarAnswer>(address, { ...params, partName: 'avatar', image: avatar });
    return pick(body, 'avatar');
  }

  /**
   * Does not use `uploadAvatar`, since this answer has a key, karma and skins instead of an
   * `avatar`. That is why the check for a picture is repeated here.
   */
  UploadAvatar = async ({ avatar, skinId }: { avatar: PickedImage; skinId?: Id | null }) => {
    invariant(avatar, 'avatar is required');
    const body = await this.upload<{ avatarKey: string; karma: number; skins: SkinMap }>(path`/user/avatar`, {
      partName: 'avatar',
      image: avatar,
      skinId,
    });
    return pick(body, 'avatarKey', 'karma', 'skins');
  };

  /** `index` is the banner's place among the user's banners. */
  UploadBanner = async (args: { banner: PickedImage; index?: number | null; skinId?: Id | null }) => {
    const { banner, index, skinId } = args;
    invariant(banner, 'banner is required');
    const body = await this.upload<{
      karma: number;
      bannerKey: string;
      extraBannerKeys: string[];
      skins: SkinMap;
    }>(path`/user/banner`, { partName: 'banner', image: banner, index, skinId });
    return pick(body, 'karma', 'bannerKey', 'extraBannerKeys', 'skins');
  };

  /**
   * Not async itself, but `uploadAvatar` is, so a missing picture still arrives as a rejected
   * promise and not as a direct throw.
   */
  UploadAlbumAvatar = ({ albumId, avatar }: { albumId: Id; avatar: PickedImage }) =>
    this.uploadAvatar(path`/album/${albumId}/avatar`, avatar);

  UploadCardAlbumAvatar = ({ cardAlbumId, avatar }: { cardAlbumId: Id; avatar: PickedImage }) =>
    this.uploadAvatar(path`/cardalbum/${cardAlbumId}/avatar`, avatar);

  /**
   * The caller's `avatar` is sent under the part name `background`, and the answer uses that name
   * too.
   */
  UploadCardAlbumBackground = async ({ cardAlbumId, avatar }: { cardAlbumId: Id; avatar: PickedImage }) => {
    invariant(avatar, 'avatar is required');
    const body = await this.upload<{ background: string }>(path`/cardalbum/${cardAlbumId}/background`, {
      partName: 'background',
      image: avatar,
    });
    return pick(body, 'background');
  };

  UploadGroupAvatar = ({ groupId, avatar }: { groupId: Id; avatar: PickedImage }) =>
    this.uploadAvatar(path`/groups/${groupId}/avatar`, avatar);

  /** The picture of the pass's player or team ("entity"), or the one beside its owner's comments ("comment"). */
  UploadUserPassEntityAvatar = (args: { userPassId: Id; type: 'entity' | 'comment'; avatar: PickedImage }) =>
    this.uploadAvatar(path`/userpasses/${args.userPassId}/entityavatar`, args.avatar, { type: args.type });

  /** The preview of a shared link, whose own `path` it belongs to. Without it the link shows no picture. */
  UploadMetaImage = async (args: { path: string; image: PickedImage }) => {
    // Stands outside `mayFail`, so a missing picture still raises an error, while a failed upload
    // is tolerated.
    invariant(args.image, 'image is required');
    // `args` is not taken apart, because a local `path` would hide the imported tag that builds
    // the address.
    await mayFail(this.upload(path`/metaimage`, { partName: 'image', image: args.image, path: args.path }));
  };
}
