import { createNavigatorFactory, TabRouter, useNavigationBuilder } from '@react-navigation/core';
import type { ComponentType, ReactNode } from 'react';
import type { ScreenDeclaration } from '@/navigation/stack/StackNavigator';
import { BottomTabView, type TabViewProps } from './BottomTabView';

interface NavigatorProps extends TabViewProps {
  initialRouteName?: string;
  children: ReactNode;
}

function Navigator({ initialRouteName, children, ...viewProps }: NavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(TabRouter, { initialRouteName, children });
  return render(<BottomTabView {...viewProps} state={state} descriptors={descriptors} />);
}

export const BottomTabNavigator: () => {
  Navigator: ComponentType<NavigatorProps>;
  Screen: ScreenDeclaration;
  /** Another key gives the screens in it new routes. */
  Group: ComponentType<{ navigationKey: string; children: ReactNode }>;
} = createNavigatorFactory(Navigator);
