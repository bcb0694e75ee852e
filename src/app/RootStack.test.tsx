/*
 * Renders the whole root navigator under fake timers, drives it through Navigation, ModalStore,
 * AuthStore and the notification service, and compares the root routes that are left, the screens
 * that were drawn and the answers that modals gave. Screens, the modal table and secret storage
 * are mocked, so what is tested is how the stacks, tabs and modals work together. Nearly every
 * step goes through run, which lets animations end before the next one. The list of drawn screens
 * is shared by the tests and filled by every mount, so a test that reads it empties it first.
 */
import { CommonActions, type NavigationState, StackActions } from '@react-navigation/core';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { UserRecord } from '@/api/records/users';
import { AuthStore } from '@/core/accounts/AuthStore';
import { NotificationHandlingService } from '@/navigation/links/NotificationHandlingService';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { NavigationContainer } from '@/navigation/NavigationContainer';
import type { NotificationData } from '@/platform/services/notificationTaps';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { RootStack } from './RootStack';

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories name an outer variable
 * only if it begins with "mock". The list is touched only when a component draws, by which time it
 * has been assigned.
 */
const mockDrawn: string[] = [];

// Under test the library's animations end as they begin; these take their time, so that things can happen meanwhile.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'),
);
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('@/features/home/HomeScreen', () => {
  // The lifted factory cannot use this module's imports, so it fetches React itself.
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  return {
    HomeScreen() {
      // Noted in an effect without dependencies, so Home counts once for each mount, however often
      // it draws. The void keeps the number that push returns from being taken for a cleanup
      // function.
      useEffect(() => void mockDrawn.push('Home'), []);
      return <button type="button" aria-label="in Home" />;
    },
  };
});
jest.mock('@/features/explore', () => ({ ExploreScreen: () => null }));
jest.mock('./tables/StackScreenDefinitions', () => {
  const { ShareableScreens } = jest.requireActual('@/navigation/ScreenNames');
  // Unlike Home, these note their name on each draw, so a covered screen that is drawn again shows
  // up as a second entry.
  const define = (name: string) => () => {
    mockDrawn.push(name);
    return <button type="button" aria-label={`in ${name}`} />;
  };
  return {
    StackScreenDefinitions: Object.fromEntries(
      Object.keys(ShareableScreens).map((name) => [name, define(name)]),
    ),
  };
});
jest.mock('./tables/ModalRegistry', () => ({
  ModalRegistry: {
    Confirmation: ({ onConfirm }: ModalProps<{ value: number }>) => (
      <button type="button" aria-label="Done" onClick={() => onConfirm({ value: 3 })} />
    ),
  },
}));

/** Does something, and lets it come to its end. */
const run = (operation: () => unknown, ms = 1000) =>
  act(async () => {
    // The result is not awaited: the promise of an open modal settles only when the modal closes,
    // and waiting for it here would hang the test.
    operation();
    await jest.advanceTimersByTimeAsync(ms);
  });

const rootState = () => Navigation.navigation?.getRootState() as NavigationState;

/** The open root routes; a stack over the tabs as the list of its screens. */
const routes = () =>
  rootState().routes.map(({ name, state }) =>
    name === 'Shared' ? state?.routes.map((route) => route.name) : name,
  );

// The fake clock has to be in place before the first render, or timers started there would run on
// the real one and run could not bring them to an end.
beforeEach(async () => {
  jest.useFakeTimers();
  await run(() =>
    render(
      <NavigationContainer>
        <RootStack />
      </NavigationContainer>,
    ),
  );
});

