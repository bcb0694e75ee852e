import { Dimensions } from 'react-native';
import { AppConfig } from '@/core/AppConfig';

const WidestPhone = 430;

/** The phone app has a phone's width, however wide the page is. */
export function readWindowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: AppConfig.IsWeb ? width : Math.min(width, WidestPhone), height };
}
