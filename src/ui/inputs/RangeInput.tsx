import { clamp } from 'es-toolkit';
import { observer } from 'mobx-react';
import { useMemo, useRef, useState } from 'react';
import {
  Animated,
  type KeyDownEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Gesture, GestureDetector, PointerType } from 'react-native-gesture-handler';
import { StringTools } from '@/core/tools/StringTools';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { type RangeBounds, rangeScale, startOfRange } from './rangeScale';

export interface RangeInputProps extends RangeBounds {
  /** Read once: a new key resets the slider. */
  defaultValue?: number | null;
  /** Called on every touch and move, also where the value stays the same. */
  onChange: (value: number) => void;
  /** The unit after the value. */
  label?: string | null;
  /** The unit is made plural to suit the value. */
  isLabelDynamic?: boolean;
  getLabel?: (value: number) => string;
  /** The caller shows the value. */
  isLabelExternal?: boolean;
  labelType?: TextType;
  /** Small print under the track. */
  detail?: string | null;
  /** Read once. A finger that goes up or down scrolls, and leaves the value alone: a touch alone sets nothing. */
  yieldsToScroll?: boolean;
  trackBackground?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

const KnobSize = 24;
/** How far a finger goes before its direction counts. */
const Slop = 7;
const LongestTapMs = 60_000;

function describe(value: number, { getLabel, label, isLabelDynamic }: RangeInputProps) {
  if (getLabel) return getLabel(value);
  if (!label) return String(value);
  return `${value} ${isLabelDynamic ? StringTools.Pluralize({ label, count: value }) : label}`;
}

/** A slider for a whole number. The knob follows the finger, the value moves in steps. */
export const RangeInput = observer(function RangeInput(props: RangeInputProps) {
  const { Backgrounds } = ThemeStore;
  const { min, max, increment, incrementRanges, onChange, detail } = props;
  const { isLabelExternal, labelType = 'bigBody', trackBackground = Backgrounds.Gray1 } = props;
  const scale = useMemo(
    () => rangeScale({ min, max, increment, incrementRanges }),
    [min, max, increment, incrementRanges],
  );
  const hasSpan = max > min;
  const [value, setValue] = useState(startOfRange(props));
  // A share of the track, so that the knob keeps its place when the width changes.
  const [place] = useState(() => new Animated.Value(scale.placeOf(value)));
  const [width, setWidth] = useState(0);

  const report = (chosen: number, at = scale.placeOf(chosen)) => {
    place.setValue(hasSpan ? at : 0);
    setValue(chosen);
    onChange(chosen);
  };
  const slide = useSlide(props.yieldsToScroll, (x) => {
    if (!width) return;
    const at = clamp((x - KnobSize / 2) / width, 0, 1);
    report(scale.valueAt(at), at);
  });

  const handleKey = (event: KeyDownEvent) => {
    const [down, up] = [scale.step(value, -1), scale.step(value, 1)];
    const ends = { Home: scale.valueAt(0), End: scale.valueAt(1) };
    const chosen = { ArrowLeft: down, ArrowDown: down, ArrowRight: up, ArrowUp: up, ...ends }[
      event.nativeEvent.key
    ];
    if (chosen === undefined) return;
    event.preventDefault();
    report(chosen);
  };

  const shifted = (from: number, to: number) => ({
    transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }],
  });
  const text = describe(value, props);
  return (
    <View style={props.style}>
      {!isLabelExternal && (
        <KivoText type={labelType} bold centered>
          {text}
        </KivoText>
      )}
      <GestureDetector gesture={slide} touchAction={props.yieldsToScroll ? 'pan-y' : 'none'}>
        <View
          accessible
          focusable
          role="slider"
          aria-label={props['aria-label'] ?? props.label ?? undefined}
          aria-valuemin={Math.min(min, max)}
          aria-valuemax={max}
          aria-valuenow={value}
          aria-valuetext={text}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) =>
            report(scale.step(value, nativeEvent.actionName === 'increment' ? 1 : -1))
          }
          {...(Platform.OS === 'web' && { onKeyDown: handleKey })}
          style={styles.area}
        >
          <View
            style={[styles.track, trackBackground]}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          >
            <Animated.View style={[styles.track, Backgrounds.Gray7, shifted(-width, 0)]} />
          </View>
          <Animated.View style={[styles.knob, Backgrounds.Primary, shifted(0, width)]} />
        </View>
      </GestureDetector>
      {detail ? (
        <KivoText type="fine" color="secondary" bold centered>
          {detail}
        </KivoText>
      ) : null}
    </View>
  );
});

interface Touch {
  x: number;
  pointerType: PointerType;
}

/** Tells where a finger comes down, moves and lifts after a move. The gesture outlives the redraws that it causes. */
function useSlide(yieldsToScroll: boolean | undefined, onTouch: (x: number) => void) {
  const latest = useRef(onTouch);
  latest.current = onTouch;
  const [gesture] = useState(() => {
    // A browser's Enter and Space come as a touch in the middle.
    const follow = ({ x, pointerType }: Touch) => pointerType !== PointerType.KEY && latest.current(x);
    const end = (event: Touch, isReleased: boolean) => isReleased && follow(event);
    const pan = Gesture.Pan().runOnJS(true).onUpdate(follow).onEnd(end);
    // Sooner than the scroll views and drawers around it.
    if (!yieldsToScroll) return pan.minDistance(2).onBegin(follow);
    return Gesture.Race(
      pan.activeOffsetX([-Slop, Slop]).failOffsetY([-Slop, Slop]),
      Gesture.Tap().runOnJS(true).maxDistance(Slop).maxDuration(LongestTapMs).onEnd(end),
    );
  });
  return gesture;
}

const styles = StyleSheet.create({
  // Reaches as far as the knob does at either end.
  area: { height: 44, justifyContent: 'center', paddingHorizontal: KnobSize / 2, cursor: 'pointer' },
  track: { height: 8, borderRadius: 4, overflow: 'hidden' },
  knob: {
    ...StyleConstants.BottomShadow2,
    position: 'absolute',
    left: 0,
    width: KnobSize,
    height: KnobSize,
    borderRadius: KnobSize / 2,
  },
});
