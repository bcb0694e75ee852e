/*
 * Lays a coloured sheet over the trivia, with a pulsing icon until there is an outcome to show.
 * When showSecondaryOverlay turns true, the texts of the user's status replace the icon and the
 * colour starts to fade. How long the outcome stays is decided by the parent through that prop,
 * not by the fade.
 */
import { useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TriviaUserStatus } from '@/api/records/trivia';
import { useNativeDriver } from '@/ui/AnimationTools';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { PulsingImage } from './PulsingImage';

interface TriviaOverlayProps {
  userStatus: TriviaUserStatus | null;
  showSecondaryOverlay: boolean;
  style?: StyleProp<ViewStyle>;
}

const FadeMs = 5000;

/**
 * Gives null for an absent or empty text, so it takes no room in the column. The look is spread
 * last and can override the defaults.
 */
const renderText = (text: string | undefined, look?: KivoTextProps) =>
  text ? (
    <KivoText color="onPrimary" centered numberOfLines={null} {...look}>
      {text}
    </KivoText>
  ) : null;

/** Covers the trivia while the answers are counted, and then turns green or red with the user's outcome. */
export function TriviaOverlay({ userStatus, showSecondaryOverlay, style }: TriviaOverlayProps) {
  const { primaryColor, green, red, textOnPrimaryColor } = useContext(ThemeContext);
  // Created once and kept in state, so redraws do not put the fade back to its start.
  const [fade] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Nothing sets the value back when the prop turns false, so the sheet keeps its outcome colour
    // for as long as it is mounted.
    if (!showSecondaryOverlay) return;
    const run = { duration: FadeMs, easing: StyleConstants.Easing1, useNativeDriver };
    Animated.timing(fade, { toValue: 1, ...run }).start();
  }, [fade, showSecondaryOverlay]);
  // Kept apart from the effect above, so that the fade is stopped on unmount and not when the
  // outcome is hidden.
  useEffect(() => () => fade.stopAnimation(), [fade]);

  // At 0 the sheet has the primary colour whatever the status says. The target is red unless the
  // answer is marked correct, which also covers a null status.
  const backgroundColor = fade.interpolate({
    inputRange: [0, 1],
    outputRange: [primaryColor, userStatus?.isAnswerCorrect ? green : red],
  });
  return (
    <View testID="trivia-overlay" aria-live="polite" style={[styles.overlay, style]}>
      <Animated.View style={[styles.background, { backgroundColor }]} />
      {showSecondaryOverlay && userStatus ? (
        <>
          {renderText(userStatus.secondaryOverlayPrimaryText, { type: 'heading4', bold: true })}
          {renderText(userStatus.secondaryOverlaySecondaryText)}
          {userStatus.secondaryOverlayEmoji ? (
            <PulsingImage emojiId={userStatus.secondaryOverlayEmoji} size={48} style={styles.emoji} />
          ) : null}
          {renderText(userStatus.secondaryOverlayTertiaryText, { bold: true })}
        </>
      ) : (
        <PulsingImage icon="kivo" fill={textOnPrimaryColor} size={48} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: StyleConstants.ScreenPadding,
    gap: 8,
  },
  background: { ...StyleSheet.absoluteFill, borderRadius: 18, opacity: 0.95 },
  emoji: { marginVertical: 16 },
});
