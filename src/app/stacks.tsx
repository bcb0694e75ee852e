/*
 * Builds the app's stack navigators from one factory, each with a name, its own screens, the
 * shareable ones or both, and options for the view. Screen names lead to components through
 * ScreenDefinitions, so a name listed in a stack needs an entry there.
 */
import { StyleSheet, View } from 'react-native';
import { Screens, Stacks } from '@/navigation/ScreenNames';
import type { ScreenName } from '@/navigation/ScreenParams';
import { StackNavigator } from '@/navigation/stack/StackNavigator';
import type { StackViewProps } from '@/navigation/stack/StackView';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { RenderKivoStackScreens } from './RenderKivoStackScreens';
import { ScreenDefinitions } from './tables/ScreenDefinitions';

interface StackDefinition extends StackViewProps {
  /** The stack's own screens; it opens on the first. */
  screens?: Record<string, ScreenName>;
  hasShareableScreens?: boolean;
}

/**
 * The navigator is made once, when this module loads, and the returned component closes over it.
 * Made inside the component it would be a new type at each render, and React would remount the
 * stack and lose its state.
 */
function stack({ screens = {}, hasShareableScreens, ...viewProps }: StackDefinition) {
  const Stack = StackNavigator();
  return () => (
    <Stack.Navigator {...viewProps}>
      {Object.values(screens).map((name) => (
        <Stack.Screen key={name} name={name} component={ScreenDefinitions[name]} />
      ))}
      {hasShareableScreens && RenderKivoStackScreens(Stack)}
    </Stack.Navigator>
  );
}

export const HomeStack = stack({ name: Stacks.Home, screens: Screens.HomeStack, hasShareableScreens: true });

export const ExploreStackNavigator = stack({
  name: Stacks.Explore,
  screens: Screens.ExploreStack,
  hasShareableScreens: true,
});

export const GroupStackNavigator = stack({ name: Stacks.Group, screens: Screens.GroupStack });

/**
 * Without hasShareableScreens this stack holds just its own screens.
 */
export const MessagesStack = stack({
  name: Stacks.Messages,
  screens: Screens.MessagesStack,
  isTopLevel: true,
  canGoBack: true,
});

const AuthNavigator = stack({
  name: Stacks.Auth,
  screens: Screens.AuthStack,
  canGoBack: true,
  animationType: 'push',
});

/** All of them are forms. */
export const AuthStack = () => (
  <>
    <View style={styles.stack}>
      <AuthNavigator />
    </View>
    <KeyboardSpacer />
  </>
);

export const OptionsStack = stack({
  name: Stacks.Options,
  screens: Screens.OptionsStack,
  canGoBack: true,
});

/** The screens that open over everything else, from anywhere. */
export const SharedStack = stack({
  name: Stacks.Shared,
  hasShareableScreens: true,
  isTopLevel: true,
  canGoBack: true,
});

/**
 * Lets the forms fill the height that the spacer below them leaves.
 */
const styles = StyleSheet.create({ stack: { flex: 1 } });
