import { standInComponent } from '@/core/standIns';
import type { SectionProps } from '@/features/profile/sections/SectionProps';

export const UserCardsSection = standInComponent<SectionProps>('UserCardsSection');
