/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import type { SeasonPollWins } from '../../src/api/records/achievements';
import { KarmaTypes } from '../../src/constants/SharedConstants';
import { Polls } from '../polls/Polls';
import { pollOf } from '../polls/pollRoutes';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { Karma } from './Karma';
import { categoriesOf, seasonPeriod } from './periods';
import { Records } from './Records';

/**
 * One backend serves the tests below, so what one of them books, watches or ends is still there
 * for the next. Hence the comparisons with figures taken beforehand, and the undoing of changes.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

const { mara: userId } = seeded.users;
const get = async (address: string) => (await mara.send(`GET ${address}`)).body;

type Row = Record<string, number>;

/** All pages of a list. */
async function all(address: string, field: string, cursorOf: (rows: Row[]) => string): Promise<Row[]> {
  const rows: Row[] = [];
  // Ends at the first empty page, so a cursor has to move past the rows gathered so far, or this
  // would not stop.
  for (let page = (await get(address))[field]; page.length > 0; ) {
    rows.push(...page);
    page = (await get(`${address}?${cursorOf(rows)}`))[field];
  }
  return rows;
}

/**
 * The last row's value is the cursor. It is encoded because a time such as addedAt contains
 * colons.
 */
const after = (field: string) => (rows: Row[]) =>
  `before=${encodeURIComponent(rows[rows.length - 1][field])}`;
const totalOf = (rows: Row[]) => sumBy(rows, ({ amount }) => amount);

test('the history adds up to the total, also with what was booked before anybody asked', async () => {
  const { world } = backend;
  const account = world.accounts.asked(userId);
  // Of the 1780 expected below, 500 are these and 1280 the rest. Seeding takes such bookings off a
  // person's total before it spreads what remains over past games; counted twice they would give
  // 2280.
  world.of(Karma).book({ account, amount: 500, type: KarmaTypes.Poll, gameId: seeded.liveGame.gameId });

  const events = await all(`/user/${userId}/karmafeed`, 'items', after('id'));
  expect(totalOf(events)).toBe(1780);
  // The booking is the latest event and so heads the list, with its game among the entities.
  expect(events[0]).toMatchObject({
    type: 'Poll',
    additionalInfo: { entities: expect.arrayContaining([expect.objectContaining(seeded.liveGame)]) },
  });

  const { stats } = await get(`/user/${userId}/karmafeed`);
  // The feed's stats and the boards are separate answers about the same entries, so rank and
  // amount have to agree.
  expect(await get('/userkarmaranks/overall')).toMatchObject({ userRank: stats.karmaRank, userAmount: 1780 });
  expect(await get('/userkarmaranks/week')).toMatchObject({
    userRank: stats.karmaWeekRank,
    userAmount: stats.karmaWeekDelta,
  });
});

test("every board of a sport has people, and a season's weeks and months each add up to it", async () => {
  const { categories } = await get('/leaderboard/NBA/categories');
  const sums: Row = {};
  for (const { season, type, typeValues } of categories) {
    for (const value of typeValues) {
      const board = await get(`/leaderboard/NBA/season/${season}/type/${type}/typevalue/${value}`);
      expect(board.users.length).toBeGreaterThan(0);
    }
  }
  const { world } = backend;
  // The first year is the running season. It has no Postseason category, so sums gets just the
  // three keys compared at the end.
  const [season] = world.schedule.archive.years;
  for (const { type, typeValues } of categoriesOf(world, seeded.sport).filter(
    (each) => each.season === season,
  )) {
    // An entry that falls into two weeks would be added twice, and one that falls into none would
    // be missed; either way the sum would part from the season's.
    const entries = typeValues.flatMap((value) =>
      world.of(Karma).entries.filter(seasonPeriod(world, seeded.sport, season, type, Number(value))),
    );
    sums[type] = sumBy(entries, ({ amount }) => amount);
  }
  expect(sums).toEqual({ Weekly: sums.Season, Monthly: sums.Season, Season: sums.Season });
});

