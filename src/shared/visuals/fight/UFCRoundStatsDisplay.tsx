/*
 * Sets the away and home figures side by side, with an optional prediction bar above. Both parts
 * use the same pair of half-width columns, aligned towards the middle, so the fills grow outwards
 * from the centre and the figures sit close to the divider.
 */
import { clamp } from 'es-toolkit';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FightRoundInfo } from '@/api/records/playDetails';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { FightStatRows } from './FightStatRows';

interface UFCRoundStatsDisplayProps {
  stats: FightRoundInfo['statRows'];
  prediction?: FightRoundInfo['predictionScale'];
  style?: StyleProp<ViewStyle>;
}

/**
 * Keeps a fill within its half: 120 becomes 100% and -5 becomes 0%.
 */
const filled = (percentage: number) => ({ width: `${clamp(percentage, 0, 100)}%` }) as const;

/** The figures of both fighters, under a bar that leans to whoever is taking the round. */
export function UFCRoundStatsDisplay({ stats, prediction, style }: UFCRoundStatsDisplayProps) {
  const { itemBackground, gray1Background, primaryBackground } = useContext(ThemeContext);
  // Without stats the bar goes too, even if there is a prediction.
  if (!stats) return null;
  // Each percentage is of one half, not of the bar: 60 for away covers 60% of the left half, which
  // is 30% of the whole width.
  return (
    <View style={style}>
      {prediction && (
        <View style={[styles.bar, itemBackground]}>
          <View style={styles.away}>
            <View style={[styles.awayFill, primaryBackground, filled(prediction.awayFillPercentage)]} />
          </View>
          <View style={styles.home}>
            <View style={[styles.homeFill, primaryBackground, filled(prediction.homeFillPercentage)]} />
          </View>
        </View>
      )}
      <View style={styles.sides}>
        <View style={styles.away}>
          <FightStatRows fighterStats={stats.away} />
        </View>
        <View style={[styles.divider, gray1Background]} />
        <View style={styles.home}>
          <FightStatRows fighterStats={stats.home} />
        </View>
      </View>
    </View>
  );
}

/**
 * Only the outer corners of the fills are rounded, so the two meet in the middle with straight
 * edges. The divider belongs to the figures alone.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 8, borderRadius: 4, marginBottom: 6 },
  away: { flex: 1, alignItems: 'flex-end' },
  home: { flex: 1, alignItems: 'flex-start' },
  awayFill: { height: 8, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  homeFill: { height: 8, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  sides: { flexDirection: 'row' },
  divider: { width: 1, marginHorizontal: 6 },
});
