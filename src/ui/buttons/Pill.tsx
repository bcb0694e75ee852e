/*
 * Draws an optional icon and an optional text in a rounded row. The background style decides the
 * look: with it come side padding, white content and, if asked for, a shadow; without it the row
 * is bare and takes the secondary or the given colours. Only the text can be pressed, as handler,
 * role and label all go to it and not to the row.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface PillProps extends Pick<KivoTextProps, 'type' | 'uppercase' | 'onPress' | 'role' | 'aria-label'> {
  text?: string | number | null;
  icon?: IconName;
  iconSize?: number;
  /**
   * Has no effect on a background, and neither does the text colour.
   */
  iconFill?: string;
  textColor?: KivoTextProps['color'];
  /** On a background, icon and text are white. */
  background?: ViewStyle;
  /**
   * Counts only together with a background.
   */
  hasShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A short text with an icon, such as a count beside a row. */
export const Pill = memo(function Pill(props: PillProps) {
  const { text, icon, iconSize = 11, iconFill, background, hasShadow, style } = props;
  const { type = 'label', textColor = 'secondary', uppercase, onPress } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // A plain truth test would drop a count of 0, which has to be shown. Null, undefined and an
  // empty string leave the icon alone, without the margin after it.
  const hasText = text !== undefined && text !== null && text !== '';
  return (
    <View
      style={[
        styles.pill,
        background,
        background && hasShadow && StyleConstants.BottomShadow1,
        background && styles.filled,
        style,
      ]}
    >
      {icon && (
        <Icon
          name={icon}
          size={iconSize}
          fill={background ? 'white' : (iconFill ?? secondaryTextColor)}
          style={hasText && styles.iconBeforeText}
        />
      )}
      {hasText && (
        <KivoText
          bold
          type={type}
          color={background ? 'white' : textColor}
          uppercase={uppercase}
          onPress={onPress}
          role={props.role}
          aria-label={props['aria-label']}
        >
          {text}
        </KivoText>
      )}
    </View>
  );
});

/**
 * No shrinking: in a crowded row the pill keeps its width and its neighbours give way.
 */
const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, minHeight: 20, borderRadius: 20 },
  filled: { paddingHorizontal: 8 },
  iconBeforeText: { marginRight: 2 },
});
