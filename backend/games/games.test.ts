/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';
import type { GameFeed, GameKey } from '../../src/api/records/games';
import type { PositionNode } from '../../src/api/records/golf';
import { GameFeedViews, GameStatuses, SocketTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';
import { daysAhead } from './Schedule';
import { addDays, sportsDayOf } from './sportsDay';

const backend = testBackend();
const client = TestClient.as(backend, seeded.users.mara);
const sockets: Socket[] = [];

// Splicing empties the list while handing out its sockets, so none is disconnected again after the
// next test.
afterEach(() => {
  for (const socket of sockets.splice(0)) socket.disconnect();
});

const get = async ({ gameId, sport }: GameKey, what: string) =>
  (await client.send(`GET /games/${gameId}/sport/${sport}/${what}`)).body;

// biome-ignore lint/suspicious/noExplicitAny: a test names the fields that it looks at
const heard = (socket: Socket, event: string) => new Promise<any>((resolve) => socket.once(event, resolve));

/**
 * Each call opens a connection of its own. Without forceNew the client could reuse the connection
 * to the same address, with the query of an earlier call.
 */
async function connect(socketType: SocketTypes, query: object) {
  const socket = io(backend.apiUrl, {
    query: { socketType, ...query },
    transports: ['websocket'],
    forceNew: true,
  });
  sockets.push(socket);
  // The listener is set before control returns to the event loop, so the first message cannot slip
  // past it.
  return { socket, first: await heard(socket, 'InitialData') };
}

test('the views hold the best plays and those of followed players, newest first', async () => {
  const [all, top, favorites]: GameFeed[] = await Promise.all(
    [GameFeedViews.All, GameFeedViews.Top, GameFeedViews.Favorites].map((view) =>
      get(seeded.liveGame, `feed?view=${view}`),
    ),
  );
  // The lowest value among the top plays is the bar. With 9, 7 and 5 on top, a 6 that is missing
  // there fails the test, while a second 5 does not, since ties at the bar may fall either way.
  const least = Math.min(...top.plays.map(({ value }) => value ?? 0));
  expect(top.plays).toEqual(expect.arrayContaining(all.plays.filter(({ value }) => (value ?? 0) > least)));
  expect(top.plays.length).toBeLessThan(all.plays.length);
  expect(favorites.plays).not.toEqual([]);
  // Comparing with the filtered full feed checks the order as well as the choice of plays.
  expect(favorites.plays).toEqual(
    all.plays.filter((play) => [play.primaryPlayerId, play.secondaryPlayerId].includes(seeded.playerId)),
  );
});

test('who comes back hears how the at-bat that was running went on', async () => {
  const key = seeded.games.MLB.live;
  const match = backend.world.schedule.asked(key);
  // Plays on until an at-bat is the latest play, so that the next step continues it.
  while (match.plays.at(-1)?.type !== 'AtBat') backend.world.schedule.playOn(match);
  // The feed is newest first, so its first play is that at-bat, with the pitches thrown so far.
  const [{ id, additionalInfo }] = (await get(key, 'feed')).plays;
  backend.world.schedule.playOn(match);
  const { first } = await connect(SocketTypes.Game, { ...key, lastPlayId: id });
  // The client already has this play, yet must get it again because it changed. Arrays have to
  // match in length, so exactly one play with exactly one more pitch is expected; the empty object
  // stands for any pitch.
  expect(first.plays).toMatchObject([{ id, additionalInfo: { pitches: [...additionalInfo.pitches, {}] } }]);
});

test('an overturned basket reaches feed and box score, and an ended game settles its market', async () => {
  const key = seeded.liveGame;
  const direct = (what: string, body?: object) => client.send(`POST /_dev/games/${key.gameId}/${what}`, body);
  const [game, stats] = [await connect(SocketTypes.Game, key), await connect(SocketTypes.GameStats, key)];
  // Both listeners are in place before the correction is sent, as an event that comes earlier
  // would be lost and the test would hang.
  const pushes = Promise.all([heard(game.socket, 'Updated'), heard(stats.socket, 'Updated')]);
  await direct('correct', { kind: 'overturn' });
  const [update, { gameBoxScore }] = await pushes;
  const { homeTeamScore, awayTeamScore } = update.game;
  // An overturned basket takes points away, so the sum of both scores must fall below what it was
  // on connecting.
  expect(homeTeamScore + awayTeamScore).toBeLessThan(
    game.first.game.homeTeamScore + game.first.game.awayTeamScore,
  );
  // Updates list their plays newest first, so the last one is the earliest of the plays that
  // changed.
  expect(update.plays.at(-1)).toMatchObject({ label: 'No basket after review', points: 0 });
  // The last period of the box score is held against the score of the whole game, not against the
  // points of that period.
  expect(gameBoxScore.periods.at(-1)).toMatchObject({ homeTeamScore, awayTeamScore });

  // Several market updates may arrive before the final one, so this keeps listening until one is
  // settled. It is set up before the game is ended.
  const settled = new Promise((resolve) =>
    game.socket.on('MarketUpdated', ({ market }) => market.isSettled && resolve(market)),
  );
  expect((await direct('end')).body.game.status).toBe(GameStatuses.Final);
  await settled;
  // A game that has ended cannot be played on.
  expect((await direct('play')).status).toBe(400);
});

test("a tournament's field comes in pages, each with the whole leaderboard", async () => {
  const first = await get(seeded.tournament, 'stats');
  // The second page starts from the rank of the last row on the first.
  const second = await get(
    seeded.tournament,
    `stats?playerBoxScoresBeforePosition=${first.playerBoxScores.at(-1).bubbleRank}`,
  );
  expect([first.hasMorePlayerBoxScores, second.hasMorePlayerBoxScores]).toEqual([true, false]);
  const ids = [...first.playerBoxScores, ...second.playerBoxScores].map(({ id }) => id);
  // The leaderboard of the second page also names players whose box scores came with the first, so
  // the ids of both pages are needed here.
  for (const { playerBoxScoreId } of second.leaderboard) expect(ids).toContain(playerBoxScoreId);
});

test('the last day of the calendar has games, and none is made for those after it', () => {
  const { schedule } = backend.world;
  const now = Date.now();
  // Takes the last day with games and the one after it. For both, the number announced must agree
  // with the games really made.
  const counts = [daysAhead, daysAhead + 1].map((ahead) => {
    const day = addDays(sportsDayOf(now), ahead);
    return [schedule.countOn(seeded.sport, day), schedule.gamesOn(seeded.sport, day, now).length];
  });
  const perDay = schedule.gamesPerDay(seeded.sport);
  expect(counts).toEqual([
    [perDay, perDay],
    [0, 0],
  ]);
});

test('a tournament has no leaders before it begins, and is dated over its four days, at night too', async () => {
  const { sport } = seeded.tournament;
  const [match] = backend.world.schedule.matchesOn(sport, '2030-05-12', Date.parse('2030-05-10'));
  // Looks in two places, the leaderboard of the stats and the leaders on the game record, which
  // must fill at the same moment.
  const leaders = async () => {
    const { leaderboard } = await get({ gameId: match.game.id, sport }, 'stats');
    return [leaderboard.length > 0, Boolean(match.game.tournamentLeaders?.length)];
  };
  expect(await leaders()).toEqual([false, false]);
  // A time without a zone is read as local time, and getDate below answers in local time too, so
  // the test holds in any zone.
  match.start(new Date('2030-05-13T02:00').getTime());
  expect(await leaders()).toEqual([true, true]);
  // The tournament found on the 12th is dated from its first day: the 9th, 10th, 11th and 12th
  // make four.
  expect(new Date(match.game.dateTime).getDate()).toBe(9);
});

test("a group holds the plays of a hole, best first or one player's, and a play's page leads to it", async () => {
  const { gameId, sport } = seeded.tournament;
  const [first] = backend.world.schedule.asked(seeded.tournament).plays;
  // The group's id comes from the play's own page, which proves that the page leads to the group.
  const { playGroupId } = (await client.send(`GET /plays/${first.id}`)).body.play;
  const group = async (query: string): Promise<GameFeed['plays']> =>
    (await client.send(`GET /playgroup?gameId=${gameId}&sport=${sport}&playGroupId=${playGroupId}&${query}`))
      .body.plays;
  const values = (await group('sortBy=value'))?.map(({ value }) => Number(value));
  expect(values).toHaveLength(72);
  expect(values).toEqual(values?.toSorted((a, b) => b - a));
  // Matching against a list of one also proves that this player has no second play in the group.
  expect(await group(`playerId=${first.primaryPlayerId}`)).toMatchObject([{ id: first.id }]);
});

test("the tracker's updates add up to its whole graph, in which everybody stands on his score", async () => {
  const open = () => connect(SocketTypes.PositionGraph, seeded.tournament);
  const { socket, first } = await open();
  const nodes: Record<string, PositionNode> = first.positionGraphData;
  const { schedule } = backend.world;
  for (let holes = 0; holes < 5; holes++) {
    // The backend runs in this process, and nothing is awaited between the play and the listener,
    // so the update cannot arrive unheard.
    schedule.playOn(schedule.asked(seeded.tournament));
    // Nodes are merged by key: a node that is sent again replaces the old one, and the others
    // stay.
    Object.assign(nodes, (await heard(socket, 'Updated')).positionGraphData);
  }
  // A new connection gets the whole graph, which is the measure for what the updates have added up
  // to.
  expect(nodes).toEqual((await open()).first.positionGraphData);
  // Many holes in one update.
  schedule.end(schedule.asked(seeded.tournament));
  Object.assign(nodes, (await heard(socket, 'Updated')).positionGraphData);
  expect(nodes).toEqual((await open()).first.positionGraphData);

  for (const { playerId, score } of (await get(seeded.tournament, 'stats')).leaderboard) {
    const stands = Object.values(nodes).filter(({ playerIds }) => playerIds?.includes(playerId));
    // Expecting a list of one score means that a player stands on exactly one node. A score text
    // that is no number counts as 0.
    expect(stands.map(({ netScore }) => netScore)).toEqual([Number(score) || 0]);
  }
});

test('every hole has as many strokes as its score, each of them forwards and the last into the hole', () => {
  const match = backend.world.schedule.asked(seeded.tournament);
  for (const play of match.plays) {
    const strokes = play.additionalInfo?.strokes ?? [];
    const [[, tally]] = match.book.castOf(play);
    // The position of the final stroke is the number of strokes: index 3 makes 4. If no stroke is
    // final, the sum is 0 and does not match the tally.
    expect(strokes.findIndex(({ finalStroke }) => finalStroke) + 1).toBe(tally?.strokes);
    // Looks for texts that start with a minus or with a bare zero: "-12 yds" and "0 yds" would
    // fail, "10 yds" would not. A NaN shows up only inside a text, as JSON writes the number
    // itself as null.
    expect(JSON.stringify(strokes)).not.toMatch(/"(-|0 )|NaN/);
  }
});
