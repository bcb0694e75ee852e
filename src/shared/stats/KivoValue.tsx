import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type KivoTextProps, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface KivoValueProps extends Pick<KivoTextProps, 'type' | 'color'> {
  value: number;
  /** What it starts with: 10 rounds to one decimal place, 100 to two. */
  precision?: number | null;
  iconFill?: string;
  onPress?: () => unknown;
  /** A tap on the number switches between one and two decimal places, unless there is an `onPress`. */
  isToggleable?: boolean;
  style?: StyleProp<ViewStyle>;
}

const iconSizes: Partial<Record<TextType, number>> = {
  ultraFine: 5,
  fine: 8,
  label: 9,
  timestamp: 9,
  flair: 9,
};

/** The value that the service gives a play, a performance, a player or a card. */
export const KivoValue = memo(function KivoValue(props: KivoValueProps) {
  const { value, type = 'default', color, iconFill, onPress, isToggleable, style } = props;
  const [precision, setPrecision] = useState(props.precision || 10);
  const toggle = isToggleable && !onPress ? () => setPrecision(precision === 10 ? 100 : 10) : undefined;
  const figure = String(Math.round(value * precision) / precision);
  const label = `Rating, ${figure}`;
  const content = (
    <>
      <Icon name="kivo" size={iconSizes[type] ?? 11} fill={iconFill} style={styles.icon} />
      <KivoText
        type={type}
        color={onPress ? 'primary' : color}
        bold
        role={toggle && 'button'}
        aria-label={toggle && label}
        onPress={toggle}
      >
        {figure}
      </KivoText>
    </>
  );
  return onPress ? (
    <KivoTouchable aria-label={label} onPress={onPress} style={[StyleConstants.Row, style]}>
      {content}
    </KivoTouchable>
  ) : (
    <View style={[StyleConstants.Row, !toggle && styles.untouched, style]}>{content}</View>
  );
});

const styles = StyleSheet.create({
  icon: { marginRight: 3 },
  untouched: { pointerEvents: 'none' },
});
