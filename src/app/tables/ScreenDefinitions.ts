/*
 * Gives every screen name its component, and `ScreenTable<ScreenName>` checks the table against
 * those names. The home screen is imported directly and is there from the start, while the others
 * listed here load when first drawn. `StackScreenDefinitions` is spread last, so its component
 * wins should a name occur in both.
 */
import { HomeScreen } from '@/features/home';
import type { ScreenName } from '@/navigation/ScreenParams';
import { features } from './features';
import { lazily } from './lazily';
import { type ScreenTable, StackScreenDefinitions } from './StackScreenDefinitions';

/** The component of every screen: those that belong to one stack or tab, and the shareable ones. */
const definitions: ScreenTable<ScreenName> = {
  Home: HomeScreen,
  Explore: lazily(features.explore, 'ExploreScreen'),
  'Top players': lazily(features.exploreLists, 'ExplorePlayersScreen'),
  ItemShop: lazily(features.packs, 'ItemShopScreen'),
  Marketplace: lazily(features.marketplace, 'CardMarketplaceScreen'),
  Groups: lazily(features.groups, 'GroupsScreen'),
  Messages: lazily(features.messages, 'MessagesScreen'),
  Settings: lazily(features.settings, 'OptionsScreen'),
  Device: lazily(features.settings, 'DeviceScreen'),
  Admin: lazily(features.settings, 'AdminSettingsScreen'),
  About: lazily(features.settings, 'AboutScreen'),
  CreateAccount: lazily(features.signin, 'AuthSignupScreen'),
  AuthCodeConfirmation: lazily(features.signin, 'AuthConfirmationScreen'),
  PasswordSignupComplete: lazily(features.signin, 'AuthPasswordSignupCompleteScreen'),
  Login: lazily(features.signin, 'AuthLoginScreen'),
  ForgotPassword: lazily(features.signin, 'AuthForgotPasswordScreen'),
  ...StackScreenDefinitions,
};
/**
 * Frozen, so that no entry can be swapped at run time; the freeze is shallow and leaves the
 * components themselves alone.
 */
export const ScreenDefinitions = Object.freeze(definitions);
