/*
 * Draws a title with up to two secondary texts beneath it, closed off by a bottom border. One
 * optional handler settles whether the title is a heading or a link: its colour, press and role
 * all depend on that handler, so they change together. A text that is null or empty is left out,
 * and takes no gap.
 */
import { memo, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MenuModalHeaderProps {
  header: string;
  description?: string | null;
  subDescription?: string | null;
  /** Makes the title a link. */
  onHeaderPress?: () => void;
  /**
   * Comes last in the style list, so it overrides both the block's margins and the theme's border.
   */
  style?: StyleProp<ViewStyle>;
}

/** The title of a menu, and what is to be said of its subject. */
export const MenuModalHeader = memo(function MenuModalHeader(props: MenuModalHeaderProps) {
  const { header, description, subDescription, onHeaderPress, style } = props;
  const { gray0Border } = useContext(ThemeContext);
  return (
    <View style={[styles.block, gray0Border, style]}>
      <KivoText
        type="heading4"
        bold
        color={onHeaderPress ? 'primary' : 'default'}
        onPress={onHeaderPress}
        role={onHeaderPress ? 'link' : 'heading'}
      >
        {header}
      </KivoText>
      {description ? (
        <KivoText color="secondary" numberOfLines={null}>
          {description}
        </KivoText>
      ) : null}
      {subDescription ? (
        <KivoText type="timestamp" color="secondary" numberOfLines={null}>
          {subDescription}
        </KivoText>
      ) : null}
    </View>
  );
});

/**
 * The border's width is set here, while `gray0Border` comes from the theme and is merged after it.
 */
const styles = StyleSheet.create({
  block: {
    marginHorizontal: StyleConstants.ScreenPadding,
    paddingBottom: StyleConstants.VerticalItemPadding,
    gap: 2,
    borderBottomWidth: 1,
  },
});
