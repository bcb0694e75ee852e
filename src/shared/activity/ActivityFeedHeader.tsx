/*
 * Draws the heading of a feed section and decides whether its row can be pressed. A handler from
 * the caller goes before a screen to push. With neither, the row is a plain view, and the button's
 * text and icons are left out even when they are given. Where they are drawn they take no press of
 * their own, as it belongs to the row around them.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Navigation } from '@/navigation/Navigation';
import { isShareableScreen } from '@/navigation/ScreenNames';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

type ActivityFeedHeaderProps = FeedItemFields['ActivityHeader'] & {
  headerType?: KivoTextProps['type'];
  headerColor?: KivoTextProps['color'];
  uppercase?: boolean;
  isPadded?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The heading of a section in a feed. With a place to go to, the whole row is its button. */
export function ActivityFeedHeader(props: ActivityFeedHeaderProps) {
  const { header, headerType = 'bigBody', headerColor, uppercase, screen, screenProps = {} } = props;
  const { buttonText, buttonIcon, rightButtonIcon } = props;
  const { primaryColor } = useContext(ThemeContext);
  // A screen that fails the check leaves the press without effect. The row is still a button then,
  // because the choice below asks only whether a screen is given.
  const open = () => screen && isShareableScreen(screen) && Navigation.Push(screen, screenProps);
  const onPress = props.onPress ?? (screen ? open : undefined);
  const style = [styles.row, props.isPadded && styles.padded, props.style];
  const heading = (
    <KivoText type={headerType} color={headerColor} uppercase={uppercase} bold disableFontSizeScaling>
      {header}
    </KivoText>
  );

  if (!onPress) return <View style={style}>{heading}</View>;
  return (
    <KivoTouchable role="button" hitSlop={null} onPress={onPress} style={style}>
      {heading}
      {buttonText ? (
        <View style={styles.button}>
          {buttonIcon && <Icon name={buttonIcon} size={16} fill={primaryColor} />}
          <KivoText color="primary" bold disableFontSizeScaling>
            {buttonText}
          </KivoText>
          {rightButtonIcon && <Icon name={rightButtonIcon} size={16} fill={primaryColor} />}
        </View>
      ) : null}
    </KivoTouchable>
  );
}

/**
 * The row's height is fixed, which works because its texts do not grow with the system's font
 * size.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, justifyContent: 'space-between', gap: 12, height: 48 },
  padded: { paddingHorizontal: StyleConstants.ScreenPadding },
  button: { ...StyleConstants.Row, flexShrink: 1, gap: 6 },
});
