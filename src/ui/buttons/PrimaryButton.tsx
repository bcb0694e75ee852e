/*
 * Draws the filled or outlined main button and keeps it locked while its work runs. The props and
 * the theme are first turned into one text colour and one filling; the content is then built once
 * and shown either plainly or unseen beneath a spinner. KivoTouchable handles the press, while a
 * plain view around it carries the owner's style and the dimming.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { Indicator } from '@/ui/badges/Indicator';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';
import { useBusyPress } from './useBusyPress';

type Passed = 'onPress' | 'onLongPress' | 'hitSlop' | 'testID' | 'aria-label';

interface PrimaryButtonProps extends Pick<KivoTouchableProps, Passed> {
  text?: string;
  textType?: TextType;
  size?: keyof typeof sizes;
  isDisabled?: boolean;
  /** A spinner in place of the content, whose room it keeps; no more presses. Not needed where `onPress` returns a promise. */
  isLoading?: boolean;
  /** In the dark shade of the primary colour. */
  inverted?: boolean;
  /** In place of the primary colour. */
  background?: ViewStyle;
  /** Keeps little room beside the text, for buttons that share a row. */
  isNarrow?: boolean;
  /** Outlined. */
  isTertiary?: boolean;
  /**
   * Also passed on as the selected state for screen readers; left undefined, the button is not
   * announced as one that can be selected.
   */
  isTertiarySelected?: boolean;
  isRect?: boolean;
  icon?: IconName;
  iconStyle?: StyleProp<ViewStyle>;
  /** Shown only together. */
  secondaryIcon?: IconName;
  secondaryText?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Half the height as radius makes the ends full half circles: 32 high gives 16.
 */
const pill = (height: number) => ({ height, borderRadius: height / 2 });

/**
 * These follow the base style in the list, so the 16 of `sm` replaces its padding of 28. The other
 * sizes keep the 28.
 */
const sizes = StyleSheet.create({
  sm: { ...pill(24), paddingHorizontal: 16 },
  md: pill(32),
  lg: pill(40),
  xl: pill(48),
});

export const PrimaryButton = memo(function PrimaryButton(props: PrimaryButtonProps) {
  const { text, textType = 'default', size = 'md', isDisabled, icon, iconStyle, style } = props;
  const { inverted, isTertiary, isTertiarySelected, isRect, secondaryIcon, secondaryText, ...rest } = props;
  // The wrapped handler goes to the touchable, and the flag shows the spinner while a promise from
  // the handler is pending.
  const [press, isBusy] = useBusyPress(props.onPress);
  const isLoading = props.isLoading || isBusy;
  const theme = useContext(ThemeContext);
  const isSmall = size === 'sm';
  const type = isSmall ? 'label' : textType;
  // The dark shade belongs to the theme's own filling; a background from the owner switches it off
  // for the text too.
  const isDark = inverted && !props.background;
  // Outlined and not selected, the text is in the primary colour, as there is no filling under it.
  // Once selected, the filling is the primary colour itself and the text has to stand out from it.
  const color = isTertiary && !isTertiarySelected ? 'primary' : isDark ? 'onPrimaryDark' : 'onPrimary';
  // Taken from the same entry as the text colour, so icons and spinner match the text.
  const fill = theme.textColorToStyle?.[color].color;
  const filled = props.background ?? (inverted ? theme.primaryDarkBackground : theme.primaryBackground);
  // Kept in a variable because it is laid out in both states: while loading it is transparent but
  // still gives the button its width.
  const content = (
    <>
      {icon && (
        <Icon
          name={icon}
          size={isSmall ? 16 : 18}
          fill={fill}
          style={[text ? styles.iconBeforeText : null, iconStyle]}
        />
      )}
      {text && (
        <KivoText bold type={type} color={color} style={rest.isNarrow && styles.narrowText}>
          {text}
        </KivoText>
      )}
      {secondaryIcon && secondaryText && (
        <>
          <Icon name={secondaryIcon} size={isSmall ? 9 : 11} fill={fill} style={styles.secondaryIcon} />
          <KivoText bold type={type} color={color}>
            {secondaryText}
          </KivoText>
        </>
      )}
    </>
  );
  // Only `isDisabled` dims. A loading button is locked as well, but stays at full strength with
  // its spinner.
  return (
    <View style={[isDisabled && styles.disabled, style]}>
      <KivoTouchable
        onPress={press}
        onLongPress={rest.onLongPress}
        hitSlop={rest.hitSlop}
        testID={rest.testID}
        aria-label={rest['aria-label']}
        aria-busy={isLoading}
        aria-selected={isTertiarySelected}
        isDisabled={isDisabled || isLoading}
        style={[
          styles.button,
          sizes[size],
          isTertiary && styles.tertiary,
          isRect && styles.rect,
          rest.isNarrow && styles.narrow,
          isTertiary ? theme.primaryBorder : filled,
          isTertiarySelected && theme.primaryBackground,
        ]}
      >
        {isLoading ? (
          <>
            <View style={[StyleConstants.Row, styles.unseen]}>{content}</View>
            <Indicator isLoading loadingColor={fill} style={StyleSheet.absoluteFill} />
          </>
        ) : (
          content
        )}
      </KivoTouchable>
    </View>
  );
});

/**
 * Order in the list decides here: the narrow 8 replaces the padding of every size, and the square
 * corners replace both the round ends and the outline's 8.
 */
const styles = StyleSheet.create({
  disabled: { opacity: StyleConstants.DisabledOpacity },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
    paddingHorizontal: 28,
  },
  tertiary: { borderWidth: 1, borderRadius: 8 },
  narrow: { paddingHorizontal: 8 },
  rect: { borderRadius: 0 },
  iconBeforeText: { marginRight: 8 },
  narrowText: { flexShrink: 1 },
  unseen: { opacity: 0 },
  secondaryIcon: { marginLeft: 6, marginRight: 3 },
});
