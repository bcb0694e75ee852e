import { Animated } from 'react-native';

export { RefreshControl, ScrollView } from 'react-native';

/** Takes animated styles, and an `Animated.event` as `onScroll`. */
export const AnimatedScrollView = Animated.ScrollView;
