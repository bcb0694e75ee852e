import type { Id } from '../../src/api/records/common';
import type { SocketParams, SocketPushes, SocketSends } from '../../src/api/sockets/SocketProtocol';
import type { SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { World } from '../World';

interface LiveConnection<Type extends SocketTypes> {
  /** The parameters come as texts, and any may be missing. */
  query: { [Name in keyof SocketParams<Type>]?: AsText<SocketParams<Type>[Name]> };
  /** Who is connected; null without auth, and for a token that is no longer known. */
  account: Account | null;
}

type AsText<Value> = NonNullable<Value> extends string ? NonNullable<Value> : string;

type InitialData<Type extends SocketTypes> =
  SocketPushes<Type> extends { InitialData: infer Data } ? Data : never;

/** What the client's callback takes, where it sends one along. */
type Acknowledgement<Sent> = Sent extends [unknown, unknown, (answer: infer Answer) => void]
  ? Answer
  : undefined;

type Receivers<Type extends SocketTypes> = {
  readonly [Sent in SocketSends<Type> as Sent[0] & string]?: (
    world: World,
    connection: LiveConnection<Type>,
    data: Sent[1],
  ) => Acknowledgement<Sent>;
};

/** One type of live connection. What happens after its first data is sent with `world.live.send`. */
export interface LiveType<Type extends SocketTypes> {
  /** What the connection follows among those of its type. A `Refusal` turns away one that asks for what is not there. */
  topic?(world: World, connection: LiveConnection<Type>): Id | undefined;
  /** The first thing on every connection: how things stand. */
  initialData?(world: World, connection: LiveConnection<Type>): InitialData<Type>;
  /** From now on pushes reach it: for one that it may have missed. */
  onJoined?(world: World, connection: LiveConnection<Type>): void;
  /** What clients send, by event. The result is the acknowledgement: `success` without one, a failure for a `Refusal`. */
  receive?: Receivers<Type>;
}

export type LiveTypes = { readonly [Type in SocketTypes]?: LiveType<Type> };
