import { standInComponent } from '@/core/standIns';
import type { SectionProps } from '@/features/profile/sections/SectionProps';

export const UserBrawlsSection = standInComponent<SectionProps>('UserBrawlsSection');
