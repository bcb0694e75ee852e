/*
 * Answers with the games of one day, sport by sport where the path stands for several.
 */
import type { FastifyInstance } from 'fastify';
import type { World } from '../World';

export function gameRoutes(app: FastifyInstance, { schedule }: World): void {
  app.get<{ Params: { sport: string; day: string } }>(
    '/games/:sport/day/:day',
    async ({ params: { sport, day } }) => {
      // Read once, so that all the sports are shown at the same moment.
      const now = Date.now();
      const games = schedule.sports(sport).flatMap((each) => schedule.gamesOn(each, day, now));
      return { games };
    },
  );
}
