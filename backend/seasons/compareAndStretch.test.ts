/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import type { StatValueRecord } from '../../src/api/records/content';
import { SeasonTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { sport, playerId } = seeded;
const backend = testBackend();

const get = async (path: string) => (await new TestClient(backend).send(`GET ${path}`)).body;
const pointsIn = (stats: StatValueRecord[]) => Number(stats.find(({ type }) => type === 'pts')?.value);

test('a comparison points at who leads, and gives the rank of the list that it opens', async () => {
  const answer = await get(`/players/sport/${sport}/compare?firstPlayerId=${playerId}&secondPlayerId=30202`);
  // Takes only the first stat of each player, which is what the first comparison must be about.
  const [[first], [second]] = [answer.firstPlayerCompareStats, answer.secondPlayerCompareStats];
  const isLeft = Number(first.value) > Number(second.value);
  // Equal values must point to neither side.
  expect(answer.comparisonStats[0]).toMatchObject({
    stat: first.stat,
    isLeft,
    isRight: !isLeft && first.value !== second.value,
  });

  // The current season stands first.
  const [season] = backend.world.schedule.archive.years;
  const list = `/playerstatleaders/${sport}/seasons/${season}/seasontypes/${SeasonTypes.RegularSeason}/stats/${first.stat}`;
  // For rank 5 this asks for the list with `before=4`, which must then open on rank 5. The test
  // compares rank and value but not the player, since players with equal values share a rank.
  const { players } = await get(`${list}?before=${first.rank - 1}`);
  expect(players[0]).toMatchObject({ rank: first.rank, value: first.value });
});

test('the totals of a stretch are those of the games that it lists', async () => {
  // Both routes get the same filter, so totals and list speak of the same games.
  const filter = `sport=${sport}&location=away&numGames=3`;
  const { totalStats } = await get(`/playerstretch/${playerId}/stats?${filter}`);
  const { playerBoxScores } = await get(`/playerstretch/${playerId}/feed?${filter}`);
  // Checks the number of games as well as the side: there must be exactly three, with the player's
  // team away in each.
  expect(playerBoxScores).toMatchObject(Array(3).fill({ awayTeamId: seeded.teamId }));
  // Adds up the points of the listed games, which the totals must match exactly.
  expect(pointsIn(totalStats)).toBe(
    sumBy<{ statValues: StatValueRecord[] }>(playerBoxScores, ({ statValues }) => pointsIn(statValues)),
  );
});
