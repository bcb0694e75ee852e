/** @jest-environment node */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { World } from '../World';
import type { Account } from './Account';
import type { Accounts } from './Accounts';

const backend = testBackend();
let client: TestClient;

// A new client for each test, so the auth string that one test leaves behind does not reach the
// next.
beforeEach(() => {
  client = new TestClient(backend);
});

const mara = { login: 'mara@kivo.example', password: 'mara-plays' };

test('of unread activity a device is told for its own accounts only', async () => {
  // Two clients with one device uuid: mara and ines count as accounts of the same device, while
  // the admin signs in from a client that keeps its own.
  const second = new TestClient(backend);
  second.deviceUuid = client.deviceUuid;
  const stranger = new TestClient(backend);
  const userIds = [];
  for (const [login, each] of Object.entries({ mara: client, ines: second, admin: stranger })) {
    await each.signIn('POST /login', { login, password: `${login}-plays` });
    userIds.push((await each.send('GET /user')).body.user.id);
  }
  const { body } = await client.send('POST /useraccountsunread', { userIds });
  // `toMatchObject` compares the length of arrays too, so an entry for the third id would fail
  // here.
  expect(body.unreadInfo).toMatchObject([{ userId: userIds[0] }, { userId: userIds[1] }]);
});

test('only the token that a sign-in gave opens the account, until the person signs out', async () => {
  await client.signIn('POST /login', mara);
  const right = client.auth;
  expect((await client.send('GET /user')).body.user.userName).toBe('mara');

  const [userId, deviceId] = right.split('!');
  // Three ways to be wrong: the right ids with a guessed token, the right device and token under
  // another user id, and a text that lacks the parts altogether.
  for (const wrong of [
    `${userId}!${deviceId}!guess`,
    `1002!${right.split('!').slice(1).join('!')}`,
    'nonsense',
  ]) {
    client.auth = wrong;
    expect((await client.send('GET /user')).body).toMatchObject({ statusCode: 401 });
  }

  client.auth = right;
  // The client keeps its auth string after signing out, so the requests that follow still carry
  // the ended token.
  await client.send('PUT /logout');
  expect((await client.send('GET /user')).status).toBe(401);
  // A stale token must not keep anybody from signing in anew.
  expect((await client.send('POST /login', mara)).body.success).toBe(true);
});

test('signing up takes the code that was sent, once and in time, even if its answer is cut off', async () => {
  const { body } = await client.send('POST /signup/email', {
    email: 'new@kivo.example',
    userName: 'newcomer',
  });
  const userId = body.user.id;
  const complete = { userId, userName: 'newcomer', password: 'long enough' };
  // A wrong code is refused without closing the sign-up: the same `userId` is completed further
  // down.
  const wrong = await client.send('PUT /signup/complete', { ...complete, authCode: 'x' });
  expect(wrong.body).toEqual({ success: false });

  const expired = await client.code();
  await client.send('POST /_dev/codes/expire');
  expect((await client.send('POST /signup/verifyauthcode', { userId, authCode: expired })).body.success).toBe(
    false,
  );

  // The same address takes up the sign-up that is already under way, so the first `userId` goes
  // with the new code.
  await client.send('POST /signup/email', { email: 'new@kivo.example', userName: 'newcomer' });
  const authCode = await client.code();
  expect((await client.send('POST /signup/verifyauthcode', { userId, authCode })).body.success).toBe(true);
  // The reply of the first completion is dropped, so the client sees a failure. The same request
  // sent again has to succeed, and one more after that is refused.
  backend.switches.set({ on: 'PUT /signup/complete', drop: 'reply', times: 1 });
  await expect(client.send('PUT /signup/complete', { ...complete, authCode })).rejects.toThrow();
  expect((await client.signIn('PUT /signup/complete', { ...complete, authCode })).body.success).toBe(true);
  expect((await client.send('PUT /signup/complete', { ...complete, authCode })).body.success).toBe(false);
  expect((await client.send('GET /user')).body.user.userName).toBe('newcomer');
  // `Newcomer` and `newcomer` are one name. Its owner may keep it when changing names but not when
  // signing up for a second account, and without a session the flag excuses nobody.
  const isFree = async (isChangingUserName: boolean) =>
    (await client.send('POST /signup/verifyusername', { userName: 'Newcomer', isChangingUserName })).body
      .available;
  expect([await isFree(true), await isFree(false)]).toEqual([true, false]);
  client.auth = '';
  expect(await isFree(true)).toBe(false);
});

