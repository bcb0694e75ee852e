import type { ContentConfig } from '@/api/records/home';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { standInComponent } from '@/core/standIns';

interface HomeDraftControlProps extends Pick<SocketProps, 'navigation'> {
  info: NonNullable<ContentConfig['dailyDraftInfo']>;
}

export const HomeDraftControl = standInComponent<HomeDraftControlProps>('HomeDraftControl');
