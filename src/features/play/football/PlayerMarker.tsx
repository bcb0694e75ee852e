/*
 * Draws one round marker with a jersey number, for both the snap and the replay. It does not place
 * itself: the caller does so, through the style or a wrapper around it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Participant } from '@/api/records/footballPlays';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { ColorTools } from '@/ui/theme/ColorTools';

/**
 * Also the base for the callers' offsets and for the distance PlayReplay keeps from the edges, so
 * all of them follow a change here.
 */
export const MarkerSize = 20;

export const markerShadow = {
  shadowOffset: { width: 1, height: 1 },
  shadowRadius: 1.5,
  shadowOpacity: 0.25,
  shadowColor: DefaultColors.TransparentBlackVeryDark,
};

interface PlayerMarkerProps {
  /** With an `id`, a press opens the player's page. */
  player: Participant;
  style?: StyleProp<ViewStyle>;
}

/** A player seen from above: the team's colours and the number. */
export function PlayerMarker({ player, style }: PlayerMarkerProps) {
  const { id: playerId, sport, jersey, primaryColor, secondaryColor, isEmphasized } = player;
  // Against white, a result above 50 takes white digits, and 50 or less takes black ones.
  const isDark = ColorTools.GetColorSimilarity(primaryColor, '#FFFFFF') > 50;
  // The caller's style comes last and wins over the marker's own.
  const look = [
    styles.marker,
    { backgroundColor: primaryColor, borderColor: secondaryColor, borderWidth: isEmphasized ? 2 : 1 },
    style,
  ];
  const number = (
    <KivoText
      type="ultraFine"
      bold={isEmphasized}
      centered
      disableFontSizeScaling
      style={[styles.number, { color: isDark ? DefaultColors.White : DefaultColors.Black }]}
    >
      {jersey}
    </KivoText>
  );
  // Without an id there is no page to open, so the marker lets touches through to what lies
  // beneath.
  if (!playerId) return <View style={[look, styles.passive]}>{number}</View>;
  return (
    <KivoTouchable hitSlop={null} style={look} onPress={() => Navigation.Player.Push({ playerId, sport })}>
      {number}
    </KivoTouchable>
  );
}

/**
 * The line height equals the marker's height, which centres the number vertically.
 */
const styles = StyleSheet.create({
  marker: {
    ...markerShadow,
    width: MarkerSize,
    height: MarkerSize,
    borderRadius: MarkerSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  passive: { pointerEvents: 'none' },
  number: { width: MarkerSize, fontSize: 10, lineHeight: MarkerSize },
});
