/*
 * Wraps an icon in a `KivoTouchable` and swaps it for a spinner while loading. Loading also
 * disables the button, so a second press cannot start the work again.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Indicator } from './Indicator';
import { Icon, type IconProps } from './icons/Icon';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';
import { StyleConstants } from './StyleConstants';

interface TouchableIconProps extends Omit<KivoTouchableProps, 'disabled'>, Omit<IconProps, 'style'> {
  isLoading?: boolean;
}

/** The icon button. Give it an `aria-label`: a glyph says nothing to a screen reader. */
export const TouchableIcon = memo(function TouchableIcon(props: TouchableIconProps) {
  // What belongs to the icon is picked out here, and the rest goes on to the touchable. `style`
  // applies to the button, not the glyph, and `children` stay visible during loading.
  const { name, size, width, height, fill, isLoading, isDisabled, style, children, ...touchable } = props;
  const isInactive = isDisabled || isLoading;
  return (
    <KivoTouchable
      {...touchable}
      isDisabled={isInactive}
      aria-busy={isLoading}
      style={[styles.button, isInactive && styles.inactive, style]}
    >
      {isLoading ? (
        <Indicator isLoading loadingColor={fill} />
      ) : (
        <Icon name={name} size={size} width={width} height={height} fill={fill} />
      )}
      {children}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  inactive: { opacity: StyleConstants.DisabledOpacity },
});
