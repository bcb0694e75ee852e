/*
 * Lays out one section of suggestions: a header line, then the groups in rows. The button beside
 * the header appears only when there are parameters for a fuller list, and it passes them on with
 * the header's own text, emoji and sport. The press handlers go unchanged to the tiles, which call
 * them with their group.
 */
import { StyleSheet, View } from 'react-native';
import type { GroupExploreSection, GroupRecord } from '@/api/records/groups';
import type { SportTypes } from '@/constants/SharedConstants';
import { ArrayTools } from '@/core/tools/ArrayTools';
import { Navigation } from '@/navigation/Navigation';
import { IconTextButton } from '@/ui/buttons/IconTextButton';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { GroupExploreTile } from './GroupExploreTile';

/**
 * The section's own fields are optional here, so groups can be drawn without them; only the groups
 * and the join handler are required.
 */
interface GroupExploreItemProps extends Partial<Omit<GroupExploreSection, 'groups'>> {
  groups: readonly GroupRecord[];
  sport?: SportTypes;
  onJoinGroup: (group: GroupRecord) => unknown;
  onHideGroup?: (group: GroupRecord) => unknown;
}

/** A section of suggested groups, two to a row. */
export function GroupExploreItem(props: GroupExploreItemProps) {
  const { header, emojiId, groups, sport, moreParams, onJoinGroup, onHideGroup } = props;
  // Five groups give rows of 2, 2 and 1. A chunk holds at least one group, so the first id can
  // serve as the row's key. No groups leave just the header.
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        {emojiId ? <KivoImage emojiId={emojiId} size={20} /> : null}
        <KivoTextHeader type="heading4" disableFontSizeScaling style={styles.share}>
          {header}
        </KivoTextHeader>
        {moreParams && (
          <IconTextButton
            onPress={() => Navigation.GroupExplore.Push({ moreParams, header, sport, emojiId })}
          />
        )}
      </View>
      {ArrayTools.Chunk(groups, 2).map((pair) => (
        <View key={pair[0].id} style={styles.pair}>
          {pair.map((group) => (
            <GroupExploreTile
              key={group.id}
              group={group}
              onPress={onJoinGroup}
              onLongPress={onHideGroup}
              style={styles.share}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * `share` serves the header text and the tiles alike: it splits a row evenly between two tiles,
 * and lets a single one fill it.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: StyleConstants.ScreenPadding, marginBottom: 24 },
  header: { ...StyleConstants.Row, minHeight: 32, gap: 6 },
  pair: { flexDirection: 'row', gap: 8 },
  share: { flex: 1 },
});
