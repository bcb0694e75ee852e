/*
 * Draws the tile that trophies share: a badge with the place, a tinted box around the children,
 * then an optional badge and a label. The whole tile is one touchable, and the caller decides what
 * a press does. The props type for trophy tiles also lives here, so that they take the same size,
 * style and selection handler.
 */
import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RankToColor } from '@/constants/ProfileDisplay';
import { StringTools } from '@/core/tools/StringTools';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';

export interface TrophyTileProps<Trophy> {
  trophy: Trophy;
  size?: number;
  /** Takes the press, which otherwise opens what the trophy was won in. */
  onSelect?: (trophy: Trophy) => void;
  style?: StyleProp<ViewStyle>;
}

interface TrophyFrameProps {
  /** From 1. */
  place: number;
  size: number;
  borderRadius: number;
  /** On the lower edge of the box. */
  badge?: ReactNode;
  label?: string;
  onPress: () => unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A box in the colour of a place, with that place on its upper edge. */
export function TrophyFrame({
  place,
  size,
  borderRadius,
  badge,
  label,
  children,
  ...props
}: TrophyFrameProps) {
  const { primaryColor, backgroundBorder } = useContext(ThemeContext);
  // Undefined for a place without a medal colour. Kept apart from the colour below, because the
  // text on the badge depends on whether a medal was found.
  const medal = RankToColor[place];
  // The box appends "44" to this for a tint of about 27% opacity, so it has to be a six-digit hex
  // colour.
  const color = medal ?? primaryColor;
  // The size is the width of the tile; the box is 8 smaller, so 60 in a tile of 68.
  const box = { width: size - 8, height: size - 8, borderRadius, borderColor: color };
  return (
    <KivoTouchable hitSlop={null} onPress={props.onPress} style={[styles.tile, { width: size }, props.style]}>
      <LabelBadge
        text={StringTools.GetNumberWithOrdinal(place)}
        type="fine"
        color={medal ? 'black' : 'onPrimary'}
        background={{ backgroundColor: color }}
        style={[styles.place, backgroundBorder]}
      />
      <View style={[styles.box, box, { backgroundColor: `${color}44` }]}>{children}</View>
      {badge}
      <KivoText type="fine" color="secondary" style={styles.label}>
        {label}
      </KivoText>
    </KivoTouchable>
  );
}

/**
 * The place is out of the flow at the top, and the padding of 8 lowers the box so that the two
 * overlap. The box comes later in the tree, so the place needs its zIndex to stay in front.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingTop: 8, paddingBottom: 4 },
  place: { position: 'absolute', top: 0, zIndex: 1, borderWidth: 1 },
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderWidth: 1 },
  label: { marginTop: 2 },
});
