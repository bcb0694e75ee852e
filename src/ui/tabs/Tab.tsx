import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/constants/IconName';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { TabIndicator } from './TabIndicator';

export interface TabRecord<Id extends string = string> {
  id: Id;
  label: string;
  /** Stands in the label's place. */
  detail?: string;
  /** A press on the selected tab is reported as a change too, for the owner to open its options. */
  hasOptions?: boolean;
  /** After the text, while the tab is selected. */
  secondaryIcon?: IconName;
}

interface TabProps extends TabRecord {
  numTabs: number;
  isSelected: boolean;
  isScrollable?: boolean;
  /** A long detail has to fit beside its icon. */
  isNarrow?: boolean;
  onChange: (id: string) => void;
  onWillChange?: (id: string) => void;
}

/** One button of the tab selector. */
export const Tab = memo(function Tab(props: TabProps) {
  const { id, label, detail, hasOptions, secondaryIcon, numTabs, isSelected, isScrollable } = props;
  const { primaryColor } = useContext(ThemeContext);
  const detailType = props.isNarrow ? 'fine' : 'label';
  const handlePress = () => {
    HapticFeedbackTools.LightImpact();
    if (!isSelected || hasOptions) props.onChange(id);
  };
  return (
    <KivoTouchable
      role="tab"
      aria-selected={isSelected}
      hitSlop={null}
      onPressIn={() => isSelected || props.onWillChange?.(id)}
      onPress={handlePress}
      style={[styles.tab, isScrollable ? styles.scrolled : styles.shared]}
    >
      <View style={[styles.contents, { gap: detail ? 1 : 4 }]}>
        <KivoText
          type={numTabs < 5 ? 'bigBody' : detail ? detailType : 'default'}
          color={isSelected ? 'primary' : 'default'}
          bold
          style={styles.text}
        >
          {detail || label}
        </KivoText>
        {isSelected && secondaryIcon && <Icon name={secondaryIcon} size={14} fill={primaryColor} />}
      </View>
      {isScrollable && isSelected && <TabIndicator style={styles.indicator} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  tab: { height: StyleConstants.TabBarHeight, paddingTop: 1, justifyContent: 'center' },
  shared: { flex: 1 },
  scrolled: { flexGrow: 1, paddingHorizontal: 8 },
  contents: { ...StyleConstants.Row, justifyContent: 'center', pointerEvents: 'none' },
  text: { flexShrink: 1 },
  indicator: { right: 0 },
});
