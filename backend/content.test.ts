/** @jest-environment node */
import { Agent, request } from 'node:http';
import { io } from 'socket.io-client';
import { AllEmojis } from '../src/constants/Emojis';
import {
  ActivityEntities,
  CommentKarmaTypes,
  GroupChatSocketEvents,
  ServerHeaders,
  SocketEvents,
  SocketTypes,
} from '../src/constants/SharedConstants';
import type { Game, Play } from './games/simulator/played';
import { seeded } from './seeded';
import { testBackend } from './testBackend';
import { TestClient } from './testing';

/**
 * One backend serves the whole file, so what a test leaves behind, such as a comment, a credited
 * balance or a new avatar, is still there for the tests after it.
 */
const backend = testBackend();
const client = TestClient.as(backend, seeded.users.mara);
let game: Game;

beforeAll(() => {
  game = backend.world.schedule.live[0]?.game as Game;
});

// The reader waits for its initial data before anything is posted, and its listener is attached
// before the POST, since the event may arrive sooner than the answer to that request.
test('a comment reaches those who read along, and only its author changes it', async () => {
  const base = `/comments/games/${game.id}/sports/${game.sport}`;
  const query = {
    socketType: SocketTypes.Comments,
    entityType: ActivityEntities.Game,
    entityId: game.id,
    sport: game.sport,
  };
  const reader = io(backend.apiUrl, { query, transports: ['websocket'], forceNew: true });
  await new Promise((resolve) => reader.once(SocketEvents.InitialData, resolve));
  const heard = new Promise((resolve) => reader.once(GroupChatSocketEvents.CommentAdded, resolve));
  const { comment } = (await client.send(`POST ${base}`, { text: 'Well played @theo' })).body;
  expect(await heard).toMatchObject({ comment: { id: comment.id } });
  reader.disconnect();

  const other = TestClient.as(backend, seeded.users.ines);
  expect((await other.send(`DELETE ${base}/comments/${comment.id}`)).status).toBe(403);
  // This upvote and the reply below it are what the thread must show at the end, as karma 1 and
  // replyCount 1 on the parent.
  await other.send(`PUT ${base}/comments/${comment.id}/karma/${CommentKarmaTypes.Upvote}`);
  const reply = (await other.send(`POST ${base}`, { text: 'Thanks', parentCommentId: comment.id })).body
    .comment;
  const thread = (await client.send(`GET ${base}/replies/${reply.id}?limit=10`)).body;
  expect(thread).toMatchObject({
    comments: [{ id: reply.id }],
    parentComment: { id: comment.id, karma: 1, replyCount: 1 },
  });
});

/**
 * A zero-width space and a word joiner. String.trim removes neither, so a check for emptiness
 * after trimming would let this text through.
 */
const unseen = '\u200b\u2060';

// The paths are functions because the table is built before beforeAll has run, when game is still
// undefined.
test.each<[string, () => string, object]>([
  ['comment', () => `/comments/games/${game.id}/sports/${game.sport}`, { text: unseen }],
  ['message', () => `/messages/channels/${seeded.chats.group}/messages`, { text: unseen }],
  ['group', () => '/groups', { name: unseen }],
  ['username', () => '/user/changeusername', { userName: unseen }],
])('a %s needs something that can be seen', async (_, path, body) => {
  const answer = await client.send(`POST ${path()}`, body);
  // A refusal may come as status 400 or as an answer whose success is false, and either will do.
  expect(answer.status === 400 || answer.body.success === false).toBe(true);
});

test('a person has one reaction a play: a new one takes the place of the last', async () => {
  const { Fire, Skull } = AllEmojis;
  const feed = `GET /games/${game.id}/sport/${game.sport}/feed`;
  const { id } = (await client.send(feed)).body.plays.at(-1);
  // The requests go one after another, as the last must win. The repeated Fire must not add up,
  // and Skull must leave no Fire behind: both expected arrays have exactly one element, with a
  // count of 1.
  for (const emojiId of [Fire, Fire, Skull]) await client.send(`POST /plays/${id}/emojis/${emojiId}`);
  const { plays, emojiUsages } = (await client.send(feed)).body;
  expect(emojiUsages).toEqual([{ playId: id, emojiId: Skull }]);
  expect(plays.find((play: Play) => play.id === id).emojis).toMatchObject([{ emojiId: Skull, count: 1 }]);
});

test('a purchase that the store hands over twice is credited once', async () => {
  const balance = async () => (await client.send('GET /user')).body.user.virtualCurrencyBalance;
  const before = await balance();
  // Both rounds send the same transactionId. Each must be answered with success, yet the balance
  // may rise by 500 and not by 1000.
  const purchase = { receipt: 'r', productId: 'zib.500', transactionId: 't1' };
  for (let times = 0; times < 2; times++) {
    expect((await client.send('POST /appleinapppurchase', purchase)).body.success).toBe(true);
  }
  expect(await balance()).toBe(before + 500);
});

test.each([
  ['is no picture', 'text/plain', '--end--'],
  ['has no end', 'image/png', ''],
])('a form that %s is refused, and the next on its connection is not', async (_, type, end) => {
  // A single kept-alive socket lets the second upload follow the first on the same connection,
  // where unread bytes of the refused 3 MB form could be mistaken for the start of the next
  // request.
  const agent = new Agent({ keepAlive: true, maxSockets: 1 });
  const upload = (type: string, end: string) =>
    new Promise((resolve, reject) => {
      // With the boundary "end", a part opens with --end and the form closes with --end--. The row
      // that passes an empty end therefore finishes its request without closing the form.
      const headers = {
        [ServerHeaders.KivoAuthInfo]: client.auth,
        'content-type': 'multipart/form-data; boundary=end',
      };
      request(`${backend.mediaUrl}/user/avatar`, { method: 'POST', agent, headers }, (reply) => {
        // The reply has to be drained: unless it is read, its end event does not fire and the
        // socket does not go back to the agent.
        reply.resume().once('end', () => resolve(reply.statusCode));
      })
        .once('error', reject)
        .end(
          `--end\r\ncontent-disposition: form-data; name="avatar"; filename="a"\r\ncontent-type: ${type}\r\n\r\n${'x'.repeat(3e6)}\r\n${end}`,
        );
    });
  expect([await upload(type, end), await upload('image/png', '--end--')]).toEqual([400, 200]);
  agent.destroy();
});

test('a chosen picture is served under the path that clients form', async () => {
  const form = new FormData();
  form.append('avatar', new Blob(['picture'], { type: 'image/png' }), 'picture');
  const headers = { [ServerHeaders.KivoAuthInfo]: client.auth };
  const reply = await fetch(`${backend.mediaUrl}/user/avatar`, { method: 'POST', body: form, headers });
  const { avatarKey } = (await reply.json()) as { avatarKey: string };
  const picture = await fetch(`${backend.mediaUrl}/assets/user/default/small/1001_${avatarKey}.webp`);
  // The type and the bytes come back as they were uploaded, although the path ends in .webp.
  expect([picture.headers.get('content-type'), await picture.text()]).toEqual(['image/png', 'picture']);
});

test('a picture that a page has shown can be taken from the cache for a capture', async () => {
  // A plain image request and a cross-origin one can share a cached answer if it admits every
  // origin and does not vary. An answer made for one origin, or a Vary header, could make the
  // cached copy unusable for the capture.
  const { headers } = await fetch(`${backend.mediaUrl}/assets/fire/dark/orangefire.webp`);
  expect([headers.get('access-control-allow-origin'), headers.get('vary')]).toEqual(['*', null]);
});
