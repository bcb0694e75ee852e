/*
 * Hands standInComponent a name and a component that draws a single text button; its press calls
 * onDisable, so what leaving the mode involves is up to the caller.
 */
import type { Day } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import type { SocketProps } from '@/core/screens/SocketEnabled';
import { standInComponent } from '@/core/standIns';
import { TextButton } from '@/ui/buttons/TextButton';

interface AprilFoolsHomeScreenProps extends Pick<SocketProps, 'navigation'> {
  sport: SportTypes;
  day: Day;
  onDisable: () => unknown;
}

export const AprilFoolsHomeScreen = standInComponent<AprilFoolsHomeScreenProps>(
  'AprilFoolsHomeScreen',
  ({ onDisable }) => <TextButton text="Disable dating mode" onPress={onDisable} />,
);
