import { type ComponentProps, useContext } from 'react';
import { StyleSheet } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TintedPillProps extends Omit<ComponentProps<typeof TouchableIcon>, 'onPress' | 'fill'> {
  isOn?: boolean;
  /** Called once somebody is signed in. */
  onOpen: () => void;
}

/** A button at the head of a page that leads to something of the user's own, and is tinted when there is some. */
export function TintedPill({ isOn, onOpen, style, ...icon }: TintedPillProps) {
  const theme = useContext(ThemeContext);
  const open = async () => {
    if (await AuthStore.VerifyLoggedIn()) onOpen();
  };
  return (
    <TouchableIcon
      {...icon}
      hitSlop={null}
      fill={isOn && !theme.isDark ? theme.primaryColor : undefined}
      onPress={() => void open()}
      style={[styles.pill, isOn ? theme.primary33Background : theme.gray1Background, style]}
    />
  );
}

const styles = StyleSheet.create({ pill: { height: 32, borderRadius: 16 } });
