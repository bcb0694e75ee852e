/*
 * Lays out an at-bat: pitches on the left, strike zone on the right, and the batted ball below
 * once the play is complete and fetched. What is shown turns on two facts, whether pitches were
 * tracked and whether there is hit data. The list and the strike zone share one replay, so a press
 * in the first moves the second.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PlayModel } from '@/models/sports/PlayModel';
import { BaseballFieldDisplay } from '@/shared/visuals/baseball/BaseballFieldDisplay';
import { BaseballPitchesList } from '@/shared/visuals/baseball/BaseballPitchesList';
import { BaseballStrikezoneDisplay } from '@/shared/visuals/baseball/BaseballStrikezoneDisplay';
import { useArcReplay } from '@/shared/visuals/baseball/useArcReplay';
import { BaseballHitDataDisplay } from './BaseballHitDataDisplay';

interface BaseballPlayDisplayProps {
  play: PlayModel;
  stadiumCacheKey?: string | null;
  /** Only the page's own answer tells which stadium the ball flies in. */
  hasPlayFetched?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A whole at-bat: pitches, bases and strike zone. A press on a pitch lets it fly again. */
export const BaseballPlayDisplay = observer(function BaseballPlayDisplay(props: BaseballPlayDisplayProps) {
  const { play, stadiumCacheKey, hasPlayFetched, style } = props;
  const { hasPitchTracking, hitData, strikezone, hotColdZoneMap, batSide } = play.additionalInfo ?? {};
  const { pitches } = play.mlbInfo;
  // Unknown tracking counts as tracked; BaseballHitDataDisplay makes the same distinction, and the
  // two must agree.
  const isTracked = hasPitchTracking !== false;
  // A tracked at-bat lists five pitches with a hit and three without. An untracked one lists ten
  // and wraps them, as no strike zone is drawn beside it.
  const trackedPitches = hitData ? 5 : 3;
  // Its press handler goes to the list and the whole result to the strike zone. Both must get the
  // same `pitches` that are passed here.
  const replay = useArcReplay(pitches);
  // The bases stand in the left column just when no trajectory will be drawn, since that brings
  // its own. A completed strikeout shows them here; a tracked hit leaves them to the display
  // below, which waits for the fetch.
  return (
    <View style={style}>
      <View style={styles.row}>
        <View style={styles.left}>
          {pitches.length > 0 && (
            <BaseballPitchesList
              play={play}
              showAllButton
              onPitchPress={replay.onPitchPress}
              pitchesToShow={isTracked ? trackedPitches : 10}
              wrap={!isTracked}
            />
          )}
          {play.isComplete && !(hitData && isTracked) && (
            <BaseballFieldDisplay playerMap={play.expandedInfo?.runnerMap} size={40} style={styles.bases} />
          )}
        </View>
        {isTracked && (
          <BaseballStrikezoneDisplay
            strikezone={strikezone}
            pitches={pitches}
            hotColdZoneMap={hotColdZoneMap}
            batSide={batSide}
            {...replay}
            style={styles.zone}
          />
        )}
      </View>
      {hitData && play.isComplete && hasPlayFetched && (
        <BaseballHitDataDisplay play={play} stadiumCacheKey={stadiumCacheKey} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  left: { flex: 1 },
  bases: { alignSelf: 'center', marginTop: 12, marginRight: 16 },
  zone: { flex: 1, maxWidth: 180, height: 220 },
});
