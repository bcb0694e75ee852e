/*
 * Lists posts as compact rows with an optional avatar, up to two lines of text, the number of
 * comments and the time of the post. The list draws the border above the first row and each row
 * the one below itself, so neighbours are parted by a single line. A press on a row pushes that
 * post's screen.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuickPostRecord } from '@/api/records/home';
import { StringTools } from '@/core/tools/StringTools';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/** Posts by their first words. */
export const QuickPostList = memo(function QuickPostList({ posts }: { posts: readonly QuickPostRecord[] }) {
  const { gray0Border } = useContext(ThemeContext);
  return (
    <View style={[styles.list, gray0Border]}>
      {posts.map((post) => (
        <QuickPost key={post.id} post={post} />
      ))}
    </View>
  );
});

/**
 * The list's key is the record's `id`, but the screen is opened by `postId`. They are separate
 * fields and not to be swapped.
 */
function QuickPost({ post }: { post: QuickPostRecord }) {
  const { postId, sport, avatarSource } = post;
  const { gray0Border, secondaryTextColor } = useContext(ThemeContext);
  // A post without an avatar gives null, which leaves no gap at the start of the row. A missing
  // comment count is shown as zero, so the details keep their shape.
  return (
    <KivoTouchable
      hitSlop={null}
      onPress={() => Navigation.Post.Push({ postId, sport })}
      style={[styles.row, gray0Border]}
    >
      {avatarSource ? <KivoImage source={avatarSource} size={16} /> : null}
      <KivoText bold numberOfLines={2} style={styles.text}>
        {post.display}
      </KivoText>
      <View style={styles.details}>
        <Icon name="comment" size={12} fill={secondaryTextColor} />
        <KivoText type="label" color="secondary" bold style={styles.count}>
          {StringTools.GetNumberAbbreviation(post.commentCount ?? 0)}
        </KivoText>
        <Timestamp timestamp={post.createdAt} type="label" shorthand />
      </View>
    </KivoTouchable>
  );
}

/**
 * The text takes all the width that is left, which holds the details at the right edge however
 * short the words are.
 */
const styles = StyleSheet.create({
  list: { borderTopWidth: 1 },
  row: {
    ...StyleConstants.ItemPadding,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    borderBottomWidth: 1,
  },
  text: { flex: 1 },
  details: { ...StyleConstants.Row, marginTop: 1 },
  count: { marginLeft: 3, marginRight: 8 },
});
