/*
 * Lays ranked players out in a wrapping grid of equal tiles. On the web the tile width comes from
 * the measured grid, elsewhere from the window's width. Each tile also receives the box score ids
 * and values of the whole ranking, to hand to the screen that a press opens.
 */
import { observer } from 'mobx-react';
import { useMemo, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PowerRankedPlayer } from '@/api/records/home';
import { AppConfig } from '@/core/AppConfig';
import { WindowStore } from '@/core/stores/WindowStore';
import { PowerRankingPlayer } from './PowerRankingPlayer';

interface PlayerPowerRankingProps {
  players: readonly PowerRankedPlayer[];
  style?: StyleProp<ViewStyle>;
}

const Inset = 12;
/**
 * Rounded down so that five tiles fit: a width of 375 leaves 351 inside the insets, and 5 × 70 is
 * 350. Tiles of 71 would need 355 and push the fifth to the next row.
 */
const tileWidthIn = (width: number) => Math.floor((width - 2 * Inset) / 5);

/** Ranked players, five to a row. */
export const PlayerPowerRanking = observer(function PlayerPowerRanking({
  players,
  style,
}: PlayerPowerRankingProps) {
  // Stands in on the web until the first layout is measured.
  const [playerWidth, setPlayerWidth] = useState(80);
  // The tiles are memoised, so a new array on each render would redraw them all.
  const infos = useMemo(
    () =>
      players.map((player) => ({ player, value: player.value, playerBoxScoreId: player.playerBoxScoreId })),
    [players],
  );
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A hidden page has no width.
    if (layout.width > 0) setPlayerWidth(tileWidthIn(layout.width));
  };
  return (
    <View style={[styles.grid, style]} onLayout={AppConfig.IsWeb ? measure : undefined}>
      {players.map((player) => (
        <PowerRankingPlayer
          key={`${player.id}_${player.playerBoxScoreId}`}
          player={player}
          size={AppConfig.IsWeb ? playerWidth : tileWidthIn(WindowStore.Width)}
          playerBoxScoreInfos={infos}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: Inset, paddingVertical: 4 },
});
