/*
 * Turns a value and a total into a whole percentage, which sets both the width of the fill and the
 * value told to assistive technology. The fill springs in from the left after mounting; later
 * values change its width without a new slide.
 */
import { clamp } from 'es-toolkit';
import { memo, useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { readAsOne } from '@/platform/input/readingOrder';
import { AnimationTools } from '@/ui/AnimationTools';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ProgressBarProps {
  fillValue: number;
  total?: number;
  barWrapperBackground?: StyleProp<ViewStyle>;
  barBackground?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
  /** False leaves the track empty. */
  showBar?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * In points. A fill no wider than this starts wholly out of view to the left.
 */
const SlideDistance = 300;

/** A thin bar that slides in, filled to a value out of a total. */
export const ProgressBar = memo(function ProgressBar(props: ProgressBarProps) {
  const { gray1Background, primary99Background } = useContext(ThemeContext);
  const { barWrapperBackground = gray1Background, barBackground = primary99Background } = props;
  const { fillValue, total = 100, barStyle, showBar = true, style } = props;
  const [translateX] = useState(() => new Animated.Value(-SlideDistance));
  // `translateX` keeps its identity, so the spring starts once per mount.
  useEffect(() => AnimationTools.SpringToValue(translateX, { toValue: 0 }), [translateX]);

  // 2 of 3 gives 66, and 199 of 200 gives 99: rounding down keeps 100 for a value that has reached
  // its total. 5 of 4 is cut to 100, a negative value to 0, and NaN or a total of 0 or less also
  // gives 0.
  const percent = total > 0 ? clamp(Math.floor((fillValue * 100) / total) || 0, 0, 100) : 0;
  return (
    <View
      {...readAsOne}
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={[styles.bar, barWrapperBackground, style]}
    >
      {showBar && (
        <Animated.View
          style={[styles.bar, barBackground, barStyle, { width: `${percent}%`, transform: [{ translateX }] }]}
        />
      )}
    </View>
  );
});

/**
 * Shared by track and fill. The hidden overflow clips the fill to the track while it slides in.
 */
const styles = StyleSheet.create({
  bar: { height: 6, borderRadius: 3, overflow: 'hidden' },
});