test.each(['pollleaderboard', 'gameviewleaderboard', 'upvoteleaderboard', 'getuserrankeddaysleaderboard'])(
  'whose stats are private stands on /%s for nobody else',
  async (board) => {
    const { user } = backend.world.accounts.asked(userId);
    const { rank } = (await get(`/${board}`)).info;
    // The cursor is the last place already seen: for rank 4, before=3 makes the person in fourth
    // place the first row.
    const atHerPlace = async (client: TestClient) =>
      (await client.send(`GET /${board}?before=${rank - 1}`)).body.users[0]?.id;
    const guest = new TestClient(backend);
    expect(await atHerPlace(guest)).toBe(userId);
    user.privacySettings = { StatsVisibility: 'None' };
    // Places are numbered after hidden people are left out, so somebody else moves up to hers
    // instead of a gap appearing.
    expect(await atHerPlace(guest)).not.toBe(userId);
    expect(await atHerPlace(mara)).toBe(userId);
    // The next boards in this table use the same user and expect her to be visible at first.
    user.privacySettings = {};
  },
);

test("a profile's figures are those of the lists behind them, and a game is watched once", async () => {
  const before = (await get('/user/mara')).user.gameViews;
  const { gameId, sport } = seeded.games.NHL.live;
  // Opening the feed of a live game counts as watching it. The second request must add nothing, so
  // the difference below is 1, not 2.
  await get(`/games/${gameId}/sport/${sport}/feed`);
  await get(`/games/${gameId}/sport/${sport}/feed`);
  const { user } = await get('/user/mara');
  const { overallWins, allPollWinRecords } = await get(`/user/${userId}/pollrecords`);
  // Days are paged by how many were already fetched, because their order depends on the chosen
  // sort.
  const days = await all(`/rankeddays/${userId}`, 'days', ({ length }) => `start=${length}`);

  expect(user.gameViews - before).toBe(1);
  expect(user).toMatchObject({
    gameViews: (await get('/gameviewleaderboard')).info.karma,
    pollWins: overallWins,
    commentKarma: totalOf(await all(`/user/${userId}/commentkarmafeed`, 'items', after('id'))),
    gamesTopTen: (await all(`/rankedgames/${userId}`, 'games', after('addedAt'))).length,
    daysTopHundred: days.length,
  });
  // The display starts with the number, so parseInt reads 12 from '12 wins' and 1 from '1 win'.
  expect(
    sumBy(allPollWinRecords, ({ winsDisplay }: SeasonPollWins) => Number.parseInt(winsDisplay, 10)),
  ).toBe(overallWins);
  // The place kept in the list of days has to be the one that the board of that day shows.
  expect(await get(`/userkarmaranks/day?day=${days[0].day}`)).toMatchObject({
    userRank: days[0].rank,
    userAmount: days[0].amount,
  });
});

test('a lost pick without a wager counts against its team, and is in no history', async () => {
  const { world } = backend;
  const account = world.accounts.asked(seeded.users.ines);
  const match = world.schedule.asked(seeded.scheduledGame);
  const poll = pollOf(world, seeded.polls.winner);
  const figures = async () => ({
    losses: (await get(`/user/${account.user.id}/pollrecords`)).overallRecord.losses,
    items: (await get(`/user/${account.user.id}/karmafeed`)).items,
  });
  const before = await figures();

  // The game ends before the vote, so that it is known which team lost and the pick is sure to be
  // a wrong one.
  world.schedule.end(match);
  const loser = match.leader === match.home ? match.away : match.home;
  world.of(Polls).vote(poll, account, { pollOptionId: loser.team.id });
  world.of(Polls).settle();
  // The items are compared whole: the loss shows in the record alone, and no entry of amount 0
  // turns up in the history.
  expect(await figures()).toEqual({ ...before, losses: before.losses + 1 });
});

test('a place in a past game follows a late upvote, and the going of who was ahead', () => {
  const { world } = backend;
  const placings = () => world.of(Records).rankedGames(world.accounts.asked(seeded.users.admin));
  // The place must be 9 at best guess of the worst case, since the newcomer pushes it down by one
  // and only the top 10 are listed: 9 becomes 10 and stays, 10 would become 11 and vanish.
  const [{ rank, entries }] = placings().filter(({ rank }) => rank < 10);
  const { gameId } = entries[0];
  const rankNow = () => placings().find((each) => each.entries[0].gameId === gameId)?.rank;
  const account = world.accounts.create({ userName: 'latecomer' });

  // Far more than a seeded visit can bring, so the newcomer surely takes first place and moves the
  // others down by one.
  world.of(Karma).book({ account, amount: 5000, type: KarmaTypes.Comment, gameId });
  expect(rankNow()).toBe(rank + 1);
  // With the account gone its entries must stop counting, and the old place comes back without
  // anything being booked.
  world.accounts.remove(account.user.id);
  expect(rankNow()).toBe(rank);
});
