import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextButton } from '@/ui/buttons/TextButton';

type ChartChoiceProps = Pick<ComponentProps<typeof TextButton>, 'text' | 'size' | 'type' | 'onPress'>;

/** One of the buttons that choose what a chart shows. They stand close, so none reaches beyond its frame. */
export function ChartChoice({ isOn, ...button }: ChartChoiceProps & { isOn: boolean }) {
  return <TextButton {...button} color={isOn ? 'primary' : 'default'} hitSlop={null} style={styles.choice} />;
}

const styles = StyleSheet.create({
  choice: { paddingHorizontal: 8 },
});
