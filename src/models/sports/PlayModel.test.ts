/*
 * Checks what a play tells a user who is shown its game late: its label, score and pitches, and
 * then each field of the record. Game 1 of three sports is loaded and delayed by 30 seconds before
 * the first test, so what is 31 seconds old has been seen and what is 10 seconds old has not.
 * Order matters: two later tests change the NBA delay and leave it off, so tests that count on the
 * 30 seconds have to come before them.
 */
import type { PlayRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { GameStore } from './GameStore';
import { PlayModel } from './PlayModel';
import { SlowmodeStore } from './SlowmodeStore';

jest.useFakeTimers();
const { MLB, NCAABB, NBA } = SportTypes;
const secondsAgo = (seconds: number) => TimeStore.NowSeconds.subtract(seconds, 'second').toISOString();
/**
 * Without `ago` the pitch has no timestamp, as for one whose time nobody knows.
 */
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
  // Each game must be in progress: a delay does not hide anything of a loaded game that has not
  // begun.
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

// In the first case the at-bat ended 10 s ago, after the shown instant, so it still runs. The
// pitches of 50 and 40 s ago have been seen and read newest first, and the later one gives 1 ball,
// 2 strikes. The score of 20 s ago is still ahead, which leaves the 1-0 of 60 s ago. The second
// case has no earlier scores, so it shows the 3-1 of the record. Game 2 has no delay at all.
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

/**
 * Returns its arguments unchanged; the type parameter makes a name that is not a field of
 * PlayRecord fail to compile.
 */
const named = <Name extends keyof PlayRecord>(...names: Name[]) => names;
/**
 * These read as they were sent even when the whole play is still ahead of the user.
 */
const alwaysTold = [
  ...named('id', 'sport', 'gameId', 'season', 'seasonType', 'day', 'sequence', 'type', 'period'),
  ...named('createdAt', 'kivoCreatedAt', 'updatedAt', 'clockDecimal'),
  ...named('timeRemainingMinutes', 'timeRemainingSeconds', 'isCompact', 'isBoosted', 'visibleInGameFeed'),
  ...named('homeTeamId', 'awayTeamId', 'homeTeam', 'awayTeam', 'teamId', 'opponentTeamId'),
  ...named('primaryPlayerId', 'secondaryPlayerId', 'tertiaryPlayerId', 'playerBoxScoreId'),
  ...named('playGroupDetail', 'fillPercentage', 'primaryMetric', 'secondaryMetrics'),
  ...named('commentCount', 'impressionCount'),
];
/**
 * Told in addition while an at-bat runs: who takes part, but not how it turns out.
 */
const toldOnceItRuns = named('avatarSource', 'team', 'opponentTeam', 'primaryPlayer', 'secondaryPlayer');
const toldAtItsEnd = [
  ...named('label', 'metricLabel', 'calloutLabel', 'smallContextDetail', 'context', 'detail'),
  ...named('value', 'points', 'awayTeamScore', 'homeTeamScore', 'display', 'additionalInfo'),
  ...named('expandedInfo', 'metadata', 'tertiaryPlayer', 'quaternaryPlayer', 'quinaryPlayer'),
  ...named('tags', 'tagInfo', 'playGroupId', 'emojis', 'topComment', 'cardCount'),
  ...named('videoThumbnail', 'videoKey', 'videoUrl', 'hasExternalMedia', 'externalMedia'),
];
/**
 * The expected lists are compared in this order, so a case has to join its groups in the same
 * sequence.
 */
const allFields = [...alwaysTold, ...toldOnceItRuns, ...toldAtItsEnd];

// The shown instant is 30 s ago. A play created 20 s ago is ahead of it. One created 60 s ago but
// updated 10 s ago existed by then, yet its earlier content is unknown, so it tells no more than
// the first. An update 31 s ago has been seen, so everything is told.
test.each([
  ['ahead', { kivoCreatedAt: secondsAgo(20) }, alwaysTold],
  ['changed since, nobody knows from what', { additionalInfo: {} }, alwaysTold],
  ['an at-bat that still runs', {}, [...alwaysTold, ...toldOnceItRuns]],
  ['as it was', { updatedAt: secondsAgo(31) }, allFields],
])('a play that is %s keeps back each field that may not be told', (_, fields, expected) => {
  // Gives each field its own name as its value, so that a field kept back differs from what was
  // sent.
  const byName = Object.fromEntries(allFields.map((name) => [name, name]));
  // The `satisfies` check requires a value for each key of PlayRecord, so a new field does not
  // compile until it is put into one of the groups above.
  const sent = {
    ...(byName as Record<(typeof allFields)[number], unknown> satisfies Record<keyof PlayRecord, unknown>),
    ...{ sport: MLB, gameId: 1, kivoCreatedAt: secondsAgo(60), updatedAt: secondsAgo(10) },
    additionalInfo: { pitches: [] },
    ...fields,
  } as PlayRecord;
  const play = new PlayModel(sent);
  expect(allFields.filter((name) => play[name] === sent[name])).toEqual(expected);
});

it('keeps back a comment that was written after the shown instant', () => {
  const commentedOn = (ago: number) =>
    new PlayModel({ id: 1, sport: NBA, gameId: 1, topComment: { id: 1, createdAt: secondsAgo(ago) } });
  expect([10, 31].map((ago) => commentedOn(ago).topComment !== null)).toEqual([false, true]);
});

it('is told what came after a change once that is, in its order', () => {
  const play = new PlayModel({ id: 1, sport: NBA, gameId: 1, label: 'Layup' });
  const expandedInfo = { userAwayTeamScore: 10 };
  // This change is 10 s old and has to wait. Whatever follows waits behind it, even the update to
  // 'Dunk', whose own time of 40 s ago has been seen; let through early, it would be overwritten
  // by the older 'No basket'.
  play.update({ label: 'No basket', expandedInfo, updatedAt: secondsAgo(10) });
  play.UpdateRoundVotes({ externalInfo: { title: 'Scored' } });
  play.SetEmojiCount({ emojiId: 'shrug', count: 3 });
  play.update({ label: 'Dunk', updatedAt: secondsAgo(40) });
  expect(play).toMatchObject({ label: 'Layup', expandedInfo: {}, emojis: [] });

  // Leaving out `seconds` ends the delay, and the waiting changes arrive in turn. The votes join
  // the `expandedInfo` of the first update instead of replacing it.
  SlowmodeStore.SetSlowmode({ day: '2025-11-27', gameId: 1, sport: NBA });
  expect(play).toMatchObject({
    ...{ label: 'Dunk', emojis: [{ emojiId: 'shrug' }], isBehind: false },
    expandedInfo: { userAwayTeamScore: 10, externalInfo: { title: 'Scored' } },
  });
});

it('leads back to what it was when the delay grows, and on again', () => {
  // Sets the delay before it reads the label, so each call moves the user to another instant of
  // the game.
  const labelAt = (seconds?: number) => {
    SlowmodeStore.SetSlowmode({ day: '2025-11-27', gameId: 1, sport: NBA, seconds });
    return play.label;
  };
  const play = new PlayModel({ id: 1, sport: NBA, gameId: 1, label: 'Layup', updatedAt: secondsAgo(200) });
  // At 5 s both updates below, 60 and 10 s old, show at once. The longer delays must then lead
  // back from values already shown.
  labelAt(5);
  play.update({ label: 'No basket', context: 'Foul', updatedAt: secondsAgo(60) });
  play.update({ label: 'Dunk', updatedAt: secondsAgo(10) });
  // The label was 'Layup' from 200 s ago, 'No basket' from 60 and 'Dunk' from 10. Delays of 5, 30
  // and 90 s therefore give the last, the middle and the first.
  const labels = [5, 30, 90].map(labelAt);
  // Elements are evaluated from left to right, so each `play.context` belongs to the delay set
  // just before it: null at 90 s, 'Foul' at 30.
  expect([...labels, play.context, labelAt(30), play.context, labelAt()]).toEqual([
    ...['Dunk', 'No basket', 'Layup', null],
    ...['No basket', 'Foul', 'Dunk'],
  ]);
});

it('has its label in the units of the user', () => {
  const additionalInfo = null;
  expect(createAtBat({ sport: NBA, additionalInfo }).GetDisplayLabel(true)).toBe('Home run (130 m)');
  // An empty metric label falls back to the plain one.
  expect(createAtBat({ sport: NBA, additionalInfo, metricLabel: '' }).GetDisplayLabel(true)).toBe('Home run');
});

it('fills in what the record lacks, not what it has as empty', () => {
  // `tags` is given as null and stays null, while the missing `tagInfo` gets its default, an empty
  // list.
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
