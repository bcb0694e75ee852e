// Loaded ahead of the fake connection: it adds hooks, which a running test may not.
import '@testing-library/react';
import { SocketTypes } from '@/constants/SharedConstants';
import { SocketTypeTable } from './SocketTypeTable';
import { connections } from './testing';

jest.mock('socket.io-client', () => require('@/api/sockets/testing'));

// Each row holds the type, the opening parameters, what is known later, and what that changes in
// the query: a null `lastPostId` stays out, a date in `hasFetched` is sent as true, and `rooms` is
// dropped because Home picks its keys.
test.each([
  [SocketTypes.LiveFeed, { lastPlayId: null }, { lastPlayId: 7, lastPostId: null }, { lastPlayId: 7 }],
  [
    SocketTypes.GameStats,
    { gameId: 1, hasFetched: false },
    { hasFetched: '2025-03-01' },
    { hasFetched: true },
  ],
  [SocketTypes.Home, { sport: 'nba' }, { cohort: 2, rooms: 'chat' }, { cohort: 2 }],
])('a lost %s connection comes back with what its type sends by then', (type, first, later, changes) => {
  const socket = new SocketTypeTable[type].Class({ ...first, listeners: [] });
  socket.ComeBackWith(() => later);
  const [line] = connections;
  // Copied, because the renewal changes the query object in place.
  const before = { ...line.query };
  line.push('reconnect_attempt');
  expect(line.query).toEqual({ ...before, ...changes });
  socket.Dispose();
});
