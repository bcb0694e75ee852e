/*
 * Answers three read requests about a game: its bare record, its plays with the viewer's emoji
 * usages, and its momentum. All of them find the match from the path through the schedule.
 */
import type { EmojiUsageRecord, GameRecord, PlayRecord } from '../../src/api/records/content';
import type { GameMomentumInfo } from '../../src/api/records/games';
import { Reactions } from '../reactions/Reactions';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { showPenalties } from './showPenalties';
import { momentumOf } from './simulator/momentumOf';

/** The page of one game. */
export function gameRoutes(route: Route, world: World): void {
  const { schedule } = world;

  const reactions = world.of(Reactions);

  route('GET /games/:gameId/sport/:sport/light', ({ params }): { game: GameRecord } => ({
    game: schedule.asked(params).game,
  }));

  route(
    'GET /games/:gameId/sport/:sport/plays',
    ({ viewer, params }): { plays: PlayRecord[]; emojiUsages: EmojiUsageRecord[] } => {
      // The reversed copy puts the newest play first and leaves the order of the match's own list
      // as it is.
      const plays = schedule.shown(schedule.asked(params).plays).toReversed();
      showPenalties(world, plays);
      return { plays, emojiUsages: reactions.usagesOf(viewer, 'playId', plays) };
    },
  );

  route('GET /games/:gameId/sport/:sport/momentum', ({ params }): GameMomentumInfo => {
    const match = schedule.asked(params);
    // The momentum is worked out anew for each request, so it covers the plays made up to then.
    return { game: match.game, momentumInfo: momentumOf(match) };
  });
}
