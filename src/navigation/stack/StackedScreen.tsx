/*
 * Draws one route of a stack with all that surrounds its contents: motion, drag, dimming, dialog
 * role, focus and an error boundary. The displacement lives in `gesture`; `useScreenMotion` takes
 * it with that of the card above and returns the drag props, the view's motion and the overlay's
 * opacity. The rendered screen sits inside contexts that say whether it is focused or covered,
 * joined with what the stack around it reports. Closing is requested through `reports`; the
 * component does not remove the route itself.
 */
import { observer } from 'mobx-react';
import { useContext, useRef, useState } from 'react';
import { type Animated, Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import type { ModalRouteParams } from '@/navigation/modals/ModalStore';
import { ModalTypes } from '@/navigation/modals/ModalTypes';
import { FullscreenRoutes } from '@/navigation/ScreenNames';
import { useScreenContext } from '@/navigation/useScreenContext';
import { useDialogName } from '@/platform/input/dialogName';
import { Pan } from '@/platform/input/Pan';
import { useScreenFocus } from '@/platform/input/screenFocus';
import { MovingView } from '@/platform/motion/MovingView';
import { clipped } from '@/platform/views/clipped';
import { unseen } from '@/platform/views/containment';
import { guardPress } from '@/ui/buttons/doubleTap';
import { CoveredContext } from '@/ui/CoveredContext';
import { AppErrorButton } from '@/ui/feedback/AppErrorButton';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { ScreenContext } from '@/ui/ScreenContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { StackDescriptor, StackRoute } from './drawnRoutes';
import { ScreenHeaderSpacing } from './ScreenHeaderSpacing';
import { ScreenOverlay } from './ScreenOverlay';
import { useClosing } from './useClosing';
import { useIsCovered } from './useIsCovered';
import { type ScreenReports, type StackAnimation, useScreenMotion } from './useScreenMotion';

interface StackedScreenProps {
  route: StackRoute;
  descriptor: StackDescriptor;
  /** The screen's displacement in points: 0 in place, its distance when off screen. */
  gesture: Animated.Value;
  /** That of the screen above. */
  nextGesture: Animated.Value | undefined;
  isNextModal: boolean;
  isFirst: boolean;
  /** 1 for the topmost. */
  depth: number;
  isModal: boolean;
  isOpening: boolean;
  isClosing: boolean;
  isFocused: boolean;
  isTopLevel: boolean;
  hideHeader: boolean;
  animationType: StackAnimation;
  reports: ScreenReports;
}

/** A finger that misses a drawer's edge by so much still drags the drawer. */
const GripHeight = 64;

/** One route of a stack: a card that slides in from the side, or a modal over what was there. */
export const StackedScreen = observer(function StackedScreen(props: StackedScreenProps) {
  const { route, descriptor, gesture, nextGesture, isFocused, isClosing, reports } = props;
  const { isModal, isNextModal, isTopLevel, isOpening, hideHeader, animationType } = props;
  // As it was on arrival: losing its swipe would mount the screen again, and a stack in it would start over on its
  // first route, without params.
  const [isFirst] = useState(props.isFirst);
  // A modal's route must carry `ModalRouteParams`: the cast is unchecked, and the dialog name is
  // read from them below.
  const modal = isModal ? (route.params as ModalRouteParams) : undefined;
  const isDrawer = modal?.modalType === ModalTypes.Drawer;
  const { Background } = ThemeStore.Backgrounds;

  // A modal leaves the screen under it in view, so its displacement is withheld here and this
  // screen neither moves with it nor counts as covered by it.
  const nextCardGesture = isNextModal ? undefined : nextGesture;
  // Focus returns as soon as the router pops, while the leaving screen still lies on top. The
  // second condition keeps the screen below from staying hidden during that slide.
  const isCovered = useIsCovered(nextCardGesture) && !isFocused;
  // A stack inside a covered screen is covered too, though nothing in that stack lies over its top
  // screen. This goes to the contents through context; the container's style needs just the local
  // value.
  const isEnclosingCovered = useContext(CoveredContext);
  useClosing(route.key, isClosing);

  const { pan, motion, dim } = useScreenMotion({
    route,
    modal,
    distance: isModal ? WindowStore.Height : WindowStore.Width,
    gesture,
    nextCardGesture,
    isFirst,
    isClosing,
    animationType,
    reports,
  });

  const enclosing = useContext(ScreenContext);
  // A screen directly under a modal still counts as focused for its contents, while touches and
  // `aria-hidden` below go by `isFocused` alone. A top-level stack passes undefined for the
  // enclosing focus and sight, so these do not hold it back, but it still takes the tab name.
  const context = useScreenContext(isFocused || isNextModal, {
    enclosing: isTopLevel ? undefined : enclosing.isFocused,
    enclosingSight: isTopLevel ? undefined : enclosing.isInSight,
    depth: props.depth,
    isTopLevel,
    tabName: enclosing.tabName,
    routeKey: route.key,
    containerWidthStyle: WindowStore.WidthStyle,
  });
  const container = useRef<ViewInstance>(null);
  useDialogName(container, modal?.modal.Name);
  useScreenFocus(container, { isFocused, isOpening });

  const close = () => reports.onCloseRequest(route);
  // With the keyboard up, the first press beside a modal just puts the keyboard away; a second one
  // closes the modal.
  const handlePressBeside = () => {
    if (KeyboardStore.keyboardIsActive) KeyboardStore.Dismiss();
    else close();
  };

  // Reaches the top of the window from below its bottom: a press that begins while the drawer still comes ends here too.
  const besideHeight = 2 * WindowStore.Height;

  // A screen without focus takes no touches, so one that is sliding out cannot be pressed again.
  // In a drawer the press area comes before the contents and moves with them: in a window 800 high
  // it adds 1600 points above the drawer's edge.
  const moving = (
    <MovingView
      motion={motion}
      style={isDrawer ? styles.drawer : [StyleSheet.absoluteFill, Background]}
      pointerEvents={isFocused ? 'auto' : 'none'}
    >
      {!hideHeader && !FullscreenRoutes.has(route.name) && <ScreenHeaderSpacing />}
      {isDrawer && (
        <Pressable
          style={{ height: besideHeight }}
          onPress={guardPress(handlePressBeside)}
          tabIndex={-1}
          aria-hidden
        />
      )}
      <View style={[!isDrawer && styles.fullContents, isModal && Background]}>
        <CoveredContext value={isCovered || isEnclosingCovered}>{descriptor.render()}</CoveredContext>
      </View>
    </MovingView>
  );

  // The drag area of a drawer would include that tall press area, so a negative top slop cuts it
  // back: at a window height of 800, 64 - 1600 = -1536 leaves 64 points above the edge. The
  // overlay gets no press handler for a drawer, whose own press area does that work. The
  // accessibility escape is left out where closing is not offered: on the first route and on
  // modals with their gesture disabled.
  return (
    <View
      ref={container}
      style={[StyleSheet.absoluteFill, isCovered && styles.covered]}
      pointerEvents="box-none"
      aria-hidden={!isFocused}
      aria-modal={isModal || undefined}
      role={isModal ? 'dialog' : undefined}
      onAccessibilityEscape={isFirst || modal?.isGestureDisabled ? undefined : close}
    >
      <ErrorBoundary fallback={<FailedScreen />}>
        {!isFirst && (isModal || animationType !== 'push') && (
          <ScreenOverlay
            opacity={dim}
            onPress={isModal && !isDrawer && isFocused ? handlePressBeside : undefined}
          />
        )}
        <ScreenContext value={context}>
          {pan ? (
            <Pan
              {...pan}
              hitSlop={isDrawer ? { top: GripHeight - besideHeight } : undefined}
              touchAction="none"
              userSelect="auto"
            >
              {moving}
            </Pan>
          ) : (
            moving
          )}
        </ScreenContext>
      </ErrorBoundary>
    </View>
  );
});

/**
 * Replaces overlay and contents together, as the boundary wraps both. It stands outside the moving
 * view, so it fills the container without sliding.
 */
const FailedScreen = observer(() => (
  <View testID="restart" style={[StyleSheet.absoluteFill, styles.failed, ThemeStore.Backgrounds.Background]}>
    <AppErrorButton />
  </View>
));

/**
 * `drawer` sets no top, so it is as tall as its press area and contents together and grows upwards
 * from the bottom edge.
 */
const styles = StyleSheet.create({
  covered: unseen,
  drawer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  fullContents: { flex: 1, ...clipped },
  failed: { alignItems: 'center', justifyContent: 'center' },
});
