/*
 * Checks that a user whose entry went out, but whose reload then failed, is not charged again on
 * the next press. The API is spied on, and the toasts and joins are counted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Api } from '@/api/Api';
import type { BattleRoyaleEntryInfo } from '@/api/records/contests';
import { ToastStore } from '@/core/stores/ToastStore';
import { BattleRoyaleEntry } from './BattleRoyaleEntry';

// Confirms at once, so a press goes straight on to the join.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { Confirmation: async () => ({ confirmed: true }) } },
}));
jest.useFakeTimers();

const infoOf = (isEntered: boolean): BattleRoyaleEntryInfo => ({
  active: true,
  battleRoyaleId: 1,
  options: [{ type: 'Default', label: 'Solo', icon: 'user', isEntered }],
  entryTypeInfoMap: {},
  disclaimer: 'Once only',
});

test('after an entry whose reload failed, the next press loads again and does not pay twice', async () => {
  // In order: the first load, not entered; the reload after the join, which fails; and every later
  // load, entered.
  jest
    .spyOn(Api.BattleRoyale, 'GetEntryInfo')
    .mockResolvedValueOnce({ info: infoOf(false) })
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ info: infoOf(true) });
  const join = jest.spyOn(Api.BattleRoyale, 'JoinBattleRoyale').mockResolvedValue({ success: true } as never);
  const toast = jest.spyOn(ToastStore, 'Error');
  const props = { node: { battleRoyaleId: 1 } } as ComponentProps<typeof BattleRoyaleEntry>;
  await act(async () => render(<BattleRoyaleEntry {...props} />));

  // The first press joins and the failed reload gives toast 1. The second loads again, finds the
  // entry and gives toast 2, the disclaimer.
  for (const toasts of [1, 2]) {
    fireEvent.click(screen.getByText('Solo'));
    // Lets the promises and timers settle before the toasts are counted.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(toast).toHaveBeenCalledTimes(toasts);
  }
  expect(toast).toHaveBeenLastCalledWith({ message: 'Once only' });
  expect(join).toHaveBeenCalledTimes(1);
});
