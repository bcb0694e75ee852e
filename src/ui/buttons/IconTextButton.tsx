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
  text?: string;
  icon?: IconName;
  /** The side that the icon stands on. */
  align?: 'left' | 'right';
  type?: TextType;
  badged?: boolean;
}

/** A link in the primary colour, such as "View more". */
export const IconTextButton = memo(function IconTextButton(props: IconTextButtonProps) {
  const { text, icon = 'caretRight', align = 'right', type = 'default', badged, style, ...touchable } = props;
  const { primaryColor } = useContext(ThemeContext);
  const isBefore = align !== 'right';
  const margin = isBefore ? styles.before : icon === 'caretRight' ? styles.afterCaret : styles.after;
  const drawnIcon = <Icon name={icon} size={16} fill={primaryColor} style={margin} />;
  return (
    <KivoTouchable {...touchable} style={[StyleConstants.Row, style]}>
      {isBefore && drawnIcon}
      <KivoText color="primary" type={type} bold disableFontSizeScaling>
        {text || 'View more'}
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
