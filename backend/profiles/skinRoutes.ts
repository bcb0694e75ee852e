/*
 * Lists, adds, reorders, activates and deletes the skins of a person. Reading takes the person
 * from the path, while changes work on the account behind the request. The handlers edit the skins
 * and the map that `Skins` hands out in place, so the answer shows a change only because `of`
 * gives the same map again.
 */
import type { Id } from '../../src/api/records/common';
import type { SkinMap, SkinPriority, SkinRecord } from '../../src/api/records/users';
import { listOf } from '../listOf';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Skins } from './Skins';

/** Every change is answered with all of a person's skins. */
export function skinRoutes(route: Route, world: World): void {
  const skins = world.of(Skins);

  route('GET /user/:userId/skins', ({ params }): { skins: SkinMap } => ({
    skins: skins.of(world.accounts.asked(params.userId)),
  }));

  route('POST /user/skin', ({ account }): { skin: SkinRecord } => ({ skin: skins.add(account) }));

  route('PUT /user/skin/reorder', ({ account, body }): { skins: SkinMap } => {
    for (const { skinId, priority } of listOf(body<{ skinPriorities: SkinPriority[] }>().skinPriorities)) {
      const skin = skins.find(account, skinId);
      // An id that finds no skin is passed over, and the rest still get their priority.
      if (skin) skin.priority = priority;
    }
    return { skins: skins.of(account) };
  });

  route('PUT /user/skin/setactive', ({ account, body }): { skins: SkinMap } => {
    const active = skins.find(account, body<{ skinId: Id }>().skinId);
    // One pass switches the chosen skin on and the others off, so no two stay active. An id that
    // finds nothing leaves all of them inactive.
    for (const skin of Object.values(skins.of(account))) skin.isActive = skin === active;
    return { skins: skins.of(account) };
  });

  route('DELETE /user/skin/:skinId', ({ account, params }): { skins: SkinMap } => {
    delete skins.of(account)[params.skinId];
    return { skins: skins.of(account) };
  });
}
