/*
 * Passes what socket pushes carry on to shared stores: games to `GameStore`, emoji counts to
 * `EmojiUsageStore`. A push about one item nests the counts inside it, so `itemCountManager` first
 * flattens them into a list in which each count names its item.
 */
import type { GameRecord } from '@/api/records/content';
import type { CountedItem, ItemCount } from '@/api/sockets/SocketPayloads';
import type { SocketListeners } from '@/api/sockets/SocketProtocol';
import { EmojiUsageStore } from '@/models/fans/EmojiUsageStore';
import { GameStore } from '@/models/sports/GameStore';

const addGames = ({ games }: { games?: GameRecord[] }) => GameStore.AddGames({ games });

/**
 * A null or missing game is passed on as it is, not as a list with an empty entry.
 */
const addGame = ({ game }: { game?: GameRecord | null }) => GameStore.AddGames({ games: game && [game] });

export const ScoresSocketManager: SocketListeners<'Scores'> = {
  InitialData: addGames,
  GamesUpdated: addGames,
};

/** The game of a push, with its score, goes to the shared model; its plays are for the screen. */
export const GameSocketManager: SocketListeners<'Game'> = {
  InitialData: addGame,
  Updated: addGame,
  EmojiCountsUpdated: ({ plays, posts }) => {
    EmojiUsageStore.SetPlayEmojiCounts({ plays });
    EmojiUsageStore.SetPostEmojiCounts({ posts });
  },
};

/** For connections that follow one item: a push brings the item with the counts of all its emojis, or says nothing of them. */
function itemCountManager<Field extends string, Key extends string>(
  field: Field,
  key: Key,
  setCounts: (counts: ItemCount<Key>[]) => void,
): { EmojiCountsUpdated(push: { [Name in Field]?: CountedItem<Key> | null }): void } {
  return {
    EmojiCountsUpdated(push) {
      const item = push[field];
      // With 'play' and 'playId', { play: { id: 7, emojis: [{ emojiId: 'fire', count: 5 }] } }
      // gives [{ playId: 7, emojiId: 'fire', count: 5 }]. The count is spread last, so an id that
      // it carries itself wins.
      const counts = item?.emojis?.map((count) => ({ [key]: item[key] ?? item.id, ...count }));
      // An empty list still goes through; only a missing item or missing `emojis` stops here.
      if (counts) setCounts(counts as ItemCount<Key>[]);
    },
  };
}

export const PlaySocketManager = itemCountManager('play', 'playId', (plays) =>
  EmojiUsageStore.SetPlayEmojiCounts({ plays }),
);

export const PostSocketManager = itemCountManager('post', 'postId', (posts) =>
  EmojiUsageStore.SetPostEmojiCounts({ posts }),
);

export const IntelliSearchSocketManager = itemCountManager(
  'intelliSearch',
  'intelliSearchId',
  (intelliSearches) => EmojiUsageStore.SetIntelliSearchEmojiCounts({ intelliSearches }),
);

export const PlayerBoxScoreSocketManager = itemCountManager(
  'playerBoxScore',
  'playerBoxScoreId',
  (playerBoxScores) => EmojiUsageStore.SetPlayerBoxScoreEmojiCounts({ playerBoxScores }),
);

export const TeamBoxScoreSocketManager = itemCountManager('teamBoxScore', 'teamBoxScoreId', (teamBoxScores) =>
  EmojiUsageStore.SetTeamBoxScoreEmojiCounts({ teamBoxScores }),
);
