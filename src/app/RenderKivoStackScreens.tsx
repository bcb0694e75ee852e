import type { ReactElement } from 'react';
import type { StackNavigatorParts } from '@/navigation/stack/StackNavigator';
import { StackScreenDefinitions } from './tables/StackScreenDefinitions';

/** Every shareable screen as a route of the given stack. */
export function RenderKivoStackScreens({ Screen }: StackNavigatorParts): ReactElement[] {
  return Object.entries(StackScreenDefinitions).map(([name, component]) => (
    <Screen key={name} name={name} component={component} />
  ));
}
