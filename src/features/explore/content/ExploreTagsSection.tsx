/*
 * Splits a flat list of tags by type and shows the groups under their own headers.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TagRecord } from '@/api/records/stats';
import { ActivityEntities } from '@/constants/SharedConstants';
import { sectionStyles } from '@/shared/contentDisplay/sectionStyles';
import { TagList } from '@/shared/tags/TagList';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ExploreSectionHeader } from './ExploreSectionHeader';

/**
 * The order here is the order on the screen. A tag whose type is not listed is not shown.
 */
const Groups = [
  { header: 'Game tags', type: ActivityEntities.Game },
  { header: 'Performance tags', type: ActivityEntities.PlayerBoxScore },
  { header: 'Play tags', type: ActivityEntities.Play },
];

export function ExploreTagsSection({ tags }: { tags?: readonly TagRecord[] | null }) {
  // Covers undefined before an answer, null and an empty list, so no headers stand there without
  // tags.
  if (!tags?.length) return null;
  return (
    <View style={styles.section}>
      {Groups.map(({ header, type }) => (
        <Fragment key={type}>
          <ExploreSectionHeader primary={header} style={[sectionStyles.header, styles.section]} />
          <TagList tags={tags.filter((tag) => tag.type === type)} />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * Serves the block and the headers in it, so the first header stands two paddings down.
 */
const styles = StyleSheet.create({ section: { marginTop: StyleConstants.ScreenPadding } });
