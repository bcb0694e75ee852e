import { UserPrivacySettingTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Connections } from '../connections/Connections';
import { Refusal } from '../server/Refusal';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';

/** A chat from somebody whom a person knows is no request. */
export function knows(world: World, person: Account, other: Account): boolean {
  const connections = world.of(Connections);
  return connections.has(person, 'following', other) || connections.has(person, 'friends', other);
}

const unreachable = ({ user }: Account) => new Refusal(403, `You cannot message @${user.userName}.`);

export function checkNotBlocked(world: World, from: Account, to: Account): void {
  const conduct = world.of(Conduct);
  if (conduct.hasBlocked(from, to.user.id)) throw new Refusal(403, `You have blocked @${to.user.userName}.`);
  if (conduct.hasBlocked(to, from.user.id)) throw unreachable(to);
}

const letsIn = (world: World, to: Account, from: Account) =>
  world.of(Connections).allows(to, UserPrivacySettingTypes.MessageVisibility, from);

/** For starting a chat with somebody, or bringing them into one. */
export function checkMayWrite(world: World, from: Account, to: Account): void {
  checkNotBlocked(world, from, to);
  if (!letsIn(world, to, from)) throw unreachable(to);
}

/** Whether that would be let through. Nobody writes to themselves. */
export const mayWrite = (world: World, from: Account, to: Account): boolean =>
  from !== to && !world.of(Conduct).hasBlocked(from, to.user.id) && letsIn(world, to, from);
