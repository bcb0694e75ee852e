import { computed, observable, runInAction } from 'mobx';
import { useEffect, useMemo, useState } from 'react';
import type { ScreenContextValue } from '@/ui/ScreenContext';

interface Surroundings extends Omit<ScreenContextValue, 'isFocused'> {
  /** The focus of the screen around this one; absent where nothing around counts. */
  enclosing?: ScreenContextValue['isFocused'];
}

/**
 * The context of a screen's content. It stays the same object when the screen comes into view or leaves it: only
 * what reads `isFocused` is drawn again.
 */
export function useScreenContext(isInView: boolean, surroundings: Surroundings): ScreenContextValue {
  const { enclosing, isTopLevel, tabName, containerWidthStyle } = surroundings;
  const [inView] = useState(() => observable.box(isInView));
  useEffect(() => runInAction(() => inView.set(isInView)), [inView, isInView]);
  return useMemo(
    () => ({
      isFocused: computed(() => inView.get() && (!enclosing || enclosing.get())),
      isTopLevel,
      tabName,
      containerWidthStyle,
    }),
    [inView, enclosing, isTopLevel, tabName, containerWidthStyle],
  );
}
