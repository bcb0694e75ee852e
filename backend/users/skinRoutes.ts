/*
 * Lets people add, sort, activate and delete skins, which are kept as a list on their account.
 * Reading takes the person from the path, while changes apply to the account behind the request.
 * Lists go out as a map from id to skin.
 */
import type { FastifyInstance } from 'fastify';
import type { Account, Skin } from '../records';
import { accountOf } from '../server/createRestServer';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** Further faces of a person's profile. Every change is answered with all of them. */
export function skinRoutes(app: FastifyInstance, { accounts }: World): void {
  // The counter is shared by all accounts, so a skin's id is its own across the whole backend.
  let lastSkinId = 0;

  app.get<{ Params: { userId: string } }>('/user/:userId/skins', async ({ params }) => {
    const account = accounts.get(params.userId);
    if (!account) throw new Refusal(404, 'There is nobody with that id');
    return { skins: skinMap(account) };
  });

  app.post('/user/skin', async (request) => {
    const { skins, user } = accountOf(request);
    lastSkinId += 1;
    const skin: Skin = {
      id: lastSkinId,
      userId: user.id,
      isActive: false,
      priority: skins.length,
      displayInfo: { name: user.name, following: [], additionalInfo: {} },
    };
    skins.push(skin);
    // Adding a skin is answered with the new one alone, unlike the other changes.
    return { skin };
  });

  app.put<{ Body: { skinPriorities?: { skinId: number; priority: number }[] } }>(
    '/user/skin/reorder',
    async (request) => {
      const account = accountOf(request);
      for (const { skinId, priority } of request.body.skinPriorities ?? []) {
        // Ids that are not among the person's own skins are passed over, and skins that are not
        // named keep their priority.
        const skin = account.skins.find(({ id }) => id === skinId);
        if (skin) skin.priority = priority;
      }
      return { skins: skinMap(account) };
    },
  );

  app.put<{ Body: { skinId?: number | null } }>('/user/skin/setactive', async (request) => {
    const account = accountOf(request);
    // One pass turns the chosen skin on and the others off, so no more than one is active. With
    // null, or an id that matches none, all are off.
    for (const skin of account.skins) skin.isActive = skin.id === request.body.skinId;
    return { skins: skinMap(account) };
  });

  app.delete<{ Params: { skinId: string } }>('/user/skin/:skinId', async (request) => {
    const account = accountOf(request);
    // The path gives the id as text, hence Number. An unknown id leaves the skins as they were.
    account.skins = account.skins.filter(({ id }) => id !== Number(request.params.skinId));
    return { skins: skinMap(account) };
  });
}

/**
 * JavaScript sorts whole-number keys in rising order, so the map runs by id. The order that a
 * person chose is told by priority alone.
 */
export function skinMap({ skins }: Account): Record<number, Skin> {
  return Object.fromEntries(skins.map((skin) => [skin.id, skin]));
}
