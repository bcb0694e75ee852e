/*
 * Joins React Navigation's stack router to this app's own StackView. `useNavigationBuilder` turns
 * the declared screens into state, descriptors and a navigation object, which go to the view
 * together with the props that the builder does not use. The factory at the end pairs this
 * navigator with a `Screen` component for declaring routes.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/core';
import type { ComponentType, ReactElement } from 'react';
import type { AnyComponent } from '@/navigation/AnyComponent';
import { type StackNavigation, StackView, type StackViewProps } from './StackView';

export type ScreenOptions = Record<string, unknown>;
type NavigatorProps = Pick<
  DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    StackNavigationState<ParamListBase>,
    ScreenOptions,
    Record<string, { data?: unknown }>,
    unknown
  >,
  'children' | 'screenOptions'
> & { initialRouteName?: string } & StackViewProps;

function Navigator({ initialRouteName, children, screenOptions, ...viewProps }: NavigatorProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, {
    initialRouteName,
    children,
    screenOptions,
  });
  // The view has to go through `render`, which wraps it in the contexts that the builder sets up
  // for the screens and hooks inside.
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
  component?: AnyComponent;
  /**
   * An alternative to `component` that is called when the screen is rendered, so its module can
   * load late.
   */
  getComponent?: () => AnyComponent;
  options?: ScreenOptions;
  initialParams?: object;
}

export type ScreenDeclaration = (props: ScreenProps) => ReactElement | null;

export interface StackNavigatorParts {
  Navigator: ComponentType<NavigatorProps>;
  Screen: ScreenDeclaration;
}

/** Makes a stack: `const Stack = StackNavigator()`, drawn as `<Stack.Navigator name=…><Stack.Screen …/>`. */
export const StackNavigator: () => StackNavigatorParts = createNavigatorFactory(Navigator);
