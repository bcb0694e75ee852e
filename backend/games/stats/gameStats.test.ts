/** @jest-environment node */
import { countBy, sumBy } from 'es-toolkit';
import type { GameDaysAnswer } from '../../../src/api/records/games';
import { SeasonTypes, SportTypes } from '../../../src/constants/SharedConstants';
import { Seasons } from '../../seasons/Seasons';
import { seeded } from '../../seeded';
import { testBackend } from '../../testBackend';
import { TestClient } from '../../testing';
import { playerBoxScoresOf, teamTotal } from './boxScores';
import { shotsOf } from './shotsOf';

/**
 * The tests share this backend and its world, including the basket that the first one takes back.
 */
const backend = testBackend();

test('shots lie on the court and add up to the box score, also after a basket is taken back', () => {
  const { schedule } = backend.world;
  // The correction comes before the shots and totals are read, so both must reflect it.
  const match = schedule.asked(seeded.liveGame);
  schedule.correct(match, { kind: 'overturn' });
  const shots = shotsOf(match);
  for (const side of [match.away, match.home]) {
    // The list holds assists as entries of their own. They have to be left out of attempts and
    // makes, or each assisted basket would count twice.
    const own = shots.filter(({ teamId }) => teamId === side.team.id);
    expect(teamTotal(match, side)).toMatchObject({
      fga: sumBy(own, ({ isAssist }) => Number(!isAssist)),
      fgm: sumBy(own, ({ isAssist, isMadeShot }) => Number(isMadeShot && !isAssist)),
      ast: sumBy(own, ({ isAssist }) => Number(isAssist)),
    });
  }
  // The condition is negated as a whole, so a coordinate that is NaN fails too. Comparing with an
  // empty list makes a failure print the shots that lie outside.
  expect(shots.filter(({ x, y }) => !(x > 0 && x < 50 && y > 0 && y < 100))).toEqual([]);
});

test("a team's season has several months, and as many games in the latest as it counts", async () => {
  const request = `GET /games/${seeded.sport}/days?view=month&teamId=${seeded.teamId}` as const;
  const { days, games, latestDay }: GameDaysAnswer = (await new TestClient(backend).send(request)).body;
  // The first seven characters are year and month: "2024-03-09" gives "2024-03". Fewer days in
  // that month than in all shows that the answer spans several.
  const latest = days.filter(({ day }) => day.startsWith(latestDay.slice(0, 7)));
  expect(latest.length).toBeLessThan(days.length);
  expect(games).toHaveLength(sumBy(latest, ({ count }) => count));
});

test("the months of a past season count each team's games, and no playoff game of others", async () => {
  const { directory } = backend.world;
  const seasons = backend.world.of(Seasons);
  const span = { sport: seeded.sport, season: seasons.years[1], seasonType: SeasonTypes.All };
  // Goes through every team of the sport, since a game of others could slip into any one of them.
  for (const { id } of directory.teamsOf(span.sport)) {
    const request = `GET /games/${span.sport}/days?view=month&season=${span.season}&teamId=${id}` as const;
    const { days }: GameDaysAnswer = (await new TestClient(backend).send(request)).body;
    const played = seasons.teams(span).of(id)?.lines;
    // Expects one entry per game in the order of the season's lines, so no two games of a team may
    // share a day. A team without lines would give undefined here and fail.
    expect(days).toEqual(played?.map(({ game }) => ({ day: game.day, count: 1 })));
  }
});

test('a game of a past season lists those who played, and nobody who has come since', () => {
  const { directory, schedule } = backend.world;
  const seasons = backend.world.of(Seasons);
  const span = { sport: seeded.sport, season: seasons.years[1], seasonType: SeasonTypes.All };
  // The first game of the team in that season stands for the rest.
  const [line] = seasons.teams(span).of(seeded.teamId)?.lines ?? [];
  const match = schedule.asked({ gameId: String(line.game.id), sport: seeded.sport });
  const listed = playerBoxScoresOf(match, directory).map(({ playerId }) => playerId);
  // Both lists are sorted because the box score has an order of its own. Only who is listed
  // matters, and a player listed twice would fail as well.
  expect(listed.sort()).toEqual(
    [match.away, match.home].flatMap(({ players }) => players.map(({ id }) => id)).sort(),
  );
});

test.each([
  [SportTypes.MLB, 10],
  [SportTypes.Soccer, 11],
  [SportTypes.NBA, 5],
])('in a game of %s, %i players of a team have started', (sport, starters) => {
  const match = backend.world.schedule.asked(seeded.games[sport].final);
  // The flag is off in tournaments and for sides of one player, so only team sports can be tested
  // this way.
  const started = playerBoxScoresOf(match, backend.world.directory).filter((each) => each.started);
  // Counting by team also shows that no starter belongs to a third one.
  expect(countBy(started, ({ teamId }) => String(teamId))).toEqual({
    [match.away.team.id]: starters,
    [match.home.team.id]: starters,
  });
});
