import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Timestamp } from '@/api/records/common';
import { TimeStore } from '@/core/stores/TimeStore';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CountdownTimerProps extends Pick<KivoTextProps, 'type' | 'color'> {
  dateTime: Timestamp;
  style?: StyleProp<ViewStyle>;
}

/** The two largest units that are left. Of them only the seconds are shown at 0. */
function partsOf(totalSeconds: number): { unit: 'd' | 'h' | 'm' | 's'; count: number }[] {
  const parts = [
    { unit: 'd', count: Math.floor(totalSeconds / 86_400) },
    { unit: 'h', count: Math.floor(totalSeconds / 3600) % 24 },
    { unit: 'm', count: Math.floor(totalSeconds / 60) % 60 },
    { unit: 's', count: totalSeconds % 60 },
  ] as const;
  const shown = parts.filter(({ unit, count }) => count > 0 || unit === 's');
  const first = parts.indexOf(shown[0]);
  return shown.filter((part) => parts.indexOf(part) <= first + 1);
}

/** The time left of an auction or an offer. It alone follows the seconds, so that nothing around it is drawn again. */
export const CountdownTimer = observer(function CountdownTimer(props: CountdownTimerProps) {
  const { dateTime, type = 'default', color, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  const left = Math.floor((Date.parse(dateTime) - TimeStore.NowSeconds.valueOf()) / 1000);
  const look = { type, color, bold: true };
  return (
    <View role="timer" style={[styles.timer, style]}>
      <Icon name="alarmClock" size={12} fill={color === 'secondary' ? secondaryTextColor : undefined} />
      {partsOf(Math.max(0, left || 0)).map(({ unit, count }) => (
        <View key={unit} style={[StyleConstants.Row, unit === 's' && styles.seconds]}>
          {unit === 'd' ? (
            <KivoText {...look} disableFontSizeScaling>
              {count}
            </KivoText>
          ) : (
            <RotatingText {...look} text={count} />
          )}
          {unit !== 's' && (
            <KivoText {...look} disableFontSizeScaling>
              {unit}
            </KivoText>
          )}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  timer: { ...StyleConstants.Row, justifyContent: 'center', gap: 4 },
  seconds: { minWidth: 22 },
});
