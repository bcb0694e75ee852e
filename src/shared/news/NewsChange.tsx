/*
 * Sets two ready-made elements around a small arrow, so that the caller decides how each value
 * looks.
 */
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** What was, an arrow, and what is now. */
export function NewsChange({ from, to }: { from: ReactNode; to: ReactNode }) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <View style={styles.line}>
      {from}
      <Icon name="arrowRight" size={10} fill={secondaryTextColor} style={styles.arrow} />
      {to}
    </View>
  );
}

/**
 * Wrapping lets the new value drop to the next line when both don't fit on one.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, flexWrap: 'wrap' },
  arrow: { marginHorizontal: 6, marginTop: 1 },
});
