import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { SoccerPlayTypes } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { PenaltyShootoutDisplay } from '@/shared/visuals/PenaltyShootoutDisplay';
import { PlayBuildUpDisplay, type PlayBuildUpDisplayProps } from './PlayBuildUpDisplay';
import { SoccerExpectedStats } from './SoccerExpectedStats';
import { SoccerGoal } from './SoccerGoal';
import { SoccerPossessionContributors } from './SoccerPossessionContributors';
import { SoccerPossessionStats } from './SoccerPossessionStats';
import { SoccerRecentPenalties } from './SoccerRecentPenalties';

type SoccerPlayContextDisplayProps = Omit<PlayBuildUpDisplayProps, 'additionalInfo' | 'compact' | 'style'>;

const { Goal, ShotOnGoal, ShotOffTarget, ShootoutGoal, ShootoutAttSaved, ShootoutAttMissed } =
  SoccerPlayTypes;
const ShotTypes: readonly unknown[] = [Goal, ShotOnGoal, ShotOffTarget];
const ShootoutTypes: readonly unknown[] = [ShootoutGoal, ShootoutAttSaved, ShootoutAttMissed];

/** The picture of a soccer play in its card: a shootout, a shot, or the move that led to anything else. */
export const SoccerPlayContextDisplay = observer(function SoccerPlayContextDisplay(
  props: SoccerPlayContextDisplayProps,
) {
  const { play } = props;
  const { type, additionalInfo } = play;
  if (!additionalInfo) return null;
  const { shotY, shotZ, expectedStats, possessionStats, recentPenalties } = additionalInfo;
  const width = props.viewWidth || WindowStore.Width;

  if (type === SoccerPlayTypes.PenaltyAwarded && recentPenalties?.length) {
    return <SoccerRecentPenalties play={play} viewWidth={width} isExpanded />;
  }

  if (ShootoutTypes.includes(type)) {
    return (
      <View style={styles.row}>
        <PenaltyShootoutDisplay play={play} style={styles.rest} />
        {play.display.showShotGoal && (
          <View style={styles.beside}>
            <SoccerGoal viewWidth={0.35 * width} shotY={shotY} shotZ={shotZ} />
            <SoccerExpectedStats expectedStats={expectedStats} />
          </View>
        )}
      </View>
    );
  }

  if (!ShotTypes.includes(type)) {
    return (
      <View style={styles.move}>
        <SoccerPossessionStats play={play} />
        <SoccerPossessionContributors play={play} />
        <PlayBuildUpDisplay {...props} additionalInfo={additionalInfo} viewWidth={width} />
      </View>
    );
  }

  const half = 0.45 * width;
  return (
    <View style={styles.row}>
      <View style={[styles.halfField, { width: half }]}>
        <PlayBuildUpDisplay
          {...props}
          additionalInfo={additionalInfo}
          viewWidth={2 * half}
          fieldHorizontalMargin={0}
          compact
          // The home side attacks to the right.
          style={play.teamId === play.homeTeamId && { left: -half }}
        />
      </View>
      <View style={[styles.rest, styles.beside]}>
        <SoccerGoal viewWidth={half} shotY={shotY} shotZ={shotZ} />
        <SoccerExpectedStats expectedStats={possessionStats?.expectedStats} />
        <SoccerPossessionStats play={play} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  beside: { alignItems: 'center', justifyContent: 'space-between', gap: 4, overflow: 'hidden' },
  move: { alignItems: 'flex-start', gap: 8, overflow: 'hidden' },
  halfField: { alignSelf: 'flex-start', borderRadius: 8, overflow: 'hidden' },
});
