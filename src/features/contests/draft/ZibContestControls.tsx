/*
 * Draws a row of buttons for the pools of a contest, lit by what is entered or chosen, and reports
 * the pressed pool to the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { ContestDraftInfo, ZibContestPool } from '@/api/records/contests';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ZibPill } from './ZibPill';

/** By the key of the pool. */
export type Wagers = Record<string, number | null>;

interface ZibContestControlsProps {
  info: ContestDraftInfo;
  /**
   * The parent's unsent choices. A pool is lit by a wager here or by its own `isEntered`; null and
   * 0 do not light it.
   */
  zibContestEntries: Wagers;
  onButtonPress: (pool: ZibContestPool) => void;
}

/** A button for each of a contest's pools. */
export function ZibContestControls({ info, zibContestEntries, onButtonPress }: ZibContestControlsProps) {
  // Without pool details both are undefined, and nothing is drawn. The lock holds for the whole
  // row: it dims it and disables every pill.
  const { options, isLocked } = info.zibContestPoolDetails ?? {};
  if (!options?.length) return null;
  return (
    <View style={[styles.row, isLocked && styles.locked]}>
      {options.map((pool) => (
        <ZibPill
          key={pool.key}
          label={pool.label}
          isChosen={Boolean(pool.isEntered || zibContestEntries[pool.key])}
          isLocked={isLocked}
          isDisabled={isLocked}
          hitSlop={StyleConstants.DefaultSmallHitSlop}
          onPress={() => onButtonPress(pool)}
          style={styles.pool}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  locked: { opacity: 0.5 },
  pool: { flex: 1 },
});
