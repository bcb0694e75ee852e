import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { WindowStore } from '@/core/stores/WindowStore';
import { DotBadge } from '@/ui/badges/DotBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TabProps {
  /** Never drawn: for assistive technology. */
  label: string;
  icon: IconName;
  isFocused?: boolean;
  badge?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
}

export const Tab = observer(function Tab(props: TabProps) {
  const { label, icon, isFocused = false, badge, onPress, onLongPress } = props;
  const { primaryColor, textColor, gray0Border } = useContext(ThemeContext);
  const { bottom } = WindowStore.insets;
  return (
    <KivoTouchable
      role="tab"
      aria-label={badge ? `${label}, new` : label}
      aria-selected={isFocused}
      hitSlop={null}
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.tab, { height: StyleConstants.TabBarHeight + bottom, paddingBottom: bottom }]}
    >
      <Icon name={icon} size={icon === 'cards' ? 24 : 21} fill={isFocused ? primaryColor : textColor} />
      {badge && <DotBadge border={gray0Border} style={styles.badge} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: { top: 28, left: '50%', marginLeft: -6 },
});
