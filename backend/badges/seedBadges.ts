import type { BadgeRecord } from '../../src/api/records/achievements';
import { seeded } from '../seeded';

const { mara, theo, ines } = seeded.users;
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

/** Each is one person's. */
export const seedBadges: (BadgeRecord & { userId: string })[] = [
  {
    id: seeded.badgeId,
    userId: mara,
    label: 'On a streak',
    description: 'Watched a live game on thirty days in a row.',
    avatar: 'assets/badges/streak.webp',
    detail: '30',
    addedAt: daysAgo(3),
    totalCount: 1204,
  },
  {
    id: 2,
    userId: theo,
    label: 'Called it',
    description: 'Picked every winner of a day.',
    avatar: 'assets/badges/picks.webp',
    addedAt: daysAgo(12),
    totalCount: 87,
  },
  {
    id: 3,
    userId: ines,
    label: 'Founding fan',
    description: 'Was here in the first season.',
    avatar: 'assets/badges/founder.webp',
    addedAt: daysAgo(200),
  },
];
