/*
 * Ties a socket connection to a component's life and forwards each push to the matching callback
 * prop. It draws nothing and keeps no trivia data itself.
 */
import { Component } from 'react';
import type { Id } from '@/api/records/common';
import type { SocketHandlers, SocketPushes } from '@/api/sockets/SocketProtocol';
import { SocketEvents, SocketTypes, TriviaSocketEvents } from '@/constants/SharedConstants';
import { SocketEnabled, type SocketMembers } from '@/core/screens/SocketEnabled';

type Pushes = SocketPushes<'Trivia'>;

/**
 * Builds the props from the protocol: StateUpdated becomes onStateUpdated, with that event's own
 * payload type.
 */
type TriviaManagerProps = { triviaId: Id } & {
  [Event in keyof Pushes as `on${Event}`]: (data: Pushes[Event]) => void;
};

/**
 * Merges with the class of the same name, which adds the socket members to its type without any
 * code.
 */
export interface TriviaManager extends SocketMembers<'Trivia'> {}

/** Holds a trivia's connection, and hands on what comes over it. */
@SocketEnabled(SocketTypes.Trivia)
export class TriviaManager extends Component<TriviaManagerProps> {
  get Params() {
    return { triviaId: this.props.triviaId };
  }

  /**
   * The arrows read the props when a push arrives, so a callback changed by the parent takes
   * effect without new handlers.
   */
  SocketHandlers: SocketHandlers<'Trivia'> = {
    [SocketEvents.InitialData]: (data) => this.props.onInitialData(data),
    [TriviaSocketEvents.StateUpdated]: (data) => this.props.onStateUpdated(data),
    [TriviaSocketEvents.ViewerCountUpdated]: (data) => this.props.onViewerCountUpdated(data),
    [TriviaSocketEvents.UserStatusUpdated]: (data) => this.props.onUserStatusUpdated(data),
    [TriviaSocketEvents.RankDisplayUpdated]: (data) => this.props.onRankDisplayUpdated(data),
  };

  override render() {
    return null;
  }
}
