import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UserRecord } from '@/api/records/users';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText, type KivoTextProps } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface UserNameAvatarDisplayProps extends Pick<KivoTextProps, 'type' | 'color'> {
  user: Pick<UserRecord, 'userName'> & Partial<Pick<UserRecord, 'id' | 'avatarKey' | 'entityAvatar'>>;
  /** Of the avatar. */
  size?: number;
  /** A press opens the user's profile. */
  isClickable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Whose something is: a small avatar and the name. */
export const UserNameAvatarDisplay = memo(function UserNameAvatarDisplay(props: UserNameAvatarDisplayProps) {
  const { user, size = 16, type = 'timestamp', color, isClickable, style } = props;
  const { userName } = user;
  const content = (
    <>
      <UserAvatar user={user} size={size} />
      <KivoText type={type} color={color} bold style={styles.name}>
        {userName}
      </KivoText>
    </>
  );
  return isClickable ? (
    <KivoTouchable
      role="link"
      style={[styles.line, style]}
      onPress={() => Navigation.User.Push({ userName })}
    >
      {content}
    </KivoTouchable>
  ) : (
    <View style={[styles.line, style]}>{content}</View>
  );
});

const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, justifyContent: 'center', gap: 4, flexShrink: 1 },
  name: { flexShrink: 1 },
});
