/*
 * Sets up the root navigator: the tabs, and the stacks and modals that open over them. The gallery
 * is a further route only when galleryRoute is there, and startsInGallery makes it the first one.
 * Modal is the one route with a mode of its own.
 */
import { Screens, Stacks } from '@/navigation/ScreenNames';
import { StackNavigator } from '@/navigation/stack/StackNavigator';
import { galleryRoute, startsInGallery } from './development/galleryRoute';
import { Modal } from './Modal';
import { AuthStack, MessagesStack, OptionsStack, SharedStack } from './stacks';
import { TabNavigatorRoot } from './TabNavigatorRoot';

const Stack = StackNavigator();

const firstRoute = startsInGallery ? galleryRoute?.name : Screens.Root.Tabs;

/**
 * Kept outside the component, so the navigator gets the same object on every render.
 */
const options = { hideHeader: true, modes: { [Screens.Root.Modal]: 'modal' } } as const;

/** The six routes that everything else stands in. */
export function RootStack() {
  return (
    <Stack.Navigator name={Stacks.Root} initialRouteName={firstRoute} isTopLevel options={options}>
      <Stack.Screen name={Screens.Root.Tabs} component={TabNavigatorRoot} />
      <Stack.Screen name={Screens.Root.Settings} component={OptionsStack} />
      <Stack.Screen name={Screens.Root.Auth} component={AuthStack} />
      <Stack.Screen name={Screens.Root.Modal} component={Modal} />
      <Stack.Screen name={Screens.Root.Shared} component={SharedStack} />
      <Stack.Screen name={Screens.Root.Messages} component={MessagesStack} />
      {galleryRoute && <Stack.Screen {...galleryRoute} />}
    </Stack.Navigator>
  );
}
