/*
 * Checks the two modals in which a user picks people to write to, with the search, chat creation
 * and share calls of the API mocked. Each test opens a modal, lets fake time pass so that the
 * search can answer, and then looks at the calls made or at what is on the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import { MentionTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { press, showModal } from '@/ui/modals/testing';
import { ManageMessageChannelModal } from './ManageMessageChannelModal';
import { ShareMessageModal } from './ShareMessageModal';

jest.useFakeTimers();

const theo = { id: 'theo', userName: 'theo', name: 'theo', key: 'User_theo', mentionType: MentionTypes.User };
jest.spyOn(Api.User, 'Search').mockResolvedValue([theo]);
/**
 * Moves the fake clock inside act, so that promises and the renders they cause are done before the
 * next look. The 50 ms must stay above the 30 ms that the share below takes to answer.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(50));

// The bounds: nobody starts nothing, 20 still start a chat, and 21 are one too many.
test.each([
  [0, 0],
  [20, 1],
  [21, 0],
])('%i recipients start %i chats', async (count, chats) => {
  // The rows share one spy, so its calls are cleared: otherwise the row of 21 could count the call
  // made by the row of 20.
  const create = jest
    .spyOn(Api.Message, 'CreateMessageChannel')
    .mockClear()
    .mockResolvedValue({ channelId: 1 });
  showModal(ManageMessageChannelModal, {
    users: range(count).map((id) => ({ id: `${id}`, userName: `u${id}` })),
  });
  await settle();
  press('Chat');
  await settle();
  expect(create).toHaveBeenCalledTimes(chats);
});

test('nobody is added to a chat that they are in', async () => {
  // The one person whom the search finds is already in chat 7, so no checkbox may be left.
  MessageChannelStore.AddMessageChannels({ channels: [{ id: 7, users: [theo] } as never], userId: 'mara' });
  showModal(ManageMessageChannelModal, { manageChannelId: 7 });
  await settle();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

test('a double press shares once, and a refusal keeps the text', async () => {
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  // Answers after 30 ms, so the second press falls while the first request is still open. It
  // resolves with a refusal rather than rejecting.
  const share = jest
    .spyOn(Api.Message, 'ShareToMessageChannel')
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 30, { success: false })));
  showModal(ShareMessageModal, { url: 'https://kivo.example/x' });
  await settle();
  const field = screen.getByPlaceholderText<HTMLTextAreaElement>('Add a message (optional)...');
  fireEvent.change(field, { target: { value: 'Look' } });
  fireEvent.click(screen.getByRole('checkbox', { name: 'theo' }));
  await settle();
  press('Send');
  press('Send');
  await settle();
  expect(share.mock.calls).toEqual([[{ users: [theo], text: 'https://kivo.example/x', message: 'Look' }]]);
  expect([toast.mock.calls.length, field.value]).toEqual([1, 'Look']);
});
