import { standInComponent } from '@/core/standIns';
import type { IconProps } from '@/ui/icons/Icon';

export const TraitIcon = standInComponent<Omit<IconProps, 'name'> & { name: string }>('TraitIcon');
