import type { SocketTypes } from '@/constants/SharedConstants';
import type { ContentRegistrationMembers } from './ContentRegistrationEnabled';
import type { FetchMembers } from './FetchEnabled';
import { ObservedComponent } from './ObservedComponent';
import type { SocketMembers } from './SocketEnabled';

/**
 * The base of whatever uses a mixin. The mixins are decorators, the outermost on top:
 *
 *     @SocketEnabled(SocketTypes.Game, GameSocketManager)
 *     @FetchEnabled
 *     @observer
 *     export class GameScreen extends ScreenComponent<ScreenProps<'Game'>> {}
 *
 * A decorator cannot add to the type of its class, so the members that the mixins bring are declared here, once.
 * A mixin of a higher floor declares its members in the same way, on a subclass beside it.
 * Only a component that sends on its connection needs to name the `Socket` type.
 */
export interface ScreenComponent<Props = object, Socket extends SocketTypes = never>
  extends ObservedComponent<Props>,
    ContentRegistrationMembers,
    FetchMembers,
    SocketMembers<Socket> {}

// biome-ignore lint/correctness/noUnusedVariables: the interface above uses `Socket`.
export abstract class ScreenComponent<Props, Socket> extends ObservedComponent<Props> {}
