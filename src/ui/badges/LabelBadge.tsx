/*
 * Draws a short bold text in a small rounded box, with an optional icon before it. The box has no
 * colour of its own: without a background style only the padding and rounding remain.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';

interface LabelBadgeProps extends Pick<KivoTextProps, 'type' | 'color'> {
  text: string;
  background?: ViewStyle;
  iconName?: IconName;
  iconFill?: string;
  style?: StyleProp<ViewStyle>;
}

export const LabelBadge = memo(function LabelBadge(props: LabelBadgeProps) {
  const { text, background, type = 'label', color, iconName, iconFill, style } = props;
  // The caller's style stands last, so it wins over both the fixed layout and the background where
  // they set the same key.
  return (
    <View style={[styles.badge, background, style]}>
      {iconName && <Icon name={iconName} size={12} fill={iconFill} style={styles.icon} />}
      <KivoText type={type} color={color} bold>
        {text}
      </KivoText>
    </View>
  );
});

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    paddingHorizontal: 4,
    paddingVertical: 1,
  },
  icon: { marginRight: 4 },
});
