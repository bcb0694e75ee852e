/*
 * Slides a faint slanted gradient across its parent in an endless loop. One animated value runs
 * from 0 to 1 and is mapped to a horizontal offset; the component observes the window width, so a
 * resize changes the end of the path without restarting the loop. Unmounting stops it.
 */
import { observer } from 'mobx-react';
import { useEffect, useId, useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';
import { WindowStore } from '@/core/stores/WindowStore';
import { MovingView } from '@/platform/motion/MovingView';
import { useNativeDriver } from '@/ui/AnimationTools';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { StyleConstants } from '@/ui/theme/StyleConstants';

const Band = { width: 80, height: 240 };
/**
 * The delay is part of each round, which thus lasts 1800 + 3200 = 5000 ms.
 */
const Sweep = { delay: 1800, duration: 3200, easing: StyleConstants.Easing2 };

/** A band of light that sweeps over its tile, again and again. */
export const Shine = observer(function Shine() {
  // Each band needs its own id, because on the web url(#...) is looked up in the whole document,
  // where several tiles may shine.
  const gradientId = useId();
  const [progress] = useState(() => new Animated.Value(0));
  const end = WindowStore.Width / 2;
  const motion = useMemo(() => {
    // At 0 the band lies its full width of 80 to the left; in a window 400 wide it ends at 200.
    const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-Band.width, end] });
    return { transform: [{ translateX }] };
  }, [progress, end]);

  useEffect(() => {
    const sweep = Animated.timing(progress, { ...Sweep, toValue: 1, useNativeDriver });
    // As a sequence: the native driver would loop the sweep without its pause.
    const loop = Animated.loop(Animated.sequence([sweep]));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  return (
    <MovingView pointerEvents="none" motion={motion} style={styles.band}>
      <View style={styles.slant}>
        <Svg {...Band}>
          <LinearGradient id={gradientId} x1="0" y1="0" x2="1" y2="0">
            <Stop offset={0} stopColor={DefaultColors.White} stopOpacity={0} />
            <Stop offset={0.5} stopColor={DefaultColors.White} stopOpacity={0.1} />
            <Stop offset={1} stopColor={DefaultColors.White} stopOpacity={0} />
          </LinearGradient>
          <Rect {...Band} fill={`url(#${gradientId})`} />
        </Svg>
      </View>
    </MovingView>
  );
});

const styles = StyleSheet.create({
  band: { position: 'absolute', top: -64, left: 0 },
  slant: { transform: [{ rotate: '5deg' }] },
});
