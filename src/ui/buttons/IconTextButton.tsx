/*
 * Draws a bold text with an icon on one side of it, the whole being one pressable row. The look is
 * worked out first: label, side, margin and one icon element, which is then placed before or after
 * the text. What is left of the props goes to KivoTouchable untouched.
 */
import { memo, useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { DotBadge } from '@/ui/badges/DotBadge';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { KivoTouchable, type KivoTouchableProps } from './KivoTouchable';

interface IconTextButtonProps extends Pick<KivoTouchableProps, 'onPress' | 'hitSlop' | 'style' | 'testID'> {
  /**
   * Undefined and an empty string both give "View more".
   */
  text?: string;
  /** What it stands beside. A screen reader says it too, as a page has many that say "View more". */
  header?: string | null;
  icon?: IconName;
  /** The side that the icon stands on. */
  align?: 'left' | 'right';
  type?: TextType;
  badged?: boolean;
}

/** A link in the primary colour, such as "View more". */
export const IconTextButton = memo(function IconTextButton(props: IconTextButtonProps) {
  const { header, icon = 'caretRight', align = 'right', type = 'default', badged, style, ...rest } = props;
  // The text is split off here, so that the spread below carries only props that KivoTouchable
  // knows.
  const { text, ...touchable } = rest;
  const label = text || 'View more';
  const { primaryColor } = useContext(ThemeContext);
  const isBefore = align !== 'right';
  // The margin lies between icon and text. After the text, the default caret gets 2 points and any
  // other icon 4.
  const margin = isBefore ? styles.before : icon === 'caretRight' ? styles.afterCaret : styles.after;
  const drawnIcon = <Icon name={icon} size={16} fill={primaryColor} style={margin} />;
  return (
    <KivoTouchable
      {...touchable}
      aria-label={header ? `${label}, ${header}` : undefined}
      style={[StyleConstants.Row, style]}
    >
      {isBefore && drawnIcon}
      <KivoText color="primary" type={type} bold disableFontSizeScaling>
        {label}
      </KivoText>
      {!isBefore && drawnIcon}
      {badged && <DotBadge style={styles.badge} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  badge: { left: -12 },
  before: { marginRight: 4, marginTop: 2 },
  afterCaret: { marginLeft: 2, marginTop: 2 },
  after: { marginLeft: 4, marginTop: 2 },
});
