import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import type { BoxScoreModel } from './BoxScoreService';
import { PerformanceTopStat } from './PerformanceTopStat';

interface PerformanceInfoProps {
  boxScore: BoxScoreModel;
  style?: StyleProp<ViewStyle>;
}

/** The top stats of a player or a team, in one line. */
export const PerformanceInfo = observer(function PerformanceInfo({ boxScore, style }: PerformanceInfoProps) {
  const { topStats } = boxScore;
  if (!topStats?.length) {
    return (
      <KivoText color="secondary" style={style}>
        Top stats coming soon
      </KivoText>
    );
  }
  return (
    <View style={[styles.line, style]}>
      {topStats.map((stat) => (
        <PerformanceTopStat key={stat.type} stat={stat} isDynamic />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  // A figure that has no room drops out of sight as a whole: half of one would read as another number.
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, height: 33, overflow: 'hidden' },
});
