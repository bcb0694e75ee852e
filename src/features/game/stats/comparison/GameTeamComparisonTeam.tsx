/*
 * Shows one side of the comparison as a centred column: the team's logo, which links to the team's
 * page, and below it the additional figures from its standings. The column takes an equal share of
 * the row it is put in.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { TeamStandings } from '@/api/records/games';
import type { TeamRecord } from '@/api/records/stats';
import type { SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TeamImage } from '@/ui/images/TeamImage';
import { GameTeamComparisonTeamStat } from './GameTeamComparisonTeamStat';

interface GameTeamComparisonTeamProps {
  /**
   * Given apart from the team record, so the link has its target even when that record is missing.
   */
  teamId: Id;
  sport: SportTypes;
  team?: TeamRecord | null;
  /**
   * Without standings, or without additional stats in them, the column is just the logo. Labels
   * serve as keys, so they must differ within a team.
   */
  standings?: TeamStandings | null;
  style?: StyleProp<ViewStyle>;
}

export function GameTeamComparisonTeam(props: GameTeamComparisonTeamProps) {
  const { teamId, sport, team, standings, style } = props;
  return (
    <View style={[styles.column, style]}>
      <KivoTouchable
        role="link"
        aria-label={team?.name}
        onPress={() => Navigation.Team.Push({ sport, teamId })}
      >
        <TeamImage team={team} size={48} />
      </KivoTouchable>
      {standings?.additionalStats?.map(({ label, display }) => (
        <GameTeamComparisonTeamStat key={label} label={label} display={display} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: 16 },
});
