/*
 * Draws an optional picture and an optional text in a row, with a thin bar on either side for the
 * types that have them. The type picks an entry of `looks`, which sets the bars, text type and
 * colour; the caller's `color` goes before that colour, and the bars take the theme's item
 * background unless given their own.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoText, type KivoTextProps } from './KivoText';

const looks = {
  default: { hasBars: true, type: 'default', color: 'default' },
  secondary: { hasBars: true, type: 'default', color: 'secondary' },
  timing: { hasBars: false, type: 'bigBody', color: 'default' },
  header: { hasBars: false, type: 'heading4', color: 'default' },
  amount: { hasBars: false, type: 'heading4', color: 'default' },
} as const;

/** For a type that only a newer server knows. */
const plainLook = { ...looks.default, hasBars: false };

export interface SeparatorProps extends Pick<KivoTextProps, 'color'> {
  display?: string | null;
  /** The path of a small picture before the text. */
  image?: string | null;
  barBackground?: ViewStyle;
  type?: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
}

/** A few words in the middle of a row, between two lines or alone. */
export const Separator = memo(function Separator(props: SeparatorProps) {
  const { itemBackground } = useContext(ThemeContext);
  const { display, image, barBackground = itemBackground, type = 'default', color, style } = props;
  // The types rule out a missing entry, but a value received at run time may still be unknown; it
  // then gets the default text without bars.
  const look = looks[type] ?? plainLook;
  return (
    <View style={[type === 'amount' ? Row : styles.row, style]}>
      {look.hasBars && <View style={[styles.bar, styles.left, barBackground]} />}
      {image ? <KivoImage source={image} size={24} style={styles.image} /> : null}
      {display ? (
        <KivoText type={look.type} color={color || look.color} bold style={styles.text}>
          {display}
        </KivoText>
      ) : null}
      {look.hasBars && <View style={[styles.bar, styles.right, barBackground]} />}
    </View>
  );
});

/**
 * The component reads these only when it renders, so they may stand below it, but `styles` needs
 * them at once and must come after.
 */
const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  row: { ...Row, justifyContent: 'center', paddingHorizontal: ScreenPadding },
  bar: { flex: 1, height: 1 },
  left: { marginRight: ScreenPadding },
  right: { marginLeft: ScreenPadding },
  image: { marginRight: 6 },
  text: { flexShrink: 1 },
});
