import { useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import AnimatedProps from 'react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps.js';

/** For browsers: hands `paint` the present numbers of an animated style, after each draw and on each of its steps. */
export function useAnimatedStyle<Moment>(style: object, paint: (moment: Moment) => void) {
  const attached = useRef<{ __detach(): void }>(null);
  useLayoutEffect(() => {
    const update = () => paint(StyleSheet.flatten(node.__getValue().style as StyleProp<ViewStyle>) as Moment);
    const node = new AnimatedProps({ style }, update);
    // The new one first: a value stops when the last that follows it lets go.
    node.__attach();
    attached.current?.__detach();
    attached.current = node;
    update();
  });
  useLayoutEffect(
    () => () => {
      attached.current?.__detach();
      attached.current = null;
    },
    [],
  );
}
