import * as SplashScreen from 'expo-splash-screen';

export function keepSplashScreen() {
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export function hideSplashScreen() {
  SplashScreen.hideAsync().catch(() => {});
}
