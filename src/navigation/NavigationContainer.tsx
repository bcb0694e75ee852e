import {
  BaseNavigationContainer,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/core';
import { type ReactNode, useRef } from 'react';
import { ToastStore } from '@/core/stores/ToastStore';
import { noteSceneChange } from '@/ui/buttons/doubleTap';
import { Navigation } from './Navigation';
import { useBackButton } from './useBackButton';

/** The core's own answer writes the params as JSON, which models that refer to each other do not bear. */
const ignoreUnhandledAction = () => {};

/** Holds the state of every navigator, and keeps the navigation service in step with it. */
export function NavigationContainer({ children }: { children: ReactNode }) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);
  const followState = useBackButton();
  const routeInView = useRef<string>(undefined);
  const handleReady = () => {
    const navigation = container.current;
    if (!navigation) return;
    routeInView.current = navigation.getCurrentRoute()?.key;
    Navigation.HandleStateChange(navigation.getRootState());
    Navigation.Initialize({ navigation });
  };
  const handleStateChange = (state: NavigationState | undefined) => {
    const key = container.current?.getCurrentRoute()?.key;
    if (key !== routeInView.current) {
      noteSceneChange();
      ToastStore.RemoveTip();
    }
    routeInView.current = key;
    Navigation.HandleStateChange(state);
    followState(state);
  };
  return (
    <BaseNavigationContainer
      ref={container}
      onReady={handleReady}
      onStateChange={handleStateChange}
      onUnhandledAction={ignoreUnhandledAction}
    >
      {children}
    </BaseNavigationContainer>
  );
}
