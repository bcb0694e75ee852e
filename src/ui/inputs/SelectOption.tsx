/*
 * Draws one segment of a joined bar of radio buttons. It holds no state: the caller passes
 * `isSelected`, says which segments are first and last, and decides what a press changes. The
 * selected segment gets a filled background, and its icon and texts switch to colours made for
 * that fill.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { PollOptionHeight } from '@/constants/LayoutSizes';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SelectOptionProps {
  label?: string;
  /**
   * Follows the label inside the same text, so both wrap as one. Null or empty adds nothing, not
   * even the two spaces between them.
   */
  secondaryLabel?: string | null;
  imageSource?: string | null;
  icon?: IconName | null;
  isSelected?: boolean;
  /**
   * A segment that stands alone needs both `isFirst` and `isLast` to be rounded and closed on both
   * sides.
   */
  isFirst?: boolean;
  isLast?: boolean;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** One of a row of segments to choose from. */
export function SelectOption(props: SelectOptionProps) {
  const { label, secondaryLabel, imageSource, icon, isSelected = false, isFirst, isLast } = props;
  const { primaryBorder, primary99Background, primaryColor, textOnPrimary99Color } = useContext(ThemeContext);
  return (
    <KivoTouchable
      role="radio"
      aria-checked={isSelected}
      hitSlop={StyleConstants.DefaultVerticalHitSlop}
      onPress={() => props.onPress()}
      style={[
        styles.segment,
        primaryBorder,
        isFirst && styles.first,
        isLast && styles.last,
        isSelected && primary99Background,
        props.style,
      ]}
    >
      {imageSource ? <KivoImage source={imageSource} size={24} /> : null}
      {icon && <Icon name={icon} size={22} fill={isSelected ? textOnPrimary99Color : primaryColor} />}
      <KivoText bold color={isSelected ? 'onPrimary99' : 'primary'} style={styles.label}>
        {label}
        {secondaryLabel ? (
          <KivoText type="label" normal color={isSelected ? 'onPrimary99' : 'secondary'}>
            {`  ${secondaryLabel}`}
          </KivoText>
        ) : null}
      </KivoText>
    </KivoTouchable>
  );
}

const { Row, BorderRadius } = StyleConstants;

/**
 * Neighbours share one line: each segment draws its left border and only the last one its right.
 * Three segments give four vertical lines, none of them doubled. `last` must come after `segment`
 * in the style list, or its right border would be lost.
 */
const styles = StyleSheet.create({
  segment: {
    ...Row,
    flex: 1,
    height: PollOptionHeight,
    gap: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRightWidth: 0,
  },
  first: { borderTopLeftRadius: BorderRadius, borderBottomLeftRadius: BorderRadius },
  last: { borderRightWidth: 1, borderTopRightRadius: BorderRadius, borderBottomRightRadius: BorderRadius },
  label: { flexShrink: 1 },
});
