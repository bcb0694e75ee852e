import { Platform, type ViewStyle } from 'react-native';

// Phones read a page out by what stands where. Browsers, for whom Tab follows the same order, go by the elements:
// recycled rows in the order in which they were made, and a bar at the bottom only at the end of an endless list.
// A browser that does not know these styles stays with that.

const inBrowsers = (style: object) => (Platform.OS === 'web' ? style : null) as ViewStyle | null;

/** Beside the label of a view that is only drawn: an iPhone reads no other, unless it lies in something to press. */
export const readAsOne = Platform.OS === 'ios' ? { accessible: true } : null;

/** For a view whose children have one of the styles below. */
export const readInOrder = inBrowsers({ readingFlow: 'source-order' });

/** For a bar beside a list. */
export const readFirst = inBrowsers({ readingOrder: '-1' });

/** For a row, with its distance from the start. */
export const readAt = (start: number) => inBrowsers({ readingOrder: String(Math.round(start)) });
