/** @jest-environment node */
import { GameStatuses } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { startBackend } from '../startBackend';
import { testBackend } from '../testBackend';
import { TestClient, until } from '../testing';

/**
 * Shared by the tests below, except where one needs other settings: those start a backend of their
 * own and must close it.
 */
const backend = testBackend();
const client = new TestClient(backend);

// Needed because a switch without times or forMs stays until it is reset.
afterEach(() => client.send('POST /_dev/reset'));

const home = 'GET /home/NBA/next';

test('an unknown operation is named in the answer and listed, unlike a known one that finds nothing', async () => {
  expect(await client.send('PUT /no/such?thing=1')).toEqual({
    status: 404,
    body: { statusCode: 404, message: 'The backend does not know PUT /no/such' },
  });
  // The route exists and only the play does not, so this must not be added to the list checked
  // next.
  await client.send('GET /plays/1');
  expect((await client.send('GET /_dev/unknown')).body.operations).toEqual(['PUT /no/such']);
});

test('a switch works where it is set, as often as it is told, and for nobody else', async () => {
  await client.send('POST /_dev/switches', {
    on: 'GET /home/*',
    refuse: { statusCode: 429, message: 'Slow down' },
    times: 1,
  });
  // Does not fit the switch, so it does not use up its single time either.
  expect((await client.send('GET /datadetail/NBA')).status).toBe(200);
  expect(await client.send(home)).toEqual({ status: 429, body: { statusCode: 429, message: 'Slow down' } });
  // The refusal before brought times down to 0, which removes the switch.
  expect((await client.send(home)).status).toBe(200);
});

test('a switch for one device or one page leaves the others alone', async () => {
  const refuse = { statusCode: 500, message: 'Down' };
  const other = new TestClient(backend);
  await other.signIn('POST /login', { login: 'mara', password: 'mara-plays' });
  // Set only after the sign-in, as that is what the device id stands for. Both switches are for
  // any operation, so only the asker decides who is refused.
  backend.switches.set({ on: '*', refuse, deviceId: other.deviceId });
  // The pattern must fit the whole user agent: "Test page 7" does, but "Test page 71" would not.
  backend.switches.set({ on: '*', refuse, userAgent: '*page 7' });
  const page = await fetch(`${backend.apiUrl}/datadetail/NBA`, { headers: { 'user-agent': 'Test page 7' } });
  const replies = [page, await other.send(home), await client.send(home)];
  expect(replies.map(({ status }) => status)).toEqual([500, 500, 200]);
});

test('the seeded ids name what they say, whatever was asked for before', async () => {
  // These two requests come first on purpose: ids given out in the order of asking would shift,
  // and the checks below would then find something else.
  await client.send('GET /games/NBA/day/2025-01-01');
  await client.send(`GET /comments/type/Play/entity/${seeded.playId}`);
  const { accounts, directory, schedule } = backend.world;
  const { liveGame, finalGame, scheduledGame, sport } = seeded;
  expect([liveGame, finalGame, scheduledGame].map((key) => schedule.asked(key).game.status)).toEqual([
    GameStatuses.InProgress,
    GameStatuses.Final,
    GameStatuses.Scheduled,
  ]);
  // The play must belong to the seeded live game itself, not just to any game.
  expect(schedule.play(seeded.playId)).toMatchObject(liveGame);
  expect(directory.players.get(seeded.playerId)).toMatchObject({ sport, teamId: seeded.teamId });
  for (const [name, id] of Object.entries(seeded.users)) expect(accounts.get(id)?.user.userName).toBe(name);
  const thread = `GET /comments/games/${liveGame.gameId}/sports/${sport}/replies/${seeded.commentId}`;
  expect((await client.send(thread)).status).toBe(200);
});

