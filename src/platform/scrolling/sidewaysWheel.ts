import type { ScrollView } from 'react-native';

/** Phones have no wheel. */
export const turnWheelSideways = (_view: ScrollView | null) => () => {};
