/*
 * Draws one section of an accordion menu: a header to press and, while it is open, a scrolling
 * menu of its options. It holds no state of its own. The parent decides through `isSelected`
 * whether it is open, and hears of presses and choices through the two callbacks.
 */
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { Menu } from './Menu';
import type { MenuOption } from './MenuOption';

interface AccordionMenuButtonProps<Value> {
  /**
   * Both the title and the key: an option belongs here only if its `category` is exactly this
   * string.
   */
  category: string;
  /** The category is open. */
  isSelected: boolean;
  hasTopBorder?: boolean;
  /** Those of all categories. */
  options: readonly MenuOption<Value>[];
  selectedValue?: unknown;
  /**
   * Also called for a press on the category that is already open, so it is up to the parent
   * whether that closes it.
   */
  onSelectCategory: (category: string) => void;
  onSelectValue: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

/** One category of an accordion. Open, it takes the height that the others leave. */
export function AccordionMenuButton<Value>(props: AccordionMenuButtonProps<Value>) {
  const { category, isSelected, hasTopBorder, options, selectedValue, style } = props;
  const { primaryColor, gray0Border } = useContext(ThemeContext);
  // `flex` is set only while open, so a closed category does not claim a share of the free height.
  // The caller's `style` comes last and overrides the others.
  return (
    <View style={[isSelected && styles.open, hasTopBorder && [styles.border, gray0Border], style]}>
      <KivoTouchable
        aria-expanded={isSelected}
        hitSlop={null}
        onPress={() => props.onSelectCategory(category)}
        style={styles.header}
      >
        <KivoText bold color="primary">
          {category}
        </KivoText>
        <Icon name={isSelected ? 'caretDown' : 'caretRight'} size={14} fill={primaryColor} />
      </KivoTouchable>
      {isSelected && (
        <ScrollView>
          <Menu
            options={options.filter((option) => option.category === category)}
            selectedValue={selectedValue}
            onConfirm={(value) => props.onSelectValue(value)}
          />
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  open: { flex: 1 },
  border: { borderTopWidth: 1 },
  header: { ...StyleConstants.Row, height: 40, gap: 4, paddingHorizontal: StyleConstants.ScreenPadding },
});
