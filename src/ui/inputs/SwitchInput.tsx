import { useContext } from 'react';
import { Platform, type StyleProp, StyleSheet, Switch, View, type ViewStyle } from 'react-native';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface SwitchInputProps<Id> {
  /** Handed back with every change. */
  id?: Id;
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

/** A browser's switch is small, and has a green knob unless it is told otherwise. */
const inBrowser = Platform.OS === 'web' && { activeThumbColor: 'white', style: { height: 24, width: 44 } };

/** A setting that is on or off. */
export function SwitchInput<const Id = undefined>(props: SwitchInputProps<Id>) {
  const { id, isEnabled = false, isDisabled, onToggle, style } = props;
  const { label, labelType = 'heading4', labelBold, description } = props;
  const { primaryColor, gray2 } = useContext(ThemeContext);
  return (
    <View style={[styles.row, style]}>
      <View style={styles.texts}>
        <KivoText type={labelType} bold={labelBold}>
          {label}
        </KivoText>
        {description ? (
          <KivoText type="label" color="secondary" numberOfLines={2}>
            {description}
          </KivoText>
        ) : null}
      </View>
      <Switch
        {...inBrowser}
        aria-label={label}
        value={isEnabled}
        disabled={isDisabled}
        trackColor={{ true: primaryColor, false: gray2 }}
        thumbColor="white"
        onValueChange={() => onToggle({ id: id as Id, value: !isEnabled })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: 40,
    paddingHorizontal: StyleConstants.ScreenPadding,
  },
  texts: { flex: 1, marginRight: StyleConstants.ScreenPadding },
});
