import type { TagRecord } from '../../src/api/records/stats';
import { contains, isOfSport } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { tags } from './seedTags';
import { tagPageRoutes } from './tagPageRoutes';

function routes(route: Route, { schedule }: World): void {
  route('GET /tagsearch/:sport', ({ params, query }): { tags: TagRecord[] } => {
    const onPlay = schedule.play(Number(query.playId))?.tags ?? [];
    return {
      tags: tags
        .filter(isOfSport(params.sport))
        .filter(({ label }) => contains(label, query.query))
        .map((tag) => ({ ...tag, hasBeenAdded: onPlay.includes(tag.id) })),
    };
  });
}

export const tagsDomain: Domain = { routes: [routes, tagPageRoutes] };
