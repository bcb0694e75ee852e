/*
 * Shows a conversation's settings and members, and offers the actions that the user's role allows.
 * The channel is the shared model from MessageChannelStore, so what channelActions and toggleMute
 * change in it shows up here through the observer. The modal confirms only once the user is out of
 * the group, and its opener learns that from hasLeft.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '@/api/records/common';
import { WindowStore } from '@/core/stores/WindowStore';
import { toggleMute } from '@/features/messages/toggleMute';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { ScrollView } from '@/platform/scrolling/ScrollView';
import { ClientUserService } from '@/shared/people/ClientUserService';
import { UserItem, type UserItemChoice, type UserItemOption } from '@/shared/people/UserItem';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spinner } from '@/ui/feedback/Spinner';
import { MenuItem } from '@/ui/menus/MenuItem';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { addPeople, type Exit, leave, removeMember, rename } from './channelActions';
import { MessageChannelNameEditor } from './MessageChannelNameEditor';

interface MessageChannelInfoModalProps extends ModalProps<{ hasLeft: boolean }> {
  channelId: Id;
}

/**
 * The value tells handleUserConfirm which of the two was chosen, as both arrive through the same
 * callback.
 */
const block: UserItemOption = { value: 'block', icon: 'hand', secondary: true };
const remove: UserItemOption = { value: 'remove', icon: 'logout', secondary: true };
const heading = { type: 'heading5', bold: true, role: 'heading', 'aria-level': 2 } as const;

/** A conversation's name, notifications and members, and the ways out of a group. */
export const MessageChannelInfoModal = observer(function MessageChannelInfoModal(
  props: MessageChannelInfoModalProps,
) {
  const { channelId, onConfirm } = props;
  const channel = MessageChannelStore.GetMessageChannel({ channelId });
  // Used for the spinner and the content alike, so the modal keeps its height when the channel
  // arrives.
  const size = { height: WindowStore.Height * 0.8 };
  if (!channel) {
    return (
      <View style={size}>
        <Spinner useDefaultSpacing />
      </View>
    );
  }

  const { isGroup, users, userId } = channel;
  // Undefined in a chat of two, and in a group whose creator is no longer among its users. The
  // "Created by" line is then left out.
  const creator = isGroup ? channel.usersById[channel.creatorUserId ?? ''] : undefined;
  // Without a creator this is false, so each remaining member gets the options of an ordinary one.
  const isChannelCreator = creator?.id === userId;
  // The creator can only delete the group, and the others can leave or block it. A chat of two
  // shows no exits at all, whatever this holds.
  const exits: Exit[] = isChannelCreator ? ['Delete chat'] : ['Leave chat', 'Block chat'];

  // The rows offer no values but block and remove, so whatever isn't block is a removal. Blocking
  // concerns the person and goes through ClientUserService, while removal concerns this channel.
  const handleUserConfirm = ({ value, user }: UserItemChoice) =>
    value === block.value ? ClientUserService.BlockUser({ userId: user.id }) : removeMember(channel, user.id);

  const handleExit = async (exit: Exit) => {
    // A falsy answer from leave keeps the modal open, with the user still a member.
    if (await leave(channel, exit)) onConfirm({ hasLeft: true });
  };

  // Only the upper part scrolls, and the exits stay in view below it. The number beside "Members"
  // counts all users, yet the rows leave out the user's own: with three users including her, mara
  // reads (3) above two rows. Taps are handled while the keyboard is up, so a button works without
  // a first tap to dismiss it.
  return (
    <View style={[size, styles.modal, WindowStore.BottomInsetPaddingWithBuffer]}>
      <ScrollView style={styles.fill} keyboardShouldPersistTaps="handled">
        {isGroup && (
          <View style={[styles.section, styles.settings]}>
            <KivoText {...heading}>Chat settings</KivoText>
            <MessageChannelNameEditor
              defaultValue={channel.name}
              onSubmit={(name) => rename(channel, name)}
            />
          </View>
        )}
        <KivoText {...heading} style={styles.section}>
          Notifications
        </KivoText>
        <MenuItem
          value="mute"
          label="Mute"
          isCheckbox
          isSelected={channel.isMuted}
          onConfirm={() => toggleMute(channel)}
        />
        <View style={[styles.section, styles.members]}>
          <KivoText {...heading}>
            Members
            {isGroup && <KivoText type="heading5" normal>{` (${users.length})`}</KivoText>}
          </KivoText>
          {isGroup && <TextButton text="Add people" onPress={() => addPeople(channel)} />}
        </View>
        {creator && (
          <KivoText color="secondary" style={styles.creator}>
            Created by {creator.userName}
          </KivoText>
        )}
        <View style={styles.people}>
          {users
            .filter(({ id }) => id !== userId)
            .map((user) => (
              <UserItem
                key={user.id}
                user={user}
                isPadded
                options={isChannelCreator ? [block, remove] : [block]}
                onConfirm={handleUserConfirm}
              />
            ))}
        </View>
      </ScrollView>
      {isGroup &&
        exits.map((exit) => (
          <TextButton key={exit} text={exit} size="lg" color="red" onPress={() => handleExit(exit)} />
        ))}
    </View>
  );
});

const { Row, ScreenPadding } = StyleConstants;

/**
 * fill lets the scrolling part take the height that the exits leave over.
 */
const styles = StyleSheet.create({
  modal: { flexShrink: 1 },
  section: { marginTop: ScreenPadding, paddingHorizontal: ScreenPadding },
  settings: { gap: 8 },
  members: { ...Row, justifyContent: 'space-between' },
  creator: { paddingHorizontal: ScreenPadding },
  fill: { flex: 1 },
  people: { marginTop: 8 },
});
