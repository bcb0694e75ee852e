/*
 * Runs the whole message screen against a fake socket and spied API calls, with timers moved by
 * hand. The helpers open a chat, type, press and scroll as a user would, and push events as the
 * server would. Then shownIds reads off the messages in the order they have on the page. The setup
 * signs out whoever is left from the test before, signs in mara and puts the answers for the
 * channel back.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import type { MessageRecord } from '@/api/records/messages';
import { connections } from '@/api/sockets/testing';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { testAs } from '@/core/testAs';
import { channelOf, messageOf, signIn } from '@/features/messages/testing';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { MessageChannelScreen } from './MessageChannelScreen';

// Jest lifts these calls above the imports, so the fakes are in place when the API modules load.
// That is why the socket factory has to require its module itself.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
jest.useFakeTimers();
testAs('web');

const getChannel = jest.spyOn(Api.Message, 'GetMessageChannel');
const getMessages = jest.spyOn(Api.Message, 'GetMessagesForChannel');
const sendMessage = jest.spyOn(Api.Message, 'SendMessage');
const upvote = jest.spyOn(Api.Message, 'ToggleUpvote').mockResolvedValue({});
const markSeen = jest.spyOn(Api.Message, 'MarkMessageChannelSeen');
const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
let seenBy: unknown[];

/**
 * Advancing asynchronously lets promise callbacks run between the timers, and act lets React
 * finish its updates before the next check.
 */
const wait = (ms = 50) => act(() => jest.advanceTimersByTimeAsync(ms));
const push = (event: string, data: object) => connections[0].push(event, data);
const field = () => screen.getByPlaceholderText<HTMLTextAreaElement>('Message...');
const type = (value: string) => fireEvent.change(field(), { target: { value } });
/**
 * Reads a single digit after "text", so tests that use this keep their ids below 10. A row without
 * one gives NaN.
 */
const shownIds = () =>
  screen
    .queryAllByTestId('message')
    .map(({ textContent }) => Number(/text (\d)/.exec(textContent ?? '')?.[1]));

async function press(name: string) {
  fireEvent.click(screen.getByRole('button', { name }));
  await wait();
}

async function scrollUp(offset: number) {
  const list = screen.getByTestId('messages');
  // The test DOM has no layout, so the position is faked. It is negative, as in a browser list
  // that starts at the bottom. The empty setter swallows scrolling done by the code itself.
  Object.defineProperty(list, 'scrollTop', { get: () => -offset, set() {}, configurable: true });
  fireEvent.scroll(list);
  await wait(500);
}

async function open(messages: MessageRecord[] = [messageOf(1)]) {
  getMessages.mockImplementation(async ({ before }) => ({ messages: before ? [] : messages }));
  const props = { route: { params: { channelId: 1 } }, navigation: { addListener: () => () => {} } };
  render(<MessageChannelScreen {...(props as unknown as ScreenProps<'MessageChannel'>)} />);
  await wait();
}

beforeEach(async () => {
  jest.clearAllMocks();
  // More than one account may be signed in, so a single sign-out is not enough.
  while (AuthStore.LoggedIn) AuthStore.LogOut();
  signIn('mara');
  await wait();
  seenBy = [];
  markSeen.mockImplementation(async () => seenBy.push(AuthStore.UserId));
  getChannel.mockImplementation(async ({ userId }) => {
    const channel = channelOf(1);
    // The store has to be filled here, as the screen reads the channel from there and does nothing
    // with the answer.
    MessageChannelStore.AddMessageChannels({ channels: [channel], userId });
    return { channel };
  });
});

test('what was missed during a cut connection is asked for, and takes its place before her own message', async () => {
  await open();
  sendMessage.mockResolvedValue(messageOf(3, { userId: 'mara' }));
  type('text 3');
  await press('Send');
  expect(shownIds()).toEqual([1, 3]);

  connections[0].push('reconnect_attempt');
  // Message 3 was sent from here, so the connection goes on from 1. Asking from 3 would leave out
  // message 2.
  expect(connections[0].query).toMatchObject({ latestMessageId: 1 });
  push('InitialData', { messages: [4, 3, 2].map((id) => messageOf(id)) });
  expect(shownIds()).toEqual([1, 2, 3, 4]);
});

