/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import type { ScorebookReply } from '../../src/api/records/scorebook';
import { BaseballPlayTypes } from '../../src/constants/SharedConstants';
import type { Player } from '../directory/Directory';
import { boxScoreIdOf } from '../games/simulator/Scorebook';
import type { BaseballMatch } from '../games/simulator/sports/BaseballMatch';
import { wallAt } from '../games/simulator/sports/ballpark';
import { gameBoxScoreOf } from '../games/stats/boxScores';
import { seeded } from '../seeded';
import { testBackend } from '../testBackend';
import { TestClient } from '../testing';

const { final, live, clutch } = seeded.games.MLB;
const backend = testBackend();

const get = async (path: string) => (await new TestClient(backend).send(`GET ${path}`)).body;
/**
 * The cast checks nothing at run time: it relies on the seeded games being baseball.
 */
const matchOf = (game: typeof final) => backend.world.schedule.asked(game) as BaseballMatch;

test.each([final, clutch])('the cards of game $gameId add up to its score and box score', async (game) => {
  const match = matchOf(game);
  const { scorebooks }: ScorebookReply = await get(`/games/${game.gameId}/sport/${game.sport}/scorebook`);
  for (const side of ['away', 'home'] as const) {
    const { batters = [], totals, inningTotals = {} } = scorebooks?.[side] ?? {};
    const runs = match.game[`${side}TeamScore`];
    // Two ways to count the same runs, the total and the sum over the innings, must both meet the
    // score.
    expect([totals?.runs, sumBy(Object.values(inningTotals), (inning) => inning?.runs ?? 0)]).toEqual([
      runs,
      runs,
    ]);
    for (const [index, { totals: line }] of batters.entries()) {
      // The batting order starts at the third of the side's players, so slot 1 is players[2]. The
      // book keeps runs batted in as pts.
      const { h = 0, r = 0, pts = 0 } = match.book.totalOf(match[side].players[index + 2]);
      expect(line).toMatchObject({ h, r, rbi: pts });
    }
  }
});

test('a ball comes down where the play says: only a home run clears the wall, and left is left', () => {
  for (const { park, appearances } of [final, clutch].map(matchOf)) {
    // Turns without a ball in play have nowhere to come down and are dropped.
    const hits = appearances.flatMap(({ ball, play }) => (ball ? { ball, play } : []));
    // Without this the loop below would pass on an empty list.
    expect(hits).not.toEqual([]);
    for (const { ball, play } of hits) {
      const { x, y } = ball.hitData;
      // The angle seen from the plate at 125, 203, where 0 is straight ahead and left is negative.
      // As y grows downwards, 203 - y is the way out: a ball at 100, 153 gives atan2(-25, 50),
      // about -27 degrees.
      const bearing = (Math.atan2(x - 125, 203 - y) * 180) / Math.PI;
      const label = String(play.label);
      expect(Math.abs(bearing)).toBeLessThan(45);
      // Holds both ways: a home run that falls short fails, and so does any other hit beyond the
      // wall.
      expect(ball.feet > wallAt(park, bearing)).toBe(/home run|slam/.test(label));
      // The label's last word tells the side. Labels with another ending are not checked for it.
      if (/(left|third|short)$/.test(label)) expect(x).toBeLessThan(125);
      if (/(right|first|second)$/.test(label)) expect(x).toBeGreaterThan(125);
    }
  }
});

test("a pitcher's page has a rating to chart, and each pitch of his line, also while a batter is up", async () => {
  const match = matchOf(clutch);
  // A function, not a value, because the plays change with each playOn.
  const running = () => match.plays.find(({ type }) => type === BaseballPlayTypes.AtBat);
  while (!running()) backend.world.schedule.playOn(match);
  const pitcher = running()?.secondaryPlayer as Player;
  const page = await get(`/playerboxscores/${boxScoreIdOf(match.game, pitcher)}`);
  // A set, so that a number given twice makes the size fall short of the pitcher's count.
  const numbers = new Set(page.additionalInfo.pitches.map(({ number }: { number: number }) => number));
  expect(numbers.size).toBe(match.book.totalOf(pitcher).pitches);
  expect(page.performanceData).not.toEqual([]);
});

test('in the line score the home team has no runs for an inning before it bats, nor if it need not', () => {
  const match = matchOf(live);
  while (!match.isOver) {
    backend.world.schedule.playOn(match);
    // Looked at after each step, since the gap shows only while the inning is under way. Periods
    // count from 1: a play in the top of the fifth reads periods[4], where the home score must be
    // undefined and not 0.
    const { period, additionalInfo } = match.plays.at(-1) as (typeof match.plays)[number];
    const { awayTeamScore, homeTeamScore } = gameBoxScoreOf(match).periods?.[period - 1] ?? {};
    expect([awayTeamScore, homeTeamScore]).toEqual([
      expect.any(Number),
      additionalInfo?.isTopInning ? undefined : expect.any(Number),
    ]);
  }
});
