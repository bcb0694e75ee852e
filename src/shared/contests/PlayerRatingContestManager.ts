/*
 * Ties a contest's socket to the life of a component: the decorator names the socket type, Params
 * says which contest, and the handlers pass what arrives to the parent.
 */
import type { ContestUpdate } from '@/api/records/contests';
import type { SocketHandlers, SocketParams } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled, type SocketProps } from '@/core/screens/SocketEnabled';

type PlayerRatingContestManagerProps = SocketParams<'PlayerRatingContest'> &
  Pick<SocketProps, 'navigation'> & { onChange: (message: { data?: ContestUpdate }) => void };

/** Holds a contest's live connection for as long as it is mounted, and draws nothing. */
@SocketEnabled(SocketTypes.PlayerRatingContest)
export class PlayerRatingContestManager extends ScreenComponent<PlayerRatingContestManagerProps> {
  get Params() {
    const { contestId, contestType, contestNonce } = this.props;
    return { contestId, contestType, contestNonce };
  }

  /**
   * The first data and later updates take the same path, so onChange must cope with both, and with
   * a message that has no data. Reading this.props inside the arrows means the current onChange is
   * called.
   */
  SocketHandlers: SocketHandlers<'PlayerRatingContest'> = {
    InitialData: (message) => this.props.onChange(message),
    Updated: (message) => this.props.onChange(message),
  };

  override render() {
    return null;
  }
}
