/*
 * Narrows a game's players to one team and one stat category, then draws them as a column of rows,
 * or an empty state when none are left.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import type { PlayerRecord } from '@/api/records/stats';
import type { StatCategories } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import { PlayerItem } from '@/shared/people/PlayerItem';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { isInCategory } from './table';

interface GamePlayerLineupsProps {
  players?: readonly PlayerRecord[];
  teamId: Id | null;
  category: StatCategories;
}

/** A team's players before the game. */
export function GamePlayerLineups({ players, teamId, category }: GamePlayerLineupsProps) {
  // Without a players list this is undefined, which the length check treats like an empty list. A
  // player without a position drops out where the sport has this category, but stays where it
  // doesn't.
  const listed = players?.filter(
    (player) => isSameId(player.teamId, teamId) && isInCategory(player.sport, category, player.position),
  );
  if (!listed?.length) return <EmptyState displayPhrase="No lineup yet" isNearTop />;
  return (
    <View style={styles.list}>
      {listed.map((player) => (
        <PlayerItem key={player.id} player={player} style={styles.player} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginBottom: 16 },
  player: { backgroundColor: 'transparent' },
});
