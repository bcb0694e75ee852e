/*
 * Runs the component on fake timers to check what is drawn during and after a roll, then checks
 * the splitting into pieces and the direction as plain functions.
 */
import { act, render, screen } from '@testing-library/react';
import { RotatingText } from './RotatingText';
import { getIsFalling, getRollingPieces } from './rolling';

beforeEach(() => {
  jest.useFakeTimers();
});

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the new text is there at once for readers, and alone once it has rolled in', () => {
  const { container, rerender } = render(<RotatingText text={9} />);
  rerender(<RotatingText text={10} />);
  // Shorter than a roll, so the next text arrives while the first change is still moving.
  wait(100);
  rerender(<RotatingText text={12} />);
  // The rolling copies lie under an `aria-hidden` element and are ignored, which leaves the one
  // standing text.
  expect(screen.getAllByText('12', { ignore: '[aria-hidden] *' })).toHaveLength(1);
  expect(container.querySelector('[aria-hidden]')).not.toBeNull();
  wait(1000);
  expect(container.textContent).toBe('12');
});

test('a throttled text skips what is between, and ends with the last, also when the clock is set back', () => {
  const { container, rerender } = render(<RotatingText isThrottled text={0} />);
  const seen = new Set<string | null>();
  for (let count = 1; count <= 30; count++) {
    // A throttle that compared clock times would now stall for 17 seconds more.
    if (count === 25) jest.setSystemTime(Date.now() - 17_000);
    rerender(<RotatingText isThrottled text={count} />);
    wait(100);
    seen.add(container.firstElementChild?.firstElementChild?.textContent ?? null);
  }
  wait(2000);
  expect(container.textContent).toBe('30');
  expect(seen.size).toBeLessThan(6);
});

// `4>3` is a piece that rolls and a bare part one that stays; `>0` had nothing in its place
// before.
test.each([
  ['12:34', '12:33', '12:3 4>3', true],
  ['10:00', '9:59', '1>9 0> : 0>5 0>9', true],
  ['99', '100', '9>1 9>0 >0', false],
  ['3rd & 7', '4th & 7', '3>4 rd\u00A0&\u00A0>th\u00A0&\u00A0 7', false],
  ['999', '1,000', '999>1,000', false],
  ['Jump ball', 'Timeout', 'Jump ball>Timeout', false],
])('%s to %s', (from, to, pieces, isFalling) => {
  const written = getRollingPieces(from, to).map((each) =>
    each.from === each.to ? each.to : `${each.from}>${each.to}`,
  );
  expect(written.join(' ')).toBe(pieces);
  expect(getIsFalling(from, to)).toBe(isFalling);
});
