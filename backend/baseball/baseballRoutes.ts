/*
 * Serves a baseball game's scorebook, the drawing of its stadium, and the texts that explain the
 * figures of a hit. The two routes for a game find it in the schedule and pass it through one
 * check, which also gives them the type with park and sides.
 */
import type { ScorebookReply } from '../../src/api/records/scorebook';
import type { Match } from '../games/simulator/Match';
import { BaseballMatch } from '../games/simulator/sports/BaseballMatch';
import { hitMetrics } from '../games/simulator/sports/ballInPlay';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { drawStadium } from './drawStadium';
import { legend, scorebookOf } from './scorebookOf';

/**
 * Narrows by class, not by the sport in the path, and refuses a match of another sport with a 404.
 */
function baseball(match: Match): BaseballMatch {
  if (match instanceof BaseballMatch) return match;
  throw new Refusal(404, 'This is no baseball game');
}

export function baseballRoutes(route: Route, { schedule }: World): void {
  route('GET /games/:gameId/sport/:sport/scorebook', ({ params }): ScorebookReply => {
    const match = baseball(schedule.asked(params));
    const scorebooks = { away: scorebookOf(match, match.away), home: scorebookOf(match, match.home) };
    return { venueName: match.park.name, scorebooks, legend };
  });

  route('GET /games/:gameId/sport/:sport/stadiumsvg', ({ params }): { svgData?: string } => {
    const { park, game } = baseball(schedule.asked(params));
    // Without a cache key nothing is drawn. The colour is cut to its # and six digits, so
    // #1a2b3cff becomes #1a2b3c.
    return { svgData: park.stadiumCacheKey && drawStadium(park, game.homeTeam.primaryColorKivo.slice(0, 7)) };
  });

  route(
    'GET /plays/:playId/expandedinfo/detail',
    ({ params, query }): { info?: { header: string; body: string } } => {
      schedule.askedPlay(params.playId);
      // The text depends on the query's type alone, not on the play. Searching the entries keeps
      // to the table's own keys, so an unknown type, or one like toString, leaves info undefined.
      return { info: Object.entries(hitMetrics).find(([type]) => type === query.type)?.[1] };
    },
  );
}
