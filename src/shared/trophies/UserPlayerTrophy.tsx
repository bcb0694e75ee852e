/*
 * Draws a player's picture in a ring of the medal's colour, with a badge below that gives the
 * medal's letter and the value. A press pushes the player's box score; there is no handler to
 * replace that, as the props leave it out. The rank counts from 0 here, unlike the place in a
 * trophy frame.
 */
import { round } from 'es-toolkit';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlayerTrophyRecord } from '@/api/records/achievements';
import { RankToColor } from '@/constants/ProfileDisplay';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import type { TrophyTileProps } from './TrophyFrame';

/** By a player trophy's `rank`. */
export const MedalLetters = ['G', 'S', 'B'] as const;

/** The medal for one player's game. */
export function UserPlayerTrophy(props: Omit<TrophyTileProps<PlayerTrophyRecord>, 'onSelect'>) {
  const { trophy, size = 68, style } = props;
  const { rank, value, player, team, sport, playerBoxScoreId } = trophy;
  const { backgroundBorder } = useContext(ThemeContext);
  // Rank 0 with a value of 41.26 gives "G" and "41.3" with the bullet between them. A rank without
  // a letter counts as bronze.
  const medal = (MedalLetters[rank] ?? 'B') + StyleConstants.BulletSpaced + round(value, 1);
  // The colours are kept by place from 1, hence the step up: rank 0 takes the colour of place 1. A
  // rank without a colour takes that of place 3, in line with the letter.
  const color = RankToColor[rank + 1] ?? RankToColor[3];
  return (
    <KivoTouchable
      aria-label={`${PlayerDisplayTools.GetDisplayName(player)}, ${medal}`}
      hitSlop={null}
      onPress={() => Navigation.PlayerBoxScore.Push({ sport, playerBoxScoreId })}
      style={[styles.tile, { width: size }, style]}
    >
      <View style={[styles.ring, { borderColor: color, borderRadius: size / 2 }]}>
        <PlayerImage player={player} team={team} size={size - 10} />
      </View>
      <LabelBadge
        text={medal}
        type="fine"
        color="black"
        background={{ backgroundColor: color }}
        style={[styles.medal, backgroundBorder]}
      />
    </KivoTouchable>
  );
}

/**
 * The negative margin draws the badge up over the ring.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingVertical: 4 },
  ring: { borderWidth: 1 },
  medal: { marginTop: -12, borderWidth: 1 },
});
