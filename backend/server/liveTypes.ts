import { SocketTypes } from '../../src/constants/SharedConstants';
import { commentsType } from '../comments/commentsType';
import { gameType } from '../games/gameType';
import { homeType, scoresType } from '../home/gameListTypes';
import { userType } from '../users/userType';
import type { World } from '../World';
import type { LiveConnection } from './LiveChannel';

/** To all who follow the topic, apart from one device. */
export type Send = (topic: string, event: string, data: unknown, exceptDeviceId?: string) => void;

/** What a type of live connection sends, and to whom. */
export interface LiveType {
  /** Refuses a connection that asks for something that is not there. */
  check?(world: World, connection: LiveConnection): void;
  /** What the connection follows, as names that `listen` sends to. */
  topics(connection: LiveConnection): string[];
  /** The first thing on every connection: how things stand. */
  initialData(world: World, connection: LiveConnection): Record<string, unknown>;
  /** Called once, to pass on what happens from then on. */
  listen?(world: World, send: Send): void;
  /** What clients send, by event. */
  receive?: Readonly<Record<string, (connection: LiveConnection, send: Send, data: unknown) => void>>;
}

export const liveTypes: Readonly<Record<string, LiveType>> = {
  [SocketTypes.User]: userType,
  [SocketTypes.Home]: homeType,
  [SocketTypes.Scores]: scoresType,
  [SocketTypes.Game]: gameType,
  [SocketTypes.Comments]: commentsType,
};
