/*
 * Splits one bar between two values, with the figures above it and the labels below. Only the left
 * part gets a computed width; the right part takes what remains, so the two fill the bar together.
 * Figures and labels can each be absent without changing the split.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface LineBarProps {
  /**
   * Shown as it is given, without rounding or a unit; only its ratio to the other value shapes the
   * bar.
   */
  leftValue: number;
  rightValue: number;
  /** The labels show only as a pair. */
  leftLabel?: string;
  /**
   * Both labels must be non-empty strings, or neither is drawn.
   */
  rightLabel?: string;
  labelType?: TextType;
  valueType?: TextType;
  showValues?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Two values as their shares of one bar. */
export const LineBar = memo(function LineBar(props: LineBarProps) {
  const { leftValue, rightValue, leftLabel, rightLabel, style } = props;
  const { labelType = 'label', valueType = 'default', showValues = true } = props;
  const { itemBackground, gray7border, primaryBackground, secondaryBackground } = useContext(ThemeContext);
  // Values of 3 and 1 give 3 / 4 * 100 = 75, so the left part takes three quarters. Two zeros give
  // NaN, which `|| 0` turns into 0, and the right part fills the bar; without it the width would
  // be the invalid "NaN%".
  const share = (leftValue / (leftValue + rightValue)) * 100 || 0;
  return (
    <View style={[styles.rows, style]}>
      {showValues && (
        <View style={styles.ends}>
          <KivoText type={valueType} bold>
            {leftValue}
          </KivoText>
          <KivoText type={valueType} bold>
            {rightValue}
          </KivoText>
        </View>
      )}
      <View style={[styles.bar, itemBackground]}>
        <View style={[styles.left, gray7border, primaryBackground, { width: `${share}%` }]} />
        <View style={[styles.right, secondaryBackground]} />
      </View>
      {leftLabel && rightLabel ? (
        <View style={styles.ends}>
          <KivoText type={labelType} color="secondary" style={styles.label}>
            {leftLabel}
          </KivoText>
          <KivoText type={labelType} color="secondary" style={styles.label}>
            {rightLabel}
          </KivoText>
        </View>
      ) : null}
    </View>
  );
});

/**
 * The left part must not shrink, or it would lose its share, while `flex: 1` gives the right part
 * the rest.
 */
const styles = StyleSheet.create({
  rows: { gap: 4 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  bar: { flexDirection: 'row', height: 8 },
  left: { flexShrink: 0, borderRightWidth: 1 },
  right: { flex: 1 },
  label: { flexShrink: 1 },
});
