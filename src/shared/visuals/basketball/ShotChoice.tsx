import { StyleSheet } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';

/** One of the buttons that choose among a chart's shots. */
export function ShotChoice({ isOn, ...button }: { text: string; isOn: boolean; onPress: () => unknown }) {
  return <TextButton {...button} color={isOn ? 'primary' : 'default'} hitSlop={null} style={styles.choice} />;
}

const styles = StyleSheet.create({
  choice: { paddingHorizontal: 8 },
});
