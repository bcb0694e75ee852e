/** @jest-environment node */
import type { GameRecord } from '../../src/api/records/content';
import { crestOf } from '../comments/Supporters';
import { GameMarket } from '../markets/GameMarket';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * One backend serves all the tests below, so trackers made and games played in one are still there
 * for the next.
 */
const backend = testBackend();

const { sport, users } = seeded;

// Follows one tracker from before the game to its end: nothing is satisfied at first, then two of
// its three lines hit.
test('a line fills from the plays, and its owner hears once that it has hit', async () => {
  const { schedule } = backend.world;
  const ines = TestClient.as(backend, users.ines);
  const match = schedule.asked(seeded.scheduledGame);
  const { id: gameId, day } = match.game;
  const [player] = match.home.players;
  // The values leave little to chance. A single point, rebound or assist beats 0.5, the away team
  // would have to win by more than 200.5, and 900.5 is far above any likely total.
  const stats = [
    { gameId, entityId: player.id, statType: 'pra', type: 'over', value: 0.5 },
    { gameId, statType: 'spread', type: 'awayCover', value: 200.5 },
    { gameId, statType: 'total', type: 'under', value: 900.5 },
  ];
  const { body } = await ines.send(`POST /stattrackergroups/${sport}`, {
    day,
    stats,
    notificationType: 'individual',
  });
  // The under is not satisfied yet, although 0 is below 900.5, because the game has not begun.
  expect(body.statTrackerGroup.stats).toMatchObject(stats.map(() => ({ isLive: false, isSatisfied: false })));

  // The test plays the game itself, since testBackend starts with playEveryMs at 0.
  while (!match.isOver) schedule.playOn(match);
  const { pts = 0, reb = 0, ast = 0 } = match.book.totalOf(player);
  const { body: after } = await ines.send(`GET /stattrackergroups/${body.statTrackerGroup.id}`);
  // The away team's target is the value turned round, hence -200.5.
  expect(after.statTrackerGroup.stats).toMatchObject([
    { actualValue: String(pts + reb + ast), isSatisfied: true, percentage: 100 },
    { displayValue: -200.5, isSatisfied: false, avatarSource: crestOf(match.away.team) },
    { isSatisfied: true },
  ]);
  // One for the over and one for the under. The over stays satisfied through many plays, so a
  // second notice of it would show up here; the spread misses and brings none.
  expect((await ines.send('GET /activity')).body.activities).toHaveLength(2);
});

// The three places count a spread in different ways: the game names a favourite and a number, the
// market writes a label, and the editor gives a signed value.
test('the editor, the market and the game itself name the same spread', async () => {
  const match = backend.world.schedule.asked(seeded.scheduledGame);
  const { id, day, pointSpread, spreadTeamId } = match.game;
  const mara = TestClient.as(backend, users.mara);
  const { info } = (await mara.send(`GET /stattrackergroups/${sport}/info?day=${day}`)).body;
  const { spread } = info.games.find((game: GameRecord) => game.id === id);
  const favourite = new GameMarket(match, 'spread').outcomes.find((outcome) => outcome.id === spreadTeamId);
  expect(favourite?.label).toBe(`${favourite?.key} -${pointSpread}`);
  // The editor's spread is counted from the home team's side: a pointSpread of 4.5 is -4.5 with
  // the home team as favourite and 4.5 with the away team.
  expect(spread).toBe(spreadTeamId === match.home.team.id ? -Number(pointSpread) : pointSpread);
});

// The steps build on each other: the tracker that is taken over first is the one that is changed
// afterwards.
test("another's tracker can be taken over once and not be changed; one's own changes under a new id", async () => {
  const admin = TestClient.as(backend, users.admin);
  const path = `/stattrackergroups/${seeded.trackers.theo}`;
  expect((await admin.send(`DELETE ${path}`)).status).toBe(403);
  // The second attempt is answered with success false and must not add another copy.
  for (const success of [true, false])
    expect((await admin.send(`PUT ${path}/tail`)).body.success).toBe(success);

  const all = async () => (await admin.send(`GET /stattrackergroups/${sport}/all`)).body.statTrackerGroups;
  const [own] = await all();
  await admin.send(`POST /stattrackergroups/${sport}`, { ...own, statTrackerGroupId: own.id });
  // The list must have exactly this one entry, so the old tracker has to be gone. Its id is one
  // higher because nothing else was created in between.
  expect(await all()).toMatchObject([{ id: own.id + 1, stats: own.stats }]);
});

// Goes the way of a user in each sport: open the editor, search for a player, look at his splits,
// save a tracker.
test.each(['NHL', 'UFC', 'Golf'])(
  'in %s a player whom the search finds has splits and can be tracked',
  async (sport) => {
    const mara = TestClient.as(backend, users.mara);
    // A day of the archive, whose games the editor must list, since the search below takes the
    // first of them.
    const day = backend.world.schedule.archive.firstDay;
    const { info } = (await mara.send(`GET /stattrackergroups/${sport}/info?day=${day}`)).body;
    const { players } = (await mara.send(`GET /players/sport/${sport}/search?gameIds=${info.games[0].id}`))
      .body;
    const [{ id: entityId, gameId }] = players;
    // Players' stats come before those of the game, so the first one fits the id of a player.
    const { statType } = info.stats[0];
    const query = new URLSearchParams({ sport, entityId, statType, value: '0.5' });
    expect((await mara.send(`GET /getplayerboxscoresplits?${query}`)).body.splits).not.toEqual([]);
    // The value is a number here and text in the query above: the route for splits converts it,
    // while a line refuses anything but a number.
    const stats = [{ entityId, gameId, statType, type: 'over', value: 0.5 }];
    const saved = await mara.send(`POST /stattrackergroups/${sport}`, {
      day,
      stats,
      notificationType: 'parlay',
    });
    expect(saved.status).toBe(200);
  },
  60_000,
);
