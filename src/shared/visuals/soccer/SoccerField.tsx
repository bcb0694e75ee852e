/*
 * Paints a striped soccer pitch with outline, halfway line, two boxes at either end and the goal
 * mouths, all derived from the width and height passed in. Stripes lie at the back, the lines over
 * them, then the mouths and, unless hidden, a watermark in the centre. Its props are plain numbers
 * and a flag, so memo skips renders in which they are equal.
 */
import { range } from 'es-toolkit';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';
import { Icon } from '@/ui/icons/Icon';
import { DefaultColors } from '@/ui/theme/ColorPalettes';

interface SoccerFieldProps {
  buildUpContainerWidth: number;
  buildUpContainerHeight: number;
  hideWatermark?: boolean;
}

const Stripes = 8;

/** A pitch from above. */
export const SoccerField = memo(function SoccerField(props: SoccerFieldProps) {
  const { buildUpContainerWidth: width, buildUpContainerHeight: height, hideWatermark } = props;
  const stripe = width / Stripes;
  // Returns one path with the box at both ends, centred vertically and open at the goal line,
  // where the outline already runs. For a pitch of 400 by 250, a depth of 70 and a span of 144.5
  // give a top of 52.75, with sides from 2 to 70 and from 398 to 330.
  const boxes = (depth: number, span: number) => {
    const top = (height - span) / 2;
    return `M2 ${top}H${depth}v${span}H2M${width - 2} ${top}H${width - depth}v${span}H${width - 2}`;
  };
  // Sized by the width, not the height: 400 wide gives a mouth 43.04 high.
  const mouth = { height: 0.1076 * width, top: (height - 0.1076 * width) / 2 };
  return (
    <View style={[styles.field, { width, height }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={width} height={height}>
          {range(Stripes).map((place) => (
            <Rect
              key={place}
              x={place * stripe}
              width={stripe}
              height={height}
              fill={place % 2 ? '#18392B' : DefaultColors.FieldColor}
            />
          ))}
          <G fill="none" stroke={DefaultColors.TransparentVeryWhite} strokeWidth={2}>
            <Path d={`M1 1H${width - 1}V${height - 1}H1zM${width / 2} 2V${height - 2}`} />
            <Path d={boxes(0.175 * width, 0.578 * height) + boxes(0.058 * width, 0.264 * height)} />
          </G>
        </Svg>
      </View>
      <View style={[styles.mouth, styles.left, mouth]} />
      <View style={[styles.mouth, styles.right, mouth]} />
      {!hideWatermark && (
        <View style={styles.watermark}>
          <Icon name="kivo" size={80} fill="#000000" />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  field: { alignItems: 'center', justifyContent: 'center' },
  mouth: { position: 'absolute', width: 4, backgroundColor: DefaultColors.TransparentVeryWhite },
  left: { left: -2 },
  right: { right: -2 },
  watermark: { opacity: 0.55 },
});
