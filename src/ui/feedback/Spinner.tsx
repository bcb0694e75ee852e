/*
 * Wraps the platform's small `ActivityIndicator`, labelled for screen readers, in the theme's
 * `inverseColor` unless `fill` names another.
 */
import { memo, useContext } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SpinnerProps {
  fill?: string;
  /** Centred across its parent, with room above. */
  useDefaultSpacing?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `memo` compares props by identity: a `style` object built anew in each render of the parent
 * makes it draw again, an entry of a `StyleSheet` does not.
 */
export const Spinner = memo(function Spinner({ fill, useDefaultSpacing, style }: SpinnerProps) {
  const { inverseColor } = useContext(ThemeContext);
  return (
    <ActivityIndicator
      size="small"
      color={fill || inverseColor}
      style={[styles.spinner, useDefaultSpacing && styles.spaced, style]}
      aria-label="Loading"
    />
  );
});

const styles = StyleSheet.create({
  spinner: { alignItems: 'center', justifyContent: 'center' },
  spaced: { alignSelf: 'center', marginTop: StyleConstants.ScreenPadding },
});
