/*
 * Keeps the splash screen up until hideSplashScreen is called; a failure to hold it is ignored.
 */
import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export function keepSplashScreen() {
  preventAutoHideAsync().catch(() => {});
}

export const hideSplashScreen = hide;
