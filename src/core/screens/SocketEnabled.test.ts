/** @jest-environment node */

import { observable, runInAction } from 'mobx';
import { Component } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Api } from '@/api/Api';
import type { PlayRecord } from '@/api/records/content';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketRoomsForSocket, SocketTypes, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { listenToReturn } from '@/core/returns';
import { GameStore } from '@/models/sports/GameStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { Match } from '../../../backend/games/simulator/Match';
import { testBackend } from '../../../backend/testBackend';
import { until } from '../../../backend/testing';
import { GameSocketManager } from './ContentSocketManagers';
import { ScreenComponent } from './ScreenComponent';
import { SocketEnabled, type SocketProps } from './SocketEnabled';

/**
 * Collects the listeners given to the mocked `AppState`, so that `reportAppState` can play the
 * phone going to the background and back.
 */
const appStateListeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  appStateListeners.add(listener);
  return { remove: () => appStateListeners.delete(listener) };
});

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outside variable only if
 * the name begins with `mock`.
 */
const mockNetworkReturns = new Set<() => void>();
jest.mock('@/platform/device/connection', () => ({
  watchCellular: () => {},
  listenToReconnect: (listener: () => void) => {
    mockNetworkReturns.add(listener);
    return () => mockNetworkReturns.delete(listener);
  },
}));

const { Favorites } = SocketRoomsForSocket[SocketTypes.Game];

const backend = testBackend();
let matches: readonly Match[];

beforeAll(() => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
  matches = backend.world.schedule.live;
});
beforeEach(() => backend.requests.clear());

const mounted = new Set<Component>();
afterEach(() => {
  for (const component of mounted) unmount(component);
});

function mount<View extends Component>(view: View): View {
  mounted.add(view);
  view.componentDidMount?.();
  return view;
}

function unmount(view: Component) {
  // Taken out first, so that a component which a test unmounts itself is not unmounted again by
  // `afterEach`.
  mounted.delete(view);
  view.componentWillUnmount?.();
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

async function signIn() {
  // The login alone must change the session that handshakes carry: the first test never hands the
  // result to `AuthStore`.
  const answer = await Api.User.Login({ login: 'mara', password: 'mara-plays' });
  if (!answer.success) throw new Error(answer.message);
  const { user, token, deviceId } = answer;
  return { info: user, authInfo: { userId: user.id, token, deviceId } };
}

/** What the server was asked for in the handshakes so far. */
const handshakes = () => backend.requests.all.filter(({ method }) => method === 'LIVE');

function reportAppState(...states: AppStateStatus[]) {
  // Each state goes to a copy of the set, because a listener may add or remove others while it
  // runs.
  for (const state of states) for (const listener of [...appStateListeners]) listener(state);
}

/** The navigation object of a screen, as the navigator hands it in. */
function fakeNavigation() {
  const listeners = new Map<string, () => void>();
  return {
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => void listeners.delete(event);
    },
    report: (event: 'focus' | 'blur') => listeners.get(event)?.(),
    listeners,
  };
}

interface GameProps {
  match: Match;
  navigation?: ReturnType<typeof fakeNavigation>;
}

@SocketEnabled(SocketTypes.Game, GameSocketManager)
class Game extends ScreenComponent<GameProps> {
  readonly log: string[] = [];
  readonly plays: PlayRecord[] = [];
  readonly favoritePlays: PlayRecord[] = [];
  /**
   * Taken once, at construction. `Params` reads the field anew for each connection, so a test can
   * change it in between and find the new value in the next handshake.
   */
  lastPlayId: string | number | undefined = this.props.match.plays.at(-1)?.id;

  override componentDidMount() {
    // Runs before the wrapper opens the connection: no event goes out, but the room is in the set
    // that the first handshake names.
    this._handleJoinRoom(Favorites);
  }

  get Params() {
    const { id: gameId, sport } = this.props.match.game;
    return { gameId, sport, lastPlayId: this.lastPlayId };
  }

  SocketHandlers: SocketHandlers<'Game'> = {
    InitialData: ({ plays = [] }) => {
      // The component's handlers run before the manager's, so a game's first data finds nothing in
      // `GameStore`. Later data finds what the manager has written since.
      this.log.push(GameStore.GetGame(this.Params) ? 'known game' : 'new game');
      this.plays.push(...plays);
    },
    UpdatedFavoritePlays: ({ plays = [] }) => {
      this.favoritePlays.push(...plays);
    },
  };

  OnSocketDisposed() {
    this.log.push('closed');
  }
}

@SocketEnabled(SocketTypes.Scores)
class Scores extends Component<SocketProps> {
  SocketHandlers = { InitialData() {} };
}

