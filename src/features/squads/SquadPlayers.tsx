/*
 * Draws the players of a squad as wrapped tiles with image and name, and a hint below them.
 * Pressing a tile hands its player to the caller, which owns the list; the tile goes when the
 * caller passes a list without it.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PlayerRecord } from '@/api/records/stats';
import { WindowStore } from '@/core/stores/WindowStore';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoText } from '@/ui/text/KivoText';

interface SquadPlayersProps {
  players: readonly PlayerRecord[];
  onRemove: (player: PlayerRecord) => void;
}

/** Tiles in rows of five. */
export const SquadPlayers = observer(function SquadPlayers({ players, onRemove }: SquadPlayersProps) {
  if (players.length === 0) return null;
  // A window of 390 gives 366 / 5 = 73.2, rounded down to 73. Five tiles then take 365, and a
  // sixth no longer fits. Rounding up could push the fifth into the next row.
  const width = Math.floor((WindowStore.Width - 24) / 5);
  return (
    <>
      <View style={styles.tiles}>
        {players.map((player) => {
          const name = PlayerDisplayTools.GetDisplayName(player);
          return (
            <KivoTouchable
              key={player.id}
              hitSlop={null}
              aria-label={`Remove ${name}`}
              onPress={() => onRemove(player)}
              style={[styles.tile, { width }]}
            >
              <PlayerImage player={player} size={width - 8} />
              <KivoText type="timestamp" centered numberOfLines={2}>
                {name}
              </KivoText>
            </KivoTouchable>
          );
        })}
      </View>
      <KivoText type="label" color="secondary" centered style={styles.hint}>
        Press an existing player to remove them
      </KivoText>
    </>
  );
});

/**
 * There is a gap between rows but none between columns, as it would add to the five widths. The
 * padding of 4 on both sides is the 8 taken off the image.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 12 },
  tile: { alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  hint: { marginTop: 12 },
});
