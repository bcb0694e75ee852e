/*
 * Draws an icon that can be pressed and puts a spinner in its place while work runs. Loading comes
 * from the owner or from the press itself, and both lock and dim the button.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Indicator } from '@/ui/badges/Indicator';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';
import { useBusyPress } from './useBusyPress';

/**
 * The style is the button's, not the icon's. `disabled` is left out so that `isDisabled`, which
 * also dims, is the one switch.
 */
interface TouchableIconProps extends Omit<KivoTouchableProps, 'disabled'>, Omit<IconProps, 'style'> {
  isLoading?: boolean;
}

/** The icon button. Give it an `aria-label`: a glyph says nothing to a screen reader. */
export const TouchableIcon = memo(function TouchableIcon(props: TouchableIconProps) {
  // A side that is not given follows the size: size 24 with width 30 draws 30 by 24. The spinner's
  // box gets the same sides, so the button does not jump.
  const { name, size = 20, width = size, height = size, fill, isLoading, ...rest } = props;
  // Children are drawn after the icon and stay while the spinner shows.
  const { isDisabled, style, children, ...touchable } = rest;
  const [press, isBusy] = useBusyPress(props.onPress);
  const isWorking = isLoading || isBusy;
  const isInactive = isDisabled || isWorking;
  return (
    <KivoTouchable
      {...touchable}
      isDisabled={isInactive}
      onPress={press}
      aria-busy={isWorking}
      style={[styles.button, isInactive && styles.inactive, style]}
    >
      {isWorking ? (
        <Indicator isLoading loadingColor={fill} style={[styles.loading, { width, height }]} />
      ) : (
        <Icon name={name} size={size} width={width} height={height} fill={fill} />
      )}
      {children}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  // Spinners have one size: one in the place of a small icon stands over.
  loading: { overflow: 'visible' },
  inactive: { opacity: StyleConstants.DisabledOpacity },
});