test('a lost reply differs from a lost request: the change was made', async () => {
  await client.signIn('POST /login', { login: 'mara', password: 'mara-plays' });
  const follow = 'PUT /teams/303/sport/NBA/follow';
  // Asks the backend afresh each time. GET /user does not fit the switches below, so it neither
  // fails nor uses them up.
  const isFollowed = async () =>
    (await client.send('GET /user')).body.user.following.some(
      (each: { entityId: number }) => each.entityId === 303,
    );

  backend.switches.set({ on: follow, drop: 'request', times: 1 });
  await expect(client.send(follow)).rejects.toThrow();
  expect(await isFollowed()).toBe(false);
  // The client sees the same failure as before, but this time the team is followed, since the
  // reply is dropped after the work is done.
  backend.switches.set({ on: follow, drop: 'reply', times: 1 });
  await expect(client.send(follow)).rejects.toThrow();
  expect(await isFollowed()).toBe(true);
  // The answer arrives without text, so it is reading it as JSON that fails.
  backend.switches.set({ on: follow, empty: true, times: 1 });
  await expect(client.send(follow)).rejects.toThrow('end of JSON');
});

test('a backend that is not for development has none of this', async () => {
  const other = await startBackend({ playEveryMs: 0 });
  // The list of operations comes from the shared backend, which has them; each is then tried on
  // the other one.
  const { operations } = (await client.send('GET /_dev')).body;
  for (const operation of Object.keys(operations))
    expect(await new TestClient(other).send(operation)).toMatchObject({ status: 404 });
  // Even the unknown operations just sent have left no trace, as a log that nobody can read keeps
  // nothing.
  expect([other.requests.all, other.requests.unknown]).toEqual([[], []]);
  await other.close();
});

test('what fails by itself is printed, and the rest goes on', async () => {
  // Keeps the expected errors out of the test output and records them for the check below.
  const print = jest.spyOn(console, 'error').mockImplementation();
  const ticked = jest.fn();
  const fail = () => {
    throw new Error('Out of order');
  };
  // The failing domain stands first, and the second must tick more than once: so a failure stops
  // neither the rest of its tick nor the ticks after it.
  const other = await startBackend({ playEveryMs: 2, domains: [{ tick: fail }, { tick: ticked }] });
  await until(() => ticked.mock.calls.length > 1);
  await other.close();
  expect(print).toHaveBeenCalledWith('A tick failed:', new Error('Out of order'));
  print.mockRestore();
});

test('a stopping backend does not wait for what it delays', async () => {
  const other = await startBackend({ playEveryMs: 0, hasDevRoutes: true });
  other.switches.set({ on: home, delayMs: 60_000 });
  // Not awaited yet, as the answer is a minute away. The expectation is attached now, so that the
  // rejection is already handled when closing causes it.
  const unanswered = expect(new TestClient(other).send(home)).rejects.toThrow();
  // Without this the backend might close before the request arrives, and no delay would be under
  // way.
  await until(() => other.requests.all.length > 0);
  await other.close();
  await unanswered;
});

test('the request list tells whose call it was, in short, and keeps no secrets', async () => {
  await client.signIn('POST /login', { login: 'mara', password: 'mara-plays' });
  // The key purchaseToken contains "token", whatever the case, so its value is hidden although it
  // lies three levels deep.
  await client.send('POST /logpurchasedata', { data: { purchase: { purchaseToken: 'signed' } } });
  // 400,000 characters, of which the log keeps the first 2000 of the body's text.
  await client.send('POST /logpurchasedata', { data: 'long'.repeat(100_000) });
  await client.send(`${home}?cohort=null&_=7`);
  const { requests } = (await client.send('GET /_dev/requests')).body;
  const token = client.auth.split('!')[2] as string;
  expect(requests.at(-1)).toMatchObject({ method: 'GET', path: '/home/NBA/next', query: {}, userId: '1001' });
  expect(requests.at(-2).body).toMatch(/^{"data":"(long)+/);
  // The long body alone would exceed this if it were kept whole.
  expect(JSON.stringify(requests).length).toBeLessThan(100_000);
  // Looks for the password, the session's token and the purchase token anywhere in the list,
  // headers included.
  expect(JSON.stringify(requests)).not.toMatch(new RegExp(`mara-plays|${token}|signed`));
});
