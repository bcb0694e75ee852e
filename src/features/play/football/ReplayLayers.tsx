/*
 * Draws what PlayReplay holds: the speed, the routes in an SVG, the players above them and the
 * ball on top. Each observer reads a small part of the replay, so a new speed redraws the text and
 * not the markers. Positions are pixels of the box, which is why every layer fills it completely.
 * Colours and emphasis come from the metadata, looked up by player id.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import type { Id } from '@/api/records/common';
import type { Telemetry } from '@/api/records/footballPlays';
import { FollowingPath } from '@/platform/motion/FollowingPath';
import { MovingView } from '@/platform/motion/MovingView';
import { KivoText } from '@/ui/text/KivoText';
import { DefaultColors } from '@/ui/theme/ColorPalettes';
import { MarkerSize, markerShadow, PlayerMarker } from './PlayerMarker';
import { BallSize, type Pixel, type PlayReplay } from './PlayReplay';

interface ReplayLayersProps {
  replay: PlayReplay;
  playerMetadata: Telemetry['playerParticipationMap'];
  primaryPlayerId?: Id | null;
}

/** Rounded through the middles between its points. */
function curveThrough([first, ...others]: readonly Pixel[]) {
  // Each point bends the curve, which passes through the middles between neighbours. (0,0),
  // (10,0), (10,10) give M0,0 Q0,0 5,0 Q10,0 10,5 L10,10. The closing line reaches the last point
  // itself, where the marker is. The list must not be empty.
  let last = first;
  let path = `M${first.x},${first.y}`;
  for (const point of others) {
    path += `Q${last.x},${last.y} ${(last.x + point.x) / 2},${(last.y + point.y) / 2}`;
    last = point;
  }
  return `${path}L${last.x},${last.y}`;
}

interface PlayerPathProps {
  replay: PlayReplay;
  playerId: string;
  color?: string | null;
}

function PlayerPath({ replay, playerId, color }: PlayerPathProps) {
  // Handed on uncalled, so the points are read by FollowingPath and not during this render.
  const getPath = () => {
    const points = replay.playerPaths.get(playerId) ?? [];
    // A single point is no route yet.
    return points.length < 2 ? '' : curveThrough(points);
  };
  return (
    <FollowingPath
      getPath={getPath}
      stroke={color || '#FFFFFF66'}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  );
}

const Routes = observer(function Routes({ replay, playerMetadata }: ReplayLayersProps) {
  // Reads the keys alone: a new route redraws this list, a longer one does not.
  return [...replay.playerPaths.keys()].map((playerId) => (
    <PlayerPath
      key={playerId}
      replay={replay}
      playerId={playerId}
      color={playerMetadata?.[playerId]?.routePathColor}
    />
  ));
});

const Players = observer(function Players({ replay, playerMetadata, primaryPlayerId }: ReplayLayersProps) {
  return [...replay.AnimatedPositions].map(([playerId, position]) => {
    // A tracked player without metadata still gets a marker, in the default colours.
    const known = playerMetadata?.[playerId] ?? {};
    // The map's keys are strings, so the primary id is turned into one before comparing.
    const isEmphasized = known.isEmphasized || playerId === String(primaryPlayerId);
    // A given score counts even when it is 0; otherwise emphasis lifts a player from 2 to 10.
    const zIndex = known.importanceScore ?? (isEmphasized ? 10 : 2);
    // The id is passed on only together with a sport, since opening the player's page needs both;
    // without it the marker cannot be pressed.
    const player = {
      ...known,
      id: known.sport && known.id,
      primaryColor: known.primaryColor || DefaultColors.White,
      secondaryColor: known.secondaryColor || DefaultColors.TransparentBlackVeryDark,
      isEmphasized,
    };
    return (
      <MovingView
        motion={{ transform: position.getTranslateTransform() }}
        key={playerId}
        style={[styles.player, { zIndex }]}
      >
        <PlayerMarker player={player} />
      </MovingView>
    );
  });
});

const Ball = observer(function Ball({ replay }: Pick<ReplayLayersProps, 'replay'>) {
  // The transform is bound to the animated value, so this renders again only when the ball
  // appears, vanishes or gets a new value.
  const transform = replay.BallAnimatedPosition?.getTranslateTransform();
  return transform ? <MovingView motion={{ transform }} style={[styles.ball, styles.passive]} /> : null;
});

const SpeedDisplay = observer(function SpeedDisplay({ replay }: Pick<ReplayLayersProps, 'replay'>) {
  // Tests the type, so that a speed of 0 is still shown, as 0.0mph.
  if (typeof replay.currentSpeed !== 'number') return null;
  return (
    <KivoText type="label" bold style={styles.speed}>
      {`${replay.currentSpeed.toFixed(1)}mph`}
    </KivoText>
  );
});

/** All that moves in a replay. Each layer follows its own part of it. */
export function ReplayLayers(props: ReplayLayersProps) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.layers]}>
      <SpeedDisplay replay={props.replay} />
      <View style={[StyleSheet.absoluteFill, styles.passive]}>
        <Svg width="100%" height="100%">
          <Routes {...props} />
        </Svg>
      </View>
      <View style={[StyleSheet.absoluteFill, styles.players]}>
        <Players {...props} />
      </View>
      <Ball replay={props.replay} />
    </View>
  );
}

/**
 * Positions mean the middle of a marker or the ball, so both start half their size to the left and
 * above. With box-none the moving wrapper takes no touches itself but lets its marker have them.
 */
const styles = StyleSheet.create({
  layers: { zIndex: 2 },
  passive: { pointerEvents: 'none' },
  // A level of its own keeps the markers' levels below the ball.
  players: { zIndex: 0 },
  player: { position: 'absolute', left: -MarkerSize / 2, top: -MarkerSize / 2, pointerEvents: 'box-none' },
  ball: {
    ...markerShadow,
    position: 'absolute',
    left: -BallSize / 2,
    top: -BallSize / 2,
    width: BallSize,
    height: BallSize,
    borderRadius: BallSize / 2,
    borderWidth: 1,
    borderColor: DefaultColors.Black,
    backgroundColor: '#8B4513',
  },
  speed: { position: 'absolute', left: 28, bottom: 8, color: 'rgba(0, 0, 0, 0.5)' },
});
