import { observer } from 'mobx-react';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { AnimationTools } from '@/ui/AnimationTools';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

type ToggleTab<Id> = ({ id: Id; value?: Id } | { id?: undefined; value: Id }) & {
  label?: string;
  icon?: IconName;
  isBadged?: boolean;
};

interface TabToggleProps<Id> {
  tabs: readonly ToggleTab<Id>[];
  value: Id;
  onChange: (id: Id) => void;
  /** The touch has gone down on a tab that is not selected. */
  onWillChange?: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
  tabsStyle?: StyleProp<ViewStyle>;
}

/** Tabs of equal width without pages: the owner keeps the choice and draws what belongs to it. */
export const TabToggle = observer(function TabToggle<Id extends string>(props: TabToggleProps<Id>) {
  const { tabs, value, onChange, onWillChange, style, tabsStyle } = props;
  const { Colors, ItemBorderedStyle, TextColorToStyle } = ThemeStore;

  // Asked for while drawing: an effect would come after the layout that is to move.
  const drawn = useRef(value);
  if (drawn.current !== value) AnimationTools.LayoutDefault();
  drawn.current = value;

  const renderTab = (tab: ToggleTab<Id>) => {
    const id = (tab.id ?? tab.value) as Id;
    const isSelected = id === value;
    const handlePress = () => {
      HapticFeedbackTools.LightImpact();
      if (!isSelected) onChange(id);
    };
    return (
      <KivoTouchable
        key={id}
        role="tab"
        aria-selected={isSelected}
        hitSlop={null}
        onPressIn={() => isSelected || onWillChange?.(id)}
        onPress={handlePress}
        style={styles.tab}
      >
        {tab.icon && (
          <Icon
            name={tab.icon}
            size={18}
            fill={TextColorToStyle[isSelected ? 'default' : 'secondary'].color}
          />
        )}
        {tab.label ? (
          <KivoText bold color={isSelected ? 'primary' : 'default'}>
            {tab.label}
          </KivoText>
        ) : null}
        {isSelected && <View style={[styles.underline, { backgroundColor: Colors.Primary }]} />}
        {!isSelected && tab.isBadged && <DotBadge style={styles.badge} />}
      </KivoTouchable>
    );
  };

  return (
    <View style={[styles.row, style]}>
      <View role="tablist" style={[styles.tabs, ItemBorderedStyle, tabsStyle]}>
        {tabs.map(renderTab)}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: StyleConstants.TabBarHeight, flexShrink: 0 },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { ...StyleConstants.Row, flex: 1, justifyContent: 'center', gap: 6 },
  underline: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 2, borderRadius: 1 },
  badge: { position: 'absolute', bottom: 2 },
});
