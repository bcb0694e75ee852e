import type { SuccessAnswer } from '../../src/api/records/common';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';

/** Usage reports. They are read in the list of requests, and change nothing. */
function routes(route: Route): void {
  for (const path of ['/tracking/web', '/videourlsource'] as const) {
    route(`POST ${path}`, (): SuccessAnswer => ({ success: true }));
  }
}

export const trackingDomain: Domain = { routes: [routes] };
