import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PlayerRecord, StatLeader, TeamRecord } from '@/api/records/stats';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { isOnPodium, RankedItem } from './RankedItem';

interface StatLeaderListItemProps {
  player?: (PlayerRecord & StatLeader) | null;
  team?: (TeamRecord & StatLeader) | null;
  style?: StyleProp<ViewStyle>;
}

/** A player or team among the best in one stat. */
export const StatLeaderListItem = memo(function StatLeaderListItem({
  player,
  team,
  style,
}: StatLeaderListItemProps) {
  const leader = player ?? team;
  if (!leader) return null;
  const { id, sport, rank, value } = leader;
  const isPodium = isOnPodium(rank);
  const size = isPodium ? 56 : 40;
  const open = () =>
    player ? Navigation.Player.Push({ playerId: id, sport }) : Navigation.Team.Push({ teamId: id, sport });
  return (
    <RankedItem rank={rank} onPress={open} style={style}>
      {player ? <PlayerImage player={player} size={size} /> : <TeamImage team={team} size={size} />}
      <KivoText type="heading5" numberOfLines={isPodium ? 2 : 1} style={styles.name}>
        {player ? PlayerDisplayTools.GetDisplayName(player) : team?.displayName || team?.name}
      </KivoText>
      <KivoText type={isPodium ? 'heading3' : 'heading4'} bold style={styles.value}>
        {value}
      </KivoText>
    </RankedItem>
  );
});

const styles = StyleSheet.create({
  name: { flex: 1, marginLeft: 8 },
  value: { marginLeft: StyleConstants.ScreenPadding },
});
