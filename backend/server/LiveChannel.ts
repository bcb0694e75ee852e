import type { Server as HttpServer, IncomingMessage } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { Server, type Socket } from 'socket.io';
import { SocketEvents, SocketRoomsForSocket, SocketTypes } from '../../src/constants/SharedConstants';
import { type DevSwitch, matches } from '../dev/DevSwitches';
import type { DevTools, Push } from '../dev/devRoutes';
import type { RequestEntry } from '../dev/RequestLog';
import type { Account } from '../records';
import type { World } from '../World';
import { presentValues } from './createRestServer';
import { type LiveType, liveTypes, type Send } from './liveTypes';
import { Refusal } from './Refusal';

export interface LiveConnection {
  type: string;
  query: Record<string, string>;
  /** Who is connected; null without auth, and for a token that is no longer known. */
  account: Account | null;
}

interface ConnectionData extends LiveConnection {
  deviceId: string | null;
  omit: string[];
  delayMs: number;
}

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
type Acknowledge = ((answer: object) => void) | undefined;

const rooms: Partial<Record<string, Readonly<Record<string, string>>>> = SocketRoomsForSocket;

/** The live channel: one connection for each thing that a client follows. */
export class LiveChannel {
  private readonly io: Server;
  private readonly server: HttpServer;
  private readonly world: World;
  private readonly dev: DevTools;
  private readonly arrivals = new WeakMap<IncomingMessage, Arrival>();

  constructor(server: HttpServer, world: World, dev: DevTools) {
    this.server = server;
    this.world = world;
    this.dev = dev;
    this.io = new Server(server, {
      cors: { origin: true },
      allowRequest: (request, decide) => this.letIn(request, decide),
    });
    this.io.use((socket, next) => {
      try {
        this.identify(socket as LiveSocket);
        next();
      } catch (error) {
        const { statusCode, message } = error as Refusal;
        const arrival = this.arrivals.get(socket.request);
        if (arrival) arrival.logEntry.statusCode = statusCode;
        next(Object.assign(new Error(message), { data: { statusCode, message } }));
      }
    });
    this.io.on('connection', (socket) => void this.serve(socket as LiveSocket));
    dev.switches.onCut = (on) => this.cut(({ type }) => matches(on, `LIVE ${type}`));
    dev.push = (push) => this.push(push);
    world.events.on('signedOut', (gone) => this.cut(({ deviceId }) => deviceId === gone));
    for (const { listen } of Object.values(liveTypes)) listen?.(world, this.send);
  }

  private readonly send: Send = (topic, event, data, exceptDeviceId) => {
    const followers = this.io.to(topic);
    (exceptDeviceId ? followers.except(deviceRoom(exceptDeviceId)) : followers).emit(event, data);
  };

  /** Closes the HTTP server as well, without waiting for requests that are under way. */
  async close(): Promise<void> {
    const closed = this.io.close();
    this.server.closeAllConnections();
    await closed;
  }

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
      if (isMeant(socket.data as ConnectionData)) socket.conn.close(true);
    }
  }

  /** Refused here, a client tries again later, as when a server is down. Refused in `identify`, it gives up. */
  private letIn(request: IncomingMessage, decide: (error: string | null, isLetIn: boolean) => void): void {
    const query = Object.fromEntries(new URL(request.url ?? '/', 'http://localhost').searchParams);
    const devSwitch = this.dev.switches.take(`LIVE ${query.socketType}`);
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
    this.arrivals.set(request, { devSwitch, logEntry });
    if (devSwitch.drop) request.socket.destroy();
    else decide(devSwitch.refuse?.message ?? null, !devSwitch.refuse);
  }

  private identify(socket: LiveSocket): void {
    const { socketType: type = '', auth, ...query } = presentValues(socket.handshake.query);
    const { devSwitch, logEntry } = this.arrivals.get(socket.request) as Arrival;
    let session: { account: Account; deviceId: string } | null = null;
    try {
      if (auth) session = this.world.accounts.verify(auth);
    } catch (error) {
      // The person's own channel tells a client that its session has ended: by data without a user.
      if (type !== SocketTypes.User) throw error;
    }
    logEntry.userId = session?.account.user.id ?? null;
    logEntry.deviceId = session?.deviceId ?? null;
    socket.data = {
      type,
      query,
      account: session?.account ?? null,
      deviceId: session?.deviceId ?? null,
      omit: devSwitch.omit ?? [],
      delayMs: devSwitch.delayMs ?? 0,
    };
    this.typeOf(type).check?.(this.world, socket.data);
    logEntry.statusCode = 101;
  }

  private async serve(socket: LiveSocket): Promise<void> {
    const { type, query, deviceId, omit, delayMs } = socket.data;
    const { topics, initialData, receive = {} } = this.typeOf(type);
    const joined = topics(socket.data);
    const roomOf = (name: string | undefined): string[] => {
      const isKnown = Object.values(rooms[type] ?? {}).includes(name as string);
      return isKnown ? joined.map((topic) => `${topic}/${name}`) : [];
    };
    const change = (how: 'join' | 'leave') => async (data?: { room?: string }, acknowledge?: Acknowledge) => {
      const wanted = roomOf(data?.room);
      for (const room of wanted) await socket[how](room);
      acknowledge?.(
        wanted.length > 0 ? { success: true } : { success: false, message: `No room "${data?.room}"` },
      );
    };
    socket.on(SocketEvents.JoinRoom, change('join'));
    socket.on(SocketEvents.LeaveRoom, change('leave'));
    for (const [event, handle] of Object.entries(receive)) {
      socket.on(event, (data: unknown) => handle(socket.data, this.send, data));
    }
    if (delayMs) await wait(delayMs, null, { ref: false });
    if (!socket.connected) return;
    const data = initialData(this.world, socket.data);
    socket.emit(
      SocketEvents.InitialData,
      Object.fromEntries(Object.entries(data).filter(([key]) => !omit.includes(key))),
    );
    // Only now, so that nothing else can come first.
    await socket.join([
      ...(deviceId ? [deviceRoom(deviceId)] : []),
      ...joined,
      ...(query.rooms?.split(',').flatMap(roomOf) ?? []),
    ]);
  }

  private typeOf(type: string): LiveType {
    const liveType = liveTypes[type];
    if (!liveType)
      throw new Refusal(404, `The backend does not serve live connections of type "${type}" yet`);
    return liveType;
  }
}

function deviceRoom(deviceId: string): string {
  return `device ${deviceId}`;
}
