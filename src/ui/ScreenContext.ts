import type { IComputedValue } from 'mobx';
import { createContext } from 'react';
import type { ViewStyle } from 'react-native';

export interface ScreenContextValue {
  /** Read with `get()`: a screen that comes into view redraws only what asks for it. */
  isFocused: Pick<IComputedValue<boolean>, 'get'>;
  /** The same, but a modal over the tabs does not count. */
  isInSight?: Pick<IComputedValue<boolean>, 'get'>;
  /** Read with `get()`: its place in its stack, 1 for the topmost screen. */
  depth?: Pick<IComputedValue<number | undefined>, 'get'>;
  /** Only the default says so: a screen tells of its focus instead. */
  active?: boolean;
  /** Stands above the tabs. */
  isTopLevel: boolean;
  containerWidthStyle: ViewStyle;
  tabName?: string;
  routeKey?: string;
}

/** What a screen tells its content about itself. */
export const ScreenContext = createContext<ScreenContextValue>({
  active: true,
  isFocused: { get: () => false },
  isTopLevel: false,
  containerWidthStyle: {},
});
