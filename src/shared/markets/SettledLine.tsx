/*
 * Shows the result of a settled market as a centred line with an optional icon and a label. Its
 * props carry the names of the record's fields, so PredictionMarketCard can spread a whole market
 * into it.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { MarketRecord } from '@/api/records/predictions';
import { serverIcon } from '@/constants/IconName';
import { Icon } from '@/ui/icons/Icon';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TextColor } from '@/ui/theme/ThemeStore';

interface SettledLineProps extends Pick<MarketRecord, 'settledIcon' | 'settledColor' | 'settledLabel'> {
  textType?: TextType;
  style?: StyleProp<ViewStyle>;
}

/** How a market has ended. The server names a text colour, in which the icon is drawn too. */
export function SettledLine({
  settledIcon,
  settledColor,
  settledLabel,
  textType = 'heading4',
  style,
}: SettledLineProps) {
  const { textColorToStyle } = useContext(ThemeContext);
  // The cast holds because the 'in' test has just found the name in the theme's table. A missing
  // or unlisted name becomes 'default', so that the icon's fill can still be looked up.
  const color = settledColor && settledColor in textColorToStyle ? (settledColor as TextColor) : 'default';
  return (
    <View style={[styles.line, style]}>
      {settledIcon ? (
        <Icon name={serverIcon(settledIcon)} size={18} fill={textColorToStyle[color].color} />
      ) : null}
      <KivoText type={textType} color={color} bold style={styles.label}>
        {settledLabel}
      </KivoText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, justifyContent: 'center', gap: 8 },
  label: { flexShrink: 1 },
});
