/*
 * Names the first opened pack of the seeded set and the user who opened it.
 */
import { Packs } from '../../backend/packs/Packs';
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';

export function openedPack(world: World) {
  const [{ id, opener }] = world.of(Packs).opened(seeded);
  return { packId: id, userId: opener.user.id, userName: opener.user.userName };
}
