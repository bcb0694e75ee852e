/*
 * Edits one threshold of a custom rule, either left at its default or set to a number. The control
 * keeps no state: the value prop decides whether the slider shows, and both the switch and the
 * slider report through onChange. The parent must pass the new value back for anything to change.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NotificationThreshold } from '@/api/records/notifications';
import { StringTools } from '@/core/tools/StringTools';
import { AnimationTools } from '@/ui/AnimationTools';
import { RangeInput } from '@/ui/inputs/RangeInput';
import { SwitchInput } from '@/ui/inputs/SwitchInput';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ThresholdControlProps {
  threshold: NotificationThreshold;
  /** Without a number the threshold has its default behaviour. */
  value?: number | null;
  onChange: (change: { threshold: string; value: number | null }) => void;
  style?: StyleProp<ViewStyle>;
}

function labelOf({ label, pluralLabel }: NotificationThreshold, value: number) {
  // The singular is for 1, and 0 takes the plural like 2 does. With the labels '{value} run' and
  // '{value} runs', 1 gives '1 run' and 0 gives '0 runs'. Without a plural the one label serves
  // for all.
  const template = value > 1 || value === 0 ? (pluralLabel ?? label) : label;
  return template
    .replace('{value}', String(value))
    .replace('{ordinalValue}', StringTools.GetNumberWithOrdinal(value));
}

/** A switch for the default, and a slider while that is off. */
export function UserNotificationCustomThresholdControl({
  threshold,
  value,
  onChange,
  style,
}: ThresholdControlProps) {
  const { defaultLabel, defaultValue, min, max, increment } = threshold;
  // Tested by type, so that 0 counts as a number that was set and not as the default.
  const isDefault = typeof value !== 'number';
  // The threshold's own value is its name, and the number goes beside it.
  const report = (next: number | null) => onChange({ threshold: threshold.value, value: next });
  const toggle = () => {
    AnimationTools.LayoutDefault();
    // Leaving the default needs a number to start from: a missing or zero defaultValue gives way
    // to min. Going back reports null.
    report(isDefault ? defaultValue || min : null);
  };
  return (
    <View style={style}>
      <SwitchInput
        label={defaultLabel}
        labelType="heading5"
        labelBold
        isEnabled={isDefault}
        onToggle={toggle}
      />
      {!isDefault && (
        <RangeInput
          min={min}
          max={max}
          increment={increment || 1}
          defaultValue={value}
          getLabel={(each) => labelOf(threshold, each)}
          onChange={report}
          style={styles.slider}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { marginHorizontal: StyleConstants.ScreenPadding, marginBottom: 8 },
});
