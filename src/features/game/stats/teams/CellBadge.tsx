/*
 * Draws a small rounded label that lies over a picture, with room for something extra before its
 * text. It takes its background from the theme context, so it matches the item around it.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface CellBadgeProps extends Pick<KivoTextProps, 'color'> {
  text: string | number;
  /** Where on the picture it lies. */
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function CellBadge({ text, color = 'primary', style, children }: CellBadgeProps) {
  // The caller's style comes last in the list below, so it sets the position and can override the
  // rest.
  const { itemBackground } = useContext(ThemeContext);
  return (
    <View style={[styles.badge, itemBackground, style]}>
      {children}
      <KivoText type="fine" color={color} bold uppercase disableFontSizeScaling>
        {text}
      </KivoText>
    </View>
  );
}

/**
 * The radius of 9 is just over half the height of 17, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  badge: {
    ...StyleConstants.Row,
    position: 'absolute',
    height: 17,
    gap: 2,
    paddingHorizontal: 4,
    borderRadius: 9,
  },
});
