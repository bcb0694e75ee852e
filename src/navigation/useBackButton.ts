import { type NavigationState, type PartialState, StackActions } from '@react-navigation/core';
import { sumBy } from 'es-toolkit';
import { useEffect, useRef } from 'react';
import { listenToBack } from '@/platform/input/backButton';
import type { BackListener } from '@/platform/input/backListener';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { Navigation } from './Navigation';

type AnyState = NavigationState | PartialState<NavigationState>;

/** How many pops it takes to the first screen of the tab in view. */
function countPops(state: AnyState | undefined): number {
  if (!state) return 0;
  if (state.type === 'tab') return countPops(state.routes[state.index ?? 0].state);
  return sumBy<{ state?: AnyState }>(state.routes, (route) => 1 + countPops(route.state)) - 1;
}

/**
 * The core hands a pop to the innermost stack in view, and outward from there. It also closes a modal that no swipe
 * closes: a back button that does nothing would be a trap.
 */
function goBack() {
  if (KeyboardStore.keyboardIsActive) KeyboardStore.Dismiss();
  else Navigation.Dispatch(StackActions.pop());
  return true;
}

/** Lets Android's back button and the browser's Back close screens. What it returns is told of every new state. */
export function useBackButton() {
  const listener = useRef<BackListener>(null);
  useEffect(() => {
    listener.current = listenToBack(goBack, 0);
    return listener.current.remove;
  }, []);
  return (state: AnyState | undefined) => listener.current?.setSteps(countPops(state));
}
