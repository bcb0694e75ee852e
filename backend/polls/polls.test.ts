/** @jest-environment node */
import type { PassEarning, SportEarnings } from '../../src/api/records/cards';
import type { PollRecord, PollResultRecord } from '../../src/api/records/polls';
import type { UserRecord } from '../../src/api/records/users';
import { Karma } from '../karma/Karma';
import { titleIdOffset } from '../markets/Futures';
import { Markets } from '../markets/Markets';
import { Passes } from '../passes/Passes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import type { Poll } from './Poll';
import { Polls } from './Polls';

/**
 * All tests share this backend. Votes, cards and karma carry over from one test to the next, so
 * their order matters and amounts are compared with a value noted earlier in the same test.
 */
const backend = testBackend();
const [mara, ines] = [seeded.users.mara, seeded.users.ines].map((id) => TestClient.as(backend, id));

const { polls } = seeded;
const pollOf = async (id: number): Promise<PollRecord> => (await mara.send(`GET /polls/${id}`)).body.poll;
/**
 * Votes as mara unless another client is given.
 */
const put = async (id: number, body: object, client = mara) =>
  (await client.send(`PUT /polls/${id}`, body)).body;

// Each row spoils one thing in a vote that otherwise takes the first option. The wagers of 40 and
// 260 lie just outside the 50 to 250 that a spread poll takes.
test.each([
  ['a closed poll', polls.won, {}],
  ['an unknown option', polls.spread, { pollOptionId: 99 }],
  ['too small a wager', polls.spread, { wager: 40 }],
  ['too large a wager', polls.spread, { wager: 260 }],
  ["another person's card", polls.list, { userPassIds: [13] }],
])('%s is refused, and nothing is counted', async (_, id, body) => {
  const before = await pollOf(id);
  // The row's body is spread last, so that its unknown option replaces the first one.
  expect(await put(id, { pollOptionId: before.options[0].id, ...body })).toMatchObject({ success: false });
  // Comparing the whole record also catches a count that moved although the answer was a refusal.
  expect(await pollOf(id)).toEqual(before);
});

test('nobody bets more karma than they have', async () => {
  const { options } = await pollOf(polls.winner);
  // A wager of 60 is more than ines has, while the 40 she puts on the same poll in a later test is
  // accepted.
  expect(await put(polls.winner, { pollOptionId: options[0].id, wager: 60 }, ines)).toMatchObject({
    success: false,
  });
});

test('a poll has the shares of the market on the same question', async () => {
  const markets = backend.world.of(Markets);
  const game = markets.asked(seeded.scheduledGame.gameId);
  const [title] = markets.askedFutures(seeded.futuresId).markets;
  // Reads the share as the text that the results show, such as 45%, and so covers the rounding
  // too.
  const shareOf = async (pollId: number, teamId: number) => {
    const { results } = (await mara.send(`GET /polls/${pollId}/results`)).body;
    return results.find(({ id }: PollResultRecord) => id === teamId).subLabel;
  };
  // The daily poll shows no odds but keeps its weights, so it has to agree with the market just as
  // the wager poll does.
  expect(await shareOf(polls.winner, game.outcomes[0].id)).toBe(`${game.price}%`);
  expect(await shareOf(polls.daily, game.outcomes[0].id)).toBe(`${game.price}%`);
  // Ids on the title market are team ids moved up by an offset, which is taken off to find the
  // option.
  expect(await shareOf(polls.team, title.id - titleIdOffset)).toBe(`${title.price}%`);
});

test('a card that is put on a second poll leaves the first', async () => {
  const { id: userPassId } = (await mara.send('GET /cardhistoricalearnings')).body.sportEarnings[0]
    .passEarnings[0];
  // The votes are sent one after the other. The second has to meet a card that already lies on the
  // first poll.
  for (const id of [polls.winner, polls.list])
    await put(id, { pollOptionId: (await pollOf(id)).options[0].id, userPassIds: [userPassId] });
  expect((await pollOf(polls.winner)).appliedPassInfos).toEqual([]);
  expect((await pollOf(polls.list)).appliedPassInfos).toEqual([{ pollId: polls.list, userPassId }]);
});

