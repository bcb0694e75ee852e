import {
  BaseNavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/core';
import { type ReactNode, useRef } from 'react';
import { Navigation } from './Navigation';
import { useBackButton } from './useBackButton';

/** The core's own answer writes the params as JSON, which models that refer to each other do not bear. */
const ignoreUnhandledAction = () => {};

/** Holds the state of every navigator, and keeps the navigation service in step with it. */
export function NavigationContainer({ children }: { children: ReactNode }) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const followState = useBackButton();
  const handleReady = () => {
    const navigation = container.current;
    if (!navigation) return;
    Navigation.HandleStateChange(navigation.getRootState());
    Navigation.Initialize({ navigation });
  };
  return (
    <BaseNavigationContainer
      ref={container}
      onReady={handleReady}
      onStateChange={(state) => {
        Navigation.HandleStateChange(state);
        followState(state);
      }}
      onUnhandledAction={ignoreUnhandledAction}
    >
      {children}
    </BaseNavigationContainer>
  );
}
