import type { Account } from '../accounts/Account';
import { seeded } from '../seeded';

/** How many a person begins with of something of which the rich profile has `most`: more with more karma. */
export function shareOf({ user }: Account, most: number): number {
  const hasJustJoined = Date.parse(user.createdAt ?? '') >= performance.timeOrigin;
  if (hasJustJoined || user.userName === seeded.profiles.empty) return 0;
  return user.id === seeded.users.mara
    ? most
    : Math.floor(most * Math.min(0.5, Math.sqrt(Math.max(0, user.karma)) / 100));
}
