/*
 * Draws a stretch of football field as a backdrop that fills its parent: a stack of equal ten-yard
 * bands, a pair of hash marks for each yard over them, and a watermark last. The bands share the
 * parent's height by flex, while the hashes are one path worked out in pixels, so the two line up
 * only when the parent is as tall as the given height.
 */
import { range } from 'es-toolkit';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { FieldWaterMark } from '@/shared/visuals/football/FieldWaterMark';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';

interface FootballFieldProps {
  /** Bands of ten yards, the lowest behind the line of scrimmage. */
  numberOfPartitions?: number;
  width: number;
  height: number;
}

const HashLength = 8;
const HashSpan = 120;

function labelOf(yards: number) {
  if (yards === 0) return 'LOS';
  return yards > 0 ? `+${yards}` : String(yards);
}

/** The field in front of a passer, measured from the line of scrimmage. */
export const FootballField = memo(function FootballField(props: FootballFieldProps) {
  const { numberOfPartitions: bands = 7, width, height } = props;
  const hashes = range(bands * 10).map((yard) => {
    // Half a yard in, so that a mark sits mid-yard: with seven bands in 280 pixels a yard is 4
    // high and the first mark lies at 2.
    const y = ((yard + 0.5) * height) / (bands * 10);
    // At a width of 300 the two marks run from 90 to 98 and from 202 to 210.
    return `M${(width - HashSpan) / 2},${y}h${HashLength}m${HashSpan - 2 * HashLength},0h${HashLength}`;
  });
  return (
    <View style={StyleSheet.absoluteFill}>
      {range(bands).map((band) => {
        // The label stands at the foot of its band and so names the lower edge: of seven bands the
        // first reads (7 - 0 - 2) * 10 = +50, the sixth LOS and the last -10.
        const label = (
          <KivoText type="label" disableFontSizeScaling style={styles.label}>
            {labelOf((bands - band - 2) * 10)}
          </KivoText>
        );
        // Later styles win, so the last band swaps its top border for a dark one, which is the
        // line of scrimmage right under the LOS label.
        return (
          <View
            key={band}
            style={[styles.band, band % 2 === 0 && styles.dark, band === bands - 1 && styles.backfield]}
          >
            {label}
            {label}
          </View>
        );
      })}
      <View style={StyleSheet.absoluteFill}>
        <Svg width={width} height={height}>
          <Path d={hashes.join('')} stroke={DefaultColors.White} strokeOpacity={0.15} strokeWidth={2} />
        </Svg>
      </View>
      <FieldWaterMark size={80} />
    </View>
  );
});

const styles = StyleSheet.create({
  band: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
    borderTopWidth: 2,
    borderTopColor: DefaultColors.TransparentVeryWhite,
    backgroundColor: DefaultColors.FieldColor,
  },
  dark: { backgroundColor: DefaultColors.FieldStripeColor },
  backfield: { borderTopColor: DefaultColors.TransparentBlackVeryDark },
  // The grass is dark in every theme.
  label: { color: DefaultColors.TransparentMidWhite },
});
