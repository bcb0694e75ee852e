import { Server } from 'socket.io';
import type { Id } from '../../src/api/records/common';
import type { SocketPushes } from '../../src/api/sockets/SocketProtocol';
import type { SocketTypes } from '../../src/constants/SharedConstants';

export interface Audience {
  /** What they follow; without it, all connections of the type. */
  topic?: Id;
  /** Only those who have joined this room of the topic. */
  room?: string;
  exceptDeviceId?: string;
}

/** `world.live`: any domain may send on any type of connection. */
export class Pushes {
  readonly io = new Server();

  /** For what takes work to put together. */
  isHeard(type: SocketTypes, audience: Audience): boolean {
    return this.io.sockets.adapter.rooms.has(roomOf(type, audience));
  }

  send<Type extends SocketTypes, Event extends keyof SocketPushes<Type> & string>(
    type: Type,
    audience: Audience,
    event: Event,
    data: SocketPushes<Type>[Event],
  ): void {
    const { exceptDeviceId } = audience;
    this.io
      .to(roomOf(type, audience))
      .except(exceptDeviceId ? deviceRoom(exceptDeviceId) : [])
      .emit(event, data);
  }
}

export function roomOf(type: string, { topic, room }: Audience): string {
  return JSON.stringify([type, topic?.toString(), room]);
}

export function deviceRoom(deviceId: string): string {
  return `device ${deviceId}`;
}
