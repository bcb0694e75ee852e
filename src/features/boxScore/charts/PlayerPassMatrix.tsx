/*
 * Draws one player's passing on a framed pitch: a heat map of touches at the bottom, arrows to
 * teammates above it, then the teammates' pictures, the plays that stood out and the player's own
 * picture. A single layout, chosen by whether the player's team is at home, supplies both the
 * pitch size and the function that turns places into pixels, so arrows, pictures and plays agree.
 * The heat map gets the raw percentages instead and turns them itself by the same home flag.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { G, Line, Polygon } from 'react-native-svg';
import type { PlayerBoxScoreRecord } from '@/api/records/content';
import type { PlayerChartInfo } from '@/api/records/performanceCharts';
import { isSameId } from '@/core/tools/isSameId';
import { Navigation } from '@/navigation/Navigation';
import { FramedPitch } from '@/shared/visuals/soccer/FramedPitch';
import { isPlaced } from '@/shared/visuals/soccer/pitch';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PassMapAvatar } from './PassMapAvatar';
import { PlayerLocationHeatMap } from './PlayerLocationHeatMap';
import { AvatarSize, arrowhead, PassMapMargin, passLine, passMapLayout } from './passMap';

interface PlayerPassMatrixProps {
  /**
   * Without a pass matrix in it nothing is drawn, not even the touches or the plays.
   */
  additionalInfo: PlayerChartInfo;
  /**
   * The two team ids decide which way the pitch is turned; the sport is only passed on when a play
   * is opened.
   */
  playerBoxScore: Pick<PlayerBoxScoreRecord, 'teamId' | 'homeTeamId' | 'sport'>;
  style?: StyleProp<ViewStyle>;
}

/** Fewer touches make no heat map. */
const LeastTouches = 6;

/** Where a player had the ball, whom it went to, and the plays that stood out. */
export const PlayerPassMatrix = observer(function PlayerPassMatrix(props: PlayerPassMatrixProps) {
  const { playerPassMatrix: matrix, playCoordinates, plottablePlays } = props.additionalInfo;
  if (!matrix) return null;
  const { teamId, homeTeamId, sport } = props.playerBoxScore;
  const isHome = isSameId(teamId, homeTeamId);
  const { size, pointOf } = passMapLayout(isHome, -AvatarSize / 2);
  const own = pointOf(matrix);
  // Teammates without a usable place are dropped here, before both arrows and pictures. The passes
  // stay undefined for someone the player has no entry for, which differs from a count of 0.
  const teammates = (matrix.teamPositions ?? [])
    .filter(isPlaced)
    .map((player) => ({ player, at: pointOf(player), passes: matrix.passing?.[player.playerId] }));
  // Six touches are enough for the heat map, five are not. The list is handed on as it came, so
  // the memoised heat map can skip its estimate when this component redraws.
  return (
    <FramedPitch {...size} style={[styles.pitch, props.style]}>
      {playCoordinates && playCoordinates.length >= LeastTouches && (
        <PlayerLocationHeatMap {...size} playCoordinates={playCoordinates} isHome={isHome} />
      )}
      <View style={StyleSheet.absoluteFill}>
        <Svg {...size}>
          {teammates.map(({ player, at, passes }) => {
            // No head comes back when the teammate stands on the player's own place, as there is
            // no direction to point in. A count of 0 still draws an arrow; only a missing entry
            // leaves it out, and the teammate's picture is shown either way.
            const head = arrowhead(own, at);
            return head && passes !== undefined ? (
              <G key={player.playerId}>
                <Line {...passLine(own, at, passes)} />
                <Polygon points={head.join(' ')} fill="white" />
              </G>
            ) : null;
          })}
        </Svg>
      </View>
      {teammates.map(({ player, at, passes }) => (
        <PassMapAvatar
          key={player.playerId}
          player={player}
          at={at}
          playerBoxScoreId={player.playerBoxScoreId}
          zIndex={passes}
        />
      ))}
      {plottablePlays?.map(({ id: playId, emojiId, zIndex, ...place }) => {
        // What is left of the play after its id, emoji and z-index is its place. The pixels also
        // serve as the key when a play has no id.
        const { x: left, y: top } = pointOf(place);
        return (
          <KivoTouchable
            key={playId ?? `${left} ${top}`}
            aria-label="Open the play"
            isDisabled={!playId}
            hitSlop={StyleConstants.DefaultSmallHitSlop}
            onPress={() => playId && Navigation.Play.Push({ playId, sport })}
            style={[styles.play, { left, top, zIndex }]}
          >
            <KivoImage emojiId={emojiId} size={16} />
          </KivoTouchable>
        );
      })}
      <PassMapAvatar player={matrix.player} at={own} zIndex={100} />
    </FramedPitch>
  );
});

/**
 * Pictures stack by number of passes, and the player's own, at 100, stays on top as long as no
 * teammate's count exceeds that.
 */
const styles = StyleSheet.create({
  pitch: { marginHorizontal: PassMapMargin },
  play: { position: 'absolute' },
});
