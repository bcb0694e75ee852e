import type { TagSuggestion } from '../../src/api/records/stats';
import { contains, isOfSport } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import { tags } from './seedTags';

function routes(route: Route): void {
  route('GET /tagsearch/:sport', ({ params, query }): { tags: TagSuggestion[] } => ({
    tags: tags.filter(isOfSport(params.sport)).filter(({ label }) => contains(label, query.query)),
  }));
}

export const tagsDomain: Domain = { routes: [routes] };
