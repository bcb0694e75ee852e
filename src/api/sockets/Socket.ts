import { random } from 'es-toolkit';
import { action } from 'mobx';
import { type Socket as Connection, io } from 'socket.io-client';
import { serverUrl } from '@/api/Api';
import { withoutNulls } from '@/api/tools/withoutNulls';
import { KivoVersion, SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { ErrorService } from '@/core/ErrorService';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';

export interface SocketListener {
  event: string;
  action: (...data: never[]) => unknown;
}

export const listenersOf = (handlers: object): SocketListener[] =>
  Object.entries(handlers).map(([event, action]) => ({ event, action }));

/** What the server reads when a connection is opened. */
export type SocketQuery = Record<string, unknown>;

/** What has no value is left out: the library would send it as the text "undefined". */
function setValues(query: SocketQuery, values: SocketQuery) {
  for (const [key, value] of Object.entries(values)) {
    if (value === undefined) delete query[key];
    else query[key] = value;
  }
}

const LongestDelayMs = 30_000;

type Handler = (...data: unknown[]) => void;

/**
 * What one listener does with a push is one change for the views. A push that it cannot read must neither end
 * the app, as an error outside of React does on phones, nor keep the other listeners from it.
 */
function guarded(handle: Handler): Handler {
  const change = action(handle);
  return (...data) => {
    try {
      change(...data);
    } catch (error) {
      ErrorService.CaptureException(error);
    }
  };
}

/** One connection to the live channel. It follows what its type and query name, and comes back by itself when lost. */
export class Socket {
  static readonly Types: readonly SocketTypes[] = Object.values(SocketTypes);

  static readonly SocketIOParams = Object.freeze({
    transports: ['websocket'],
    reconnectionDelay: 250,
    reconnectionDelayMax: 1000,
    forceNew: true,
  });

  private socket: Connection | null;
  private comingBack?: ReturnType<typeof setTimeout>;
  private readonly query: SocketQuery = {};
  private readonly listeners: readonly { event: string; action: Handler }[];

  constructor(socketType: SocketTypes, query: SocketQuery, listeners: readonly SocketListener[]) {
    invariant(Socket.Types.includes(socketType), 'valid socket type is required');
    AssertionTools.Object(query, 'query');
    invariant(
      listeners.every((listener) => listener.event && listener.action),
      'valid listeners are required',
    );
    setValues(this.query, { socketType, kivoVersion: KivoVersion, ...query });
    this.socket = io(serverUrl(AppConfig.IsWeb ? AppConfig.WebSocketEndpoint : AppConfig.ApiEndpoint), {
      ...Socket.SocketIOParams,
      query: this.query,
    });
    this.listeners = listeners.map((listener) => ({
      event: listener.event,
      action: guarded(listener.action as Handler),
    }));
    // Before the listeners, and never with an event of the connection's own.
    this.socket.onAny((_event, ...data) => data.forEach(withoutNulls));
    for (const listener of this.listeners) this.socket.on(listener.event, listener.action);
  }

  /** Opens a lost connection again, and asks before each attempt what has changed since it was opened. */
  ComeBackWith(getValues: () => SocketQuery) {
    const { socket } = this;
    if (!socket) return;
    const renew = () => setValues(this.query, getValues());
    socket.io.on('reconnect_attempt', renew);
    // The library opens lost connections again, but leaves alone what the server itself refuses or ends, as
    // when a sign-in has run out: the view would stand still for good. Refused again, it waits twice as long.
    const firstDelayMs: number = Socket.SocketIOParams.reconnectionDelayMax;
    let delayMs = firstDelayMs;
    const comeBack = () => {
      // Spread like the library's own attempts: a server that has started again would meet everybody at once.
      this.comingBack = setTimeout(() => {
        renew();
        socket.connect();
      }, delayMs * random(0.5, 1.5));
      delayMs = Math.min(2 * delayMs, LongestDelayMs);
    };
    socket.on('connect', () => {
      delayMs = firstDelayMs;
    });
    socket.on('connect_error', () => {
      if (!socket.active) comeBack();
    });
    socket.on('disconnect', (reason) => {
      if (reason === 'io server disconnect') comeBack();
    });
  }

  /** A function as the last argument is called with the server's answer. */
  Emit(event: string, ...args: unknown[]) {
    return this.socket?.emit(event, ...args);
  }

  Connect() {
    this.socket?.connect();
  }

  Disconnect() {
    this.socket?.disconnect();
  }

  Dispose() {
    clearTimeout(this.comingBack);
    for (const listener of this.listeners) this.socket?.off(listener.event, listener.action);
    this.socket?.disconnect();
    this.socket = null;
  }
}
