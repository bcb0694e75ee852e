/*
 * Checks the static helpers of `PlayDisplayTools` with tables of inputs and expected results. The
 * plays are plain objects holding only the fields a helper reads, and no case depends on another.
 */
import { SportTypes } from '@/constants/SharedConstants';
import { PlayDisplayTools } from './PlayDisplayTools';

const { NBA, NHL, NFL, NCAAF, MLB, Soccer, Golf, UFC } = SportTypes;

test.each([
  ['the line', { playerId: 1 }, '12 pts'],
  ['fantasy points', { playerId: 1, showFantasyPoints: true }, '12.5 fps'],
  ['no points of that scoring', { playerId: 1, showFantasyPoints: true, scoringType: 'ppr' }, null],
  ["the server's text, without points", { playerId: 2, showFantasyPoints: true }, '3 fps'],
  ['nothing for a team', {}, null],
])('after a name stands %s', (_, options, text) => {
  // Player 1 has both figures and a server text, and `old` would show up if the wrong source won.
  // The `-` under `ppr` is not a number and must give null, not fall back to that text. Player 2
  // has only the server text.
  const play = {
    metadata: { 1: { fantasyStats: { default: 12.5, ppr: '-' } } },
    display: { defaultStats: { 1: '12 pts' }, fantasyPoints: { 1: 'old', 2: '3 fps' } },
  };
  expect(PlayDisplayTools.GetStatDisplay({ play, ...options })).toBe(text);
});

const at = (timeRemainingMinutes: number, timeRemainingSeconds = 0) => ({
  timeRemainingMinutes,
  timeRemainingSeconds,
});

test.each([
  [{ sport: NBA, ...at(0, 4), clockDecimal: '4.3' }, 'Q1', '4.3', true],
  [{ sport: NHL, ...at(0, 45) }, 'P1', ':45', false],
  [{ sport: NFL, ...at(1, 5) }, 'Q1', '1:05', false],
  [{ sport: NCAAF, ...at(0, 5) }, 'Q1', null, false],
  [{ sport: UFC, ...at(0, 5) }, 'R1', ':05', false],
  [
    { sport: MLB, additionalInfo: { isTopInning: true, count: { balls: 0, strikes: 0, outs: 1 } } },
    'Top 1',
    '· 1 out',
    false,
  ],
  [{ sport: Soccer, ...at(90, 3) }, "90+3'", '', true],
  [{ sport: Golf, period: 5, additionalInfo: { round: 5 } }, 'Playoff', undefined, true],
])('the clock of %j', (play, period, time, isClutchTime) => {
  // `period: 1` comes before the spread, so a row's own period wins, as golf's 5 does. `toEqual`
  // treats an undefined property as absent, so the golf row matches a clock without `time`.
  expect(PlayDisplayTools.GetTimeDisplay({ period: 1, ...play })).toEqual({ period, time, isClutchTime });
});

test.each([
  ['0/2', 2, true, false],
  ['0/3', 3, true, true],
  ['0/2', 3, false, false],
  ['1/2', 2, false, false],
  ['0/1', 1, false, false],
])('free throws of %s out of %d', (freeThrows, totalFreeThrows, ...nuggets) => {
  // The literal type and metadata key must equal the constants the helpers read, or the rows that
  // expect true fail.
  const play = { type: 'FreeThrows', metadata: { freeThrows }, additionalInfo: { totalFreeThrows } };
  expect([PlayDisplayTools.GetIsChickenNugget(play), PlayDisplayTools.GetIsKingNugget(play)]).toEqual(
    nuggets,
  );
});

test('shots at both baskets fold onto one half', () => {
  const fold = PlayDisplayTools.GetProcessedBasketballShotCoordinates;
  // Both points lie 30 from the middle line: 50 - 20 and 80 - 50. The first also has its `y`
  // turned, 100 - 30 = 70.
  expect([fold({ x: 20, y: 30 }), fold({ x: 80, y: 70 })]).toEqual([
    { x: 30, y: 70 },
    { x: 30, y: 70 },
  ]);
});
