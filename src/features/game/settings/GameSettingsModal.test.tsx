import { act, fireEvent, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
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
jest.mock('@/platform/services/liveActivity', () => ({ getLiveActivityModule: jest.fn(() => null) }));
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { SingleRange: jest.fn() } },
}));

const aMoment = () => act(() => jest.advanceTimersByTimeAsync(1000));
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

test('only the start of a delay mutes the game', async () => {
  const mute = jest.spyOn(Api.Game, 'MuteNotifications').mockResolvedValue({});
  const key = await open();
  for (const [rangeValue, timesMuted] of [
    [null, 0],
    [30, 1],
    [45, 1],
    [null, 1],
  ]) {
    jest.mocked(ModalStore.Modals.SingleRange).mockResolvedValue({ confirmed: true, rangeValue } as never);
    await choose('Slowmode');
    expect([SlowmodeStore.GetSlowmodeSeconds(key), mute.mock.calls.length]).toEqual([rangeValue, timesMuted]);
  }
  expect(ToastStore.toasts).toEqual([]);
});

test.each([
  ['Before', GameStatuses.Scheduled, false, 'Slowmode is available when the game begins'],
  ['After', GameStatuses.Final, true, 'The game is over'],
])('%s a game there is nothing to slow down', async (_, status, hasReplay, message) => {
  await open(status);
  expect(screen.queryByText('Replay') !== null).toBe(hasReplay);
  await choose('Slowmode');
  expect(ToastStore.toasts).toMatchObject([{ message }]);
});

test('the live activity has a cell only with the native module, and is on until it has really ended', async () => {
  jest.spyOn(AuthStore, 'LoggedIn', 'get').mockReturnValue(true);
  jest.spyOn(Api.Game, 'UnregisterLiveActivity').mockRejectedValue(new Error('offline'));
  await open();
  expect(screen.queryByText('Live activity')).toBeNull();

  const fake = Object.assign(fakeLiveActivities(), { token: 'running' });
  jest.mocked(getLiveActivityModule).mockReturnValue(fake.native);
  jest.spyOn(fake.native, 'endActivity').mockRejectedValueOnce(new Error('busy'));
  await open();
  for (const status of ['On', 'Off']) {
    await choose('Live activity');
    expect(screen.getByText(status)).toBeTruthy();
  }
});
