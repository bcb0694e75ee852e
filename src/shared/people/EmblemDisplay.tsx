import type { StyleProp, ViewStyle } from 'react-native';
import { standInComponent } from '@/core/standIns';

interface EmblemDisplayProps {
  emblemIds: string[];
  style?: StyleProp<ViewStyle>;
}

export const EmblemDisplay = standInComponent<EmblemDisplayProps>('EmblemDisplay');
