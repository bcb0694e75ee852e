import { action, observable, runInAction } from 'mobx';
import { useEffect } from 'react';

/** The routes that are sliding out, of whatever stack. */
export const closingRoutes = observable.set<string>();

export function useClosing(key: string, isClosing: boolean) {
  useEffect(() => {
    if (!isClosing) return;
    runInAction(() => closingRoutes.add(key));
    // The lists on the route stop following the account with this same commit, some of them after this.
    return () => queueMicrotask(action(() => void closingRoutes.delete(key)));
  }, [key, isClosing]);
}
