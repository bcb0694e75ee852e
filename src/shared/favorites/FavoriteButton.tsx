import { type ComponentProps, useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FavoritedDisplay } from '@/constants/EntityDisplay';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface FavoriteLook {
  /** Without one it is a button with a label. */
  type?: 'quick' | 'secondary' | 'inline';
  /** Of the button with a label. */
  size?: ComponentProps<typeof PrimaryButton>['size'];
  /** The secondary look without its fixed width. */
  flexed?: boolean;
  /** The button with a label, without its checkmark. */
  hidesCheckmark?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface FavoriteButtonProps extends FavoriteLook {
  isFollowing: boolean;
  /** Shows in the secondary look, which is drawn before its subject has loaded. */
  isDisabled?: boolean;
  onPress: () => void;
}

/** The looks of a favourite toggle, whatever it is that can be followed. */
export function FavoriteButton(props: FavoriteButtonProps) {
  const { type, size, flexed, style, isFollowing, isDisabled, onPress } = props;
  const theme = useContext(ThemeContext);
  const label = isFollowing ? FavoritedDisplay.Favorited : FavoritedDisplay.Favorite;
  const name = isFollowing ? 'checkmark' : 'starFilled';
  const button = { onPress, 'aria-label': label };

  switch (type) {
    case 'quick':
      return (
        <TouchableIcon
          {...button}
          name={name}
          size={16}
          fill={isFollowing ? theme.primaryColor : theme.textOnPrimaryColor}
          style={[
            styles.quick,
            isFollowing ? [styles.outlined, theme.primaryBorder] : theme.primaryBackground,
            style,
          ]}
        />
      );
    case 'secondary':
      return (
        <TouchableIcon
          {...button}
          name={name}
          size={18}
          fill={isFollowing && !theme.isDark ? theme.primaryColor : undefined}
          isDisabled={isDisabled}
          style={[
            styles.secondary,
            !flexed && styles.fixed,
            isFollowing ? theme.primary33Background : theme.gray1Background,
            style,
          ]}
        />
      );
    case 'inline':
      return (
        <TouchableIcon
          {...button}
          name="starFilled"
          size={16}
          fill={isFollowing ? theme.primaryColor : undefined}
          style={[styles.inline, style]}
        />
      );
    default:
      return (
        <PrimaryButton
          onPress={onPress}
          text={label}
          size={size}
          inverted={isFollowing}
          icon={isFollowing && !props.hidesCheckmark ? 'checkmark' : undefined}
          style={style}
        />
      );
  }
}

const styles = StyleSheet.create({
  quick: { width: 28, height: 28, borderRadius: 14 },
  outlined: { borderWidth: 1 },
  secondary: { height: 32, borderRadius: 16, flexShrink: 0 },
  fixed: { width: 50 },
  inline: { minWidth: 28, height: 28 },
});
