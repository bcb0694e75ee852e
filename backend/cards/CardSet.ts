import { sortBy, uniqBy } from 'es-toolkit';
import { SportTypes } from '../../src/constants/SharedConstants';
import { seeded } from '../seeded';
import type { World } from '../World';
import type { Card } from './Card';
import type { Category } from './categories';
import { type Moment, momentsOf } from './Moment';
import type { Trait } from './traits';

export interface SetKey {
  sport: SportTypes;
  /** The current one without. */
  season?: string | number;
}

/** The ids of the games that a set begins with. */
export function collectedGames(
  { schedule: { archive } }: World,
  sport: SportTypes,
  season: number,
): number[] {
  // A tournament has as many plays as thirty games.
  const fixtures = archive.season(sport, season).regularFixtures.slice(sport === SportTypes.Golf ? -1 : -10);
  const final = Object.values(seeded.games).find((games) => games.final.sport === sport)?.final;
  return [...fixtures.map(({ id }) => id), ...(final && season === archive.years[0] ? [final.gameId] : [])];
}

/** The cards of one sport's season, and what more can be minted from. */
export class CardSet {
  readonly sport: SportTypes;
  readonly season: number;
  /** From the season's last games. */
  readonly moments: Moment[];
  /** Oldest first, the destroyed ones too: a card's id is `firstId` plus its place. */
  readonly minted: Card[] = [];
  readonly firstId: number;
  /** What lies before is made up. */
  readonly madeAt = Date.now();

  constructor(world: World, sport: SportTypes, season: number, firstId: number) {
    this.sport = sport;
    this.season = season;
    this.firstId = firstId;
    this.moments = collectedGames(world, sport, season).flatMap((id) =>
      momentsOf(world.schedule.numbered(id)),
    );
  }

  get cards(): Card[] {
    return this.minted.filter(({ isDestroyed }) => !isDestroyed);
  }

  /** Those of play cards or of performance cards, each with the traits that its cards can have. */
  categories(entityType: string): (Category & { traits: Trait[] })[] {
    const moments = [...this.moments, ...this.minted.map(({ moment }) => moment)].filter(
      (moment) => moment.entityType === entityType,
    );
    const listed = <Item extends { id: number }>(items: Item[]) =>
      sortBy(
        uniqBy(items, ({ id }) => id),
        ['id'],
      );
    return listed(moments.map(({ category }) => category)).map(({ id, label }) => ({
      id,
      label,
      traits: listed(moments.flatMap(({ category, traits }) => (category.id === id ? traits : []))),
    }));
  }
}
