/*
 * Turns the derived values of a Craft into a bar and two figures. A change of the selection that
 * alters the percentage springs one animated value to it, and the bar's position follows from that
 * value. The figures show the plain numbers, so the energy can read 150/100 while the bar rests at
 * full.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WindowStore } from '@/core/stores/WindowStore';
import { MovingView } from '@/platform/motion/MovingView';
import { AnimationTools } from '@/ui/AnimationTools';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { RotatingText } from '@/ui/text/RotatingText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { Craft } from './Craft';

const figure = { type: 'flair', color: 'secondary', bold: true } as const;

/** How much of the energy is there, and the least that the reward will be rated. */
export const EnergyMeter = observer(function EnergyMeter({ craft }: { craft: Craft }) {
  const { energyValue, energyFillPercentage, rewardMinRating } = craft;
  const [filled] = useState(() => new Animated.Value(0));
  useEffect(
    () => AnimationTools.SpringToValue(filled, { toValue: energyFillPercentage }),
    [filled, energyFillPercentage],
  );
  // Taken from the window, not measured: the bar must be as wide as its track for the shift below
  // to fit, so other side padding around the meter would need a change here.
  const width = WindowStore.Width - 2 * StyleConstants.ScreenPadding;
  // The bar keeps its full width and is shifted left, where the track clips it: at 29 percent of a
  // track 300 wide it stands at -213. The clamp holds it at 0 when the spring swings past 100,
  // which would otherwise open a gap on the left.
  const translateX = filled.interpolate({
    inputRange: [0, 100],
    outputRange: [-width, 0],
    extrapolate: 'clamp',
  });
  const iconFill = ThemeStore.Colors.TextSecondary;

  return (
    <View style={styles.meter}>
      <View style={[styles.track, ThemeStore.IsLight && ThemeStore.Backgrounds.Gray1]}>
        <MovingView
          style={[styles.fill, ThemeStore.Backgrounds.Primary]}
          motion={{ transform: [{ translateX }] }}
        />
      </View>
      <View style={styles.figures}>
        <View style={styles.figure}>
          <Icon name="lightning" size={12} fill={iconFill} />
          <KivoText {...figure}>Energy</KivoText>
          <View style={StyleConstants.Row} testID="craft-energy">
            <RotatingText {...figure} text={energyValue} />
            <KivoText {...figure}>/{craft.offer.item.energyRequired}</KivoText>
          </View>
        </View>
        {rewardMinRating ? (
          <View style={styles.figure}>
            <KivoText {...figure}>Reward</KivoText>
            <Icon name="kivo" size={11} fill={iconFill} />
            <RotatingText {...figure} text={`${rewardMinRating}+`} />
          </View>
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  meter: { gap: 6 },
  track: {
    height: 12,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: DefaultColors.TransparentWhiteBright,
  },
  fill: { height: 12, borderRadius: 6 },
  figures: { ...StyleConstants.Row, justifyContent: 'space-between' },
  figure: { ...StyleConstants.Row, gap: 4 },
});
