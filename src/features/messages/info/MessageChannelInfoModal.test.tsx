/*
 * Opens the modal on a stored channel as mara and checks which actions it offers and how edits
 * behave when the server refuses or is slow. The API calls are stubbed per test, and the results
 * are read from both the screen and the shared model.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import type { MessageChannelRecord } from '@/api/records/messages';
import { ChannelTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { channelOf } from '@/features/messages/testing';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { showModal } from '@/ui/modals/testing';
import { MessageChannelInfoModal } from './MessageChannelInfoModal';

/**
 * Silenced, and watched by the mute test, which clears the calls of earlier tests before it counts
 * its own.
 */
const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();

/**
 * The store outlives a test, so it is emptied first, or a model changed earlier could show up
 * again. The returned model is the one the modal renders, which lets a test see changes made
 * through the screen.
 */
function open(fields?: Partial<MessageChannelRecord>) {
  MessageChannelStore.Clear();
  MessageChannelStore.AddMessageChannels({ channels: [channelOf(1, fields)], userId: 'mara' });
  showModal(MessageChannelInfoModal, { channelId: 1 });
  return MessageChannelStore.GetMessageChannel({ channelId: 1 });
}

// Each case overrides fields of the stock channel and lists the expected buttons in order. A
// creator who is no longer a member leaves nobody with the right to remove people or delete the
// chat.
test.each([
  ['her own group', {}, ['Add people', 'Remove theo', 'Remove ines', 'Delete chat']],
  ['a group whose creator has left', { creatorUserId: 'gone' }, ['Add people', 'Leave chat', 'Block chat']],
  ['a chat of two', { type: ChannelTypes.DirectMessage }, []],
])('what mara may do with %s', (_, fields, offered) => {
  open(fields);
  const buttons = screen.queryAllByRole('button', { name: /^(Add people|Remove \w+|\w+ chat)$/ });
  // Some buttons have their name in aria-label and others only in their text, so the label is
  // tried first.
  expect(buttons.map((each) => each.getAttribute('aria-label') ?? each.textContent)).toEqual(offered);
});

test('only a changed name is sent; refused, it stays in the field and nowhere else', async () => {
  const rename = jest
    .spyOn(Api.Message, 'RenameGroupMessageChannel')
    .mockRejectedValue(new RequestError(403));
  const channel = open();
  const field = screen.getByPlaceholderText<HTMLInputElement>('Group name...');
  // The field still holds "chat 1", the name it was opened with, so leaving it must send nothing.
  await act(async () => fireEvent.blur(field));
  expect(rename).not.toHaveBeenCalled();

  fireEvent.change(field, { target: { value: 'Row F' } });
  await act(async () => fireEvent.blur(field));
  // The model keeps the old name while the field keeps what was typed, ready to be sent again.
  expect([channel?.name, field.value]).toEqual(['chat 1', 'Row F']);
});

test('a name that is changed back before the answer stays as it was', async () => {
  const rename = jest.spyOn(Api.Message, 'RenameGroupMessageChannel').mockResolvedValue({});
  open();
  const field = screen.getByPlaceholderText('Group name...');
  // Both blurs come before the first answer is awaited. "chat 1" equals the opening name but
  // differs from "Row F", which was sent last, so it has to go out as well.
  for (const value of ['Row F', 'chat 1']) {
    fireEvent.change(field, { target: { value } });
    fireEvent.blur(field);
  }
  await waitFor(() => expect(rename).toHaveBeenLastCalledWith({ channelId: 1, name: 'chat 1' }));
});

test('a mute that was lost is undone', async () => {
  toast.mockClear();
  jest.spyOn(Api.Message, 'MuteMessageChannel').mockRejectedValue(new Error('no'));
  jest.spyOn(Api.Message, 'GetMessageChannel').mockResolvedValue({ channel: channelOf(1) });
  const channel = open();
  fireEvent.click(screen.getByRole('checkbox'));
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(channel?.isMuted).toBe(false);
});
