/*
 * Draws one cell of the strip: an icon line, a label and, if there is one, a status with a dot. It
 * keeps no state; whether something is on comes from the props and decides colour, weight and kind
 * of dot together.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { LiveIndicator } from '@/ui/badges/LiveIndicator';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface MenuButtonProps {
  icon: IconName;
  label: string;
  onPress: () => unknown;
  /**
   * Without a text the whole status line is left out, dot included, even when statusActive is set.
   */
  statusText?: string;
  /**
   * Colours the icon and the status, makes the status bold and swaps the plain dot for the live
   * one.
   */
  statusActive?: boolean;
  /**
   * Leaves out the left border, which divides a cell from the one before it.
   */
  isFirst?: boolean;
  hasCheckmark?: boolean;
  isLoading?: boolean;
}

/** A cell above the game's menu: something that is on or off. */
export function MenuButton(props: MenuButtonProps) {
  const { icon, label, onPress, statusText, statusActive, isFirst, hasCheckmark, isLoading } = props;
  const { primaryColor, textColor, gray0Border, secondaryBackground } = useContext(ThemeContext);
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={onPress}
      style={[styles.cell, gray0Border, !isFirst && styles.divided]}
    >
      <View style={[styles.line, styles.icons]}>
        <Icon name={icon} size={16} fill={statusActive ? primaryColor : textColor} />
        {hasCheckmark && <Icon name="checkmark" size={14} fill={primaryColor} />}
        {isLoading && <Spinner />}
      </View>
      <KivoText type="label" bold disableFontSizeScaling>
        {label}
      </KivoText>
      {statusText ? (
        <View style={styles.line}>
          {statusActive ? (
            <LiveIndicator style={styles.dot} />
          ) : (
            <View style={[styles.dot, secondaryBackground]} />
          )}
          <KivoText
            type="timestamp"
            bold={statusActive}
            color={statusActive ? 'primary' : 'secondary'}
            style={styles.status}
          >
            {statusText}
          </KivoText>
        </View>
      ) : null}
    </KivoTouchable>
  );
}

/**
 * The icon line has a fixed height, so a checkmark of 14 beside the icon of 16 does not change the
 * cell. A long status can shrink within its line.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', gap: 2, paddingVertical: 10, paddingHorizontal: 8 },
  divided: { borderLeftWidth: 1 },
  line: { ...StyleConstants.Row, maxWidth: '100%', gap: 5 },
  icons: { height: 20 },
  dot: { position: 'relative', width: 6, height: 6, borderRadius: 3 },
  status: { flexShrink: 1 },
});
