/** @jest-environment node */
import { io } from 'socket.io-client';
import type { MessageChannelRecord, MessageRecord } from '../../src/api/records/messages';
import { SocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import { mentionedNames } from '../richText';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { chats, users } = seeded;
type Name = keyof typeof users;
const backend = testBackend();

/**
 * Names stand for seeded accounts, so a misspelt one fails to compile rather than at run time.
 */
const as = (name: Name) => TestClient.as(backend, users[name]);

const at = (channelId: number) => `/messages/channels/${channelId}`;
/**
 * Creating a chat, adding people to one and sharing to people take this same body.
 */
const recipients = (...names: Name[]) => ({ users: names.map((name) => ({ id: users[name] })) });

/**
 * The ids keep the order in which the server lists them, so a test can check a chat's place as
 * well as its presence.
 */
async function listed(name: Name, list: 'channels' | 'requests') {
  const { body } = await as(name).send(`GET /messages/${list}`);
  return (body.channels as MessageChannelRecord[]).map(({ id }) => id);
}

test('the pages of the long chat hold each message once, newest first', async () => {
  const mara = as('mara');
  const all: MessageRecord[] = [];
  // Starting at -1 lets the first pass run while nothing is held. The loop ends once a page adds
  // nothing, so it needs no page size.
  for (let held = -1; held < all.length; ) {
    held = all.length;
    // The last message held is the oldest so far, and the next page continues from its time. On
    // the first pass there is none, and the newest page is asked for.
    const { body } = await mara.send(`GET ${at(chats.long)}/messages?before=${all.at(-1)?.createdAt ?? ''}`);
    all.push(...body.messages);
  }
  // Place 0 gives 2000 and place 1999 gives 1. The tests share one backend, so this must run
  // before the mention test, which writes to the same chat.
  expect(all.map(({ id }) => id)).toEqual(Array.from({ length: 2000 }, (_, place) => 2000 - place));
});

test('people to write to are others, and take messages', async () => {
  const found = async (query: string) =>
    (await as('mara').send(`GET /users/search?${query}`)).body.users.map(
      ({ userName }: { userName: string }) => userName,
    );
  const closed = ['mara', seeded.profiles.private];
  // Without a type both closed names are found, which shows that their absence below comes from
  // the type and not from missing accounts.
  expect(await found('')).toEqual(expect.arrayContaining(closed));
  const offered = await found('type=messages');
  expect(offered).toContain('theo');
  expect(offered.filter((name: string) => closed.includes(name))).toEqual([]);
});

test('a stranger’s chat is a request from its first message; hidden, it comes back with the next', async () => {
  const [ines, admin] = [as('ines'), as('admin')];
  const { channelId } = (await ines.send('POST /messages/channels', recipients('admin'))).body;
  expect(await listed('admin', 'requests')).toEqual([]);
  await ines.send(`POST ${at(channelId)}/messages`, { text: 'Hello' });
  expect(await listed('admin', 'requests')).toEqual([channelId]);
  // Until the request is accepted, its receiver cannot answer in it.
  expect((await admin.send(`POST ${at(channelId)}/messages`, { text: 'Hi' })).status).toBe(403);

  await admin.send(`PUT ${at(channelId)}/acceptrequest`);
  await admin.send(`PUT ${at(channelId)}/hide`);
  expect(await listed('admin', 'channels')).not.toContain(channelId);
  // Sharing names a person and no chat, yet the text lands in the chat that the two already have.
  await ines.send('POST /messages/share', { ...recipients('admin'), text: 'https://kivo.example' });
  expect((await listed('admin', 'channels'))[0]).toBe(channelId);
});

test('a connection begins with all that was missed, however much', async () => {
  // With 1900 as the last message known, 1901 to 2000 are missed: 100 messages, sent newest first.
  const query = { socketType: SocketTypes.MessageChannel, channelId: chats.long, latestMessageId: 1900 };
  const socket = io(backend.apiUrl, {
    query: { ...query, auth: as('theo').auth },
    transports: ['websocket'],
  });
  const { messages } = await new Promise<{ messages: MessageRecord[] }>((resolve) =>
    socket.once(SocketEvents.InitialData, resolve),
  );
  socket.disconnect();
  expect([messages.length, messages[0].id]).toEqual([100, 2000]);
});

test('a mention leads to its person, with an emoji behind it and in any letters', async () => {
  backend.world.accounts.create({ userName: 'Иван-2' });
  const text = 'Nice @MARA👏 @иван-2👏 @mara-so';
  const { message } = (await as('theo').send(`POST ${at(chats.long)}/messages`, { text })).body;
  expect(mentionedNames(message.content)).toEqual(['mara', 'Иван-2', 'mara']);
});

test.each([
  ['ines', `GET ${at(chats.long)}/messages`, 404],
  ['theo', `DELETE ${at(chats.ownGroup)}`, 403],
  ['theo', `DELETE ${at(chats.ownGroup)}/user/${users.mara}/removeuser`, 403],
  ['mara', `DELETE ${at(chats.long)}/leave`, 400],
] as const)('%s may not %s', async (name, operation, status) => {
  expect((await as(name).send(operation)).status).toBe(status);
});

test('who has left a group can be added again, unless they have blocked it', async () => {
  const statuses = [];
  // The order matters: the first pass ends with ines back in the group, so she can leave it again,
  // this time with a block.
  for (const isBlock of [false, true]) {
    await as('ines').send(`DELETE ${at(chats.group)}/leave`, { isBlock });
    statuses.push((await as('mara').send(`PUT ${at(chats.group)}/users`, recipients('ines'))).status);
  }
  expect(statuses).toEqual([200, 403]);
});
