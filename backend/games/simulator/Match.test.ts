/** @jest-environment node */
import { sumBy } from 'es-toolkit';
import { GameStatuses, SportTypes } from '../../../src/constants/SharedConstants';
import { Directory } from '../../directory/Directory';
import { seeded } from '../../seeded';
import { Schedule } from '../Schedule';
import { gameBoxScoreOf, playerBoxScoresOf } from '../stats/boxScores';
import { playedSports } from './createMatch';

const now = Date.parse('2026-03-14T22:00:00Z');
const directory = new Directory();
/**
 * Shared by the tests below, except for the one that builds its own for each start time. Nothing
 * sets it back between them.
 */
let schedule: Schedule;

beforeAll(() => {
  schedule = new Schedule(directory, 7, now);
});

test.each(playedSports)(
  'plays, box scores and periods of a corrected %s game add up to its score',
  (sport) => {
    const [match] = schedule.matchesOn(sport, '2026-03-14', now);
    // Both are the match's own objects, changed in place, so they stay current throughout the
    // loop.
    const { game, plays } = match;

    for (let steps = 1; !match.isOver; steps++) {
      // A bound, so that a game without an end fails the test instead of hanging it.
      if (steps > 2000) throw new Error('The game does not end');
      match.advance(now);
      // A correction is tried at every 20th step: at 20 and 60 another player gets the credit, at
      // 40 and 80 the score is taken back. If no scoring play allows it, the step goes without.
      const kind = steps % 40 === 0 ? 'overturn' : 'credit';
      const old = steps % 20 === 0 && plays.find((play) => play.points > 0 && match.canCorrect(play, kind));
      if (old) expect(match.correct(old, kind, now)[0]).toBe(old);
      expect(plays.at(-1)).toMatchObject({
        homeTeamScore: game.homeTeamScore,
        awayTeamScore: game.awayTeamScore,
      });
    }

    const lines = playerBoxScoresOf(match, directory);
    // The last entry is kept out of the sum: those before it have to make up the whole score.
    const periods = gameBoxScoreOf(match).periods?.slice(0, -1) ?? [];
    for (const side of ['home', 'away'] as const) {
      const { id } = match[side].team;
      const cells = lines.flatMap(({ teamId, statValues }) => (teamId === id && statValues) || []);
      // The same score is reached in three ways, by plays, by players and by periods, so a
      // correction that misses one of them shows up here.
      const sums = [
        sumBy(plays, ({ teamId, points }) => (teamId === id ? points : 0)),
        sumBy(cells, ({ type, value }) => (type === 'pts' ? Number(value) : 0)),
        sumBy(periods, (period) => period[`${side}TeamScore`] ?? 0),
      ];
      expect(sums).toEqual(Array(3).fill(game[`${side}TeamScore`]));
    }
    // JSON drops undefined fields and writes NaN as null, so a match here means that one got into
    // a text.
    expect(JSON.stringify(plays)).not.toMatch(/undefined|NaN/);
  },
);

test.each(['00:10', '06:50', '11:55', '23:58'])(
  'started at %s, the seeded games are as they are named',
  (time) => {
    // Without a zone the time is read as local, which agrees with `getDate` below.
    const start = new Date(`2026-03-14T${time}`).getTime();
    const own = new Schedule(directory, 1, start);
    for (const keys of Object.values(seeded.games)) {
      const gameOf = (slot: keyof typeof keys) => own.asked(keys[slot]).game;
      const dateOf = (slot: keyof typeof keys) => new Date(gameOf(slot).dateTime).getDate();
      expect(gameOf('started')).toMatchObject({ status: GameStatuses.InProgress, period: 1 });
      expect(gameOf('clutch').display.isClutchTime).toBe(true);
      expect([gameOf('live').status, gameOf('final').status]).toEqual([
        GameStatuses.InProgress,
        GameStatuses.Final,
      ]);
      expect([gameOf('today').status, dateOf('today'), dateOf('tomorrow')]).toEqual([
        GameStatuses.Scheduled,
        14,
        15,
      ]);
      const times = Object.values(keys).flatMap((key) =>
        own.asked(key).plays.map(({ updatedAt }) => Date.parse(updatedAt)),
      );
      // Games already under way or over were played in the past, so none of their plays may be
      // later than the start.
      expect(Math.max(...times)).toBeLessThanOrEqual(start);
    }
  },
);

test('overtime or the shootout ends a hockey game by one goal', () => {
  const leads = ['2026-03-09', '2026-03-10', '2026-03-11', '2026-03-12', '2026-03-13']
    .flatMap((day) => schedule.gamesOn(SportTypes.NHL, day, now))
    .filter(({ period }) => period > 3)
    .map((game) => Math.abs(game.homeTeamScore - game.awayTeamScore));
  // Comparing sets also fails when no game went beyond the third period, as the set would then be
  // empty.
  expect(new Set(leads)).toEqual(new Set([1]));
});

test('when a game ends, another is under way or starts', () => {
  // Further rounds show that the games `keepGoing` brings in are followed by others in their turn.
  for (let round = 0; round < 3; round++) {
    for (const match of schedule.live) while (!match.isOver) match.advance(now);
    schedule.keepGoing(now);
    expect(new Set(schedule.live.map(({ game }) => game.sport))).toEqual(new Set(playedSports));
  }
});
