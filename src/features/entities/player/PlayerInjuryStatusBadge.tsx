/*
 * Draws a round badge with the first letter of an injury status, coloured by how serious it is,
 * and gives screen readers the whole word.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { PrimaryColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PlayerInjuryStatusBadgeProps {
  injuryStatus: string;
  /** In the line, not over its parent. */
  inline?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Keys are matched exactly, with their capitals. 'Out' and 'Doubtful' share red and differ by
 * their letter, O or D.
 */
const colors = new Map<string, string>([
  ['Out', PrimaryColors.Red],
  ['Doubtful', PrimaryColors.Red],
  ['Questionable', PrimaryColors.Yellow],
]);

export function PlayerInjuryStatusBadge({ injuryStatus, inline, style }: PlayerInjuryStatusBadgeProps) {
  // A status that is not in the map gets green, so a new serious one must be added above.
  const backgroundColor = colors.get(injuryStatus) ?? PrimaryColors.Green;
  return (
    <View style={[styles.badge, !inline && styles.over, { backgroundColor }, style]}>
      <KivoText type="fine" color="white" bold aria-label={injuryStatus}>
        {injuryStatus.charAt(0)}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...StyleConstants.BottomShadow1,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  over: { position: 'absolute' },
});
