import { HomeScreen } from '@/features/home';
import type { ScreenName } from '@/navigation/ScreenParams';
import { lazily } from './lazily';
import { type ScreenTable, StackScreenDefinitions } from './StackScreenDefinitions';

/** The component of every screen: those that belong to one stack or tab, and the shareable ones. */
const definitions: ScreenTable<ScreenName> = {
  Home: HomeScreen,
  Explore: lazily(() => import('@/features/explore'), 'ExploreScreen'),
  'Top players': lazily(() => import('@/features/exploreLists'), 'ExplorePlayersScreen'),
  ItemShop: lazily(() => import('@/features/packs'), 'ItemShopScreen'),
  Marketplace: lazily(() => import('@/features/marketplace'), 'CardMarketplaceScreen'),
  Groups: lazily(() => import('@/features/groups'), 'GroupsScreen'),
  Messages: lazily(() => import('@/features/messages'), 'MessagesScreen'),
  Settings: lazily(() => import('@/features/settings'), 'OptionsScreen'),
  Device: lazily(() => import('@/features/settings'), 'DeviceScreen'),
  Admin: lazily(() => import('@/features/settings'), 'AdminSettingsScreen'),
  About: lazily(() => import('@/features/settings'), 'AboutScreen'),
  CreateAccount: lazily(() => import('@/features/signin'), 'AuthSignupScreen'),
  AuthCodeConfirmation: lazily(() => import('@/features/signin'), 'AuthConfirmationScreen'),
  PasswordSignupComplete: lazily(() => import('@/features/signin'), 'AuthPasswordSignupCompleteScreen'),
  Login: lazily(() => import('@/features/signin'), 'AuthLoginScreen'),
  ForgotPassword: lazily(() => import('@/features/signin'), 'AuthForgotPasswordScreen'),
  ...StackScreenDefinitions,
};
export const ScreenDefinitions = Object.freeze(definitions);
