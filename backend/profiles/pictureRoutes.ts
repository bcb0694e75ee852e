/*
 * Takes uploads of avatars and banners. Each route stores the file first, puts its key on the skin
 * or profile through `Skins.changeFace`, reports the picture to `Rewards`, and then answers with
 * the new keys, the karma and the skins.
 */
import type { SkinMap, UserRecord } from '../../src/api/records/users';
import { Rewards } from '../karma/Rewards';
import { Uploads } from '../media/Uploads';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Skins } from './Skins';

type Worn<Field extends keyof UserRecord> = Pick<UserRecord, Field | 'karma'> & { skins: SkinMap };

const karmaForExtraBanners = 1000;
/**
 * Slot 0 is the main banner, 1 to 4 are the extra ones. Testing for membership also rejects
 * fractions, negative numbers and NaN.
 */
const slots = [0, 1, 2, 3, 4];

/** A person's own pictures: they go on the skin that was asked for, or else on the profile. */
export function pictureRoutes(route: Route, world: World): void {
  const skins = world.of(Skins);
  const uploads = world.of(Uploads);

  route('POST /user/avatar', async ({ session, account, query, request }): Promise<Worn<'avatarKey'>> => {
    const avatarKey = await uploads.keep(request, 'avatar', 'user', `${account.user.id}_`);
    skins.changeFace(session, query.skinId, () => ({ avatarKey }));
    // Comes before the answer reads `karma`, so that a reward booked here can show in it.
    world.of(Rewards).picture(account, 'picture');
    return { avatarKey, karma: account.user.karma, skins: skins.of(account) };
  });

  route(
    'POST /user/banner',
    async ({ session, account, query, request }): Promise<Worn<'bannerKey' | 'extraBannerKeys'>> => {
      const index = Number(query.index ?? 0);
      if (!slots.includes(index)) throw new Refusal(400, 'A profile has at most five banners.');
      // Checked before the upload, so a refused request stores no file. The message spells the
      // number out and has to follow the constant.
      if (index > 0 && account.user.karma < karmaForExtraBanners)
        throw new Refusal(403, 'More banners take 1,000 karma.');
      const owner = `${account.user.id}_`;
      const key = await uploads.keep(request, 'banner', 'userbanners', owner);
      // A slot past the end of the extra banners appends: with two of them, slot 4 becomes the
      // third.
      const banners = skins.changeFace(
        session,
        query.skinId,
        ({ bannerKey = null, extraBannerKeys = [] }) => {
          if (index === 0) return { bannerKey: key, extraBannerKeys };
          // Slot 1 is the first extra banner. Their keys name the owner; the first banner's does not.
          return { bannerKey, extraBannerKeys: extraBannerKeys.toSpliced(index - 1, 1, `${owner}${key}`) };
        },
      );
      world.of(Rewards).picture(account, 'banner');
      return { ...banners, karma: account.user.karma, skins: skins.of(account) };
    },
  );
}
