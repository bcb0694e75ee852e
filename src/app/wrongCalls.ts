// Calls that the compiler must refuse: `npm run types` fails as soon as it lets one through.
// Nothing imports this file, so it is neither run nor bundled.

import type { ComponentClass, FunctionComponent } from 'react';
import { createElement } from 'react';
import { serverIcon } from '@/constants/IconName';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Icon } from '@/ui/icons/Icon';
import { lazily } from './tables/lazily';
import type { ScreenTable } from './tables/StackScreenDefinitions';

export async function modals() {
  const { Modals } = ModalStore;
  // @ts-expect-error: no such modal
  Modals.Confirm({ header: 'Log out' });
  // @ts-expect-error: a prop of the wrong kind
  Modals.Confirmation({ header: 7 });
  // @ts-expect-error: a misspelt prop
  Modals.Confirmation({ header: 'Log out', txet: 'Really?' });
  // @ts-expect-error: a misspelt prop of a modal that loads with its feature
  Modals.CreateAccount({ showIcno: true });
  // @ts-expect-error: a missing prop
  Modals.Menu({});
  // @ts-expect-error: no props at all
  Modals.Menu();
  // @ts-expect-error: the answer is awaited, not called back
  Modals.Confirmation({ onConfirm() {} });
  // @ts-expect-error: a confirmation answers with no value
  (await Modals.Confirmation()).value;

  const { confirmed, value } = await Modals.Menu({
    options: [
      { value: 'edit', label: 'Edit' },
      { id: 2, value: 'share', label: 'Share' },
    ],
  });
  // @ts-expect-error: a dismissed menu has no value
  value.length;
  // @ts-expect-error: not among the options
  if (value === 'delete') return;
  if (confirmed) value satisfies 'edit' | 'share';
}

export function screens(
  Game: ComponentClass<ScreenProps<'Game'>>,
  Plain: FunctionComponent<{ gameId: number }>,
) {
  // @ts-expect-error: no params
  Navigation.Game.Push();
  // @ts-expect-error: no params
  Navigation.Push('Game');
  // @ts-expect-error: the params of another screen
  Navigation.Push('Game', { teamId: 7 });
  // @ts-expect-error: a misspelt param
  Navigation.Standings.Push({ saeson: 2025 });
  // @ts-expect-error: no such screen
  Navigation.Push('Gmae', { gameId: 5 });
  // @ts-expect-error: no such screen
  Navigation.Navigate('Tab');
  // @ts-expect-error: no such tab
  Navigation.Navigate('Tabs', { screen: 'Hmoe' });
  // @ts-expect-error: no such screen
  Navigation.ReplaceScreen('Gmae', { gameId: 5 });
  // @ts-expect-error: no params
  Navigation.NavigateToExplore({ screen: 'Game' });
  // @ts-expect-error: not a screen of the sign-in
  Navigation.PushAuth('Game', { gameId: 5 });
  // @ts-expect-error: no params
  Navigation.PushAuth('AuthCodeConfirmation');

  const feature = async () => ({ Game, Plain });
  ({ Game: lazily(feature, 'Game') }) satisfies ScreenTable<'Game'>;
  // @ts-expect-error: the component of another screen
  ({ Team: lazily(feature, 'Game') }) satisfies ScreenTable<'Team'>;
  // @ts-expect-error: a component that needs what no screen is given
  ({ Game: lazily(feature, 'Plain') }) satisfies ScreenTable<'Game'>;
  // @ts-expect-error: the feature has no such component
  lazily(feature, 'Gmae');
}

export function icons(sent: string) {
  // @ts-expect-error: no such icon
  createElement(Icon, { name: 'chekmark' });
  // @ts-expect-error: no such icon
  ModalStore.Modals.Menu({ options: [{ value: 1, label: 'Edit', icon: 'pensil' }] });
  // @ts-expect-error: no such icon
  ToastStore.Success({ message: 'Saved', icon: 'chekmark' });
  // @ts-expect-error: any text, unless it is said to be the server's
  createElement(Icon, { name: sent });
  createElement(Icon, { name: serverIcon(sent) });
}
