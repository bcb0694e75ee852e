/*
 * Lays a goal replay's moving puck and player discs over a rink of the given size. The replay
 * supplies who is on the ice and an animated position by key; the play supplies the team colours
 * and the player to highlight. Players and puck both go through one marker component, which turns
 * frame units into pixel offsets. The whole layer ignores touches.
 */
import { observer } from 'mobx-react';
import { type ReactNode, useMemo } from 'react';
import { type Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { RinkLocation } from '@/api/records/playDetails';
import { isSameId } from '@/core/tools/isSameId';
import type { PlayModel } from '@/models/sports/PlayModel';
import { MovingView } from '@/platform/motion/MovingView';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { ColorTools } from '@/ui/theme/ColorTools';
import type { GoalReplay } from './GoalReplay';

interface Area {
  width: number;
  height: number;
}

/**
 * Key of the puck in the replay's animated positions, the same map that holds the players.
 */
const PuckKey = '1';
/** The units of the frames, and the share of the width that lies before their origin. */
const Rink = { length: 2540, breadth: 1120, inset: 12 / 390 };
const { Black, CourtText, White } = DefaultColors;

/** The puck and the players of a replay, over its rink. */
export const RinkMarkers = observer(function RinkMarkers(
  props: Area & { replay: GoalReplay; play: PlayModel },
) {
  const { replay, play, ...area } = props;
  // Seven characters keep "#rrggbb" and drop anything after it, such as an alpha pair. A missing
  // or empty colour falls back to a dark red here and a dark blue for the away side.
  const homeColor = play.homeTeam?.primaryColorKivo?.slice(0, 7) || '#550000';
  const awayColor = play.awayTeam?.primaryColorKivo?.slice(0, 7) || '#000055';
  const puck = replay.AnimatedPositions.get(PuckKey);

  // Entries come from the replay's on-ice players, whose key also finds the animated position.
  // Without a team, a number or a position the player is left out, while the others still draw.
  const renderPlayer = ([key, { teamId, jerseyNumber }]: [string, RinkLocation]) => {
    const position = replay.AnimatedPositions.get(key);
    if (!teamId || !jerseyNumber || !position) return null;
    const isPrimary = isSameId(key, play.primaryPlayerId);
    // Home discs are filled with the team colour, away discs are white with a coloured rim, so two
    // teams of similar colour stay apart. The text colour is split off because it belongs to the
    // number, not to the view's style.
    const { color, ...disc } =
      teamId === play.homeTeamId
        ? {
            color: ColorTools.GetTextOn(homeColor),
            backgroundColor: homeColor,
            borderColor: isPrimary ? CourtText : homeColor,
          }
        : { color: ColorTools.GetReadable(awayColor, White), backgroundColor: White, borderColor: awayColor };
    return (
      <Marker
        key={key}
        {...area}
        position={position}
        size={18}
        style={[styles.player, isPrimary && styles.primary, disc]}
      >
        <KivoText type="ultraFine" bold={isPrimary} disableFontSizeScaling style={{ color }}>
          {jerseyNumber}
        </KivoText>
      </Marker>
    );
  };

  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      {Object.entries(replay.onIcePlayers).map(renderPlayer)}
      {puck && (
        <Marker {...area} position={puck} size={8} style={styles.puck}>
          <Icon name="hockeypuck" size={8} fill={Black} />
        </Marker>
      )}
    </View>
  );
});

interface MarkerProps extends Area {
  position: Animated.ValueXY;
  size: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The box fixes where the frame origin lies, and the transform moves the marker from there.
 */
function Marker({ position, width, height, size, style, children }: MarkerProps) {
  // Interpolations follow the animated value by themselves, so they are rebuilt only for another
  // position object or another size, not on each frame. On a rink 390 wide, x 1270 becomes 195.
  // Values outside the input range go on in a straight line, as no clamp is set.
  const motion = useMemo(() => {
    const translateX = position.x.interpolate({ inputRange: [0, Rink.length], outputRange: [0, width] });
    const translateY = position.y.interpolate({ inputRange: [0, Rink.breadth], outputRange: [0, height] });
    return { transform: [{ translateX }, { translateY }] };
  }, [position, width, height]);
  // Half the size is taken off so that the marker's centre, not its corner, marks the spot. At
  // width 390 and size 18, left is 12 - 9 = 3.
  const box = { left: width * Rink.inset - size / 2, top: 2 - size / 2, width: size, height: size };
  return (
    <MovingView motion={motion} style={[styles.marker, style, box]}>
      {children}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  player: { borderRadius: 9, borderWidth: 1, opacity: 0.9 },
  primary: { borderWidth: 2, zIndex: 1 },
  puck: { zIndex: 2 },
});
