/*
 * Sets up the outermost stack, in which the tabs are the initial route and the modal and the other
 * stacks stand beside them as routes of their own.
 */
import { Modal } from './Modal';
import { AuthStack, MessagesStack, OptionsStack, SharedStack } from './registry/stacks';
import { Screens, Stacks } from './ScreenNames';
import { StackNavigator } from './StackNavigator';
import { TabNavigatorRoot } from './TabNavigatorRoot';

const Stack = StackNavigator();

/**
 * Kept outside the component, so each render passes the same object. The computed key makes the
 * modal's route the only one with a mode.
 */
const options = { hideHeader: true, modes: { [Screens.Root.Modal]: 'modal' } } as const;

/** The six routes that everything else stands in. */
export const RootStack = () => (
  <Stack.Navigator name={Stacks.Root} initialRouteName={Screens.Root.Tabs} isTopLevel options={options}>
    <Stack.Screen name={Screens.Root.Tabs} component={TabNavigatorRoot} />
    <Stack.Screen name={Screens.Root.Settings} component={OptionsStack} />
    <Stack.Screen name={Screens.Root.Auth} component={AuthStack} />
    <Stack.Screen name={Screens.Root.Modal} component={Modal} />
    <Stack.Screen name={Screens.Root.Shared} component={SharedStack} />
    <Stack.Screen name={Screens.Root.Messages} component={MessagesStack} />
  </Stack.Navigator>
);
