import { computed, observable, runInAction } from 'mobx';
import { useEffect, useMemo, useState } from 'react';
import type { ScreenContextValue } from '@/ui/ScreenContext';

interface Surroundings extends Omit<ScreenContextValue, 'isFocused' | 'isInSight'> {
  /** The focus of the screen around this one; absent where nothing around counts. */
  enclosing?: ScreenContextValue['isFocused'];
  /** The same, where a modal does not count. */
  enclosingSight?: ScreenContextValue['isInSight'];
  /** Takes the focus. Whether it also takes the sight, the screen around says. */
  isOverlaid?: boolean;
}

/**
 * The context of a screen's content. It stays the same object when the screen comes into view or leaves it: only
 * what reads `isFocused` is drawn again.
 */
export function useScreenContext(isInView: boolean, surroundings: Surroundings): ScreenContextValue {
  const {
    enclosing,
    enclosingSight,
    isOverlaid = false,
    isTopLevel,
    tabName,
    routeKey,
    containerWidthStyle,
  } = surroundings;
  const [state] = useState(() => observable({ isInView, isOverlaid }));
  useEffect(() => {
    runInAction(() => Object.assign(state, { isInView, isOverlaid }));
  }, [state, isInView, isOverlaid]);
  return useMemo(
    () => ({
      isFocused: computed(() => state.isInView && !state.isOverlaid && (!enclosing || enclosing.get())),
      isInSight: computed(() => state.isInView && (!enclosingSight || enclosingSight.get())),
      isTopLevel,
      tabName,
      routeKey,
      containerWidthStyle,
    }),
    [state, enclosing, enclosingSight, isTopLevel, tabName, routeKey, containerWidthStyle],
  );
}
