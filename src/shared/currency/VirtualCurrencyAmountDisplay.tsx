/*
 * Draws a currency icon and an amount in a row, followed by whichever extras are given: a badge, a
 * second icon, a spinner and a label. One color prop sets the text and is also looked up in the
 * theme for the fills. The amount is either plain or rotating text, with the same look in both
 * cases.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface AmountDisplayProps extends Pick<KivoTextProps, 'type' | 'color'> {
  /** Drawn as it is: the caller or the server has formatted it. */
  amountDisplay: string | number;
  /** Changes of the amount roll into place. */
  isDynamic?: boolean;
  /** Of the icons. */
  size?: number;
  badgeLabel?: string | null;
  /**
   * Filled with the secondary text colour, whatever color says.
   */
  icon?: IconName | null;
  loading?: boolean;
  /** A word at the end, such as "vol". */
  label?: string | null;
  /**
   * memo compares props by reference, so a style object built anew on each render makes the amount
   * render again.
   */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** An amount of Zib. */
export const VirtualCurrencyAmountDisplay = memo(function VirtualCurrencyAmountDisplay(
  props: AmountDisplayProps,
) {
  const { amountDisplay, type, color, size = 14, badgeLabel, icon, label, textStyle } = props;
  const { red, green, primaryColor, secondaryTextColor, primaryBackground } = useContext(ThemeContext);
  // Kept apart from the fuller table because the spinner uses these two alone: with the color
  // "primary" the currency icon is filled, while the spinner gets no fill.
  const signFills: Partial<Record<string, string>> = { red, green };
  // A color that is not listed here, or none, gives undefined and leaves the icon to its default
  // fill.
  const fills: typeof signFills = { ...signFills, primary: primaryColor, secondary: secondaryTextColor };
  // Shared by both kinds of text, so that turning isDynamic on changes the movement and not the
  // look.
  const look = { type, color, bold: true, disableFontSizeScaling: true };
  return (
    <View style={[StyleConstants.Row, styles.row, props.style]}>
      <Icon name="virtualCurrency" size={size} fill={fills[color ?? '']} />
      {props.isDynamic ? (
        <RotatingText {...look} text={amountDisplay} textStyle={textStyle} />
      ) : (
        <KivoText {...look} style={textStyle}>
          {amountDisplay}
        </KivoText>
      )}
      {badgeLabel ? (
        <LabelBadge text={badgeLabel} background={primaryBackground} color="onPrimary" type="timestamp" />
      ) : null}
      {icon && <Icon name={icon} size={size} fill={secondaryTextColor} />}
      {props.loading && <Spinner fill={signFills[color ?? '']} />}
      {label ? (
        <KivoText type={type} color={color}>
          {label}
        </KivoText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({ row: { gap: 4 } });
