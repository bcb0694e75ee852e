import { standInComponent } from '@/core/standIns';
import type { SectionProps } from '@/features/profile/sections/SectionProps';

export const UserLeaderboardTrophySection = standInComponent<SectionProps>('UserLeaderboardTrophySection');
