import type { EmojiUsageRecord, GameRecord, PlayRecord } from '../../src/api/records/content';
import type { GameDaysAnswer, GameMomentumInfo } from '../../src/api/records/games';
import { Reactions } from '../reactions/Reactions';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { momentumOf } from './simulator/momentumOf';
import { addDays, sportsDayOf } from './sportsDay';

/** Games by day, and the page of one game. */
export function gameRoutes(route: Route, world: World): void {
  const { schedule } = world;

  const reactions = world.of(Reactions);

  route(
    'GET /games/:sport/day/:day',
    ({ params: { sport, day }, query: { teamId, beforeDay = day } }): { games: GameRecord[] } => {
      const now = Date.now();
      const days = Array.from({ length: 31 }, (_, index) => addDays(day, index)).filter(
        (each) => each <= beforeDay,
      );
      const games = days.flatMap((each) =>
        schedule.sports(sport).flatMap((one) => schedule.gamesOn(one, each, now)),
      );
      return { games: teamId ? games.filter((each) => isTeamIn(each, Number(teamId))) : games };
    },
  );

  route('GET /games/:sport/days', ({ params: { sport } }): GameDaysAnswer => {
    const latestDay = sportsDayOf(Date.now());
    const days = Array.from({ length: 15 }, (_, index) => addDays(latestDay, index - 7));
    return {
      days: days.map((day) => ({ day, count: schedule.gamesPerDay(sport) })),
      games: schedule.gamesOn(sport, latestDay, Date.now()),
      latestDay,
    };
  });

  route('GET /games/:gameId/sport/:sport/light', ({ params }): { game: GameRecord } => ({
    game: schedule.asked(params).game,
  }));

  route(
    'GET /games/:gameId/sport/:sport/plays',
    ({ viewer, params }): { plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] } => {
      const plays = schedule.shown(schedule.asked(params).plays).toReversed();
      return { plays, emojiUsages: reactions.usagesOf(viewer, 'playId', plays) };
    },
  );

  route('GET /games/:gameId/sport/:sport/momentum', ({ params }): GameMomentumInfo => {
    const match = schedule.asked(params);
    return { game: match.game, momentumInfo: momentumOf(match) };
  });
}

function isTeamIn(game: GameRecord, teamId: number): boolean {
  return game.homeTeamId === teamId || game.awayTeamId === teamId;
}
