/*
 * Shows the play tags of a box score as a wrapping row under a heading, and nothing at all when
 * there are none.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TagRecord } from '@/api/records/stats';
import { Tag } from '@/shared/tags/Tag';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface BoxScoreTagsProps {
  /**
   * Each level may be null or missing, so a caller can pass a box score that has not loaded yet.
   */
  boxScore?: { playTagInfos?: readonly TagRecord[] | null } | null;
  style?: StyleProp<ViewStyle>;
}

/** The tags of a performance's plays. */
export const BoxScoreTags = observer(function BoxScoreTags({ boxScore, style }: BoxScoreTagsProps) {
  // Covers a missing box score, a missing list and an empty one, so the heading does not stand
  // alone.
  if (!boxScore?.playTagInfos?.length) return null;
  return (
    <View style={style}>
      <KivoTextHeader style={styles.header}>Play tags</KivoTextHeader>
      <View style={styles.tags}>
        {boxScore.playTagInfos.map((tag) => (
          <Tag key={tag.id} tag={tag} />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { marginLeft: StyleConstants.ScreenPadding, marginBottom: 6 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
});
