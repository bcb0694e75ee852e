/*
 * Draws a row of equal tabs for choosing whose card is shown. It holds no state: value marks the
 * selected tab, and a press only reports the side through onChange, so the row changes once the
 * parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PaperText } from './PaperText';
import { Paper } from './paper';

export type ScorebookSide = 'away' | 'home';

interface ScorebookTeamToggleRowProps {
  options: readonly { id: ScorebookSide; label: string }[];
  value: ScorebookSide;
  /**
   * Also called for a press on the tab already selected.
   */
  onChange: (side: ScorebookSide) => void;
}

export function ScorebookTeamToggleRow({ options, value, onChange }: ScorebookTeamToggleRowProps) {
  // Each tab but the last has a rule on its right, so two options have one line between them.
  return (
    <View role="tablist" style={styles.row}>
      {options.map(({ id, label }, index) => (
        <KivoTouchable
          key={id}
          role="tab"
          aria-selected={id === value}
          hitSlop={null}
          onPress={() => onChange(id)}
          style={[
            styles.option,
            index < options.length - 1 && styles.divided,
            id === value && styles.selected,
          ]}
        >
          <PaperText
            uppercase
            bold={id === value}
            ink={id === value ? Paper.ink : Paper.brown}
            style={styles.label}
          >
            {label}
          </PaperText>
        </KivoTouchable>
      ))}
    </View>
  );
}

/**
 * The selected tab darkens its bottom border alone, and the top one keeps the colour of the rule.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 12 },
  option: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: 10,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Paper.headerRule,
  },
  divided: { borderRightWidth: 1 },
  selected: { borderBottomColor: Paper.ink },
  label: { letterSpacing: 1 },
});
