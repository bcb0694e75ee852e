import { Platform, type ViewStyle } from 'react-native';

const inBrowsers = (style: object) => (Platform.OS === 'web' ? style : {}) as ViewStyle;

/** For a view that clips. A browser then moves it as a whole, as phones do, and does not paint all in it anew. */
export const selfContained = inBrowsers({ contain: 'content' });

/** For a view that cannot be seen. A browser neither lays out nor paints what is in it, and keeps its offsets. */
export const unseen = inBrowsers({ contentVisibility: 'hidden' });

/** For a view whose children fill its width and have no margins. A browser lays them out only once. */
export const stacked = inBrowsers({ display: 'block' });

/** For rows that change places while one reads. A browser would scroll after the one that it had on top. */
export const resorted = inBrowsers({ overflowAnchor: 'none' });
