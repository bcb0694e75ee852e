/*
 * Opens the real menu on games in several states and taps its rows, with the server calls, the
 * range picker and the native live activity module replaced. What is checked is the effect outside
 * the menu: stored slowmode, requests sent, toasts, and the status text of a cell. The account,
 * slowmode and toast stores are the real ones.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { GameStatuses } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { aGame, sport } from '@/features/game/testing';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { getLiveActivityModule } from '@/platform/services/liveActivity';
import { fakeLiveActivities } from '@/platform/testing';
import { showModal } from '@/ui/modals/testing';
import { GameSettingsModal } from './GameSettingsModal';

jest.useFakeTimers();
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('@/platform/services/liveActivity', () => ({ getLiveActivityModule: jest.fn(() => null) }));
// The picker is a bare mock, so each test decides what the person has chosen.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { SingleRange: jest.fn() } },
}));

const aMoment = () => act(() => jest.advanceTimersByTimeAsync(1000));
/**
 * Every opening gets a game of its own, so a delay set for one game does not reach the next.
 */
let lastId = 900;

async function open(status: GameStatuses = GameStatuses.InProgress) {
  const key = { gameId: ++lastId, sport };
  GameStore.AddGames({ games: [aGame({ id: key.gameId, status, day: '2025-03-01' })] });
  jest.spyOn(Api.Game, 'GetGameSettings').mockResolvedValue({});
  showModal(GameSettingsModal, { ...key, liveActivityEnabled: true });
  await aMoment();
  return key;
}

async function choose(label: string) {
  fireEvent.click(screen.getByText(label));
  await aMoment();
}

test('only the start of a delay mutes the game, and for every account of the device', async () => {
  // Mara is added last and comes first in the list of accounts, which makes her the current one.
  for (const userId of ['ines', 'mara']) {
    const info = { id: userId, userName: userId } as UserRecord;
    AuthStore.AddAccount({ info, authInfo: { userId, token: 't', deviceId: 'd' } });
  }
  const mute = jest.spyOn(Api.Game, 'MuteNotifications').mockResolvedValue({});
  const key = await open();
  // Each row is a choice and the requests sent so far: 30 starts the delay and mutes for both
  // accounts, 45 changes a running delay and null takes it off, both without a further request.
  for (const [rangeValue, timesMuted] of [
    [null, 0],
    [30, 2],
    [45, 2],
    [null, 2],
  ]) {
    jest.mocked(ModalStore.Modals.SingleRange).mockResolvedValue({ confirmed: true, rangeValue } as never);
    await choose('Slowmode');
    expect([SlowmodeStore.GetSlowmodeSeconds(key), mute.mock.calls.length]).toEqual([rangeValue, timesMuted]);
  }
  // The current account goes without authInfo, as the request is then its own; the other one has
  // to be named.
  expect(mute.mock.calls.map(([{ authInfo }]) => authInfo?.userId)).toEqual([undefined, 'ines']);
  expect(ToastStore.toasts).toEqual([]);
});

test.each([
  ['Before', GameStatuses.Scheduled, false, 'Slowmode is available when the game begins'],
  ['After', GameStatuses.Final, true, 'The game is over'],
])('%s a game there is nothing to slow down', async (_, status, hasReplay, message) => {
  await open(status);
  expect(screen.queryByText('Replay') !== null).toBe(hasReplay);
  await choose('Slowmode');
  // The array must match in length too, so exactly one toast is allowed.
  expect(ToastStore.toasts).toMatchObject([{ message }]);
});

test('the live activity has a cell only with the native module, and is on until it has really ended', async () => {
  jest.spyOn(AuthStore, 'LoggedIn', 'get').mockReturnValue(true);
  // The server fails throughout, and the cell must still turn to 'Off' once the device has ended
  // the activity.
  jest.spyOn(Api.Game, 'UnregisterLiveActivity').mockRejectedValue(new Error('offline'));
  await open();
  expect(screen.queryByText('Live activity')).toBeNull();

  // Support is read when the menu is created, so the game menu has to be opened anew after the
  // module appears.
  const fake = Object.assign(fakeLiveActivities(), { token: 'running' });
  jest.mocked(getLiveActivityModule).mockReturnValue(fake.native);
  // Only the first end fails: the first tap leaves 'On', the second one gives 'Off'.
  jest.spyOn(fake.native, 'endActivity').mockRejectedValueOnce(new Error('busy'));
  await open();
  for (const status of ['On', 'Off']) {
    await choose('Live activity');
    expect(screen.getByText(status)).toBeTruthy();
  }
});
