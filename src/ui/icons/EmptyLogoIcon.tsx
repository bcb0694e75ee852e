/*
 * Fills the place of a missing picture with initials or, without them, with an icon on the theme's
 * gray. The one size sets the box, the text and the icon together, while width and height can
 * override it for the box and the icon.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { KivoText } from '@/ui/text/KivoText';
import { type BoxSize, StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Icon } from './Icon';

interface EmptyLogoIconProps extends BoxSize {
  /** Initials in place of an icon. */
  abbr?: string | null;
  name?: IconName;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a person, a team or a thing has no picture. */
export const EmptyLogoIcon = memo(function EmptyLogoIcon(props: EmptyLogoIconProps) {
  const { size = 0, width, height, circle = true, borderRadius, abbr, name = 'kivo', fill, style } = props;
  const { gray2Background, textColor } = useContext(ThemeContext);
  const box = StyleCache.Get({ size, width, height, circle, borderRadius });
  // Initials take 0.4 of the size but at least 11: size 20 gives 8 and so 11, size 48 gives 19.
  // The icon takes half of each side, so size 40 with width 60 makes it 30 by 20.
  return (
    <View style={[styles.box, box, gray2Background, style]}>
      {abbr ? (
        <KivoText bold style={{ fontSize: Math.max(11, Math.round(size * 0.4)), lineHeight: size }}>
          {abbr}
        </KivoText>
      ) : (
        <Icon
          name={name}
          size={size / 2}
          width={(width || size) / 2}
          height={(height || size) / 2}
          fill={fill ?? textColor}
          style={styles.icon}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  icon: { marginTop: 2 },
});
