/*
 * Gives the cards' toggles one look, a compact PillToggle in a themed frame, and leaves options,
 * value and handler to the caller.
 */
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { PillToggle, type PillToggleProps } from '@/ui/inputs/PillToggle';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export function StatsToggle<Identity extends string>(
  props: Pick<PillToggleProps<Identity>, 'options' | 'value' | 'onChange'>,
) {
  const { gray1Background, gray1Border } = useContext(ThemeContext);
  return (
    <PillToggle
      {...props}
      isSegmented
      isCompact
      isCentered
      isInverted
      ignoreFirstButtonStyles
      isScrollable={false}
      type="flair"
      itemHeight={32}
      style={[styles.frame, gray1Background, gray1Border]}
    />
  );
}

/**
 * An item of 32 and a border of 1 on both sides make 34, of which 17 is half, so the ends are
 * round.
 */
const styles = StyleSheet.create({ frame: { borderWidth: 1, borderRadius: 17 } });
