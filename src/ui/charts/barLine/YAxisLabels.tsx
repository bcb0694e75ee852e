/*
 * Draws the labels of one axis in a column of `axisWidth`, each at the height of its tick; without
 * `ticks` the column still takes up its width.
 */
import { StyleSheet, View } from 'react-native';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import type { Tick } from './barLineGeometry';

interface YAxisLabelsProps extends Pick<KivoTextProps, 'color' | 'type'> {
  ticks?: readonly Tick[];
  axisWidth: number;
}

export function YAxisLabels({ ticks, color, axisWidth, type = 'fine' }: YAxisLabelsProps) {
  return (
    <View style={{ width: axisWidth }}>
      {ticks?.map(({ place, label, y }) => (
        <KivoText key={place} type={type} color={color} bold centered style={[styles.label, { top: y - 7 }]}>
          {label}
        </KivoText>
      ))}
    </View>
  );
}

/**
 * The line height of 14 belongs with `y - 7` above: half a line up centres the text on its tick.
 */
const styles = StyleSheet.create({ label: { position: 'absolute', left: 0, right: 0, lineHeight: 14 } });
