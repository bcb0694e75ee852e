/** @jest-environment node */
import { Balances } from '../currency/Balances';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Raffles } from './Raffles';

/**
 * Shared by all tests here, so entries, tags and an ended game stay for the tests that follow.
 */
const backend = testBackend();
const [mara, admin] = [seeded.users.mara, seeded.users.admin].map((id) => TestClient.as(backend, id));

const pageOf = async (client: TestClient, playId: number) => (await client.send(`GET /plays/${playId}`)).body;

test('a raffle charges for one entry within both caps, and is drawn when its time is up', async () => {
  const { world } = backend;
  const playId = seeded.rafflePlayId;
  const { endsAt } = (await pageOf(mara, playId)).cardRaffle;
  const { user } = world.accounts.asked(seeded.users.mara);
  // Read before the refused tries as well, so that the check of the balance also shows that they
  // cost nothing.
  const before = user.virtualCurrencyBalance;
  const enter = async (client: TestClient, numEntries: number) =>
    (await client.send(`POST /playraffle/${playId}`, { numEntries })).body.success;

  // One more than the ten that a person may have, then none, fewer than none, and a part of one.
  for (const count of [11, 0, -3, 1.5]) expect(await enter(mara, count)).toBe(false);
  // The first answer is cut off, and its repetition is told of the entry that was made.
  backend.switches.set({ on: `POST /playraffle/${playId}`, drop: 'reply', times: 1 });
  // The backend has taken the entry, but the client sees a failure, as when a connection breaks.
  await expect(enter(mara, 4)).rejects.toThrow();
  // The same number again is taken for the repetition and succeeds; another number is a second
  // entry and is refused.
  expect([await enter(mara, 4), await enter(mara, 1)]).toEqual([true, false]);
  // Four entries at 5 each, charged once.
  expect(world.accounts.asked(seeded.users.mara).user.virtualCurrencyBalance).toBe(before - 20);

  const others = world.accounts.all.filter(({ user }) => !['mara', 'admin'].includes(user.userName ?? ''));
  for (const account of others.slice(0, 5)) {
    // Ten entries cost 50, so the gift covers them whatever the person had.
    world.of(Balances).book(account, 50, 'Gift');
    world.of(Raffles).enter(account, world.schedule.askedPlay(playId), 10);
  }
  // Mara's 4 and the others' 50 make 54, and 7 more would make 61, over the cap for all.
  expect(await enter(admin, 7)).toBe(false);

  // Handing in the end as the present time draws the raffle without waiting for it.
  world.of(Raffles).advance(Date.parse(endsAt));
  expect(await enter(admin, 1)).toBe(false);
  const { cardRaffle } = await pageOf(mara, playId);
  expect(cardRaffle).toMatchObject({ userEntryCount: 4, totalEntryCount: 54 });
  expect(cardRaffle.winnersInfo.users).toHaveLength(3);
});

test('a tag from a user stays until somebody who may do so votes it down', async () => {
  const { playId, tagId } = seeded;
  const isTagged = async () => (await pageOf(mara, playId)).play.tags.includes(tagId);
  await mara.send(`PUT /plays/${playId}/crowdtags`, { tagIds: [tagId] });
  // Mara may not do this. Her request is refused, and the tag must still be there afterwards.
  await mara.send(`PUT /plays/${playId}/crowdtags/${tagId}/downvote`);
  expect(await isTagged()).toBe(true);
  await admin.send(`PUT /plays/${playId}/crowdtags/${tagId}/downvote`);
  expect(await isTagged()).toBe(false);
});

test('a person has one score for each fighter, which can be changed until the round ends', async () => {
  const playId = seeded.roundPlayId;
  const { play } = await pageOf(mara, playId);
  const vote = (score: number) =>
    mara.send(`PUT /plays/${playId}/ufcscore/vote`, { teamId: play.awayTeamId, score });
  await vote(10);
  // Replaces the 10. Mara scores only the away fighter, so that side has one vote more than the
  // other; a second vote that was added would make it two.
  await vote(8);
  const { externalInfo, userAwayTeamScore } = (await pageOf(mara, playId)).play.expandedInfo;
  expect(userAwayTeamScore).toBe(8);
  expect(externalInfo.awayRoundTotalVotesDisplay - externalInfo.homeRoundTotalVotesDisplay).toBe(1);

  // Ending the game closes its rounds too, after which a score is refused with 400.
  backend.world.schedule.end(backend.world.schedule.numbered(play.gameId));
  expect((await vote(9)).status).toBe(400);
});

// Takes a live game of each seeded sport, and the tournament.
test.each([...Object.values(seeded.games).map(({ live }) => live), seeded.tournament])(
  "in $sport a list's copy of a play takes nothing away from its page",
  async (game) => {
    const { schedule } = backend.world;
    for (const listed of schedule.shown(schedule.asked(game).plays.slice(-12))) {
      const { expandedInfo } = (await pageOf(mara, Number(listed.id))).play;
      // Lays the listed copy over the page's play, as a client that merges records would. The trip
      // through JSON drops undefined fields, but an expandedInfo that was null or shorter would
      // win here and fail the test.
      expect({ expandedInfo, ...JSON.parse(JSON.stringify(listed)) }.expandedInfo).toEqual(expandedInfo);
    }
  },
);
