import { observer } from 'mobx-react';
import { useRef } from 'react';
import { Animated } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import type { DrawnRoutes, StackRoute } from './drawnRoutes';
import { StackedScreen } from './StackedScreen';
import type { ScreenReports, StackAnimation } from './useScreenMotion';

/** "modal" marks a route that is drawn as a modal; every other is a card. */
export type RouteModes = Readonly<Record<string, 'modal' | undefined>>;

interface ScreenStackProps {
  drawn: DrawnRoutes;
  focusedKey: string;
  modes: RouteModes;
  hideHeader: boolean;
  isTopLevel: boolean;
  animationType: StackAnimation;
  reports: ScreenReports;
}

/** Draws a stack's routes over each other, and keeps the position of each for as long as it is drawn. */
export const ScreenStack = observer(function ScreenStack(props: ScreenStackProps) {
  const { drawn, focusedKey, modes, ...screenProps } = props;
  const { routes, descriptors, openingRouteKeys, closingRouteKeys } = drawn;
  const { Height, Width } = WindowStore;
  const isModal = (route: StackRoute | undefined) => route !== undefined && modes[route.name] === 'modal';

  const known = useRef<ReadonlyMap<string, Animated.Value>>(new Map());
  const gestures = new Map(
    routes.map((route) => {
      const offScreen = isModal(route) ? Height : Width;
      const start = () => new Animated.Value(openingRouteKeys.includes(route.key) ? offScreen : 0);
      return [route.key, known.current.get(route.key) ?? start()];
    }),
  );
  known.current = gestures;

  return routes.map((route, index) => {
    const next = routes[index + 1];
    return (
      <StackedScreen
        key={route.key}
        {...screenProps}
        route={route}
        descriptor={descriptors[route.key]}
        gesture={gestures.get(route.key) as Animated.Value}
        nextGesture={next && gestures.get(next.key)}
        isNextModal={isModal(next)}
        // What replaces the first screen is the first from the start.
        isFirst={route.key === drawn.previousRoutes[0].key}
        depth={routes.length - index}
        isModal={isModal(route)}
        isOpening={openingRouteKeys.includes(route.key)}
        isClosing={closingRouteKeys.includes(route.key)}
        isFocused={route.key === focusedKey}
      />
    );
  });
});
