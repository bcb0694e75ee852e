/*
 * Fills EntityHeader for a team: name, logo, and a line of details, with a dash where the team has
 * none.
 */
import { StyleSheet } from 'react-native';
import type { TeamRecord } from '@/api/records/stats';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { EntityHeader, type EntityHeaderForm } from './EntityHeader';

export function TeamScreenshotHeader({ team, ...form }: EntityHeaderForm & { team: TeamRecord }) {
  return (
    <EntityHeader
      {...form}
      entity={team}
      name={team.name}
      image={<TeamImage team={team} size={60} />}
      titleStyle={styles.title}
    >
      <KivoText type={form.isEmbed ? 'label' : 'default'} style={styles.detail}>
        {team.detailDisplay || '-'}
      </KivoText>
    </EntityHeader>
  );
}

/**
 * The title's padding replaces the 4 that EntityHeader sets, and has no effect in an embed, which
 * has no title row.
 */
const styles = StyleSheet.create({ title: { paddingTop: 8 }, detail: { flexShrink: 1 } });
