import { computed, observable, runInAction } from 'mobx';
import { useEffect, useMemo, useState } from 'react';
import type { ScreenContextValue } from '@/ui/ScreenContext';

interface Surroundings extends Omit<ScreenContextValue, 'isFocused' | 'isInSight' | 'depth'> {
  /** The focus of the screen around this one; absent where nothing around counts. */
  enclosing?: ScreenContextValue['isFocused'];
  /** The same, where a modal does not count. */
  enclosingSight?: ScreenContextValue['isInSight'];
  /** Takes the focus. Whether it also takes the sight, the screen around says. */
  isOverlaid?: boolean;
  depth?: number;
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
    depth,
    isTopLevel,
    tabName,
    routeKey,
    containerWidthStyle,
  } = surroundings;
  const [state] = useState(() => observable({ isInView, isOverlaid, depth }));
  useEffect(() => {
    runInAction(() => Object.assign(state, { isInView, isOverlaid, depth }));
  }, [state, isInView, isOverlaid, depth]);
  return useMemo(
    () => ({
      isFocused: computed(() => state.isInView && !state.isOverlaid && (!enclosing || enclosing.get())),
      isInSight: computed(() => state.isInView && (!enclosingSight || enclosingSight.get())),
      depth: computed(() => state.depth),
      isTopLevel,
      tabName,
      routeKey,
      containerWidthStyle,
    }),
    [state, enclosing, enclosingSight, isTopLevel, tabName, routeKey, containerWidthStyle],
  );
}
