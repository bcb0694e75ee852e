/*
 * Draws the field as layers laid over one another: yard lines, a grey track, the bar of the drive,
 * the line to gain and the logo. The first layout tells the width, which measureField turns into
 * distances from the defended end. Each distance is then set on the side that `defends` names, so
 * the same numbers serve a drive in either direction.
 */
import { memo, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { FootballYardLines } from '@/shared/games/FootballYardLines';
import { TeamImage } from '@/ui/images/TeamImage';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { measureField } from './measureField';

interface FootballFieldProps {
  /** The team with the ball. */
  team?: TeamRecord;
  /**
   * The side from which the offsets count: it becomes the style key `left` or `right`.
   */
  defends: 'left' | 'right';
  yardsToEndzone: number;
  distanceToGo: number;
  isUrgent?: boolean;
}

const BallSize = 24;

/** The field from the side: the drive from the team's own goal line, its logo as the ball, the line to gain. */
export const FootballField = memo(function FootballField(props: FootballFieldProps) {
  const { team, defends, isUrgent } = props;
  const { gray2Background, primaryBackground, redBackground, yellowBackground } = useContext(ThemeContext);
  // Zero until the first layout, and until then the track alone is drawn.
  const [width, setWidth] = useState(0);
  // At a width of 330 with 75 yards to the end zone, the goal line is at 15 and the ball at 90, so
  // the bar is 75 long and the logo, 24 wide, starts at 78 to be centred on the ball.
  const { hashWidth, goalLine, ball, lineToGain } = measureField(width, props);
  return (
    <View style={styles.field} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && <FootballYardLines hashWidth={hashWidth} />}
      <View style={[styles.bar, styles.track, gray2Background]} />
      {width > 0 && (
        <>
          <View
            style={[
              styles.bar,
              isUrgent ? redBackground : primaryBackground,
              { [defends]: goalLine, width: ball - goalLine },
            ]}
          />
          <View style={[styles.lineToGain, yellowBackground, { [defends]: lineToGain - 1 }]} />
          <View style={[styles.ball, { [defends]: ball - BallSize / 2 }]}>
            <TeamImage team={team} size={BallSize} />
          </View>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  field: { flex: 1, height: 24, marginBottom: 3 },
  bar: { position: 'absolute', top: 4, height: 6, borderRadius: 3 },
  track: { left: 0, right: 0 },
  lineToGain: { position: 'absolute', top: -1, width: 2, height: 16, borderRadius: 1 },
  ball: { position: 'absolute', top: -5 },
});