test('screens open on the stack in view, without drawing those below again', async () => {
  // Drops the entry that mounting Home has just made.
  mockDrawn.length = 0;
  await run(() => {
    Navigation.Game.Push({ gameId: 5 });
    Navigation.Player.Push({ playerId: 23 });
  });
  expect(routes()).toEqual(['Tabs', ['Game', 'Player']]);

  await run(() => {
    // With a modal on top, Team cannot join the stack that holds Game and Player; it starts a new
    // one above the modal, and Tag then joins Team.
    ModalStore.Modals.Confirmation();
    Navigation.Team.Push({ teamId: 7 });
    Navigation.Tag.Push({ tagId: 1 });
  });
  expect(routes()).toEqual(['Tabs', ['Game', 'Player'], 'Modal', ['Team', 'Tag']]);

  // Only the topmost stack is cut back to its first screen; Game and Player further down stay.
  await run(() => Navigation.PopToTop());
  expect(routes()).toEqual(['Tabs', ['Game', 'Player'], 'Modal', ['Team']]);

  // A swipe that was under way when the newer stack opened.
  const { key, routes: open } = rootState();
  // The pop names the older stack, at index 1, as its source, so that one goes although it is not
  // on top. The Play pushed next must still land beside Team.
  await run(() => Navigation.Dispatch({ ...StackActions.pop(), source: open[1].key, target: key }));
  await run(() => Navigation.Play.Push({ playId: 1 }));
  expect(routes()).toEqual(['Tabs', 'Modal', ['Team', 'Play']]);
  // Five pushes, five entries: neither being covered nor the removal of the older stack made a
  // screen draw again.
  expect(mockDrawn).toEqual(['Game', 'Player', 'Team', 'Tag', 'Play']);
});

test('a tapped notification closes all that covers the tabs and opens its screen, once for each id', async () => {
  const switchAccount = jest.spyOn(AuthStore, 'SwitchAccount').mockImplementation();
  const tap = (data: NotificationData) => run(() => NotificationHandlingService.HandleNotification({ data }));
  await run(() => Navigation.PushAuth('Login'));
  await run(() => Navigation.Team.Push({ teamId: 7 }));
  await run(() => Navigation.Play.Push({ playId: 1 }));

  // Without a path there is nowhere to go, and the id is not used up: the next tap with the same
  // id still works.
  await tap({ kivoId: 'a' });
  expect(routes()).toEqual(['Tabs', 'Auth', ['Team', 'Play']]);
  await tap({ kivoId: 'a', path: '/u/mara', userId: '1002' });
  expect(routes()).toEqual(['Tabs', ['User']]);
  // The id has now been acted on, so this tap is ignored despite its other path, and SwitchAccount
  // keeps its single call.
  await tap({ kivoId: 'a', path: '/u/theo', userId: '1002' });
  expect(switchAccount.mock.calls).toEqual([[{ userId: '1002' }]]);

  // These taps carry no id, so the second is not taken for a repeat of the first.
  for (const userName of ['ines', 'admin']) {
    await tap({ path: `/u/${userName}` });
    expect(Navigation.activeRouteParams).toMatchObject({ userName });
  }
});

test('the way home closes everything, and keeps the tabs', async () => {
  // The key tells the same tabs route from a new one with the same name, which would have lost
  // what its tabs held.
  const { key } = rootState().routes[0];
  // Without the shared stack, Game opens inside the Home tab, so going home has to unwind that
  // stack as well as the routes over the tabs.
  await run(() => Navigation.Push('Game', { gameId: 5 }, { useSharedStack: false }));
  expect(Navigation).toMatchObject({ activeStackName: 'HomeStack', activeRouteName: 'Game' });
  await run(() => Navigation.PushAuth('Login'));
  await run(() => Navigation.Team.Push({ teamId: 7 }));
  expect(routes()).toEqual(['Tabs', 'Auth', ['Team']]);

  await run(() => Navigation.NavigateToHome());
  expect(rootState().routes.map((route) => route.key)).toEqual([key]);
  expect(Navigation.activeRouteName).toBe('Home');
});

test('a stack that loses what lay under it leaves as it stands, and opens no screen on its way out', async () => {
  await run(() => Navigation.Play.Push({ playId: 1 }));
  // Play has been drawn by now; whatever is noted from here on was drawn by the stack as it
  // leaves.
  mockDrawn.length = 0;
  await run(() => Navigation.Dispatch(CommonActions.reset({ routes: [{ name: 'Auth' }] })));
  expect(routes()).toEqual(['Auth']);
  expect(mockDrawn).toEqual([]);
});

const signIn = (id: string) =>
  AuthStore.Login({
    info: { id, userName: id } as UserRecord,
    authInfo: { userId: id, token: 'token', deviceId: 'device' },
  });
