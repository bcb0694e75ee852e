/*
 * Draws an outcome as a rounded button with a label and a rotating price, and hands the whole
 * outcome back to onPress. Its colours follow from two choices: outlined or filled, and if filled,
 * the outcome's own colour or the theme's. Embeds get a lower button and a smaller price.
 */
import { useContext } from 'react';
import { type Insets, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { MarketOutcome } from '@/api/records/predictions';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface OutcomeButtonProps {
  outcome: MarketOutcome;
  onPress: (pressed: { outcome: MarketOutcome }) => unknown;
  isDisabled?: boolean;
  /** Outlined. */
  isSecondary?: boolean;
  /** Compact. */
  isEmbed?: boolean;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
}

/**
 * Applies when the caller passes no hitSlop, and reaches further below the button than above it.
 * OutcomeRow passes an even one of its own.
 */
const DefaultHitSlop = { top: 4, left: 2, right: 2, bottom: 16 };
/**
 * A label of 12 characters keeps the 'label' type and one of 13 gets 'timestamp'. An embed uses
 * 'timestamp' at any length.
 */
const LongestPlainLabel = 12;

/** One outcome of a market, with its price. */
export function PredictionMarketOutcomeDisplayButton(props: OutcomeButtonProps) {
  const { outcome, onPress, isDisabled, isSecondary, isEmbed, hitSlop = DefaultHitSlop, style } = props;
  const { label, priceLabel, backgroundColor, alignVertical } = outcome;
  const theme = useContext(ThemeContext);
  const fill = backgroundColor ? { backgroundColor } : theme.primaryDarkBackground;
  const color = isSecondary ? 'default' : 'onPrimaryDark';
  // White text with a shadow goes only on the outcome's own colour, which comes with the data and
  // can be anything. The theme's fill has a text colour to match, and an outlined button has no
  // fill, so both keep the colour chosen above.
  const onOwnColor = !isSecondary && Boolean(backgroundColor) && styles.onOwnColor;
  // The order of the styles counts. Compact follows vertical, so an embedded vertical button is 34
  // high instead of 44 but keeps its column direction. The caller's style is last and overrides
  // the rest.
  return (
    <KivoTouchable
      onPress={() => onPress({ outcome })}
      isDisabled={isDisabled}
      hitSlop={hitSlop}
      aria-label={`${label} ${priceLabel}`}
      style={[
        styles.button,
        isSecondary ? [styles.outlined, theme.primaryDarkBorder] : fill,
        alignVertical && styles.vertical,
        isEmbed && styles.compact,
        style,
      ]}
    >
      {label ? (
        <KivoText
          type={isEmbed || label.length > LongestPlainLabel ? 'timestamp' : 'label'}
          color={color}
          bold
          disableFontSizeScaling
          style={[styles.label, onOwnColor]}
        >
          {label}
        </KivoText>
      ) : null}
      <RotatingText
        text={priceLabel}
        color={color}
        bold
        disableFontSizeScaling
        textStyle={[isEmbed ? styles.compactPrice : styles.price, onOwnColor]}
      />
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...StyleConstants.Row,
    justifyContent: 'center',
    columnGap: 6,
    height: 40,
    paddingHorizontal: 8,
    borderRadius: 22,
  },
  outlined: { borderWidth: 1 },
  vertical: { flexDirection: 'column', height: 44 },
  compact: { height: 34 },
  label: { flexShrink: 1 },
  onOwnColor: { color: 'white', ...StyleConstants.TextShadow1 },
  price: { fontSize: 20, lineHeight: 21 },
  compactPrice: { fontSize: 16, lineHeight: 18 },
});
