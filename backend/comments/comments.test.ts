/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import type { CommentRecord } from '../../src/api/records/comments';
import { SocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import { Activities } from '../activity/Activities';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Chatter } from './Chatter';
import type { Comment } from './Comments';

const { groups, talk, users } = seeded;
const play = `/comments/plays/${talk.playId}`;
const news = `/comments/news/${seeded.news.general}`;
type Name = keyof typeof users;

const backend = testBackend();
const sockets: Socket[] = [];

afterEach(() => {
  // splice(0) empties the list while it hands out the sockets, so the next test starts without
  // them.
  for (const socket of sockets.splice(0)) socket.disconnect();
});

/**
 * Without a name, the client is a guest.
 */
const as = (name?: Name) => (name ? TestClient.as(backend, users[name]) : new TestClient(backend));

async function page(name?: Name, query = ''): Promise<Comment[]> {
  return (await as(name).send(`GET /comments/type/Play/entity/${talk.playId}?${query}`)).body.comments;
}

/** Gives a way to ask for all that was pushed so far. */
async function listen(name: Name | undefined, more: object = {}) {
  const query = {
    socketType: SocketTypes.Comments,
    entityType: 'Play',
    entityId: talk.playId,
    auth: as(name).auth,
  };
  // What a test passes as more is spread last, so it can replace the socket type or the subject as
  // well as add filters.
  const socket = io(backend.apiUrl, {
    query: { ...query, ...more },
    transports: ['websocket'],
    forceNew: true,
  });
  sockets.push(socket);
  // Collecting starts after the first data has arrived, so that this event is not among those
  // heard and the connection stands before the test writes anything.
  await new Promise((resolve) => socket.once(SocketEvents.InitialData, resolve));
  const heard: { event: string; comment?: Comment }[] = [];
  socket.onAny((event, data) => heard.push({ event, ...data }));
  // The answer to anything comes behind what was sent before.
  return () => socket.emitWithAck(SocketEvents.LeaveRoom, {}).then(() => heard);
}

test.each(['Recent', 'Top'])(
  'the pages of %s hold every comment once, the pinned one first',
  async (view) => {
    const all = await page('mara', `view=${view}`);
    // more starts as the same array as all, so the last comment of the first page is the first
    // cursor. The loop ends when a page comes back empty, which adds nothing.
    for (let more = all; more.length > 0; all.push(...more)) {
      const { createdAt, karma } = all[all.length - 1];
      more = await page('mara', `view=${view}&before=${createdAt}&beforeValue=${karma}`);
    }
    // The 70 are 64 seeded remarks and six special comments; the 25 replies belong to a thread and
    // stay out. A comment given twice would make the set smaller than the list.
    expect([all.length, new Set(all.map(({ id }) => id)).size, all[0].id]).toEqual([70, 70, talk.pinned]);
    expect(all.filter(({ canEdit }) => canEdit).map(({ id }) => id)).toEqual([talk.edited]);
  },
);

test('a push reaches only those whose groups, section, period and thread it is in', async () => {
  // All five are connected before the first comment is written, so each could hear all three.
  const readers = await Promise.all([
    listen('ines'),
    listen(undefined),
    listen('ines', { sectionGroupId: groups.moderated }),
    listen('ines', { period: 2 }),
    listen('ines', { commentId: talk.thread }),
  ]);
  const ids = [];
  // Written one after another, so that the order of the ids is also the order of the pushes.
  for (const wish of [{ groupId: groups.moderated }, { period: 2 }, { parentCommentId: talk.thread }]) {
    ids.push((await as('mara').send(`POST ${play}`, { text: 'Hello', ...wish })).body.comment.id);
  }
  const [inGroup, inPeriod, reply] = ids;
  const heard = await Promise.all(
    readers.map(async (ask) => (await ask()).map(({ comment }) => comment?.id)),
  );
  // Ines may read the group and hears all three, the guest misses the one in the group, and the
  // last three hear just what fits their section, period or thread.
  expect(heard).toEqual([ids, [inPeriod, reply], [inGroup], [inPeriod], [reply]]);
});

