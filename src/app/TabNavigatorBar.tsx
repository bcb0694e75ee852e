/*
 * Draws the bar of tabs from the navigator's index and from observed stores, so badges and sign-in
 * state update it by themselves. A press goes to a tab, or, on the tab in view, calls its entry in
 * the repress table. Guests get a Profile button that opens the account modal in place of the last
 * three tabs.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { send } from '@/core/screens/send';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens, type StackName, Stacks } from '@/navigation/ScreenNames';
import { Tab } from '@/navigation/tabs/Tab';
import { readFirst } from '@/platform/input/readingOrder';
import { KeyboardStore } from '@/ui/inputs/KeyboardStore';
import { ThemeStore } from '@/ui/theme/ThemeStore';

/** A second press on a tab: its screen scrolls up, or does what it does when it is there already. */
const repress: Partial<Record<StackName, () => void>> = {
  // Tabs without an entry, such as ItemShop, do nothing on a second press.
  [Stacks.Home]: () => HomeStore.ToggleHome(),
  [Stacks.Explore]: () => HomeStore.ToggleExplore(),
  [Stacks.Group]: () => HomeStore.ToggleGroups(),
};

async function openGroupsMenu() {
  // Waits until the menu has closed; unless it answers with "allread", nothing is sent.
  const { value } = await ModalStore.Modals.Menu({
    options: [{ id: 'allread', value: 'allread', label: 'Mark all read', icon: 'eye' }],
  });
  // The local badges are cleared only after the request has succeeded, so a failure leaves them as
  // they were.
  if (value === 'allread' && (await send(Api.Group.MarkAllGroupsSeen()))) ActivityStore.MarkAllGroupsSeen();
}

export const TabNavigatorBar = observer(function TabNavigatorBar({ state }: { state: { index: number } }) {
  // The bar gives up its room while the Android keyboard is open.
  if (PlatformInfo.IsAndroid && KeyboardStore.keyboardIsActive) return null;
  // In the web app the menu, which opens from Explore, leads to all that these three have in their headers.
  const hasHeaders = !AppConfig.IsWeb;
  const isHomeBadged = ActivityStore.ActivityMessageBadgeNumber !== 0 || ActivityStore.ShowActivityBadge;
  // One truthy entry is enough for the badge; while the info has not been loaded, the empty object
  // gives false.
  const areGroupsBadged = Object.values(ActivityStore.GroupUnseenInfo ?? {}).some(Boolean);

  /** The tab's place in the navigator decides whether it is highlighted. */
  const tab = (route: StackName, index: number) => ({
    isFocused: state.index === index,
    // The index passed in must match the order of the screens in TabNavigatorRoot, Home being 0
    // and Group 4. With state.index at 1, a press on Explore calls ToggleExplore, and a press on
    // Home navigates.
    onPress: () =>
      state.index === index ? repress[route]?.() : Navigation.Navigate(Screens.Root.Tabs, { screen: route }),
  });

  return (
    <View role="tablist" style={[styles.bar, ThemeStore.ScreenHeaderStyle]}>
      <Tab label="Home" icon="home" badge={hasHeaders && isHomeBadged} {...tab(Stacks.Home, 0)} />
      <Tab label="Explore" icon="search" badge={ActivityStore.IsMenuBadged} {...tab(Stacks.Explore, 1)} />
      {AuthStore.LoggedIn ? (
        <>
          <Tab
            label="Cards"
            icon="cards"
            badge={hasHeaders && ActivityStore.CardPullCount !== 0}
            {...tab(Stacks.ItemShop, 2)}
          />
          <Tab
            label="Auctions"
            icon="bank"
            badge={hasHeaders && ActivityStore.CardOffersUnseenCount !== 0}
            {...tab(Stacks.Marketplace, 3)}
          />
          <Tab
            label="Groups"
            icon="comment"
            badge={areGroupsBadged}
            onLongPress={openGroupsMenu}
            {...tab(Stacks.Group, 4)}
          />
        </>
      ) : (
        <Tab label="Profile" icon="user" onPress={() => ModalStore.Modals.CreateAccount()} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexShrink: 0, elevation: 2, ...readFirst },
});
