/*
 * Draws one stat for two teams: the figures on either side of the label, and beneath them a bar
 * split in proportion to the amounts. `amountOf` turns each stat into a number, `awayShare` turns
 * the pair into the away part, and the home part fills the rest.
 */
import { clamp, isEqual } from 'es-toolkit';
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GameHeadToHeadStatProps {
  awayStat: StatValueRecord;
  homeStat?: StatValueRecord;
  awayColor: string;
  homeColor: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `||` also passes over 0 and NaN, so a `headToHeadValue` that is absent, zero or not numeric
 * gives way to `value`. Text such as '12-30' in both counts as 0.
 */
const amountOf = (stat?: StatValueRecord) => Number(stat?.headToHeadValue) || Number(stat?.value) || 0;

/** How much of the bar is the away team's, from 0 to 1. */
export function awayShare(awayStat: StatValueRecord, homeStat?: StatValueRecord) {
  const sum = amountOf(awayStat) + amountOf(homeStat);
  // 30 against 10 gives 0.75. Two zeros would divide by zero, so they share the bar evenly. The
  // clamp handles negative amounts: -5 against 10 is -1 and becomes 0.
  return sum > 0 ? clamp(amountOf(awayStat) / sum, 0, 1) : 0.5;
}

/** One stat of both teams, over a bar that they share. Every push brings all stats anew: they compare by content. */
export const GameHeadToHeadStat = memo(function GameHeadToHeadStat(props: GameHeadToHeadStatProps) {
  const { awayStat, homeStat, awayColor, homeColor, style } = props;
  const { gray1Background, backgroundBorder } = useContext(ThemeContext);
  // `??` keeps a displayed 0 and falls to the dash only if both values are missing, as with no
  // `homeStat`.
  const figuresOf = (stat?: StatValueRecord) => (
    <>
      <KivoText bold>{stat?.displayValue ?? stat?.value ?? '-'}</KivoText>
      {stat?.secondaryValue ? (
        <KivoText type="label" color="secondary">
          {stat.secondaryValue}
        </KivoText>
      ) : null}
    </>
  );
  // A share of 0.75 becomes '75%'. `as const` keeps the template type that a style's `width`
  // accepts, where a plain string would not do.
  const width = `${awayShare(awayStat, homeStat) * 100}%` as const;
  return (
    <View style={style}>
      <View style={styles.texts}>
        <View style={styles.side}>{figuresOf(awayStat)}</View>
        <KivoText type="label" color="secondary" style={styles.label}>
          {awayStat.displayLabel ?? awayStat.label}
        </KivoText>
        <View style={[styles.side, styles.home]}>{figuresOf(homeStat)}</View>
      </View>
      <View style={[styles.bar, gray1Background]}>
        <View style={[styles.awayPart, backgroundBorder, { width, backgroundColor: awayColor }]} />
        <View style={[styles.homePart, { backgroundColor: homeColor }]} />
      </View>
    </View>
  );
}, isEqual);

/**
 * The reversed row mirrors the home figures, with the main value at the outer edge. `homePart`
 * needs no width of its own, as `flex: 1` takes what the away part leaves.
 */
const styles = StyleSheet.create({
  texts: { ...StyleConstants.Row, gap: 4 },
  side: { ...StyleConstants.Row, flex: 1, gap: 8 },
  home: { flexDirection: 'row-reverse' },
  label: { maxWidth: '44%' },
  bar: { flexDirection: 'row', height: 8, marginTop: 4, borderRadius: 4, overflow: 'hidden' },
  awayPart: { borderRightWidth: 2 },
  homePart: { flex: 1 },
});
