import { isNil, omitBy } from 'es-toolkit';
import { reaction } from 'mobx';
import type { Component } from 'react';
import { Api } from '@/api/Api';
import { listenersOf, type Socket } from '@/api/sockets/Socket';
import type {
  SocketHandlers,
  SocketListeners,
  SocketParams,
  SocketSends,
} from '@/api/sockets/SocketProtocol';
import { SocketTypeTable } from '@/api/sockets/SocketTypeTable';
import { SocketEvents, type SocketTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { AppBlurHandler, AppFocusHandler } from '@/core/AppStateHandler';
import { PlatformInfo } from '@/core/PlatformInfo';
import { tellOfReturn } from '@/core/returns';
import { invariant } from '@/core/tools/invariant';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { listenToReconnect } from '@/platform/device/connection';
import { AccountFollower } from './AccountFollower';
import type { AnyClass } from './AnyClass';
import type { FetchOptions } from './FetchEnabled';

/** What a component declares for its connection. */
interface SocketDeclaration<
  Params = object,
  Handlers = Record<string, (data: never, isAfterGap: boolean) => unknown>,
> {
  /** Read anew for each connection: a getter can name what the component shows by then. */
  readonly Params?: Params;
  readonly SocketHandlers?: Handlers;
  /** The connection was closed, or would have been. */
  OnSocketDisposed?(): void;
}

/**
 * How a component makes good what it missed without a connection: by the next one's first data or, without a handler
 * for that, by its `Default` request, which is then repeated in silence.
 */
type CatchingUp =
  | { readonly SocketHandlers: { readonly InitialData: unknown } }
  | { readonly Fetch: { readonly Default: unknown } };

/** `Known`, with every other key that the component's `Member` has forbidden. */
type Exactly<Known, Screen, Member> = Known & {
  readonly [Key in Exclude<keyof Screen[Member & keyof Screen], keyof Known>]?: never;
};

/** A component whose declarations fit the type. */
type Fitting<Type extends SocketTypes, Screen> = SocketDeclaration<
  Exactly<SocketParams<Type>, Screen, 'Params'>,
  Exactly<SocketHandlers<Type>, Screen, 'SocketHandlers'>
> &
  (object extends SocketParams<Type> ? unknown : { readonly Params: object }) &
  CatchingUp &
  Pick<SocketMembers<Type>, 'SocketType'>;

export interface SocketProps {
  /** With it, the connection rests while another screen covers this one. */
  navigation?: { addListener(event: 'focus' | 'blur', listener: () => void): () => void };
  /** While it holds there is no connection, of whatever type. It reads observables, and is taken once. */
  isOffStage?: () => boolean;
  /** Called with true when the connection is lost or opened again, and with false once its data is there. */
  onSocketStateChange?(isConnecting: boolean): void;
}

/** What the component gains. */
export interface SocketMembers<Type extends SocketTypes> {
  readonly SocketType?: Type;
  /** Opens the connection, unless there is one. */
  _handleInitializeSocket(): void;
  _handleDisposeSocket(): void;
  /** Rooms outlast the connection: the next one joins them as it opens. */
  _handleJoinRoom(room: string): void;
  _handleLeaveRoom(room: string): void;
  /** Does nothing without a connection. A function as the last argument is called with the server's answer. */
  SendSocketEvent(...event: SocketSends<Type>): void;
}

/**
 * Gives a component a live connection for as long as it is mounted and in view, always as the active account. The
 * `manager` writes into the shared models and stores what is there for all of the app, after the component's handlers.
 */
export function SocketEnabled<Type extends SocketTypes>(
  socketType: Type,
  manager: SocketListeners<NoInfer<Type>> = {},
) {
  return <Class extends AnyClass<Component>>(
    ComponentClass: Class & AnyClass<Fitting<Type, InstanceType<Class>>>,
    _context?: ClassDecoratorContext,
  ): Class => {
    const { displayName = ComponentClass.name } = ComponentClass as { displayName?: string };

    // Private names, because the component's own fields live on the same instance.
    class SocketEnabledWrapper extends (ComponentClass as AnyClass as AnyClass<
      Component<SocketProps> &
        SocketDeclaration & { Request?(name: 'Default', options: FetchOptions): Promise<void> }
    >) {
      static readonly displayName = displayName;

      readonly SocketType = socketType;
      #socket: Socket | null = null;
      #isFocused = true;
      /** Would be connected, were it not for an account switch or a wait off stage. */
      #isWanted = false;
      /** Pushes may have been missed since the component last heard how things stand. */
      #isBehind = false;
      /** The server was out of reach, for requests as well. */
      #isCutOff = false;
      #hasConnected = false;
      readonly #rooms = new Set<string>();
      readonly #isOffStage = this.props.isOffStage;
      readonly #stops: (() => void)[] = [];
      readonly #account = new AccountFollower({
        leave: () => this.#close(),
        enter: () => this.#isWanted && this.#startAfresh(),
      });

      override componentDidMount() {
        // The component first: rooms that it joins here are in the first handshake.
        super.componentDidMount?.();
        const info = SocketTypeTable[socketType];
        invariant(info, `validation not defined for ${socketType} socket`);
        for (const [key, message] of Object.entries(info.required ?? {})) {
          invariant((this.Params as Record<string, unknown> | undefined)?.[key], message);
        }
        this.#account.Start();
        this._handleInitializeSocket();

        const { navigation } = this.props;
        if (navigation && !info.isKeptAlive) {
          this.#stops.push(
            navigation.addListener('focus', this.#handleFocus),
            navigation.addListener('blur', this.#handleBlur),
          );
        }
        if (this.#isOffStage) this.#stops.push(reaction(this.#isOffStage, this.#handleStage));
        this.#stops.push(listenToReconnect(this.#handleNetwork));
        // A browser's page goes on in the background.
        if (AppConfig.IsWeb) return;
        AppFocusHandler.Register(this.#handleAppFocus);
        AppBlurHandler.Register(this.#handleAppBlur);
      }

      override componentWillUnmount() {
        this.#account.Stop();
        this._handleDisposeSocket();
        AppFocusHandler.Unregister(this.#handleAppFocus);
        AppBlurHandler.Unregister(this.#handleAppBlur);
        for (const stop of this.#stops.splice(0)) stop();
        super.componentWillUnmount?.();
      }

      /** On a phone, a connection that went down with the network would only find out most of a minute later. */
      readonly #handleNetwork = () => {
        if (!this.#socket) return;
        this.#close();
        this._handleInitializeSocket();
      };

      readonly #handleStage = (isOffStage: boolean) => {
        if (isOffStage) this.#close();
        else if (this.#isWanted) this._handleInitializeSocket();
      };

      readonly #handleFocus = () => {
        this.#isFocused = true;
        this._handleInitializeSocket();
      };

      readonly #handleBlur = () => {
        this.#isFocused = false;
        if (!ModalStore.HasActiveModals) this._handleDisposeSocket();
      };

      readonly #handleAppFocus = () => {
        if (this.#isFocused) this._handleInitializeSocket();
      };

      readonly #handleAppBlur = () => {
        if (this.#isFocused) this._handleDisposeSocket();
      };

      _handleInitializeSocket() {
        this.#isWanted = true;
        if (this.#socket) return;
        const { Class: SocketClass, needsAccount } = SocketTypeTable[socketType];
        if (this.#isOffStage?.() || (needsAccount && !Api.HasAuthInfo)) {
          this.#isBehind = true;
          return;
        }
        this.#socket = new SocketClass({
          ...this.Params,
          ...this.#session,
          deviceUuid: PlatformInfo.Uuid,
          deviceVersion: PlatformInfo.Version,
          deviceType: PlatformInfo.Type,
          listeners: [
            ...listenersOf({ disconnect: this.#handleLoss, connect_error: this.#fallBehind }),
            ...listenersOf({ ...this.SocketHandlers, InitialData: this.#catchUp }),
            ...listenersOf(manager),
          ],
        });
        // One that comes back by itself must name what the component holds by then, or the gap is never filled.
        this.#socket.ComeBackWith(() => ({ ...omitBy({ ...this.Params }, isNil), ...this.#session }));
        if (this.#isBehind && this.#hasConnected) this.props.onSocketStateChange?.(true);
        this.#hasConnected = true;
      }

      readonly #fallBehind = () => {
        this.#isBehind = true;
        this.#isCutOff = true;
      };

      readonly #handleLoss = () => {
        this.#fallBehind();
        this.props.onSocketStateChange?.(true);
      };

      readonly #catchUp = (data: never) => {
        const isAfterGap = this.#isBehind;
        this.#isBehind = false;
        this.props.onSocketStateChange?.(false);
        const { InitialData } = this.SocketHandlers ?? {};
        if (InitialData) InitialData(data, isAfterGap);
        else if (isAfterGap) void this.Request?.('Default', { isRefresh: true, silentRefresh: true });
        if (!this.#isCutOff) return;
        this.#isCutOff = false;
        tellOfReturn();
      };

      /** Under another account the component loads anew as well. */
      #startAfresh() {
        this.#isBehind = false;
        this._handleInitializeSocket();
      }

      _handleDisposeSocket() {
        this.#isWanted = false;
        this.#close();
      }

      #close() {
        this.#socket?.Dispose();
        this.#socket = null;
        this.#isBehind = true;
        this.OnSocketDisposed?.();
      }

      /** What may change while a connection is open, and must be right when it comes back after a loss. */
      get #session() {
        return { rooms: [...this.#rooms].join(',') || undefined, auth: Api.AuthInfoHeader };
      }

      _handleJoinRoom(room: string) {
        this.#rooms.add(room);
        this.SendSocketEvent(SocketEvents.JoinRoom, { room });
      }

      _handleLeaveRoom(room: string) {
        this.#rooms.delete(room);
        this.SendSocketEvent(SocketEvents.LeaveRoom, { room });
      }

      SendSocketEvent(event: string, ...args: unknown[]) {
        this.#socket?.Emit(event, ...args);
      }
    }

    return SocketEnabledWrapper as AnyClass as Class;
  };
}