/**
 * Hidden elements are included because a modal under another screen, or one that is leaving, may
 * be hidden from the accessibility tree.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name, hidden: true }));
const pressBeside = () =>
  fireEvent.click(screen.getByRole('dialog').querySelector('[aria-hidden]') as Element);
const confirmed = { confirmed: true, value: 3 };
const dismissed = { confirmed: false };

// Each row holds the way of closing, the answer that the opener must get and the root routes that
// must be left. The double press shows that a second press does not go on to close Game.
test.each<[string, () => unknown, object, unknown[]]>([
  ['its own button', () => press('Done'), confirmed, ['Tabs', ['Game']]],
  ['a double press on its button', () => [press('Done'), press('Done')], confirmed, ['Tabs', ['Game']]],
  ['a press beside it', pressBeside, dismissed, ['Tabs', ['Game']]],
  ['the Escape key', () => Navigation.Dismiss(), dismissed, ['Tabs', ['Game']]],
  ['a way home', () => Navigation.NavigateToHome(), dismissed, ['Tabs']],
  [
    'another account, even if its button is pressed at once',
    () => [signIn('u2'), press('Done')],
    dismissed,
    ['Tabs', ['Game']],
  ],
])(
  'a modal that is closed by %s answers its opener, and nothing else closes',
  async (_, close, answer, left) => {
    const opener = jest.fn();
    // An account is active beforehand, so that the last row switches from one account to another.
    await run(() => signIn('u1'));
    await run(() => {
      Navigation.Game.Push({ gameId: 5 });
      ModalStore.Modals.Confirmation().then(opener);
    });
    expect(ModalStore.HasActiveModals).toBe(true);
    await run(close);
    // Comparing the whole list of calls also proves that the opener was answered only once.
    expect(opener.mock.calls).toEqual([[answer]]);
    expect(routes()).toEqual(left);
    expect(ModalStore.HasActiveModals).toBe(false);
    expect(screen.queryByRole('dialog')).toBeNull();
  },
);

test('a modal answers when it was gone before it was drawn, and when it ends under another screen', async () => {
  const opener = jest.fn();
  // Both happen in one step, before the modal can draw, so its promise has to be settled without
  // the modal's help.
  await run(() => {
    ModalStore.Modals.Confirmation().then(opener);
    Navigation.NavigateToHome();
  });
  expect(opener).toHaveBeenLastCalledWith(dismissed);

  await run(() => ModalStore.Modals.Confirmation().then(opener));
  // Team now lies over the modal; pressing Done must take the modal out from beneath it and leave
  // Team open.
  await run(() => Navigation.Team.Push({ teamId: 7 }));
  await run(() => press('Done'));
  expect(opener).toHaveBeenLastCalledWith(confirmed);
  expect(routes()).toEqual(['Tabs', ['Team']]);
});

test('a modal may be given a function, without a warning that it cannot be stored', async () => {
  const warn = jest.spyOn(console, 'warn');
  // React Navigation warns of route params that cannot be serialized, and onSold would be such a
  // value if it were put there.
  await run(() => ModalStore.Modals.QuickSellCards({ cardIds: [], onSold() {} }));
  expect(routes()).toEqual(['Tabs', 'Modal']);
  expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('Non-serializable'));
});

test('another account gets the tab in view anew, and no other', async () => {
  const home = () => screen.queryByRole('button', { name: 'in Home', hidden: true });
  const first = home();
  await run(() => fireEvent.click(screen.getByRole('tab', { name: 'Explore' })));
  // The very same element, so a tab that is out of view stays mounted.
  expect(home()).toBe(first);
  await run(() => signIn('u1'));
  // Home was dropped with the change of account and is not mounted again until its tab is opened.
  expect(home()).toBeNull();
  await run(() => fireEvent.click(screen.getByRole('tab', { name: 'Home' })));
  expect(home()).not.toBeNull();
});

test('an account that a modal makes active gets its tab once', async () => {
  await run(() => signIn('u1'));
  // The opener signs in as soon as it is answered, so the change of account falls together with
  // the closing of the modal. A single Home entry shows that the tab was not mounted twice.
  await run(() => ModalStore.Modals.Confirmation().then(() => signIn('u2')));
  mockDrawn.length = 0;
  await run(() => press('Done'));
  expect(mockDrawn).toEqual(['Home']);
});

test('the keyboard focus goes into a modal and comes back', async () => {
  await run(() => Navigation.Game.Push({ gameId: 5 }));
  const button = screen.getByRole('button', { name: 'in Game' });
  button.focus();
  await run(() => ModalStore.Modals.Confirmation());
  // The dialog itself takes the focus, not its button; closing gives it back to the element that
  // had it before.
  expect(document.activeElement).toBe(screen.getByRole('dialog'));
  await run(() => press('Done'));
  expect(document.activeElement).toBe(button);
});
