/*
 * Checks the timing of the shown balance with fake timers: the delay, a switch of account, and
 * unmounting.
 */
import { act, render, screen } from '@testing-library/react';
import { CurrencyControlBalanceDisplay } from './CurrencyControlBalanceDisplay';
import { haveBalance } from './testing';

jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** What is rolling stands behind it. */
const figure = () => screen.getAllByText(/\d/)[0].textContent;

/**
 * Rendered with 500 already in place, so the first figure counts as no change.
 */
function showLine() {
  haveBalance(500);
  const onBalanceChange = jest.fn();
  return { ...render(<CurrencyControlBalanceDisplay onBalanceChange={onBalanceChange} />), onBalanceChange };
}

// The changes come at 0 and 200 ms. At 499 ms the old figure still stands, 1,600 follows at 500
// and 1,400 at 700, so the second change does not restart the wait of the first.
test('shows each change half a second later, in their order', () => {
  const { onBalanceChange } = showLine();
  haveBalance(1600);
  wait(200);
  haveBalance(1400);
  wait(299);
  expect(figure()).toBe('500');
  wait(1);
  expect(figure()).toBe('1,600');
  wait(200);
  expect(figure()).toBe('1,400');
  expect(onBalanceChange).toHaveBeenCalledTimes(2);
});

test("another account's balance shows at once, and nothing of the former one follows", () => {
  const { onBalanceChange } = showLine();
  haveBalance(900);
  act(() => haveBalance(70, 'theo'));
  expect(figure()).toBe('70');
  wait(2000);
  expect(figure()).toBe('70');
  expect(onBalanceChange).not.toHaveBeenCalled();
});

// Unmounting has to drop the pending change, or the callback would still run at 500 ms.
test('a line that has gone tells of no change', () => {
  const { onBalanceChange, unmount } = showLine();
  haveBalance(900);
  unmount();
  wait(500);
  expect(onBalanceChange).not.toHaveBeenCalled();
});
