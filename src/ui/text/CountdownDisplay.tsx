/*
 * Splits the seconds between the store's clock and a given time into parts, and leaves out days
 * and hours that have not filled up. As an observer it follows the observable values it reads
 * while drawing.
 */
import { observer } from 'mobx-react';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Timestamp } from '@/api/records/common';
import { TimeStore } from '@/core/stores/TimeStore';
import { KivoText } from './KivoText';
import { RotatingText } from './RotatingText';

interface CountdownDisplayProps {
  dateTime: Timestamp;
  textType?: ComponentProps<typeof KivoText>['type'];
  /**
   * An empty string leaves the phrase out; only undefined brings the default.
   */
  preText?: string;
  /** Shown alone once the time has come. */
  postText?: string;
  style?: StyleProp<ViewStyle>;
}

/** How long it is until a time, in days, hours and begun minutes. */
export const CountdownDisplay = observer(function CountdownDisplay(props: CountdownDisplayProps) {
  const { dateTime, textType = 'heading4', preText = 'Starts in', postText, style } = props;
  // The difference is now minus the time, so the sign is turned to make what lies ahead positive.
  // At zero the time has come.
  const seconds = -TimeStore.NowSeconds.diff(dateTime, 'second');
  const isAhead = seconds > 0;
  // Whole hours are rounded down and minutes up: 183,870 seconds give 51 hours, thus 2 days and 3
  // hours, and 3065 - 3060 = 5 minutes.
  const allHours = Math.floor(seconds / 3600);
  const days = Math.floor(allHours / 24);
  const look = { type: textType, bold: true };
  const phrase = isAhead ? preText : postText;

  const part = (amount: number, unit: 'd' | 'hr' | 'min') => (
    <View style={styles.part}>
      {unit === 'd' ? (
        <KivoText {...look}>{amount}</KivoText>
      ) : (
        <RotatingText {...look} text={String(amount)} />
      )}
      <KivoText {...look} color="secondary">
        {unit}
      </KivoText>
    </View>
  );

  return (
    <View style={[styles.line, style]}>
      {phrase ? <KivoText {...look}>{phrase}</KivoText> : null}
      {days > 0 && part(days, 'd')}
      {allHours > 0 && part(allHours % 24, 'hr')}
      {isAhead && part(Math.ceil(seconds / 60) - 60 * allHours, 'min')}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
