import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Takes a covered screen out of the tab order, and gives the keyboard focus back to where it was when the screen
 * comes into view again. A screen that opens gets the focus itself.
 */
export function useScreenFocus(
  ref: RefObject<View | null>,
  state: { isFocused: boolean; isOpening: boolean },
) {
  const { isFocused, isOpening } = state;
  const remembered = useRef<HTMLElement | null>(null);
  const opens = useRef(isOpening);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!element) return;
    if (!isFocused) {
      const active = document.activeElement;
      if (element.contains(active)) remembered.current = active as HTMLElement;
      element.inert = true;
      return;
    }
    element.inert = false;
    if (remembered.current?.isConnected) {
      remembered.current.focus({ preventScroll: true });
    } else if (opens.current) {
      element.tabIndex = -1;
      element.style.outline = 'none';
      element.focus({ preventScroll: true });
    }
    remembered.current = null;
    opens.current = false;
  }, [isFocused, ref]);
}
