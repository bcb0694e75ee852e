import { StackActions } from '@react-navigation/core';
import { useEffect } from 'react';
import { BackHandler, Platform } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import { Screens, Stacks } from '@/navigation/ScreenNames';
import { StackNavigator } from '@/navigation/stack/StackNavigator';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { galleryRoute, startsInGallery } from './development/galleryRoute';
import { Modal } from './Modal';
import { AuthStack, MessagesStack, OptionsStack, SharedStack } from './stacks';
import { TabNavigatorRoot } from './TabNavigatorRoot';

const Stack = StackNavigator();

const firstRoute = startsInGallery ? galleryRoute?.name : Screens.Root.Tabs;

const options = { hideHeader: true, modes: { [Screens.Root.Modal]: 'modal' } } as const;

/** Android's back button: the core hands a pop to the innermost stack in view, and outward from there. */
function listenToBackButton() {
  if (Platform.OS !== 'android') return;
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    if (KeyboardStore.keyboardIsActive) KeyboardStore.Dismiss();
    else Navigation.Dispatch(StackActions.pop());
    return true;
  });
  return () => subscription.remove();
}

/** The six routes that everything else stands in. */
export function RootStack() {
  useEffect(listenToBackButton, []);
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
