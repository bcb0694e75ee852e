import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';
import {
  type PanGestureHandlerProps,
  type PanGestureHandlerStateChangeEvent,
  State,
} from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { VideoStore } from '@/models/sports/VideoStore';
import type { ModalRouteParams } from '@/navigation/modals/ModalStore';
import { ModalDirections, ModalTypes } from '@/navigation/modals/ModalTypes';
import { ReleaseSeconds, ScreenSpring } from '@/navigation/motion';
import type { Motion } from '@/platform/motion/motionProps';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import type { StackRoute } from './drawnRoutes';

/** How far the card under an opening card moves: a part of the width, or all of it. */
export type StackAnimation = 'stack' | 'push';

/** Tells a stack how its screens did; the same object for the life of the stack. */
export interface ScreenReports {
  onTransitionStart(route: StackRoute, closing: boolean): void;
  onTransitionEnd(route: StackRoute, closing: boolean): void;
  /** In place, also after a drag that did not close. */
  onOpened(route: StackRoute): void;
  /** Out of view, or let go so that it will be. */
  onClosed(route: StackRoute): void;
  /** Asks for the route to be taken off the stack. */
  onCloseRequest(route: StackRoute): void;
}

interface ScreenMotionProps {
  route: StackRoute;
  /** How a modal route is presented; nothing for a card. */
  modal: ModalRouteParams | undefined;
  /** How far away the screen is when it is out of view. */
  distance: number;
  /** The screen's displacement in points, from 0 in place to its distance. */
  gesture: Animated.Value;
  /** That of the card above: a modal does not push this screen aside. */
  nextCardGesture: Animated.Value | undefined;
  isFirst: boolean;
  isClosing: boolean;
  animationType: StackAnimation;
  reports: ScreenReports;
}

const ModalDim = 0.8;
const CardDim = 0.1;
const AndroidFadeMs = 200;
/** A drawer needs less of a drag than half of the way. */
const DrawerClosingDistance = 50;
/** The pop follows the release of a swipe this much later, when its spring is on its way. */
const SwipePopDelayMs = 32;

const verticalPan = { activeOffsetY: [-20, 20], failOffsetX: [-15, 15] } satisfies PanGestureHandlerProps;
const sidewaysPan = { activeOffsetX: [-20, 20], failOffsetY: [-20, 20] } satisfies PanGestureHandlerProps;

function mapped(value: Animated.Value, from: number[], to: number[], extrapolate: 'clamp' | 'extend') {
  return value.interpolate({ inputRange: from, outputRange: to, extrapolate });
}

/** The screen's own way in and out, and the card's way aside under the next one. */
function moveScreen(props: ScreenMotionProps): Motion {
  const { modal, distance, gesture, nextCardGesture, animationType } = props;
  if (modal?.modalType === ModalTypes.Overlay) {
    return { opacity: mapped(gesture, [0, distance / 2], [1, 0], 'clamp') };
  }
  if (modal) {
    // Dragged up, it gives way a little.
    const translateY = mapped(gesture, [-distance, 0, distance], [-100, 0, distance], 'extend');
    return { transform: [{ translateY }] };
  }
  const own = mapped(gesture, [0, distance], [0, distance], 'clamp');
  if (!nextCardGesture) return { transform: [{ translateX: own }] };
  const aside = animationType === 'push' ? -distance : -0.3 * distance;
  const underNext = mapped(nextCardGesture, [0, distance], [aside, 0], 'clamp');
  return { transform: [{ translateX: Animated.add(own, underNext) }] };
}

/** Springs a screen in and out, lets a finger drag it away, and dims what lies under it. */
export function useScreenMotion(props: ScreenMotionProps) {
  const { route, modal, distance, gesture, nextCardGesture, isFirst, isClosing, animationType, reports } =
    props;
  const isModal = modal !== undefined;
  const isVertical = modal?.modalDirection === ModalDirections.Vertical;
  const closingDistance = modal?.modalType === ModalTypes.Drawer ? DrawerClosingDistance : distance / 2;
  const pendingPop = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** From the moment a screen goes, no finger brings it back. */
  const isLeaving = useRef(false);
  /** Android's modals cannot be dragged: there the shade fades by itself. */
  const [androidDim] = useState(() => (isModal && PlatformInfo.IsAndroid ? new Animated.Value(0) : null));

  const fade = (toValue: number) =>
    androidDim && Animated.timing(androidDim, { toValue, duration: AndroidFadeMs, useNativeDriver }).start();

  const report = (closing: boolean) => {
    reports.onTransitionEnd(route, closing);
    if (closing) reports.onClosed(route);
    else reports.onOpened(route);
  };

  const animate = (closing: boolean, velocity = 0) => {
    const isCardClosing = closing && !isModal;
    clearTimeout(pendingPop.current);
    isLeaving.current = closing;
    reports.onTransitionStart(route, closing);
    if (isCardClosing) VideoStore.StartInteracting();
    fade(closing ? 0 : ModalDim);
    const toValue = closing ? distance : 0;
    Animated.spring(gesture, { ...ScreenSpring, toValue, velocity }).start(({ finished }) => {
      clearTimeout(pendingPop.current);
      if (finished) report(closing);
      if (isCardClosing) VideoStore.EndInteracting();
    });
  };

  const release = (moved: number, velocity: number, isReleased: boolean) => {
    const closes = isReleased ? moved + ReleaseSeconds * velocity > closingDistance : isClosing;
    animate(closes, velocity);
    if (closes) pendingPop.current = setTimeout(() => report(true), SwipePopDelayMs);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves when it is told to, and only then.
  useEffect(() => animate(isClosing), [isClosing]);
  useEffect(() => () => clearTimeout(pendingPop.current), []);

  const followFinger = useMemo(() => {
    const translation = isVertical ? 'translationY' : 'translationX';
    return Animated.event([{ nativeEvent: { [translation]: gesture } }], { useNativeDriver });
  }, [isVertical, gesture]);

  const handleStateChange = ({ nativeEvent }: PanGestureHandlerStateChangeEvent) => {
    const { state, oldState, translationX, translationY, velocityX, velocityY } = nativeEvent;
    if (state === State.ACTIVE && !isModal) KeyboardStore.Dismiss();
    if (oldState !== State.ACTIVE || isLeaving.current) return;
    const isReleased = state === State.END;
    if (isVertical) release(translationY, velocityY, isReleased);
    else release(translationX, velocityX, isReleased);
  };

  const hasPan = !isFirst && !modal?.isGestureDisabled && (PlatformInfo.IsIOS || isModal);
  const pan = hasPan && {
    // A finger would hold up a screen that goes.
    enabled: !isClosing,
    ...(isVertical ? verticalPan : sidewaysPan),
    onGestureEvent: followFinger,
    onHandlerStateChange: handleStateChange,
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the motion is made of.
  const motion = useMemo(
    () => moveScreen(props),
    [modal?.modalType, distance, gesture, nextCardGesture, animationType],
  );
  const dim = useMemo(
    () => androidDim ?? mapped(gesture, [0, distance], [isModal ? ModalDim : CardDim, 0], 'clamp'),
    [androidDim, gesture, distance, isModal],
  );
  return { pan, motion, dim };
}
