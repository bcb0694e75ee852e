/*
 * Shows a team's picture and name with two small figures, hits and runs. The figures come in as
 * props and are not worked out here. The name is the first of shortName, name and key that is not
 * empty, and the runs take the team's colour.
 */
import { StyleSheet, View } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { TeamImage } from '@/ui/images/TeamImage';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { PaperText } from './PaperText';
import { Paper, teamColorOf } from './paper';

/** Whose card it is, with their hits and runs. */
export function ScorebookPageHeader({ team, hits, runs }: { team: TeamRecord; hits: number; runs: number }) {
  return (
    <View style={styles.header}>
      <TeamImage team={team} size={32} />
      <PaperText type="heading2" bold style={styles.name}>
        {team.shortName || team.name || team.key}
      </PaperText>
      <ScorebookStatPill label="H" value={hits} />
      <ScorebookStatPill label="R" value={runs} accentColor={teamColorOf(team)} />
    </View>
  );
}

function ScorebookStatPill({
  label,
  value,
  accentColor,
}: {
  label: string;
  value: number;
  /**
   * Without it PaperText falls back to its default ink, as it does for hits.
   */
  accentColor?: string;
}) {
  return (
    <View style={styles.pill}>
      <PaperText ink={Paper.brown} style={styles.label}>
        {label}
      </PaperText>
      <PaperText type="heading2" bold ink={accentColor}>
        {value}
      </PaperText>
    </View>
  );
}

/**
 * The name takes all the spare width, which pushes both pills to the right edge.
 */
const styles = StyleSheet.create({
  header: {
    ...StyleConstants.Row,
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderColor: Paper.headerRule,
  },
  name: { flex: 1 },
  pill: { minWidth: 36, alignItems: 'center' },
  label: { letterSpacing: 1 },
});
