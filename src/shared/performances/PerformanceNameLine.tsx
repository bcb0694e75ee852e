/*
 * Draws a row of two parts: a bullet line with the name, the fantasy points and the label, and
 * beside it the rating. The box score supplies everything but the name, which the caller works
 * out, since players and teams are named differently. The player and team displays both pass their
 * name-line options through to here.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { StatsStore } from '@/core/stores/StatsStore';
import { KivoValue } from '@/shared/stats/KivoValue';
import { BulletLine } from '@/ui/text/BulletLine';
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

/** Whose performance it is, with its fantasy points, its label and its rating, before which a long name is cut. */
export const PerformanceNameLine = observer(function PerformanceNameLine(props: PerformanceNameLineProps) {
  const { boxScore, name, onNamePress, hideLabel, onKivoValuePress, kivoValueIconFill } = props;
  const { sport, fantasyStats, label, labelColor, value } = boxScore;
  // The points are kept by scoring system, so the sport's system picks the entry. Without stats
  // this is undefined, and the test below leaves the text out for undefined and for 0 alike.
  const points = fantasyStats?.[StatsStore.GetFantasyScoringForSport(sport)];
  return (
    <View style={styles.line}>
      <BulletLine
        more={
          label && !hideLabel ? (
            <KivoText numberOfLines={null} bold color={(labelColor || 'secondary') as TextColor}>
              {label}
            </KivoText>
          ) : null
        }
        style={styles.texts}
      >
        <KivoText onPress={onNamePress} style={styles.shrinks}>
          {name || '-'}
        </KivoText>
        {points ? (
          <KivoText color="secondary">{`${StyleConstants.BulletAtEdge}${points} fps`}</KivoText>
        ) : null}
      </BulletLine>
      {value ? <KivoValue value={value} iconFill={kivoValueIconFill} onPress={onKivoValuePress} /> : null}
    </View>
  );
});

/**
 * `texts` takes the free width and so holds the rating at the right edge, while `shrinks` lets the
 * name give way.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 2 },
  texts: { flex: 1, marginRight: 8 },
  shrinks: { flexShrink: 1 },
});
