import { BackHandler } from 'react-native';
import type { BackHandling, BackListener } from './backListener';

/** A phone has no address bar. */
export const showAddress = (_path: string) => () => {};

/** Android's back button; an iPhone has none. */
export function listenToBack(handler: BackHandling, _steps = 1): BackListener {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return { setSteps: () => {}, remove: () => subscription.remove() };
}
