import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { ExpectedStat, SoccerShotInfo } from '@/api/records/playDetails';
import { SoccerPlayTypes } from '@/constants/SharedConstants';
import { WindowStore } from '@/core/stores/WindowStore';
import { PenaltyShootoutDisplay } from '@/shared/visuals/PenaltyShootoutDisplay';
import { hasCoordinates } from './goalLayout';
import { PlayBuildUpDisplay, type PlayBuildUpDisplayProps } from './PlayBuildUpDisplay';
import { SoccerExpectedStats } from './SoccerExpectedStats';
import { SoccerGoal } from './SoccerGoal';
import { SoccerMoveDetails } from './SoccerMoveDetails';
import { SoccerPossessionContributors } from './SoccerPossessionContributors';
import { SoccerPossessionStats } from './SoccerPossessionStats';
import { SoccerRecentPenalties } from './SoccerRecentPenalties';

interface SoccerPlayContextDisplayProps extends Omit<PlayBuildUpDisplayProps, 'additionalInfo' | 'compact'> {
  /** The play's unless said. */
  additionalInfo?: SoccerShotInfo;
  /** In a card, not on the play's page. */
  isExpanded?: boolean;
}

const { Goal, ShotOnGoal, ShotOffTarget, ShootoutGoal, ShootoutAttSaved, ShootoutAttMissed } =
  SoccerPlayTypes;
const ShotTypes: readonly unknown[] = [Goal, ShotOnGoal, ShotOffTarget];
const ShootoutTypes: readonly unknown[] = [ShootoutGoal, ShootoutAttSaved, ShootoutAttMissed];

/** The picture of a soccer play: the taker's earlier penalties, a shootout, a shot, or the move that led to anything else. */
export const SoccerPlayContextDisplay = observer(function SoccerPlayContextDisplay(
  props: SoccerPlayContextDisplayProps,
) {
  const { play, isExpanded, additionalInfo = play.additionalInfo, style } = props;
  const { type } = play;
  if (!additionalInfo) return null;
  const { shotY, shotZ, expectedStats, possessionStats, recentPenalties } = additionalInfo;
  const width = props.viewWidth || WindowStore.Width;
  // On the page, goals are sized by the window, its margins included.
  const fullWidth = isExpanded ? width : WindowStore.Width;
  const isShot = ShotTypes.includes(type);

  const renderShot = (bars?: readonly ExpectedStat[]) =>
    play.display.showShotGoal && (
      <View style={styles.shot}>
        <SoccerGoal viewWidth={0.35 * fullWidth} shotY={shotY} shotZ={shotZ} />
        <SoccerExpectedStats expectedStats={bars} />
      </View>
    );

  if (type === SoccerPlayTypes.PenaltyAwarded && recentPenalties?.length) {
    return <SoccerRecentPenalties play={play} viewWidth={fullWidth} isExpanded={isExpanded} />;
  }

  if (ShootoutTypes.includes(type)) {
    return (
      <View style={styles.shootout}>
        <PenaltyShootoutDisplay play={play} style={[styles.marks, style]} />
        {renderShot(expectedStats)}
      </View>
    );
  }

  if (!isExpanded) {
    return (
      <SoccerMoveDetails
        key={play.id}
        {...props}
        additionalInfo={additionalInfo}
        wrapContributors={isShot && hasCoordinates(additionalInfo)}
        shot={renderShot(possessionStats?.expectedStats)}
      />
    );
  }

  if (!isShot) {
    return (
      <View style={styles.move}>
        <SoccerPossessionStats play={play} />
        <SoccerPossessionContributors play={play} hideJersey />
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
          style={[style, play.teamId === play.homeTeamId && { left: -half }]}
        />
      </View>
      <View style={[styles.rest, styles.beside]}>
        <SoccerGoal viewWidth={half} shotY={shotY} shotZ={shotZ} />
        <SoccerExpectedStats expectedStats={possessionStats?.expectedStats} />
        <SoccerPossessionStats play={play} style={styles.centredStats} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  // On a narrow phone the goal goes below the marks, whose usual five stay in one line.
  shootout: { flexDirection: 'row', flexWrap: 'wrap' },
  marks: { flex: 1, minWidth: 144 },
  beside: { alignItems: 'center', justifyContent: 'space-between', gap: 4, overflow: 'hidden' },
  // As much as the last cell keeps free on its right. Too many figures are cut at the end, not at both.
  centredStats: { maxWidth: '100%', marginLeft: 10 },
  shot: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  move: { overflow: 'hidden' },
  halfField: { alignSelf: 'flex-start', borderRadius: 8, overflow: 'hidden' },
});
