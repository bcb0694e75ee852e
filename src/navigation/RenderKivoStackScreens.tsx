import type { ReactElement } from 'react';
import { StackScreenDefinitions } from './registry/StackScreenDefinitions';
import type { StackNavigatorParts } from './StackNavigator';

/** Every shareable screen as a route of the given stack. */
export function RenderKivoStackScreens({ Screen }: StackNavigatorParts): ReactElement[] {
  return Object.entries(StackScreenDefinitions).map(([name, component]) => (
    <Screen key={name} name={name} component={component} />
  ));
}
