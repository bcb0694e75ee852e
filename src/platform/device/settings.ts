import { Linking } from 'react-native';

/** Opens the app's own page in the phone's settings, where the user grants what was once denied. */
export function openAppSettings() {
  return Linking.openSettings();
}
