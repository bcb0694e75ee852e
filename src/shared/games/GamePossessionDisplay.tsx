import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SportTypes } from '@/constants/SharedConstants';
import { SportToPossessionIcon } from '@/constants/sports/SportDisplay';
import { placesOf } from '@/core/tools/placesOf';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface GamePossessionDisplayProps {
  sport?: SportTypes;
  isHome?: boolean;
  timeOutsRemaining?: number | null;
  hasPossession?: boolean;
  bonusDisplay?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** Under a live score: a dot for each timeout left, the bonus, and the ball. */
export const GamePossessionDisplay = memo(function GamePossessionDisplay(props: GamePossessionDisplayProps) {
  const { sport, isHome, hasPossession, bonusDisplay, style } = props;
  const { secondaryBackground, secondaryTextColor } = useContext(ThemeContext);
  const timeouts = placesOf(props.timeOutsRemaining, 10);
  if (timeouts.length === 0 && !hasPossession && !bonusDisplay) return null;

  const icon = hasPossession && sport && SportToPossessionIcon[sport];
  return (
    <View style={[styles.line, !isHome && styles.away, style]}>
      {timeouts.map((timeout) => (
        <View key={timeout} style={[styles.timeout, secondaryBackground]} />
      ))}
      {bonusDisplay ? (
        <KivoText type="fine" color="secondary" bold style={[styles.spaced, styles.bonus]}>
          {bonusDisplay}
        </KivoText>
      ) : null}
      {icon && <Icon name={icon} size={9} fill={secondaryTextColor} style={styles.spaced} />}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { height: 13, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  away: { flexDirection: 'row-reverse' },
  timeout: { width: 4, height: 4, borderRadius: 2, marginHorizontal: 1 },
  spaced: { marginHorizontal: 3 },
  bonus: { fontSize: 10, lineHeight: 11 },
});
