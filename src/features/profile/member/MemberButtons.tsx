/*
 * Shows a message button and a relation button, both drawn from the member's model. Messaging
 * first asks the server for a channel and then opens it, while the relation button only hands the
 * model to a modal. As an observer the row is drawn again when observed state that it reads
 * changes, in the model or in the signed-in account.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import type { UserModel } from '@/models/fans/UserModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Friendship is tested first and wins when both flags are set. Somebody who is neither gets
 * `Connect` without an icon.
 */
function relationTo({ isFriends, isConnected }: UserModel) {
  if (isFriends) return { text: 'Friends', icon: 'friends' } as const;
  return isConnected ? ({ text: 'Following', icon: 'checkmark' } as const) : { text: 'Connect' };
}

/** The ways to get in touch with a member, for anybody else who is signed in. */
export const MemberButtons = observer(function MemberButtons({ user }: { user: UserModel }) {
  const viewerId = AuthStore.UserId;
  if (!viewerId || viewerId === user.id) return null;

  const openChat = async () => {
    const answer = await send(Api.Message.CreateMessageChannel({ users: [{ id: user.id }] }));
    // The channel's id comes with the answer, so without one the viewer stays on the profile.
    if (answer) Navigation.MessageChannel.Push({ channelId: answer.channelId, isCreate: true });
  };

  return (
    <View style={styles.row}>
      {user.connectionInfo.canMessage && (
        <PrimaryButton text="Message" onPress={openChat} style={styles.button} />
      )}
      <PrimaryButton
        {...relationTo(user)}
        inverted={user.isConnected}
        onPress={() => void ModalStore.Modals.Connect({ user })}
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 20, paddingHorizontal: StyleConstants.ScreenPadding },
  button: { flex: 1 },
});
