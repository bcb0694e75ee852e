import type { PlayRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { GameStore } from './GameStore';
import { PlayModel } from './PlayModel';
import { SlowmodeStore } from './SlowmodeStore';

jest.useFakeTimers();
const { MLB, NCAABB, NBA } = SportTypes;
const secondsAgo = (seconds: number) => TimeStore.NowSeconds.subtract(seconds, 'second').toISOString();
const pitch = (label: string, balls: number, strikes: number, ago?: number) => ({
  label,
  count: { balls, strikes },
  timestamp: ago === undefined ? undefined : secondsAgo(ago),
});

/** An at-bat of a game that is shown 30 seconds late. */
const createAtBat = (fields: Partial<PlayRecord> = {}) =>
  new PlayModel({
    id: 1,
    sport: MLB,
    gameId: 1,
    label: 'Home run',
    metricLabel: 'Home run (130 m)',
    awayTeamScore: 3,
    homeTeamScore: 1,
    additionalInfo: {
      completeTimestamp: secondsAgo(10),
      previousScores: [
        { timestamp: secondsAgo(20), awayTeamScore: 2, homeTeamScore: 1 },
        { timestamp: secondsAgo(60), awayTeamScore: 1, homeTeamScore: 0 },
      ],
      pitches: [pitch('first', 1, 0, 50), pitch('second', 1, 2, 40), pitch('third', 2, 2, 15)],
    },
    ...fields,
  });

beforeAll(() => {
  const status = GameStatuses.InProgress;
  GameStore.AddGames({ games: [MLB, NCAABB, NBA].map((sport) => ({ id: 1, sport, status })) });
  for (const sport of [MLB, NCAABB, NBA]) {
    SlowmodeStore.SetSlowmode({ day: '2025-11-27', gameId: 1, sport, seconds: 30 });
  }
});

const shown = (play: PlayModel) => ({
  label: play.GetDisplayLabel(false),
  score: `${play.slowmodeAwayTeamScore}-${play.slowmodeHomeTeamScore}`,
  pitches: play.mlbInfo.pitches.map(({ label }) => label).join(' '),
  isComplete: play.isComplete,
});
const asItEnded = { label: 'Home run', score: '3-1', isComplete: true };

test.each<[string, Partial<PlayRecord>, object]>([
  [
    'still runs when it ended after the shown instant',
    {},
    { label: '1 ball, 2 strikes', score: '1-0', pitches: 'second first', isComplete: false },
  ],
  [
    'has no count before its first pitch',
    { additionalInfo: { pitches: [pitch('first', 1, 0, 5)] } },
    { label: '0 balls, 0 strikes', score: '3-1', pitches: '', isComplete: false },
  ],
  [
    'has ended when the user has seen its end',
    { additionalInfo: { completeTimestamp: secondsAgo(31), pitches: [pitch('only', 0, 1)] } },
    { ...asItEnded, pitches: 'only' },
  ],
  [
    'of a game that is not loaded is shown live',
    { gameId: 2 },
    { ...asItEnded, pitches: 'third second first' },
  ],
  [
    'of a college game has ended where nobody tells when',
    { sport: NCAABB, additionalInfo: { pitches: [pitch('only', 0, 1, 31)] } },
    { ...asItEnded, pitches: 'only' },
  ],
  ['may lack all details', { additionalInfo: null, sport: NBA }, { ...asItEnded, pitches: '' }],
])('an at-bat %s', (_, fields, expected) => {
  expect(shown(createAtBat(fields))).toEqual(expected);
});

it('has its label in the units of the user', () => {
  const additionalInfo = null;
  expect(createAtBat({ sport: NBA, additionalInfo }).GetDisplayLabel(true)).toBe('Home run (130 m)');
  expect(createAtBat({ sport: NBA, additionalInfo, metricLabel: '' }).GetDisplayLabel(true)).toBe('Home run');
});

it('fills in what the record lacks, not what it has as empty', () => {
  const play = new PlayModel({ id: 1, sport: NBA, tags: null });
  expect(play).toMatchObject({
    tags: null,
    tagInfo: [],
    display: {},
    cardCount: 0,
    commentCount: 0,
    label: null,
  });
});
