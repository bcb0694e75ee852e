import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TopTenRowProps<Item> {
  items: readonly Item[] | null | undefined;
  /** Draws one, with its key, exactly so wide. */
  children: (item: Item, size: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

export interface TrophyRowProps<Trophy> extends Pick<TopTenRowProps<Trophy>, 'style'> {
  trophies: readonly Trophy[] | null | undefined;
}

const { ScreenPadding } = StyleConstants;

/** The first ten of a list, five to a line. It keeps clear of the screen's edges. */
export const TopTenRow = observer(function TopTenRow<Item>({ items, children, style }: TopTenRowProps<Item>) {
  if (!items?.length) return null;
  const size = Math.floor((WindowStore.Width - 2 * ScreenPadding) / 5);
  return <View style={[styles.row, style]}>{items.slice(0, 10).map((item) => children(item, size))}</View>;
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: ScreenPadding },
});
