import AsyncStorage from '@react-native-async-storage/async-storage';
import { reloadAppAsync } from 'expo';

const Key = 'isRestarting';

export async function restartApp() {
  await AsyncStorage.setItem(Key, 'true').catch(() => {});
  await reloadAppAsync();
}

/** The app brings all of its files along. */
export const canRestartHelp = async () => false;
export const hasTypedText = () => false;

/** True once after a restart: the phone then still names the link that had started the app. */
export async function hasRestarted(): Promise<boolean> {
  const isRestart = await AsyncStorage.getItem(Key).catch(() => null);
  if (isRestart) await AsyncStorage.removeItem(Key).catch(() => {});
  return Boolean(isRestart);
}
