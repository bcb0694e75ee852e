import { VisibilityTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Refusal } from '../server/Refusal';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';

/** A chat from somebody whom a person knows is no request. */
export function knows(_world: World, _person: Account, other: Account): boolean {
  return Boolean(other.user.flags.isAdmin);
}

export function checkNotBlocked(world: World, from: Account, to: Account): void {
  const conduct = world.of(Conduct);
  if (conduct.hasBlocked(from, to.user.id)) throw new Refusal(403, `You have blocked @${to.user.userName}.`);
  if (conduct.hasBlocked(to, from.user.id))
    throw new Refusal(403, `You cannot message @${to.user.userName}.`);
}

/** For starting a chat with somebody, or bringing them into one. */
export function checkMayWrite(world: World, from: Account, to: Account): void {
  checkNotBlocked(world, from, to);
  const wanted = to.user.privacySettings?.MessageVisibility ?? VisibilityTypes.All;
  if (wanted === VisibilityTypes.All || (wanted !== VisibilityTypes.None && knows(world, to, from))) return;
  throw new Refusal(403, `You cannot message @${to.user.userName}.`);
}
