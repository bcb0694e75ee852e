/*
 * Scrolls both ways in one overflowing element and adds dragging with the mouse. Whatever moves
 * it, be it a finger, a wheel, the mouse or `scrollTo`, ends in the element's own scroll offsets;
 * its scroll event then passes them on to `animatedOffset`. So the element alone holds the
 * position, and `getOffset` reads it from there.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';
import { ignoreNextClick } from '@/platform/input/clicks';
import type { TwoWayScrollProps } from './twoWayScroll';

/** A mouse that moves less has clicked. */
const Slop = 6;

/** The browser follows fingers and wheels by itself, but no mouse. */
function dragByMouse(node: HTMLElement, down: PointerEvent) {
  // Or the pages around would be swiped.
  down.stopPropagation();
  const { scrollLeft, scrollTop } = node;
  // One abort takes all three window listeners away. They are on the window so that the drag goes
  // on when the mouse leaves the view.
  const held = new AbortController();
  const options = { signal: held.signal, capture: true };
  let isDrag = false;
  const move = ({ clientX, clientY, buttons }: PointerEvent) => {
    // The release went elsewhere, to a context menu for one.
    if (buttons === 0) return held.abort();
    const [x, y] = [down.clientX - clientX, down.clientY - clientY];
    // A move of 3 and 4 is 5 long and still a click. Once past the slop, the drag goes on even
    // back near its start.
    if (!isDrag && Math.hypot(x, y) < Slop) return;
    if (!isDrag) ignoreNextClick();
    isDrag = true;
    // Counted from the press, not from the last move: pressed at 300 with an offset of 100, a
    // mouse at 250 gives 150.
    node.scrollLeft = scrollLeft + x;
    node.scrollTop = scrollTop + y;
  };
  window.addEventListener('pointermove', move, options);
  window.addEventListener('pointerup', () => held.abort(), options);
  // The browser's own dragging of an image or a link would end the pointer's moves.
  window.addEventListener('dragstart', (event) => event.preventDefault(), options);
}

export function TwoWayScrollView(props: TwoWayScrollProps) {
  const { ref, contentWidth, contentHeight, animatedOffset, onScrollBeginDrag, style, children, ...passed } =
    props;
  const view = useRef<ViewInstance & HTMLElement>(null);

  useImperativeHandle(ref, () => {
    const node = view.current as HTMLElement;
    return {
      getOffset: () => ({ x: node.scrollLeft, y: node.scrollTop }),
      scrollTo: ({ x, y }) => Object.assign(node, { scrollLeft: x, scrollTop: y }),
    };
  }, []);

  useEffect(() => {
    const node = view.current as HTMLElement;
    const mounted = new AbortController();
    const options = { signal: mounted.signal, passive: true };
    const handlePointerDown = (event: PointerEvent) => {
      // Called for each press, before it is known whether anything will move.
      onScrollBeginDrag?.();
      if (event.pointerType === 'mouse' && event.button === 0) dragByMouse(node, event);
    };
    const handleScroll = () => animatedOffset.setValue({ x: node.scrollLeft, y: node.scrollTop });
    node.addEventListener('scroll', handleScroll, options);
    node.addEventListener('wheel', () => onScrollBeginDrag?.(), options);
    node.addEventListener('pointerdown', handlePointerDown, options);
    // A mouse drag under way has its own controller, so it outlasts a change of these listeners.
    return () => mounted.abort();
  }, [animatedOffset, onScrollBeginDrag]);

  return (
    <View {...passed} ref={view} style={[styles.view, style]}>
      <View style={{ width: contentWidth, height: contentHeight }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    overflow: 'auto',
    scrollbarWidth: 'none',
    overscrollBehavior: 'contain',
    overflowAnchor: 'none',
    // Two fingers are left to a pinch around it.
    touchAction: 'pan-x pan-y',
    userSelect: 'none',
    // A layer of its own is moved, not painted again.
    willChange: 'scroll-position',
  } as unknown as ViewStyle,
});
