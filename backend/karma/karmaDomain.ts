/*
 * Puts the karma routes, the start-up of the Regulars and the paying of prizes into one Domain for
 * the server. The two routes written here find the match through the schedule and read the same
 * board from Karma. The compete route answers with the first 25 places together with the prizes,
 * and the leaderboard route serves any later slice.
 */
import type { LeaderboardUserRecord } from '../../src/api/records/achievements';
import type { GameCompeteInfo } from '../../src/api/records/games';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { boardRoutes } from './boardRoutes';
import { GamePrizes, prizes } from './GamePrizes';
import { historyRoutes } from './historyRoutes';
import { Karma } from './Karma';
import { recordRoutes } from './recordRoutes';
import { Regulars } from './seedKarma';

const pageSize = 25;

function gameBoardRoutes(route: Route, world: World): void {
  const karma = world.of(Karma);

  route('GET /games/:gameId/sport/:sport/compete', ({ params, viewer }): { info: GameCompeteInfo } => {
    const match = world.schedule.asked(params);
    const board = karma.boardOf(match);
    // Reading this page also has an effect: the match goes to GamePrizes, the same class whose
    // payEnded runs on the tick.
    world.of(GamePrizes).promise(match);
    const state = match.isOver ? 'The final standings.' : 'It stays open until the game ends.';
    return {
      info: {
        instructions: 'Earn the most karma in this game: check in, and write what others upvote.',
        learnMoreType: 'leaderboards',
        zibPrizes: prizes.map(({ rankDisplay, prizeAmount }) => ({ rankDisplay, prizeAmount })),
        zibDetail: 'Prizes are paid when the game ends.',
        leaderboardMessage: board.length > 0 ? state : 'Nobody has scored yet.',
        amount: viewer && (board.find(({ id }) => id === viewer.user.id)?.amount ?? 0),
        users: board.slice(0, pageSize),
      },
    };
  });

  route(
    'GET /games/:gameId/sport/:sport/leaderboard',
    ({ params, query }): { users: LeaderboardUserRecord[] } => {
      // The cursor is a count of places to skip: before=25 gives places 26 to 50. A missing or
      // unreadable number becomes NaN, and so 0, the top of the board.
      const start = Number(query.before) || 0;
      return { users: karma.boardOf(world.schedule.asked(params)).slice(start, start + pageSize) };
    },
  );
}

export const karmaDomain: Domain = {
  routes: [gameBoardRoutes, boardRoutes, historyRoutes, recordRoutes],
  // They have profiles to be opened, whether or not anybody has asked for a board.
  start: (world) => void world.of(Regulars),
  tick: (world) => world.of(GamePrizes).payEnded(),
};
