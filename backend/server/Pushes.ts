import { Server } from 'socket.io';
import type { Id } from '../../src/api/records/common';
import type { SocketPushes } from '../../src/api/sockets/SocketProtocol';
import type { SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';

/** A connection of any type. */
export interface Listener {
  query: Partial<Record<string, string>>;
  account: Account | null;
}

interface Audience {
  /** What they follow; without it, all connections of the type. */
  topic?: Id;
  /** Only those who have joined this room of the topic. */
  room?: string;
  exceptDeviceId?: string;
  /** For what not all of them may see. */
  only?: (listener: Listener) => boolean;
}

/** `world.live`: any domain may send on any type of connection. */
export class Pushes {
  readonly io = new Server();

  /** For what takes work to put together. */
  isHeard(type: SocketTypes, audience: Audience): boolean {
    return this.io.sockets.adapter.rooms.has(roomOf(type, audience));
  }

  listeners(type: SocketTypes, audience: Audience): Listener[] {
    return this.socketsOf(type, audience).map(({ data }) => data);
  }

  send<Type extends SocketTypes, Event extends keyof SocketPushes<Type> & string>(
    type: Type,
    audience: Audience,
    event: Event,
    data: SocketPushes<Type>[Event],
  ): void {
    const { exceptDeviceId, only } = audience;
    const leftOut = only ? this.socketsOf(type, audience).filter((socket) => !only(socket.data)) : [];
    this.io
      .to(roomOf(type, audience))
      .except(exceptDeviceId ? deviceRoom(exceptDeviceId) : [])
      .except(leftOut.map(({ id }) => id))
      .emit(event, data);
  }

  private socketsOf(type: SocketTypes, audience: Audience) {
    const { adapter, sockets } = this.io.sockets;
    return [...(adapter.rooms.get(roomOf(type, audience)) ?? [])].flatMap((id) => sockets.get(id) ?? []);
  }
}

export function roomOf(type: string, { topic, room }: Audience): string {
  return JSON.stringify([type, topic?.toString(), room]);
}

export function deviceRoom(deviceId: string): string {
  return `device ${deviceId}`;
}
