/*
 * Chooses what to draw for a hockey play from two separate tests. The play's type decides on the
 * shootout, and the presence of a goal simulation in its expanded info decides on the replay. A
 * play that meets neither draws nothing.
 */
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { HockeyPlayTypes } from '@/constants/SharedConstants';
import type { PlayModel } from '@/models/sports/PlayModel';
import { PenaltyShootoutDisplay } from '@/shared/visuals/PenaltyShootoutDisplay';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { HockeyGoalSimulation } from './HockeyGoalSimulation';
import { HockeyRinkSvg } from './HockeyRinkSvg';

const { ShootoutGoal, ShootoutMissedShot, ShootoutShotOnGoal } = HockeyPlayTypes;
/**
 * Typed as unknown so that `includes` accepts the play's type whatever its own declared type is.
 */
const ShootoutTypes: readonly unknown[] = [ShootoutGoal, ShootoutMissedShot, ShootoutShotOnGoal];

/** The picture of a hockey play: how the shootout stands, the replay of a goal, or both. */
export const HockeyPlayContextDisplay = observer(function HockeyPlayContextDisplay({
  play,
}: {
  play: PlayModel;
}) {
  const { goalSimulation } = play.expandedInfo ?? {};
  // The boundary surrounds the replay alone, so an error while drawing it leaves the shootout
  // standing. The rink goes in as a child, for the replay to lay its markers over.
  return (
    <>
      {ShootoutTypes.includes(play.type) && <PenaltyShootoutDisplay play={play} style={styles.shootout} />}
      {goalSimulation && (
        <ErrorBoundary>
          <HockeyGoalSimulation simulation={goalSimulation} play={play}>
            <HockeyRinkSvg />
          </HockeyGoalSimulation>
        </ErrorBoundary>
      )}
    </>
  );
});

const styles = StyleSheet.create({ shootout: { marginTop: 8, paddingVertical: 0 } });
