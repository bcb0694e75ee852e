/** @jest-environment node */
import { sum, sumBy } from 'es-toolkit';
import type { PeriodStats, PlayerBoxScorePage } from '../../src/api/records/boxScores';
import type { StatValueRecord } from '../../src/api/records/content';
import { teamBoxScoreIdOf } from '../games/simulator/Scorebook';
import type { GolfMatch } from '../games/simulator/sports/GolfMatch';
import { Performances } from '../performances/Performances';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

/**
 * One backend serves all tests below, so what one test posts or changes is still there for the
 * next.
 */
const backend = testBackend();
const mara = TestClient.as(backend, seeded.users.mara);

const get = async (path: string) => (await mara.send(`GET ${path}`)).body;

/** Of "4/9", the 4. */
const figures = (line: readonly StatValueRecord[] = []) =>
  line.map(({ value }) => Number.parseInt(`${value}`, 10));

/**
 * Adds up each column over the periods. The columns come from the first period, so the other
 * periods must list the same stats in the same order. With "4/9" in one period and "3/5" in the
 * next, the column gives 7: only the number before the slash is compared.
 */
const addedUp = (breakouts: PeriodStats[]) =>
  figures(breakouts[0].statValues).map((_, column) =>
    sum(breakouts.map(({ statValues }) => figures(statValues)[column])),
  );

// Checks the sums over the routes, as the app would ask for them, once for a player and once for
// the team, for every seeded final game and for the tournament.
test.each([...Object.values(seeded.games).map(({ final }) => final), seeded.tournament])(
  'in $sport the periods add up to the whole game',
  async (game) => {
    const match = backend.world.schedule.asked(game);
    // The best performance is taken as the sample. One without a team gets 0, so that the team
    // requests below still have a number in their paths.
    const [{ id, playerId, teamId = 0 }] = backend.world.of(Performances).best([match], 1);
    const ofGame = `${game.sport}/game/${game.gameId}`;

    const { playerBoxScore } = await get(`/playerboxscores/${id}`);
    const { breakouts } = await get(`/playerboxscorebreakouts/${ofGame}/player/${playerId}`);
    // The page tells the number of periods separately from the list, so the two have to agree.
    expect(breakouts).toHaveLength(playerBoxScore.numBreakouts);
    expect(addedUp(breakouts)).toEqual(figures(playerBoxScore.statValues));

    const { teamBoxScore } = await get(`/teamboxscores/${teamBoxScoreIdOf(match.game, Number(teamId))}`);
    const ofTeam = await get(`/teamboxscorebreakouts/${ofGame}/team/${teamId}`);
    expect(addedUp(ofTeam.breakouts)).toEqual(figures(teamBoxScore.statValues));
  },
);

test.each(Object.values(seeded.games).map(({ final }) => final))(
  'in $sport every pressed figure of a player is explained',
  async (game) => {
    const [{ id }] = backend.world.of(Performances).best([backend.world.schedule.asked(game)], 1);
    const { playerBoxScore } = await get(`/playerboxscores/${id}`);
    const { statInfoMap } = await get(`/statinfo?sport=${game.sport}`);
    const pressable: StatValueRecord[] = [...playerBoxScore.statValues, ...playerBoxScore.advancedStatValues];
    // Comparing the leftover records with an empty list, instead of counting them, makes a failure
    // print the stats that have no explanation.
    expect(pressable.filter(({ type = '' }) => !statInfoMap[type])).toEqual([]);
  },
);

test("a total has the rank that the day's list, which it opens, gives the player", async () => {
  const { playerBoxScore, advancedStats } = await get(`/playerboxscores/${seeded.playerBoxScoreId}`);
  const [{ id, display, rankDisplay }] = advancedStats.totals;
  // "#3" becomes 3, and the list is then asked for with `before=2`, so that the player should be
  // on the very page that comes back.
  const rank = Number(rankDisplay.slice(1));
  const list = `/playeradvancedstats/${seeded.sport}/stats/${id}?day=${playerBoxScore.day}&before=${rank - 1}`;
  expect((await get(list)).players).toContainEqual(
    expect.objectContaining({ id: seeded.playerId, value: display, rank }),
  );
});

test("a golfer's rounds come with the page, and make the score on the leaderboard", async () => {
  const [leader] = (backend.world.schedule.asked(seeded.tournament) as GolfMatch).leaderboard;
  const page: PlayerBoxScorePage = await get(`/playerboxscores/${leader.playerBoxScoreId}`);
  // `Number` reads "+2" as 2 and "-3" as -3. A missing score card, or a text that is no number,
  // adds 0.
  const toPar = sumBy(page.breakouts ?? [], ({ scoreCard }) => Number(scoreCard?.breakoutScoreDisplay) || 0);
  expect([toPar, page.scoreCardDefaultBreakout?.period]).toEqual([Number(leader.score), 4]);
});

test('a comment on a period stands under that period and under "all"', async () => {
  const id = seeded.playerBoxScoreId;
  const comments = `/comments/type/PlayerBoxScore/entity/${id}`;
  // The post is awaited first, since the three listings below are asked for at the same time.
  await mara.send(`POST /comments/playerboxscores/${id}`, { text: 'What a quarter', period: 2 });
  // Searching the whole answer as text finds the comment wherever it is nested.
  const isListed = async (period: string) =>
    JSON.stringify(await get(`${comments}?period=${period}`)).includes('What a quarter');
  expect(await Promise.all(['all', '1', '2'].map(isListed))).toEqual([true, false, true]);
});
