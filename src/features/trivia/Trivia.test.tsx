/*
 * Plays a slow connection through with a fake socket and fake time: failure, retry, failure again,
 * and then a first message that still opens the game.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { connections } from '@/api/sockets/testing';
import { Trivia } from './Trivia';

// The module is required inside the factory because the mock is hoisted above the imports.
jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a silent connection is told as a failure, is opened anew by a press, and may still come through', async () => {
  const props = { node: { type: 'Trivia', triviaId: 1 } } as ComponentProps<typeof Trivia>;
  render(<Trivia {...props} />);
  const [first] = connections;
  expect(screen.queryByTestId('load-failed')).toBeNull();

  await wait(10_000);
  fireEvent.click(screen.getByText('Try again'));
  await wait(100);
  expect(screen.queryByTestId('load-failed')).toBeNull();
  // One connection is left and it is not the first, so the retry closed the old one before relying
  // on the new.
  expect(connections.map((each) => each === first)).toEqual([false]);

  await wait(10_000);
  expect(screen.queryByTestId('load-failed')).not.toBeNull();
  // The failure message does not end the attempt: its connection still listens.
  connections[0].push('InitialData', { state: { state: 'Countdown', round: 1, displayText: 'Get ready' } });
  expect(screen.getByTestId('trivia').textContent).toBe('Get ready');
});