test.each([
  ['US', true],
  ['CA', true],
  ['GB', false],
])('a phone number is taken in the countries that share its prefix: %s', async (countryCode, exists) => {
  // The number is seeded for ines with prefix 1. US and CA both give the login +13125550142; GB
  // gives another, so there the same digits begin a new sign-up.
  const wish = { phoneNumber: '3125550142', countryCode, userName: 'namesake' };
  expect((await client.send('POST /signup/phone', wish)).body.exists).toBe(exists);
});

test('two-factor sign-in asks for a code and takes it once', async () => {
  const theo = { login: 'theo', password: 'theo-plays' };
  // This first call, without a code, is what sends the one that `client.code` reads next.
  expect((await client.send('POST /login', theo)).body).toMatchObject({ success: false, tfaRequired: true });
  const withCode = { ...theo, tfaAuthCode: await client.code() };
  expect((await client.send('POST /login', withCode)).body.success).toBe(true);
  expect((await client.send('POST /login', withCode)).body).toMatchObject({
    success: false,
    tfaRequired: true,
  });
});

test('wrong codes count for an hour, over all that are sent', async () => {
  const theo = { login: 'theo', password: 'theo-plays' };
  // Each call signs in without a code first, so that a new one is sent. An empty argument stands
  // for the right code.
  const signIn = async (tfaAuthCode: string) => {
    await client.send('POST /login', theo);
    return client.send('POST /login', { ...theo, tfaAuthCode: tfaAuthCode || (await client.code()) });
  };
  // Five wrong guesses, each after a newly sent code. The sixth try brings the right code and
  // still gets 429, because sending a new one does not reset the count.
  for (let tries = 0; tries < 5; tries += 1) expect((await signIn('guess')).body.tfaRequired).toBe(true);
  expect((await signIn('')).status).toBe(429);
  // One millisecond more than an hour, which is when the wrong guesses stop counting.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_001);
  expect((await signIn('')).body.success).toBe(true);
  now.mockRestore();
});

test('a right code makes up for the wrong ones before it', async () => {
  const theo = { login: 'theo', password: 'theo-plays' };
  // Six rounds with one slip each are more wrong codes than the five that block theo in the test
  // above, so this passes only if a right code clears the count.
  for (let signIns = 0; signIns < 6; signIns += 1) {
    await client.send('POST /login', theo);
    await client.send('POST /login', { ...theo, tfaAuthCode: 'slip' });
    const right = await client.send('POST /login', { ...theo, tfaAuthCode: await client.code() });
    expect(right.body.success).toBe(true);
  }
});

const signUp = async (userName: string) =>
  (await client.send('POST /signup/email', { email: `${userName}@kivo.example`, userName })).body.user.id;

test('a stranger who counts on from an id of their own keeps no newcomer out', async () => {
  // The id that a stranger would guess by adding one to their own. Five wrong codes are spent on
  // it, and the code of the real newcomer must still be taken.
  const next = String(Number(await signUp('stranger')) + 1);
  const userId = await signUp('next');
  for (let tries = 0; tries < 5; tries += 1)
    await client.send('POST /signup/verifyauthcode', { userId: next, authCode: 'guess' });
  const right = { userId, authCode: await client.code() };
  expect((await client.send('POST /signup/verifyauthcode', right)).body).toEqual({ success: true });
});

test('a sign-up is forgotten an hour after it was last taken up', async () => {
  const now = jest.spyOn(Date, 'now');
  // The spy calls through to the real clock until a value is set, so `start` is the true time.
  const start = Date.now();
  const ids: string[] = [];
  // The gaps are 50, 50 and 61 minutes. The first three sign-ups share an account, although 100
  // minutes lie between the first and the third, because each one renews the hour; the last gap is
  // too long.
  for (const minutes of [0, 50, 100, 161]) {
    now.mockReturnValue(start + minutes * 60_000);
    ids.push(await signUp('hesitant'));
  }
  now.mockRestore();
  // `indexOf` gives the first place of each id, so 0, 0, 0 means one id three times and 3 means a
  // new one.
  expect(ids.map((id) => ids.indexOf(id))).toEqual([0, 0, 0, 3]);
});

