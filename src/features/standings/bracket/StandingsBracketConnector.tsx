/*
 * Draws the lines that lead out of a group of matchups: one straight line for a single matchup, or
 * two arms that join in a stub for a pair. Each piece takes its colour from the entries it comes
 * from.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { StandingsBracketEntry } from '@/api/records/standings';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { hasWinner } from './rounds';

interface StandingsBracketConnectorProps {
  upper: StandingsBracketEntry;
  lower?: StandingsBracketEntry;
  isSingle: boolean;
}

export const LineWidth = 1.5;

/** The lines towards the next round. One is in colour once a winner has taken it. */
export const StandingsBracketConnector = observer(function StandingsBracketConnector({
  upper,
  lower,
  isSingle,
}: StandingsBracketConnectorProps) {
  const { Primary, TextSecondary } = ThemeStore.Colors;
  // Every entry given must have a winner. With the upper matchup decided and the lower one open,
  // the upper arm is in Primary, while the lower arm and the stub stay in TextSecondary.
  const colorOf = (...entries: (StandingsBracketEntry | undefined)[]) => ({
    borderColor: entries.every(hasWinner) ? Primary : TextSecondary,
  });
  if (isSingle) {
    return (
      <View style={styles.column}>
        <View style={[styles.straight, colorOf(upper)]} />
      </View>
    );
  }
  return (
    <View style={styles.column}>
      <View style={[styles.arm, styles.upper, colorOf(upper)]} />
      <View style={[styles.arm, styles.lower, colorOf(lower)]} />
      <View style={[styles.stub, colorOf(upper, lower)]} />
    </View>
  );
});

/**
 * Both arms have flex 1 and equal outer margins of 48, so they meet at half the height, where the
 * stub starts.
 */
const styles = StyleSheet.create({
  column: { width: 16, marginLeft: 4, justifyContent: 'center' },
  straight: { marginTop: 16, borderTopWidth: LineWidth },
  arm: { flex: 1, borderRightWidth: LineWidth },
  upper: { marginTop: 48, borderTopWidth: LineWidth, borderTopRightRadius: 4 },
  lower: { marginBottom: 48, borderBottomWidth: LineWidth, borderBottomRightRadius: 4 },
  stub: { position: 'absolute', top: '50%', right: -8, width: 8, borderTopWidth: LineWidth },
});
