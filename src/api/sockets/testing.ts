/*
 * Stands in for the socket client in tests: `io` records each connection in `connections`, where a
 * test finds it, reads its `query` and `rooms`, and calls `push` to run the listeners registered
 * for an event.
 */
import { act } from '@testing-library/react';

type Listener = (data?: unknown) => void;

/** For tests: a connection whose pushes come exactly when the test says. */
class FakeConnection {
  readonly rooms: Set<string>;
  private readonly listeners: [event: string, listener: Listener][] = [];
  /**
   * Handlers registered through `io` join the same list, so `push` reaches them too.
   */
  readonly io = { on: (event: string, listener: Listener) => this.on(event, listener) };

  constructor(readonly query: { socketType: string; rooms?: string; [key: string]: unknown }) {
    // `'a,b'` gives two rooms; without `rooms` the set starts empty.
    this.rooms = new Set(query.rooms?.split(','));
  }

  push(event: string, data?: unknown) {
    // Lets React apply the resulting updates before `push` returns.
    act(() => {
      for (const [name, listener] of this.listeners) if (name === event) listener(data);
    });
  }

  on(event: string, listener: Listener) {
    this.listeners.push([event, listener]);
  }

  off() {}

  onAny() {}

  emit(event: string, { room } = { room: '' }) {
    if (event === 'JoinRoom') this.rooms.add(room);
    if (event === 'LeaveRoom') this.rooms.delete(room);
  }

  disconnect() {
    connections.splice(connections.indexOf(this), 1);
  }
}

/** The open ones, oldest first. */
export const connections: FakeConnection[] = [];

/** `jest.mock('socket.io-client', () => require('@/api/sockets/testing'))` */
export function io(_url: string, { query }: { query: FakeConnection['query'] }) {
  connections.push(new FakeConnection(query));
  return connections.at(-1);
}
