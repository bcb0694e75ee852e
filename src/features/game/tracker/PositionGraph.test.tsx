/*
 * Drives the tracker graph through a fake socket, pushing server events by hand and checking what
 * is on screen after each stage.
 */
import { render, screen } from '@testing-library/react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { connections } from '@/api/sockets/testing';
import { SportTypes } from '@/constants/SharedConstants';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { PositionGraph } from './PositionGraph';
import { at } from './testing';

// The test imports the same fake module, so its connections are the ones the component opens.
jest.mock('socket.io-client', () => require('@/api/sockets/testing'));

test('the graph comes with its first nodes, even after a failure, and a chip also for a player of whom nothing is known', () => {
  const page = { gameId: 900, sport: SportTypes.Golf } as Omit<GamePageProps, 'ref'>;
  const onClear = jest.fn();
  render(
    <GestureHandlerRootView>
      <PositionGraph {...page} pendingTrackerPlayerId={77} onClearPendingTrackerPlayer={onClear} />
    </GestureHandlerRootView>,
  );
  // An update before the initial data must not bring up the graph, and a connection error then
  // offers a retry.
  const update = { positionGraphData: { a: at(1, -1, [1, 2, 3, 4, 5]) } };
  connections[0].push('Updated', update);
  expect(screen.queryByTestId('tracker')).toBeNull();
  connections[0].push('connect_error');
  screen.getByText('Try again');

  // Empty initial data shows the waiting text, and a null update must leave it there. The pending
  // player has been cleared exactly once by now.
  connections[0].push('InitialData', { positionGraphData: {} });
  connections[0].push('Updated', null);
  screen.getByText('Tracker will be available once the tournament begins');
  expect(onClear).toHaveBeenCalledTimes(1);

  // Player 77 is not in the data, yet gets a chip with a remove button.
  connections[0].push('Updated', update);
  screen.getByText('+3');
  screen.getByLabelText('Remove player');
});
