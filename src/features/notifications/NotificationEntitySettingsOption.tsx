/*
 * Shows one option's label, its description if it has one, and a switch for each column that is
 * not covered. It keeps no state: a press goes to the shared `bits`, and the observer draws again
 * when what it read there changes. Turning a column on can therefore make others vanish, and
 * turning it off brings them back.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NotificationOptionGroup, NotificationParam } from '@/api/records/notifications';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { KivoSwitch } from '@/ui/inputs/KivoSwitch';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { NotificationBits } from './NotificationBits';

interface OptionProps {
  bits: NotificationBits;
  params: readonly NotificationParam[];
  /**
   * Its value is a bit mask applied to each column: an option of value 4 reads and flips the 4 in
   * whichever column is pressed.
   */
  option: NotificationOptionGroup['options'][number];
  style?: StyleProp<ViewStyle>;
}

/** One thing to be told of, with a switch for each column. */
export const NotificationEntitySettingsOption = observer(function NotificationEntitySettingsOption(
  props: OptionProps,
) {
  const { bits, params, option } = props;
  // The toggle is not awaited: the switch has moved by the time the call returns, and a failed
  // request is undone inside `bits`.
  const toggle = (param: string) => {
    HapticFeedbackTools.LightImpact();
    bits.toggle(param, option.value);
  };
  return (
    <View style={props.style}>
      <KivoText type="bigBody">{option.label}</KivoText>
      {option.description ? (
        <KivoText type="label" color="secondary" numberOfLines={null}>
          {option.description}
        </KivoText>
      ) : null}
      <View style={styles.columns}>
        {bits.shownOf(params, option.value).map(({ param, label }) => (
          <View key={param} style={styles.column}>
            <KivoSwitch
              label={`${option.label}: ${label}`}
              isOn={bits.isOn(param, option.value)}
              onToggle={() => toggle(param)}
            />
            <KivoText color="secondary" style={styles.caption}>
              {label}
            </KivoText>
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * Columns wrap onto further lines, and a caption shrinks so that a long one stays within the
 * width.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 8, marginTop: 8 },
  column: { ...StyleConstants.Row, gap: 8, maxWidth: '100%' },
  caption: { flexShrink: 1 },
});
