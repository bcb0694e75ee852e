/** @jest-environment node */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Server } from 'socket.io';
import { SocketTypes } from '@/constants/SharedConstants';
import { Socket } from './Socket';

test('a connection that the server refuses or ends comes back, with what has changed since', async () => {
  const httpServer = createServer();
  const server = new Server(httpServer);
  await new Promise<void>((listening) => httpServer.listen(0, '127.0.0.1', listening));
  process.env.EXPO_PUBLIC_API_ENDPOINT = `http://127.0.0.1:${(httpServer.address() as AddressInfo).port}`;

  // A refusal reaches the client as `connect_error` with the socket no longer active, which the
  // library does not retry. Only `ComeBackWith` brings it back, after 0.5 to 1.5 seconds.
  server.use(({ handshake }, next) => next(handshake.query.auth === 'old' ? new Error('Who?') : undefined));
  const nextConnection = () =>
    new Promise((resolve) => server.once('connection', ({ handshake }) => resolve(handshake.query.auth)));

  const socket = new Socket(SocketTypes.Scores, { auth: 'old' }, []);
  let auth = 'new';
  socket.ComeBackWith(() => ({ auth }));
  expect(await nextConnection()).toBe('new');
  auth = 'newer';
  // Arrives at the client as `io server disconnect`, the other case that the library leaves alone.
  // The wait is back at its first length, since the connection had opened in between.
  server.disconnectSockets();
  expect(await nextConnection()).toBe('newer');

  socket.Dispose();
  await server.close();
});
