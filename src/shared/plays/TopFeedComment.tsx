/*
 * Shows a one-row preview of a card's top comment: a turned reply arrow, the author's avatar and
 * the comment's text. It draws nothing if there is no comment or the user is not a group member.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentRecord } from '@/api/records/content';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Content } from '@/shared/richText/Content';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface TopFeedCommentProps {
  comment?: ContentRecord['topComment'];
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** The best comment under a card, for members of the community. A press on it is the card's. */
export const TopFeedComment = observer(function TopFeedComment(props: TopFeedCommentProps) {
  const { comment, numberOfLines = 1, style } = props;
  const { secondaryTextColor } = useContext(ThemeContext);
  if (!comment || !AuthStore.IsKivoGroupMember) return null;
  const { user, userId, userName, avatarKey, entityAvatar, content } = comment;
  // `pointerEvents="none"` lets touches fall through to what lies beneath, and `interactive` is
  // off to match. Removing it would let this row catch presses meant for the card.
  return (
    <View style={[StyleConstants.Row, style]} pointerEvents="none">
      <Icon name="reply" size={12} fill={secondaryTextColor} style={styles.turned} />
      <UserAvatar
        user={user}
        userId={userId}
        userName={userName}
        avatarKey={avatarKey}
        entityAvatar={entityAvatar}
        size={18}
        style={styles.avatar}
      />
      <View style={styles.text}>
        <Content content={content} type="label" interactive={false} numberOfLines={numberOfLines} />
      </View>
    </View>
  );
});

/**
 * A scale of -1 mirrors the arrow on both axes, which equals half a turn. The text's `flex` gives
 * it the width left beside the avatar.
 */
const styles = StyleSheet.create({
  turned: { transform: [{ scale: -1 }] },
  avatar: { marginLeft: 3, marginRight: 4 },
  text: { flex: 1 },
});
