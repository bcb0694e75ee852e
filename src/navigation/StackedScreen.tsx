/*
 * Draws one route of a stack and moves it by a single animated value, `gesture`, which runs from 0
 * in place to the window's width, or height for a modal. A change of `isClosing` and the release
 * of a drag both end in `animate`, which springs that value and tells the stack through `reports`.
 * Taking the route off is left to the stack: the screen asks for it or says that it has gone. A
 * card's shade and its shift under the next card are derived from the same values, so they follow
 * the finger without a render.
 */
import { observer } from 'mobx-react';
import { memo, Suspense, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { WindowStore } from '@/core/WindowStore';
import { VideoStore } from '@/models/VideoStore';
import { useScreenFocus } from '@/platform/screenFocus';
import { useNativeDriver } from '@/ui/AnimationTools';
import { AppErrorButton } from '@/ui/AppErrorButton';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { KeyboardStore } from '@/ui/KeyboardStore';
import { ScreenContext } from '@/ui/ScreenContext';
import { Spinner } from '@/ui/Spinner';
import { ThemeStore } from '@/ui/ThemeStore';
import type { StackDescriptor, StackRoute } from './drawnRoutes';
import { type ModalRouteParams, ModalStore } from './ModalStore';
import { ModalDirections, ModalTypes } from './ModalTypes';
import { ScreenHeaderSpacing } from './ScreenHeaderSpacing';
import { FullscreenRoutes } from './ScreenNames';
import { ScreenOverlay } from './ScreenOverlay';
import { useScreenContext } from './useScreenContext';

/** How far the card under an opening card moves: a part of the width, or all of it. */
export type StackAnimation = 'stack' | 'push';

/** Tells a stack's screens how they did; the same object for the life of the stack. */
export interface ScreenReports {
  /**
   * Also called on mount and after a drag that springs back, so a start does not mean that the
   * route has changed.
   */
  onTransitionStart(route: StackRoute, closing: boolean): void;
  /**
   * An interrupted spring does not report its end, so starts and ends need not pair up. A closing
   * swipe can report more than once, from its timer and from its spring; the receiver has to bear
   * a repeat.
   */
  onTransitionEnd(route: StackRoute, closing: boolean): void;
  /** In place, also after a drag that did not close. */
  onOpened(route: StackRoute): void;
  /** Out of view, or let go so that it will be. */
  onClosed(route: StackRoute): void;
  /** Asks for the route to be taken off the stack. */
  onCloseRequest(route: StackRoute): void;
}

interface StackedScreenProps {
  route: StackRoute;
  /**
   * While there is none, the shell is drawn and moves as usual, with nothing inside.
   */
  descriptor: StackDescriptor | undefined;
  /** The screen's displacement in points: 0 in place, its distance when off screen. */
  gesture: Animated.Value;
  /** That of the screen above. */
  nextGesture: Animated.Value | undefined;
  /**
   * A modal above leaves this card where it is, and the context is given the same flag as for a
   * focused screen.
   */
  isNextModal: boolean;
  isFirst: boolean;
  isModal: boolean;
  isOpening: boolean;
  /**
   * Set by the stack. Its change starts the spring, so a close from a button or the back key needs
   * no call into the screen.
   */
  isClosing: boolean;
  isFocused: boolean;
  isTopLevel: boolean;
  hideHeader: boolean;
  animationType: StackAnimation;
  reports: ScreenReports;
}

/**
 * Critical damping is 2·√(stiffness·mass), about 104 for Android's numbers and 105 for the others.
 * Both damping values lie far above that, so the screen does not swing; the clamping also stops a
 * fast release from carrying it past its target. The thresholds decide when the spring counts as
 * finished, and so when the stack hears of it.
 */
const spring = {
  ...(PlatformInfo.IsAndroid
    ? { stiffness: 1800, damping: 800, mass: 1.5 }
    : { stiffness: 1200, damping: 500, mass: 2.3 }),
  overshootClamping: true,
  restDisplacementThreshold: 0.5,
  restSpeedThreshold: 1.25,
  useNativeDriver,
};

const AndroidFadeMs = 200;
const ModalDim = 0.8;
const CardDim = 0.1;
/** The pop follows the release of a swipe this much later, when its spring is on its way. */
const SwipePopDelayMs = 32;

/** How a modal route is to be shown; a card has none of it. */
function modalParams({ isModal, route }: StackedScreenProps): Partial<ModalRouteParams> {
  // Routes opened without params give an empty object, so callers can destructure the result. For
  // a card every field is `undefined`, whatever its own params are called.
  return isModal ? ((route.params ?? {}) as ModalRouteParams) : {};
}

/**
 * Clamped unless told otherwise: with [0, 400] to [-120, 0], 200 gives -60 and 500 still gives 0.
 */
const mapped = (value: Animated.Value, from: number[], to: number[], isOpenEnded = false) =>
  value.interpolate({ inputRange: from, outputRange: to, extrapolate: isOpenEnded ? 'extend' : 'clamp' });

/** The screen's own way in and out, and the card's way aside under the next one. */
function motion(props: StackedScreenProps, distance: number, modalType: ModalTypes | undefined) {
  const { gesture, nextGesture, isModal, isNextModal, animationType } = props;
  // An overlay does not move but fades, and is gone at half the distance: at a height of 800 its
  // opacity is 0.5 at 200 and 0 from 400 on.
  if (modalType === ModalTypes.Overlay) return { opacity: mapped(gesture, [0, distance / 2], [1, 0]) };
  if (isModal) {
    // Dragged up, it gives way a little.
    const translateY = mapped(gesture, [-distance, 0, distance], [-100, 0, distance], true);
    // At a height of 800, a drag of 80 down moves it 80, while 80 up moves it only 10.
    return { transform: [{ translateY }] };
  }
  // The clamp holds a card in place when the finger goes back past its starting point.
  const own = mapped(gesture, [0, distance], [0, distance]);
  if (!nextGesture || isNextModal) return { transform: [{ translateX: own }] };
  // At a width of 400 the card under a settled one stands at -120, or at -400 with 'push'. With
  // the upper card halfway, at 200, it is at -60 or -200. The sum below lets a card have its own
  // displacement at the same time.
  const aside = animationType === 'push' ? -distance : -0.3 * distance;
  return { transform: [{ translateX: Animated.add(own, mapped(nextGesture, [0, distance], [aside, 0])) }] };
}

function useScreenMotion(props: StackedScreenProps, distance: number) {
  const { route, gesture, isModal, isFirst, isClosing, reports } = props;
  const { key, modalType, modalDirection, isGestureDisabled } = modalParams(props);
  const isDrawer = modalType === ModalTypes.Drawer;
  // Without a direction the drag is read sideways. `gesture` holds just one number, whichever axis
  // it comes from; `motion` decides how it is drawn.
  const isVertical = modalDirection === ModalDirections.Vertical;
  const [androidDim] = useState(() => new Animated.Value(0));
  const pendingPop = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** From the moment a screen goes, no finger brings it back. */
  const isLeaving = useRef(false);

  // The velocity of a release is handed to the spring, so the screen goes on at the finger's pace.
  const animate = (closing: boolean, velocity = 0) => {
    // A timer left from an earlier swipe would otherwise report the route closed during this new
    // animation.
    clearTimeout(pendingPop.current);
    reports.onTransitionStart(route, closing);
    isLeaving.current = closing;
    // The store is told as the spring starts, not when it ends. The cleanup on unmount calls
    // `Close` with the same key again.
    if (closing && isModal) {
      if (key) ModalStore.Close(key);
      if (PlatformInfo.IsAndroid) fade(0);
    }
    if (closing && !isModal) VideoStore.StartInteracting();
    Animated.spring(gesture, { ...spring, toValue: closing ? distance : 0, velocity }).start(
      ({ finished }) => {
        clearTimeout(pendingPop.current);
        // `finished` is false when another animation or a finger takes over the value; the
        // animation that follows then does the reporting.
        if (finished) report(closing);
        // Outside the test for `finished`, so each `StartInteracting` gets its counterpart even
        // when the spring is cut short.
        if (closing && !isModal) VideoStore.EndInteracting();
      },
    );
  };

  const fade = (toValue: number) =>
    Animated.timing(androidDim, { toValue, duration: AndroidFadeMs, useNativeDriver }).start();

  // The end of the transition is reported before the outcome; a stack that drops the route in
  // `onClosed` has by then handled the end.
  const report = (closing: boolean) => {
    reports.onTransitionEnd(route, closing);
    if (closing) reports.onClosed(route);
    else reports.onOpened(route);
  };

  // The mount effect, the recognizer and the timer outlive a render. Through this ref they reach
  // the newest closures and distance, for instance after the window has changed size.
  const latest = useRef({ animate, report, distance, isClosing });
  latest.current = { animate, report, distance, isClosing };

  // Runs on mount as well: with `isClosing` false it springs to 0, which is how a new screen comes
  // in.
  useEffect(() => {
    latest.current.animate(isClosing);
  }, [isClosing]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen keeps its kind for life.
  useEffect(() => {
    if (isModal && PlatformInfo.IsAndroid) fade(ModalDim);
    // Also covers a route that is removed without a closing spring: its modal is still closed in
    // the store, and no timer reports for a screen that is gone.
    return () => {
      clearTimeout(pendingPop.current);
      if (key) ModalStore.Close(key);
    };
  }, []);

  // The first screen has nothing to go back to. Cards can be swiped on iOS only, modals on every
  // platform unless the route disables it.
  const hasPan = !isFirst && !isGestureDisabled && (PlatformInfo.IsIOS || isModal);
  const pan = useMemo(() => {
    if (!hasPan) return null;
    // The callbacks use refs, stores and `setValue`, which belong to the JavaScript thread.
    const recognizer = Gesture.Pan()
      .runOnJS(true)
      .onStart(() => {
        if (!isModal) KeyboardStore.Dismiss();
      })
      .onUpdate(({ translationX, translationY }) => {
        // Setting the value stops a running spring, so a screen can be caught while it is still
        // coming in.
        if (!isLeaving.current) gesture.setValue(isVertical ? translationY : translationX);
      })
      .onEnd((event, isReleased) => {
        if (isLeaving.current) return;
        const [moved, velocity] = isVertical
          ? [event.translationY, event.velocityY]
          : [event.translationX, event.velocityX];
        const screen = latest.current;
        // Adds 0.3 seconds of travel at the release speed. On a card 400 wide, 120 moved at 300
        // per second gives 210, over the 200 needed, and closes; at 200 per second it gives 180
        // and springs back. A drawer needs only 50. A gesture that was cancelled decides nothing:
        // the screen goes where the stack already wants it.
        const closes = isReleased
          ? moved + 0.3 * velocity > (isDrawer ? 50 : screen.distance / 2)
          : screen.isClosing;
        screen.animate(closes, velocity);
        // Has to come after `animate`, which clears this same timer.
        if (closes) pendingPop.current = setTimeout(() => latest.current.report(true), SwipePopDelayMs);
      });
    // The drag takes over after 20 points along its axis and gives up if the finger first strays
    // across it, which leaves such movement to scrolling contents.
    return isVertical
      ? recognizer.activeOffsetY([-20, 20]).failOffsetX([-15, 15])
      : recognizer.activeOffsetX([-20, 20]).failOffsetY([-20, 20]);
  }, [hasPan, isModal, isVertical, isDrawer, gesture]);

  return { pan, androidDim };
}

/** One route of a stack: springs in and out, can be dragged away, dims what lies under it. */
export const StackedScreen = memo(
  observer(function StackedScreen(props: StackedScreenProps) {
    const { route, descriptor, gesture, isModal, isClosing, isFocused, reports } = props;
    const { isFirst, isNextModal, isTopLevel, hideHeader, animationType, isOpening } = props;
    const { modalType } = modalParams(props);
    const isDrawer = modalType === ModalTypes.Drawer;
    // Follows the window's size; the styles below are memoized on it and are built anew when it
    // changes.
    const distance = isModal ? WindowStore.Height : WindowStore.Width;
    const { Background } = ThemeStore.Backgrounds;

    const container = useRef<View>(null);
    const enclosing = useContext(ScreenContext);
    // A nested screen also receives the focus of the screen around it, since it can be the focused
    // one in a stack that is itself out of view. At the top level there is none to pass.
    const context = useScreenContext(isFocused || isNextModal, {
      enclosing: isTopLevel ? undefined : enclosing.isFocused,
      isTopLevel,
      tabName: enclosing.tabName,
      containerWidthStyle: WindowStore.WidthStyle,
    });
    const { pan, androidDim } = useScreenMotion(props, distance);
    useScreenFocus(container, { isFocused, isOpening });

    const { nextGesture } = props;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the values that the motion follows.
    const motionStyle = useMemo(
      () => motion(props, distance, modalType),
      [gesture, nextGesture, isNextModal, distance, modalType, animationType],
    );
    // A shade is strongest with the screen in place, 0.8 for a modal and 0.1 for a card, and fades
    // to 0 as it leaves. On Android a modal's shade runs on its own timed value and does not
    // follow the finger.
    const dim = useMemo(() => {
      if (isModal && PlatformInfo.IsAndroid) return androidDim;
      return mapped(gesture, [0, distance], [isModal ? ModalDim : CardDim, 0]);
    }, [isModal, androidDim, gesture, distance]);

    // Only asks. The spring starts when the stack answers by setting `isClosing`.
    const close = () => reports.onCloseRequest(route);
    // With the keyboard up, the first tap hides it and a second one closes the drawer.
    const closeOrHideKeyboard = () => (KeyboardStore.keyboardIsActive ? KeyboardStore.Dismiss() : close());

    // Takes no touches while unfocused or closing, so a tap during the way out cannot press a
    // button on it.
    const moving = (
      <Animated.View
        style={[isDrawer ? styles.drawer : [StyleSheet.absoluteFill, Background], motionStyle]}
        pointerEvents={isFocused && !isClosing ? 'auto' : 'none'}
      >
        {!hideHeader && !FullscreenRoutes.has(route.name) && <ScreenHeaderSpacing />}
        {isDrawer && (
          <Pressable style={styles.strip} onPress={closeOrHideKeyboard} tabIndex={-1} aria-hidden />
        )}
        <View style={[!isDrawer && styles.fullContents, isModal && Background]}>
          <Suspense fallback={<Spinner useDefaultSpacing />}>{descriptor?.render()}</Suspense>
        </View>
      </Animated.View>
    );

    // The shade comes before the moving part and so lies beneath it. With 'push' a card has none,
    // because the card below moves out of view entirely. `box-none` lets touches that neither
    // child takes fall through to the screen below.
    const screen = (
      <ScreenContext.Provider value={context}>
        <View
          ref={container}
          style={StyleSheet.absoluteFill}
          pointerEvents="box-none"
          aria-hidden={!isFocused}
          aria-modal={isModal || undefined}
          role={isModal ? 'dialog' : undefined}
        >
          {(isModal || animationType !== 'push') && !isFirst && (
            <ScreenOverlay opacity={dim} isModal={isModal} isClosing={isClosing} onClose={close} />
          )}
          {pan ? (
            <GestureDetector gesture={pan} touchAction="none" userSelect="auto">
              {moving}
            </GestureDetector>
          ) : (
            moving
          )}
        </View>
      </ScreenContext.Provider>
    );
    // An error in the contents replaces this route alone. The fallback stands outside the context
    // provider and the gesture, so it cannot be dragged away.
    return <ErrorBoundary fallback={<FailedScreen />}>{screen}</ErrorBoundary>;
  }),
);

const FailedScreen = observer(() => (
  <View style={[StyleSheet.absoluteFill, styles.failed, ThemeStore.Backgrounds.Background]}>
    <AppErrorButton />
  </View>
));

const styles = StyleSheet.create({
  drawer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  /** Above a drawer a finger that misses its edge still means the drawer. */
  strip: { height: 64 },
  fullContents: { flex: 1, overflow: 'hidden' },
  failed: { alignItems: 'center', justifyContent: 'center' },
});
