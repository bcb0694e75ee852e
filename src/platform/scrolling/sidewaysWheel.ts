import type { ScrollViewInstance } from 'react-native';

/** Phones have no wheel. */
export const turnWheelSideways = (_view: ScrollViewInstance | null) => () => {};
