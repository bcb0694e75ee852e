/*
 * Draws a text on a round background, scaled to one size. The colour is the caller's or else the
 * theme's gray, and the text colour follows from that choice and from the theme.
 */
import { memo, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface AvatarPlaceholderProps {
  backgroundColor?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** A text of a letter or two. */
  children?: ReactNode;
}

/** A disc with initials. */
export const AvatarPlaceholder = memo(function AvatarPlaceholder(props: AvatarPlaceholderProps) {
  const { backgroundColor, size = 24, style, children } = props;
  const { gray1Background, isLight } = useContext(ThemeContext);
  // White letters need both a given colour and the light theme; an empty colour string counts as
  // none. Size 24 gives a font of 10 (9.6 rounded), and a line as high as the disc centres it
  // vertically.
  return (
    <View
      style={[
        styles.disc,
        StyleCache.Get({ size, circle: true }),
        backgroundColor ? { backgroundColor } : gray1Background,
        style,
      ]}
    >
      <KivoText
        type="fine"
        color={backgroundColor && isLight ? 'white' : 'default'}
        centered
        bold
        style={{ fontSize: Math.round(size * 0.4), lineHeight: size }}
      >
        {children}
      </KivoText>
    </View>
  );
});

const styles = StyleSheet.create({
  disc: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
});
