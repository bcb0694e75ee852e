import { SportTypes } from '../src/constants/SharedConstants';

/** How many a search as one types gives at most. */
export const mostFound = 30;

/** An empty query fits everything. */
export function contains(text: string | undefined, query = ''): boolean {
  return (text ?? '').toLowerCase().includes(query.trim().toLowerCase());
}

export function isOfSport(sport: SportTypes): (entity: { sport: SportTypes }) => boolean {
  return (entity) => sport === SportTypes.All || entity.sport === sport;
}
