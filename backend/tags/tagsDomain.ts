/*
 * Answers a tag search for one sport. The tags come either from the traits on that sport's cards
 * or from the seeded list, are narrowed by sport and by the text in their labels, and are each
 * marked if the play in the query already carries them.
 */
import { uniqBy } from 'es-toolkit';
import type { TagRecord } from '../../src/api/records/stats';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { Cards } from '../cards/Cards';
import { askedSport, contains, isOfSport } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { tags, toTag } from './seedTags';
import { tagPageRoutes } from './tagPageRoutes';

/** The traits of a sport's cards, as tags. */
function traitsOf(world: World, sport: SportTypes): TagRecord[] {
  const set = world.of(Cards).set({ sport });
  const traits = [ActivityEntities.Play, ActivityEntities.PlayerBoxScore]
    .flatMap((entityType) => set.categories(entityType))
    .flatMap((category) => category.traits);
  // One trait can stand in several categories and on both kinds of card, so the first with an id
  // is kept and a tag is not offered twice.
  return uniqBy(traits, ({ id }) => id).map(({ id, label }) => toTag({ id, label, sport }));
}

function routes(route: Route, world: World): void {
  route('GET /tagsearch/:sport', ({ params, query }): { tags: TagRecord[] } => {
    // A play that is not found counts as one without tags, so hasBeenAdded is then false
    // throughout.
    const onPlay = world.schedule.play(Number(query.playId))?.tags ?? [];
    // Whoever adds one to a play chooses among those for people to add.
    const all = query.type === 'all' ? traitsOf(world, askedSport(params.sport)) : tags;
    return {
      tags: all
        .filter(isOfSport(params.sport))
        .filter(({ label }) => contains(label, query.query))
        .map((tag) => ({ ...tag, hasBeenAdded: onPlay.includes(tag.id) })),
    };
  });
}

export const tagsDomain: Domain = { routes: [routes, tagPageRoutes] };
