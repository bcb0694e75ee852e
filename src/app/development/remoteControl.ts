import { CommonActions, type PartialRoute, type Route, StackActions } from '@react-navigation/core';
import { sumBy } from 'es-toolkit';
import { when } from 'mobx';
import * as React from 'react';
import { Animated } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { Account } from '@/core/accounts/storedAccounts';
import { ProductStore } from '@/core/stores/ProductStore';
import { Storage } from '@/core/stores/Storage';
import { ToastStore } from '@/core/stores/ToastStore';
import { ContentItemStore } from '@/models/base/ContentItemStore';
import { ModalCatalogue, type ModalName } from '@/navigation/modals/ModalCatalogue';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { Screens, Stacks, TabOfScreen } from '@/navigation/ScreenNames';
import type { ScreenName } from '@/navigation/ScreenParams';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { revive } from './revive';

type Start = PartialRoute<Route<string>>;

const holds = (stack: object, name: string) => Object.values(stack).includes(name);

/** Takes every screen away, and starts with a new one. */
const startWith = (route: Start) => Navigation.Dispatch(CommonActions.reset({ routes: [route] }));

const tabs = (tab: Start): Start => ({ name: Screens.Root.Tabs, state: { routes: [tab] } });

/** What was called of the functions among a screen's params or a modal's props. */
const calls: { name: string; args: unknown[] }[] = [];
const made = (params?: object) => revive(params, (name, args) => calls.push({ name, args })) as never;

/** Steers the app from a browser test or the browser's console, as `kivo`. No part of a production build. */
const remoteControl = {
  calls,

  /** Ends when the sign-in would outlast a reload. */
  async signIn(account: Account) {
    await when(() => AuthStore.Initialized);
    AuthStore.Login(account);
    // The list of those who are signed in is written last.
    let stored: unknown;
    do stored = await Storage.GetSecret('accounts');
    while (!JSON.stringify(stored)?.includes(account.authInfo.token));
  },

  /** Of all who are signed in, the active one first. */
  userIds: () => AuthStore.accounts.map(({ info }) => info.id),

  /** The active account. */
  logOut: () => AuthStore.LogOut(),

  switchAccount: (userId: string) => void AuthStore.SwitchAccount({ userId }),

  setTheme: (theme: string) => ThemeStore.SetTheme(theme),

  skipIntro: (flag: string) => ProductStore.SetIntroFlag(flag),

  /** Any screen, on the stack that it belongs to. */
  async openScreen(screen: ScreenName, given?: object) {
    const params = made(given);
    const push = (route: string) => Navigation.Dispatch(StackActions.push(route, { screen, params }));
    const tab = TabOfScreen[screen];
    if (tab) await startWith(tabs({ name: tab }));
    else if (holds(Screens.ExploreStack, screen)) {
      const routes = [{ name: Screens.ExploreStack.Explore }, { name: screen, params }];
      await startWith(tabs({ name: Stacks.Explore, state: { index: 1, routes } }));
    } else if (holds(Screens.AuthStack, screen)) await push(Screens.Root.Auth);
    else if (holds(Screens.MessagesStack, screen)) await push(Screens.Root.Messages);
    else if (holds(Screens.OptionsStack, screen)) await push(Screens.Root.Settings);
    else await Navigation._handleScreenPush({ screen, params });
  },

  /** Ends with the modal's answer. */
  openModal: (name: ModalName, props?: object) => ModalStore.Open(ModalCatalogue[name], made(props)),

  /** Without a page its index, which asks the backend nothing: a quiet ground to open other things on. */
  async openGallery(page?: string) {
    for (const { id } of ToastStore.toasts) ToastStore.Remove(id);
    await startWith({ name: 'Gallery', params: { page: page ?? null } });
  },

  /** The name of the screen in view, or "Modal". */
  inView: () => Navigation.navigation?.getCurrentRoute()?.name,

  /** Tells two screens of one name apart, and two modals. */
  keyInView: () => Navigation.navigation?.getCurrentRoute()?.key,

  /** Those that go by themselves. */
  toasts: () => ToastStore.toasts.filter(({ isTip }) => !isTip).map(({ message }) => message),

  /** How many shared models of plays, posts, box scores and the like are held. */
  heldModels: () => sumBy(ContentItemStore.All, ({ NumModels }) => NumModels),

  /** The components around the one that React is drawing. Only a build with React's warnings knows them. */
  ownerStack: () => React.captureOwnerStack?.(),

  /** Screens and modals arrive in one frame from now on. */
  skipMotion() {
    const spring: typeof Animated.spring = (value, { toValue, useNativeDriver }) =>
      Animated.timing(value, { toValue: toValue as number, duration: 1, useNativeDriver });
    Object.assign(Animated, { spring });
  },
};

declare global {
  var kivo: typeof remoteControl;
}

export async function offerRemoteControl() {
  await when(() => Navigation.navigation !== null);
  globalThis.kivo = remoteControl;
}
