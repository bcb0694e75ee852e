/*
 * Lays out a lineup as a wrapping grid of bubbles, whose width is a fifth of the room left inside
 * the screen padding. That room is the window's width, or the grid's own once layout has reported
 * it, so a measured grid first renders without bubbles. Presses go to the caller's handlers while
 * drafting, and otherwise open a player or box score screen.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LineupPlayer } from '@/api/records/contests';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { placesOf } from '@/core/tools/placesOf';
import { Navigation } from '@/navigation/Navigation';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { playerKeyOf } from './lineups';
import { PlayerRatingLineupBubble } from './PlayerRatingLineupBubble';

interface PlayerRatingLineupProps {
  lineup?: readonly LineupPlayer[] | null;
  lineupSize?: number;
  /** Sized by its own width, and not by the window's. */
  isCondensed?: boolean;
  /**
   * Makes a press open the player's own screen, even when the player has a box score.
   */
  isMultiDay?: boolean;
  /** For drafting, with the four props below. */
  isConfigurable?: boolean;
  defaultMultipliers?: readonly number[];
  /**
   * Compared by reference, so it has to be the very object that is in lineup; an equal copy would
   * not show as selected.
   */
  selectedPlayer?: LineupPlayer | null;
  onPressPlayer?: (player: LineupPlayer) => void;
  onRemovePlayer?: (player: LineupPlayer) => void;
  style?: StyleProp<ViewStyle>;
}

const SlotsPerRow = 5;

function openPlayer({ id, sport, playerBoxScoreId }: LineupPlayer, props: PlayerRatingLineupProps) {
  if (props.isMultiDay || !playerBoxScoreId) return Navigation.Player.Push({ playerId: id, sport });
  // Players without a box score add an empty array, which flatMap drops, so the rest keep the
  // order of the lineup.
  const playerBoxScoreInfos = (props.lineup ?? []).flatMap((player) =>
    player.playerBoxScoreId ? { player, value: player.value, playerBoxScoreId: player.playerBoxScoreId } : [],
  );
  // The pressed player has a box score by now, so a list of one holds nobody to switch to.
  return playerBoxScoreInfos.length > 1
    ? Navigation.PlayerBoxScoreSwitcher.Push({ playerBoxScoreInfos, playerBoxScoreId })
    : Navigation.PlayerBoxScore.Push({ playerBoxScoreId });
}

/** The drafted players of one entry, five to a row. */
export const PlayerRatingLineup = observer(function PlayerRatingLineup(props: PlayerRatingLineupProps) {
  const { lineup, lineupSize, isCondensed, isConfigurable, onPressPlayer, onRemovePlayer } = props;
  const [measured, setMeasured] = useState(0);
  const isMeasured = isCondensed || AppConfig.IsWeb;
  // Stays 0 in a measured grid until the first layout. The grid has a fixed height meanwhile, so
  // that it does not start out flat and push down what follows.
  const room = isMeasured ? measured : WindowStore.Width;
  // Rounded down so that five bubbles never exceed the row: with a padding of 10, a room of 375
  // gives 355 / 5 = 71. A room of 0 gives a negative width, for which no slots are made.
  const width = Math.floor((room - 2 * StyleConstants.ScreenPadding) / SlotsPerRow);
  // The || also passes over 0: a lineupSize of 0 with three players asks for three slots, and with
  // no players for five.
  const slots = width > 0 ? placesOf(lineupSize || lineup?.length || SlotsPerRow, 50) : [];
  return (
    <View
      // A covered screen measures 0.
      onLayout={
        isMeasured ? ({ nativeEvent: { layout } }) => setMeasured(layout.width || measured) : undefined
      }
      style={[styles.grid, !room && { height: isCondensed ? 82 : 100 }, props.style]}
    >
      {slots.map((slot) => {
        // Undefined past the end of the lineup, where the slot number serves as key instead.
        const player = lineup?.[slot];
        return (
          <PlayerRatingLineupBubble
            key={player ? playerKeyOf(player) : slot}
            player={player}
            width={width}
            isCondensed={isCondensed}
            isConfigurable={isConfigurable}
            defaultMultiplier={props.defaultMultipliers?.[slot]}
            isSelected={player === props.selectedPlayer}
            onPress={isConfigurable ? onPressPlayer : (pressed) => openPlayer(pressed, props)}
            onLongPress={isConfigurable ? onRemovePlayer : undefined}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
