import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/core';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { AnyComponent } from '@/navigation/AnyComponent';
import { type StackNavigation, StackView, type StackViewProps } from './StackView';

interface NavigatorProps extends StackViewProps {
  initialRouteName?: string;
  children: ReactNode;
}

function Navigator({ initialRouteName, children, ...viewProps }: NavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, {
    initialRouteName,
    children,
  });
  return render(
    <StackView
      {...viewProps}
      state={state}
      descriptors={descriptors}
      navigation={navigation as typeof navigation & StackNavigation}
    />,
  );
}

interface ScreenProps {
  name: string;
  component: AnyComponent;
  initialParams?: object;
}

export type ScreenDeclaration = (props: ScreenProps) => ReactElement | null;

export interface StackNavigatorParts {
  Navigator: ComponentType<NavigatorProps>;
  Screen: ScreenDeclaration;
}

/** Makes a stack: `const Stack = StackNavigator()`, drawn as `<Stack.Navigator name=…><Stack.Screen …/>`. */
export const StackNavigator: () => StackNavigatorParts = createNavigatorFactory(Navigator);
