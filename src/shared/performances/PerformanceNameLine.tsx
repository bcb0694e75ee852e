import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { StatsStore } from '@/core/stores/StatsStore';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { TextColor } from '@/ui/theme/ThemeStore';
import type { BoxScoreModel } from './BoxScoreService';

export interface NameLineOptions {
  hideLabel?: boolean;
  onKivoValuePress?: () => unknown;
  kivoValueIconFill?: string;
}

interface PerformanceNameLineProps extends NameLineOptions {
  boxScore: BoxScoreModel;
  name?: string | null;
  onNamePress?: () => unknown;
}

const { BulletAtEdge } = StyleConstants;

/** Whose performance it is, with its fantasy points, its label and its rating, before which a long name is cut. */
export const PerformanceNameLine = observer(function PerformanceNameLine(props: PerformanceNameLineProps) {
  const { boxScore, name, onNamePress, hideLabel, onKivoValuePress, kivoValueIconFill } = props;
  const { sport, fantasyStats, label, labelColor, value } = boxScore;
  const points = fantasyStats?.[StatsStore.GetFantasyScoringForSport(sport)];
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        <View style={styles.name}>
          <KivoText onPress={onNamePress} style={styles.shrinks}>
            {name || '-'}
          </KivoText>
          {points ? <KivoText color="secondary">{`${BulletAtEdge}${points} fps`}</KivoText> : null}
        </View>
        {label && !hideLabel ? (
          <KivoText color="secondary">
            {BulletAtEdge}
            <KivoText numberOfLines={null} bold color={(labelColor || 'secondary') as TextColor}>
              {label}
            </KivoText>
          </KivoText>
        ) : null}
      </View>
      {value ? <KivoValue value={value} iconFill={kivoValueIconFill} onPress={onKivoValuePress} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 2 },
  // A label that does not fit goes to a second line.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginRight: 8 },
  name: { flexDirection: 'row', maxWidth: '100%' },
  shrinks: { flexShrink: 1 },
});
