/*
 * Draws the players of a snap as still markers on a part of the field cut to fit them. Players
 * without a place are dropped first, since the bounds are worked out from all those that remain
 * and every marker is then placed within these bounds.
 */
import { clamp } from 'es-toolkit';
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { FieldPoint, Participant } from '@/api/records/footballPlays';
import type { PlayModel } from '@/models/sports/PlayModel';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { calculateCroppedBounds, type FieldWindow, isPlaced, placeIn } from './fieldWindow';
import { MarkerSize, PlayerMarker } from './PlayerMarker';
import { VerticalField } from './VerticalField';

interface FootballPlayFormationProps {
  play: PlayModel;
  style?: StyleProp<ViewStyle>;
}

/** Where everybody stood at the snap. */
export const FootballPlayFormation = observer(function FootballPlayFormation(
  props: FootballPlayFormationProps,
) {
  const snap = props.play.expandedInfo?.playParticipation;
  const players = snap?.players?.filter(isPlaced) ?? [];
  if (!snap || players.length === 0) return null;

  // The line of scrimmage is clamped to these bounds, because VerticalField omits a line outside
  // its window. Within 40 to 60, a line at 62 is drawn at 60. A missing or zero value gives no
  // line.
  const croppedBounds = calculateCroppedBounds(players);
  return (
    <VerticalField
      header="Snap"
      height={160}
      view={croppedBounds}
      endzoneColors={[snap.topEndzoneColor, snap.bottomEndzoneColor]}
      lineOfScrimmageX={
        snap.lineOfScrimmageX
          ? clamp(snap.lineOfScrimmageX, croppedBounds.minX, croppedBounds.maxX)
          : undefined
      }
      style={props.style}
    >
      <PlayersFormation players={players} croppedBounds={croppedBounds} />
    </VerticalField>
  );
});

interface PlayersFormationProps {
  players: readonly (Participant & FieldPoint)[];
  croppedBounds: FieldWindow;
}

function PlayersFormation({ players, croppedBounds }: PlayersFormationProps) {
  return players.map((player) => {
    // Shares of the box, so no measured width is needed: 0.25 becomes 25%. The style's negative
    // margins then pull the marker back by half its size, to put its middle on the spot.
    const { left, top } = placeIn(player, croppedBounds);
    // Stands in only where the player has no secondary colour.
    const outline = player.isEmphasized
      ? DefaultColors.TransparentBlackVeryDark
      : DefaultColors.TransparentBlack;
    return (
      <PlayerMarker
        key={player.id ?? `${player.x} ${player.y}`}
        player={{ ...player, secondaryColor: player.secondaryColor || outline }}
        style={[
          styles.marker,
          { left: `${left * 100}%`, top: `${top * 100}%`, zIndex: player.importanceScore ?? 0 },
        ]}
      />
    );
  });
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', marginLeft: -MarkerSize / 2, marginTop: -MarkerSize / 2 },
});
