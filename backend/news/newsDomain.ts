/*
 * Connects news to the server: a route for one report, a live topic for each report, and a comment
 * thread seeded at the start. Route and topic both use `News.asked`, so an id without a report is
 * refused with 404 in either place.
 */
import type { NewsRecord } from '../../src/api/records/news';
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import type { LiveType } from '../server/LiveType';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { News } from './News';
import { seedLinkThread } from './seedLinkThread';

function routes(route: Route, world: World): void {
  route('GET /news/:newsId', ({ params }): { news: NewsRecord } => ({
    news: world.of(News).asked(params.newsId),
  }));
}

const newsLive: LiveType<'News'> = {
  topic: (world, { query }) => world.of(News).asked(query.newsId ?? '').id,
};

export const newsDomain: Domain = {
  routes: [routes],
  live: { [SocketTypes.News]: newsLive },
  start: seedLinkThread,
};
