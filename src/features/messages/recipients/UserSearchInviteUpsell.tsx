/*
 * Draws a pressable row that opens the referrals screen: an icon in the theme's primary colour, a
 * line of text and a money emoji. It keeps no state of its own, and all that a caller can pass is
 * a style.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AllEmojis } from '@/constants/Emojis';
import { MediaTools } from '@/core/tools/MediaTools';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { EmptyLogoIcon } from '@/ui/icons/EmptyLogoIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** Above the people to choose from: the way to those who are not here yet. */
export function UserSearchInviteUpsell({ style }: { style?: StyleProp<ViewStyle> }) {
  const { primaryColor } = useContext(ThemeContext);
  // The caller's style comes after the row's own, so it wins where both set the same property.
  return (
    <KivoTouchable hitSlop={null} onPress={() => Navigation.Referrals.Push()} style={[styles.row, style]}>
      <EmptyLogoIcon size={32} name="virtualCurrency" fill={primaryColor} style={styles.icon} />
      <KivoText color="primary" bold>
        Refer a friend to challenge
      </KivoText>
      <KivoImage source={MediaTools.GetEmojiPath(AllEmojis.Money, 30)} size={20} />
    </KivoTouchable>
  );
}

/**
 * The icon's margin adds to the row's gap, so the text starts 12 after the icon, while the emoji
 * sits 6 after the text.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, height: 44, gap: 6, paddingHorizontal: StyleConstants.ScreenPadding },
  icon: { marginRight: 6 },
});
