/*
 * Lays out the tracker tab: the filter on top, the graph below it, and the axes, the zoom control
 * and the share button over the graph. Data flows down from the tracker, while the viewport
 * supplies the scroll offset that the axes follow. Presses on a score and changes of zoom go to
 * the viewport, since they also scroll; removing and clearing players goes straight to the tracker
 * and moves nothing. The whole is wrapped in a captured view, from which the shared picture is
 * taken.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import { clipped } from '@/platform/views/clipped';
import { CapturedView } from '@/shared/sharing/CapturedView';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareIcon } from '@/shared/sharing/ShareIcon';
import { ShareService } from '@/shared/sharing/ShareService';
import { PillToggle } from '@/ui/inputs/PillToggle';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PositionGraphFilters } from './layers/PositionGraphFilters';
import { PositionGraphXAxis } from './layers/PositionGraphXAxis';
import { PositionGraphYAxis } from './layers/PositionGraphYAxis';
import type { Tracker } from './Tracker';
import { TrackerScrollArea } from './TrackerScrollArea';
import type { TrackerViewport } from './TrackerViewport';
import { zoomLevels } from './zoomLevels';

interface TrackerViewProps {
  tracker: Tracker;
  viewport: TrackerViewport;
  /**
   * While it is null there is no share button.
   */
  game: GameModel | null;
  sport: SportTypes;
  /**
   * Comes after the frame's own style, and so wins over it.
   */
  style?: StyleProp<ViewStyle>;
}

/** The graph under its filter, with the axes and controls that lie over it. */
export const TrackerView = observer(function TrackerView(props: TrackerViewProps) {
  const { tracker, viewport, game, sport, style } = props;
  // Both axes get the same layout and spacing as the scroll area, which keeps the ticks level with
  // the nodes.
  const { layout, zoomSpacing: spacing } = tracker;
  const { background, itemBackground, gray1Border } = useContext(ThemeContext);
  // Its `isScreenshotting` takes the share button out of the view and is passed to the filters as
  // well.
  const taker = useScreenshotTaker();

  const share = async () => {
    // The picture has to be finished before the share service is called, as it is part of the
    // arguments.
    if (game) await ShareService.SharePositionGraph({ game, screenshotInfo: await taker.Take() });
  };

  // Order matters here: the axes and the zoom strip come after the scroll area and so lie over it.
  // The axes receive animated values and not numbers, so scrolling moves them without a render.
  return (
    <CapturedView taker={taker} style={[styles.frame, style]}>
      <PositionGraphFilters
        filteredPlayerIds={tracker.filteredPlayerIds}
        playerDataMap={tracker.playerDataMap}
        playerPositionMap={tracker.playerPositionMap}
        onRemovePlayer={tracker.removeFromFilter}
        onClear={tracker.clearFilter}
        isScreenshotting={taker.isScreenshotting}
      />
      <View style={styles.graph}>
        <TrackerScrollArea tracker={tracker} viewport={viewport} sport={sport} />
        <PositionGraphXAxis
          layout={layout}
          spacing={spacing}
          xTicks={tracker.xTicks}
          scrollOffsetX={viewport.scrollOffset.x}
        />
        <PositionGraphYAxis
          layout={layout}
          spacing={spacing}
          yTicks={tracker.yTicks}
          scoreToNumTied={tracker.scoreToNumTied}
          scrollOffsetY={viewport.scrollOffset.y}
          onScorePress={viewport.handleScorePress}
        />
        <View style={styles.zoomStrip}>
          <PillToggle
            options={zoomLevels()}
            value={tracker.zoomLevel}
            onChange={viewport.handleZoomChange}
            isScrollable={false}
            isCentered
            isCompact
            style={[styles.zoom, itemBackground, gray1Border]}
          />
        </View>
      </View>
      {game && !taker.isScreenshotting && (
        <ShareIcon aria-label="Share the tracker" style={[styles.share, background]} onPress={share} />
      )}
    </CapturedView>
  );
});

/**
 * The zoom strip spans the full width to centre its control; `box-none` lets touches beside the
 * control through to the graph. The share button is placed against the frame, not the graph.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, ...clipped },
  graph: { flex: 1, justifyContent: 'center' },
  zoomStrip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 40,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  zoom: { borderWidth: 1, borderRadius: 8, paddingHorizontal: 8, gap: 4 },
  share: { position: 'absolute', right: 0, bottom: 8, width: 40 },
});
