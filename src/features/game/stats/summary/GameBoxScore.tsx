/*
 * Draws the line score as a row of columns: first the two team pictures under a heading, then one
 * column for each period. Nothing but order and equal heights ties a score to its team, so the
 * away team comes first in every column.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { GameBoxScore as GameBoxScoreRecord } from '@/api/records/games';
import type { GameWidgetProps } from '@/features/game/stats/gameWidgets';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GameBoxScoreProps extends GameWidgetProps {
  gameBoxScore?: GameBoxScoreRecord | null;
}

/** The line score: each period's points, the better of the two in bold. */
export const GameBoxScore = observer(function GameBoxScore({ game, gameBoxScore, style }: GameBoxScoreProps) {
  // Without periods the table still draws its first column with the two teams.
  const periods = gameBoxScore?.periods ?? [];
  // Extra innings have to fit in as well.
  const type = periods.length > 10 ? 'label' : 'default';
  // Shared by the texts of all columns. Font scaling is off because a taller text would push the
  // scores out of line with the pictures.
  const look = { type, centered: true, disableFontSizeScaling: true, style: styles.cell } as const;
  // Bold needs both scores and a strict lead: of 28 and 24 the 28 is bold, of 24 and 24 neither
  // is. A score of 0 is printed, and only a missing one becomes a dash.
  const scoreOf = (own?: number | null, other?: number | null) => (
    <KivoText {...look} bold={own != null && other != null && own > other}>
      {own ?? '-'}
    </KivoText>
  );
  return (
    <View testID="line-score" style={[styles.table, style]}>
      <View style={styles.teams}>
        <KivoText {...look} centered={false} color="secondary" bold>
          Box
        </KivoText>
        <TeamImage team={game.awayTeam} size={24} style={styles.crest} />
        <TeamImage team={game.homeTeam} size={24} style={styles.crest} />
      </View>
      {periods.map(({ label, awayTeamScore, homeTeamScore }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two overtimes may share their label.
        <View key={index} style={[styles.period, ThemeStore.Borders.Gray0]}>
          <KivoText {...look} color="secondary" bold>
            {label}
          </KivoText>
          {scoreOf(awayTeamScore, homeTeamScore)}
          {scoreOf(homeTeamScore, awayTeamScore)}
        </View>
      ))}
    </View>
  );
});

/**
 * A picture of 24 with a margin of 3 above and below takes 30, the line height of a cell. Change
 * one of them and the other has to follow.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row' },
  teams: { width: 40 },
  crest: { marginVertical: 3 },
  period: { flex: 1, borderLeftWidth: 1 },
  cell: { lineHeight: 30 },
});
