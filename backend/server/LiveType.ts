import type { Id } from '../../src/api/records/common';
import type { SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { World } from '../World';

export interface LiveConnection {
  query: Partial<Record<string, string>>;
  /** Who is connected; null without auth, and for a token that is no longer known. */
  account: Account | null;
}

/** One type of live connection. What happens after its first data is sent with `world.live.send`. */
export interface LiveType {
  /** What the connection follows among those of its type. A `Refusal` turns away one that asks for what is not there. */
  topic?(world: World, connection: LiveConnection): Id | undefined;
  /** The first thing on every connection: how things stand. */
  initialData?(world: World, connection: LiveConnection): object;
  /** What clients send, by event. The result is the acknowledgement: `success` without one, a failure for a `Refusal`. */
  receive?: Readonly<Record<string, (world: World, connection: LiveConnection, data: never) => unknown>>;
}

export type LiveTypes = { readonly [Type in SocketTypes]?: LiveType };
