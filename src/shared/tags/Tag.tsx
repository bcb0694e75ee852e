/*
 * Draws one hashtag as a link chip that pushes the tag's page when pressed. Where a downvote
 * handler is given, a long press opens a menu and passes the tag to that handler if the entry is
 * chosen; the chip itself changes no data. The chip's style is exported too, so that entries
 * beside the tags get the same padding.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { TagRecord } from '@/api/records/stats';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoText, type TextType } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface TagProps {
  tag?: TagRecord | null;
  /** With it, a long press offers the downvote to those who may edit tags. */
  onDownvote?: (tag: TagRecord) => unknown;
  type?: TextType;
  style?: StyleProp<ViewStyle>;
}

/** A hashtag, which opens its page. Those that users have added are grey. */
export const Tag = memo(function Tag({ tag, onDownvote, type = 'default', style }: TagProps) {
  if (!tag) return null;
  // With a count of 0 or 1 no number follows the hashtag; a count of 2 adds "×2".
  const { id, sport, hashTag, count = 0, subText } = tag;
  const color = tag.isCrowdSourced ? 'secondary' : 'primary';

  const offerDownvote = async () => {
    // Read at the time of the press, not of the render. Without the flag the long press is still
    // taken, but opens nothing.
    if (!AuthStore.Flags.canAddTags) return;
    const { value } = await ModalStore.Modals.Menu({
      header: `#${hashTag}`,
      options: [{ value: 'downvote', label: 'Downvote', icon: 'thumbsDown' }],
    });
    // The menu is awaited, so this runs after the choice; another value leaves the tag alone.
    if (value === 'downvote') onDownvote?.(tag);
  };

  return (
    <KivoTouchable
      role="link"
      hitSlop={null}
      onPress={() => Navigation.Tag.Push({ sport, tagId: id })}
      onLongPress={onDownvote && offerDownvote}
      style={[chipStyle, style]}
    >
      <KivoText type={type} color={color} normal>
        #
        <KivoText type={type} color={color} bold>
          {hashTag}
        </KivoText>
        {count > 1 && `×${count}`}
      </KivoText>
      {subText ? (
        <View style={styles.caption}>
          <KivoText type="ultraFine" color={color} normal centered>
            {subText}
          </KivoText>
        </View>
      ) : null}
    </KivoTouchable>
  );
});

/**
 * The caption is positioned absolutely, so a chip with one is no taller than its neighbours; it
 * hangs 6 below the lower edge.
 */
const styles = StyleSheet.create({
  chip: { ...StyleConstants.Row, paddingHorizontal: 8, paddingVertical: 3 },
  caption: { position: 'absolute', left: 0, right: 0, bottom: -6 },
});

/** For what stands in a row with tags. */
export const chipStyle = styles.chip;
