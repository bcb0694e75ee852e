import { Dimensions } from 'react-native';

/** The room that the app has. */
export function readWindowSize() {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