/** How many connections of the type are open, as the server counts them. */
const open = (type: SocketTypes) => backend.push?.({ to: `LIVE ${type}`, event: 'ignored', data: null });

test('after a lost network the plays flow again, in the same room and with the present token', async () => {
  await signIn();
  const [match] = matches;
  const game = mount(new Game({ match }));
  await until(() => game.log.length);
  // Leaving and joining again must end with the room in the wrapper's set, because a reconnect
  // builds its `rooms` from there.
  game._handleLeaveRoom(Favorites);
  game._handleJoinRoom(Favorites);

  const lostMs = 2000;
  // Only live connections are cut, so the login below is still answered during the outage. It
  // brings a new device id, which a reconnect with the first handshake's session would miss.
  backend.switches.set({
    on: 'LIVE *',
    cut: true,
    refuse: { statusCode: 503, message: 'Down' },
    forMs: lostMs,
  });
  const { deviceId } = (await signIn()).authInfo;
  backend.world.schedule.playOn(match);
  // Played while nothing is connected, so it can reach `plays` only through the `InitialData` of
  // the next connection.
  const missed = match.plays.at(-1)?.id;
  await wait(lostMs);
  await until(() => game.plays.some(({ id }) => id === missed), 1300);
  backend.world.schedule.playOn(match);
  await until(() => game.favoritePlays.some(({ id }) => id === match.plays.at(-1)?.id));

  expect(handshakes().at(-1)).toMatchObject({ deviceId, query: { rooms: Favorites } });
});

test('a server that lets a connection in again is asked for what has failed meanwhile', async () => {
  const askAgain = jest.fn();
  const stopListening = listenToReturn(askAgain);
  // The refused attempt raises `connect_error`, which marks the server as out of reach. The data
  // of the next attempt then makes the wrapper tell of the return.
  backend.switches.set({ on: 'LIVE Scores', refuse: { statusCode: 503, message: 'Down' }, times: 1 });
  mount(new Scores({}));
  await until(() => askAgain.mock.calls.length);
  stopListening();
});

test('a game stays connected under other screens, but not in the background', async () => {
  // The first test has already brought `matches[0]` into the shared `GameStore`, and this log has
  // to begin with 'new game'.
  const match = matches[1];
  const navigation = fakeNavigation();
  const game = mount(new Game({ match, navigation }));
  await until(() => game.log.length);
  // A type that is kept alive gets no focus and blur listeners, so this finds none to call.
  navigation.report('blur');
  expect(open(SocketTypes.Game)).toBe(1);
  reportAppState('inactive', 'background');
  await until(() => open(SocketTypes.Game) === 0);

  game.lastPlayId = 7;
  // Without a connection this only takes the room out of the set, hence the `undefined` in the
  // second handshake.
  game._handleLeaveRoom(Favorites);
  reportAppState('active');
  await until(() => game.plays.length);
  unmount(game);
  reportAppState('background', 'active');
  await until(() => open(SocketTypes.Game) === 0);

  expect(handshakes().map(({ query }) => [query.lastPlayId, query.rooms])).toEqual([
    [String(match.plays.at(-1)?.id), Favorites],
    ['7', undefined],
  ]);
  // 'inactive' and 'background' each close, and `OnSocketDisposed` is called even when no socket
  // is left, which makes two 'closed' in a row. The last one comes from unmounting, after which
  // 'active' opens nothing.
  expect(game.log).toEqual(['new game', 'closed', 'closed', 'known game', 'closed']);
});

test('other screens are connected while they are on stage and in view or under a modal', async () => {
  const navigation = fakeNavigation();
  const onSocketStateChange = jest.fn();
  const isWaiting = observable.box(true);
  mount(new Scores({ navigation, onSocketStateChange, isOffStage: () => isWaiting.get() }));
  expect(handshakes()).toEqual([]);
  runInAction(() => isWaiting.set(false));
  // The wait off stage marks the component as behind, but `true` is reported only to one that has
  // connected before. So the first call is the `false` of the first data.
  await until(() => onSocketStateChange.mock.calls.length === 1);

  const modal = ModalStore.Modals.Confirmation();
  // With a modal open, a blur leaves the connection alone and the later focus finds it still
  // there: one handshake, one state call.
  navigation.report('blur');
  ModalStore.Close(ModalStore.modalKeys[0] as number);
  await modal;
  navigation.report('focus');
  expect([handshakes().length, onSocketStateChange.mock.calls]).toEqual([1, [[false]]]);

  navigation.report('blur');
  await until(() => open(SocketTypes.Scores) === 0);
  // A covered screen ignores the app's states. Otherwise 'active' would connect it while it is out
  // of view.
  reportAppState('background', 'active');
  expect(handshakes()).toHaveLength(1);
  navigation.report('focus');
  await until(() => onSocketStateChange.mock.calls.length === 3);
  expect(onSocketStateChange.mock.calls).toEqual([[false], [true], [false]]);
});

