import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones the view's own accessibility props hide a covered screen; there is no keyboard focus to move. */
export function useScreenFocus(
  _ref: RefObject<View | null>,
  _state: { isFocused: boolean; isOpening: boolean },
) {}