test('a reader further up is told of new messages only, and finds them with their upvotes', async () => {
  await open([messageOf(2), messageOf(1)]);
  await scrollUp(300);
  push('InitialData', { messages: [3, 2, 1].map((id) => messageOf(id)) });
  // Message 4 comes twice, and 2 and 1 are known already, which leaves 3 and 4 as the two new
  // ones. The upvote names 4 as a string and must still find it.
  for (const id of [4, 4]) push('MessageSent', { message: messageOf(id), display: 'text 4' });
  push('AddMessageUpvote', { userId: 'ines', messageId: '4' });
  push('UserTyping', { userId: 'ines' });
  expect(shownIds()).toEqual([1, 2]);
  expect(screen.getByText('2 new messages')).toBeTruthy();
  expect(screen.queryByText(/typing/)).toBeNull();

  await scrollUp(0);
  expect(shownIds()).toEqual([1, 2, 3, 4]);
  expect(screen.getByRole('img', { name: '1 upvote' })).toBeTruthy();
});

test('a typing mark ends with the member’s message, or after a silence', async () => {
  await open();
  // The mark of mara herself is ignored, which leaves two. The other one is still there after 3900
  // ms and gone after 4100.
  for (const userId of ['theo', 'ines', 'mara']) push('UserTyping', { userId });
  expect(screen.getByText('2 people typing')).toBeTruthy();
  push('MessageSent', { message: messageOf(2) });
  await wait(3900);
  expect(screen.getByText('1 person typing')).toBeTruthy();
  await wait(200);
  expect(screen.queryByText(/typing/)).toBeNull();
});

test('failed sends come back in their order, before what was typed since', async () => {
  await open();
  const failures: (() => void)[] = [];
  sendMessage.mockImplementation(() => new Promise((_, reject) => failures.push(reject)));
  for (const text of [' first ', 'second']) {
    type(text);
    await press('Send');
  }
  type('third');
  // The first failure leaves "first" above "third". The second must go behind the part already put
  // back, so "second" lands between them.
  for (const fail of failures) fail();
  await wait();
  expect(field().value).toBe('first\nsecond\nthird');
  expect(toast).toHaveBeenCalled();
});

test('a send that fails after the chat was left waits there, for its author alone', async () => {
  await open();
  sendMessage.mockImplementation(() => new Promise((_, reject) => setTimeout(reject, 1000)));
  type('a long story');
  await press('Send');
  cleanup();
  await wait(1000);

  signIn('ines');
  await open();
  expect(field().value).toBe('');
  act(() => signIn('mara'));
  await wait();
  expect(field().value).toBe('a long story');
});

test('a send that ends after the chat was left and opened again shows there', async () => {
  await open();
  const sent = messageOf(2, { userId: 'mara' });
  sendMessage.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 1000, sent)));
  type('text 2');
  await press('Send');
  cleanup();
  // The page loaded again holds only message 1, so message 2 can come only from the send that is
  // still under way.
  await open();
  await wait(1000);
  expect(shownIds()).toEqual([1, 2]);
});

test('a second click does not take the upvote back on the server', async () => {
  await open();
  await press('text 1');
  await press('text 1');
  expect(upvote).toHaveBeenCalledTimes(1);
});

// The number sets the seconds after 8:00 PM: 359 is 8:05:59 and stays under the first heading,
// while 360 is 8:06:00 and starts a new group with its own time and name.
test.each([
  [359, ['Mar 4, 2024 at 8:00 PM'], 1],
  [360, ['Mar 4, 2024 at 8:00 PM', 'Mar 4, 2024 at 8:06 PM'], 2],
])('messages %i seconds apart stand under %j', async (seconds, times, names) => {
  await open([messageOf(seconds, { userId: 'gone' }), messageOf(0, { userId: 'gone' })]);
  expect(screen.getAllByText(/ at /).map(({ textContent }) => textContent)).toEqual(times);
  expect(screen.getAllByText('oldmember')).toHaveLength(names);
});

test('a chat whose messages came without its channel says so, and gets its composer with a press', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  getChannel.mockRejectedValueOnce(new Error('offline'));
  await open();
  expect(shownIds()).toEqual([1]);
  await press('Try again');
  expect(field()).toBeTruthy();
});

test('another account finds nothing of the first one’s, and a visitor is asked to sign up', async () => {
  await open();
  type('private');
  // The pages for ines never arrive, so an empty list shows that nothing was carried over from
  // mara.
  getMessages.mockReturnValue(new Promise(() => {}));
  act(() => signIn('ines'));
  await wait();
  // Just one entry for mara: when her chat unmounts the account has already changed, so it is not
  // marked again.
  expect([shownIds(), field().value, seenBy]).toEqual([[], '', ['mara', 'ines']]);

  act(() => {
    while (AuthStore.LoggedIn) AuthStore.LogOut();
  });
  await wait();
  expect(screen.getByText('Log in')).toBeTruthy();
  expect([connections.length, seenBy.length]).toEqual([0, 2]);
});
