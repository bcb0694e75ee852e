import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon, type IconProps } from '@/ui/icons/Icon';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface StripButtonProps {
  icon: IconProps['name'];
  label: string;
  onPress: () => unknown;
}

/** A round button at an end of a strip that stands in for the screen's header. */
export function StripButton({ icon, label, onPress }: StripButtonProps) {
  const { itemBackground } = useContext(ThemeContext);
  return (
    <KivoTouchable aria-label={label} hitSlop={null} style={styles.column} onPress={onPress}>
      <View style={[styles.circle, itemBackground]}>
        <Icon name={icon} size={18} />
      </View>
    </KivoTouchable>
  );
}

const centered = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  column: { ...centered, width: 48 },
  circle: { ...centered, width: 32, height: 32, borderRadius: 16 },
});
