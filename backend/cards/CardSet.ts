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

/** The cards of one sport's season, and what more can be minted from. */
export class CardSet {
  readonly sport: SportTypes;
  readonly season: number;
  /** From the season's last games. */
  readonly moments: Moment[];
  /** Oldest first, the destroyed ones too: a card's id is `firstId` plus its place. */
  readonly minted: Card[] = [];
  readonly firstId: number;

  constructor({ schedule }: World, sport: SportTypes, season: number, firstId: number) {
    this.sport = sport;
    this.season = season;
    this.firstId = firstId;
    // A tournament has as many plays as thirty games.
    const fixtures = schedule.archive.season(sport, season).regularFixtures;
    const gameIds = fixtures.slice(sport === SportTypes.Golf ? -1 : -10).map(({ id }) => id);
    const final = Object.values(seeded.games).find((games) => games.final.sport === sport)?.final;
    if (final && season === schedule.archive.years[0]) gameIds.push(final.gameId);
    this.moments = gameIds.flatMap((id) => momentsOf(schedule.numbered(id)));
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