test.each<[string, Name, object, number[]]>([
  ['slow mode', 'mara', { groupId: groups.slow }, [200, 429]],
  ['enough karma', 'mara', { groupId: groups.byKarma }, [200, 200]],
  ['too little karma', 'theo', { groupId: groups.byKarma }, [403, 403]],
  ['no right to write', 'mara', { groupId: groups.viewOnly }, [403, 403]],
  ['closed replies', 'mara', { parentCommentId: talk.closed }, [400, 400]],
])('two comments in a row, with %s', async (_case, name, wish, statuses) => {
  const write = async () => (await as(name).send(`POST ${play}`, { text: 'Hello', ...wish })).status;
  // The second comment is sent once the first is answered, which lets slow mode show as 200 and
  // then 429.
  expect([await write(), await write()]).toEqual(statuses);
});

test("a moderator's rights end at the edge of her group, and who is kicked reads it no more", async () => {
  const mara = as('mara');
  // The order matters: the comment must still be there to be pinned, so it is deleted afterwards.
  // The pin request also claims the moderated group, which gains nothing for a comment of another
  // group.
  const moderate = async (commentId: number, groupId: number) => [
    (await mara.send('PUT /commentpins', { commentId, groupId: groups.moderated })).status,
    (await mara.send(`DELETE ${play}/comments/${commentId}`)).status,
    (await mara.send(`PUT /groups/${groupId}/members/${users.theo}/moderate`, { type: 'kickandban' })).status,
  ];
  expect(await moderate(talk.thread, groups.kivo)).toEqual([403, 403, 403]);
  expect(await moderate(talk.moderated, groups.moderated)).toEqual([200, 200, 200]);
  // 16 of the 64 seeded remarks stand in this group, so an empty page means that theo can no
  // longer read them, not that there are none.
  expect(await page('theo', `sectionGroupId=${groups.moderated}`)).toEqual([]);
});

test("who reads along sees an author's passes at once, as who comes later", async () => {
  const ask = await listen('ines');
  const { id } = (await as('mara').send(`POST ${play}`, { text: 'Hello' })).body.comment;
  const { attributionInfo } = (await page('ines')).find((each) => each.id === id) as CommentRecord;
  // Without this, a push and a page that both lack the passes would match and prove nothing.
  expect(attributionInfo?.count).toBeGreaterThan(0);
  expect(await ask()).toContainEqual(
    expect.objectContaining({ comment: expect.objectContaining({ id, attributionInfo }) }),
  );
});

test('a withdrawn super upvote takes back all that it gave', async () => {
  const vote = async (type: string) => {
    await as('mara').send(`PUT ${play}/comments/${talk.closed}/karma/${type}`, {
      isSuper: type === 'Upvote',
    });
    return (await page()).find(({ id }) => id === talk.closed)?.karma;
  };
  // The seeded karma is 3. A super upvote makes it 3 + 5 = 8, the same vote again changes nothing,
  // and the withdrawal takes off the whole 5, not 1.
  expect([await vote('Upvote'), await vote('Upvote'), await vote('Downvote')]).toEqual([8, 8, 3]);
});

test("a post counts its comments, and tells its game's feed, but not the author's, who counts herself", async () => {
  const { postId, liveGame } = seeded;
  // Spread over the query in listen, this replaces the socket type, so both sockets follow the
  // game's feed and not the comments of the play.
  const feed = { socketType: SocketTypes.Game, ...liveGame };
  const [ask, askAuthor] = await Promise.all([listen('ines', feed), listen('mara', feed)]);
  await as('mara').send(`POST /comments/posts/${postId}`, { text: 'Hello' });
  expect((await as().send(`GET /posts/${postId}`)).body.post.commentCount).toBe(1);
  // toMatchObject compares the length of arrays too, so a second push would fail here.
  expect(await ask()).toMatchObject([
    { entities: [{ entityType: 'Post', entityId: postId, commentCount: 1 }] },
  ]);
  expect(await askAuthor()).toEqual([]);
});

