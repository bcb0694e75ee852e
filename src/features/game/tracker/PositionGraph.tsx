import { actionBound, observable } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { Id } from '@/api/records/common';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { SocketTypes } from '@/constants/SharedConstants';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { AnimationTools } from '@/ui/AnimationTools';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Spinner } from '@/ui/feedback/Spinner';
import type { TabPage } from '@/ui/tabs/TabbedComponent';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { Tracker } from './Tracker';
import { TrackerView } from './TrackerView';
import { TrackerViewport } from './TrackerViewport';

interface PositionGraphProps extends Omit<GamePageProps, 'ref'> {
  /** To be added when the data has arrived. */
  pendingTrackerPlayerId?: Id | null;
  onClearPendingTrackerPlayer?: () => void;
}

/** The Tracker tab: every player's score after each hole of a tournament. Its data comes only by the connection. */
@SocketEnabled(SocketTypes.PositionGraph)
@observer
export class PositionGraph extends ScreenComponent<PositionGraphProps> implements TabPage {
  private readonly tracker = new Tracker();
  private readonly viewport = new TrackerViewport(this.tracker);
  @observable private accessor hasFailed = false;

  get Params() {
    const { gameId, sport } = this.props;
    return { gameId, sport };
  }

  /** The graph does not move the header, which stays as the last page left it. */
  get scrollOffsetY() {
    return this.props.offset;
  }

  SocketHandlers: SocketHandlers<'PositionGraph'> = {
    InitialData: (positions) => {
      const { pendingTrackerPlayerId, onClearPendingTrackerPlayer } = this.props;
      const isFirst = !this.tracker.hasInitiallyLoaded;
      this.tracker.replace(positions ?? {});
      // Whoever comes back finds the part of the graph that they have left.
      if (!pendingTrackerPlayerId) return isFirst && this.viewport.showLeader();
      this.addFilteredPlayer(pendingTrackerPlayerId);
      onClearPendingTrackerPlayer?.();
    },

    Updated: (positions) => {
      if (!positions || !this.tracker.hasInitiallyLoaded) return;
      AnimationTools.LayoutSlow();
      this.tracker.update(positions);
    },

    connect_error: () => {
      this.hasFailed = true;
    },
  };

  @actionBound private retry() {
    this.hasFailed = false;
    this._handleDisposeSocket();
    this._handleInitializeSocket();
  }

  override componentWillUnmount() {
    this.viewport.stopScrolling();
  }

  addFilteredPlayer(playerId: Id) {
    this.viewport.showPlayer(playerId);
  }

  override render() {
    const { tracker, viewport } = this;
    const { game, sport } = this.props;
    if (!tracker.hasInitiallyLoaded)
      return this.hasFailed ? (
        <LoadFailed load={{ Retry: this.retry }} style={styles.graph} />
      ) : (
        <Spinner useDefaultSpacing />
      );
    if (tracker.nodes.length > 0)
      return (
        <TrackerView tracker={tracker} viewport={viewport} game={game} sport={sport} style={styles.graph} />
      );
    return (
      <KivoText color="secondary" centered numberOfLines={2} style={styles.none}>
        Tracker will be available once the tournament begins
      </KivoText>
    );
  }
}

const styles = StyleSheet.create({
  // The open header pushes the page down, and the game's bar lies over its end.
  graph: { marginBottom: 172 },
  none: { margin: StyleConstants.ScreenPadding },
});
