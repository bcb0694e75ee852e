import {
  type NavigationAction,
  NavigationRouteContext,
  type ParamListBase,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/core';
import { observer } from 'mobx-react';
import { useContext, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import type { StackName } from '@/navigation/ScreenNames';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import {
  afterClosing,
  afterOpening,
  followRouter,
  type StackDescriptor,
  type StackRoute,
} from './drawnRoutes';
import { type RouteModes, ScreenStack } from './ScreenStack';
import { StackHeader } from './StackHeader';
import type { ScreenReports, StackAnimation } from './useScreenMotion';

/** Acts on the stack's own navigator. */
export interface StackNavigation {
  push(name: string, params?: object): void;
  dispatch(action: NavigationAction): void;
  emit(event: { type: string; target?: string; data?: object }): unknown;
}

export interface StackViewProps {
  /** The navigation service knows the stack by it. */
  name: StackName;
  options?: { hideHeader?: boolean; modes?: RouteModes };
  /** The stack's focus does not depend on a screen around it. */
  isTopLevel?: boolean;
  /** Offers a way back on the first route too. */
  canGoBack?: boolean;
  animationType?: StackAnimation;
}

interface StackViewState {
  state: StackNavigationState<ParamListBase>;
  descriptors: Record<string, StackDescriptor>;
  navigation: StackNavigation;
}

const noModes: RouteModes = {};

/**
 * The router's routes, and those that are still on their way out. Worked out while rendering, so that a new route
 * is never drawn without its opening mark.
 */
function useDrawnRoutes(state: StackViewState['state'], descriptors: StackViewState['descriptors']) {
  const [held, setHeld] = useState(() => ({
    state,
    descriptors,
    drawn: followRouter(undefined, state, descriptors),
  }));
  let { drawn } = held;
  if (held.state !== state || held.descriptors !== descriptors) {
    drawn = followRouter(drawn, state, descriptors);
    setHeld({ state, descriptors, drawn });
  }
  const change = (next: (drawn: typeof held.drawn) => typeof held.drawn) =>
    setHeld((current) => ({ ...current, drawn: next(current.drawn) }));
  return [drawn, change] as const;
}

/** A stack's one header over its screens. */
export const StackView = observer(function StackView(props: StackViewProps & StackViewState) {
  const { name, options = {}, isTopLevel = false, canGoBack = false, animationType = 'stack' } = props;
  const { state, descriptors, navigation } = props;
  const [drawn, changeDrawn] = useDrawnRoutes(state, descriptors);
  const latest = useRef({ state, navigation, changeDrawn });
  latest.current = { state, navigation, changeDrawn };

  const reports = useMemo<ScreenReports>(() => {
    const holds = ({ key }: StackRoute) => latest.current.state.routes.some((route) => route.key === key);
    /** Names the route: a plain pop would take whatever is on top by now. */
    const pop = ({ key }: StackRoute) => {
      const { state, navigation } = latest.current;
      navigation.dispatch({ ...StackActions.pop(), source: key, target: state.key });
    };
    const emit = (type: string, { key }: StackRoute, closing: boolean) =>
      latest.current.navigation.emit({ type, target: key, data: { closing } });
    return {
      onTransitionStart: (route, closing) => emit('transitionStart', route, closing),
      onTransitionEnd: (route, closing) => emit('transitionEnd', route, closing),
      onOpened: ({ key }) => latest.current.changeDrawn((drawn) => afterOpening(drawn, key)),
      onClosed: (route) =>
        holds(route) ? pop(route) : latest.current.changeDrawn((drawn) => afterClosing(drawn, route.key)),
      onCloseRequest: pop,
    };
  }, []);

  const routeKey = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    const handle = { routeKey, push: navigation.push };
    Navigation.RegisterStack(name, handle);
    return () => Navigation.UnregisterStack(name, handle);
  }, [name, routeKey, navigation]);

  const routeKeys = state.routes.map(({ key }) => key).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for every change of the routes.
  useLayoutEffect(() => {
    // In browsers the covered screen loses its focus, and a field of the new one may have it already.
    if (Platform.OS !== 'web') KeyboardStore.Dismiss();
  }, [routeKeys]);

  const hideHeader = options.hideHeader ?? false;
  return (
    <View style={[StyleSheet.absoluteFill, ThemeStore.Backgrounds.Background]} pointerEvents="box-none">
      {!hideHeader && (
        <StackHeader
          state={state}
          navigation={navigation}
          descriptors={drawn.descriptors}
          canGoBack={state.index > 0 || canGoBack}
        />
      )}
      <ScreenStack
        drawn={drawn}
        focusedKey={state.routes[state.index].key}
        modes={options.modes ?? noModes}
        hideHeader={hideHeader}
        isTopLevel={isTopLevel}
        animationType={animationType}
        reports={reports}
      />
    </View>
  );
});
