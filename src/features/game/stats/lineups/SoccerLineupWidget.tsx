/*
 * Places both starting teams on one upright pitch and lists their benches below. Sizes follow from
 * the container's width, and formation coordinates, given in percent, are scaled to the pitch
 * inside its padding. Starters and substitutes go through the same render function, which joins
 * each player with box score and emojis. While a screenshot is taken the layout changes: margins,
 * score and branding appear and the buttons go. The condensed form keeps only the score and the
 * pitch.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GameRecord, SoccerLineup, SoccerLineupPlayer } from '@/api/records/content';
import { WindowStore } from '@/core/stores/WindowStore';
import { ScreenshotBranding } from '@/shared/sharing/ScreenshotBranding';
import { useScreenshotTaker } from '@/shared/sharing/ScreenshotTaker';
import { ShareService } from '@/shared/sharing/ShareService';
import { GameStatWidget } from '@/shared/stats/GameStatWidget';
import { WidgetShareButton } from '@/shared/stats/WidgetShareButton';
import { isPlaced, PitchPadding, PitchRatio } from '@/shared/visuals/soccer/pitch';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { type LineupBoxScore, LineupPlayerItem } from './LineupPlayerItem';
import { LineupSubstitutes } from './LineupSubstitutes';
import { SoccerFieldVertical } from './SoccerFieldVertical';

interface SoccerLineupWidgetProps {
  game: GameRecord;
  homeBoxScore?: SoccerLineup | null;
  awayBoxScore?: SoccerLineup | null;
  playerBoxScores?: readonly LineupBoxScore[] | null;
  /** The window's unless said. */
  width?: number;
  /**
   * Also decides the offsets of the starters, so the pitch and the items must use the same value.
   */
  playItemDiameter?: number;
  /** The score in place of title, share button and substitutes; the players take no press. */
  isCondensed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Longer than a real pitch, so that two teams fit on it with their names. */
const Stretch = 1.25;

/** Both teams as they began, the away team in the upper half, and their substitutes. */
export const SoccerLineupWidget = observer(function SoccerLineupWidget(props: SoccerLineupWidgetProps) {
  const { game, homeBoxScore: home, awayBoxScore: away, playItemDiameter = 42, isCondensed, style } = props;
  const { background, isLight } = useContext(ThemeContext);
  const taker = useScreenshotTaker();
  const { isScreenshotting } = taker;
  // The margin is taken off the window's width on both sides, so the pitch and its margins still
  // fill the window exactly. A width given by the caller is used as it is.
  const marginHorizontal = isScreenshotting ? 8 : 0;
  const containerWidth = props.width ?? WindowStore.Width - 2 * marginHorizontal;
  // The padding is taken off here because the surrounding view adds it again. Percentages
  // therefore refer to the lines of the pitch, not to the container.
  const width = containerWidth - 2 * PitchPadding;
  const height = (containerWidth / PitchRatio) * Stretch - 2 * PitchPadding;
  // Ids are turned into strings for storing and for looking up, so 7 and "7" meet. If a player has
  // two lines, the last one counts.
  const playerBoxScoreMap = new Map(props.playerBoxScores?.map((line) => [String(line.playerId), line]));

  // The picture is awaited before the share service is called, so sharing starts only once it has
  // been taken.
  const share = async () => ShareService.ShareGameLineup({ game, screenshotInfo: await taker.Take() });

  // The side supplies the emojis, keyed by player id. Without a `place` the item stays in the
  // normal layout, as on the bench. In a container 400 wide each player has 96 of room for the
  // name.
  const renderPlayer = (player: SoccerLineupPlayer, side?: SoccerLineup | null, place?: ViewStyle) => (
    <LineupPlayerItem
      key={player.id}
      player={player}
      emojis={side?.lineupEmojis?.[player.id]}
      playerBoxScore={playerBoxScoreMap.get(String(player.id))}
      playItemDiameter={playItemDiameter}
      // Four stand side by side, on the pitch as on the benches.
      room={containerWidth / 4 - 4}
      isInert={isCondensed}
      style={place}
    />
  );

  // A missing side gives an empty list. The keys of the lineup object are ignored; position comes
  // from the coordinates alone.
  const renderStarters = (side: SoccerLineup | null | undefined, isHome: boolean) =>
    Object.values(side?.lineup ?? {}).map((player) => {
      const spot = player.formationCoords;
      if (!isPlaced(spot)) return null;
      // x runs down the pitch and y across it. The home side is turned by half a circle, so that
      // the teams face each other: x 10, y 20 becomes 20 across and 10 down for the away side, 80
      // across and 90 down for the home side. The offsets below move from the centre to the
      // corner, by a full diameter to the left because the item is two diameters wide.
      const [across, down] = isHome ? [100 - spot.y, 100 - spot.x] : [spot.y, spot.x];
      return renderPlayer(player, side, {
        position: 'absolute',
        left: (across / 100) * width - playItemDiameter,
        top: (down / 100) * height - playItemDiameter / 2,
        height: playItemDiameter,
      });
    });

  // Binds the side into the render function, so each bench shows its own team's emojis without
  // LineupSubstitutes knowing about them.
  const benchOf = (side?: SoccerLineup | null) => ({
    players: side?.bench,
    renderPlayer: (player: SoccerLineupPlayer) => renderPlayer(player, side),
  });

  return (
    <GameStatWidget
      ref={taker.ref}
      header={isCondensed ? undefined : 'Lineups'}
      headerStyle={styles.header}
      game={game}
      isCondensed={isCondensed}
      showScoreDisplay={isCondensed || isScreenshotting}
      style={[style, isScreenshotting && [background, styles.picture]]}
    >
      <View style={[styles.pitch, { width: containerWidth, marginHorizontal }]}>
        <View>
          <SoccerFieldVertical
            buildUpContainerWidth={width}
            buildUpContainerHeight={height}
            isLight={isLight}
          />
          {renderStarters(away, false)}
          {renderStarters(home, true)}
        </View>
      </View>
      {!isCondensed && (
        <LineupSubstitutes
          away={{ team: game.awayTeam, ...benchOf(away) }}
          home={{ team: game.homeTeam, ...benchOf(home) }}
          isScreenshotting={isScreenshotting}
        />
      )}
      {!isCondensed && !isScreenshotting && <WidgetShareButton onPress={share} />}
      {isScreenshotting && <ScreenshotBranding style={styles.branding} />}
    </GameStatWidget>
  );
});

/**
 * `branding` is lifted out of the flow into the upper right corner, so it takes no height from the
 * picture.
 */
const styles = StyleSheet.create({
  header: { marginLeft: StyleConstants.ScreenPadding },
  picture: { paddingVertical: StyleConstants.VerticalItemPadding },
  pitch: { padding: PitchPadding },
  branding: { position: 'absolute', top: 12, right: StyleConstants.ScreenPadding },
});
