/*
 * Draws a conversation's picture in a box of 60: one avatar for a chat of two, or two overlapping
 * ones for a larger group.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface MessageChannelAvatarProps {
  channel: MessageChannelModel;
  style?: StyleProp<ViewStyle>;
}

/** The other member, or two of the others. */
export const MessageChannelAvatar = observer(function MessageChannelAvatar(props: MessageChannelAvatarProps) {
  const { channel, style } = props;
  // The user's own entry is left out. Of mara, theo and ines, mara sees theo behind and ines in
  // front.
  const [first, second] = channel.users.filter(({ id }) => id !== channel.userId);
  if (!second) return <UserAvatar user={first} size={60} style={style} />;
  return (
    <View style={[styles.box, style]}>
      <UserAvatar user={first} size={48} />
      <View style={[styles.second, ThemeStore.Borders.Background, ThemeStore.Backgrounds.Background]}>
        <UserAvatar user={second} size={48} />
      </View>
    </View>
  );
});

/**
 * An avatar of 48 with a border of 1 on either side is 50 wide, hence the radius of 25.
 */
const styles = StyleSheet.create({
  box: { width: 60, height: 60 },
  second: { position: 'absolute', right: -2, bottom: -2, borderWidth: 1, borderRadius: 25 },
});