test.each(['Nguy\u1ec5n', '\u099c\u09df'])('%s is one name, however a keyboard writes it', async (name) => {
  // The partner has to be a different spelling. The first name is already composed, so NFD changes
  // it; the second holds a letter that Unicode leaves out of composition, so `normalize()` itself
  // changes it.
  const [userName, other] = [name, name === name.normalize() ? name.normalize('NFD') : name.normalize()];
  const userId = await signUp(userName);
  const complete = { userId, userName, password: `${userName}-plays`, authCode: await client.code() };
  expect((await client.signIn('PUT /signup/complete', complete)).body.success).toBe(true);
  expect((await client.send(`GET /user/${encodeURIComponent(other)}`)).body.user.id).toBe(userId);
  expect((await client.send(`GET /users/search?query=${encodeURIComponent(other)}`)).body.users).toHaveLength(
    1,
  );
  // The password comes in the other spelling as well, which works because it is normalized before
  // the key is derived.
  expect((await client.send('POST /login', { login: other, password: `${other}-plays` })).body.success).toBe(
    true,
  );
  expect(
    (await new TestClient(backend).send('POST /signup/verifyusername', { userName: other })).body,
  ).toEqual({
    available: false,
  });
});

test('emojis may stand in a user name, with the invisible signs inside them', async () => {
  await client.signIn('POST /login', mara);
  const { emojis } = (await client.send('GET /user/changeusernameinfo')).body.info;
  // The emojis on offer are tried behind a plain name. The literal after them holds joiners, a
  // variation selector and a skin tone, which are allowed only as parts of an emoji.
  for (const userName of [...emojis.map((emoji: string) => `mara${emoji}`), '👩‍👩‍👧❤️👍🏽', 'José', '小林']) {
    expect((await client.send('POST /signup/verifyusername', { userName })).body).toEqual({
      available: true,
    });
  }
});

test('a reset password ends every other session of the account', async () => {
  await client.signIn('POST /login', { login: 'ines', password: 'ines-plays' });
  const other = new TestClient(backend);
  const { authResetChip } = (await other.send('POST /forgotpassword/usernameemail', { login: 'ines' })).body;
  const reset = { authResetChip, authCode: await other.code(), password: 'new-password' };
  expect((await other.signIn('PUT /forgotpassword/complete', reset)).body.success).toBe(true);
  // The old session ends with the reset, while `other` got a new one in the answer that completed
  // it.
  expect((await client.send('GET /user')).status).toBe(401);
  expect((await other.send('GET /user')).status).toBe(200);
  expect((await client.send('POST /login', { login: 'ines', password: 'ines-plays' })).body.success).toBe(
    false,
  );
});

test('deleting an account is refused, with the reason, for a wrong password or code', async () => {
  await client.signIn('POST /login', { login: 'admin', password: 'admin-plays' });
  await client.send('POST /userdeletionauthcode');
  const right = { password: 'admin-plays', deletionAuthCode: await client.code() };
  // Puts one wrong field over a right request, so that each refusal has a single cause. Without an
  // argument the request is right.
  const ask = async (wrong = {}) =>
    (await client.send('PUT /userdeleteaccount', { ...right, ...wrong })).body;
  expect(await ask({ password: 'guess' })).toEqual({ statusCode: 400, message: 'That password is wrong.' });
  // Neither refusal may use up the code, since the last request needs it.
  expect(await ask({ deletionAuthCode: 'guess' })).toMatchObject({ statusCode: 400 });
  expect(await ask()).toEqual({ success: true });
  expect((await client.send('GET /user')).status).toBe(401);
});

test('a restart keeps the seeded people signed in, and nobody under the id of another', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kivo-'));
  // Only the outer folder exists at this point; `new` is missing when the first load runs.
  const sessionsFile = join(folder, 'new', 'sessions.json');
  // A new World that loads the same file plays the part of a restart.
  const start = async () => {
    const { accounts } = new World();
    await accounts.load(sessionsFile);
    return accounts;
  };
  const signIn = (accounts: Accounts, account: Account) => {
    const { user, deviceId, token } = accounts.signIn(account);
    return `${user.id}!${deviceId}!${token}`;
  };
  const first = await start();
  const seeded = signIn(first, first.find('mara') as Account);
  const newcomer = signIn(first, first.create({ userName: 'newcomer' }));

  const second = await start();
  // Created before the old tokens are tried: if this account were given the newcomer's former id,
  // the newcomer's token would be tested against it.
  second.create({ userName: 'next' });
  expect(second.verify(seeded).account.user.userName).toBe('mara');
  expect(() => second.verify(newcomer)).toThrow('Your session has ended');
  // The third part is the token, which must not stand in the file as it was handed out.
  expect(readFileSync(sessionsFile, 'utf8')).not.toContain(seeded.split('!')[2]);
  rmSync(folder, { recursive: true });
});
