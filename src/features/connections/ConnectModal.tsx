/*
 * Shows one member with a button for friendship and one for following, both derived from the user
 * model. A press ends in call, which sends the matching operation and writes the answer into the
 * model; the component observes the model, so its texts and buttons change by themselves. The
 * running state tells which of the two requests is under way and holds back the other button's
 * action meanwhile. Friendship governs following: a friend, or somebody asked to be one, cannot be
 * unfollowed here.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { send } from '@/core/screens/send';
import { visibleText } from '@/core/tools/visibleText';
import type { UserModel } from '@/models/fans/UserModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { UserAvatar } from '@/ui/images/UserAvatar';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface ConnectModalProps extends ModalProps {
  /** Is told of each change, so that the profile behind shows it too. */
  user: UserModel;
}

/**
 * Each state names the operation that leaves it: none asks, requested withdraws, friends removes.
 * The literal types are kept by as const, and Operation is built from them.
 */
const friendControls = {
  none: { text: 'Add friend', icon: undefined, operation: 'AddFriend' },
  requested: { text: 'Requested', icon: 'checkmark', operation: 'RemoveFriendRequest' },
  friends: { text: 'Friends', icon: 'friends', operation: 'RemoveFriend' },
} as const;

/**
 * The names of the methods that call looks up on Api.Connection. Adding a state with a new
 * operation above extends this union by itself.
 */
type Operation =
  (typeof friendControls)[keyof typeof friendControls]['operation'] | `${'Add' | 'Remove'}Follow`;

/**
 * Asked only about an existing friend. A request that is still waiting is withdrawn without a
 * question.
 */
async function confirmsRemoval() {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Remove friend',
    text: 'Are you sure that you want to remove this friend? You will need to re-request to be their friend again.',
  });
  return confirmed;
}

/** Follow or befriend one member, or stop. Nothing changes before the server has answered. */
export const ConnectModal = observer(function ConnectModal({ user }: ConnectModalProps) {
  const [running, setRunning] = useState<'follow' | 'friend' | null>(null);
  const { isFollowing, isFriends, isFriendRequested } = user;
  /** Who is a friend, or has been asked to be one, is followed for as long. */
  const isBound = isFriends || isFriendRequested;
  // Friends is tested first, so a member with both flags set counts as a friend.
  const friend = friendControls[isFriends ? 'friends' : isFriendRequested ? 'requested' : 'none'];

  // When the request fails there is no connection info, so the model keeps its former state.
  // Running is cleared in either case, which lets the user press again.
  const call = async (kind: 'follow' | 'friend', operation: Operation) => {
    setRunning(kind);
    const connectionInfo = await send(Api.Connection[operation]({ userId: user.id }));
    if (connectionInfo) user.setConnectionInfo(connectionInfo);
    setRunning(null);
  };

  // Running is tested before the question, so no dialog opens during a request. For example, a
  // friend leads to the dialog, and only a yes leads on to RemoveFriend.
  const handleFriend = async () => {
    if (running || (isFriends && !(await confirmsRemoval()))) return;
    await call('friend', friend.operation);
  };

  // The friend button appears only if the server allows friendship. Somebody bound and followed
  // gets plain text in place of the follow button; somebody bound but not followed gets the button
  // disabled. The checkmark gives way while a follow request runs.
  return (
    <View style={styles.content}>
      <View style={styles.header}>
        <UserAvatar user={user} size={48} />
        <View style={styles.names}>
          <KivoText type="bigBody" bold>
            {visibleText(user.name) || user.userName}
          </KivoText>
          <KivoText color="secondary">@{user.userName}</KivoText>
        </View>
        {user.connectionInfo.canFriend && (
          <PrimaryButton
            text={friend.text}
            icon={friend.icon}
            inverted={isBound}
            isDisabled={running === 'friend'}
            onPress={handleFriend}
          />
        )}
      </View>
      {isBound && isFollowing ? (
        <KivoText color="secondary" bold centered style={styles.following}>
          Following
        </KivoText>
      ) : (
        <PrimaryButton
          size="lg"
          text={isFollowing ? 'Following' : 'Follow'}
          icon={isFollowing && running !== 'follow' ? 'checkmark' : undefined}
          inverted={isFollowing}
          isLoading={running === 'follow'}
          isDisabled={isBound || running === 'friend'}
          onPress={() => call('follow', isFollowing ? 'RemoveFollow' : 'AddFollow')}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  content: { padding: StyleConstants.ScreenPadding, gap: 20 },
  header: { ...StyleConstants.Row, gap: 12 },
  names: { flex: 1 },
  // As high as the button.
  following: { lineHeight: 40 },
});
