/*
 * Takes uploaded pictures and puts them in the map that it is given. Each route passes its form
 * part to keep, which checks the file, stores it and returns a new key. Avatars and banners then
 * go through wear, which writes that key to a skin or to the profile, while the other routes just
 * return it.
 */
import { randomBytes } from 'node:crypto';
import multipart from '@fastify/multipart';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { User } from '../records';
import { accountOf, type Session, sessionOf } from '../server/createRestServer';
import { Refusal } from '../server/Refusal';
import { skinMap } from '../users/skinRoutes';
import type { World } from '../World';

export interface Upload {
  type: string;
  data: Buffer;
}

interface FaceQuery {
  Querystring: { skinId?: string; index?: string };
}

const maxBytes = 15_000_000;

/** What the other uploads belong to: their path, the part's name, and the folder that clients look in. */
const others = [
  { path: '/album/:id/avatar', part: 'avatar', folder: 'albums' },
  { path: '/cardalbum/:id/avatar', part: 'avatar', folder: 'cardalbums' },
  { path: '/cardalbum/:id/background', part: 'background', folder: 'cardalbumbackgrounds' },
  { path: '/groups/:id/avatar', part: 'avatar', folder: 'groups' },
  { path: '/userpasses/:id/entityavatar', part: 'avatar', folder: 'userpassentity' },
  { path: '/metaimage', part: 'image', folder: 'metaimage' },
];

/** Pictures that people choose. They are kept under "folder/key" and served from then on. */
export async function uploadRoutes(
  app: FastifyInstance,
  world: World,
  uploads: Map<string, Upload>,
): Promise<void> {
  await app.register(multipart, { limits: { files: 1, fileSize: maxBytes } });

  const keep = async (request: FastifyRequest, part: string, folder: string, owner = ''): Promise<string> => {
    // Undefined when the form holds no file, which the comparison below then refuses as well.
    const file = await request.file();
    if (file?.fieldname !== part) throw new Refusal(400, `The form needs a file named "${part}"`);
    if (!/^image\/(png|jpe?g|webp|gif|heic)$/.test(file.mimetype))
      throw new Refusal(400, 'That is not a picture.');
    // A new key for each upload, 16 hex digits, gives a new path, so a cached copy of the old
    // picture cannot stand in for it.
    const key = randomBytes(8).toString('hex');
    // toBuffer throws when the file exceeds maxBytes, so nothing is stored then. The owner is part
    // of the stored path but not of the returned key.
    uploads.set(`${folder}/${owner}${key}`, { type: file.mimetype, data: await file.toBuffer() });
    return key;
  };

  /** Puts the picture on the skin that was asked for, or else on the profile. */
  const wear = (
    session: Session,
    skinId: string | undefined,
    change: (info: Partial<User>) => Partial<User>,
  ) => {
    const { user, skins } = session.account;
    // Without a skinId this compares with NaN, which equals no id, so the profile is changed; an
    // unknown id has the same effect.
    const skin = skins.find(({ id }) => id === Number(skinId));
    const fields = change(skin?.displayInfo ?? user);
    if (skin) Object.assign(skin.displayInfo, fields);
    else world.changeUser(session, fields);
    return { ...fields, karma: user.karma, skins: skinMap(session.account) };
  };

  app.post<FaceQuery>('/user/avatar', async (request) => {
    const session = sessionOf(request);
    const avatarKey = await keep(request, 'avatar', 'user', `${session.account.user.id}_`);
    return wear(session, request.query.skinId, () => ({ avatarKey }));
  });

  app.post<FaceQuery>('/user/banner', async (request) => {
    const session = sessionOf(request);
    const { skinId, index = '0' } = request.query;
    const owner = `${session.account.user.id}_`;
    const key = await keep(request, 'banner', 'userbanners', owner);
    // Index 2 replaces extraBannerKeys[1]; a slot past the end is appended, as toSpliced clamps
    // its start.
    return wear(session, skinId, ({ bannerKey = null, extraBannerKeys = [] }) => {
      if (Number(index) === 0) return { bannerKey: key, extraBannerKeys };
      // Slot 1 is the first extra banner. Their keys name the owner; the first banner's does not.
      return {
        bannerKey,
        extraBannerKeys: extraBannerKeys.toSpliced(Number(index) - 1, 1, `${owner}${key}`),
      };
    });
  });

  for (const { path, part, folder } of others) {
    app.post(path, async (request) => {
      accountOf(request);
      return { [part]: await keep(request, part, folder) };
    });
  }
}