test('the page of a play hears when another comment becomes its best, and only then', async () => {
  const { playId } = talk;
  const ask = await listen('ines', { socketType: SocketTypes.Play, playId });
  // This lifts the pinned comment from 31 to 32, far below the thread's 214, so nothing may be
  // heard. Once the thread is deleted, the comment with 96 leads, as the random remarks end at 89.
  await as('ines').send(`PUT ${play}/comments/${talk.pinned}/karma/Upvote`, {});
  await as('admin').send(`DELETE ${play}/comments/${talk.thread}`);
  expect(await ask()).toMatchObject([{ play: { id: playId, topComment: { id: talk.withAttributions } } }]);
});

test('an edit keeps the earlier texts, newest first, and cannot be empty', async () => {
  const edit = async (text: string) =>
    (await as('mara').send('PUT /comments/edit', { commentId: talk.edited, text })).status;
  // The refused blank text must leave no version behind: two seeded edits and this one make three
  // earlier texts.
  expect([await edit(' '), await edit('Fifth')]).toEqual([400, 200]);
  const { body } = await as().send(`GET /comments/Play/comments/${talk.edited}/previousversions`);
  expect(body.versions).toMatchObject([{ version: 3 }, { version: 2 }, { version: 1 }]);
});

test('who is blocked is not seen and cannot reply; who has a strike cannot write', async () => {
  const write = async (name: Name, wish = {}) =>
    (await as(name).send(`POST ${play}`, { text: 'Hi', ...wish })).status;
  await as('mara').send(`PUT /user/${users.theo}/block`);
  expect((await page('mara')).map(({ userId }) => userId)).not.toContain(users.theo);
  // talk.edited is mara's comment, so theo replies to somebody who has blocked him.
  expect(await write('theo', { parentCommentId: talk.edited })).toBe(403);

  const strike = (name: Name) => as(name).send(`PUT /user/${users.ines}/banstrike`, { strikeType: 'spam' });
  // A refused strike must have no effect, so ines is asked to write after each of the two
  // attempts.
  expect([(await strike('mara')).status, await write('ines')]).toEqual([403, 200]);
  expect([(await strike('admin')).status, await write('ines')]).toEqual([200, 403]);
});

test('a mention tells whom it names, and "@all" whoever has replied, if they let the author', async () => {
  const { accounts } = backend.world;
  // Counts just the mentions that admin made, read straight from the world. The checks compare
  // with the count taken at the start, whatever was seeded.
  const mentionsOf = (name: Name) =>
    backend.world
      .of(Activities)
      .page(accounts.asked(users[name]))
      .filter(({ type, createdBy }) => type === 'Mention' && createdBy?.id === users.admin).length;
  const write = async (name: Name, text: string, parentCommentId?: number) =>
    (await as(name).send(`POST ${news}`, { text, parentCommentId })).body.comment.id;
  const before = mentionsOf('mara');
  // No account has the ball in its name yet, so the name ends before the emoji and mara is meant.
  const thread = await write('admin', 'Well seen @mara🏀👏');
  expect(mentionsOf('mara')).toBe(before + 1);
  accounts.create({ userName: 'mara🏀' });
  for (const text of ['Not for her: @mara🏀', '@maraé', '@all']) await write('admin', text);
  expect(mentionsOf('mara')).toBe(before + 1);

  await write('mara', 'Here', thread);
  await write('admin', 'Thanks @all', thread);
  expect(mentionsOf('mara')).toBe(before + 2);
  await as('mara').send('PUT /userprivacysettings', { MentionVisibility: 'None' });
  await write('admin', 'Thanks @mara.', thread);
  expect(mentionsOf('mara')).toBe(before + 2);
});

test('fans type, comment and vote where somebody reads along', async () => {
  const ask = await listen('mara');
  // A single tick need not bring every kind of event, so 40 are run and only the set of kinds is
  // compared.
  for (let ticks = 0; ticks < 40; ticks++) backend.world.of(Chatter).tick();
  const events = new Set((await ask()).map(({ event }) => event));
  expect(events).toEqual(new Set(['TypingInfo', 'CommentAdded', 'CommentKarmaUpdated']));
});
