/*
 * Draws an upright pitch from bordered views: the outline, a halfway line and three boxes at
 * either end, over a faint logo. Sizes are computed from the width and height passed in, so it
 * scales with its container. It draws no players; they are laid over it by the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icons/Icon';
import { DefaultColors } from '@/ui/theme/ColorPalettes';

/**
 * All three are plain numbers or booleans, so memo's shallow comparison can skip a redraw when the
 * parent renders again with the same values.
 */
interface SoccerFieldVerticalProps {
  buildUpContainerWidth: number;
  buildUpContainerHeight: number;
  isLight: boolean;
}

const { Black, White, TransparentBlackLight, TransparentVeryWhite } = DefaultColors;
const Line = 2;

/** The lines of a pitch with its goals above and below, without turf. */
export const SoccerFieldVertical = memo(function SoccerFieldVertical(props: SoccerFieldVerticalProps) {
  const { buildUpContainerWidth: width, buildUpContainerHeight: height, isLight } = props;
  const borderColor = isLight ? TransparentBlackLight : TransparentVeryWhite;
  // Each box is drawn twice, at the top and at the bottom, with `inset` as its distance from that
  // edge. On a pitch of 400 by 800 the penalty area is 231.2 by 140. The goal's inset of -2 moves
  // it half out of the field.
  const boxes = [
    { name: 'penalty area', size: { width: 0.578 * width, height: 0.175 * height }, inset: 0 },
    { name: 'goal area', size: { width: 0.264 * width, height: 0.058 * height }, inset: 0 },
    { name: 'goal', size: { width: 0.1076 * height, height: 2 * Line }, inset: -Line },
  ];
  return (
    <View style={[styles.field, { width, height }]}>
      <View style={styles.watermark}>
        <Icon name="kivo" size={120} fill={isLight ? Black : White} />
      </View>
      <View style={[styles.box, { width, height, borderColor }]} />
      <View style={[styles.halfway, { width, backgroundColor: borderColor }]} />
      {['top', 'bottom'].map((end) =>
        boxes.map(({ name, size, inset }) => (
          <View key={name} style={[styles.box, size, { [end]: inset, borderColor }]} />
        )),
      )}
    </View>
  );
});

/**
 * The boxes set no left: the field's `alignItems` centres absolute children too. Only the
 * watermark takes part in the normal layout.
 */
const styles = StyleSheet.create({
  field: { alignItems: 'center', justifyContent: 'center' },
  // Names stand on it.
  watermark: { opacity: 0.12 },
  box: { position: 'absolute', borderWidth: Line },
  halfway: { position: 'absolute', top: '50%', height: Line },
});
