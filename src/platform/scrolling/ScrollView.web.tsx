import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  ScrollView as PlainScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ScrollerContext } from './RefreshControl';
import { Scroller, type ScrollNode } from './Scroller';
import { followInput } from './scrollInput';

export { RefreshControl } from './RefreshControl';

/** As on phones, up to a frame's length means every frame. Taken at its word, 16 would drop some. */
const throttle = (ms = 0) => (ms > 16 ? ms : Number.MIN_VALUE);

/** Content leaves room for the bars that lie over it: what the keyboard's focus goes to has to come clear of them too. */
function clearOfBars(contentStyle: StyleProp<ViewStyle>) {
  const { paddingTop, paddingBottom } = StyleSheet.flatten(contentStyle) ?? {};
  return { scrollPaddingTop: paddingTop, scrollPaddingBottom: paddingBottom } as ViewStyle;
}

/**
 * A phone's scroll view in a browser. It adds the events of a drag and of the coasting after it, snapping, paging,
 * `contentOffset`, pull to refresh and `bounces` at the top, and in the phone editions lets a mouse do what a finger does.
 */
export function ScrollView(props: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const {
    ref,
    children,
    refreshControl,
    contentOffset,
    scrollEventThrottle,
    // The scroller's business: the plain view would snap against it, and dismiss the keyboard without any drag.
    pagingEnabled: _paging,
    keyboardDismissMode: _dismissMode,
    ...passed
  } = props;
  const view = useRef<ScrollViewInstance>(null);
  const [scroller] = useState(() => new Scroller());

  useLayoutEffect(() => {
    scroller.props = props;
  });
  useLayoutEffect(() => {
    scroller.attach(view.current as ScrollViewInstance & ScrollNode);
    return followInput(scroller);
  }, [scroller]);
  useImperativeHandle(ref, () => view.current as ScrollViewInstance, []);

  const { x, y } = contentOffset ?? {};
  useLayoutEffect(() => {
    if (x !== undefined || y !== undefined) view.current?.scrollTo({ x, y, animated: false });
  }, [x, y]);

  return (
    <PlainScrollView
      {...passed}
      ref={view}
      scrollEventThrottle={throttle(scrollEventThrottle)}
      style={[clearOfBars(passed.contentContainerStyle), passed.style]}
    >
      {children}
      {refreshControl && <ScrollerContext value={scroller}>{refreshControl}</ScrollerContext>}
    </PlainScrollView>
  );
}

/** Takes animated styles, and an `Animated.event` as `onScroll`. */
export const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);
