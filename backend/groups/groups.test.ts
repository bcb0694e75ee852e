/** @jest-environment node */
import { isEqual, uniqWith } from 'es-toolkit';
import { io } from 'socket.io-client';
import type { GroupFeedEntityItem } from '../../src/api/records/groups';
import { GroupPermissions, SocketEvents, SocketTypes, SportTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { type Backend, startBackend } from '../startBackend';
import { TestClient } from '../testing';
import { membershipOf } from './rights';

const { groups, otherGroups, users, talk } = seeded;
const own = `/groups/${otherGroups.own}`;
type Name = keyof typeof users;

let backend: Backend;

beforeEach(async () => {
  // Each test gets its own backend, so bans, memberships and comments from one do not leak into
  // the next.
  backend = await startBackend({ playEveryMs: 0 });
});
afterEach(() => backend.close());

/**
 * Without a name the client is a guest who is not logged in.
 */
const as = (name?: Name) => (name ? TestClient.as(backend, users[name]) : new TestClient(backend));

const statusOf = async (name: Name | undefined, operation: string, body?: object) =>
  (await as(name).send(operation, body)).status;

/**
 * Reads the account inside the running backend, not an answer from the API; undefined means the
 * person is not a member.
 */
const membership = (name: Name) => membershipOf(backend.world.accounts.asked(users[name]), otherGroups.own);

test('whoever lacks the right, the code or the karma is refused', async () => {
  const owls = `/groups/${groups.moderated}`;
  // Each row holds who asks, what for, and the body if there is one; undefined stands for a guest.
  const refused: [Name | undefined, string, object?][] = [
    ['theo', `PUT ${own}`, { name: 'Mine' }],
    ['theo', `DELETE ${own}`],
    ['theo', `GET ${own}/bannedmembers`],
    ['theo', `PUT ${own}/admin/${users.theo}`],
    ['theo', `PUT ${own}/members/${users.theo}`, { permissions: 127 }],
    ['theo', `PUT /groups/${otherGroups.gated}/join`],
    ['theo', `PUT /exploregroups/${otherGroups.open}/hide`],
    ['ines', `PUT ${own}/join`, { code: 'guess' }],
    ['ines', `GET ${own}/feedadvanced`],
    [undefined, `GET ${own}/searchmembers`],
    ['mara', `DELETE ${own}/membership`],
    ['mara', `PUT ${owls}/members/${users.admin}/moderate`, { type: 'ban' }],
    ['mara', `PUT ${owls}/members/${users.theo}`, { permissions: GroupPermissions.Manage }],
    ['admin', `DELETE /groups/${groups.kivo}`],
    ['admin', `POST /comments/groups/${groups.viewOnly}`, { text: 'Hello' }],
  ];
  for (const [name, operation, body] of refused) {
    // A 404 does not pass, so a mistyped path or a missing group cannot look like a refusal. The
    // operation is part of the text to show which row failed.
    expect(`${operation}: ${await statusOf(name, operation, body)}`).toMatch(/: 40[03]$/);
  }
});

test('the code goes only to those who may invite', async () => {
  const codeFor = async (name?: Name) => (await as(name).send(`GET ${own}`)).body.group.code;
  expect(await Promise.all([codeFor('theo'), codeFor('ines'), codeFor()])).toEqual([
    'rowf',
    undefined,
    undefined,
  ]);
  expect((await as('ines').send('GET /groupsearch?query=section')).body.groups[0]).not.toHaveProperty('code');

  // Comment as the sole permission takes away the right to invite, and with it the code that Theo
  // could still read above.
  await as('mara').send(`PUT ${own}/members/${users.theo}`, { permissions: GroupPermissions.Comment });
  expect(await codeFor('theo')).toBeUndefined();
});

test('leaving ends no timeout, and a ban holds until it is lifted', async () => {
  const moderate = (type: string) => as('mara').send(`PUT ${own}/members/${users.theo}/moderate`, { type });
  const join = () => statusOf('theo', `PUT ${own}/join`, { code: 'rowf' });
  await moderate('ban');
  await as('theo').send(`DELETE ${own}/membership`);
  // A plain ban leaves the door open: he can join again, but the ban is still there and his
  // comment is refused.
  expect(await join()).toBe(200);
  expect(await statusOf('theo', `POST /comments${own}`, { text: 'Back' })).toBe(403);

  await moderate('kickandban');
  // A kick with a ban ends the membership itself, and even the right code no longer lets him in.
  expect([membership('theo'), await join()]).toEqual([undefined, 403]);
  await moderate('unban');
  // The array is worked out from left to right, so the membership is read after the join has
  // finished.
  expect([await join(), membership('theo')?.status]).toEqual([200, 'Active']);
});

test('the pages of a feed hold every row once, newest first', async () => {
  const rows: { id: string; feedItemType: string; bumpedAt?: string; createdAt: string }[] = [];
  // Takes the same time the feed sorts by: the bump for a subject, the creation for a comment.
  const times = () => rows.map(({ bumpedAt, createdAt }) => bumpedAt ?? createdAt);
  // Starting at -1 lets the first round run while there are no rows yet. It ends once a request
  // brings nothing new, and the check for unique ids below then shows that no page repeated a row.
  for (let count = -1; count < rows.length; ) {
    count = rows.length;
    const query = count ? `?before=${times().at(-1)}` : '';
    rows.push(
      ...(await as('mara').send(`GET /groups/${groups.moderated}/feedadvanced${query}`)).body.groupFeedItems,
    );
  }
  expect(rows.filter(({ feedItemType }) => feedItemType === 'comment')).toHaveLength(70);
  expect(rows).toContainEqual(expect.objectContaining({ entityId: talk.playId }));
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);
  // `times()` builds a new array on each call, so sorting the one does not touch the other.
  expect(times()).toEqual(times().sort().reverse());
});

