/*
 * Lays out a wrapping row: extra entries, then tags, then a "+n" entry for the tags over the
 * limit, then an add button if there is a handler for it. The one piece of state is a flag that
 * the "+n" entry sets. The tags are cut anew from the props at each render, so a longer list
 * simply raises the number.
 */
import { memo, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import type { TagRecord } from '@/api/records/stats';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoText } from '@/ui/text/KivoText';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { chipStyle, Tag } from './Tag';

interface ExtraTag {
  id: Id;
  label: string;
  onPress: () => unknown;
}

interface TagListProps {
  tags?: readonly TagRecord[] | null;
  /** Stand before the tags. */
  extraTagInfo?: readonly ExtraTag[];
  /** The rest is counted, and shown on a press. Null or 0 for no limit. */
  maxDisplayTags?: number | null;
  onAdd?: () => unknown;
  onDownvote?: (tag: TagRecord) => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The hashtags of a game, play or performance, in as many lines as they take. */
export const TagList = memo(function TagList(props: TagListProps) {
  const { extraTagInfo, maxDisplayTags, onAdd, onDownvote, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  // Nothing sets this back, so an opened list stays open while it is mounted, even if it is handed
  // other tags.
  const [showAllTags, setShowAllTags] = useState(false);
  const tags = props.tags ?? [];
  // Null and 0 are falsy and skip the cut. With three tags and a limit of 1, one is shown and the
  // entry reads "+2".
  const shown = maxDisplayTags && !showAllTags ? tags.slice(0, maxDisplayTags) : tags;
  // Falls to 0 once all are shown, which also removes the "+n" entry.
  const hiddenCount = tags.length - shown.length;
  return (
    <View style={[styles.list, style]}>
      {extraTagInfo?.map(({ id, label, onPress }) => (
        <Entry key={id} label={label} onPress={onPress} />
      ))}
      {shown.map((tag) => (
        <Tag key={`${tag.id}_${tag.sport}`} tag={tag} onDownvote={onDownvote} />
      ))}
      {hiddenCount > 0 && <Entry label={`+${hiddenCount}`} onPress={() => setShowAllTags(true)} />}
      {onAdd && (
        <KivoTouchable role="button" hitSlop={null} onPress={() => onAdd()} style={[chipStyle, styles.add]}>
          <Icon name="plus" size={12} fill={secondaryTextColor} />
          <KivoText bold color="secondary">
            add
          </KivoText>
        </KivoTouchable>
      )}
    </View>
  );
});

/**
 * Shares the tags' chip style but has the role of a button, as it need not lead to a page. The
 * handler is called without arguments, so press details do not reach it.
 */
function Entry({ label, onPress }: Omit<ExtraTag, 'id'>) {
  return (
    <KivoTouchable role="button" hitSlop={null} onPress={() => onPress()} style={chipStyle}>
      <KivoText bold color="primary">
        {label}
      </KivoText>
    </KivoTouchable>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 },
  add: { gap: 2 },
});
