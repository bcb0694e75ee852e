import { pick } from 'es-toolkit';
import type { UserRecord } from '../../src/api/records/users';
import type { Account } from '../accounts/Account';
import { Badges } from '../badges/Badges';
import { Connections } from '../connections/Connections';
import { Records } from '../karma/Records';
import { Trophies } from '../trophies/Trophies';
import { Conduct } from '../users/Conduct';
import type { World } from '../World';

/** What everybody gets to see of a person's record. A new field is the owner's alone, unless it is added here. */
const publicFields = [
  ...(['id', 'userName', 'name', 'createdAt', 'player', 'aboutVerifiedDisplay'] as const),
  ...(['avatarKey', 'bannerKey', 'extraBannerKeys', 'emblemIds', 'flairId', 'themeColor'] as const),
  ...(['additionalInfo', 'profileSections', 'following', 'karma', 'cardCount'] as const),
];

/** Worked out for a profile when it is asked for. The live channel sends a record without them, and says so. */
export const showcaseFields = [
  'connectionInfo',
  'karmaDelta',
  'commentKarma',
  'gameViews',
  'pollWins',
  'pollRecord',
  'gamesTopTen',
  'daysTopHundred',
  'badges',
  'numBadges',
  'trophies',
  'leaderboardTrophyCount',
  'playerTrophies',
  'statlineTrophyCount',
] as const;

type Showcase = Pick<UserRecord, (typeof showcaseFields)[number]>;

function showcaseOf(world: World, account: Account, viewer: Account | undefined): Showcase {
  const connectionInfo = world.of(Connections).infoOf(viewer, account);
  return {
    connectionInfo,
    ...(connectionInfo.canViewStats && world.of(Records).figuresOf(account)),
    ...world.of(Badges).showcaseOf(account),
    ...world.of(Trophies).showcaseOf(account),
  };
}

/** All that a person's own profile shows. */
export function ownRecord(world: World, account: Account): UserRecord {
  return { ...account.user, ...showcaseOf(world, account, account) };
}

/** A person's profile as somebody, or a guest, sees it. */
export function memberRecord(world: World, account: Account, viewer: Account | undefined): UserRecord {
  return {
    ...pick(account.user, publicFields),
    ...showcaseOf(world, account, viewer),
    isUserBlocked: Boolean(viewer && world.of(Conduct).hasBlocked(viewer, account.user.id)),
  };
}
