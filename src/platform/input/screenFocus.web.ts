import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { elementOf } from '@/platform/views/elementOf';

/**
 * Takes a covered screen out of the tab order, and gives the keyboard focus back to where it was when the screen
 * comes into view again. A screen that opens gets the focus itself.
 */
export function useScreenFocus(
  ref: RefObject<ViewInstance | null>,
  { isFocused, isOpening }: { isFocused: boolean; isOpening: boolean },
) {
  const remembered = useRef<HTMLElement | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as the screen comes into view or leaves it.
  useLayoutEffect(() => {
    const element = elementOf(ref.current);
    if (!element) return;
    const active = document.activeElement as HTMLElement | null;
    const hasFocus = element.contains(active);
    element.inert = !isFocused;
    if (!isFocused) {
      remembered.current = hasFocus ? active : null;
    } else if (hasFocus) {
      // One of its fields has asked for it.
    } else if (remembered.current?.isConnected) {
      remembered.current.focus({ preventScroll: true });
    } else if (isOpening) {
      element.tabIndex = -1;
      element.style.outline = 'none';
      element.focus({ preventScroll: true });
    }
  }, [isFocused]);
}
