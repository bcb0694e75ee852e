/*
 * Shows a player's awards as a wrapping row of chips, with the rest behind a chip that tells how
 * many are hidden. Pressing that chip sets the one piece of state here, which adds the hidden
 * awards and removes the chip. There is no way to fold the row again while it stays mounted.
 */
import { useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AwardDisplay } from '@/api/records/stats';
import { serverIcon } from '@/constants/IconName';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface AwardChipsRowProps {
  /**
   * Without any of these nothing is drawn, even if there are hidden ones. Keys must be unique
   * across both lists, as they end up in the same row.
   */
  displays?: readonly AwardDisplay[];
  /** Shown after a press on the chip with `hiddenCount`. */
  hiddenDisplays?: readonly AwardDisplay[];
  /**
   * Taken as given and not counted from hiddenDisplays. Zero or undefined means no chip.
   */
  hiddenCount?: number;
  sport: SportTypes;
  style?: StyleProp<ViewStyle>;
}

/** What a player has won. Each chip leads to the award's other winners. */
export function AwardChipsRow({ displays, hiddenDisplays, hiddenCount, sport, style }: AwardChipsRowProps) {
  // Stands before the early return because hooks must run in the same order on every render.
  const [isExpanded, setIsExpanded] = useState(false);
  if (!displays?.length) return null;
  // With three displays and five hidden ones, the row first has three chips and "+5", and after
  // the press eight chips.
  const shown = isExpanded && hiddenDisplays ? [...displays, ...hiddenDisplays] : displays;
  return (
    <View style={[styles.row, style]}>
      {shown.map((display) => (
        <AwardChip key={display.key} display={display} sport={sport} />
      ))}
      {!isExpanded && hiddenCount ? (
        <MoreAwardsChip count={hiddenCount} onPress={() => setIsExpanded(true)} />
      ) : null}
    </View>
  );
}

function AwardChip({ display, sport }: { display: AwardDisplay; sport: SportTypes }) {
  // The count is written out from two upwards: 3 gives "×3", while 1 adds nothing. Without a
  // colour of its own the icon takes the theme's primary one.
  const { key, label, icon, color, count } = display;
  const { itemBackground, gray1Border, primaryColor } = useContext(ThemeContext);
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => Navigation.Awards.Push({ sport, awardKey: key, awardLabel: label })}
      style={[styles.chip, itemBackground, gray1Border]}
    >
      <Icon name={serverIcon(icon)} size={12} fill={color ?? primaryColor} />
      <KivoText type="label" bold>
        {label}
      </KivoText>
      {count > 1 && <KivoText type="label" color="secondary">{`×${count}`}</KivoText>}
    </KivoTouchable>
  );
}

/**
 * Shares the look of an award chip but has no icon, and calls back instead of navigating.
 */
function MoreAwardsChip({ count, onPress }: { count: number; onPress: () => void }) {
  const { itemBackground, gray1Border } = useContext(ThemeContext);
  return (
    <KivoTouchable onPress={onPress} style={[styles.chip, itemBackground, gray1Border]}>
      <KivoText type="label" color="secondary" bold>{`+${count}`}</KivoText>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
    marginBottom: 12,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  chip: { ...StyleConstants.Row, gap: 4, height: 24, paddingHorizontal: 8, borderWidth: 1, borderRadius: 12 },
});
