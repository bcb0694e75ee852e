/*
 * Carries out what a user asks of a group chat: a new name, more people, one person fewer, or a
 * way out. Each function ends by changing the channel model it was given. The new name is put
 * there before the server answers, while a removal or an exit waits for both a confirmation and a
 * truthy answer.
 */
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { save, send } from '@/core/screens/send';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { ModalStore } from '@/navigation/modals/ModalStore';

/** Shows at once. */
export async function rename(channel: MessageChannelModel, name: string): Promise<boolean> {
  const { id: channelId, userId } = channel;
  // The arguments are evaluated first, so the new name is on the model before `save` starts. The
  // two requests are passed as functions and do not run by being listed here.
  const answer = await save(
    channel.showChange(() => ({ name })),
    () => Api.Message.RenameGroupMessageChannel({ channelId, name }),
    () => Api.Message.GetMessageChannel({ channelId, userId }),
  );
  return answer !== null;
}

export async function addPeople(channel: MessageChannelModel) {
  const { channel: record } = await ModalStore.Modals.ManageMessageChannel({
    manageChannelId: channel.id,
    header: 'Add people',
    confirmText: 'Add',
  });
  // The record is the server's own answer, handed on by the modal. Without one the model stays as
  // it was.
  if (record) channel.update(record);
}

export async function removeMember(channel: MessageChannelModel, userId: string) {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Remove user from chat',
    text: 'Are you sure that you want to remove this member from the chat? They *cannot* be re-added to the conversation for a while.',
  });
  if (!confirmed) return;
  const answer = await send(Api.Message.RemoveUserFromGroupMessageChannel({ channelId: channel.id, userId }));
  // Comes after the answer, so a falsy one leaves the member in the list.
  if (answer) channel.removeUser(userId);
}

/** The ways out of a group chat, by their buttons. */
const exits = {
  'Leave chat': {
    header: 'Leave chat',
    text: 'Are you sure that you want to leave this chat? You will need to be re-added to the group to receive messages.',
    request: (channelId: Id) => Api.Message.LeaveGroupMessageChannel({ channelId, isBlock: false }),
  },
  'Block chat': {
    header: 'Block chat',
    text: 'Are you sure that you want to leave and block this chat? You will not be able to re-join this group.',
    request: (channelId: Id) => Api.Message.LeaveGroupMessageChannel({ channelId, isBlock: true }),
  },
  'Delete chat': {
    header: 'Delete group',
    text: 'Are you sure that you want to delete this group? This removes the channel for *everyone* and is *not reversable*.',
    request: (channelId: Id) => Api.Message.DeleteGroupMessageChannel({ channelId }),
  },
};

/**
 * Taken from the keys of the table, so a new entry there is at once a valid argument for `leave`.
 */
export type Exit = keyof typeof exits;

/** Answers whether the user is out of the chat now. */
export async function leave(channel: MessageChannelModel, exit: Exit): Promise<boolean> {
  // The request is split off, and the dialog gets just the header and the text.
  const { request, ...question } = exits[exit];
  const { confirmed } = await ModalStore.Modals.Confirmation(question);
  // The request is built only after the confirmation, as calling it already starts the API call's
  // construction.
  if (!confirmed || !(await send(request(channel.id)))) return false;
  channel.removeUser(channel.userId);
  return true;
}
