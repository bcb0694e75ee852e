/*
 * Lays out the left end of a table row as one touchable with two parts: an avatar with a comment
 * badge, and a caption placed absolutely beside it. Callers supply the avatar, the name and the
 * caption's further parts, and choose the row's height.
 */
import { Children, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StringTools } from '@/core/tools/StringTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { CellBadge } from './CellBadge';
import { AvatarSize } from './table';

interface NameCellProps {
  /** The picture, and any badges on it. */
  avatar: ReactNode;
  name: string;
  /** Follows the name without a dot. */
  suffix?: ReactNode;
  commentCount?: number;
  height: number;
  /**
   * Leaving it out disables the whole touchable.
   */
  onPress?: () => unknown;
  /**
   * Applied after the height, so a height in here wins over the height prop.
   */
  style?: StyleProp<ViewStyle>;
  /** The rest of the caption, each part behind a dot. */
  children?: ReactNode;
}

/** The head of a box score's row. Its caption lies over the numbers and lets their touches through. */
export function NameCell(props: NameCellProps) {
  // Children.map also visits children that are null, and the check on each part keeps a dot from
  // being drawn for them. With a null value and a label "W", the caption is the name, one dot and
  // "W". A missing comment count is abbreviated as 0.
  const { avatar, name, suffix, commentCount, height, onPress, style, children } = props;
  const { primaryColor } = useContext(ThemeContext);
  return (
    <KivoTouchable
      testID="name-cell"
      hitSlop={null}
      isDisabled={!onPress}
      onPress={onPress}
      style={[{ height }, style]}
    >
      <View style={styles.caption}>
        <KivoText type="label" disableFontSizeScaling style={styles.name}>
          {name}
        </KivoText>
        {suffix}
        {Children.map(
          children,
          (part) =>
            part && (
              <>
                <KivoText type="label" color="secondary" style={styles.dot}>
                  {StyleConstants.Bullet}
                </KivoText>
                {part}
              </>
            ),
        )}
      </View>
      <View style={styles.avatar}>
        {avatar}
        <CellBadge text={StringTools.GetNumberAbbreviation(commentCount ?? 0)} style={styles.comments}>
          <Icon name="comment" size={12} fill={primaryColor} />
        </CellBadge>
      </View>
    </KivoTouchable>
  );
}

/**
 * The caption starts 74 from the left and is 280 wide. The name may take up to 200 of that and
 * shrinks when the other parts need more room. The negative offsets let the comment badge hang
 * over the avatar's lower right corner.
 */
const styles = StyleSheet.create({
  avatar: { width: AvatarSize, height: AvatarSize, pointerEvents: 'none' },
  comments: { right: -12, bottom: -4 },
  caption: { ...StyleConstants.Row, position: 'absolute', left: 74, width: 280, pointerEvents: 'none' },
  name: { flexShrink: 1, maxWidth: 200 },
  dot: { marginHorizontal: 3 },
});