test("a day's earnings ride on one poll, also once that has closed or the card is somebody else's", async () => {
  const { world } = backend;
  const cardsOf = async (client: TestClient): Promise<PassEarning[]> =>
    (await client.send(`GET /cardhistoricalearnings?pollId=${polls.list}`)).body.sportEarnings.flatMap(
      ({ passEarnings }: SportEarnings) => passEarnings,
    );
  const [{ id }] = await cardsOf(mara);
  // The same card is played every time; only the poll and the person change.
  const play = async (pollId: number, client: TestClient) =>
    put(pollId, { pollOptionId: (await pollOf(pollId)).options[0].id, userPassIds: [id] }, client);
  expect((await play(polls.winner, mara)).success).toBe(true);

  const refusal = { success: false, message: 'That card has been played already.' };
  // Only the getter of this one poll is faked, so the poll counts as closed without moving the
  // clock for everything else.
  const isLocked = jest.spyOn(world.of(Polls).find(polls.winner) as Poll, 'isLocked', 'get');
  isLocked.mockReturnValue(true);
  expect(await play(polls.list, mara)).toMatchObject(refusal);
  // The lock is lifted before the card changes hands, so the next refusal is about the new owner
  // and not about a closed poll.
  isLocked.mockRestore();

  const passes = world.of(Passes);
  passes.transfer(passes.asked(id), world.accounts.asked(seeded.users.ines));
  expect(await play(polls.list, ines)).toMatchObject(refusal);
  // The list of cards has to say the same as the refusal, or ines would be offered a card that she
  // cannot play.
  expect((await cardsOf(ines)).find((card) => card.id === id)?.disabledMessage).toBe('Played already');
});

test('the pages of voters add up to the count in the results', async () => {
  const [first] = (await mara.send(`GET /polls/${polls.team}/results`)).body.results;
  const voters: UserRecord[] = [];
  // The page is undefined at first, which lets the loop begin. It ends with the first empty page,
  // after the voters of each page have been added.
  for (let page: UserRecord[] | undefined; page?.length !== 0; voters.push(...(page ?? []))) {
    // The vote time of the last voter so far marks where the next page begins.
    const before = voters.at(-1)?.createdAt ?? '';
    page = (await mara.send(`GET /polls/${polls.team}/option/${first.id}/uservotes?before=${before}`)).body
      .users;
  }
  expect(voters.length).toBeGreaterThan(20);
  // Distinct ids are counted, so a voter who turns up on two pages cannot make up for one who was
  // skipped.
  expect(first.tertiaryLabel).toBe(`${new Set(voters.map(({ id }) => id)).size} picks`);
});

test('a general poll is decided and paid once it has locked', async () => {
  const { world } = backend;
  const { user } = world.accounts.asked(seeded.users.mara);
  const { options, locksAt, winningPollOptionIds } = await pollOf(polls.list);
  await put(polls.list, { pollOptionId: options[1].id, wager: 30 });
  // Noted after the vote, so the 30 that are missing later were taken at the settling and not when
  // the wager was placed.
  const before = user.karma;

  // One millisecond past the lock, since the outcome is known only when the time is later than the
  // lock, not equal to it.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(locksAt as string) + 1);
  world.of(Polls).settle();
  clock.mockRestore();
  // The winners were read before the lock and had to be absent. The second option loses, because a
  // general poll without named winners goes to its first choice.
  expect([winningPollOptionIds, user.karma - before]).toEqual([undefined, -30]);
});

test('the end of the game pays the winner by the odds and takes the wager of the loser', async () => {
  const { world } = backend;
  const match = world.schedule.asked(seeded.scheduledGame);
  const users = [seeded.users.mara, seeded.users.ines].map((id) => world.accounts.asked(id).user);
  const before = users.map(({ karma }) => karma);
  const { options } = await pollOf(polls.winner);
  // Mara's second vote replaces this one, so her 90 must leave no trace in the amounts below.
  await put(polls.winner, { pollOptionId: options[1].id, wager: 90 });
  await put(polls.winner, { pollOptionId: options[0].id, wager: 40 });
  await put(polls.winner, { pollOptionId: options[1].id, wager: 40 }, ines);

  // Nothing is settled by hand here: the end of the game has to bring it about.
  world.schedule.end(match);
  // The gains follow the options, and so the users: mara took the first, ines the second. A win is
  // rounded up, so 40 at 0.67 pays 27 for 26.8. The tiny deduction keeps a floating point
  // remainder from lifting a whole amount by one.
  const gains = options.map(({ id, multiplier = 1 }) =>
    id === match.leader?.team.id ? Math.ceil(40 * multiplier - 1e-6) : -40,
  );
  expect(users.map(({ karma }, index) => karma - before[index])).toEqual(gains);
  // One line only: the loser does not appear on the board.
  expect(world.of(Karma).board(({ pollId }) => pollId === polls.winner)).toMatchObject([
    { amount: Math.max(...gains) },
  ]);
  expect((await pollOf(polls.winner)).winningPollOptionIds).toEqual([match.leader?.team.id]);
});
