import { observer } from 'mobx-react';
import { type ElementType, useMemo } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { Tab, type TabRecord } from './Tab';
import { TabIndicator } from './TabIndicator';

export interface TabSelectorProps {
  tabs: readonly TabRecord[];
  value: string;
  onChange: (id: string) => void;
  onWillChange?: (id: string) => void;
  /** The translation of the pages, which the indicator follows. */
  gesture?: Animated.Value;
  isScrollable?: boolean;
  /** Drawn inside the selector, after the buttons. */
  tabSelectorComponent?: ElementType;
  tabSelectorComponentProps?: object;
  style?: StyleProp<ViewStyle>;
}

const NarrowTab = 78;

/** The row of tab buttons: they share the width, or scroll sideways. */
export const TabSelector = observer(function TabSelector(props: TabSelectorProps) {
  const { tabs, value, onChange, onWillChange, gesture, isScrollable, tabSelectorComponent: Extra } = props;
  const numTabs = tabs.length;
  const selectedLength = WindowStore.Width / numTabs;
  const following = useMemo(
    () => gesture && { transform: [{ translateX: Animated.divide(gesture, -numTabs) }] },
    [gesture, numTabs],
  );
  const place = Math.floor(tabs.findIndex(({ id }) => id === value) * selectedLength);
  const selectedStyle = AppConfig.IsWeb
    ? [styles.gliding, { transform: [{ translateX: place }] }]
    : following;

  const buttons = tabs.map((tab) => (
    <Tab
      key={tab.id}
      {...tab}
      numTabs={numTabs}
      isNarrow={selectedLength < NarrowTab}
      isScrollable={isScrollable}
      onChange={onChange}
      onWillChange={onWillChange}
      isSelected={tab.id === value}
    />
  ));
  return (
    <View role="tablist" style={[styles.selector, ThemeStore.Borders.Gray0, props.style]}>
      {isScrollable ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
          {buttons}
        </ScrollView>
      ) : (
        <View style={styles.row}>
          {buttons}
          <TabIndicator style={[{ width: selectedLength }, selectedStyle]} />
        </View>
      )}
      {Extra && <Extra {...props.tabSelectorComponentProps} />}
    </View>
  );
});

const styles = StyleSheet.create({
  selector: { flexShrink: 0, borderBottomWidth: 1 },
  row: { flexDirection: 'row' },
  scrolled: { flexGrow: 1 },
  gliding: { transitionProperty: 'transform', transitionDuration: '100ms' } as ViewStyle,
});
