/*
 * Lets the user pick a colour by dragging on a hue and saturation disc and a brightness track.
 * Touch points become parts of an Hsv value through onWheel and onTrack, and pointAt turns hue and
 * saturation back into a place for the thumb. While a finger moves, the value lives only in the
 * held state; lifting it reports a hex through onChange. The owner is expected to pass that hex
 * back as color, which keeps the held value alive.
 */
import { clamp, range } from 'es-toolkit';
import { memo, type ReactNode, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, State } from 'react-native-gesture-handler';
import Svg, { Circle, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';
import { readAsOne } from '@/platform/input/readingOrder';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { type Hsv, toHex, toHsv } from './hsv';

const Size = 220;
const Radius = Size / 2;
const TrackHeight = 24;
const ThumbSize = 28;
/**
 * Gives 360 / 3 = 120 slices.
 */
const SliceDegrees = 3;

interface Point {
  x: number;
  y: number;
}

/**
 * Hue 0 at full saturation is (220, 110), the right edge. As y grows downwards, hue 90 is (110,
 * 220), the bottom.
 */
const pointAt = (hue: number, saturation: number): Point => ({
  x: Radius * (1 + saturation * Math.cos((hue * Math.PI) / 180)),
  y: Radius * (1 + saturation * Math.sin((hue * Math.PI) / 180)),
});

/**
 * The inverse of pointAt. A touch at (110, 0) gives atan2 an angle of -90, which becomes 270;
 * beyond the rim saturation stays at 1.
 */
const onWheel = ({ x, y }: Point) => ({
  hue: ((Math.atan2(y - Radius, x - Radius) * 180) / Math.PI + 360) % 360,
  saturation: Math.min(1, Math.hypot(x - Radius, y - Radius) / Radius),
});

/**
 * x = 55 gives 0.25, and a drag past either end stays at 0 or 1.
 */
const onTrack = ({ x }: Point) => ({ brightness: clamp(x / Size, 0, 1) });

interface ColorWheelProps {
  color?: string;
  /** When the finger is lifted. */
  onChange: (hex: string) => void;
}

/** Hue and saturation on a disc, brightness on a track below it. */
export function ColorWheel({ color = '#ffffff', onChange }: ColorWheelProps) {
  const gradientId = useId();
  // The hex alone would lose the hue of black. What is held counts until the colour is changed elsewhere.
  const [held, setHeld] = useState<{ hsv: Hsv; whileColorIs: string } | null>(null);
  // Setting state during render makes React start over before it draws the children, so the
  // outdated value never reaches the screen.
  if (held && held.whileColorIs !== color) setHeld(null);
  const hsv = held?.hsv ?? toHsv(color);

  const choosing = (read: (point: Point) => Partial<Hsv>) => {
    // A reader supplies only its own part, so dragging on the track keeps hue and saturation. The
    // colour prop doesn't change during a drag, hence it is the one to compare with.
    const follow = (point: Point) => setHeld({ hsv: { ...hsv, ...read(point) }, whileColorIs: color });
    return (
      Gesture.Pan()
        .runOnJS(true)
        // Sooner than the swipe back, but not at the touch itself: that would leave the swipe running beside it.
        .minDistance(2)
        .onBegin(follow)
        .onUpdate(follow)
        .onFinalize((point) => {
          // A tap ends as a pan that failed, and counts.
          if (point.state === State.CANCELLED) return setHeld(null);
          const chosen = { ...hsv, ...read(point) };
          // Names the hex the owner should pass back. At brightness 0 that is #000000, yet the
          // held hue and saturation survive it. The comparison is of text, so upper and lower case
          // differ.
          setHeld({ hsv: chosen, whileColorIs: toHex(chosen) });
          onChange(toHex(chosen));
        })
    );
  };

  const thumbAt = ({ x, y }: Point) => (
    <View style={[styles.thumb, { left: x, top: y, backgroundColor: toHex(hsv) }]} />
  );

  return (
    <View style={styles.picker}>
      <Surface label="Color wheel" gesture={choosing(onWheel)}>
        <Disc />
        {thumbAt(pointAt(hsv.hue, hsv.saturation))}
      </Surface>
      <Surface label="Brightness" gesture={choosing(onTrack)}>
        <Svg aria-hidden width={Size} height={TrackHeight}>
          <LinearGradient id={gradientId}>
            <Stop offset={0} stopColor="black" />
            <Stop offset={1} stopColor={toHex({ ...hsv, brightness: 1 })} />
          </LinearGradient>
          <Rect width={Size} height={TrackHeight} rx={TrackHeight / 2} fill={`url(#${gradientId})`} />
        </Svg>
        {thumbAt({ x: hsv.brightness * Size, y: TrackHeight / 2 })}
      </Surface>
    </View>
  );
}

/**
 * Setting collapsable to false keeps the View in the native tree, where the gesture needs
 * something to attach to.
 */
function Surface(props: { label: string; gesture: ReturnType<typeof Gesture.Pan>; children: ReactNode }) {
  return (
    <GestureDetector gesture={props.gesture}>
      <View {...readAsOne} collapsable={false} role="img" aria-label={props.label}>
        {props.children}
      </View>
    </GestureDetector>
  );
}

/** SVG has no gradient that goes round: the hues are thin slices, which overlap to hide their seams. */
const Disc = memo(function Disc() {
  const gradientId = useId();
  // White fades out from the centre to the rim, which turns distance into saturation. Memo and the
  // lack of props keep all slices from being rebuilt at each move of a drag.
  return (
    <Svg aria-hidden width={Size} height={Size}>
      <RadialGradient id={gradientId}>
        <Stop offset={0} stopColor="white" />
        <Stop offset={1} stopColor="white" stopOpacity={0} />
      </RadialGradient>
      {range(0, 360, SliceDegrees).map((hue) => {
        // Each slice spans 6 degrees but starts 3 after the last. The final one runs from 357 to
        // 363, which sine and cosine wrap round.
        const [from, to] = [pointAt(hue, 1), pointAt(hue + 2 * SliceDegrees, 1)];
        const outline = `M${Radius} ${Radius}L${from.x} ${from.y}A${Radius} ${Radius} 0 0 1 ${to.x} ${to.y}Z`;
        return <Path key={hue} d={outline} fill={toHex({ hue, saturation: 1, brightness: 1 })} />;
      })}
      <Circle cx={Radius} cy={Radius} r={Radius} fill={`url(#${gradientId})`} />
    </Svg>
  );
});

const styles = StyleSheet.create({
  picker: { alignItems: 'center', gap: 24, paddingTop: 8, paddingBottom: 24 },
  thumb: {
    ...StyleConstants.Shadow3,
    position: 'absolute',
    pointerEvents: 'none',
    width: ThumbSize,
    height: ThumbSize,
    margin: -ThumbSize / 2,
    borderRadius: ThumbSize / 2,
    borderWidth: 3,
    borderColor: 'white',
  },
});
