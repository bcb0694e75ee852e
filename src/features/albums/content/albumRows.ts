/*
 * Turns album content records into feed rows, passing the play, box scores, news and game of each
 * through their stores. The rows keep the order of the records, and the type argument decides
 * which kind of row the feed draws.
 */
import type { AlbumContentRecord } from '@/api/records/albums';
import type { Id } from '@/api/records/common';
import { GameStore } from '@/models/sports/GameStore';
import { NewsStore } from '@/models/sports/NewsStore';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';
import type { EmptyStateProps } from '@/ui/feedback/EmptyState';
import type { AlbumContentFields } from '@/ui/lists/feed/FeedItem';

export const EmptyAlbum: EmptyStateProps = {
  displayIcon: 'bookmark',
  displayPhrase: 'No content yet',
  displayInstructions:
    'Add content to this album by pressing the bookmark icon when viewing a play, performance, or game',
};

/** An album's items with their shared models, so that a reaction on an item's own page shows here too. */
export function albumRows<Type extends 'AlbumContent' | 'AlbumContentList'>(
  type: Type,
  records: readonly AlbumContentRecord[],
  registrationId: Id,
): (AlbumContentFields & { type: Type; id: Id })[] {
  // Process takes a list, so a single item is wrapped in one. A missing item gives an empty list,
  // and the [0] below then reads undefined.
  const one = <Item>(item: Item) => ({ registrationId, items: item ? [item] : [] });
  // Games must be added before the rows are built, because each row looks its game up in the store
  // by sport and id.
  GameStore.AddGames({ games: records.flatMap(({ game }) => game ?? []) });
  return records.map((content) => ({
    type,
    id: content.id,
    content,
    play: PlayStore.Process(one(content.play))[0],
    playerBoxScore: PlayerBoxScoreStore.Process(one(content.playerBoxScore))[0],
    teamBoxScore: TeamBoxScoreStore.Process(one(content.teamBoxScore))[0],
    news: NewsStore.Process(one(content.news))[0],
    game: content.game && GameStore.GetGame({ sport: content.game.sport, gameId: content.game.id }),
  }));
}
