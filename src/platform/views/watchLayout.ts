import type { LayoutRectangle, ViewInstance } from 'react-native';

/** Whether a view's `onLayout` is the way to hear of its frame. Where it is not, `watchLayout` is. */
export const needsOnLayout = true;

/** Tells of a view's frame whenever its size changes from now on. Gives the way to stop. */
export const watchLayout = (_view: ViewInstance, _tell: (layout: LayoutRectangle) => void) => () => {};
