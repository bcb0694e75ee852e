/*
 * Lets a developer move a game on, correct a play or finish the game by request. Each route finds
 * the game by its number and leaves the work to the schedule, which also tells its listeners.
 */
import type { GameRecord, PlayRecord } from '../../src/api/records/content';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { CorrectionWish } from './Schedule';

interface Directed {
  game: GameRecord;
  /** New or changed, oldest first. */
  plays: PlayRecord[];
}

/** For developers: makes things happen in a game. Tests call the schedule's methods themselves. */
export function directingRoutes(route: Route, { schedule }: World): void {
  route('POST /_dev/games/:gameId/play', ({ params }): Directed => {
    const match = schedule.numbered(params.gameId);
    return { plays: schedule.playOn(match), game: match.game };
  });

  route('POST /_dev/games/:gameId/correct', ({ params, body }): Directed => {
    const match = schedule.numbered(params.gameId);
    // Without a body, the oldest play that allows it is credited to another player.
    return { plays: schedule.correct(match, body<CorrectionWish>() ?? {}), game: match.game };
  });

  route('POST /_dev/games/:gameId/end', ({ params }): Directed => {
    const match = schedule.numbered(params.gameId);
    // Refused with 400 if the game is over already.
    return { plays: schedule.end(match), game: match.game };
  });
}
