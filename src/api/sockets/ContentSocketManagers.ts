/*
 * Carries pushed games and emoji counts from the live connections into GameStore and
 * EmojiUsageStore, and keeps no state of its own. The Scores and Game connections map each event
 * name to a handler that passes the lists straight on. The connections that follow a single item
 * share one factory, which turns the item's nested emojis into a flat list before it calls the
 * store.
 */
import type { GameRecord } from '@/api/records/content';
import {
  IntelliSearchSocketEvents,
  PlayerBoxScoreSocketEvents,
  PlaySocketEvents,
  PostSocketEvents,
  TeamBoxScoreSocketEvents,
} from '@/constants/SharedConstants';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import { GameStore } from '@/models/sports/GameStore';
import { type SocketManager, socketManager } from './Socket';
import type { CountedItem, ItemCount } from './SocketPayloads';

const addGames = ({ games }: { games?: GameRecord[] }) => GameStore.AddGames({ games });

/**
 * `game && [game]` hands on a missing or null game as it is, where a bare `[game]` would put an
 * empty entry into the list.
 */
const addGame = ({ game }: { game?: GameRecord | null }) => GameStore.AddGames({ games: game && [game] });

export const ScoresSocketManager = socketManager<'Scores'>({ InitialData: addGames, GamesUpdated: addGames });

export const GameSocketManager = socketManager<'Game'>({
  InitialData: addGame,
  Updated: addGame,
  EmojiCountsUpdated: ({ plays, posts }) => {
    EmojiUsageStore.SetPlayEmojiCounts({ plays });
    EmojiUsageStore.SetPostEmojiCounts({ posts });
  },
});

/** For connections that follow one item: a push brings the item with the counts of all its emojis, or says nothing of them. */
function itemCountManager<Field extends string, Key extends string>(
  event: string,
  field: Field,
  key: Key,
  setCounts: (counts: ItemCount<Key>[]) => void,
): SocketManager {
  const handlePush = (push: { [Name in Field]?: CountedItem<Key> | null }) => {
    const item = push[field];
    // With the key `playId`, an item `{ id: 7, emojis: [a, b] }` becomes `[{ playId: 7, ...a }, {
    // playId: 7, ...b }]`: `id` steps in where the item lacks the key. A count that names the key
    // itself wins, as it is spread last. An empty list still reaches the store, a missing one does
    // not.
    const counts = item?.emojis?.map((count) => ({ [key]: item[key] ?? item.id, ...count }));
    if (counts) setCounts(counts as ItemCount<Key>[]);
  };
  return { Listeners: [{ event, action: handlePush }] };
}

export const PlaySocketManager = itemCountManager(
  PlaySocketEvents.EmojiCountsUpdated,
  'play',
  'playId',
  (plays) => EmojiUsageStore.SetPlayEmojiCounts({ plays }),
);

export const PostSocketManager = itemCountManager(
  PostSocketEvents.EmojiCountsUpdated,
  'post',
  'postId',
  (posts) => EmojiUsageStore.SetPostEmojiCounts({ posts }),
);

export const IntelliSearchSocketManager = itemCountManager(
  IntelliSearchSocketEvents.EmojiCountsUpdated,
  'intelliSearch',
  'intelliSearchId',
  (intelliSearches) => EmojiUsageStore.SetIntelliSearchEmojiCounts({ intelliSearches }),
);

export const PlayerBoxScoreSocketManager = itemCountManager(
  PlayerBoxScoreSocketEvents.EmojiCountsUpdated,
  'playerBoxScore',
  'playerBoxScoreId',
  (playerBoxScores) => EmojiUsageStore.SetPlayerBoxScoreEmojiCounts({ playerBoxScores }),
);

export const TeamBoxScoreSocketManager = itemCountManager(
  TeamBoxScoreSocketEvents.EmojiCountsUpdated,
  'teamBoxScore',
  'teamBoxScoreId',
  (teamBoxScores) => EmojiUsageStore.SetTeamBoxScoreEmojiCounts({ teamBoxScores }),
);
