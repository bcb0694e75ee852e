import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

/** On phones the view's own accessibility props hide a covered screen; there is no keyboard focus to move. */
export function useScreenFocus(
  _ref: RefObject<ViewInstance | null>,
  _state: { isFocused: boolean; isOpening: boolean },
) {}
