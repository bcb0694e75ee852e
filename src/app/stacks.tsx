import type { ComponentType, ReactNode } from 'react';
import { Screens, Stacks } from '@/navigation/ScreenNames';
import { StackNavigator } from '@/navigation/stack/StackNavigator';
import { RenderKivoStackScreens } from './RenderKivoStackScreens';
import { lazily } from './tables/lazily';
import { standInScreen } from './tables/StandInScreen';

const HomeScreen = lazily(() => import('@/features/home/HomeScreen'), 'HomeScreen');

const Home = StackNavigator();
export const HomeStack = () => (
  <Home.Navigator name={Stacks.Home}>
    <Home.Screen name={Screens.HomeStack.Home} component={HomeScreen} />
    {RenderKivoStackScreens(Home)}
  </Home.Navigator>
);

const ExploreScreen = standInScreen('ExploreScreen');
const ExplorePlayersScreen = standInScreen('ExplorePlayersScreen');
const Explore = StackNavigator();
export const ExploreStackNavigator = () => (
  <Explore.Navigator name={Stacks.Explore} initialRouteName={Screens.ExploreStack.Explore}>
    <Explore.Screen name={Screens.ExploreStack.Explore} component={ExploreScreen} />
    <Explore.Screen name={Screens.ExploreStack.ExplorePlayers} component={ExplorePlayersScreen} />
    {RenderKivoStackScreens(Explore)}
  </Explore.Navigator>
);

/** A stack whose screens are still to be built. */
function standInStack(
  name: (typeof Stacks)[keyof typeof Stacks],
  screens: Record<string, string>,
  options: { isTopLevel?: boolean; canGoBack?: boolean; animationType?: 'push' },
): ComponentType {
  const Stack = StackNavigator();
  const routes: ReactNode = Object.values(screens).map((route) => (
    <Stack.Screen key={route} name={route} component={standInScreen(`${route}Screen`)} />
  ));
  return () => (
    <Stack.Navigator name={name} {...options}>
      {routes}
    </Stack.Navigator>
  );
}

export const GroupStackNavigator = standInStack(Stacks.Group, Screens.GroupStack, {});
export const MessagesStack = standInStack(Stacks.Messages, Screens.MessagesStack, {
  isTopLevel: true,
  canGoBack: true,
});
export const AuthStack = standInStack(Stacks.Auth, Screens.AuthStack, {
  canGoBack: true,
  animationType: 'push',
});
export const OptionsStack = standInStack(Stacks.Options, { Options: 'Settings' }, { canGoBack: true });

export const ItemShopScreen = standInScreen('ItemShopScreen');
export const CardMarketplaceScreen = standInScreen('CardMarketplaceScreen');

const Shared = StackNavigator();
/** The screens that open over everything else, from anywhere. */
export const SharedStack = () => (
  <Shared.Navigator name={Stacks.Shared} isTopLevel canGoBack>
    {RenderKivoStackScreens(Shared)}
  </Shared.Navigator>
);

export const MainMenu: ComponentType<{ onClose: () => void }> = lazily(
  () => import('@/features/menu/MainMenu'),
  'MainMenu',
);
