import {
  createNavigatorFactory,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/core';
import type { ComponentType, ReactNode } from 'react';
import type { ScreenDeclaration, ScreenOptions } from '@/navigation/stack/StackNavigator';
import { BottomTabView, type TabViewProps } from './BottomTabView';

interface NavigatorProps extends TabViewProps, Pick<TabRouterOptions, 'initialRouteName' | 'backBehavior'> {
  screenOptions?: ScreenOptions;
  children: ReactNode;
}

function Navigator(props: NavigatorProps) {
  const { initialRouteName, backBehavior, screenOptions, children, ...viewProps } = props;
  const { state, descriptors, render } = useNavigationBuilder(TabRouter, {
    initialRouteName,
    backBehavior,
    screenOptions,
    children,
  });
  return render(<BottomTabView {...viewProps} state={state} descriptors={descriptors} />);
}

export const BottomTabNavigator: () => {
  Navigator: ComponentType<NavigatorProps>;
  Screen: ScreenDeclaration;
  /** Another key gives the screens in it new routes. */
  Group: ComponentType<{ navigationKey: string; children: ReactNode }>;
} = createNavigatorFactory(Navigator);
