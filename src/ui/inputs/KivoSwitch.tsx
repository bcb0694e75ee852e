import { useContext } from 'react';
import { Platform, Switch } from 'react-native';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface KivoSwitchProps {
  /** For screen readers. */
  label: string;
  isOn: boolean;
  isDisabled?: boolean;
  onToggle: () => void;
}

/** A browser's switch is small unless it is told otherwise. */
const inBrowser = Platform.OS === 'web' && { style: { height: 24 } };

/** The bare switch, in the theme's colours. `SwitchInput` is a whole row with one. */
export function KivoSwitch({ label, isOn, isDisabled, onToggle }: KivoSwitchProps) {
  const { primaryColor, gray2 } = useContext(ThemeContext);
  return (
    <Switch
      {...inBrowser}
      // Phones' switches do not know `aria-label`.
      accessibilityLabel={label}
      value={isOn}
      disabled={isDisabled}
      trackColor={{ true: primaryColor, false: gray2 }}
      thumbColor="white"
      onValueChange={onToggle}
    />
  );
}
