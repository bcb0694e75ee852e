import { observer } from 'mobx-react';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { GoalSimulationFrame } from '@/api/records/playDetails';
import { WindowStore } from '@/core/stores/WindowStore';
import type { PlayModel } from '@/models/sports/PlayModel';
import { AnimationRestartButton } from '@/shared/visuals/AnimationRestartButton';
import { Icon } from '@/ui/icons/Icon';
import { TeamImage } from '@/ui/images/TeamImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { GoalReplay } from './GoalReplay';
import { RinkMarkers } from './RinkMarkers';

/** What a reference to it offers. */
export interface HockeyGoalSimulation {
  startAnimation(): void;
}

interface HockeyGoalSimulationProps {
  ref?: Ref<HockeyGoalSimulation>;
  simulation: readonly GoalSimulationFrame[];
  play: PlayModel;
  /** The rink. */
  children: ReactNode;
}

const HeightPerWidth = 39 / 85;

/** The seconds before a goal, seen from above. It plays once by itself, in whatever width it is given. */
export const HockeyGoalSimulation = observer(function HockeyGoalSimulation(props: HockeyGoalSimulationProps) {
  const { ref, simulation, play, children } = props;
  const { gray2 } = useContext(ThemeContext);
  const [replay] = useState(() => new GoalReplay());
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const startAnimation = () => replay.startAnimation(simulation);
  useImperativeHandle(ref, () => ({ startAnimation }));
  const start = useEffectEvent(startAnimation);
  // Stopped before the markers go: each would end its own move, and so start the next frame.
  useLayoutEffect(() => {
    start();
    return () => replay.stop();
  }, [replay]);

  const width = measuredWidth || WindowStore.Width;
  const height = width * HeightPerWidth;
  // The teams change ends after every period.
  const ends = [play.homeTeam, play.awayTeam];
  const [left, right] = (play.period ?? 1) % 2 === 0 ? ends : ends.reverse();
  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}>
      <View style={styles.ice}>{children}</View>
      <Icon
        name="kivo"
        size={32}
        fill={gray2}
        style={[styles.painted, { left: width / 2 - 15, top: height / 2 - 21 }]}
      />
      <TeamImage team={left} size={18} style={[styles.painted, styles.left, { top: height / 2 - 14 }]} />
      <TeamImage team={right} size={18} style={[styles.painted, styles.right, { top: height / 2 - 15 }]} />
      <RinkMarkers replay={replay} play={play} width={width} height={height} />
      {!replay.isAnimating && <AnimationRestartButton onRestart={startAnimation} style={styles.restart} />}
    </View>
  );
});

/** From either edge: between the blue line and the circles. */
const CrestInset = '28.7%';

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 1 / HeightPerWidth, overflow: 'hidden' },
  ice: { position: 'absolute', top: 0, left: 8, right: 8, bottom: '6.7%' },
  painted: { position: 'absolute' },
  left: { left: CrestInset },
  right: { right: CrestInset },
  restart: { right: 26, bottom: 26 },
});
