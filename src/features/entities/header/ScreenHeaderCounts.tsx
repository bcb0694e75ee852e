/*
 * Draws a row of icons with abbreviated numbers, such as passes and followers. An item is exposed
 * to screen readers as one image whose label joins its name and its number, since the icon alone
 * would not tell what is counted.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { StringTools } from '@/core/tools/StringTools';
import { readAsOne } from '@/platform/input/readingOrder';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface HeaderCount {
  /** For screen readers. */
  label: string;
  /**
   * Also the React key of the item, so two items in one row must not share an icon.
   */
  iconName: IconName;
  iconSize?: number;
  /**
   * Null or undefined is shown as zero, so a count that is missing cannot be told from one that is
   * empty.
   */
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
      {items.map(({ label, iconName, iconSize = 12, value }) => {
        const count = StringTools.GetNumberAbbreviation(value ?? 0);
        return (
          <View
            key={iconName}
            {...readAsOne}
            role="img"
            aria-label={`${label}, ${count}`}
            style={styles.count}
          >
            <Icon name={iconName} size={iconSize} fill={secondaryTextColor} />
            <KivoText type="label" color="secondary" bold>
              {count}
            </KivoText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  counts: { ...StyleConstants.Row, gap: 10 },
  count: { ...StyleConstants.Row, gap: 4 },
});
