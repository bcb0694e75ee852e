/*
 * Draws a plus on a disc in the primary colour, with one style list shared by its two forms.
 * Whether a handler is given picks the form, so a badge becomes a button as soon as its owner
 * passes one.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { StyleCache } from '@/ui/theme/StyleCache';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';

interface PlusIconProps extends Pick<KivoTouchableProps, 'onPress' | 'isDisabled' | 'aria-label' | 'style'> {
  /** Of the plus. */
  size?: number;
  /** Of the disc. */
  buttonSize?: number;
}

/** The round add mark. With `onPress` a button; without, a badge that lets touches through to what it lies on. */
export const PlusIcon = memo(function PlusIcon(props: PlusIconProps) {
  // The label is used by the button alone. Being disabled dims both forms, but only the button has
  // presses to hold back.
  const { onPress, isDisabled, size = 20, buttonSize = 32, 'aria-label': label = 'Add' } = props;
  const { primaryBackground, textOnPrimaryColor } = useContext(ThemeContext);
  const disc = StyleCache.Get({ size: buttonSize, circle: true });
  // The owner's style comes last and can replace the colour, the size or the dimming.
  const style = [styles.mark, primaryBackground, disc, isDisabled && styles.dimmed, props.style];
  const plus = <Icon name="plus" size={size} fill={textOnPrimaryColor} />;
  return onPress ? (
    <KivoTouchable onPress={onPress} isDisabled={isDisabled} aria-label={label} style={style}>
      {plus}
    </KivoTouchable>
  ) : (
    <View style={[styles.badge, style]}>{plus}</View>
  );
});

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.5 },
  badge: { pointerEvents: 'none' },
});
