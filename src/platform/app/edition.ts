import { Platform } from 'react-native';
import type { Edition } from '@/constants/Editions';

/** Which product this is. The app asks `AppConfig.IsWeb`, `PlatformInfo.IsIOS` and `PlatformInfo.IsAndroid`. */
export const edition: Edition = Platform.OS === 'android' ? 'android' : 'ios';
