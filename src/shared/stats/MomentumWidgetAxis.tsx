import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import type { MomentumInfo } from '@/api/records/games';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

const Height = StyleConstants.ScreenPadding;
const LineY = Height - 6;

/** The dashed time axis under the momentum chart. Its labels cover the line. */
export function MomentumWidgetAxis({ momentumInfo, width }: { momentumInfo: MomentumInfo; width: number }) {
  const { gray2, background } = useContext(ThemeContext);
  const entries = momentumInfo.momentumAxis ?? [];
  const inwardShift = (index: number) => {
    if (index === 0) return 4;
    return index === entries.length - 1 ? -4 : 0;
  };
  return (
    <View>
      <Svg aria-hidden width={width} height={Height}>
        <Line x1={0} x2={width} y1={LineY} y2={LineY} stroke={gray2} strokeDasharray="5,5" />
      </Svg>
      {entries.map(({ x, label }, index) => (
        <KivoText
          key={`${x}_${label}`}
          type="timestamp"
          color="secondary"
          bold
          style={[styles.label, background, { left: (x / 100) * width - 12 + inwardShift(index) }]}
        >
          {label}
        </KivoText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { position: 'absolute', bottom: 0, paddingHorizontal: 4 },
});
