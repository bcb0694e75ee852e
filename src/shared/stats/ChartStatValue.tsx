import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText, type KivoTextProps, type TextType } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';

type LabelledStat = Pick<StatValueRecord, 'label' | 'colored'>;

interface ChartStatValueProps<Stat, Line> extends Pick<KivoTextProps, 'type' | 'color'> {
  value: number | string | null | undefined;
  stat: Stat;
  /** Changes of the value roll into place. */
  isDynamic?: boolean;
  secondaryValue?: number | string | null;
  labelType?: TextType;
  labelColor?: KivoTextProps['color'];
  size?: StatValueRecord['size'] | null;
  isVerticallySpaced?: boolean;
  isPressable?: boolean;
  onPress?: (stat: Stat, statValues: Line | undefined) => unknown;
  /** Only handed back to `onPress`. */
  statValues?: Line;
  style?: StyleProp<ViewStyle>;
}

const minWidths = { sm: 28, lg: 52, xl: 64 };

function colorBySign(value: number) {
  if (value > 0) return 'green';
  return value < 0 ? 'red' : null;
}

/** One statistic: its value over its label. */
export function ChartStatValue<Stat extends LabelledStat, Line>(props: ChartStatValueProps<Stat, Line>) {
  const {
    value,
    stat,
    secondaryValue,
    type,
    size,
    labelType = 'statLabel',
    labelColor = 'secondary',
  } = props;
  const color = (stat.colored && colorBySign(Number(value))) || props.color;
  const look = { type, color, bold: true, disableFontSizeScaling: true };
  const style = [
    styles.cell,
    { minWidth: (size && minWidths[size]) || 40 },
    props.isVerticallySpaced && styles.spaced,
    props.style,
  ];
  const content = (
    <>
      {props.isDynamic ? <RotatingText {...look} text={value} /> : <KivoText {...look}>{value}</KivoText>}
      <KivoText type={labelType} color={labelColor} disableFontSizeScaling>
        {stat.label}
      </KivoText>
      {String(secondaryValue ?? '') !== '' && <KivoText disableFontSizeScaling>{secondaryValue}</KivoText>}
    </>
  );
  return props.isPressable ? (
    <KivoTouchable style={style} hitSlop={null} onPress={() => props.onPress?.(stat, props.statValues)}>
      {content}
    </KivoTouchable>
  ) : (
    <View style={style}>{content}</View>
  );
}

const styles = StyleSheet.create({
  cell: { paddingRight: 10 },
  spaced: { marginTop: 4 },
});
