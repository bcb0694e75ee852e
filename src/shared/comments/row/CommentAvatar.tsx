/*
 * Draws the author's avatar as a link, with an optional small badge over its lower right corner.
 * The way to the profile is a function of its own, so that the name in the byline can lead to the
 * same place.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommentRecord } from '@/api/records/comments';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { KivoImage } from '@/ui/images/KivoImage';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * These three fields are enough, so a caller can pass them without a whole comment model.
 */
export type CommentAvatarProps = Pick<CommentRecord, 'user' | 'entityAvatar' | 'priorityAvatar'>;

export const openAuthor = ({ userName }: CommentRecord['user']) => void Navigation.User.Push({ userName });

/** The author's picture beside a comment, which leads to the profile. */
export function CommentAvatar({ user, entityAvatar, priorityAvatar }: CommentAvatarProps) {
  const { background } = useContext(ThemeContext);
  return (
    <KivoTouchable
      role="link"
      aria-label={`Profile of ${user.userName}`}
      onPress={() => openAuthor(user)}
      style={styles.avatar}
    >
      <UserAvatar user={user} entityAvatar={entityAvatar} size={44} />
      {priorityAvatar ? (
        <View style={[styles.badge, background]}>
          <KivoImage source={priorityAvatar} size={16} />
        </View>
      ) : null}
    </KivoTouchable>
  );
}

/**
 * The badge hangs 6 points outside the corner and takes no touches itself. Its 16-point picture in
 * a 23-point disc leaves a ring of 3.5 points.
 */
const styles = StyleSheet.create({
  avatar: { alignSelf: 'flex-start' },
  badge: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 23,
    height: 23,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
