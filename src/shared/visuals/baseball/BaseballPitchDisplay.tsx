/*
 * Draws the round marker of one pitch, coloured by its result, with its number and, for a very
 * fast one, floating flames. On mount it can spring from nothing to full size, in turn with the
 * other pitches. It answers a press only if it has a handler and the pitch has an arc; otherwise
 * touches pass through it.
 */
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PitchRecord } from '@/api/records/playDetails';
import { AllEmojis } from '@/constants/Emojis';
import type { BaseballPitchCalls } from '@/constants/SharedConstants';
import { MovingView } from '@/platform/motion/MovingView';
import { AutoFloatingEmojis } from '@/shared/emojis/AutoFloatingEmojis';
import { AnimationTools } from '@/ui/AnimationTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { StyleCache } from '@/ui/theme/StyleCache';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface BaseballPitchDisplayProps {
  pitch: PitchRecord;
  size?: number;
  /** It pops in. */
  isAnimated?: boolean;
  /** After the pitches before it. */
  cascadeAnimation?: boolean;
  /** If the pitch was very fast. */
  showFire?: boolean;
  hidePitchNumbers?: boolean;
  /** Only a pitch with a flight answers. */
  onPress?: (pitch: PitchRecord) => unknown;
  style?: StyleProp<ViewStyle>;
}

/**
 * These are keys into the theme, not colours, so the marker follows the theme in use.
 */
const [strike, ball, inPlay] = ['redBackground', 'greenBackground', 'blueBackground'] as const;

/**
 * Partial, so a call may be absent here; its marker is then gray.
 */
const CallToBackgroundColor: Partial<
  Record<BaseballPitchCalls, typeof strike | typeof ball | typeof inPlay>
> = {
  SwingingStrike: strike,
  SwingingStrikeBlocked: strike,
  CalledStrike: strike,
  Foul: strike,
  FoulTip: strike,
  FoulTipAlternate: strike,
  FoulBunt: strike,
  MissedBunt: strike,
  AutomaticStrikeClockViolation: strike,
  AutomaticStrikeTimeoutViolation: strike,
  Ball: ball,
  BallInDirt: ball,
  HitByPitch: ball,
  AutomaticBall: ball,
  AutomaticBallIntentional: ball,
  AutomaticBallClockViolation: ball,
  PitchOut: ball,
  InPlayOut: inPlay,
  InPlayRuns: inPlay,
  InPlayNoOut: inPlay,
};

/**
 * The limit itself counts as fast, and a pitch without a speed is treated as 0.
 */
const FireMph = 98;

/** When the marker of a pitch pops in, where they come one after another. */
export const cascadeDelay = (number = 0) => 100 + 60 * number;

/** The mark of a pitch: its number, in the colour of its result. */
export function BaseballPitchDisplay(props: BaseballPitchDisplayProps) {
  const { pitch, size = 16, isAnimated, cascadeAnimation = true, onPress, style } = props;
  const theme = useContext(ThemeContext);
  // Starts at 0 where it is to pop in, and otherwise at full size, as then nothing would ever
  // raise it. Later changes of the prop have no effect.
  const [scale] = useState(() => new Animated.Value(isAnimated ? 0 : 1));
  const popIn = useEffectEvent(() => {
    // The third pitch waits 100 + 60 × 3 = 280 ms. Without the cascade, or without a number, the
    // wait is 100.
    const delay = cascadeDelay(cascadeAnimation ? pitch.number : 0);
    if (isAnimated) AnimationTools.SpringToValue(scale, { toValue: 1, delay });
  });
  // Runs on mount alone; another pitch handed to the same marker changes its colour and number,
  // but does not make it pop in again.
  useEffect(() => popIn(), []);

  // A pitch marked as a foul is gray whatever its call. Otherwise the call picks the key, so
  // InPlayOut gives blue, and a missing or unlisted call falls back to gray.
  const background =
    theme[(!pitch.isFoul && pitch.call && CallToBackgroundColor[pitch.call]) || 'gray2Background'];
  // The pointer setting and the touchable at the end depend on the same condition and must change
  // together. The touchable comes last so that it covers the number and the flames. A number of 0
  // is not drawn: the conditional turns it into null, since a bare 0 outside a text element is an
  // error in React Native.
  return (
    <MovingView
      motion={{ transform: [{ scale }] }}
      style={[
        styles.marker,
        StyleCache.Get({ size, circle: true }),
        background,
        { pointerEvents: onPress && pitch.arc ? 'auto' : 'none' },
        style,
      ]}
    >
      {pitch.number && !props.hidePitchNumbers ? (
        <KivoText type="fine" bold color="white" disableFontSizeScaling>
          {pitch.number}
        </KivoText>
      ) : null}
      {props.showFire && (pitch.speed ?? 0) >= FireMph && (
        <AutoFloatingEmojis
          emojiId={AllEmojis.Fire}
          delay={500}
          size={size}
          distance={size}
          skewPrimary={10}
          skewSecondary={4}
          style={styles.fire}
        />
      )}
      {onPress && pitch.arc && (
        <KivoTouchable
          aria-label={pitch.label ?? `Pitch ${pitch.number ?? ''}`}
          hitSlop={null}
          onPress={() => onPress(pitch)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  marker: { ...StyleConstants.BottomShadow3, alignItems: 'center', justifyContent: 'center' },
  fire: { top: -4, left: 0 },
});
