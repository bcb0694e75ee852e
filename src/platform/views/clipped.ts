import { Platform, type ViewStyle } from 'react-native';

/**
 * For the frames that screens slide in. A browser scrolls what is merely hidden, to show a field that takes the focus
 * on its way in, and the screen stays out of place.
 */
export const clipped = { overflow: Platform.OS === 'web' ? 'clip' : 'hidden' } as ViewStyle;
