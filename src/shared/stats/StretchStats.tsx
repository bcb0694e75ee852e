import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatValueRecord } from '@/api/records/content';
import type { PlayerRecord, StretchStats as StretchRecord, TeamRecord } from '@/api/records/stats';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ChartStats } from './ChartStats';

interface StretchStatsProps {
  playerStretchStats?: StretchRecord | null;
  teamStretchStats?: StretchRecord | null;
  /** Whose stats they are, where the record does not say. */
  player?: PlayerRecord | null;
  team?: TeamRecord | null;
  style?: StyleProp<ViewStyle>;
}

/** A player's or team's averages and totals over a stretch of games. */
export const StretchStats = memo(function StretchStats(props: StretchStatsProps) {
  const { playerStretchStats, teamStretchStats, style } = props;
  const stretch = playerStretchStats ?? teamStretchStats;
  if (!stretch) return null;
  const player = props.player ?? playerStretchStats?.player;
  const team = props.team ?? teamStretchStats?.team;
  const sport = player?.sport ?? team?.sport;

  const explain = (stat: StatValueRecord, stats: readonly StatValueRecord[]) => {
    const displayName = player?.displayName || team?.displayName || team?.name || '';
    ModalStore.Modals.StatInfoModal({
      stat,
      stats,
      sport,
      position: player?.position,
      displayName,
      isTeam: Boolean(team),
    });
  };

  const section = (title: string | undefined, stats: readonly StatValueRecord[]) => (
    <ChartStats stats={stats} isPressable={Boolean(sport)} onPress={explain}>
      <KivoTextHeader style={styles.title}>{title}</KivoTextHeader>
    </ChartStats>
  );

  const note = (text: string | undefined, numberOfLines: number | null) =>
    text ? (
      <KivoText type="fine" color="secondary" numberOfLines={numberOfLines} style={styles.note}>
        {text}
      </KivoText>
    ) : null;

  return (
    <View style={style}>
      {stretch.averageStats && section(stretch.firstSectionTitle, stretch.averageStats)}
      {stretch.averageStats && note(stretch.statEducationText, 1)}
      {stretch.totalStats && section(stretch.secondSectionTitle, stretch.totalStats)}
      {note(stretch.disclaimer, null)}
    </View>
  );
});

const styles = StyleSheet.create({
  title: { paddingTop: 12, paddingBottom: 4 },
  note: { marginTop: StyleConstants.VerticalItemPadding / 2 },
});
