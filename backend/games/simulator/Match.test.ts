/** @jest-environment node */
import { GameStatuses, SportTypes } from '../../../src/constants/SharedConstants';
import { Directory } from '../../directory/Directory';
import { Schedule } from '../Schedule';
import { playedSports } from './createMatch';

const now = Date.parse('2026-03-14T22:00:00Z');

test.each(playedSports)('a %s game is played to the end with a score that its plays explain', (sport) => {
  const schedule = new Schedule(new Directory(), 7);
  const match = schedule
    .matchesOn(sport, '2026-03-14', now)
    .find(({ game }) => game.status === GameStatuses.InProgress);
  if (!match) throw new Error('Nothing is live');
  const { game, plays } = match;
  const scores = () => [game.homeTeamScore, game.awayTeamScore] as const;
  const clock = () => game.timeRemainingMinutes * 60 + game.timeRemainingSeconds;

  for (let steps = 0; !match.isOver; steps++) {
    if (steps > 2000) throw new Error('The game does not end');
    const [home, away] = scores();
    const [period, time] = [game.period, clock()];
    if (steps % 25 === 24) {
      match.correct(now);
    } else {
      match.advance(now);
      expect(game.homeTeamScore).toBeGreaterThanOrEqual(home);
      expect(game.awayTeamScore).toBeGreaterThanOrEqual(away);
      expect(game.period).toBeGreaterThanOrEqual(period);
      const runsDown = game.display?.secondary !== null;
      if (runsDown && game.period === period && time > 0) expect(clock()).toBeLessThanOrEqual(time);
    }
    const latest = plays.reduce((a, b) => (b.id > a.id ? b : a));
    expect([latest.homeTeamScore, latest.awayTeamScore]).toEqual(scores());
    expect(game.display?.homeScoreDisplay).toBe(String(game.homeTeamScore));
  }
  const sumOf = (teamId: number) =>
    plays.reduce((sum, play) => (play.teamId === teamId ? sum + play.points : sum), 0);
  expect([sumOf(game.homeTeam.id), sumOf(game.awayTeam.id)]).toEqual(scores());
});

test('the first goal in overtime ends a hockey game', () => {
  const schedule = new Schedule(new Directory(), 7);
  const leads = ['2026-03-01', '2026-03-02', '2026-03-03', '2026-03-04', '2026-03-05']
    .flatMap((day) => schedule.gamesOn(SportTypes.NHL, day, now))
    .filter(({ display }) => display?.primary?.includes('OT'))
    .map((game) => Math.abs(game.homeTeamScore - game.awayTeamScore));
  expect(new Set(leads)).toEqual(new Set([1]));
});

test('when a game ends, another is under way or starts', () => {
  const schedule = new Schedule(new Directory(), 7);
  schedule.keepGoing(now);
  for (let round = 0; round < 3; round++) {
    for (const match of schedule.live) while (!match.isOver) match.advance(now);
    schedule.keepGoing(now);
    expect(new Set(schedule.live.map(({ game }) => game.sport))).toEqual(new Set(playedSports));
  }
});
