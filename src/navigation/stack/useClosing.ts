import { action, observable, runInAction } from 'mobx';
import { useEffect } from 'react';

/** The routes that are sliding out, of whatever stack. */
export const closingRoutes = observable.set<string>();

export function useClosing(key: string, isClosing: boolean) {
  useEffect(() => {
    if (!isClosing) return;
    runInAction(() => closingRoutes.add(key));
    return action(() => void closingRoutes.delete(key));
  }, [key, isClosing]);
}
