/*
 * Turns a player trophy into a TrophyRow, with the player's picture after the cup and the name and
 * rounded value as texts.
 */
import { round } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import { PlayerImage } from '@/ui/images/PlayerImage';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { TrophyRow } from './TrophyRow';

export function PlayerTrophyListItem({ trophy, ...row }: FeedRowProps<'PlayerTrophyListItem'>) {
  const { rank, player, team, value } = trophy;
  const picture = <PlayerImage player={player} team={team} size={32} style={styles.picture} />;
  // place counts from 1 but rank from 0: rank 0 becomes place 1.
  return (
    <TrophyRow {...row} place={rank + 1} picture={picture} texts={[player.displayName, round(value, 1)]} />
  );
}

const styles = StyleSheet.create({ picture: { marginHorizontal: 8 } });
