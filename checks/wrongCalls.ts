// Calls that the compiler must refuse: `npm run types` fails as soon as it lets one through.
// Nothing imports this file, so it is neither run nor bundled.

import type { ComponentClass, FunctionComponent } from 'react';
import { createElement } from 'react';
import { Api } from '@/api/Api';
import type { PlayRecord } from '@/api/records/content';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { lazily } from '@/app/tables/lazily';
import type { ScreenTable } from '@/app/tables/StackScreenDefinitions';
import { serverIcon } from '@/constants/IconName';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Icon } from '@/ui/icons/Icon';
import type { LiveType } from '../backend/server/LiveType';
import type { Route } from '../backend/server/Route';
import type { World } from '../backend/World';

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

@FetchEnabled
export class Requests extends ScreenComponent {
  Fetch = {
    Default: () => Api.Home.GetHome({ sport: 'NBA' }),
    Day: async ({ day }: { day: string }) => ({ day }),
  };

  HandleFetch: FetchHandlers<Requests> = {
    // @ts-expect-error: not a field of the answer
    Default: ({ latestDayContnet }) => latestDayContnet,
    Day: ({ day }, options) => day === options.day,
  };

  calls() {
    this.Request('Day', { day: '2025-03-01', isRefresh: this.Fetching.Day });
    // @ts-expect-error: no such request
    this.Request('Dya');
    // @ts-expect-error: the option of another request
    this.Request('Default', { day: '2025-03-01' });
    // @ts-expect-error: no such request
    this.Fetching.Dya;
    // @ts-expect-error: no such request
    this.Load('Dya');
  }
}

// @ts-expect-error: a request without a handler
@FetchEnabled
export class Unhandled extends ScreenComponent {
  Fetch = { Default: async () => 1, Day: async () => 2 };
  HandleFetch = { Default() {} };
}

@SocketEnabled('GroupFeed')
export class Pushes extends ScreenComponent<object, 'GroupFeed'> {
  Params = { groupId: 1 };

  SocketHandlers: SocketHandlers<'GroupFeed'> = {
    InitialData() {},
    // @ts-expect-error: not a field of the payload
    CommentAdded: ({ commnet }) => commnet,
  };

  calls() {
    this.SendSocketEvent('UserTyping');
    // @ts-expect-error: not an event that this type sends
    this.SendSocketEvent('GetExpectedPayout');
  }
}

// @ts-expect-error: the event of another type
@SocketEnabled('Scores')
export class UnknownEvent extends ScreenComponent {
  SocketHandlers = { InitialData() {}, GamesUpdated() {}, PostAdded() {} };
}

// @ts-expect-error: nothing makes good what it misses without a connection
@SocketEnabled('Scores')
export class Forgetful extends ScreenComponent {
  SocketHandlers = { GamesUpdated() {} };
}

// @ts-expect-error: a misspelt param
@SocketEnabled('Game')
export class UnknownParam extends ScreenComponent {
  SocketHandlers = { InitialData() {} };

  get Params() {
    return { gameId: 1, sport: 'NBA' as const, lastPlayID: 7 };
  }
}

// @ts-expect-error: no params
@SocketEnabled('Game')
export class MissingParams extends ScreenComponent {
  SocketHandlers = { InitialData() {} };
}

export function backend(route: Route, { live }: World, play: PlayRecord) {
  // @ts-expect-error: a field of the wrong kind
  route('GET /plays/:playId', (): { play: PlayRecord } => ({ play: { ...play, value: 'high' } }));
  // @ts-expect-error: a misspelt field
  route('GET /plays/:playId', (): { play: PlayRecord } => ({ play: { ...play, lable: 'Dunk' } }));
  // @ts-expect-error: a missing field
  route('GET /plays/:playId', (): { play: PlayRecord } => ({ play: { id: 1 } }));
  // @ts-expect-error: not a parameter of the path
  route('GET /plays/:playId', ({ params }): { id: string } => ({ id: params.gameId }));
  // @ts-expect-error: an event of another type of connection
  live.send('Game', {}, 'PlayUpdated', { play });
  // @ts-expect-error: the payload of another event
  live.send('Game', {}, 'Updated', { play });
  // @ts-expect-error: first data of the wrong kind
  ({ initialData: () => ({ plays: play }) }) satisfies LiveType<'Game'>;
  ({
    // @ts-expect-error: an acknowledgement of the wrong kind
    receive: { GetExpectedPayout: () => ({ expectedPayout: '8' }) },
  }) satisfies LiveType<'PredictionMarketOrder'>;
}
