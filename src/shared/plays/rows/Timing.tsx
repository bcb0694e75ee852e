import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import type { Day } from '@/api/records/common';
import { MomentTools } from '@/core/tools/MomentTools';
import type { PlayModel } from '@/models/sports/PlayModel';
import { Separator, type SeparatorProps } from '@/ui/text/Separator';

interface TimingProps extends Pick<SeparatorProps, 'color' | 'style'> {
  // The first of these three that is given makes the text.
  label?: string;
  day?: Day | null;
  play?: PlayModel;
  timingType?: SeparatorProps['type'];
}

/** Parts the rows of a feed by period or by day. */
export const Timing = observer(function Timing(props: TimingProps) {
  const { label, day, play, color, timingType = 'timing', style } = props;
  const display = label || (day ? MomentTools.GetDisplayDate(day) : play?.display.period) || '-';
  return <Separator display={display} type={timingType} color={color} style={[styles.row, style]} />;
});

const styles = StyleSheet.create({ row: { flexGrow: 1 } });