test('what was missed is asked for in silence, however the connection came back', async () => {
  const navigation = fakeNavigation();
  const onSocketStateChange = jest.fn();
  const Request = jest.fn();
  const Play = SocketEnabled(SocketTypes.Play)(
    class extends Component<SocketProps> {
      Params = { playId: matches[0].plays[0].id };
      Fetch = { Default: async () => {} };
      Request = Request;
    },
  );
  mount(new Play({ navigation, onSocketStateChange }));
  await until(() => onSocketStateChange.mock.calls.length === 1);

  // These take different paths: a socket that reconnects by itself, one that is replaced when the
  // network returns, and two that are disposed of and opened anew, by the app's state and by
  // navigation.
  const waysBack = [
    () => backend.switches.set({ on: 'LIVE Play', cut: true }),
    () => {
      for (const tell of [...mockNetworkReturns]) tell();
    },
    () => reportAppState('background', 'active'),
    () => (['blur', 'focus'] as const).forEach(navigation.report),
  ];
  for (const [index, comeBack] of waysBack.entries()) {
    comeBack();
    // One call comes from the first connection, then a `true` and a `false` from each return: 3
    // calls after the first way, 9 after the fourth.
    await until(() => onSocketStateChange.mock.calls.length === 2 * (index + 1) + 1);
    expect(onSocketStateChange.mock.calls.slice(-2)).toEqual([[true], [false]]);
    expect(Request).toHaveBeenCalledTimes(index + 1);
  }
  expect(Request).toHaveBeenLastCalledWith('Default', { isRefresh: true, silentRefresh: true });
});

// The last entry is the query as the server reads it, so numbers are text, and a 0 is sent rather
// than taken for missing. Null differs by parameter: for `Scores`, `sport` is left out while
// `defaultGameTab` goes as 'null'.
test.each<[SocketTypes, object | undefined, object]>([
  [SocketTypes.Scores, undefined, {}],
  [SocketTypes.Scores, { sport: null, defaultGameTab: null }, { defaultGameTab: 'null' }],
  [SocketTypes.Home, { sport: 'NBA', cohort: 0, lastUpdatedAt: null, day: 1 }, { sport: 'NBA', cohort: '0' }],
  [SocketTypes.LiveFeed, { lastPlayId: null }, { sport: SportTypes.All }],
  [SocketTypes.LiveFeed, { sport: 'NBA', lastPostId: 4 }, { sport: 'NBA', lastPostId: '4' }],
  [SocketTypes.GameStats, { gameId: 1, sport: 'NBA', hasFetched: false }, { gameId: '1', sport: 'NBA' }],
  [
    SocketTypes.Comments,
    { entityType: 'Game', entityId: 1, commentId: null, period: null },
    { entityType: 'Game', entityId: '1', period: 'null' },
  ],
  [SocketTypes.Market, { marketId: 1, futuresGroupId: 2 }, { futuresGroupId: '2' }],
  [SocketTypes.CardMarketplace, { season: '', listingId: '' }, { listingId: '' }],
])('a %s connection for %j sends %j', async (type, Params, sent) => {
  const View = class extends Component {
    Params = Params;
    Fetch = { Default() {} };
  };
  mount(new (SocketEnabled(type)(View))({}));
  await until(() => handshakes().length);
  // Sets aside what is not particular to the type, so that a parameter which should have been
  // dropped shows up in `own`.
  const { kivoVersion, deviceUuid, deviceVersion, deviceType, auth, rooms, ...own } = handshakes()[0].query;
  expect(own).toEqual(sent);
});

test('after an account switch, what was connected connects as the new account, and what was covered waits', async () => {
  const navigation = fakeNavigation();
  const game = mount(new Game({ match: matches[0] }));
  mount(new Scores({ navigation }));
  // This disposes of the connection, so it is no longer wanted, and an account switch reopens only
  // what is.
  navigation.report('blur');
  await until(() => game.log.length);

  const account = await signIn();
  AuthStore.Login(account);
  // The three entries are the first data, 'closed' on leaving the old account, and the data of the
  // new connection.
  await until(() => game.log.length === 3);
  expect(handshakes().at(-1)).toMatchObject({
    deviceId: account.authInfo.deviceId,
    query: { rooms: Favorites },
  });
  await until(() => open(SocketTypes.Game) === 1 && open(SocketTypes.Scores) === 0);
  AuthStore.LogOut();
});
