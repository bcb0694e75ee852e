import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { StringTools } from '@/core/tools/StringTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface HeaderCount {
  iconName: IconName;
  iconSize?: number;
  value?: number | null;
}

interface ScreenHeaderCountsProps {
  items: readonly HeaderCount[];
  style?: StyleProp<ViewStyle>;
}

export function ScreenHeaderCounts({ items, style }: ScreenHeaderCountsProps) {
  const { secondaryTextColor } = useContext(ThemeContext);
  return (
    <View style={[styles.counts, style]}>
      {items.map(({ iconName, iconSize = 12, value }) => (
        <View key={iconName} style={styles.count}>
          <Icon name={iconName} size={iconSize} fill={secondaryTextColor} />
          <KivoText type="label" color="secondary" bold>
            {StringTools.GetNumberAbbreviation(value ?? 0)}
          </KivoText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  counts: { ...StyleConstants.Row, gap: 10 },
  count: { ...StyleConstants.Row, gap: 4 },
});
