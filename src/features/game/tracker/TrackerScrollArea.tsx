/*
 * Draws the scrollable part of the graph and passes its gestures on to the viewport. Positions
 * come from the tracker's layout and zoom spacing, which the lines and dividers are computed from
 * as well, so heads and paths meet. The viewport holds the ref of the scroll view, learns its
 * width through `onLayout`, and gets the offset written into its animated value. A drag by the
 * user stops a scroll that is still running.
 */
import { observer } from 'mobx-react';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { SportTypes } from '@/constants/SharedConstants';
import { AppConfig } from '@/core/AppConfig';
import { TwoWayScrollView } from '@/platform/scrolling/TwoWayScrollView';
import { centreX, centreY } from './geometry';
import { PositionGraphLines } from './layers/PositionGraphLines';
import { PositionGraphNode } from './layers/PositionGraphNode';
import { PositionGraphRoundDividers } from './layers/PositionGraphRoundDividers';
import type { Tracker } from './Tracker';
import type { TrackerViewport } from './TrackerViewport';

interface TrackerScrollAreaProps {
  tracker: Tracker;
  viewport: TrackerViewport;
  sport: SportTypes;
}

/** All that scrolls: the ends of the rounds, the players' paths and their heads. */
export const TrackerScrollArea = observer(function TrackerScrollArea(props: TrackerScrollAreaProps) {
  const { tracker, viewport, sport } = props;
  // Read during the render, so that the observer draws again when one of them changes.
  const { layout, zoomSpacing, playerDataMap, filteredPlayers, playerPositionMap } = tracker;
  const { avatarSize, showAvatars } = zoomSpacing;
  // Built once for each viewport, so that a render in the middle of a pinch, such as the one after
  // a change of level, does not replace the gesture. Its handlers change observables and start
  // animations, so they run on the JS thread.
  const pinch = useMemo(
    () => Gesture.Pinch().runOnJS(true).onBegin(viewport.handlePinchBegin).onUpdate(viewport.handlePinch),
    [viewport],
  );

  // The wrapper must not be collapsed: the gesture detector needs a native view to attach to.
  // Levels without avatars show only paths and dividers, and later holes lie over earlier ones by
  // their `zIndex`.
  const area = (
    <View collapsable={false} style={styles.area}>
      <TwoWayScrollView
        ref={viewport.scrollView}
        testID="tracker"
        contentWidth={layout.contentWidth}
        contentHeight={layout.contentHeight}
        animatedOffset={viewport.scrollOffset}
        onLayout={viewport.handleLayout}
        onScrollBeginDrag={viewport.stopScrolling}
        style={styles.fill}
      >
        <PositionGraphRoundDividers roundDividers={tracker.roundDividers} layout={layout} />
        <PositionGraphLines
          lines={tracker.lines}
          layout={layout}
          filteredPlayers={filteredPlayers}
          playerPositionMap={playerPositionMap}
        />
        {showAvatars &&
          tracker.occupiedNodes.map(({ key, order, netScore, playerIds }) => {
            const left = centreX(order, layout, zoomSpacing);
            // `left` stays at the centre of the node, while `top` is moved up by half an avatar: a
            // centre at 100 with an avatar of 40 gives 80.
            const top = centreY(netScore, layout, zoomSpacing) - avatarSize / 2;
            return (
              <PositionGraphNode
                key={key}
                playerIds={playerIds}
                playerDataMap={playerDataMap}
                filteredPlayers={filteredPlayers}
                playerPositionMap={playerPositionMap}
                avatarSize={avatarSize}
                sport={sport}
                left={left}
                top={top}
                zIndex={order}
                onPress={viewport.handleNodePress}
              />
            );
          })}
      </TwoWayScrollView>
    </View>
  );
  // On the web there is no pinch, and the zoom control alone changes the level. The return stands
  // after `useMemo` because hooks have to run in every render.
  if (AppConfig.IsWeb) return area;
  return (
    <GestureDetector gesture={pinch} touchAction="manipulation">
      {area}
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1, marginBottom: 16 },
  fill: { flex: 1 },
});
