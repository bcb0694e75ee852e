import type { NavigationRoute, ParamListBase } from '@react-navigation/core';
import type { ReactElement } from 'react';

export type StackRoute = NavigationRoute<ParamListBase, string>;

export interface StackDescriptor {
  options: Record<string, unknown>;
  render(): ReactElement;
}

type Descriptors = Readonly<Record<string, StackDescriptor>>;

/**
 * The routes that a stack draws. The router changes its list in one step, the screens do not: a route that left
 * stays drawn until it has slid out, a replaced one until its successor covers it.
 */
export interface DrawnRoutes {
  /** Bottom first. */
  readonly routes: readonly StackRoute[];
  /** Of every drawn route, also of those that the router has dropped. */
  readonly descriptors: Descriptors;
  /** The router's list as it was last seen. */
  readonly previousRoutes: readonly StackRoute[];
  readonly openingRouteKeys: readonly string[];
  readonly closingRouteKeys: readonly string[];
  /** Drawn under a new top until that has opened. */
  readonly replacingRouteKeys: readonly string[];
}

const nothingDrawn: DrawnRoutes = {
  routes: [],
  descriptors: {},
  previousRoutes: [],
  openingRouteKeys: [],
  closingRouteKeys: [],
  replacingRouteKeys: [],
};

const without = (keys: readonly string[], key: string) => keys.filter((each) => each !== key);
const withKey = (keys: readonly string[], key: string) => [...without(keys, key), key];
const holds = (routes: readonly StackRoute[], key: string) => routes.some((route) => route.key === key);

/** The routes with others laid just under the top one. */
function underTop(routes: readonly StackRoute[], inserted: readonly StackRoute[]) {
  return [...routes.slice(0, -1), ...inserted, ...routes.slice(-1)];
}

/** What is drawn after the router has changed its state. */
export function followRouter(
  drawn: DrawnRoutes = nothingDrawn,
  state: { readonly routes: readonly StackRoute[]; readonly index: number },
  descriptors: Descriptors,
): DrawnRoutes {
  const { previousRoutes } = drawn;
  const present = state.routes;
  if (present.length === 0) {
    throw new Error('There should always be at least one route in the navigation state.');
  }
  const keepDescriptors = (routes: readonly StackRoute[]) =>
    Object.fromEntries(routes.map(({ key }) => [key, descriptors[key] ?? drawn.descriptors[key]]));

  const sameKeys =
    present.length === previousRoutes.length &&
    present.every(({ key }, index) => key === previousRoutes[index].key);
  if (sameKeys) {
    const routes = drawn.routes.map((route) => present.find(({ key }) => key === route.key) ?? route);
    return { ...drawn, routes, descriptors: keepDescriptors(routes), previousRoutes: present };
  }

  let routes: readonly StackRoute[] = present.slice(0, state.index + 1);
  let { openingRouteKeys: opening, closingRouteKeys: closing, replacingRouteKeys: replacing } = drawn;
  const top = routes[routes.length - 1];
  const previousTop = previousRoutes[previousRoutes.length - 1];

  if (!previousTop || previousTop.key === top.key) {
    const leaving = drawn.routes.filter(
      ({ key }) => (replacing.includes(key) || closing.includes(key)) && !holds(routes, key),
    );
    routes = underTop(routes, leaving);
  } else if (holds(previousRoutes, top.key)) {
    if (!holds(routes, previousTop.key) && !closing.includes(previousTop.key)) {
      closing = withKey(closing, previousTop.key);
      opening = without(opening, previousTop.key);
      replacing = without(replacing, previousTop.key);
      routes = [...routes, previousTop];
    }
  } else if (!opening.includes(top.key)) {
    opening = withKey(opening, top.key);
    closing = without(closing, top.key);
    replacing = without(replacing, top.key);
    if (!holds(routes, previousTop.key)) {
      opening = without(opening, previousTop.key);
      closing = without(closing, previousTop.key);
      replacing = withKey(replacing, previousTop.key);
      routes = underTop(routes, [previousTop]);
    }
  }

  const isDrawn = (key: string) => holds(routes, key);
  return {
    routes,
    descriptors: keepDescriptors(routes),
    previousRoutes: present,
    openingRouteKeys: opening.filter(isDrawn),
    closingRouteKeys: closing.filter(isDrawn),
    replacingRouteKeys: replacing.filter(isDrawn),
  };
}

/** A screen is in place: what it replaced need no longer be drawn. */
export function afterOpening(drawn: DrawnRoutes, key: string): DrawnRoutes {
  return {
    ...drawn,
    routes: drawn.routes.filter((route) => !drawn.replacingRouteKeys.includes(route.key)),
    openingRouteKeys: without(drawn.openingRouteKeys, key),
    closingRouteKeys: without(drawn.closingRouteKeys, key),
    replacingRouteKeys: [],
  };
}

/** A screen that the router no longer holds has slid out. */
export function afterClosing(drawn: DrawnRoutes, key: string): DrawnRoutes {
  return {
    ...drawn,
    routes: drawn.routes.filter((route) => route.key !== key),
    openingRouteKeys: without(drawn.openingRouteKeys, key),
    closingRouteKeys: without(drawn.closingRouteKeys, key),
  };
}
