import { action, observable } from 'mobx';

const routeKeys = observable.set<string>();

/** The screens that only say that there is no such thing: their headers have nothing to share, or to do with it. */
export const GoneScreens = {
  Has: (routeKey: string) => routeKeys.has(routeKey),
  Add: action('GoneScreens.Add', (routeKey: string) => {
    routeKeys.add(routeKey);
  }),
  Remove: action('GoneScreens.Remove', (routeKey: string) => {
    routeKeys.delete(routeKey);
  }),
};
