/*
 * Draws one row: an optional prefix with arrows, the header, a picture and badges on the left, and
 * a button that leads to more on the right. The prefix decides over its arrows, so their handlers
 * do nothing without it. The left group takes the width that is free, which keeps the button at
 * the end of the row. Being memoised, the row is drawn again only for changed props or a new
 * theme, and badges or handlers made inline count as changed each time.
 */
import { memo, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoText } from './KivoText';
import { KivoTextHeader } from './KivoTextHeader';

export interface HeaderPrefixProps {
  /** Stands before the header, such as a day; with arrows where their handlers are given. */
  headerPrefix?: string | null;
  /**
   * Makes the prefix a link; without it the prefix is plain text.
   */
  onHeaderPrefixPress?: () => unknown;
  /**
   * Each arrow depends on its own handler, so one can be shown without the other, for instance at
   * the last day.
   */
  onHeaderPrefixLeftIconPress?: () => unknown;
  onHeaderPrefixRightIconPress?: () => unknown;
}

interface ContentDisplayHeaderProps extends HeaderPrefixProps {
  header?: string | null;
  /**
   * Follows inside the header's own text after two non-breaking spaces, which browsers do not
   * collapse. An empty string counts as none.
   */
  secondaryHeader?: string | null;
  /** A picture after the header. */
  headerSource?: string | null;
  /**
   * Without this there is no button, and the text and icon for it go unused.
   */
  onViewMore?: () => unknown;
  viewMoreText?: string;
  viewMoreIcon?: IconName;
  style?: StyleProp<ViewStyle>;
  /** Badges. */
  children?: ReactNode;
}

/** The header row of a section. */
export const ContentDisplayHeader = memo(function ContentDisplayHeader(props: ContentDisplayHeaderProps) {
  const { header, headerPrefix, secondaryHeader, headerSource, onViewMore, style, children } = props;
  const { onHeaderPrefixLeftIconPress: onLeft, onHeaderPrefixRightIconPress: onRight } = props;
  const { primaryColor } = useContext(ThemeContext);
  const arrow = { size: 16, fill: primaryColor, hitSlop: null };
  return (
    <View style={[StyleConstants.Row, style]}>
      <View style={styles.titles}>
        {headerPrefix ? (
          <>
            {onLeft && (
              <TouchableIcon
                {...arrow}
                name="chevronLeft"
                aria-label="Previous"
                onPress={onLeft}
                style={styles.left}
              />
            )}
            <KivoText
              type="heading4"
              color="primary"
              bold
              onPress={props.onHeaderPrefixPress}
              style={!onRight && styles.prefix}
            >
              {headerPrefix}
            </KivoText>
            {onRight && (
              <TouchableIcon
                {...arrow}
                name="chevronRight"
                aria-label="Next"
                onPress={onRight}
                style={styles.right}
              />
            )}
          </>
        ) : null}
        <KivoTextHeader type="heading4" style={styles.header}>
          {header}
          {secondaryHeader ? (
            <KivoText color="secondary" normal disableFontSizeScaling numberOfLines={null}>
              {`\u00a0\u00a0${secondaryHeader}`}
            </KivoText>
          ) : null}
        </KivoTextHeader>
        {headerSource ? <KivoImage source={headerSource} size={20} style={styles.image} /> : null}
        {children}
      </View>
      {onViewMore && (
        <IconTextButton
          text={props.viewMoreText}
          header={header}
          icon={props.viewMoreIcon}
          onPress={onViewMore}
        />
      )}
    </View>
  );
});

/**
 * The arrows' paddings mirror each other, with 5 towards the prefix and 8 away from it. The right
 * arrow's padding also parts the prefix from the header, so the prefix takes its own margin of 4
 * only where that arrow is absent.
 */
const styles = StyleSheet.create({
  titles: { ...StyleConstants.Row, flex: 1 },
  left: { paddingLeft: 8, paddingRight: 5 },
  right: { paddingLeft: 5, paddingRight: 8 },
  prefix: { marginRight: 4 },
  header: { flexShrink: 1 },
  image: { marginLeft: 6 },
});
