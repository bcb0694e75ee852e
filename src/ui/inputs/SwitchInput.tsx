/*
 * Lays out a setting as a label, an optional description and a switch. It keeps no state of its
 * own: each press reports the opposite of the current `isEnabled` together with `id`, and the
 * caller has to pass the new value back.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { KivoSwitch } from './KivoSwitch';

interface SwitchInputProps<Id> {
  /** Handed back with every change. */
  id?: Id;
  /**
   * Missing counts as off, so the first press then reports true.
   */
  isEnabled?: boolean;
  label: string;
  labelType?: TextType;
  labelBold?: boolean;
  description?: string | null;
  isDisabled?: boolean;
  /** The switch stays flipped only if `isEnabled` follows. */
  onToggle: (change: { id: Id; value: boolean }) => void;
  style?: StyleProp<ViewStyle>;
}

/** A setting that is on or off. */
export function SwitchInput<const Id = undefined>(props: SwitchInputProps<Id>) {
  const { id, isEnabled = false, isDisabled, onToggle, style } = props;
  const { label, labelType = 'heading4', labelBold, description } = props;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        <KivoText type={labelType} bold={labelBold} numberOfLines={null}>
          {label}
        </KivoText>
        {description ? (
          <KivoText type="label" color="secondary" numberOfLines={null}>
            {description}
          </KivoText>
        ) : null}
      </View>
      <KivoSwitch
        label={label}
        isOn={isEnabled}
        isDisabled={isDisabled}
        onToggle={() => onToggle({ id: id as Id, value: !isEnabled })}
      />
    </View>
  );
}

/**
 * The texts take the width that the switch leaves, and `minHeight` lets the row grow with a label
 * or description of several lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: 40,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  texts: { flex: 1, marginRight: StyleConstants.ScreenPadding },
});
