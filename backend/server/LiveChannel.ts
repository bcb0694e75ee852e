/*
 * Lets clients in over socket.io, gives each its first data and answers what it sends. A
 * connection passes `letIn`, `identify` and `serve`, in this order. `arrivals` carries the switch
 * and the log entry from the first to the second, and `socket.data` carries the person, the type
 * and the topic to everything after. Later events go through `answer`, while `push` and `cut`
 * reach connections that are already open.
 */
import type { Server as HttpServer, IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import type { Server, Socket } from 'socket.io';
import type { Id } from '../../src/api/records/common';
import { SocketEvents, SocketRoomsForSocket, SocketTypes } from '../../src/constants/SharedConstants';
import type { Account, Session } from '../accounts/Account';
import { type Asker, type DevSwitch, fits, matches } from '../dev/DevSwitches';
import type { DevTools, Push } from '../dev/devRoutes';
import { type LeftOut, leaveOut } from '../dev/leaveOut';
import type { RequestEntry } from '../dev/RequestLog';
import { ownEntry } from '../ownEntry';
import type { World } from '../World';
import { presentValues } from './createRestServer';
import type { LiveTypes } from './LiveType';
import { deviceRoom, roomOf } from './Pushes';
import { Refusal, refusalOf } from './Refusal';
import { checkKinds, checkShape } from './Route';

/** A `LiveType`, whichever it is. */
interface AnyLiveType {
  /**
   * Which one of its type the connection follows. It becomes part of the names of its rooms.
   */
  topic?(world: World, connection: object): Id | undefined;
  initialData?(world: World, connection: object): object;
  /**
   * Runs after the first data is sent and the rooms are joined.
   */
  onJoined?(world: World, connection: object): void;
  /**
   * By the event's name. What a handler returns is the client's answer; for null or nothing that
   * is `{ success: true }`.
   */
  receive?: Partial<Record<string, (world: World, connection: never, data: never) => unknown>>;
}

/**
 * Set as a whole by `identify`, before any method of a live type sees it.
 */
interface ConnectionData extends Asker {
  query: Partial<Record<string, string>>;
  account: Account | null;
  type: string;
  topic?: Id;
  omit: string[];
  leaveOut?: LeftOut;
  delayMs: number;
  ackDelayMs: number;
}

/**
 * Kept because a switch may be taken only once for each connection: one with `times: 1` would be
 * used up by the first look.
 */
interface Arrival {
  devSwitch: Omit<DevSwitch, 'on'>;
  logEntry: RequestEntry;
}

type LiveSocket = Socket<
  Record<string, (...args: never[]) => void>,
  Record<string, (data: unknown) => void>,
  object,
  ConnectionData
>;

const rooms: Partial<Record<string, Readonly<Record<string, string>>>> = SocketRoomsForSocket;

/** The live channel: one connection for each thing that a client follows. */
export class LiveChannel {
  private readonly io: Server;
  private readonly server: HttpServer;
  private readonly world: World;
  private readonly types: Partial<Record<string, AnyLiveType>>;
  private readonly dev: DevTools;
  /**
   * By the request, which is the one object that both steps see. An entry goes when its request
   * does.
   */
  private readonly arrivals = new WeakMap<IncomingMessage, Arrival>();

  constructor(server: HttpServer, world: World, types: LiveTypes, dev: DevTools) {
    this.types = types;
    this.server = server;
    this.world = world;
    this.dev = dev;
    this.io = world.live.io.attach(server, {
      cors: { origin: true },
      allowRequest: (request, decide) => this.letIn(request, decide),
    });
    // Runs before `connection`, so `serve` can count on `socket.data`. An error given to `next`
    // reaches the client as `connect_error`, with the status in `data`.
    this.io.use((socket, next) => {
      try {
        this.identify(socket as LiveSocket);
        next();
      } catch (error) {
        const { statusCode, message } = refusalOf(
          `LIVE ${socket.handshake.query.socketType}`,
          error as Error,
        );
        const arrival = this.arrivals.get(socket.request);
        if (arrival) arrival.logEntry.statusCode = statusCode;
        next(Object.assign(new Error(message), { data: { statusCode, message } }));
      }
    });
    // Nobody waits for `serve`, so a failure has to be caught here. It ends this one connection
    // and not the process.
    this.io.on('connection', (socket) => {
      this.serve(socket as LiveSocket).catch((error) => {
        refusalOf(`LIVE ${socket.data.type}`, error);
        socket.disconnect();
      });
    });
    dev.switches.onCut = (devSwitch) => this.cut((data) => fits(devSwitch, `LIVE ${data.type}`, data));
    dev.push = (push) => this.push(push);
    world.accounts.events.on('signedOut', (gone) => this.cut(({ deviceId }) => deviceId === gone));
  }

  /** Closes the HTTP server as well, without waiting for requests that are under way. */
  async close(): Promise<void> {
    // Stops new connections first, then ends the open ones. Waiting before `closeAllConnections`
    // could last as long as the slowest request.
    const closed = this.io.close();
    this.server.closeAllConnections();
    await closed;
  }

  /**
   * Returns how many connections the event was sent to. Without a `userId`, it goes to everyone
   * whose type matches.
   */
  private push({ to, userId, event, data }: Push): number {
    const meant = [...this.io.sockets.sockets.values()].filter((socket) => {
      const { type, account } = socket.data as ConnectionData;
      return matches(to, `LIVE ${type}`) && (!userId || account?.user.id === userId);
    });
    for (const socket of meant) socket.emit(event, data);
    return meant.length;
  }

  /** Like a lost network: clients come back by themselves. */
  private cut(isMeant: (connection: ConnectionData) => boolean): void {
    for (const socket of this.io.sockets.sockets.values()) {
      // Closes the connection below the socket. After `socket.disconnect()`, a client would take
      // the end as meant and stay away.
      if (isMeant(socket.data as ConnectionData)) socket.conn.close(true);
    }
  }

  /** Refused here, a client tries again later, as when a server is down. Refused in `identify`, it gives up. */
  private letIn(request: IncomingMessage, decide: (error: string | null, isLetIn: boolean) => void): void {
    // `request.url` is only a path with a query; the host is there because `URL` needs one.
    const query = Object.fromEntries(new URL(request.url ?? '/', 'http://localhost').searchParams);
    const target = `LIVE ${query.socketType}`;
    // Only noted here. Such a connection goes on to `identify`, where `typeOf` refuses it for
    // good.
    if (!ownEntry(this.types, query.socketType)) this.dev.requests.addUnknown(target);
    // "1001!device!guess" gives "device". This picks a switch and no more; the token is verified
    // in `identify`.
    const asker = { deviceId: query.auth?.split('!')[1], userAgent: request.headers['user-agent'] };
    const devSwitch = this.dev.switches.take(target, asker);
    // The first three belong to the transport and not to the client's question, so the log does
    // without them.
    const { EIO, transport, t, socketType, ...own } = query;
    const logEntry = this.dev.requests.add({
      method: 'LIVE',
      path: String(socketType),
      query: own,
      body: null,
      headers: {},
      userId: null,
      deviceId: null,
      statusCode: devSwitch.refuse?.statusCode,
    });
    // Has to come before `decide`, as `identify` reads it without a check.
    this.arrivals.set(request, { devSwitch, logEntry });
    // A dropped request gets no decision at all: the client just sees its connection break.
    if (devSwitch.drop) request.socket.destroy();
    else decide(devSwitch.refuse?.message ?? null, !devSwitch.refuse);
  }

  private identify(socket: LiveSocket): void {
    const { socketType: type = '', auth, ...query } = presentValues(socket.handshake.query);
    const { devSwitch, logEntry } = this.arrivals.get(socket.request) as Arrival;
    let session: Session | null = null;
    try {
      if (auth) session = this.world.accounts.verify(auth);
    } catch (error) {
      // The person's own channel tells a client that its session has ended: by data without a user.
      if (type !== SocketTypes.User) throw error;
    }
    checkKinds(query);
    logEntry.userId = session?.account.user.id ?? null;
    logEntry.deviceId = session?.deviceId ?? null;
    socket.data = {
      type,
      query,
      account: session?.account ?? null,
      deviceId: session?.deviceId ?? null,
      userAgent: socket.request.headers['user-agent'],
      omit: devSwitch.omit ?? [],
      leaveOut: devSwitch.leaveOut,
      delayMs: devSwitch.delayMs ?? 0,
      ackDelayMs: devSwitch.ackDelayMs ?? 0,
    };
    // Comes after the rest of `socket.data`, since `topic` may look at the query or the account.
    socket.data.topic = this.typeOf(type).topic?.(this.world, socket.data);
    // The HTTP status for switching protocols. It is set last, when nothing in here can refuse the
    // connection any more.
    logEntry.statusCode = 101;
  }

  private async serve(socket: LiveSocket): Promise<void> {
    const { type, topic, query, deviceId, omit, leaveOut: choice, delayMs, ackDelayMs } = socket.data;
    // Set before the first `await`, so that an event sent right after connecting, or during
    // `delayMs`, is not lost.
    socket.onAny(async (event: string, ...sent: unknown[]) => {
      // socket.io passes the client's callback as the last argument. It is taken off the list, or
      // an event without data would have the callback for its data.
      const acknowledge =
        typeof sent.at(-1) === 'function' ? (sent.pop() as (answer: unknown) => void) : null;
      const answer = await this.answer(socket, event, sent[0] ?? {});
      // The event has been handled by now; only its answer is late. With `ref: false` the wait
      // does not keep the process alive.
      if (ackDelayMs) await wait(ackDelayMs, null, { ref: false });
      acknowledge?.(answer);
    });
    if (delayMs) await wait(delayMs, null, { ref: false });
    // The client may have left during the delay.
    if (!socket.connected) return;
    const allData = this.typeOf(type).initialData?.(this.world, socket.data) ?? {};
    const data = choice === undefined ? allData : leaveOut(`LIVE ${type}`, allData, choice);
    // `omit` works on the top level: `['user']` takes away that key and leaves the others as they
    // are.
    socket.emit(
      SocketEvents.InitialData,
      Object.fromEntries(Object.entries(data).filter(([key]) => !omit.includes(key))),
    );
    // Only now, so that nothing else can come first.
    await socket.join([
      ...(deviceId ? [deviceRoom(deviceId)] : []),
      roomOf(type, {}),
      roomOf(type, { topic }),
      ...(query.rooms?.split(',') ?? []).map((room) => roomOf(type, { topic, room })),
    ]);
    // After the join, so that what is sent to these rooms from here on reaches this connection
    // too.
    this.typeOf(type).onJoined?.(this.world, socket.data);
  }

  /** Every event gets an answer: a client that waits for one has no time limit. */
  private async answer(socket: LiveSocket, event: string, data: { room?: string }): Promise<unknown> {
    const { type, topic } = socket.data;
    const operation = `LIVE ${type} ${event}`;
    try {
      // Comes first, because `room` is read from `data` right below.
      checkShape(data);
      if (event === SocketEvents.JoinRoom || event === SocketEvents.LeaveRoom) {
        const { room = '' } = data;
        // A client can join or leave by event only what is listed for its type; any other name
        // gets a 404 as its answer.
        if (!Object.values(ownEntry(rooms, type) ?? {}).includes(room))
          throw new Refusal(404, `No room "${room}"`);
        await socket[event === SocketEvents.JoinRoom ? 'join' : 'leave'](roomOf(type, { topic, room }));
        return { success: true };
      }
      const handle = ownEntry(this.typeOf(type).receive, event);
      checkKinds(data);
      if (handle) return (await handle(this.world, socket.data as never, data as never)) ?? { success: true };
      // Noted as well as refused, so that tests and developers can see which events have no
      // handler.
      this.dev.requests.addUnknown(operation);
      throw new Refusal(404, `The backend does not know ${operation}`);
    } catch (error) {
      const { message } = refusalOf(operation, error as Error);
      // Rooms are refused with a `message`, questions with an `error`.
      return { success: false, message, error: message };
    }
  }

  /**
   * Throws for an unknown type. In `identify` that turns the client away, so later calls for the
   * same connection find their type.
   */
  private typeOf(type: string): AnyLiveType {
    const liveType = ownEntry(this.types, type);
    if (!liveType)
      throw new Refusal(404, `The backend does not serve live connections of type "${type}" yet`);
    return liveType;
  }
}