test('a comment reaches who reads the feed, leaves a mark for who does not, and is kept from who was kicked', async () => {
  // Ines joins but opens no feed, so she is the one who should get a mark.
  await as('ines').send(`PUT ${own}/join`, { code: 'rowf' });
  const query = { socketType: SocketTypes.GroupFeed, groupId: otherGroups.own, auth: as('theo').auth };
  const socket = io(backend.apiUrl, {
    query,
    transports: ['websocket'],
    forceNew: true,
    reconnection: false,
  });
  // Waits until the server has answered the connection; a comment sent earlier could be missed.
  // The listener is added afterwards, so this first event is not among those heard.
  await new Promise((resolve) => socket.once(SocketEvents.InitialData, resolve));
  const heard: string[] = [];
  socket.onAny((event) => heard.push(event));

  const mara = as('mara');
  await mara.send(`POST /comments${own}`, { text: 'Hello' });
  // The same group, but under a play: this reaches the feed as an item and not as a plain comment.
  await mara.send(`POST /comments/plays/${talk.playId}`, { text: 'Look', groupId: otherGroups.own });
  const marksOf = async (name: Name) => (await as(name).send('GET /groupunseeninfo')).body.groupUnseenInfo;
  expect([await marksOf('theo'), await marksOf('ines')]).toEqual([{}, { [otherGroups.own]: true }]);

  await mara.send(`PUT ${own}/members/${users.theo}/moderate`, { type: 'kickandban' });
  // Sent while Theo's socket is still open, so it shows that the kick also cuts off the live feed.
  await mara.send(`POST /comments${own}`, { text: 'Now that he is gone' });
  // The answer to anything comes behind what was sent before.
  await socket.emitWithAck(SocketEvents.LeaveRoom, {});
  socket.disconnect();
  // Two events for the first two comments, in the order they were sent, and none for the third.
  expect(heard).toEqual(['CommentAdded', 'ItemAdded']);
});

test("under the day's fights a group's feed has no remark twice", async () => {
  await as('mara').send(`GET /home/${SportTypes.UFC}/next`);
  const { body } = await as('mara').send(`GET /groups/${groups.kivo}/feedadvanced`);
  const fights = body.groupFeedItems.filter((row: GroupFeedEntityItem) => row.sport === SportTypes.UFC);
  // Without enough rows the check below would hold for an empty list and prove nothing.
  expect(fights.length).toBeGreaterThan(3);
  const said = fights.flatMap(({ comments }: GroupFeedEntityItem) => comments.map((each) => each.content));
  // Compares the contents by value, as two equal objects would count as different in a Set.
  expect(uniqWith(said, isEqual)).toEqual(said);
});
