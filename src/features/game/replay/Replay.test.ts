import { autorun } from 'mobx';
import type { PlayRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { aGame, aPlay, sport } from '@/features/game/testing';
import { GameModel } from '@/models/sports/GameModel';
import { PlayModel } from '@/models/sports/PlayModel';
import { Replay, type ReplayOptions } from './Replay';
import { replayedGame } from './replayedGame';

jest.useFakeTimers();

const plays = [
  aPlay(6),
  aPlay(5, { visibleInGameFeed: false, value: 6.9 }),
  aPlay(4, { visibleInGameFeed: false, value: -7 }),
  aPlay(3, { type: 'Period' }),
  aPlay(2),
  aPlay(1),
].map((record) => new PlayModel(record));

function started(options: Partial<ReplayOptions>) {
  const replay = new Replay({ plays }, { sport, numPlays: 3, ...options });
  replay.Start();
  return replay;
}

test.each<[Partial<ReplayOptions>, string]>([
  [{}, '0: 21, 1000: 321, 2000: 4321, 5600: 654321'],
  [{ sport: SportTypes.MLB }, '0: 21, 1000: 321, 2000: 4321, 7000: 654321'],
  [{ numPlays: 9, playDelayMs: 50 }, '0: , 1000: 1, 1050: 21, 1100: 321, 1150: 4321, 1200: 654321'],
  [{ numPlays: 1, ignoredPlayIds: [4, 1] }, '0: 32, 1000: 6532'],
  [{ ignoredPlayIds: [6, 4, 3, 2, 1] }, '0: 5'],
])('with %j the plays shown by time are %s', (options, expected) => {
  const replay = started(options);
  const start = Date.now();
  const shown: string[] = [];
  autorun(() => shown.push(`${Date.now() - start}: ${replay.plays.map(({ id }) => id).join('')}`));
  jest.advanceTimersByTime(60_000);
  expect(shown.join(', ')).toBe(expected);
});

test('paused, it takes no further step', () => {
  const replay = started({});
  replay.Pause();
  jest.advanceTimersByTime(60_000);
  expect(replay.play?.id).toBe(2);
});

test.each([
  [sport, false, { awayScoreDisplay: '3', homeScoreDisplay: '5', primary: '4:07', secondary: '2nd' }],
  [SportTypes.Soccer, false, { awayScoreDisplay: '3', homeScoreDisplay: '5', primary: "4+7'" }],
  [
    SportTypes.MLB,
    true,
    { awayScoreDisplay: '0', homeScoreDisplay: '0', primary: 'Top 2', tertiary: '1 out' },
  ],
])('a finished %s game is shown live, and tells nothing of its end', (sport, isBeforeFirstPlay, display) => {
  const game = new GameModel(aGame({ sport, status: GameStatuses.Final, display: { isHomeLoss: true } }));
  const moment = {
    period: 2,
    timeRemainingMinutes: 4,
    timeRemainingSeconds: 7,
    awayTeamScore: 3,
    homeTeamScore: 5,
  };
  const baseball = { display: { clock: { period: 'Top 2' } }, additionalInfo: { outs: 1 } };
  const play = new PlayModel(aPlay(1, { ...moment, ...baseball } as Partial<PlayRecord>));
  const then = replayedGame(game, { play, isBeforeFirstPlay });
  expect([then.isInProgress, then.display]).toEqual([true, display]);
});
