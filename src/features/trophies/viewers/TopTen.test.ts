/*
 * Drives TopTen against a fake server whose answers the test releases by hand, so the state can be
 * checked while an update is still running. The tests cover the order after adding, the return
 * after refusals, and the renewal of the profile.
 */
import { range } from 'es-toolkit';
import type { PriorityRecord, SuccessAnswer } from '@/api/records/common';
import { ToastStore } from '@/core/stores/ToastStore';
import { TopTen } from './TopTen';

jest.useFakeTimers();

function open(stored: number[]) {
  // Holds each update with the function that settles it; until that is called, the update stays
  // pending.
  const sent: { priority: PriorityRecord[]; answer: (answer: SuccessAnswer) => void }[] = [];
  const refreshProfile = jest.fn();
  const topTen = new TopTen<number>({
    rowOf: (id) => ({ type: 'Spacing', id, height: 0 }),
    stored: () => stored,
    update: (priority) => new Promise((answer) => sent.push({ priority, answer })),
    refreshProfile,
  });
  async function answer(success: boolean) {
    // Updates start from a promise chain, so the first step lets the next one be sent and the
    // second lets its answer take effect.
    await jest.advanceTimersByTimeAsync(0);
    sent.at(-1)?.answer({ success });
    await jest.advanceTimersByTimeAsync(0);
  }
  const toasts = {
    success: jest.spyOn(ToastStore, 'Success').mockClear(),
    error: jest.spyOn(ToastStore, 'Error').mockClear(),
  };
  return { topTen, sent, answer, refreshProfile, toasts };
}

// In the first case 3 is already held and moves to the front; in the second the list is full, so
// 10 drops out.
test.each([
  { stored: [1, 2, 3], added: 3, order: [3, 1, 2] },
  { stored: range(1, 11), added: 0, order: range(10) },
])('$added goes first, and is announced once the server has it', async ({ stored, added, order }) => {
  const { topTen, sent, answer, toasts } = open(stored);
  topTen.Add(added);
  expect(topTen.Trophies).toEqual(order);
  expect(toasts.success).not.toHaveBeenCalled();
  await answer(true);
  expect(sent[0].priority).toEqual(order.map((id, index) => ({ id, priority: index + 1 })));
  expect(toasts.success).toHaveBeenCalledWith({ message: 'Moved into Top 10' });
});

test('refusals lead back to the last order that the server took', async () => {
  const { topTen, answer, toasts } = open([1]);
  // The orders sent are [2, 1], [3, 2, 1] and [4, 3, 2, 1]. Only the first is taken. The second
  // refusal changes nothing, as a newer order is showing; the third falls back to [2, 1].
  for (const id of [2, 3, 4]) topTen.Add(id);
  for (const success of [true, false, false]) await answer(success);
  expect(topTen.Trophies).toEqual([2, 1]);
  expect(toasts.error).toHaveBeenCalled();
});

test.each(['Save', 'Close'] as const)(
  '%s renews the profile, once the running update has ended',
  async (end) => {
    const { topTen, answer, refreshProfile } = open([1]);
    topTen.Edit();
    topTen.Add(2);
    void topTen[end]();
    await jest.advanceTimersByTimeAsync(1000);
    expect(refreshProfile).not.toHaveBeenCalled();
    await answer(true);
    // Save has already cleared the stale mark, so this Close must not renew the profile again.
    await topTen.Close();
    expect(refreshProfile).toHaveBeenCalledTimes(1);
    expect(topTen.isEditing).toBe(false);
  },
);
