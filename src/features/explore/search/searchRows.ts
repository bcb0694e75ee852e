import type { Id } from '@/api/records/common';
import type { SearchEntity } from '@/api/records/home';
import { ExploreFeedTypes } from '@/constants/FeedItemTypes';
import type { ExploreEntities } from '@/constants/SharedConstants';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { FeedTools } from '@/ui/lists/feed/FeedTools';
import { emptyRow } from '@/ui/lists/feed/rowGroups';

/** A player, a team or a tag as a row. Its kind has moved aside for the row's own `type`. */
export type EntityRow = {
  [Kind in ExploreEntities]: Omit<Extract<SearchEntity, { type: Kind }>, 'type' | 'id'> & {
    type: typeof ExploreFeedTypes.Entity;
    id: Id;
    entityType: Kind;
  };
}[ExploreEntities];

/** One thing that a search has found. */
export type Hit = EntityRow | FeedItem<'User' | 'Play' | 'PlayerBoxScore' | 'Game'>;

export type SearchRow = Hit | FeedItem<'Timing' | 'Empty'>;

export const entityRowOf = (entity: SearchEntity) =>
  ({
    ...entity,
    type: ExploreFeedTypes.Entity,
    id: `${entity.id}_${entity.type}`,
    entityType: entity.type,
  }) as EntityRow;

/** What the page after this hit is asked for by. Members and entities all come with the first. */
export function cursorOf(hit: Hit) {
  if (hit.type === 'Play') return hit.play.createdAt;
  if (hit.type === 'PlayerBoxScore') return hit.playerBoxScore.day;
  if (hit.type === 'Game') return hit.game.dateTime;
}

/** Members and entities, then the results under their days, or the word that the entities have none. */
export function rowsOf(hits: readonly Hit[]): SearchRow[] {
  const plays = hits.flatMap((hit) => (hit.type === 'Play' && hit.play.isComplete ? [hit.play] : []));
  const playerBoxScores = hits.flatMap((hit) => (hit.type === 'PlayerBoxScore' ? [hit.playerBoxScore] : []));
  const games = hits.flatMap((hit) => (hit.type === 'Game' ? [hit.game] : []));
  const results = [
    ...FeedTools.AggregatePlaysForDay({ plays }),
    ...FeedTools.AggregatePlayerBoxScoresForDay({ playerBoxScores }),
    ...FeedTools.AggregateGamesForDay({ games }),
  ];
  const drawn: SearchRow[] = results.filter(isDrawn);
  if (drawn.length === 0 && hits.some(({ type }) => type === 'Entity')) drawn.push(emptyRow());
  return [...hits.filter(({ type }) => type === 'Entity' || type === 'User'), ...drawn];
}

/** Not the empty row of a kind without results, nor a timeout. */
const isDrawn = (item: FeedItem): item is FeedItem<'Timing' | 'Play' | 'PlayerBoxScore' | 'Game'> =>
  ['Timing', 'Play', 'PlayerBoxScore', 'Game'].includes(item.type);
