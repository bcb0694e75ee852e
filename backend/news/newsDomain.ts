import type { NewsRecord } from '../../src/api/records/news';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { News } from './News';
import { seedLinkThread } from './seedLinkThread';

function routes(route: Route, world: World): void {
  route('GET /news/:newsId', ({ params }): { news: NewsRecord } => ({
    news: world.of(News).asked(params.newsId),
  }));
}

export const newsDomain: Domain = { routes: [routes], start: seedLinkThread };
